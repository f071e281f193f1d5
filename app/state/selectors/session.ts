import type { RootState } from '@/app/state/RootState';

export function getIsLoggedIn(state: RootState): boolean {
  return Boolean(state.auth.user);
}

export function getAuthToken(state: RootState): string | undefined {
  return state.auth.user?.token || undefined;
}

/** An installer can work with a camera without an account. */
export function getIsGuestMode(state: RootState): boolean {
  return !getAuthToken(state);
}

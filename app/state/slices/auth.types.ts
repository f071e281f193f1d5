/*
 * The login state; a null user means that nobody is logged in.
 */
import type { User } from '@/app/state/records/User';

export type AuthState = {
  user: User | null;
};

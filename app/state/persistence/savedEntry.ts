import { logError } from '@/app/logging/logging';
import type { RootState } from '@/app/state/RootState';
import type { User } from '@/app/state/records/User';
import type { AuthState } from '@/app/state/slices/auth';
import type { PreferencesState } from '@/app/state/slices/preferences';
import { INITIAL_STATE as initialPreferences } from '@/app/state/slices/preferences';
import { type StoredSystem, toStoredSystem } from '@/app/state/slices/system';

const savedSlices = [
  'auth',
  'system',
  'notifications',
  'walkthroughs',
  'appVersion',
  'preferences',
  'calibration',
] as const;

export type SavedSlice = (typeof savedSlices)[number];

/** The slices that outlive the app, as memory holds them. */
export type SavedSlices = Pick<RootState, SavedSlice>;

/** The same slices as the saved entry holds them: in JSON, and without the two secrets. */
export type StoredSlices = Omit<SavedSlices, 'auth' | 'system'> & {
  auth: StoredAuth;
  system: StoredSystem;
};
type StoredAuth = { user: StoredUser | null };
type StoredUser = Omit<User, 'token' | 'privilegesAnyTeam'> & { privilegesAnyTeam?: number[] };

type SavedEntry = { version?: number; slices: Partial<StoredSlices> };

/** JSON has no sets. */
export const privilegesSetTransform = {
  save({ user }: AuthState): StoredAuth {
    if (!user) return { user };
    const { privilegesAnyTeam, ...others } = user;
    return { user: privilegesAnyTeam ? { ...others, privilegesAnyTeam: [...privilegesAnyTeam] } : others };
  },
  restore({ user }: StoredAuth): AuthState {
    if (!user) return { user };
    const { privilegesAnyTeam, ...others } = user;
    return {
      user: privilegesAnyTeam ? { ...others, privilegesAnyTeam: new Set(privilegesAnyTeam) } : others,
    };
  },
};

/** Preferences that came with a later version of the app start from their initial value. */
export const preferencesInitTransform = {
  save: (preferences: PreferencesState): PreferencesState => preferences,
  restore: (stored: Partial<PreferencesState>): PreferencesState => ({ ...initialPreferences, ...stored }),
};

export const rootPersistConfig = {
  name: 'root',
  version: 0,
  slices: savedSlices,
  transforms: { auth: privilegesSetTransform, preferences: preferencesInitTransform },
  /** Each leads to the version that is its index. */
  migrations: [({ walkthroughs, ...others }: Partial<StoredSlices>): Partial<StoredSlices> => others],
} as const;

export function toStoredSlices(state: SavedSlices): StoredSlices {
  const { transforms } = rootPersistConfig;
  const { user } = state.auth;
  return {
    auth: transforms.auth.save({ user: user && { ...user, token: undefined } }),
    system: toStoredSystem(state.system),
    notifications: state.notifications,
    walkthroughs: state.walkthroughs,
    appVersion: state.appVersion,
    preferences: transforms.preferences.save(state.preferences),
    calibration: state.calibration,
  };
}

export function formatEntry(slices: Partial<StoredSlices>): string {
  const entry: SavedEntry = { version: rootPersistConfig.version, slices };
  return JSON.stringify(entry);
}

/** Brings an older entry up to date. A damaged one has nothing to restore, and nothing to keep. */
export function parseEntry(text: string | null): Partial<StoredSlices> {
  if (text === null) return {};
  try {
    const { version = -1, slices }: Partial<SavedEntry> = JSON.parse(text);
    const { migrations } = rootPersistConfig;
    return migrations.slice(version + 1).reduce((older, migrate) => migrate(older), slices ?? {});
  } catch {
    logError('The saved state is damaged.', 'parseEntry');
    return {};
  }
}

import { getErrorMessage, logError } from '@/app/logging/logging';
import type { AuthState } from '@/app/state/slices/auth';
import type { SystemState } from '@/app/state/slices/system';
import { getChosenWifi, restoreSystem } from '@/app/state/slices/system';
import { savedState } from '@/platform/savedState';
import { secureStorage } from '@/platform/secureStorage';
import { createKeptText } from './keptText';
import { layOver } from './layOver';
import {
  formatEntry,
  parseEntry,
  rootPersistConfig,
  type SavedSlice,
  type SavedSlices,
  type StoredSlices,
  toStoredSlices,
} from './savedEntry';
import { formatSecret, parseSecret } from './secretText';

/** The saved slices on the phone: one entry for all of them, and their two secrets in secure storage. */
export function createSliceStorage(initial: SavedSlices) {
  const entry = createKeptText(savedState, rootPersistConfig.name);
  const token = createKeptText(secureStorage, 'login-token');
  const passphrase = createKeptText(secureStorage, 'camera-passphrase');
  /** What the phone failed to read is not lost: it stays as it is saved until the app changes the slice. */
  const unread = new Set<SavedSlice>();

  return {
    async read(): Promise<Partial<SavedSlices>> {
      try {
        const saved = parseEntry(await entry.read());
        const defaults = toStoredSlices(initial);
        const stored = <Slice extends SavedSlice>(slice: Slice) => layOver(defaults[slice], saved[slice]);
        return {
          auth: await readAuth(stored('auth')),
          system: await readSystem(stored('system')),
          notifications: stored('notifications'),
          walkthroughs: stored('walkthroughs'),
          appVersion: stored('appVersion'),
          preferences: rootPersistConfig.transforms.preferences.restore(stored('preferences')),
          calibration: stored('calibration'),
        };
      } catch (error) {
        report(error);
        for (const slice of rootPersistConfig.slices) unread.add(slice);
        return {};
      }
    },

    noticeChange(slice: SavedSlice) {
      unread.delete(slice);
    },

    /** Never fails: what could not be written is tried again with the next call. */
    async write(slices: SavedSlices): Promise<void> {
      const kept = [...unread];
      await attempt(async () =>
        entry.write(formatEntry({ ...toStoredSlices(slices), ...(await readAsSaved(kept)) })),
      );
      if (!kept.includes('auth')) {
        const { user } = slices.auth;
        await attempt(() => token.write(user?.token ? formatSecret(user.userId, user.token) : null));
      }
      if (!kept.includes('system')) {
        const wifi = getChosenWifi(slices.system);
        await attempt(() => passphrase.write(wifi && formatSecret(wifi.veyraSsid, wifi.veyraPassphrase)));
      }
    },
  };

  async function readAsSaved(kept: SavedSlice[]): Promise<Partial<StoredSlices>> {
    if (kept.length === 0) return {};
    try {
      const saved = parseEntry(await entry.read());
      return Object.fromEntries(kept.map(slice => [slice, saved[slice]]));
    } catch (error) {
      // After a log-in it is given up: it may stay so for good, and cost the user a log-in at every start.
      if (kept.includes('auth')) throw error;
      report(error);
      return {};
    }
  }

  /** Without its token, a user has to log in again. */
  async function readAuth(stored: StoredSlices['auth']): Promise<AuthState> {
    const { user } = rootPersistConfig.transforms.auth.restore(stored);
    if (!user) return { user: null };
    try {
      const secret = parseSecret(await token.read(), user.userId);
      return { user: secret ? { ...user, token: secret } : null };
    } catch (error) {
      report(error);
      unread.add('auth');
      return { user: null };
    }
  }

  async function readSystem(stored: StoredSlices['system']): Promise<SystemState> {
    try {
      const text = stored.veyraSsid ? await passphrase.read() : null;
      return restoreSystem(stored, parseSecret(text, stored.veyraSsid ?? ''));
    } catch (error) {
      report(error);
      unread.add('system');
      return restoreSystem(stored, null);
    }
  }
}

async function attempt(write: () => Promise<void>) {
  try {
    await write();
  } catch (error) {
    report(error);
  }
}

function report(error: unknown) {
  logError(getErrorMessage(error), 'sliceStorage');
}

import { createBrowserStorage } from './browserStorage';

/** A phone that has not been unlocked since it was switched on can neither read nor write. */
export const secureStorageScript = { canRead: true, canWrite: true };

/** A browser has no safe place for secrets: this one is for development and tests only. */
export const secureStorage = createBrowserStorage('secure.', secureStorageScript);

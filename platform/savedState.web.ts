/*
 * Builds the saved state on the shared browser storage, with `savedStateScript` as its switches.
 */
import { createBrowserStorage } from './browserStorage';

export const savedStateScript = { canRead: true, canWrite: true };

export const savedState = createBrowserStorage('', savedStateScript);

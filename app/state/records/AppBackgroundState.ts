import type { ForegroundState } from '@/platform/foreground.types';

/** Where the app is: in front, behind a call or the control centre, or out of sight. */
export const AppBackgroundState = {
  ACTIVE: 'active',
  INACTIVE: 'inactive',
  BACKGROUND: 'background',
  UNKNOWN: 'unknown',
  EXTENSION: 'extension',
} as const satisfies Record<string, ForegroundState>;

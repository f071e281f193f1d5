import type { LatestAppVersion } from '@/app/state/records/LatestAppVersion';

/** The newest app version that each user was told about, by user id; null for nothing yet. */
export type AppVersionState = Record<string, LatestAppVersion | null>;

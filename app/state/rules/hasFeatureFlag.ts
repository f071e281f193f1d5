import type { InstallationRecord } from '@/app/state/records/InstallationRecord';

/** Whether an installation has every flag of a mask of `FeatureFlags`. */
export function hasFeatureFlag({ featureFlags }: InstallationRecord, flags: number): boolean {
  return ((featureFlags ?? 0) & flags) === flags;
}

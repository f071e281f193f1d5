import type { RootState } from '@/app/state/RootState';
import type { DetailedVersion } from '@/app/state/records/DetailedVersion';

/** The newest published camera software; null until it is loaded. */
export function getLatestDeviceVersion(state: RootState): DetailedVersion | null {
  return state.deviceVersion.latest;
}

/** Whether the cloud has named it, or said that there is none. */
export function getIsLatestDeviceVersionKnown({ deviceVersion, userData }: RootState): boolean {
  return deviceVersion.latest !== null || !userData.missing.includes('cameraSoftware');
}

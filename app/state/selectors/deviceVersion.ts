import type { RootState } from '@/app/state/RootState';
import type { DetailedVersion } from '@/app/state/records/DetailedVersion';

/** The newest published camera software; null until it is loaded. */
export function getLatestDeviceVersion(state: RootState): DetailedVersion | null {
  return state.deviceVersion.latest;
}

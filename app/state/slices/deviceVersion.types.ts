import type { DetailedVersion } from '@/app/state/records/DetailedVersion';

export type DeviceVersionState = {
  /** The newest published camera software. */
  latest: DetailedVersion | null;
};

import type { DetailedVersion } from './DetailedVersion';

/** The last update of a camera's software. */
export type CameraOsUpdate = {
  status?: CameraOsUpdateStatus | null;
  packages?: CameraOsPackage[] | null;
};

export type CameraOsPackage = {
  /** "ostrel-camera-os" is the camera software itself. */
  name: string;
  version: string;
  /** The app's reading of `version`; null when it isn't a version. */
  detailedVersion?: DetailedVersion | null;
};

export enum CameraOsUpdateStatus {
  Queued = 'Queued',
  Started = 'Started',
  Completed = 'Completed',
  Failed = 'Failed',
  Rollback = 'Rollback',
}

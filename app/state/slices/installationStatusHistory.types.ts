import type { DeviceStatus } from '@/app/state/records/DeviceStatus';

export type InstallationStatusHistoryState = {
  /** The latest statuses, newest first, by installation id; only of the installation loaded last. */
  installationStatusHistory: Record<string, DeviceStatus[]>;
};

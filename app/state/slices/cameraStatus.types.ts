import type { CameraList } from '@/app/state/records/CameraListEntry';
import type { DeviceStatus } from '@/app/state/records/DeviceStatus';
import type { FinalizeInstallStep } from '@/app/state/records/FinalizeInstallStep';

/** The camera that is being installed or connected. */
export type CameraStatusState = {
  /** Null when the status came through the cloud, which has no camera list. */
  cameras: CameraList | null;
  /** The install wizard's connection check has failed. */
  connectionIssue: true | null;
  /** Lets an installer without an account finish the installation in the cloud. A secret. */
  deviceToken: string | null;
  /** Empty when the status was fetched while no installation was current. */
  installationId: string | null;
  isLoading: boolean;
  lastFinalizeStep: FinalizeInstallStep | null;
  status: DeviceStatus | null;
};

import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import type { Heartbeat } from '@/app/state/records/Heartbeat';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { determineConnectionFlow } from './determineConnectionFlow';

/**
 * How a camera is entered. The list of cameras doesn't reload their reports, so after some minutes there all of them
 * count as lost. Whoever comes through the cloud in vain is soon led to the camera's own Wi-Fi.
 */
export function determineEntryFlow(
  installation: InstallationRecord,
  lastHeartbeat?: Heartbeat | null,
): ConnectionFlow.Local | ConnectionFlow.Cloud {
  return lastHeartbeat?.isOnline
    ? ConnectionFlow.Cloud
    : determineConnectionFlow(installation, false, lastHeartbeat);
}

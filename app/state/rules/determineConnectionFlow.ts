/*
 * Goes through the evidence about a camera in a fixed order and stops at the first item that
 * decides. The phone's own link to the camera outranks everything the cloud reports, and the
 * latest status is consulted last. Each answer is logged with its reason.
 */
import { ConnectionFlowDebugger } from '@/app/logging/ConnectionFlowDebugger';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import type { Heartbeat } from '@/app/state/records/Heartbeat';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { deviceHasRecentlyCheckedHeartbeat } from './heartbeats';
import { isKivo } from './installationKind';
import { isInstallationDisconnected, isInstallationUpdating } from './installationStatus';

/**
 * Whether the app reaches a camera through the cloud or on the camera's own Wi-Fi. The answer may change
 * within seconds, so it is asked for anew each time.
 */
export function determineConnectionFlow(
  installation: InstallationRecord | null | undefined,
  isConnectedToDevice = false,
  heartbeat?: Heartbeat | null,
): ConnectionFlow.Local | ConnectionFlow.Cloud {
  if (!installation) return local('missing installation');
  if (isConnectedToDevice) return local('established device connection');
  // Heartbeat and status matter only for portable cameras; the others use the cloud unless the
  // phone is connected to them.
  if (!isKivo(installation)) return cloud('current installation is not a Kivo');
  // Must come before the heartbeat: a camera may be offline while it updates, and a recent look
  // would then give Local.
  if (isInstallationUpdating(installation)) return cloud('camera is being updated');
  if (deviceHasRecentlyCheckedHeartbeat(heartbeat)) {
    return heartbeat?.isOnline
      ? cloud('discovered recent online heartbeat')
      : local('discovered recent outdated heartbeat');
  }
  // Reached only without a recent look, for example when the last one was 6 seconds ago.
  if (isInstallationDisconnected(installation)) return local('device unable to reach Ostrel');
  return cloud('device connected to Ostrel');
}

function local(reason: string): ConnectionFlow.Local {
  ConnectionFlowDebugger.debug(` - determined local flow - ${reason}`);
  return ConnectionFlow.Local;
}

function cloud(reason: string): ConnectionFlow.Cloud {
  ConnectionFlowDebugger.debug(` - determined cloud flow - ${reason}`);
  return ConnectionFlow.Cloud;
}

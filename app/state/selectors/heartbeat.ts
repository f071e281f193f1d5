import type { RootState } from '@/app/state/RootState';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import type { Heartbeat } from '@/app/state/records/Heartbeat';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { KivoInstallationCardDisplayState } from '@/app/state/records/KivoInstallationCardDisplayState';
import { determineConnectionFlow } from '@/app/state/rules/determineConnectionFlow';
import {
  deviceHasRecentlyCheckedHeartbeat,
  deviceHeartbeatRecentlyChecked,
  isCurrentSilence,
  isLongSilence,
} from '@/app/state/rules/heartbeats';
import { isInstallationUpdating } from '@/app/state/rules/installationStatus';
import { isWithinLastSeconds } from '@/app/state/rules/isWithinLastSeconds';
import { OFFLINE_STATUS_GRACE_PERIOD_MINUTES } from '@/app/state/tables/constants';
import { AppConnectivitySelectors } from './appConnectivity';
import { getIsRecordingNow } from './cameraRecording';
import { getInstallation, installationIsOnline } from './installations';

type InstallationId = string | null | undefined;

export function getLatestHeartbeatForInstallation(state: RootState, id: InstallationId): Heartbeat | null {
  return (id && state.heartbeat.heartbeats[id]) || null;
}

/** Only heartbeats tell this. The camera's reports may have been read on its own Wi-Fi. */
export function getIsWithoutInternet(state: RootState, id: InstallationId): boolean {
  const { silence } = state.heartbeat;
  // On a camera's own Wi-Fi nobody asks the cloud.
  const isCurrent = AppConnectivitySelectors.connectedToLocalDevice(state) || isCurrentSilence(silence);
  return silence !== null && isCurrent && isLongSilence(silence) && !hasRecentAnswer(state, id);
}

function hasRecentAnswer(state: RootState, id: InstallationId): boolean {
  const lastAnswer = getLatestHeartbeatForInstallation(state, id)?.lastChecked;
  return isWithinLastSeconds(lastAnswer, OFFLINE_STATUS_GRACE_PERIOD_MINUTES * 60);
}

/** Whether only the camera's own Wi-Fi still leads to it: the cloud has lost the camera, or the phone the cloud. */
export function getIsCameraWifiNeeded(state: RootState, id: InstallationId): boolean {
  const installation = getInstallation(state, id);
  // The camera comes back by itself, and breaks the update off for a phone that joins.
  if (installation && isInstallationUpdating(installation)) return false;
  const heartbeat = getLatestHeartbeatForInstallation(state, id);
  // On the camera's own Wi-Fi nobody asks the cloud, so its last answer goes on counting there. Where the cloud has
  // just stopped answering, it counts for a while.
  const isCurrent =
    AppConnectivitySelectors.connectedToLocalDevice(state) ||
    deviceHeartbeatRecentlyChecked(heartbeat) ||
    (isCurrentSilence(state.heartbeat.silence) && hasRecentAnswer(state, id));
  return (isCurrent && heartbeat?.isOnline === false) || getIsWithoutInternet(state, id);
}

/**
 * How a portable camera is entered. While the cloud answers, but wasn't asked about this camera just now, an old report
 * doesn't mean that the camera is lost. Whoever comes through the cloud in vain is soon led to the camera's own Wi-Fi.
 */
export function getEntryFlow(
  state: RootState,
  installation: InstallationRecord,
): ConnectionFlow.Local | ConnectionFlow.Cloud {
  const heartbeat = getLatestHeartbeatForInstallation(state, installation.installationId);
  const isAsked = deviceHeartbeatRecentlyChecked(heartbeat) || isCurrentSilence(state.heartbeat.silence);
  // On its own Wi-Fi the camera itself has just told whether it is online.
  const isOnCameraWifi = AppConnectivitySelectors.connectedToLocalDevice(state);
  if (!isOnCameraWifi && (heartbeat?.isOnline || !isAsked)) return ConnectionFlow.Cloud;
  return determineConnectionFlow(installation, false, heartbeat);
}

/** What the home list shows of a portable camera. A heartbeat just read counts more than the last status. */
export function getKivoDisplayState(state: RootState, id: InstallationId): KivoInstallationCardDisplayState {
  const heartbeat = getLatestHeartbeatForInstallation(state, id);
  const isOnline = deviceHasRecentlyCheckedHeartbeat(heartbeat)
    ? heartbeat?.isOnline
    : installationIsOnline(state, id);
  if (!isOnline) return KivoInstallationCardDisplayState.Offline;
  return getIsRecordingNow(state, getInstallation(state, id))
    ? KivoInstallationCardDisplayState.Recording
    : KivoInstallationCardDisplayState.Online;
}

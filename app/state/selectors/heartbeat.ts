import type { RootState } from '@/app/state/RootState';
import type { Heartbeat } from '@/app/state/records/Heartbeat';
import { KivoInstallationCardDisplayState } from '@/app/state/records/KivoInstallationCardDisplayState';
import { deviceHasRecentlyCheckedHeartbeat, isLongSilence } from '@/app/state/rules/heartbeats';
import { isInstallationUpdating } from '@/app/state/rules/installationStatus';
import { isWithinLastSeconds } from '@/app/state/rules/isWithinLastSeconds';
import { OFFLINE_STATUS_GRACE_PERIOD_MINUTES } from '@/app/state/tables/constants';
import { getIsRecordingNow } from './cameraRecording';
import { getInstallation, installationIsOnline } from './installations';

type InstallationId = string | null | undefined;

export function getLatestHeartbeatForInstallation(state: RootState, id: InstallationId): Heartbeat | null {
  return (id && state.heartbeat.heartbeats[id]) || null;
}

/** Only heartbeats tell this. The camera's reports may have been read on its own Wi-Fi. */
export function getIsWithoutInternet(state: RootState, id: InstallationId): boolean {
  const { silence } = state.heartbeat;
  const lastAnswer = getLatestHeartbeatForInstallation(state, id)?.lastChecked;
  const hasRecentAnswer = isWithinLastSeconds(lastAnswer, OFFLINE_STATUS_GRACE_PERIOD_MINUTES * 60);
  return silence !== null && isLongSilence(silence) && !hasRecentAnswer;
}

/** Whether only the camera's own Wi-Fi still leads to it: the cloud has lost the camera, or the phone the cloud. */
export function getIsCameraWifiNeeded(state: RootState, id: InstallationId): boolean {
  const installation = getInstallation(state, id);
  // The camera comes back by itself, and breaks the update off for a phone that joins.
  if (installation && isInstallationUpdating(installation)) return false;
  return getLatestHeartbeatForInstallation(state, id)?.isOnline === false || getIsWithoutInternet(state, id);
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

import type { RootState } from '@/app/state/RootState';
import type { Heartbeat } from '@/app/state/records/Heartbeat';
import { KivoInstallationCardDisplayState } from '@/app/state/records/KivoInstallationCardDisplayState';
import { deviceHasRecentlyCheckedHeartbeat } from '@/app/state/rules/heartbeats';
import { installationIsOnline, installationIsRecording } from './installations';

type InstallationId = string | null | undefined;

export function getLatestHeartbeatForInstallation(state: RootState, id: InstallationId): Heartbeat | null {
  return (id && state.heartbeat.heartbeats[id]) || null;
}

/** What the home list shows of a portable camera. A heartbeat just read counts more than the last status. */
export function getKivoDisplayState(state: RootState, id: InstallationId): KivoInstallationCardDisplayState {
  const heartbeat = getLatestHeartbeatForInstallation(state, id);
  const isOnline = deviceHasRecentlyCheckedHeartbeat(heartbeat)
    ? heartbeat?.isOnline
    : installationIsOnline(state, id);
  if (!isOnline) return KivoInstallationCardDisplayState.Offline;
  return installationIsRecording(state, id)
    ? KivoInstallationCardDisplayState.Recording
    : KivoInstallationCardDisplayState.Online;
}

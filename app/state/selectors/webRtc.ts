/*
 * Looks up live-view credentials by the current installation's id; the result is undefined when no
 * installation is current or nothing is stored for it.
 */
import type { RootState } from '@/app/state/RootState';
import type { WebRtcViewerCredentials } from '@/app/state/records/WebRtcViewerCredentials';
import { getCurrentInstallationId } from './currentInstallation';

/** The keys to the current camera's live view. */
export function getWebRtcViewerCredentials(state: RootState): WebRtcViewerCredentials | undefined {
  const installationId = getCurrentInstallationId(state);
  return installationId ? state.webRtc.viewerCredentials[installationId] : undefined;
}

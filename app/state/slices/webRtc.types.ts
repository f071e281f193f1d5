import type { WebRtcViewerCredentials } from '@/app/state/records/WebRtcViewerCredentials';

export type WebRtcState = {
  /** By installation id. */
  viewerCredentials: Record<string, WebRtcViewerCredentials>;
};

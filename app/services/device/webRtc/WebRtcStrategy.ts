import { BaseStrategy } from '@/app/services/device/BaseStrategy';
import type { WebRtcViewerCredentials } from '@/app/state/records/WebRtcViewerCredentials';

/** Prepares a portable camera's live view, which goes through the cloud. */
export abstract class WebRtcStrategy extends BaseStrategy {
  abstract getViewerCredentials(installationId: string): Promise<WebRtcViewerCredentials | null>;
  abstract startSession(installationId: string): Promise<boolean>;
  abstract stopSession(installationId: string): Promise<boolean>;
}

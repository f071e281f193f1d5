/** Temporary keys to one camera's live view. Secrets: never log them, never save them. */
export type WebRtcViewerCredentials = {
  accessKey: string;
  secretKey: string;
  sessionToken: string;
  expiresAt: string;
};

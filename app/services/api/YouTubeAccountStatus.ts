/** What the cloud knows of a linked YouTube account. */
export type YouTubeAccountStatus = {
  tokenStatus: TokenStatus;
  longUploadStatus: LongUploadStatus;
  liveStreamStatus: LiveStreamStatus;
};

/** Whether the cloud still has access to the account. */
export enum TokenStatus {
  Unknown = 'Unknown',
  NotFound = 'NotFound',
  Invalid = 'Invalid',
  Valid = 'Valid',
}

/** Whether the account may upload long videos. */
export enum LongUploadStatus {
  Unknown = 'Unknown',
  Disallowed = 'Disallowed',
  Allowed = 'Allowed',
  Eligible = 'Eligible',
}

/** Whether the account may stream live. */
export enum LiveStreamStatus {
  Unknown = 'Unknown',
  Disallowed = 'Disallowed',
  Allowed = 'Allowed',
}

export function getTokenStatusValue(text: string): TokenStatus {
  return Object.values(TokenStatus).find(value => value === text) ?? TokenStatus.Unknown;
}

export function getLongUploadStatusValue(text: string): LongUploadStatus {
  return Object.values(LongUploadStatus).find(value => value === text) ?? LongUploadStatus.Unknown;
}

export function getLiveStreamStatusValue(text: string): LiveStreamStatus {
  return Object.values(LiveStreamStatus).find(value => value === text) ?? LiveStreamStatus.Unknown;
}

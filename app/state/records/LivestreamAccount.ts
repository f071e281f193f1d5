/** An account that a school livestreams to. */
export type LivestreamAccount = {
  /** A restream names it as its `authenticationId`. */
  id: string;
  name: string;
  platform: LiveStreamPlatforms;
  schoolId: string;
  status?: LivestreamAccountStatus | null;
};

export enum LiveStreamPlatforms {
  Unknown = 0,
  YouTube = 1,
  Mock = 2,
  OstrelTV = 3,
}

export enum LivestreamAccountStatus {
  Unknown = 0,
  Warning = 1,
  /** The account must sign in again. */
  Error = 2,
  Valid = 3,
}

/** The newest published version of this app. */
export type LatestAppVersion = {
  full: string;
  major: number;
  minor: number;
  patch: number;
  preReleaseTag?: string | null;
  buildMetadataTag?: string | null;
};

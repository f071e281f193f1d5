/** A version text taken apart. */
export type DetailedVersion = {
  full: string;
  major: number;
  minor: number;
  patch: number;
  preReleaseTag: PreReleaseTag | null;
};

export type PreReleaseTag = {
  full: string;
  /** Only development builds name a branch and a build. */
  branch?: string;
  buildNumber?: number;
};

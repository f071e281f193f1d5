export type Application = {
  /** The version that this code was built as. */
  readonly version: string;
  /** The version that the phone reports for the installed app; a test build may differ from `version`. */
  readonly installedVersion: string;
  readonly build: string;
  readonly packageId: string;
};

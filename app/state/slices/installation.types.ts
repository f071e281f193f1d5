/** Which installation the app is working on. */
export type InstallationState = {
  /** The installation whose screens are open. */
  installationId: string | null;
  /** The installation being opened or set up; current while `installationId` is null. */
  settingUpInstallationId: string | null;
  /** The toast for a saved recording is still due. */
  newRecordingSaveSuccess: boolean;
  /** The kind of camera that was chosen while no installation is known. */
  overrideIsOutdoor: boolean;
};

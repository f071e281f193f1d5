/** When one-time screens were seen, in milliseconds since 1970; 0 for never. */
export type PreferencesState = {
  viewedCalibrationInstructionsAt: number;
  viewedKivoOnboardingAt: number;
  viewedKivoNotificationsPrompt: number;
};

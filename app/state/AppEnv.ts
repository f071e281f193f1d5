/**
 * How an automated run wants the app to behave. The app's root sets the flags before anything is shown; the
 * last three count only together with `isAutomatedTest`.
 */
export const AppEnv = {
  isAutomatedTest: false,
  /** The run uses the test environment's cloud. */
  isVorn: false,
  skipWalkthroughs: false,
  skipOnboarding: false,
};

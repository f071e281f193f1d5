import { application } from '@/platform/application';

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

/** The build of the app that is running. */
export const appIdentity = { version: application.version } as const;

import type { RootState } from '@/app/state/RootState';
import { Journey } from '@/app/state/records/Journey';

/** The installation that usage events name. */
export function loggingInstallationId(state: RootState): string | null {
  const { installation, navigationStatus, cameraStatus } = state;
  return (
    installation.installationId ||
    navigationStatus.journeyParams?.installationId ||
    cameraStatus.installationId ||
    null
  );
}

/** Fixed cameras are installed without an account, also while somebody is logged in. */
export function isAuthApiAvailableInJourney({ auth, navigationStatus }: RootState): boolean {
  return navigationStatus.journeyType !== Journey.CameraInstall && auth.user !== null;
}

/** Whether the store holds what every step of the current journey needs. */
export function validateJourneyState(state: RootState): boolean {
  const { auth, cameraStatus, installation, navigationStatus } = state;
  switch (navigationStatus.journeyType) {
    case Journey.CameraInstall:
      return Boolean(cameraStatus.status && cameraStatus.cameras);
    case Journey.CameraSetup:
      return Boolean(auth.user && installation.installationId);
    default:
      return true;
  }
}

/** Only the journey "Unknown" counts as none; no journey at all doesn't. */
export function doesJourneyExist({ navigationStatus }: RootState): boolean {
  return navigationStatus.journeyType !== Journey.Unknown;
}

/** The rules above under one name. */
export const JourneyHelpers = {
  loggingInstallationId,
  isAuthApiAvailableInJourney,
  validateJourneyState,
  doesJourneyExist,
};

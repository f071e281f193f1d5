/*
 * Chooses the first screen for an installation and goes there. The thunk reads from the store how
 * to connect, then hands an ordered list of options to `navigateNextByInstallationFilter`, which
 * takes the first one whose filters all pass. What the user has seen already comes from the
 * caller, not from the store.
 */
import type { AsyncAction } from '@/app/state/actions';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { Journey } from '@/app/state/records/Journey';
import { isKivo } from '@/app/state/rules/installationKind';
import {
  doesInstallationNeedToBeInitialized,
  doesInstallationNeedToBeInstalled,
} from '@/app/state/rules/setupStage';
import { getEntryFlow } from '@/app/state/selectors/heartbeat';
import { navigateNextByInstallationFilter } from './navigateNextByInstallationFilter';
import {
  InstallationInitializationRoutes,
  InstallationInstallRoutes,
  InstallationRoutes,
  OnboardingRoutes,
  TabbedInstallationRoutes,
} from './routes';

type OpeningOptions = {
  /**
   * Counts as viewed unless given, so a caller that passes no options never leads the user into
   * the onboarding.
   */
  hasViewedKivoOnboarding?: boolean;
  hasViewedKivoOnboardingNotification?: boolean;
  /** The user has not allowed notifications yet. */
  promptNotificationPermission?: boolean;
  /** Return to the first screen before. */
  resetStack?: boolean;
  /**
   * Matters only when the installation's home opens; the other screens are not given it.
   */
  scrollToPublishEventId?: string | null;
};

/** Opens an installation at the screen that is due: its set-up, the connection to it, or its home. */
export function navigateToInstallation(
  installation: InstallationRecord,
  {
    hasViewedKivoOnboarding = true,
    hasViewedKivoOnboardingNotification = true,
    promptNotificationPermission = false,
    resetStack = false,
    scrollToPublishEventId = null,
  }: OpeningOptions = {},
): AsyncAction {
  return (_dispatch, getState) => {
    const { installationId } = installation;
    // Worked out at dispatch for any installation, though only the option for a local connection
    // asks for it.
    const flow = getEntryFlow(getState(), installation);

    // The order decides. A Kivo that needs no initializing goes to the tripod onboarding, then to
    // the notifications, then to a connection. The option with `isKivo` alone catches the rest of
    // them, so the two options after it serve other cameras only. The last has no filters and
    // matches whatever is left. The notifications option passes no `resetStack`, so that screen
    // opens on top of the present ones.
    navigateNextByInstallationFilter(installation, [
      {
        filters: [doesInstallationNeedToBeInitialized],
        navigateParams: {
          routeName: InstallationInitializationRoutes.INIT_START,
          params: { installationId },
          journeyType: Journey.CameraSetup,
          journeyParams: { installationId },
        },
        resetStack,
      },
      {
        filters: [isKivo, () => !hasViewedKivoOnboarding],
        navigateParams: {
          routeName: OnboardingRoutes.ONBOARDING_KIVO_TRIPOD_SETUP,
          params: { installationId },
        },
        resetStack,
      },
      {
        filters: [isKivo, () => !hasViewedKivoOnboardingNotification, () => promptNotificationPermission],
        navigateParams: { routeName: OnboardingRoutes.ONBOARDING_KIVO_NOTIFICATIONS },
      },
      {
        filters: [isKivo, () => flow === ConnectionFlow.Local],
        navigateParams: {
          routeName: TabbedInstallationRoutes.LOCAL_CONNECTING,
          params: { installationId, entryPoint: true },
        },
        resetStack,
      },
      {
        filters: [isKivo],
        navigateParams: { routeName: TabbedInstallationRoutes.CLOUD_CONNECTING, params: { installationId } },
        resetStack,
      },
      {
        filters: [doesInstallationNeedToBeInstalled],
        navigateParams: {
          routeName: InstallationInstallRoutes.INSTALL_START,
          params: { installationId },
          journeyType: Journey.CameraInstall,
          journeyParams: { installationId },
        },
        resetStack,
      },
      {
        navigateParams: {
          routeName: InstallationRoutes.HOME,
          params: { installationId, scrollToPublishEventId },
        },
        resetStack,
      },
    ]);
  };
}

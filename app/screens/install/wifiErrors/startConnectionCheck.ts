import { CommonActions, type NavigationAction, type NavigationState } from '@react-navigation/native';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';
import { Journey } from '@/app/state/records/Journey';

const { INSTALL_CONNECT_WIFI, INSTALL_CHECK_CONNECTION } = InstallationInstallRoutes;

type Navigation = { dispatch(getAction: (state: Readonly<NavigationState>) => NavigationAction): void };

/**
 * Has the phone join the fixed camera that is being installed. The screen that does it may still be open below: by
 * the time of the request it knows this from a person who only comes back.
 */
export function startConnectionCheck(navigation: Navigation): void {
  const params = { requestedAt: Date.now() };
  // A lost Wi-Fi may have closed the wizard, and its journey with it.
  NavigationService.navigationStartedAndLogDismissEvent({ journeyType: Journey.CameraInstall });
  navigation.dispatch(state => {
    const isWizardOpen = state.routes.some(
      ({ name }) => name === INSTALL_CONNECT_WIFI || name === INSTALL_CHECK_CONNECTION,
    );
    if (isWizardOpen) return CommonActions.navigate(INSTALL_CHECK_CONNECTION, params, { pop: true });

    // The way back from the check leads to the step before it, which has to be below for a way out of both.
    const routes = [
      ...state.routes.slice(0, -1),
      { name: INSTALL_CONNECT_WIFI },
      { name: INSTALL_CHECK_CONNECTION, params },
    ];
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
}

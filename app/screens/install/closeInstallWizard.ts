import type { AsyncAction } from '@/app/state/actions';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { AppRoutes, AuthRoutes, InstallationRoutes } from '@/app/state/navigation/routes';
import { getIsGuestMode } from '@/app/state/selectors/session';

/** Leaves the wizard for the camera that was installed, or as a guest for the app's first screen. */
export function closeInstallWizard(): AsyncAction {
  return (_dispatch, getState) => {
    const state = getState();
    if (getIsGuestMode(state)) {
      const { SELECT_APP_MODE } = AuthRoutes;
      NavigationService.reset(0, [{ routeName: SELECT_APP_MODE, key: SELECT_APP_MODE }]);
      return;
    }
    const { installationId } = state.cameraStatus;
    const list = { routeName: AppRoutes.HOME };
    const stack = installationId
      ? [list, { routeName: InstallationRoutes.HOME, params: { installationId } }]
      : [list];
    NavigationService.reset(stack.length - 1, stack, AppRoutes.FULL_SCREEN_SPLASH);
  };
}

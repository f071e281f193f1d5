import { CommonActions, type NavigationAction, type NavigationState } from '@react-navigation/native';
import { connectionPages } from '@/app/state/navigation/connectionPages';
import type { LocalConnectingParams } from '@/app/state/navigation/routeParameters';
import {
  InstallationUpdateRoutes,
  KivoCalibrationRoutes,
  type RouteName,
  TabbedInstallationRoutes,
} from '@/app/state/navigation/routes';

type Navigation = { dispatch(getAction: (state: Readonly<NavigationState>) => NavigationAction): void };

/**
 * Opens what the user came for, the camera's home or its calibration, and above it an update that waits. Who was in
 * the camera already gets back to where they were, perhaps to a form that is half filled in. The pages about the
 * connection make room, so that every way into the camera ends alike.
 */
export function enterCamera(
  navigation: Navigation,
  { entryPoint, hasUpdate, shouldNavigateToSetupTripodScreen }: Partial<LocalConnectingParams>,
): void {
  navigation.dispatch(state => {
    const last = state.routes.findLastIndex(({ name }) => !connectionPages.includes(name));
    const pages: { name: string; params?: object }[] = state.routes.slice(0, last + 1);
    function open(name: RouteName, params?: object) {
      const openAt = pages.findIndex(page => page.name === name);
      if (openAt < 0) pages.push({ name, params });
      else pages.splice(openAt + 1);
    }

    const isOnlyList = pages.length <= 1;
    if (shouldNavigateToSetupTripodScreen) open(KivoCalibrationRoutes.SETUP_TRIPOD);
    else if (entryPoint || isOnlyList) open(TabbedInstallationRoutes.HOME);
    if (hasUpdate) {
      open(InstallationUpdateRoutes.UPDATE_CONFIRM_CAMERA_UPDATE_REQUIREMENTS, { isFirstUpdate: false });
    }
    return CommonActions.reset({ ...state, routes: pages, index: pages.length - 1 });
  });
}

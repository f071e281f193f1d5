import { openRoute } from '@/app/state/navigation/openRoute';
import type { LocalConnectingParams } from '@/app/state/navigation/routeParameters';
import {
  InstallationUpdateRoutes,
  KivoCalibrationRoutes,
  TabbedInstallationRoutes,
} from '@/app/state/navigation/routes';

type Destination = Pick<LocalConnectingParams, 'hasUpdate' | 'shouldNavigateToSetupTripodScreen'>;

/** Opens what the user came for: the camera's home or its calibration, and above it an update that waits. */
export function enterCamera(
  navigation: Parameters<typeof openRoute>[0],
  { hasUpdate, shouldNavigateToSetupTripodScreen }: Destination = {},
): void {
  if (shouldNavigateToSetupTripodScreen) openRoute(navigation, KivoCalibrationRoutes.SETUP_TRIPOD);
  else openRoute(navigation, TabbedInstallationRoutes.HOME);
  if (hasUpdate) {
    openRoute(navigation, InstallationUpdateRoutes.UPDATE_CONFIRM_CAMERA_UPDATE_REQUIREMENTS, {
      isFirstUpdate: false,
    });
  }
}

import type { ScreenRegistration } from '@/app/components/screen/ScreenRegistration';
import {
  AppRoutes,
  ConnectDeviceToNetworkRoutes,
  InstallationInitializationRoutes,
  InstallationInstallRoutes,
  InstallationIssuesRoutes,
  InstallationModalRoutes,
  InstallationRoutes,
  InstallationUpdateRoutes,
  KivoCalibrationRoutes,
  ModalRoutes,
  OnboardingRoutes,
  RecordingDataRoutes,
  type RouteName,
  SettingsRoutes,
  SlideFromRightModalRoutes,
  TabbedInstallationRoutes,
} from '@/app/state/navigation/routes';
import { StandInScreen, StandInScreenOptions } from './StandInScreen';

const {
  CLOUD_CONNECTING,
  HOME: TABBED_HOME,
  LOCAL_CONNECTING,
  ...cameraWifiErrorRoutes
} = TabbedInstallationRoutes;
const {
  INSTALL_CHOOSE_CAMERA_MODEL,
  INSTALL_CAMERA_POSITIONING_VERIFY_KIVO_ANGLE,
  INSTALL_CAMERA_CALIBRATION_KIVO,
  INSTALL_CAMERA_CALIBRATION_IN_PROGRESS,
  INSTALL_CAMERA_CALIBRATION_FAILED,
  ...fixedInstallRoutes
} = InstallationInstallRoutes;

/** Takes the place of the screens that the app doesn't have. */
export const standIns = {
  home: register(AppRoutes.HOME),
  loggedIn: register(
    ...Object.values(InstallationRoutes),
    LOCAL_CONNECTING,
    CLOUD_CONNECTING,
    TABBED_HOME,
    ...Object.values(InstallationInitializationRoutes),
    INSTALL_CAMERA_POSITIONING_VERIFY_KIVO_ANGLE,
    ...Object.values(KivoCalibrationRoutes),
    INSTALL_CAMERA_CALIBRATION_KIVO,
    INSTALL_CAMERA_CALIBRATION_IN_PROGRESS,
    INSTALL_CAMERA_CALIBRATION_FAILED,
    ...Object.values(OnboardingRoutes),
    ...Object.values(SettingsRoutes),
    ...Object.values(InstallationUpdateRoutes),
    ...Object.values(ConnectDeviceToNetworkRoutes),
    ...Object.values(RecordingDataRoutes),
    ...Object.values(ModalRoutes),
    ...Object.values(SlideFromRightModalRoutes),
    InstallationIssuesRoutes.ISSUES_HOME,
  ),
  shared: register(
    ...Object.values(fixedInstallRoutes),
    ...Object.values(InstallationModalRoutes),
    InstallationIssuesRoutes.ISSUES_TROUBLESHOOTING,
    ...Object.values(cameraWifiErrorRoutes),
  ),
};

function register(...names: RouteName[]): ScreenRegistration[] {
  return names.map(name => ({ name, component: StandInScreen, options: StandInScreenOptions }));
}

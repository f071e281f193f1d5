/*
 * Registers one placeholder screen for many routes, in two tables. Destructuring first takes
 * single names out of some route tables, so that the rest can be listed whole. A route added to
 * one of those tables therefore gets a placeholder without a change here.
 */
import type { ScreenRegistrations } from '@/app/components/screen/ScreenRegistration';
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

/**
 * The three named routes go to `appStandIns`, and what is left of the table goes to
 * `sharedStandIns`.
 */
const {
  CLOUD_CONNECTING,
  HOME: TABBED_HOME,
  LOCAL_CONNECTING,
  ...cameraWifiErrorRoutes
} = TabbedInstallationRoutes;
/**
 * Four of these names are listed in `appStandIns`. `INSTALL_CHOOSE_CAMERA_MODEL` is in neither
 * table, since `AppModeScreens` registers a real screen for it.
 */
const {
  INSTALL_CHOOSE_CAMERA_MODEL,
  INSTALL_CAMERA_POSITIONING_VERIFY_KIVO_ANGLE,
  INSTALL_CAMERA_CALIBRATION_KIVO,
  INSTALL_CAMERA_CALIBRATION_IN_PROGRESS,
  INSTALL_CAMERA_CALIBRATION_FAILED,
  ...fixedInstallRoutes
} = InstallationInstallRoutes;

/**
 * The names taken out here and on the next line get no placeholder; the test of the screens
 * expects both to lead nowhere.
 */
const { INSTALLATION_ISSUES, ...modalRoutes } = ModalRoutes;
const { LIVE_STREAMING_SETTINGS_GOOGLE, ...settingsRoutes } = SettingsRoutes;

// These take the place of the screens that the app doesn't have yet.

export const appStandIns = standInFor(
  AppRoutes.HOME,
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
  ...Object.values(settingsRoutes),
  ...Object.values(InstallationUpdateRoutes),
  ...Object.values(ConnectDeviceToNetworkRoutes),
  ...Object.values(RecordingDataRoutes),
  ...Object.values(modalRoutes),
  ...Object.values(SlideFromRightModalRoutes),
  InstallationIssuesRoutes.ISSUES_HOME,
);

/**
 * Issue routes are named one by one in both tables, so a new one has to be added by hand.
 */
export const sharedStandIns = standInFor(
  ...Object.values(fixedInstallRoutes),
  ...Object.values(InstallationModalRoutes),
  InstallationIssuesRoutes.ISSUES_TROUBLESHOOTING,
  ...Object.values(cameraWifiErrorRoutes),
);

/**
 * As a function declaration it is hoisted, so the constants above can call it while the module
 * loads. A name given twice ends up as one key.
 */
function standInFor(...names: RouteName[]): ScreenRegistrations {
  const register = () => ({ component: StandInScreen, options: StandInScreenOptions });
  return Object.fromEntries(names.map(name => [name, register]));
}

import type { ScreenRegistrations } from '@/app/components/screen/ScreenRegistration';
import {
  InstallationInstallRoutes,
  KivoCalibrationRoutes,
  ModalRoutes,
  OnboardingRoutes,
  TabbedInstallationRoutes,
} from '@/app/state/navigation/routes';
import { CalibrateKivo, CalibrateKivoOptions } from './calibration/CalibrateKivo';
import { CalibrationFailed, CalibrationFailedOptions } from './calibration/CalibrationFailed';
import { CalibrationInProgress, CalibrationInProgressOptions } from './calibration/CalibrationInProgress';
import { VerifyKivoAngle, VerifyKivoAngleOptions } from './calibration/VerifyKivoAngle';
import { CloudConnectingOptions, TabbedInstallationCloudConnecting } from './connecting/CloudConnecting';
import { LocalConnectingOptions, TabbedInstallationLocalConnecting } from './connecting/LocalConnecting';
import { TabbedInstallationHome, TabbedInstallationHomeOptions } from './home/TabbedInstallationHome';
import {
  ExternalBatteryConnectionCheck,
  ExternalBatteryConnectionCheckOptions,
} from './setup/ExternalBatteryConnectionCheck';
import {
  OnboardingKivoCalibration,
  OnboardingKivoCalibrationOptions,
} from './setup/OnboardingKivoCalibration';
import {
  OnboardingKivoNotifications,
  OnboardingKivoNotificationsOptions,
} from './setup/OnboardingKivoNotifications';
import {
  OnboardingKivoTripodSetup,
  OnboardingKivoTripodSetupOptions,
} from './setup/OnboardingKivoTripodSetup';
import { OnboardingKivoUpload, OnboardingKivoUploadOptions } from './setup/OnboardingKivoUpload';
import { SelectPitchSize, SelectPitchSizeOptions } from './setup/SelectPitchSize';
import { SetupTripod, SetupTripodOptions } from './setup/SetupTripod';

/** Reaching a portable camera, its home, and its own way into a network. */
export const TabbedInstallationCloudScreens = (): ScreenRegistrations => ({
  [TabbedInstallationRoutes.LOCAL_CONNECTING]: () => ({
    component: TabbedInstallationLocalConnecting,
    options: LocalConnectingOptions,
  }),
  [TabbedInstallationRoutes.CLOUD_CONNECTING]: () => ({
    component: TabbedInstallationCloudConnecting,
    options: CloudConnectingOptions,
  }),
  [TabbedInstallationRoutes.HOME]: () => ({
    component: TabbedInstallationHome,
    options: TabbedInstallationHomeOptions,
  }),
});

/** Setting up a portable camera at a pitch. */
export const KivoInstallAndCalibrateScreens = (): ScreenRegistrations => ({
  [InstallationInstallRoutes.INSTALL_CAMERA_POSITIONING_VERIFY_KIVO_ANGLE]: () => ({
    component: VerifyKivoAngle,
    options: VerifyKivoAngleOptions,
  }),
  [KivoCalibrationRoutes.SETUP_TRIPOD]: () => ({ component: SetupTripod, options: SetupTripodOptions }),
  [KivoCalibrationRoutes.SELECT_PITCH_SIZE]: () => ({
    component: SelectPitchSize,
    options: SelectPitchSizeOptions,
  }),
  [InstallationInstallRoutes.INSTALL_CAMERA_CALIBRATION_KIVO]: () => ({
    component: CalibrateKivo,
    options: CalibrateKivoOptions,
  }),
  [InstallationInstallRoutes.INSTALL_CAMERA_CALIBRATION_IN_PROGRESS]: () => ({
    component: CalibrationInProgress,
    options: CalibrationInProgressOptions,
  }),
  [InstallationInstallRoutes.INSTALL_CAMERA_CALIBRATION_FAILED]: () => ({
    component: CalibrationFailed,
    options: CalibrationFailedOptions,
  }),
  [ModalRoutes.EXTERNAL_BATTERY_CONNECTION_CHECK]: () => ({
    component: ExternalBatteryConnectionCheck,
    options: ExternalBatteryConnectionCheckOptions,
  }),
});

/** What a user sees of a portable camera at first. */
export const KivoOnboardingScreens = (): ScreenRegistrations => ({
  [OnboardingRoutes.ONBOARDING_KIVO_TRIPOD_SETUP]: () => ({
    component: OnboardingKivoTripodSetup,
    options: OnboardingKivoTripodSetupOptions,
  }),
  [OnboardingRoutes.ONBOARDING_KIVO_CALIBRATION]: () => ({
    component: OnboardingKivoCalibration,
    options: OnboardingKivoCalibrationOptions,
  }),
  [OnboardingRoutes.ONBOARDING_KIVO_UPLOAD]: () => ({
    component: OnboardingKivoUpload,
    options: OnboardingKivoUploadOptions,
  }),
  [OnboardingRoutes.ONBOARDING_KIVO_NOTIFICATIONS]: () => ({
    component: OnboardingKivoNotifications,
    options: OnboardingKivoNotificationsOptions,
  }),
});

/** Updating a portable camera's software. */
export const UpdateScreens = (): ScreenRegistrations => ({});

/*
 * Ties route names to the component and options that the navigator shows for them, in four groups
 * that can be registered separately. Each group is a function that builds a new table, and each
 * entry in it is again a function, so a component and its options are read only when the entry is
 * called. The modules themselves are still loaded with this one, since the imports are static. The
 * keys are computed from route constants: if two in one table had the same value, the later entry
 * would silently replace the earlier.
 */
import type { ScreenRegistrations } from '@/app/components/screen/ScreenRegistration';
import {
  ConnectDeviceToNetworkRoutes,
  InstallationInstallRoutes,
  InstallationUpdateRoutes,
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
import { ConnectDeviceToNetwork, ConnectDeviceToNetworkOptions } from './network/ConnectDeviceToNetwork';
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
import { CameraIsUpdating, CameraIsUpdatingOptions } from './update/CameraIsUpdating';
import {
  ConfirmCameraUpdateRequirements,
  ConfirmCameraUpdateRequirementsOptions,
} from './update/ConfirmCameraUpdateRequirements';
import { UnableToInitializeKivo, UnableToInitializeKivoOptions } from './update/UnableToInitializeKivo';
import { UnableToUpdateKivo, UnableToUpdateKivoOptions } from './update/UnableToUpdateKivo';
import { UpdateComplete, UpdateCompleteOptions } from './update/UpdateComplete';

/** Reaching a portable camera, its home, and its own way into a network. */
export const TabbedInstallationCloudScreens = (): ScreenRegistrations => ({
  // The local and the cloud connection each have a route, a component and options of their own, so
  // one can change without touching the other.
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
  // This key comes from a different route group than its neighbours. A table may mix groups, as
  // long as the values stay distinct.
  [ConnectDeviceToNetworkRoutes.CONNECT]: () => ({
    component: ConnectDeviceToNetwork,
    options: ConnectDeviceToNetworkOptions,
  }),
});

/** Setting up a portable camera at a pitch. */
export const KivoInstallAndCalibrateScreens = (): ScreenRegistrations => ({
  // SelectPitchSize opens this route from its continue button, so the entry has to be registered
  // wherever that screen is.
  [InstallationInstallRoutes.INSTALL_CAMERA_POSITIONING_VERIFY_KIVO_ANGLE]: () => ({
    component: VerifyKivoAngle,
    options: VerifyKivoAngleOptions,
  }),
  [KivoCalibrationRoutes.SETUP_TRIPOD]: () => ({ component: SetupTripod, options: SetupTripodOptions }),
  // This screen stores the chosen field dimensions before it opens the angle check above. The
  // order of the entries here plays no part in that, as each screen names its successor itself.
  [KivoCalibrationRoutes.SELECT_PITCH_SIZE]: () => ({
    component: SelectPitchSize,
    options: SelectPitchSizeOptions,
  }),
  [InstallationInstallRoutes.INSTALL_CAMERA_CALIBRATION_KIVO]: () => ({
    component: CalibrateKivo,
    options: CalibrateKivoOptions,
  }),
  // Progress and failure are separate routes rather than states of one screen, so each brings its
  // own options.
  [InstallationInstallRoutes.INSTALL_CAMERA_CALIBRATION_IN_PROGRESS]: () => ({
    component: CalibrationInProgress,
    options: CalibrationInProgressOptions,
  }),
  [InstallationInstallRoutes.INSTALL_CAMERA_CALIBRATION_FAILED]: () => ({
    component: CalibrationFailed,
    options: CalibrationFailedOptions,
  }),
  // Its options present it as a modal and its buttons close it with goBack, so it needs another
  // screen beneath it to return to.
  [ModalRoutes.EXTERNAL_BATTERY_CONNECTION_CHECK]: () => ({
    component: ExternalBatteryConnectionCheck,
    options: ExternalBatteryConnectionCheckOptions,
  }),
});

/** What a user sees of a portable camera at first. */
export const KivoOnboardingScreens = (): ScreenRegistrations => ({
  // Start of a chain of three pages: this one names the calibration page as its next step, and
  // that one names the upload page. The pager dots in their headers count the same three.
  [OnboardingRoutes.ONBOARDING_KIVO_TRIPOD_SETUP]: () => ({
    component: OnboardingKivoTripodSetup,
    options: OnboardingKivoTripodSetupOptions,
  }),
  [OnboardingRoutes.ONBOARDING_KIVO_CALIBRATION]: () => ({
    component: OnboardingKivoCalibration,
    options: OnboardingKivoCalibrationOptions,
  }),
  // Last page of the chain. It names no further onboarding route: its button opens the current
  // installation, or home if there is none.
  [OnboardingRoutes.ONBOARDING_KIVO_UPLOAD]: () => ({
    component: OnboardingKivoUpload,
    options: OnboardingKivoUploadOptions,
  }),
  // Stands outside the three counted pages: none of them names it as the next step, and its header
  // has no pager dots.
  [OnboardingRoutes.ONBOARDING_KIVO_NOTIFICATIONS]: () => ({
    component: OnboardingKivoNotifications,
    options: OnboardingKivoNotificationsOptions,
  }),
});

/** Updating a portable camera's software. */
export const UpdateScreens = (): ScreenRegistrations => ({
  // As in the other tables, options are handed over as they are and not called here.
  [InstallationUpdateRoutes.UPDATE_CONFIRM_CAMERA_UPDATE_REQUIREMENTS]: () => ({
    component: ConfirmCameraUpdateRequirements,
    options: ConfirmCameraUpdateRequirementsOptions,
  }),
  [InstallationUpdateRoutes.UPDATE_CAMERA_IS_UPDATING]: () => ({
    component: CameraIsUpdating,
    options: CameraIsUpdatingOptions,
  }),
  // Failing to initialize and failing to update are two routes with separate components, so code
  // that opens one must choose between them.
  [InstallationUpdateRoutes.UPDATE_UNABLE_TO_INITIALIZE_KIVO]: () => ({
    component: UnableToInitializeKivo,
    options: UnableToInitializeKivoOptions,
  }),
  [InstallationUpdateRoutes.UPDATE_UNABLE_TO_UPDATE_KIVO]: () => ({
    component: UnableToUpdateKivo,
    options: UnableToUpdateKivoOptions,
  }),
  [InstallationUpdateRoutes.UPDATE_COMPLETE]: () => ({
    component: UpdateComplete,
    options: UpdateCompleteOptions,
  }),
});

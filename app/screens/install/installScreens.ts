/*
 * Ties the routes of the camera installation to the components that draw them and to the options
 * that make their headers. Two factories each build a new map when called: one for the steps of
 * the wizard, the other for the pages about Wi-Fi trouble. The entries are functions as well, so a
 * component and its options are paired up only when an entry is called. The order of the entries
 * does not decide the way through the wizard; a step names its successor in navigateNext, inside
 * the screen's own module.
 */
import type { ScreenRegistrations } from '@/app/components/screen/ScreenRegistration';
import {
  InstallationInstallRoutes,
  InstallationModalRoutes,
  TabbedInstallationRoutes,
} from '@/app/state/navigation/routes';
import { CameraInstallIntroVideo, CameraInstallIntroVideoOptions } from './mounting/CameraInstallIntroVideo';
import { ConnectTheCamera, ConnectTheCameraOptions } from './mounting/ConnectTheCamera';
import { MountTheCamera, MountTheCameraOptions } from './mounting/MountTheCamera';
import { SecureTheMount, SecureTheMountOptions } from './mounting/SecureTheMount';
import { Start as InstallStart, InstallStartOptions } from './mounting/Start';
import { CheckPictures, CheckPicturesOptions } from './positioning/CheckPictures';
import { CameraPositioningStartOptions, Start as PositioningStart } from './positioning/Start';
import { VerifyAngle, VerifyAngleOptions } from './positioning/VerifyAngle';
import { VerifyFieldLines, VerifyFieldLinesOptions } from './positioning/VerifyFieldLines';
import { VerifyLeftCorner, VerifyLeftCornerOptions } from './positioning/VerifyLeftCorner';
import { VerifyNearSideline, VerifyNearSidelineOptions } from './positioning/VerifyNearSideline';
import { VerifyNoObstructions, VerifyNoObstructionsOptions } from './positioning/VerifyNoObstructions';
import { VerifyRightCorner, VerifyRightCornerOptions } from './positioning/VerifyRightCorner';
import { CheckConnection, CheckConnectionOptions } from './steps/CheckConnection';
import { CompleteInstallation, CompleteInstallationOptions } from './steps/CompleteInstallation';
import { ConnectWifi, ConnectWifiOptions } from './steps/ConnectWifi';
import { FinalizingInstall, FinalizingInstallOptions } from './steps/FinalizingInstall';
import { PicUploadFailed, PicUploadFailedOptions } from './steps/PicUploadFailed';
import {
  ReviewNetworkRequirements,
  ReviewNetworkRequirementsOptions,
} from './steps/ReviewNetworkRequirements';
import { AdditionalNetworkHelp, AdditionalNetworkHelpOptions } from './wifiErrors/AdditionalNetworkHelp';
import {
  AllowSuggestedNetworksError,
  AllowSuggestedNetworksErrorOptions,
} from './wifiErrors/AllowSuggestedNetworksError';
import { ChangeWifiStateError, ChangeWifiStateErrorOptions } from './wifiErrors/ChangeWifiStateError';
import { KivoConnectionError, KivoConnectionErrorOptions } from './wifiErrors/KivoConnectionError';
import { LocalNetworkError, LocalNetworkErrorOptions } from './wifiErrors/LocalNetworkError';
import {
  LocationServicesAndroidError,
  LocationServicesAndroidErrorOptions,
} from './wifiErrors/LocationServicesAndroidError';
import { LocationServicesError, LocationServicesErrorOptions } from './wifiErrors/LocationServicesError';
import {
  ManuallyConnectWifiError,
  ManuallyConnectWifiErrorOptions,
} from './wifiErrors/ManuallyConnectWifiError';
import { WifiDisabledError, WifiDisabledErrorOptions } from './wifiErrors/WifiDisabledError';
import { WifiUnableToConnect, WifiUnableToConnectOptions } from './wifiErrors/WifiUnableToConnect';

/** Installing a fixed camera, also for guests. */
export const InstallScreens = (): ScreenRegistrations => ({
  // The mounting and the positioning screens both export a component named Start, which is why the
  // imports rename them. This one opens the wizard. Its options are a function of the navigation
  // object, because its back button has to reset the journey as well as go back.
  [InstallationInstallRoutes.INSTALL_START]: () => ({
    component: InstallStart,
    options: InstallStartOptions,
  }),
  // Sits between the start page and the first numbered step, and its header shows no step number.
  [InstallationInstallRoutes.INSTALL_CAMERA_INSTALL_INTRO_VIDEO]: () => ({
    component: CameraInstallIntroVideo,
    options: CameraInstallIntroVideoOptions,
  }),
  // Step 1 of 5 in the header. Its navigateNext is the route of the entry below, and this route is
  // in turn the navigateNext of the intro video.
  [InstallationInstallRoutes.INSTALL_SECURE_THE_MOUNT]: () => ({
    component: SecureTheMount,
    options: SecureTheMountOptions,
  }),
  // Step 2 of 5, which leads on to connecting the camera.
  [InstallationInstallRoutes.INSTALL_MOUNT_THE_CAMERA]: () => ({
    component: MountTheCamera,
    options: MountTheCameraOptions,
  }),
  // Step 3 of 5, and the last of the three steps drawn by TutorialStep. After it the wizard goes
  // on to the Wi-Fi route.
  [InstallationInstallRoutes.INSTALL_CONNECT_THE_CAMERA]: () => ({
    component: ConnectTheCamera,
    options: ConnectTheCameraOptions,
  }),
  // Reached from two sides: forwards from connecting the camera, and backwards from checking the
  // pictures, when the installer wants to retake them but the phone is no longer on the camera or
  // no cameras are known.
  [InstallationInstallRoutes.INSTALL_CONNECT_WIFI]: () => ({
    component: ConnectWifi,
    options: ConnectWifiOptions,
  }),
  [InstallationInstallRoutes.INSTALL_CHECK_CONNECTION]: () => ({
    component: CheckConnection,
    options: CheckConnectionOptions,
  }),
  // The other Start, from the positioning folder. Exchanging it with InstallStart would put the
  // wrong page on both routes.
  [InstallationInstallRoutes.INSTALL_CAMERA_POSITIONING_START]: () => ({
    component: PositioningStart,
    options: CameraPositioningStartOptions,
  }),
  // Also the place where a retake begins while the phone is still connected and at least one
  // camera is known.
  [InstallationInstallRoutes.INSTALL_CAMERA_POSITIONING_VERIFY_ANGLE]: () => ({
    component: VerifyAngle,
    options: VerifyAngleOptions,
  }),
  [InstallationInstallRoutes.INSTALL_CAMERA_POSITIONING_VERIFY_FIELD_LINES]: () => ({
    component: VerifyFieldLines,
    options: VerifyFieldLinesOptions,
  }),
  [InstallationInstallRoutes.INSTALL_CAMERA_POSITIONING_VERIFY_NEAR_SIDELINE]: () => ({
    component: VerifyNearSideline,
    options: VerifyNearSidelineOptions,
  }),
  [InstallationInstallRoutes.INSTALL_CAMERA_POSITIONING_VERIFY_NO_OBSTRUCTIONS]: () => ({
    component: VerifyNoObstructions,
    options: VerifyNoObstructionsOptions,
  }),
  [InstallationInstallRoutes.INSTALL_CAMERA_POSITIONING_VERIFY_LEFT_CORNER]: () => ({
    component: VerifyLeftCorner,
    options: VerifyLeftCornerOptions,
  }),
  [InstallationInstallRoutes.INSTALL_CAMERA_POSITIONING_VERIFY_RIGHT_CORNER]: () => ({
    component: VerifyRightCorner,
    options: VerifyRightCornerOptions,
  }),
  // Step 5 of 5. From here the installer either goes on to finalizing or back to an earlier step
  // for new pictures.
  [InstallationInstallRoutes.INSTALL_CAMERA_CHECK_PICTURES]: () => ({
    component: CheckPictures,
    options: CheckPicturesOptions,
  }),
  // Follows the picture check, whose button for this route stays disabled until every statement is
  // ticked and all raw images are there.
  [InstallationInstallRoutes.INSTALL_CAMERA_FINALIZING]: () => ({
    component: FinalizingInstall,
    options: FinalizingInstallOptions,
  }),
  [InstallationInstallRoutes.INSTALL_CAMERA_COMPLETE_INSTALLATION]: () => ({
    component: CompleteInstallation,
    options: CompleteInstallationOptions,
  }),
  // The one key in this map that comes from InstallationModalRoutes. Keys from both groups end up
  // in one object, so their values have to differ: an entry with a repeated value would replace
  // the earlier one.
  [InstallationModalRoutes.INSTALL_CAMERA_UPLOAD_FAILED]: () => ({
    component: PicUploadFailed,
    options: PicUploadFailedOptions,
  }),
  [InstallationInstallRoutes.INSTALL_CAMERA_REVIEW_NETWORK_REQUIREMENTS]: () => ({
    component: ReviewNetworkRequirements,
    options: ReviewNetworkRequirementsOptions,
  }),
});

/** What keeps the phone from a camera's Wi-Fi, also for guests. */
export const WifiErrorScreens = (): ScreenRegistrations => ({
  // The one key in this map from InstallationInstallRoutes; the entries below take theirs from
  // TabbedInstallationRoutes. Moving a route between the groups means changing its key here too.
  [InstallationInstallRoutes.WIFI_UNABLE_TO_CONNECT]: () => ({
    component: WifiUnableToConnect,
    options: WifiUnableToConnectOptions,
  }),
  [TabbedInstallationRoutes.LOCAL_NETWORK_ERROR]: () => ({
    component: LocalNetworkError,
    options: LocalNetworkErrorOptions,
  }),
  [TabbedInstallationRoutes.LOCATION_SERVICES_ERROR]: () => ({
    component: LocationServicesError,
    options: LocationServicesErrorOptions,
  }),
  // A route of its own beside the one above, with its own component and options. The map makes no
  // choice by platform, so whoever navigates has to pick the right one of the two.
  [TabbedInstallationRoutes.LOCATION_SERVICES_ANDROID_ERROR]: () => ({
    component: LocationServicesAndroidError,
    options: LocationServicesAndroidErrorOptions,
  }),
  [TabbedInstallationRoutes.WIFI_DISABLED_ERROR]: () => ({
    component: WifiDisabledError,
    options: WifiDisabledErrorOptions,
  }),
  [TabbedInstallationRoutes.MANUALLY_CONNECT_WIFI_ERROR]: () => ({
    component: ManuallyConnectWifiError,
    options: ManuallyConnectWifiErrorOptions,
  }),
  [TabbedInstallationRoutes.CHANGE_WIFI_STATE_ERROR]: () => ({
    component: ChangeWifiStateError,
    options: ChangeWifiStateErrorOptions,
  }),
  [TabbedInstallationRoutes.KIVO_CONNECTION_ERROR]: () => ({
    component: KivoConnectionError,
    options: KivoConnectionErrorOptions,
  }),
  [TabbedInstallationRoutes.ALLOW_SUGGESTED_NETWORKS_ERROR]: () => ({
    component: AllowSuggestedNetworksError,
    options: AllowSuggestedNetworksErrorOptions,
  }),
  [TabbedInstallationRoutes.ADDITIONAL_NETWORK_HELP]: () => ({
    component: AdditionalNetworkHelp,
    options: AdditionalNetworkHelpOptions,
  }),
});

/** The names of all screens, as the navigator knows them. */

export const InstallationRoutes = {
  HOME: 'installation/home',
} as const;

/** The portable camera's home, and the errors of every way to join a camera's Wi-Fi. */
export const TabbedInstallationRoutes = {
  CLOUD_CONNECTING: 'tabbed_installation/cloud-connecting',
  HOME: 'tabbed_installation/home',
  LOCAL_CONNECTING: 'tabbed_installation/local-connecting',
  LOCAL_NETWORK_ERROR: 'tabbed_installation/local_network_error',
  LOCATION_SERVICES_ANDROID_ERROR: 'tabbed_installation/location_services_android_error',
  LOCATION_SERVICES_ERROR: 'tabbed_installation/location_services_error',
  WIFI_DISABLED_ERROR: 'tabbed_installation/wifi_disabled_error',
  MANUALLY_CONNECT_WIFI_ERROR: 'tabbed_installation/manually_connect_wifi_error',
  CHANGE_WIFI_STATE_ERROR: 'tabbed_installation/change_wifi_state_error',
  KIVO_CONNECTION_ERROR: 'tabbed_installation/kivo_connection_error',
  ALLOW_SUGGESTED_NETWORKS_ERROR: 'tabbed_installation/allow_suggested_networks_error',
  ADDITIONAL_NETWORK_HELP: 'tabbed_installation/additional_network_help',
} as const;

/** Naming a new installation and choosing its teams. */
export const InstallationInitializationRoutes = {
  INIT_START: 'installation/init/start',
  INIT_ALLOW_NOTIFICATIONS: 'installation/init/allow_notifications',
  INIT_NAME_INSTALLATION: 'installation/init/name_installation',
  INIT_TEAM_SELECTION: 'installation/init/team_selection',
  INIT_LIVESTREAMING: 'installation/init/livestreaming',
  INIT_LIVESTREAMING_SUCCESS: 'installation/init/livestreaming_success',
  INIT_LIVESTREAMING_SETUP_ISSUE: 'installation/init/livestreaming_setup_issue',
  INIT_LIVESTREAMING_GENERAL_ISSUE: 'installation/init/livestreaming_general_issue',
} as const;

/** Updating a camera's software. */
export const InstallationUpdateRoutes = {
  UPDATE_CAMERA_IS_UPDATING: 'installation/update/camera_is_updating',
  UPDATE_CONFIRM_CAMERA_UPDATE_REQUIREMENTS: 'installation/update/confirm_camera_update_requirements',
  UPDATE_UNABLE_TO_UPDATE_KIVO: 'installation/update/unable_to_update_kivo',
  UPDATE_UNABLE_TO_INITIALIZE_KIVO: 'installation/update/unable_to_initialize_kivo',
  UPDATE_COMPLETE: 'installation/update/camera_update_complete',
} as const;

/** Installing a fixed camera, and the angle and calibration of a portable one. */
export const InstallationInstallRoutes = {
  INSTALL_START: 'installation/install/start',
  INSTALL_CAMERA_INSTALL_INTRO_VIDEO: 'installation/install/camera_install_intro_video',
  INSTALL_CONNECT_THE_CAMERA: 'installation/install/connect_the_camera',
  INSTALL_CONNECT_WIFI: 'installation/install/connect_wifi',
  INSTALL_MOUNT_THE_CAMERA: 'installation/install/mount_the_camera',
  INSTALL_SECURE_THE_MOUNT: 'installation/install/secure_the_mount',
  INSTALL_CHECK_CONNECTION: 'installation/install/check_connection',
  INSTALL_CAMERA_POSITIONING_START: 'installation/install/camera_positioning_start',
  INSTALL_CAMERA_POSITIONING_VERIFY_ANGLE: 'installation/install/camera_positioning_verify_angle',
  INSTALL_CAMERA_POSITIONING_VERIFY_FIELD_LINES: 'installation/install/camera_positioning_verify_field_lines',
  INSTALL_CAMERA_POSITIONING_VERIFY_NEAR_SIDELINE:
    'installation/install/camera_positioning_verify_near_sideline',
  INSTALL_CAMERA_POSITIONING_VERIFY_NO_OBSTRUCTIONS:
    'installation/install/camera_positioning_verify_no_obstructions',
  INSTALL_CAMERA_POSITIONING_VERIFY_LEFT_CORNER: 'installation/install/camera_positioning_verify_left_corner',
  INSTALL_CAMERA_POSITIONING_VERIFY_RIGHT_CORNER:
    'installation/install/camera_positioning_verify_right_corner',
  INSTALL_CAMERA_COMPLETE_INSTALLATION: 'installation/install/complete_installation',
  INSTALL_CAMERA_REVIEW_NETWORK_REQUIREMENTS: 'installation/install/review_network_requirements',
  INSTALL_CAMERA_CHECK_PICTURES: 'installation/install/check_pictures',
  INSTALL_CAMERA_FINALIZING: 'installation/install/finalizing_install',
  INSTALL_CAMERA_POSITIONING_VERIFY_KIVO_ANGLE: 'installation/install/camera_positioning_verify_kivo_angle',
  INSTALL_CAMERA_CALIBRATION_KIVO: 'installation/install/camera_calibration_kivo',
  INSTALL_CAMERA_CALIBRATION_IN_PROGRESS: 'installation/install/camera_calibration_in_progress',
  INSTALL_CAMERA_CALIBRATION_FAILED: 'installation/install/camera_calibration_failed',
  INSTALL_CHOOSE_CAMERA_MODEL: 'installation/install/choose_camera_model',
  WIFI_UNABLE_TO_CONNECT: 'installation/install/wifi_unable_to_connect',
} as const;

/** Setting up a portable camera. */
export const KivoCalibrationRoutes = {
  SETUP_TRIPOD: 'installation/calibration/setup_tripod',
  SELECT_PITCH_SIZE: 'installation/calibration/select_pitch_size',
} as const;

/**
 * The strings begin with `installation/install/`, as those of `InstallationInstallRoutes` do. Both
 * tables end up in the one union `RouteName`, where two equal strings would be a single route, so
 * a new name here must differ from those there too. Both routes can be opened without parameters:
 * the upload's `callbackFn` is optional, and the other isn't listed in `RouteParams`.
 */
export const InstallationModalRoutes = {
  INSTALL_CAMERA_UPLOAD_FAILED: 'installation/install/upload_failed',
  WIFI_TROUBLESHOOTING: 'installation/install/wifi_troubleshooting',
} as const;

/**
 * Neither opens without parameters: the first needs an `installationId`, the second a
 * `troubleshootingState`. Mind which helper returns to an open `ISSUES_HOME`: `openRoute` with
 * only `{ installationId }` replaces its parameters, so an earlier `onBack` is gone, while
 * `openRouteKeepingParams` merges and keeps it.
 */
export const InstallationIssuesRoutes = {
  ISSUES_HOME: 'issues/home',
  ISSUES_TROUBLESHOOTING: 'issues/troubleshooting',
} as const;

/** What a user sees of a portable camera at first. */
export const OnboardingRoutes = {
  ONBOARDING_KIVO_CALIBRATION: 'onboarding/kivo/calibration',
  ONBOARDING_KIVO_TRIPOD_SETUP: 'onboarding/kivo/tripod_setup',
  ONBOARDING_KIVO_UPLOAD: 'onboarding/kivo/upload',
  ONBOARDING_KIVO_NOTIFICATIONS: 'onboarding/kivo/notifications',
} as const;

/**
 * `LIVE_STREAMING_SETTINGS_GOOGLE` is taken out of `RouteName` below, so passing it to `openRoute`
 * or `replaceRoute` doesn't compile. Of the others, the multi-school screen needs a
 * `livestreamingPlatform`, and the screen of one school needs the `school` as well; the rest take
 * nothing.
 */
export const SettingsRoutes = {
  USER_SETTINGS: 'settings/user',
  SYS_ADMIN_SETTINGS: 'settings/system_admin',
  CAMERA_NAME_SETTINGS: 'settings/camera_name',
  CAMERA_VERSION_SETTINGS: 'settings/camera_version',
  NETWORK_INFORMATION_SETTINGS: 'settings/network_information',
  SYNCED_TEAM_SCHEDULES_SETTINGS: 'settings/synced_team_schedules',
  LIVE_STREAMING_SETTINGS_GOOGLE: 'settings/live_streaming_google',
  BROADCAST_SETTINGS: 'settings/broadcast',
  SCHOOL_LIVE_STREAMING_SETTINGS: 'settings/school_live_streaming',
  LIVESTREAMING_MULTI_SCHOOL_SETTINGS: 'settings/livestreaming-multi-school',
} as const;

/** Where the recording forms let the user choose. */
export const RecordingDataRoutes = {
  OPPONENT_SELECTOR: 'recordingDataRoutes/opponent_selector',
  INSTALLATION_SELECTOR: 'recordingDataRoutes/installation_selector',
  LIVESTREAM_SELECTOR: 'recordingDataRoutes/livestream_selector',
} as const;

/**
 * `INSTALLATION_ISSUES` is left out of `RouteName`, so the helpers that open a route refuse it.
 * `SCHOOL_OPTIONS` must be told `isNew`, and `GOOGLE_SIGNIN_WEBVIEW` needs a `schoolId`; leaving
 * either out is a type error at the call.
 */
export const ModalRoutes = {
  NEW_RECORDING: 'modal/new_recording',
  INSTALLATION_ISSUES: 'modal/installation_issues',
  LIVESTREAMING_INFO: 'modal/livestream_info',
  GOOGLE_SIGNIN_WEBVIEW: 'modal/google_signin_webview',
  SCHOOL_OPTIONS: 'modal/school_options',
  EXTERNAL_BATTERY_CONNECTION_CHECK: 'modal/external_battery_connection_check',
} as const;

/**
 * These share the prefix `modal/` with `ModalRoutes`, so a name must be unique across both tables.
 * `EDIT_RECORDING` wants `publishEventKey` written out even when there is none: `{ installationId,
 * publishEventKey: undefined }` compiles, `{ installationId }` alone doesn't.
 */
export const SlideFromRightModalRoutes = {
  EDIT_RECORDING: 'modal/edit_recording',
  ADJUST_RECORDING_ANGLES: 'modal/adjust_recording_angles',
  BROADCAST: 'modal/broadcast',
} as const;

/** While nobody is logged in. */
export const AuthRoutes = {
  SELECT_APP_MODE: 'select_app_mode',
  LOGIN: 'login',
} as const;

/**
 * The key `HOME` also occurs in `InstallationRoutes` and `TabbedInstallationRoutes`. That does no
 * harm, because routes are told apart by their values: `home`, `installation/home` and
 * `tabbed_installation/home`. Changing a value changes the route itself, whereas renaming a key
 * only touches the code that refers to it.
 */
export const AppRoutes = {
  FULL_SCREEN_SPLASH: 'full_screen_splash',
  HOME: 'home',
  WALKTHROUGH: 'walkthrough',
} as const;

/**
 * `as const` matters here as in the other tables: it keeps the type of the value at exactly
 * `connect_device_to_network`. As a plain `string` it would widen the whole of `RouteName` to
 * `string`, and a misspelt route would compile. A new table must also be added to the union below
 * by hand, or its names are no `RouteName`. `CONNECT` can't be opened without an `onBack`.
 */
export const ConnectDeviceToNetworkRoutes = {
  CONNECT: 'connect_device_to_network',
} as const;

/** Every name above that has a screen. */
export type RouteName = Exclude<
  ValueOf<
    | typeof InstallationRoutes
    | typeof TabbedInstallationRoutes
    | typeof InstallationInitializationRoutes
    | typeof InstallationUpdateRoutes
    | typeof InstallationInstallRoutes
    | typeof KivoCalibrationRoutes
    | typeof InstallationModalRoutes
    | typeof InstallationIssuesRoutes
    | typeof OnboardingRoutes
    | typeof SettingsRoutes
    | typeof RecordingDataRoutes
    | typeof ModalRoutes
    | typeof SlideFromRightModalRoutes
    | typeof AuthRoutes
    | typeof AppRoutes
    | typeof ConnectDeviceToNetworkRoutes
  >,
  typeof ModalRoutes.INSTALLATION_ISSUES | typeof SettingsRoutes.LIVE_STREAMING_SETTINGS_GOOGLE
>;

/**
 * The condition is true for every type; it is there because a conditional type handles the members
 * of a union one by one. Without it, `keyof` would see the union as a whole and give only the keys
 * that all tables share. For `InstallationRoutes` and `AppRoutes` that is just `HOME`, so
 * `walkthrough` would be lost; for all the tables together no key is left, and `RouteName` would
 * be `never`.
 */
type ValueOf<Table> = Table extends unknown ? Table[keyof Table] : never;

import { type FieldDimensions, PitchSize } from '@/app/state/records/PitchSize';
import { Sport } from '@/app/state/records/Sport';
import { StreamType } from '@/app/state/records/StreamType';
import { settings } from '@/settings';

/**
 * Constants that several places share. Those of a single place stand beside what uses them. Long tables have files
 * of their own, and are handed on here.
 */
export * from './calibrationConstants';
export * from './cameraAngles';
export * from './helpLinks';
export * from './installationModels';

// The app

export const PACKAGE_NAME = 'com.ostrel.veyra';
export const APP_NAME = 'Veyra';
/** Marks the schedule entries that the app creates. */
export const VEYRA_APP_SOURCE = 'veyra-app';

// Servers

export const PROD = settings.productionBaseUrl;
export const VORN = settings.testBaseUrl;

// Requests

/** For requests to a camera on its own Wi-Fi. */
export const CAMERA_TIMEOUT_MS = 5000;
/** For those whose repetition would record twice. */
export const CAMERA_CHANGE_TIMEOUT_MS = 15_000;
/** For requests to the cloud: at a crowded match every answer can take 9 s. */
export const CLOUD_TIMEOUT_MS = 20_000;
/** For all other requests. */
export const FETCH_DEFAULT_TIMEOUT_MS = 75000;
/** A request that fails sooner than this never left the phone. */
export const LOCAL_NETWORK_ACCESS_TIMEOUT_MS = 1000;
export const DEFAULT_MAX_RETRY_ATTEMPTS = 5;
export const DEFAULT_RETRY_INTERVAL_MS = 1000;

export const HTTP_ERROR_FORBIDDEN = 403;
export const HTTP_ERROR_NOT_FOUND = 404;
/** A camera's answer to a signed token that it rejects. */
export const HTTP_ERROR_UNPROCESSABLE_ENTITY = 422;
/** The header in which a camera sends its device token. */
export const IDENTITY_HEADER_KEY = 'Identity';
/** Sent by the device services while nobody is logged in. */
export const INVALID_AUTH_TOKEN = '<INVALID_AUTH_TOKEN>';

// How fresh a camera's news must be

/** For the last heartbeat, to start a software update. */
export const INSTALLATION_CAN_UPDATE_SECONDS = 12;
/** For the app's last look at the heartbeat, to decide how to reach a portable camera. */
export const INSTALLATION_HEARTBEAT_RECENCY_CHECK_SECONDS = 5;
export const RECENT_STATUS_UPDATE_THRESHOLD_SECONDS = 120;
export const OFFLINE_STATUS_GRACE_PERIOD_MINUTES = 3;

// Camera software

/** The least charge for an update, from 0 to 1. */
export const KIVO_BATTERY_STATE_OF_CHARGE_TO_UPDATE_MINIMUM = 0.15;
export const KIVO_LIMITED_BATTERY_STATE_OF_CHARGE_TO_UPDATE_MINIMUM = 0.5;
/** The pre-release tag of production builds; development builds have others. */
export const OSTREL_PRODUCTION_TAG = 'ostrel2';
export const KIVO_WIFI_CAM_OS_VERSION_MINIMUM = '10.13.0-ostrel2';
export const KIVO_SELECT_PITCH_SIZE_CAM_OS_VERSION_MINIMUM = '11.5.0-ostrel2';
export const KIVO_MULTIPLE_TACTICALS_CAM_OS_VERSION_MINIMUM = '12.12.0-ostrel2';
export const KIVO_CLOUD_CALIBRATION_FLOW_CAM_OS_VERSION_MINIMUM = '12.12.0-ostrel2';

// The cameras' own Wi-Fi, and their modem

export const VEYRA_CAMERA_WIFI_SSID = settings.cameraSsid;
/** A portable camera's device id follows it. */
export const VEYRA_CAMERA_WIFI_SSID_BASE = settings.portableCameraSsidPrefix;
export const VEYRA_CAMERA_WIFI_PWD = settings.cameraPassphrase;
export const CELLULAR_NETWORK_INTERFACE_NAME = 'wwan0';

// Recordings

export const DEFAULT_PRACTICE_LENGTH_MINUTES = 60;
export const DEFAULT_GAME_LENGTH_MINUTES = 180;
export const CUSTOM_SPORT_GAME_LENGTHS: Readonly<Partial<Record<Sport, number>>> = {
  [Sport.Basketball]: 150,
  [Sport.Volleyball]: 150,
  [Sport.Lacrosse]: 150,
  [Sport.Soccer]: 150,
};
export const RECORDING_LENGTHS_MINUTES: readonly number[] = [5, 10, 15, 30, 60, 90, 120, 150, 180];
/** The streams that a portable camera also sends by RTMP. */
export const DEFAULT_RTMP_STREAMS: readonly StreamType[] = [
  StreamType.Panoramic,
  StreamType.Tactical,
  StreamType.ExtraWideTactical,
];
export const DEFAULT_EXTRA_WIDE_TACTICAL_SPORTS: readonly Sport[] = [Sport.Soccer];

// The sports that each kind of camera is for

export const DEFAULT_INDOOR_SYNCED_SPORTS: readonly Sport[] = [
  Sport.Volleyball,
  Sport.Basketball,
  Sport.Wrestling,
];
export const DEFAULT_OUTDOOR_SYNCED_SPORTS: readonly Sport[] = [Sport.Soccer, Sport.Football, Sport.Lacrosse];
export const DEFAULT_KIVO_SPORTS: readonly Sport[] = [Sport.Soccer];

// Privilege ids

export const FEATURE_PRIVILEGE_PLATINUM_SUPPORT = 12;
export const FEATURE_PRIVILEGE_VEYRA_VIDEO_MUTED = 660;
export const FEATURE_PRIVILEGE_RN_VEYRA_RTMP_PREVIEW = 10066;
export const FEATURE_PRIVILEGE_VEYRA_APP_YOUTUBE_AUTHENTICATION = 10068;

// Notifications and orientation

export const NOTIFS_PERMISSION_ALLOWED = 'allowed';
export const NOTIFS_PERMISSION_REJECTED = 'rejected';
export const ORIENTATION_LANDSCAPE_LEFT = 'landscape_left';

// Calibration

/** The quality of the images in which a camera looks for the field's lines. */
export const DEFAULT_CALIBRATION_QUALITY = 50;
export const FIELD_DIMENSIONS: Readonly<Record<PitchSize, FieldDimensions>> = {
  [PitchSize.ElevenASide]: { lengthInMeters: 105, widthInMeters: 68 },
  [PitchSize.NineASide]: { lengthInMeters: 73, widthInMeters: 45 },
  [PitchSize.SevenASide]: { lengthInMeters: 55, widthInMeters: 36.5 },
  [PitchSize.FiveASide]: { lengthInMeters: 36.5, widthInMeters: 27.5 },
};
export const DEFAULT_POINT_ZOOM_IN_SCALE = 5;
/** Where the markers of the field's corners start, as fractions of the plotting area. */
export const DEFAULT_POINT_KIVO_FAR_LEFT = { x: 0.5502885214065869, y: 0.35296684578446286 } as const;
export const DEFAULT_POINT_KIVO_NEAR_LEFT = { x: 0.16016983639002014, y: 0.45402215770656823 } as const;
export const DEFAULT_POINT_KIVO_FAR_RIGHT = { x: 0.4567316766148583, y: 0.3029853501338103 } as const;
export const DEFAULT_POINT_KIVO_NEAR_RIGHT = { x: 0.8467165490565612, y: 0.5522120309969161 } as const;

// Support

export const SUPPORT_PHONE_NUMBER = settings.supportPhoneNumber;
export const PLATINUM_SUPPORT_PHONE_NUMBER = settings.platinumSupportPhoneNumber;

import { settings } from '@/settings';

const camera = `http://${settings.cameraAddress}:8000`;

/**
 * Where a camera answers while the phone is on its Wi-Fi. Some requests go below these addresses, for example
 * to one network. Build those with the device services' `Route`: of a network called "Coach's Wi-Fi",
 * `encodeURIComponent` leaves the apostrophe, and then the address doesn't count as a camera's.
 */
export const CameraEndpoint = {
  /** GET reads the status. */
  CAMERA_CALIBRATION_STATUS_URL: `${camera}/calibration`,
  /** POST starts a calibration. */
  CAMERA_CALIBRATION_URL: `${camera}/calibration`,
  CAMERA_COMPLETE_INSTALL_URL: `${camera}/complete-install`,
  CAMERA_CREATE_PUBLISH_EVENT_URL: `${camera}/publish-event`,
  CAMERA_FETCH_CALIBRATION_IMAGE_URL: `${camera}/calibration/image`,
  CAMERA_FETCH_FRESH_CALIBRATION_IMAGE_URL: `${camera}/calibration/image?refresh=true`,
  /** A camera head's image id follows, then perhaps a type ("jpg"), then perhaps a quality. */
  CAMERA_FETCH_IMAGE_URL: `${camera}/camera-view`,
  CAMERA_FETCH_LINE_DETECTION_CALIBRATION_POINTS_URL: `${camera}/calibration-points`,
  CAMERA_FETCH_PANO_URL: `${camera}/pano`,
  CAMERA_IS_ALIVE_URL: `${camera}/is-alive`,
  CAMERA_LIST_URL: `${camera}/camera-list`,
  CAMERA_OFFLINE_EVENTS_URL: `${camera}/offline-events`,
  CAMERA_POINT_DETECTION_URL: `${camera}/point-detection`,
  CAMERA_PUBLISH_EVENTS_URL: `${camera}/publish-events`,
  CAMERA_RTMP_TACTICAL: `rtmp://${settings.cameraAddress}/live/tactical`,
  CAMERA_STATUS_URL: `${camera}/status`,
  CAMERA_TAKE_SYNCHRONIZED_SCREENSHOTS_URL: `${camera}/take-synchronized-screenshots`,
  CAMERA_TIME_URL: `${camera}/time`,
  CAMERA_WIRELESS_CONNECTIONS_CHECK: `${camera}/wireless-connections-check`,
  CAMERA_WIRELESS_CONNECTIONS: `${camera}/wireless-connections`,
  CAMERA_WIRELESS_NETWORKS: `${camera}/wireless-networks`,
} as const;

/**
 * Whether a request goes to a camera. Such a request carries the camera's signed token, so the address must
 * be the whole host: neither the beginning of a longer one nor a user name in front of another.
 */
export function isCameraUrl(url: string): boolean {
  return cameraUrl.test(url);
}

const cameraUrl = new RegExp(
  `^https?://${settings.cameraAddress.replaceAll('.', '\\.')}(:\\d+)?([/?#][-\\w()@:%+.~#?&/=]*)?$`,
);

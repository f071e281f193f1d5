import { settings } from '@/settings';

/** The films that show how a camera is installed, as HLS streams. */

export const INTRO_VIDEO_INDOOR_URL = stream('install-indoor-intro');
export const INTRO_VIDEO_OUTDOOR_URL = stream('install-outdoor-intro');
export const SECURE_MOUNT_VIDEO_INDOOR_URL = stream('install-indoor-mount');
export const SECURE_MOUNT_VIDEO_OUTDOOR_URL = stream('install-outdoor-mount');
export const MOUNT_CAMERA_VIDEO_INDOOR_URL = stream('install-indoor-camera');
export const MOUNT_CAMERA_VIDEO_OUTDOOR_URL = stream('install-outdoor-camera');
export const CONNECT_CAMERA_VIDEO_INDOOR_URL = stream('install-indoor-cables');
export const CONNECT_CAMERA_VIDEO_OUTDOOR_URL = stream('install-outdoor-activation');

/** The tripod of a portable camera. */
export const KIVO_TRIPOD_SETUP_VIDEO_URL = stream('kivo-tripod');

function stream(name: string): string {
  return `${settings.tutorialVideos}${name}.m3u8`;
}

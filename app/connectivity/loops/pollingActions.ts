import type { AppAction } from '@/app/state/actions';
import {
  CAMERA_STATUS_POLLING_START,
  CAMERA_STATUS_POLLING_STOP,
  HEARTBEAT_START_POLLING,
  HEARTBEAT_STOP_POLLING,
  INSTALLATION_DATA_START_POLLING,
  INSTALLATION_DATA_STOP_POLLING,
  INSTALLATION_PUBLISH_EVENTS_START_POLLING,
  INSTALLATION_PUBLISH_EVENTS_STOP_POLLING,
  INSTALLATION_STATUS_HISTORY_START_POLLING,
  INSTALLATION_STATUS_HISTORY_STOP_POLLING,
  VEYRA_WIFI_CONNECTION_START_POLLING,
  VEYRA_WIFI_CONNECTION_STOP_POLLING,
} from '@/app/state/actionTypes';

/**
 * What starts and stops each background loop. The first two loops run from a start until a stop, whoever sends
 * them; the others run while they have a subscriber, and each loop has its own interval where none is given.
 */

/** Keeps the phone on the camera's own Wi-Fi. */
export const startPollingVeyraWifiConnection = (): AppAction => ({
  type: VEYRA_WIFI_CONNECTION_START_POLLING,
});

export const stopPollingVeyraWifiConnection = (): AppAction => ({ type: VEYRA_WIFI_CONNECTION_STOP_POLLING });

export const startPollingInstallationData = (pollingIntervalMs?: number): AppAction => ({
  type: INSTALLATION_DATA_START_POLLING,
  payload: { pollingIntervalMs },
});

export const stopPollingInstallationData = (): AppAction => ({ type: INSTALLATION_DATA_STOP_POLLING });

/** The phone may join an offline camera's Wi-Fi only if every subscriber allows it. */
export const startPollingInstallationHeartbeat = (
  subscriberId: string,
  fallbackToWifi = true,
): AppAction => ({
  type: HEARTBEAT_START_POLLING,
  payload: { subscriberId, fallbackToWifi },
});

export const stopPollingInstallationHeartbeat = (subscriberId: string): AppAction => ({
  type: HEARTBEAT_STOP_POLLING,
  payload: { subscriberId },
});

/** With `refresh` the camera itself looks anew before it answers. */
export const startPollingCameraStatus = (
  subscriberId: string,
  pollingIntervalMs?: number,
  refresh?: boolean,
): AppAction => ({
  type: CAMERA_STATUS_POLLING_START,
  payload: { subscriberId, pollingIntervalMs, refresh },
});

export const stopPollingCameraStatus = (subscriberId: string): AppAction => ({
  type: CAMERA_STATUS_POLLING_STOP,
  payload: { subscriberId },
});

export const startPollingPublishEvents = (subscriberId: string, pollingIntervalMs?: number): AppAction => ({
  type: INSTALLATION_PUBLISH_EVENTS_START_POLLING,
  payload: { subscriberId, pollingIntervalMs },
});

export const stopPollingPublishEvents = (subscriberId: string): AppAction => ({
  type: INSTALLATION_PUBLISH_EVENTS_STOP_POLLING,
  payload: { subscriberId },
});

export const startPollingStatusHistory = (subscriberId: string, pollingIntervalMs?: number): AppAction => ({
  type: INSTALLATION_STATUS_HISTORY_START_POLLING,
  payload: { subscriberId, pollingIntervalMs },
});

export const stopPollingStatusHistory = (subscriberId: string): AppAction => ({
  type: INSTALLATION_STATUS_HISTORY_STOP_POLLING,
  payload: { subscriberId },
});

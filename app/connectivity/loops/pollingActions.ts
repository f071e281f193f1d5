import type { AppAction } from '@/app/state/actions';
import {
  INSTALLATION_DATA_START_POLLING,
  INSTALLATION_DATA_STOP_POLLING,
  INSTALLATION_PUBLISH_EVENTS_START_POLLING,
  INSTALLATION_PUBLISH_EVENTS_STOP_POLLING,
  INSTALLATION_STATUS_HISTORY_START_POLLING,
  INSTALLATION_STATUS_HISTORY_STOP_POLLING,
} from '@/app/state/actionTypes';

export const startPollingInstallationData = (pollingIntervalMs?: number): AppAction => ({
  type: INSTALLATION_DATA_START_POLLING,
  payload: { pollingIntervalMs },
});

export const stopPollingInstallationData = (): AppAction => ({ type: INSTALLATION_DATA_STOP_POLLING });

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

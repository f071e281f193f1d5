import { HeartbeatService } from '@/app/services/device/heartbeat/HeartbeatService';
import type { AppAction, AsyncAction } from '@/app/state/actions';
import {
  HEARTBEAT_SET_LATEST,
  HEARTBEAT_START_POLLING,
  HEARTBEAT_STOP_POLLING,
} from '@/app/state/actionTypes';
import type { Heartbeat } from '@/app/state/records/Heartbeat';

const heartbeats = new HeartbeatService();

/** Keeps heartbeats coming. The phone may join the camera's Wi-Fi only if every subscriber allows it. */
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

/** Gives null, and keeps the heartbeat of before, when the cloud doesn't tell one. */
export function getLatestHeartbeat(
  installationId: string | null | undefined,
): AsyncAction<Promise<Heartbeat | null>> {
  return async (dispatch, getState) => {
    if (!installationId) return null;
    const heartbeat = await heartbeats.getLatest(getState(), installationId);
    if (heartbeat) dispatch({ type: HEARTBEAT_SET_LATEST, payload: { heartbeat, installationId } });
    return heartbeat;
  };
}

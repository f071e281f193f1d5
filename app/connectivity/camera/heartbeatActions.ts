import { HeartbeatService } from '@/app/services/device/heartbeat/HeartbeatService';
import type { AsyncAction } from '@/app/state/actions';
import { HEARTBEAT_SET_LATEST, HEARTBEAT_UNANSWERED } from '@/app/state/actionTypes';
import type { Heartbeat } from '@/app/state/records/Heartbeat';

const heartbeats = new HeartbeatService();

/** Gives null, and keeps the heartbeat of before, when the cloud doesn't tell one. */
export function getLatestHeartbeat(
  installationId: string | null | undefined,
): AsyncAction<Promise<Heartbeat | null>> {
  return async (dispatch, getState) => {
    if (!installationId) return null;
    const heartbeat = await heartbeats.getLatest(getState(), installationId);
    if (heartbeat) dispatch({ type: HEARTBEAT_SET_LATEST, payload: { heartbeat, installationId } });
    else dispatch({ type: HEARTBEAT_UNANSWERED, payload: { at: Date.now() } });
    return heartbeat;
  };
}

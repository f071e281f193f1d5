/*
 * Reducer that keeps the heartbeat told last for each installation, next to a single silence
 * shared by them all. A heartbeat from any installation ends that silence, while an unanswered
 * attempt carries it on.
 */
import type { AppAction } from '@/app/state/actions';
import { HEARTBEAT_SET_LATEST, HEARTBEAT_UNANSWERED } from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';
import type { Heartbeat } from '@/app/state/records/Heartbeat';
import { continueSilence, type Silence } from '@/app/state/rules/heartbeats';

export type HeartbeatState = {
  /** By installation id. */
  heartbeats: Record<string, Heartbeat>;
  /** Since the cloud last told a heartbeat. */
  silence: Silence | null;
};

const initialState: HeartbeatState = { heartbeats: {}, silence: null };

export function heartbeat(state = initialState, action: AppAction): HeartbeatState {
  switch (action.type) {
    case HEARTBEAT_SET_LATEST: {
      const { installationId, heartbeat } = action.payload;
      const heartbeats = { ...state.heartbeats, [installationId]: heartbeat };
      return changeFields(state, { heartbeats, silence: null });
    }
    case HEARTBEAT_UNANSWERED:
      // The silence so far goes in with the new time, null if there was none.
      return changeFields(state, { silence: continueSilence(state.silence, action.payload.at) });
    default:
      return state;
  }
}

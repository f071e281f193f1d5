import type { AppAction } from '@/app/state/actions';
import { HEARTBEAT_SET_LATEST } from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';
import type { Heartbeat } from '@/app/state/records/Heartbeat';

export type HeartbeatState = {
  /** By installation id. */
  heartbeats: Record<string, Heartbeat>;
};

const initialState: HeartbeatState = { heartbeats: {} };

export function heartbeat(state = initialState, action: AppAction): HeartbeatState {
  switch (action.type) {
    case HEARTBEAT_SET_LATEST: {
      const { installationId, heartbeat } = action.payload;
      return changeFields(state, { heartbeats: { ...state.heartbeats, [installationId]: heartbeat } });
    }
    default:
      return state;
  }
}

import type { AppAction } from '@/app/state/actions';
import { HEARTBEAT_SET_LATEST, HEARTBEAT_UNANSWERED } from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';
import type { Heartbeat } from '@/app/state/records/Heartbeat';
import { isLongSilence, LONG_SILENCE_MS, type Silence } from '@/app/state/rules/heartbeats';

export type HeartbeatState = {
  /** By installation id. */
  heartbeats: Record<string, Heartbeat>;
  /** Since the cloud last told a heartbeat. */
  silence: Silence | null;
};

const initialState: HeartbeatState = { heartbeats: {}, silence: null };

/** The cloud is asked again sooner than this, unless the phone was locked or nobody wanted to know. */
const pauseMs = 30_000;
/** What a phone may need to be online after that. */
const wakingMs = 10_000;

export function heartbeat(state = initialState, action: AppAction): HeartbeatState {
  switch (action.type) {
    case HEARTBEAT_SET_LATEST: {
      const { installationId, heartbeat } = action.payload;
      const heartbeats = { ...state.heartbeats, [installationId]: heartbeat };
      return changeFields(state, { heartbeats, silence: null });
    }
    case HEARTBEAT_UNANSWERED: {
      const { at } = action.payload;
      return changeFields(state, { silence: { from: beginningOfSilence(state.silence, at), to: at } });
    }
    default:
      return state;
  }
}

function beginningOfSilence(before: Silence | null, at: number): number {
  if (before && at - before.to < pauseMs) return before.from;
  // Only an answer ends a silence that has lasted, so the phone isn't given the whole time again.
  return before && isLongSilence(before) ? at - LONG_SILENCE_MS + wakingMs : at;
}

import type { AppAction } from '@/app/state/actions';
import { SET_RESTREAMS } from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';
import type { RestreamDetail } from '@/app/state/records/RestreamDetail';

export type RestreamsState = {
  byId: Record<string, RestreamDetail>;
  /** In the order of their first arrival. */
  allIds: string[];
};

const initialState: RestreamsState = { byId: {}, allIds: [] };

export function restreams(state = initialState, action: AppAction): RestreamsState {
  switch (action.type) {
    case SET_RESTREAMS: {
      const loaded = action.payload ?? [];
      return changeFields(state, {
        byId: changeFields(state.byId, Object.fromEntries(loaded.map(restream => [restream.id, restream]))),
        allIds: [...new Set([...state.allIds, ...loaded.map(({ id }) => id)])],
      });
    }
    default:
      return state;
  }
}

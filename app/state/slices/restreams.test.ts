import type { AppAction } from '@/app/state/actions';
import { SET_RESTREAMS } from '@/app/state/actionTypes';
import { RestreamDestinationState } from '@/app/state/records/RestreamDetail';
import { restreams } from './restreams';

const { Starting, Started } = RestreamDestinationState;
const loaded = (states: Record<string, RestreamDestinationState>): AppAction => ({
  type: SET_RESTREAMS,
  payload: Object.entries(states).map(([id, destinationState]) => ({ id, destinationState })),
});

test('a restream that is loaded again keeps its place and tells its news', () => {
  const first = restreams(undefined, loaded({ final: Starting, training: Started }));
  const second = restreams(first, loaded({ warmUp: Started, final: Started }));

  expect(second.allIds).toEqual(['final', 'training', 'warmUp']);
  expect(second.byId.final?.destinationState).toBe(Started);
  expect(restreams(second, loaded({ training: Started }))).toBe(second);
});

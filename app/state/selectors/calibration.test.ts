import type { AppAction } from '@/app/state/actions';
import {
  CAMERA_FETCHED_STATUS,
  CONNECTED_TO_DEVICE,
  LOGOUT,
  SET_ORIGINAL_CONNECTION_FLOW,
} from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { rootReducer } from '@/app/state/rootReducer';
import { getUseCloudCalibration } from './calibration';

const reached = (payload: ConnectionFlow): AppAction => ({ type: SET_ORIGINAL_CONNECTION_FLOW, payload });
const runs = (version: string): AppAction => {
  const status = { installationId: 'north', createdAt: '2026-05-04T12:00:00Z', detailedStatus: { version } };
  return { type: CAMERA_FETCHED_STATUS, payload: { installationId: 'north', status } };
};
const joined: AppAction = { type: CONNECTED_TO_DEVICE };

test.each<[string, AppAction[], boolean]>([
  ['reached through the cloud', [reached(ConnectionFlow.Cloud), runs('12.12.0-ostrel2')], true],
  ['with older software', [reached(ConnectionFlow.Cloud), runs('12.10.0-ostrel2')], false],
  ['first reached on its own Wi-Fi', [reached(ConnectionFlow.Local), runs('12.12.0-ostrel2')], false],
  ['joined since', [reached(ConnectionFlow.Cloud), runs('12.12.0-ostrel2'), joined], false],
])('whether a camera %s is calibrated through the cloud', (_camera, actions, isCloud) => {
  const state = actions.reduce<RootState>(rootReducer, rootReducer(undefined, { type: LOGOUT }));
  expect(getUseCloudCalibration(state)).toBe(isCloud);
});

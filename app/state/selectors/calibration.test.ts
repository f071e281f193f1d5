/*
 * Runs actions through the root reducer and puts the resulting state to the calibration selectors,
 * so that both are tested together. One table covers when a camera is calibrated through the
 * cloud, the other how a status report counts beside the date of the last calibration.
 */
import type { AppAction } from '@/app/state/actions';
import {
  CALIBRATION_SET_LAST_CALIBRATED,
  CAMERA_FETCHED_STATUS,
  CONNECTED_TO_DEVICE,
  LOGOUT,
  SET_ORIGINAL_CONNECTION_FLOW,
} from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import { CalibrationStatus } from '@/app/state/records/CalibrationStatus';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { rootReducer } from '@/app/state/rootReducer';
import { getSettledCalibrationStatus, getUseCloudCalibration } from './calibration';

const reached = (payload: ConnectionFlow): AppAction => ({ type: SET_ORIGINAL_CONNECTION_FLOW, payload });
const runs = (version: string): AppAction => {
  const status = { installationId: 'north', createdAt: '2026-05-04T12:00:00Z', detailedStatus: { version } };
  return { type: CAMERA_FETCHED_STATUS, payload: { installationId: 'north', status } };
};
const joined: AppAction = { type: CONNECTED_TO_DEVICE };

// Each row after the first breaks one condition while the other two hold: the software version,
// the way the camera was first reached, and not being joined to it now.
test.each<[string, AppAction[], boolean]>([
  ['reached through the cloud', [reached(ConnectionFlow.Cloud), runs('12.12.0-ostrel2')], true],
  ['with older software', [reached(ConnectionFlow.Cloud), runs('12.10.0-ostrel2')], false],
  ['first reached on its own Wi-Fi', [reached(ConnectionFlow.Local), runs('12.12.0-ostrel2')], false],
  ['joined since', [reached(ConnectionFlow.Cloud), runs('12.12.0-ostrel2'), joined], false],
])('whether a camera %s is calibrated through the cloud', (_camera, actions, isCloud) => {
  // Starting from an undefined state gives each row a fresh one, so no row sees what another left
  // behind.
  const state = actions.reduce<RootState>(rootReducer, rootReducer(undefined, { type: LOGOUT }));
  expect(getUseCloudCalibration(state)).toBe(isCloud);
});

// The report dates from 12:00:00. A calibration at 12:00:30 outdates it, so Finished wins over its
// NotStarted; one at 11:59:30 doesn't. Dates are looked up by installation id, so calibrating
// south changes nothing for north.
test.each<[string, string, string, CalibrationStatus]>([
  ['from before its last calibration', 'north', '2026-05-04T12:00:30Z', CalibrationStatus.Finished],
  ['from after it', 'north', '2026-05-04T11:59:30Z', CalibrationStatus.NotStarted],
  ['while another one was calibrated', 'south', '2026-05-04T12:00:30Z', CalibrationStatus.NotStarted],
])('how a camera with a report %s is calibrated', (_report, installationId, calibratedAt, expected) => {
  const status = {
    installationId: 'north',
    createdAt: '2026-05-04T12:00:00Z',
    detailedStatus: { portableCalibrationStatus: CalibrationStatus.NotStarted },
  };
  // The report is stored last in every row, so its creation time must decide and not the order of
  // arrival.
  const actions: AppAction[] = [
    {
      type: CALIBRATION_SET_LAST_CALIBRATED,
      payload: { installationId, calibratedDate: new Date(calibratedAt) },
    },
    { type: CAMERA_FETCHED_STATUS, payload: { installationId: 'north', status } },
  ];
  const state = actions.reduce<RootState>(rootReducer, rootReducer(undefined, { type: LOGOUT }));
  expect(getSettledCalibrationStatus(state)).toBe(expected);
});

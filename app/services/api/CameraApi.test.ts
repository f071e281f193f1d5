/*
 * Checks how the camera calls turn replies into a token, a status or an error. They go through the
 * shared `BaseAPI`, so each test registers a new store with it, and only `fetch` is mocked. Errors
 * are turned into strings, which lets one table hold both values and failures.
 */
import { legacy_createStore as createStore } from 'redux';
import type { AppAction } from '@/app/state/actions';
import { LOGOUT } from '@/app/state/actionTypes';
import { CalibrationStatus } from '@/app/state/records/CalibrationStatus';
import { rootReducer } from '@/app/state/rootReducer';
import { BaseAPI } from './BaseAPI';
import { CameraApi } from './CameraApi';

const fetchMock = jest.spyOn(globalThis, 'fetch');

beforeEach(() => BaseAPI.registerStore(createStore(rootReducer), (): AppAction => ({ type: LOGOUT })));

/**
 * Serves as value and, by shorthand in `headers: { Identity }`, as the header's name.
 */
const Identity = 'device-token';

// The token wins over the status: a 500 that carries it still resolves. Without it, a success
// gives an empty string and a failure throws.
test.each<[string, Response | null, string]>([
  ['a reply with the token', new Response('', { headers: { Identity } }), Identity],
  ['a failure that names the token', new Response('', { status: 500, headers: { Identity } }), Identity],
  ['a reply without a token', new Response(''), ''],
  ['a failure', new Response('', { status: 500 }), 'BadRequestError: Failed with Status Code: 500'],
  ['no reply', null, 'BadRequestError: Local network is unreachable'],
])('an installation is completed on the camera: %s', async (_what, reply, outcome) => {
  fetchMock.mockImplementation(async () => {
    if (!reply) throw new TypeError('Network request failed');
    return reply;
  });
  expect(await CameraApi.completeInstall().catch(String)).toBe(outcome);
});

// Numbers pass unchanged, names go through the map, and a name it lacks becomes `Unknown`. The
// body `null` is valid JSON but no data, so it throws.
test.each<[string, unknown]>([
  ['{"status":"RUNNING"}', CalibrationStatus.Running],
  ['{"status":4}', CalibrationStatus.Finished],
  ['{"status":"PAUSED"}', CalibrationStatus.Unknown],
  ['null', 'Error: getCalibrationStatus: Received empty data from successful response.'],
])('the calibration reply %s', async (reply, status) => {
  fetchMock.mockResolvedValue(new Response(reply));
  expect(await CameraApi.getCalibrationStatus().catch(String)).toBe(status);
});

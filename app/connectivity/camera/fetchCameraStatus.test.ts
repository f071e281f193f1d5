import { runSaga } from 'redux-saga';
import { HttpError, localNetworkUnreachable } from '@/app/services/api/HttpError';
import { startSession } from '@/app/start/session.fixture';
import { getVeyraWifiCredentials } from '@/app/state/selectors/cameraAccessPoint';
import { phone } from '@/platform/phone.web';
import { getDeviceStatus } from './deviceStatusActions';
import { fetchCameraStatus } from './fetchCameraStatus';

jest.mock('./deviceStatusActions');

const unreachable = new HttpError('BadRequestError', localNetworkUnreachable);

beforeEach(() => {
  phone.reset();
  jest.useFakeTimers({ now: 0 });
  jest.spyOn(console, 'error').mockReturnValue();
});

test.each([
  { camera: 'answers the third time', failures: 2, os: 'ios', outcome: true, attempts: '0 3000 6000' },
  { camera: 'never answers', failures: 5, os: 'android', outcome: false, attempts: '0 3000 6000 9000 12000' },
  {
    camera: 'is kept from the app by iOS',
    failures: 5,
    os: 'ios',
    isOnCamera: true,
    outcome: unreachable,
    attempts: '0 3000 6000 9000 12000',
  },
  {
    camera: 'has lost an iPhone from its Wi-Fi',
    failures: 5,
    os: 'ios',
    isOnCamera: false,
    outcome: false,
    attempts: '0 3000 6000 9000 12000',
  },
] as const)('when the camera $camera', async ({ failures, os, isOnCamera, outcome, attempts }) => {
  phone.os.name = os;
  const times: number[] = [];
  jest.mocked(getDeviceStatus).mockImplementation(() => async () => {
    times.push(Date.now());
    if (times.length <= failures) throw unreachable;
  });
  const { dispatch, getState } = startSession();
  if (isOnCamera) phone.wifi.current = getVeyraWifiCredentials(getState()).veyraSsid;

  // As the install wizard runs it: alone, with nothing but a way to dispatch.
  const result = runSaga({ dispatch }, fetchCameraStatus)
    .toPromise()
    .catch((error: unknown) => error);
  await jest.advanceTimersByTimeAsync(60_000);

  expect(await result).toBe(outcome);
  expect(times.join(' ')).toBe(attempts);
  expect(phone.nativeLogger.records.filter(({ kind }) => kind === 'error')).toHaveLength(failures);
});

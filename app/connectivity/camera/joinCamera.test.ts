import {
  setInstallationInStack,
  setInstallationOutOfStack,
} from '@/app/connectivity/installation/installationActions';
import { logout } from '@/app/connectivity/user/sessionActions';
import { installationId, startSession } from '@/app/start/session.fixture';
import { HARVO_INSTALLATION_LOADED, LOGOUT } from '@/app/state/actionTypes';
import { phone } from '@/platform/phone.web';
import { wifi } from '@/platform/wifi';
import { simulateServers } from '@/simulator/simulateServers';
import { connectToWifi, disconnectFromCameraWifi } from './connectionActions';
import { leaveLastCameraWifi } from './joinCamera';
import { leaveCamera } from './leaveCamera';

simulateServers();

type Session = ReturnType<typeof startSession>;

const otherId = 'larkmoor-away-kivo';
const [cameraWifi, otherWifi] = ['OSTREL-KIVO-7F3A19C2', 'OSTREL-KIVO-C04D8E6B'];

/** What the callers of `connectToWifi` were told, each under its name. */
let heard: string[];

beforeEach(() => {
  jest.useFakeTimers();
  phone.wifi.joinDurationMs = 10_000;
  heard = [];
});

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test.each<[string, (session: Session) => void, 'joined' | 'dismissed' | 'failed']>([
  ['leaves the camera', ({ dispatch }) => dispatch(leaveCamera()), 'joined'],
  ['leaves the camera and hears of a failure', ({ dispatch }) => dispatch(leaveCamera()), 'failed'],
  ['logs out', ({ dispatch }) => dispatch(logout()), 'joined'],
  ['goes to another camera', ({ dispatch }) => dispatch(setInstallationInStack(otherId)), 'joined'],
  [
    'closes the camera and is asked again',
    ({ dispatch }) => dispatch(setInstallationOutOfStack(installationId)),
    'dismissed',
  ],
])('nothing comes of a join when the person %s', async (_departure, depart, outcome) => {
  const session = startWithTwoCameras();
  phone.wifi.nextJoins.push(outcome);
  connect(session, 'first');
  await secondsPass(5);
  depart(session);
  await secondsPass(60);

  expect(heard).toEqual([]);
  expect(phone.wifi).toMatchObject({ current: 'Home', saved: ['Home'] });
  expect(session.getState().appConnectivity.connectedToLocalDevice).toBe(false);
});

test('an installer without an account can leave a join too, even before it has begun', async () => {
  const session = startWithTwoCameras();
  session.dispatch(setInstallationOutOfStack(installationId));
  session.dispatch({ type: LOGOUT });
  const join = jest.spyOn(wifi, 'connectSecure');

  connect(session, 'installer');
  session.dispatch(disconnectFromCameraWifi());
  await secondsPass(60);
  expect(heard).toEqual([]);
  expect(join).not.toHaveBeenCalled();

  connect(session, 'installer');
  await secondsPass(60);
  expect(heard).toEqual(['installer: joined']);
});

test('two who want the same network share one join; who comes back to the camera joins in', async () => {
  const session = startWithTwoCameras();
  const join = jest.spyOn(wifi, 'connectSecure');
  connect(session, 'gone');
  await secondsPass(2);
  session.dispatch(leaveCamera());
  // Phones tell that they are on a network before they tell that the join has ended.
  phone.wifi.current = cameraWifi;
  connect(session, 'screen');
  await secondsPass(2);
  connect(session, 'loop');
  await secondsPass(10);

  expect(join).toHaveBeenCalledTimes(1);
  expect(heard).toEqual(['screen: joined', 'loop: joined']);
  expect(phone.wifi.current).toBe(cameraWifi);
});

test('the next camera is joined when the phone has left the last one', async () => {
  const session = startWithTwoCameras();
  connect(session, 'last');
  await secondsPass(5);
  session.dispatch(leaveCamera(installationId));
  session.dispatch(setInstallationInStack(otherId));
  connect(session, 'next');
  await secondsPass(60);

  expect(heard).toEqual(['next: joined']);
  expect(phone.wifi).toMatchObject({ current: otherWifi, saved: ['Home', otherWifi] });
});

test('an Android phone that is joining a camera is not told to forget another one', async () => {
  Object.assign(phone.os, { name: 'android', apiLevel: 29 });
  const forget = jest.spyOn(wifi, 'remove');
  const session = startWithTwoCameras();
  connect(session, 'gone');
  await secondsPass(2);
  session.dispatch(leaveCamera(installationId));
  session.dispatch(setInstallationInStack(otherId));
  session.dispatch(leaveCamera(otherId));
  await secondsPass(2);
  expect(forget).not.toHaveBeenCalled();

  await secondsPass(10);
  expect(forget.mock.calls).toEqual([[cameraWifi]]);
});

test.each(['dismissed', 'failed'] as const)(
  'after a join that was %s, the next start leaves no Wi-Fi',
  async outcome => {
    phone.wifi.nextJoins = [outcome];
    connect(startWithTwoCameras(), 'screen');
    await secondsPass(60);
    await expect(leaveLastCameraWifi()).resolves.toBe(false);
  },
);

test('a join that an iPhone puts into the background goes on when the app is back', async () => {
  const session = startWithTwoCameras();
  phone.wifi.nextJoins = ['dismissed'];
  connect(session, 'screen');
  await secondsPass(9);
  phone.foreground.state = 'background';
  session.dispatch(disconnectFromCameraWifi({ staysWithCamera: true }));
  await secondsPass(60);
  expect(heard).toEqual([]);
  expect(phone.wifi.current).toBe('Home');

  phone.foreground.state = 'active';
  await secondsPass(10);
  expect(heard).toEqual(['screen: joined']);
  expect(phone.wifi.current).toBe(cameraWifi);
});

test('who logs out waits for no Wi-Fi', () => {
  jest.spyOn(wifi, 'remove').mockReturnValue(new Promise(() => {}));
  const session = startWithTwoCameras();
  session.dispatch(logout());
  expect(session.getState().auth.user).toBeNull();
});

/** The second camera is known, and the first one open. */
function startWithTwoCameras() {
  const session = startSession();
  for (const [id, deviceId] of [
    [installationId, 'kivo-7f3a19c2'],
    [otherId, 'kivo-c04d8e6b'],
  ] as const) {
    session.dispatch({
      type: HARVO_INSTALLATION_LOADED,
      payload: {
        installationId: id,
        name: 'Kivo',
        schoolId: '501',
        deviceId,
        installationModelSummary: { series: 400 },
      },
    });
  }
  return session;
}

function connect({ dispatch }: Session, name: string) {
  dispatch(
    connectToWifi({
      onSuccess: () => heard.push(`${name}: joined`),
      onCanceled: () => heard.push(`${name}: canceled`),
      onError: () => heard.push(`${name}: failed`),
    }),
  );
}

const secondsPass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

/*
 * Plays push notifications and the deep links behind them through a session with a simulated phone
 * and simulated servers, and judges them by the stack of open screens, the alerts and the log
 * records. Most tests begin with openApp, which leaves the coach at the home of one camera while a
 * second is known, so that following a link is visible as a change of the stack. Notifications
 * come in through the phone's push service or straight through onNotification and popNotification;
 * the later tests dispatch the deep links themselves to interfere while a recording is loading, a
 * form is open or the Wi-Fi is being polled.
 */
import { act, waitFor } from '@testing-library/react-native';
import { kivoCamOsReleaseFromNotification } from '@/app/connectivity/installation/installationDataActions';
import { startPollingVeyraWifiConnection } from '@/app/connectivity/loops/pollingActions';
import { veyraWifiConnectionSagaWatcher } from '@/app/connectivity/loops/wifiWatchdog';
import {
  lowBatteryFromNotification,
  overlappingEventFromNotification,
  upcomingEventRestreamInvalidFromNotification,
} from '@/app/connectivity/recordings/recordingDeepLinks';
import { startSession } from '@/app/start/session.fixture';
import type { AppAction } from '@/app/state/actions';
import {
  HARVO_INSTALLATION_LOADED,
  INSTALLATION_IN_STACK,
  INSTALLATION_OUT_OF_STACK,
  LOGOUT,
  NEW_RECORDING_BEGIN,
  SET_INSTALLATION_LATEST_STATUS,
} from '@/app/state/actionTypes';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import {
  AppRoutes,
  InstallationRoutes,
  SlideFromRightModalRoutes,
  TabbedInstallationRoutes,
} from '@/app/state/navigation/routes';
import { openEmptyScreens } from '@/app/state/navigation/StillStack.fixture';
import { PublishEventType } from '@/app/state/records/PublishEvent';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { getPublishEvents } from '@/app/state/selectors/publishEvents';
import { VEYRA_CAMERA_WIFI_PWD, VEYRA_CAMERA_WIFI_SSID } from '@/app/state/tables/constants';
import { phone } from '@/platform/phone.web';
import type { PushNotification } from '@/platform/push.types';
import { simulateServers } from '@/simulator/simulateServers';
import { configure } from './configurePush';
import { onNotification, popNotification } from './pushNotificationActions';

const simulator = simulateServers();

// Only the Wi-Fi test at the end puts in fake timers. Undoing it here works also when one of its
// expectations throws.
afterEach(() => jest.useRealTimers());

const stadium = 'larkmoor-stadium';
const kivo = 'larkmoor-kivo';
/**
 * The routes on which the tests begin and end. Their names are the first words of the texts that
 * openScreens gives.
 */
const screens = [
  AppRoutes.HOME,
  InstallationRoutes.HOME,
  SlideFromRightModalRoutes.EDIT_RECORDING,
  TabbedInstallationRoutes.HOME,
];

/** A coach at the home of a portable camera, who has a stadium camera too. */
function openApp() {
  const session = startSession();
  // The deep links to the stadium need this second camera in the state; the portable one is there
  // from the start.
  session.dispatch({
    type: HARVO_INSTALLATION_LOADED,
    payload: { installationId: stadium, name: 'Larkmoor Stadium', schoolId: '501' },
  });
  configure(session);
  openEmptyScreens(session, screens);
  // Puts the camera's home above the home list without any params, which is why whereItWas names
  // no camera.
  act(() => NavigationService.navigate(TabbedInstallationRoutes.HOME));
  return session;
}

/**
 * Writes each route as its name followed by the values of its params, so an installationId of
 * larkmoor-stadium gives "installation/home larkmoor-stadium". The values come in the order in
 * which the params were written, so reordering them in a deep link changes the text.
 */
const openScreens = () =>
  NavigationService.navigatorRef
    .getRootState()
    ?.routes.map(({ name, params }) => [name, ...Object.values(params ?? {})].join(' '));

/**
 * Delivering a notification gives the test no promise to wait for, so the stack is checked again
 * and again until it fits.
 */
const showing = (expected: string[]) => waitFor(() => expect(openScreens()).toEqual(expected));

const logged = (kind: string) => phone.nativeLogger.records.filter(record => record.kind === kind);

type Layout = (notificationType: string, about: Record<string, string>) => Partial<PushNotification>;

/**
 * The same content in the shapes that the parsers have to understand. On Android the ids are
 * either fields of data next to the type, or a JSON text in data with the type outside. On iOS the
 * type is in _data, and the ids are a JSON text one level deeper.
 */
const layouts: ['android' | 'ios', string, Layout][] = [
  [
    'android',
    'separate fields',
    (notificationType, about) => ({
      title: 'Attention',
      message: 'Look at it.',
      data: { ...about, notificationType, notificationId: '7' },
    }),
  ],
  [
    'android',
    'one text',
    (notificationType, about) => ({
      title: 'Attention',
      message: 'Look at it.',
      notificationType,
      notificationId: '7',
      data: JSON.stringify(about),
    }),
  ],
  [
    'ios',
    'one text',
    (notificationType, about) => ({
      notificationId: '7',
      _alert: { title: 'Attention', body: 'Look at it.' },
      _data: { notificationType, data: JSON.stringify(about) },
    }),
  ],
];

/**
 * Each type gets both ids, also those whose deep link uses one or none of them.
 */
const about = { installationId: stadium, publishEventId: 'football-practice' };
/**
 * The home of the portable camera is gone from this stack: a link to another camera replaces it
 * instead of piling up on it.
 */
const homeOfStadium = ['home', `installation/home ${stadium}`];
const editScreen = [...homeOfStadium, `modal/edit_recording ${stadium} football-practice`];
const destinations: [string, string[]][] = [
  ['VeyraUpcomingRestreamInvalid', editScreen],
  ['VeyraOverlappingPublishEvent', editScreen],
  ['VeyraInternalBattery', homeOfStadium],
  ['VeyraLowBattery', homeOfStadium],
  ['VeyraKivoCamOsRelease', ['home']],
];

describe.each(layouts)('%s, %s:', (system, _layout, layOut) => {
  beforeEach(() => {
    // The parser is chosen by this name when a notification is read, so it has to be set before
    // anything is delivered.
    phone.os.name = system;
  });

  test.each(destinations)('a tap on %s opens its screen', async (notificationType, expected) => {
    openApp();
    // The tap is what makes it count: without userInteraction or foreground, a delivered
    // notification does nothing, as a test below shows.
    act(() => phone.push.deliver({ ...layOut(notificationType, about), userInteraction: true }));

    await showing(expected);
    expect(phone.alert.shown).toEqual([]);
    expect(logged('usage')).toMatchObject([
      { func: 'EnteredApp', op: 'PushNotifications', attributes: { notificationId: '7', notificationType } },
    ]);
    // Holds for separate fields too: with both ids present, the Android parser does not try to
    // read data as JSON, which would log an error.
    expect(logged('error')).toEqual([]);
  });

  test.each(destinations)('%s in the foreground asks first', async (notificationType, expected) => {
    openApp();
    // Delivered twice, as an answer closes the alert: the first is ignored, the second is
    // followed.
    const deliver = () => phone.push.deliver({ ...layOut(notificationType, about), foreground: true });
    deliver();
    expect(phone.alert.open).toMatchObject([{ title: 'Attention', message: 'Look at it.' }]);
    phone.alert.press('Ignore for Now');
    deliver();
    // Neither the refusal nor the second alert, still open here, has moved anything.
    expect(openScreens()).toEqual(['home', 'tabbed_installation/home']);

    act(() => phone.alert.press('View'));
    await showing(expected);
    // The coach was in the app already, so even following the link is not logged as entering it.
    expect(logged('usage')).toEqual([]);
  });
});

const battery = 'VeyraLowBattery';
const alert = { title: 'Attention' };
const whereItWas = ['home', 'tabbed_installation/home'];

// Each row ends with the expected stack and the methods that log an error. With separate fields
// and no publishEventId, data is tried as JSON, becomes "[object Object]" and fails, yet its
// installationId is kept. The list "undefined" is no JSON either, but firstOf turns it into an
// empty id without logging. The text <html> makes the iOS parser throw, which onNotification logs.
test.each<[string, 'android' | 'ios', Partial<PushNotification>, string[], string[]]>([
  [
    'about several cameras opens the first',
    'android',
    { notificationType: battery, data: JSON.stringify({ installationIds: `["${stadium}","${kivo}"]` }) },
    homeOfStadium,
    [],
  ],
  [
    'with separate fields and no recording opens its camera',
    'android',
    { notificationType: battery, data: { installationId: stadium } },
    homeOfStadium,
    ['parseAndroidNotification'],
  ],
  [
    'about no camera leads nowhere',
    'ios',
    { _alert: alert, _data: { notificationType: battery, data: '{"installationIds":"undefined"}' } },
    whereItWas,
    [],
  ],
  [
    'that is no JSON leads nowhere',
    'ios',
    { _alert: alert, _data: { notificationType: battery, data: '<html>' } },
    whereItWas,
    ['onNotification'],
  ],
  [
    'about a deleted recording leads nowhere',
    'android',
    {
      notificationType: 'VeyraOverlappingPublishEvent',
      data: JSON.stringify({ installationId: kivo, publishEventId: 'deleted' }),
    },
    whereItWas,
    ['overlappingEventsErrorNotification'],
  ],
  ['of an unknown type leads nowhere', 'ios', { notificationType: 'News' }, whereItWas, []],
])('a notification %s', async (_behaviour, system, notification, expected, errorMethods) => {
  phone.os.name = system;
  const { dispatch } = openApp();
  // Without the foreground flag the link is followed at once, and onNotification waits for it, so
  // the stack is final after this line.
  await act(() => dispatch(onNotification({ finish() {}, ...notification })));

  expect(openScreens()).toEqual(expected);
  // Matching an array also compares its length, so an error that is not expected fails the test.
  expect(logged('error')).toMatchObject(errorMethods.map(method => ({ method })));
  // Entering the app is logged before the type is looked at, so the unknown one counts too.
  expect(logged('usage')).toHaveLength(1);
});

test('one that arrives in the background changes nothing until it is tapped', () => {
  const { dispatched } = openApp();
  // Empties the session's own list of what openApp has dispatched, so that only the effects of the
  // delivery would show.
  dispatched.length = 0;
  phone.push.deliver({ notificationType: battery, data: about });
  expect([dispatched, phone.nativeLogger.records, phone.alert.shown]).toEqual([[], [], []]);
});

test.each([
  [battery, []],
  ['VeyraOverlappingPublishEvent', [`modal/edit_recording ${kivo} soccer-final`]],
  ['VeyraUpcomingRestreamInvalid', [`modal/edit_recording ${kivo} soccer-final`]],
])('%s that launched the app opens its portable camera', async (notificationType, above) => {
  phone.os.name = 'android';
  const { dispatch } = openApp();
  dispatch({ type: INSTALLATION_OUT_OF_STACK, payload: kivo });
  // The recording is in the cloud, also when the camera seems to be lost.
  const latestStatus = { installationId: kivo, createdAt: '2026-01-01T12:00:00Z' };
  dispatch({ type: SET_INSTALLATION_LATEST_STATUS, payload: { installationId: kivo, latestStatus } });
  // The phone keeps it until popNotification asks for it; nothing is delivered here.
  phone.push.launchNotification = {
    notificationType,
    data: JSON.stringify({ installationId: kivo, publishEventId: 'soccer-final' }),
    finish() {},
  };
  await act(() => dispatch(popNotification()));
  // popNotification does not wait for the onNotification it dispatches, so the screens may open
  // after its promise has settled.
  await showing(['home', `tabbed_installation/home ${kivo}`, ...above]);
});

test('the camera at hand stays the current one until the recording of the other is there', async () => {
  const { dispatch, getState, joinCamera } = openApp();
  joinCamera();
  let link = Promise.resolve();
  act(() => {
    // The braces keep the promise from being returned to act, which would otherwise wait for it.
    // The next check needs the moment before the recording has arrived.
    link = dispatch(overlappingEventFromNotification(stadium, 'football-practice'));
  });
  expect([getCurrentInstallationId(getState()), openScreens()]).toEqual([kivo, whereItWas]);

  await act(() => link);
  expect(openScreens()).toEqual(editScreen);
  // From the cloud: the camera on whose Wi-Fi the phone was knows nothing of it.
  expect(getPublishEvents(getState(), stadium)).toMatchObject([{ publishEventId: 'football-practice' }]);
  expect(getState().editRecording).toMatchObject({
    installationId: stadium,
    publishEventName: 'Football practice',
  });
});

test('a recording that can’t be loaded leads to its camera all the same', async () => {
  const { dispatch, getState } = openApp();
  // Only the request for the recording fails, so the link still opens the camera, but no form
  // above it.
  simulator.fail('offline', '/publish-events');
  await act(() => dispatch(upcomingEventRestreamInvalidFromNotification(stadium, 'football-practice')));
  expect(openScreens()).toEqual(homeOfStadium);
  expect(getCurrentInstallationId(getState())).toBe(stadium);
});

// Each row has the actions that come in while the recording is loading, and the camera that must
// be current afterwards.
test.each<[string, AppAction[], string | null]>([
  [
    'is there only after the coach has gone to another camera',
    [{ type: INSTALLATION_IN_STACK, payload: 'larkmoor-gym' }],
    'larkmoor-gym',
  ],
  ['is there only after a log-out', [{ type: LOGOUT }], kivo],
  [
    'is there only after the coach has begun to fill a form',
    [
      {
        type: NEW_RECORDING_BEGIN,
        payload: {
          installationId: kivo,
          lengthInMinutes: 60,
          publishEventType: PublishEventType.Practice,
          publishEventName: '',
          selectedTeamId: '7101',
          teams: [],
        },
      },
    ],
    kivo,
  ],
])('a recording that %s takes nobody away from where they are', async (_when, meanwhile, current) => {
  const { dispatch, getState, joinCamera } = openApp();
  joinCamera();
  // joinCamera has put the phone on the camera's Wi-Fi. A link that is dropped must not have taken
  // it off.
  const network = phone.wifi.current;
  await act(async () => {
    const link = dispatch(upcomingEventRestreamInvalidFromNotification(stadium, 'football-practice'));
    // Nothing is awaited between starting the link and this loop, so these actions are in the
    // state before any answer can be handled.
    for (const action of meanwhile) dispatch(action);
    await link;
  });
  expect(openScreens()).toEqual(whereItWas);
  expect(getCurrentInstallationId(getState())).toBe(current);
  expect(phone.wifi.current).toBe(network);
});

test.each([
  ['a recording', overlappingEventFromNotification(stadium, 'football-practice'), editScreen],
  ['new camera software', kivoCamOsReleaseFromNotification(), ['home']],
])('a form with changes makes room for %s only when they may be lost', async (_what, deepLink, opened) => {
  const { dispatch } = openApp();
  // hasPendingUpdate marks the form as changed, which is what makes the links ask before they
  // close it.
  act(() =>
    NavigationService.navigate(SlideFromRightModalRoutes.EDIT_RECORDING, {
      installationId: kivo,
      publishEventKey: 'soccer-final',
      hasPendingUpdate: true,
    }),
  );
  const screensBefore = openScreens();
  // The refusal has to come first: it leaves the form open with its changes, so the same link must
  // ask again before the second answer.
  for (const [answer, expected] of [
    ['No', screensBefore],
    ['Yes', opened],
  ] as const) {
    await act(async () => {
      // The link goes on only after the answer, so waiting for it before pressing a button would
      // never end.
      const link = dispatch(deepLink);
      await waitFor(() => expect(phone.alert.open).toMatchObject([{ title: 'Discard Changes?' }]));
      phone.alert.press(answer);
      await link;
    });
    expect(openScreens()).toEqual(expected);
  }
});

test('nobody is led to the cameras of who has logged out', async () => {
  phone.os.name = 'android';
  const { dispatch } = openApp();
  const release = { notificationType: 'VeyraKivoCamOsRelease', data: '{}', title: 'New software' };
  // The question is asked before the log-out and answered after it, which the login remembered by
  // onNotification catches. The later tap is stopped earlier, by the check that somebody is logged
  // in.
  phone.push.deliver({ ...release, foreground: true });
  dispatch({ type: LOGOUT });
  await act(async () => phone.alert.press('View'));
  await act(async () => phone.push.deliver({ ...release, userInteraction: true }));
  expect(openScreens()).toEqual(whereItWas);
});

test.each([
  ['another camera', lowBatteryFromNotification(stadium)],
  ['the home list', kivoCamOsReleaseFromNotification()],
])('on the way to %s, the phone leaves the Wi-Fi of this one for good', async (_where, deepLink) => {
  // Before the session and the loop begin, so that their timers are the fake ones too.
  jest.useFakeTimers();
  const { dispatch, getState, runLoop } = openApp();
  phone.wifi.networks[VEYRA_CAMERA_WIFI_SSID] = VEYRA_CAMERA_WIFI_PWD;
  // The phone is on the camera's network and knows another one to fall back on.
  Object.assign(phone.wifi, { current: VEYRA_CAMERA_WIFI_SSID, saved: ['Home', VEYRA_CAMERA_WIFI_SSID] });
  const watchdog = runLoop(veyraWifiConnectionSagaWatcher);
  dispatch(startPollingVeyraWifiConnection());
  // Lets the first round of polling finish without moving the clock. The next line makes sure that
  // there is a connection to lose.
  await jest.advanceTimersByTimeAsync(0);
  expect(getState().appConnectivity.connectedToLocalDevice).toBe(true);

  await act(async () => {
    await dispatch(deepLink);
    // Time for the polling to join the camera again if the link had left it running.
    await jest.advanceTimersByTimeAsync(10_000);
  });
  // Ends the loop before the expectations, so that a failing one leaves nothing running.
  watchdog.cancel();

  expect(getState().appConnectivity.connectedToLocalDevice).toBe(false);
  expect(phone.wifi.current).toBe('Home');
});

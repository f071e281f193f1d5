/*
 * Checks that nothing of a portable camera's background work outlives the user's departure. Three
 * ways to leave are combined with four moments to leave at, which makes twelve tests. Each one
 * brings the work to its moment, goes away, closes the screens, lets two minutes pass on the fake
 * clock, and then looks for leftover timers, navigation, alerts, Wi-Fi and state.
 */
import { disconnectFromCameraWifi } from '@/app/connectivity/camera/connectionActions';
import { leaveCamera } from '@/app/connectivity/camera/leaveCamera';
import { setInstallationInStack } from '@/app/connectivity/installation/installationActions';
import { logout } from '@/app/connectivity/user/sessionActions';
import { loadUserData } from '@/app/connectivity/user/userDataActions';
import { BaseAPI } from '@/app/services/api/BaseAPI';
import { type AppStore, createAppStore } from '@/app/start/createAppStore';
import type { AppAction } from '@/app/state/actions';
import { LOGIN_SUCCESS } from '@/app/state/actionTypes';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import {
  startPollingCameraStatus,
  startPollingInstallationData,
  startPollingInstallationHeartbeat,
  startPollingPublishEvents,
  startPollingStatusHistory,
  stopPollingCameraStatus,
  stopPollingInstallationData,
  stopPollingInstallationHeartbeat,
  stopPollingPublishEvents,
  stopPollingStatusHistory,
  stopPollingVeyraWifiConnection,
} from './pollingActions';

const simulator = simulateServers();

/** A portable camera that is offline, so the phone joins its Wi-Fi. */
const installationId = 'larkmoor-away-kivo';

/** What open screens ask for, and take back when they close. */
const subscriptions: [start: AppAction, stop: AppAction][] = [
  [startPollingInstallationData(), stopPollingInstallationData()],
  [startPollingPublishEvents('screen'), stopPollingPublishEvents('screen')],
  [startPollingStatusHistory('screen'), stopPollingStatusHistory('screen')],
  [startPollingCameraStatus('screen'), stopPollingCameraStatus('screen')],
  [startPollingInstallationHeartbeat('screen'), stopPollingInstallationHeartbeat('screen')],
];

/**
 * Spied on so that a loop that navigates after the departure leaves a call behind to be counted.
 */
const moves = (['navigate', 'reset', 'back'] as const).map(move => jest.spyOn(NavigationService, move));

/**
 * Replaced before each test. The tables below therefore reach it inside functions, which read it
 * only when a test runs.
 */
let store: AppStore;

beforeEach(async () => {
  // The simulated servers' replies need these three.
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockReturnValue();
  // The spies live as long as the file, so the calls of the test before must be cleared.
  for (const move of moves) move.mockReset();
  ({ store } = createAppStore());
  BaseAPI.registerStore(store, logout);
  store.dispatch({ type: LOGIN_SUCCESS, payload: { userId: '1001', token: 'session-of-1001' } });
  // The cameras have to be in the store before one of them is opened.
  await store.dispatch(loadUserData());
  store.dispatch(setInstallationInStack(installationId));
});

// Each row's function only dispatches and waits for nothing, so the departure can fall in the
// middle of a join or a load.
describe.each<[string, () => void]>([
  [
    'a log-out in the settings',
    () => {
      store.dispatch(stopPollingVeyraWifiConnection());
      store.dispatch(disconnectFromCameraWifi());
      store.dispatch(logout());
    },
  ],
  ['a log-out because the cloud refuses the token', () => store.dispatch(logout())],
  ['the way back to the list of cameras', () => store.dispatch(leaveCamera(installationId))],
])('%s', (_departure, goAway) => {
  test.each([
    ['polling', poll],
    ['a join', join],
    ['a rejoin', rejoin],
    ['a data load', loadData],
  ])('during %s leaves nothing running and opens nothing', async (_moment, begin) => {
    await begin();
    // Proves that something was running. Without this, a moment that started no work would pass
    // the check for zero timers below.
    expect(jest.getTimerCount()).toBeGreaterThan(0);
    goAway();
    // The screens close after the departure, so their stop actions reach a store that has already
    // left the camera.
    closeScreens();
    // Far longer than the 10 seconds of a join or the 5 of a slow reply, so whatever was under way
    // has had time to finish or start again.
    await secondsPass(120);

    expect(jest.getTimerCount()).toBe(0);
    expect(moves.flatMap(move => move.mock.calls)).toEqual([]);
    expect(phone.alert.shown).toEqual([]);
    // The camera's network must be neither joined nor still saved on the phone, even if the join
    // was under way at the departure.
    expect(phone.wifi).toMatchObject({ current: 'Home', saved: ['Home'] });
    expect(store.getState()).toMatchObject({
      appConnectivity: { connectedToLocalDevice: false },
      installation: { installationId: null },
    });
  });
});

async function poll() {
  openScreens();
  await secondsPass(20);
}

async function join() {
  // The join takes 10 seconds and the departure comes after 5, so it can't have finished by then.
  phone.wifi.joinDurationMs = 10_000;
  openScreens();
  await secondsPass(5);
}

async function rejoin() {
  await poll();
  // Puts the phone back on its own network, as if the camera's had been lost. Within the next 6
  // seconds a rejoin can begin but, at 10 seconds, not end.
  Object.assign(phone.wifi, { current: 'Home', joinDurationMs: 10_000 });
  await secondsPass(6);
}

async function loadData() {
  // Replies take 5 seconds and the departure comes after 1, so the answers arrive when nobody
  // wants them any more.
  simulator.fail({ slowMs: 5000 });
  openScreens();
  store.dispatch(loadUserData());
  await secondsPass(1);
}

function openScreens() {
  for (const [start] of subscriptions) store.dispatch(start);
}

function closeScreens() {
  for (const [, stop] of subscriptions) store.dispatch(stop);
}

/**
 * The async variant lets promises settle between timers, which loops that wait for replies need in
 * order to move on.
 */
const secondsPass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

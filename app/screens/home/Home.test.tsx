import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { FlatList, RefreshControl } from 'react-native';
import {
  getLatestHeartbeat,
  loadMissingUserData,
  loadUserData,
  viewedKivoNotificationsPrompt,
  viewedKivoOnboarding,
} from '@/app/connectivity';
import { startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import { LOGIN_SUCCESS, NAVIGATION_STARTED } from '@/app/state/actionTypes';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { AppRoutes, SettingsRoutes } from '@/app/state/navigation/routes';
import { Journey } from '@/app/state/records/Journey';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import type { Installation } from '@/simulator/world/model';
import { HomeScreens } from './homeScreens';

const simulator = simulateServers();
const { [AppRoutes.HOME]: home } = HomeScreens();

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/** The list of somebody with these cameras. The administrator can open all of them. */
async function showHome(installationIds: string[], userId = '1002') {
  const { world } = simulator;
  world.installations = world.installations.filter(({ installationId }) =>
    installationIds.includes(installationId),
  );
  const session = startSession();
  session.dispatch({ type: LOGIN_SUCCESS, payload: { userId, token: `session-of-${userId}` } });
  await session.dispatch(loadUserData());
  return { ...session, ...showScreen(session, { [AppRoutes.HOME]: home }, AppRoutes.HOME) };
}

const usageEvents = () => phone.nativeLogger.records.filter(({ kind }) => kind === 'usage');

test('whoever comes to the list has left their camera and what they had begun there', async () => {
  const session = startSession();
  NavigationService.registerStore(session);
  const journeyParams = { installationId: 'larkmoor-kivo' };
  session.dispatch({
    type: NAVIGATION_STARTED,
    payload: { journeyType: Journey.CameraSetup, journeyParams },
  });
  showScreen(session, { [AppRoutes.HOME]: home }, AppRoutes.HOME);
  expect(getCurrentInstallationId(session.getState())).toBeNull();
  expect(session.getState().navigationStatus.journeyType).toBeFalsy();
});

test('a user who can open no camera learns whom to call, even if there are some', async () => {
  await showHome(['larkmoor-kivo'], '1004');
  screen.getByText('No Cameras Found');
  screen.getByText(/call support at .*\d\.$/);
  expect(screen.queryByText('Larkmoor Kivo')).toBeNull();
  expect(usageEvents()).toMatchObject([{ func: 'Displayed', op: 'NoCamerasAvailable' }]);
});

test.each<[string, string, (kivo: Installation) => void, string[]]>([
  ['in reach of the cloud', 'larkmoor-kivo', () => {}, ['Online']],
  ['with an older software', 'larkmoor-kivo', makeOld, ['Online', 'Update']],
  ['at work, whatever its software', 'quillhaven-away-kivo', makeOld, ['Recording in Progress']],
  ['out of reach', 'larkmoor-away-kivo', () => {}, ['Connect', 'Update']],
  ['that is new', 'quillhaven-new-kivo', makeOld, ['Setup']],
])('a portable camera %s offers what can be done', async (_which, id, prepare, labels) => {
  prepare(simulator.installation(id));
  await showHome([id]);
  const card = within(screen.getByTestId('kivo-installation-card'));
  const [_name, _deviceId, ...found] = card.getAllByText(/./).map(text => text.props.children);
  expect(found).toEqual(labels);
});

function makeOld({ camera }: Installation) {
  camera.software = '12.1.0';
}

test('a portable camera that is called like its device says what it is instead', async () => {
  simulator.installation('larkmoor-kivo').name = 'kivo-7f3a19c2';
  await showHome(['larkmoor-kivo']);
  screen.getByText('kivo-7f3a19c2');
  screen.getByText('Veyra Kivo');
});

test('Update leads straight to the camera, with the update in mind', async () => {
  const { openScreens, paramsInFront, getState, dispatch } = await showHome(['larkmoor-away-kivo']);
  await act(() => dispatch(getLatestHeartbeat('larkmoor-away-kivo')));
  fireEvent.press(screen.getByText('Update'));
  expect(openScreens()).toEqual(['home', 'tabbed_installation/local-connecting']);
  expect(paramsInFront()).toEqual({
    installationId: 'larkmoor-away-kivo',
    hasUpdate: true,
    entryPoint: true,
  });
  expect(getCurrentInstallationId(getState())).toBe('larkmoor-away-kivo');
  expect(usageEvents()).toMatchObject([{ func: 'LocalConnecting', op: 'InstallationEntrypoint' }]);
});

test.each<[string, (gym: Installation) => void, { hasPicture: boolean; trouble?: string }]>([
  ['is well', () => {}, { hasPicture: true }],
  [
    'was lost',
    ({ camera }) => {
      camera.offlineSince = Date.now() - 10 * 60_000;
    },
    { hasPicture: false, trouble: 'Camera Offline' },
  ],
  ['has an error', gym => addProblem(gym, 2), { hasPicture: false, trouble: 'Camera Errors' }],
  ['has a warning', gym => addProblem(gym, 1), { hasPicture: false }],
])('a fixed camera that %s shows it', async (_state, prepare, { hasPicture, trouble }) => {
  prepare(simulator.installation('larkmoor-gym'));
  await showHome(['larkmoor-gym']);
  expect(screen.queryAllByTestId('camera-picture')).toHaveLength(hasPicture ? 1 : 0);
  expect(screen.queryAllByLabelText(/^Camera/).map(sign => sign.props.accessibilityLabel)).toEqual(
    trouble ? [trouble] : [],
  );
});

function addProblem({ camera }: Installation, type: number) {
  camera.statusCodes = [{ statusCode: 102, type, description: 'Slow upload', helpText: '' }];
}

test('a fixed camera counts as lost when a reload brings the report of before, not when nothing comes', async () => {
  const start = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(start);
  simulator.installation('larkmoor-gym').camera.offlineSince = start;
  const { dispatch } = await showHome(['larkmoor-gym']);

  clock.mockReturnValue(start + 5 * 60_000);
  simulator.fail('offline');
  await act(() => dispatch(loadUserData()));
  screen.getByTestId('camera-picture');
  simulator.endFailures();
  await act(() => dispatch(loadUserData()));
  expect(screen.queryByTestId('camera-picture')).toBeNull();
});

test('a fixed camera’s picture is loaded anew with each of its reports, and not without one', async () => {
  const start = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(start);
  const { dispatch } = await showHome(['larkmoor-gym']);
  const address = () => screen.getByTestId('camera-picture').props.source.uri;
  const first = address();
  await act(() => dispatch(loadUserData()));
  expect(address()).toBe(first);

  clock.mockReturnValue(start + 60_000);
  await act(() => dispatch(loadUserData()));
  expect(address()).not.toBe(first);
});

test.each([
  ['anything', /harvo/],
  ['the schools’ teams', /get-teams-for-user-installations/],
  ['the user’s teams', /get-teams-for-user$/],
])('a list without %s says nothing before it is completed', async (_what, address) => {
  simulator.fail(500, address);
  const { dispatch } = await showHome(['larkmoor-kivo'], '1001');
  expect(screen.queryByText('No Cameras Found')).toBeNull();
  simulator.endFailures();
  await act(() => dispatch(loadMissingUserData()));
  expect(screen.getByText('Larkmoor Kivo')).toBeOnTheScreen();
});

test('a list that loads again by itself stays where it is', async () => {
  const { dispatch, getState } = await showHome(['larkmoor-kivo']);
  const isMoved = () => screen.UNSAFE_getByType(RefreshControl).props.refreshing;
  simulator.fail('offline');
  await act(() => dispatch(loadUserData()));
  simulator.endFailures();
  // Their time-outs would outlive the test.
  jest.useFakeTimers();
  simulator.fail('silent');
  act(() => void dispatch(loadMissingUserData()));
  expect([getState().harvo.installationsLoading, isMoved()]).toEqual([true, false]);
  act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  expect(isMoved()).toBe(true);
  screen.unmount();
});

test('a portable camera that has just been lost is reached on its own Wi-Fi', async () => {
  const { dispatch, openScreens, paramsInFront } = await showHome(['larkmoor-kivo']);
  dispatch(viewedKivoOnboarding());
  dispatch(viewedKivoNotificationsPrompt());
  simulator.installation('larkmoor-kivo').camera.offlineSince = Date.now();
  fireEvent.press(screen.getByText('Online'));
  await waitFor(() => expect(openScreens()).toEqual(['home', 'tabbed_installation/local-connecting']));
  expect(paramsInFront()).toEqual({ installationId: 'larkmoor-kivo', entryPoint: true });
  expect(usageEvents()).toMatchObject([{ func: 'LocalConnecting', op: 'InstallationEntrypoint' }]);
});

test('a portable camera that is offline for an update isn’t joined', async () => {
  const { dispatch, openScreens } = await showHome(['larkmoor-kivo']);
  dispatch(viewedKivoOnboarding());
  dispatch(viewedKivoNotificationsPrompt());
  // Not from this phone, and since its list was loaded.
  const stage = (stage: 'Started' | 'Restarting', secondsAgo: number) => ({
    stage,
    at: Date.now() - secondsAgo * 1000,
  });
  const stages = [stage('Started', 60), stage('Restarting', 20)];
  simulator.installation('larkmoor-kivo').camera.update = { version: '12.12.0-ostrel2', stages };
  fireEvent.press(screen.getByText('Larkmoor Kivo'));
  await waitFor(() => expect(openScreens()).toEqual(['home', 'tabbed_installation/cloud-connecting']));
});

test.each(['Larkmoor Kivo', 'Update'])(
  'after minutes on the list, “%s” of an online camera doesn’t lead to its Wi-Fi because an answer was lost',
  async button => {
    makeOld(simulator.installation('larkmoor-kivo'));
    const { dispatch, openScreens } = await showHome(['larkmoor-kivo']);
    dispatch(viewedKivoOnboarding());
    dispatch(viewedKivoNotificationsPrompt());
    await act(() => dispatch(getLatestHeartbeat('larkmoor-kivo')));
    const later = Date.now() + 4 * 60_000;
    jest.spyOn(Date, 'now').mockReturnValue(later);
    simulator.fail('offline', 'heartbeats');
    fireEvent.press(screen.getByText(button));
    await waitFor(() => expect(openScreens()).toEqual(['home', 'tabbed_installation/cloud-connecting']));
  },
);

test('a camera opens also where a Wi-Fi answers in place of the cloud', async () => {
  const { openScreens, dispatch } = await showHome(['larkmoor-kivo']);
  dispatch(viewedKivoOnboarding());
  dispatch(viewedKivoNotificationsPrompt());
  simulator.fail('notJson');
  fireEvent.press(screen.getByText('Larkmoor Kivo'));
  await waitFor(() => expect(openScreens()).toEqual(['home', 'tabbed_installation/cloud-connecting']));
});

test('a camera whose opening ends the log-in stays closed', async () => {
  const { getState, openScreens } = await showHome(['larkmoor-kivo']);
  simulator.fail(401, 'heartbeats');
  fireEvent.press(screen.getByText('Larkmoor Kivo'));
  await waitFor(() => expect(getState().auth.user).toBeNull());
  await act(async () => {});
  expect(getCurrentInstallationId(getState())).toBeNull();
  expect(openScreens()).toEqual(['home']);
});

test('a camera whose state is still being asked for isn’t asked about again', async () => {
  jest.useFakeTimers();
  const { getState } = await showHome(['larkmoor-kivo']);
  // Nothing is laid out in a test, so the list doesn't know by itself which cards are seen.
  const [reports] = screen.UNSAFE_getByType(FlatList).props.viewabilityConfigCallbackPairs;
  const viewableItems = Object.values(getState().harvo.installations).map(item => ({ item }));
  act(() => reports.onViewableItemsChanged({ viewableItems }));
  const fetch = jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(fetch).toHaveBeenCalledTimes(1);
});

test('a fixed camera opens at once, however slow the network is', async () => {
  const { openScreens } = await showHome(['larkmoor-gym']);
  simulator.fail('silent');
  fireEvent.press(screen.getByText('Larkmoor Gym'));
  expect(openScreens()).toEqual(['home', 'installation/home']);
});

test('a portable camera that serves none of the user’s teams can be seen, not opened', async () => {
  const { openScreens, getState } = await showHome(['larkmoor-gym', 'larkmoor-kivo'], '1004');
  screen.getByText('Veyra Kivo is only available for select sports.');
  fireEvent.press(screen.getByText('Larkmoor Kivo'));
  expect(openScreens()).toEqual(['home']);
  expect(getCurrentInstallationId(getState())).toBeNull();
});

test('only the camera that was pressed last opens', async () => {
  simulator.fail({ slowMs: 50 }, 'larkmoor-kivo/heartbeats');
  const { openScreens, paramsInFront, getState } = await showHome(['larkmoor-kivo', 'larkmoor-gym']);
  fireEvent.press(screen.getByText('Larkmoor Kivo'));
  fireEvent.press(screen.getByText('Larkmoor Gym'));
  await waitFor(() => expect(getState().heartbeat.heartbeats['larkmoor-kivo']).toBeDefined());
  expect(openScreens()).toEqual(['home', 'installation/home']);
  expect(paramsInFront()).toMatchObject({ installationId: 'larkmoor-gym' });
  expect(getCurrentInstallationId(getState())).toBe('larkmoor-gym');
  expect(usageEvents()).toEqual([]);
});

test('a camera doesn’t open over the settings, and they aren’t those of the camera', async () => {
  const { openScreens, getState } = await showHome(['larkmoor-kivo']);
  fireEvent.press(screen.getByText('Online'));
  fireEvent.press(screen.getByTestId('settings-button'));
  await waitFor(() => expect(getState().heartbeat.heartbeats['larkmoor-kivo']).toBeDefined());
  expect(openScreens()).toEqual(['home', SettingsRoutes.USER_SETTINGS]);
  expect(getCurrentInstallationId(getState())).toBeNull();
});

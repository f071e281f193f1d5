import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Toast } from '@/app/components/Toast';
import {
  allowSystemNotifications,
  allowVeyraNotifications,
  checkSystemPermission,
  loadUserData,
  requestedSystemPermission,
} from '@/app/connectivity';
import { configure } from '@/app/connectivity/user/configurePush';
import { startSession } from '@/app/start/session.fixture';
import type { AppAction } from '@/app/state/actions';
import {
  CONNECTED_TO_DEVICE,
  INSTALLATION_IN_STACK,
  INSTALLATION_OUT_OF_STACK,
  LOADED_TEAMS_FOR_USER,
  MISS_ACCOUNTS_LIVESTREAM,
  SET_INSTALLATION_INITIALIZED,
} from '@/app/state/actionTypes';
import type { RootStackParams } from '@/app/state/navigation/routeParameters';
import { AppRoutes, InstallationRoutes } from '@/app/state/navigation/routes';
import { WalkthroughKey } from '@/app/state/records/WalkthroughKey';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import { WalkthroughComponent, WalkthroughScreenOptions } from './WalkthroughComponent';

const simulator = simulateServers();
const Stack = createStackNavigator<RootStackParams>();
const stadium = 'larkmoor-stadium';
const { GettingStarted, PracticeMode, CameraControls } = WalkthroughKey;

afterEach(() => jest.restoreAllMocks());

/** A coach opens the walkthrough from the home of a fixed camera. */
async function open(params: RootStackParams['walkthrough'], ...actions: AppAction[]) {
  const session = startSession();
  configure(session);
  await session.dispatch(loadUserData());
  session.dispatch({ type: INSTALLATION_IN_STACK, payload: stadium });
  for (const action of actions) session.dispatch(action);
  const navigation = createNavigationContainerRef<ParamListBase>();
  const routes = [
    { name: AppRoutes.HOME },
    { name: InstallationRoutes.HOME },
    { name: AppRoutes.WALKTHROUGH, params },
  ];
  render(
    <Provider store={session}>
      <NavigationContainer ref={navigation} initialState={{ routes }}>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen name={AppRoutes.HOME} component={Empty} />
          <Stack.Screen name={InstallationRoutes.HOME} component={Empty} />
          <Stack.Screen
            name={AppRoutes.WALKTHROUGH}
            component={WalkthroughComponent}
            options={WalkthroughScreenOptions}
          />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return {
    ...session,
    shownScreen: () => navigation.getCurrentRoute()?.name,
    viewed: () => session.getState().walkthroughs['1001'],
  };
}

const Empty = () => null;

/** Finds nothing on pages that aren't on show. */
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));

const explanations = [
  'get-started-button',
  'schedule-continue-button',
  'on-the-fly-continue-button',
  'livestream-to-ostreltv-continue-button',
];
const allViewed = { getting_started: true, practice_mode: true, camera_controls: true };
const noneViewed = { getting_started: false };

test('who gets to the end of getting started has chosen teams and notifications, and has seen it all', async () => {
  const { shownScreen, viewed } = await open({ walkthrough: GettingStarted });
  for (const button of [...explanations, 'live-stream-page-continue-button']) press(button);
  fireEvent.press(screen.getByText('Varsity Girls Soccer'));
  press('synced-team-schedules-done-button');
  await screen.findByTestId('notifications-button');
  press('notifications-button');
  const lastButton = await screen.findByTestId('start-using-ostrel-veyra-button');
  expect(viewed()).toEqual(noneViewed);

  // The second tap must not close the screen below.
  act(() => {
    fireEvent.press(lastButton);
    fireEvent.press(lastButton);
  });
  expect(viewed()).toEqual(allViewed);
  expect(shownScreen()).toBe(InstallationRoutes.HOME);
  expect(simulator.world.installations).toContainEqual(
    expect.objectContaining({ installationId: stadium, whitelistedTeamIds: ['7102', '7101'] }),
  );
});

test.each<[string, AppAction[], string[]]>([
  ['without a school', [{ type: INSTALLATION_OUT_OF_STACK, payload: stadium }], ['notifications-button']],
  ["on the camera's Wi-Fi", [{ type: CONNECTED_TO_DEVICE }], ['synced-team-schedules-done-button']],
  [
    'while nobody knows the accounts',
    [{ type: MISS_ACCOUNTS_LIVESTREAM }],
    ['synced-team-schedules-done-button'],
  ],
  [
    'without teams but with notifications',
    [
      { type: LOADED_TEAMS_FOR_USER, payload: [] },
      allowVeyraNotifications(),
      requestedSystemPermission(),
      allowSystemNotifications(),
    ],
    ['live-stream-page-continue-button', 'start-using-ostrel-veyra-button'],
  ],
])('getting started %s leaves out what makes no sense', async (_situation, actions, buttons) => {
  await open({ walkthrough: GettingStarted }, ...actions);
  for (const button of [...explanations, ...buttons.slice(0, -1)]) press(button);
  expect(screen.getByTestId(String(buttons.at(-1)))).toBeOnTheScreen();
});

test('the last page stays when one before it drops out', async () => {
  const { dispatch } = await open(
    { walkthrough: GettingStarted },
    { type: LOADED_TEAMS_FOR_USER, payload: [] },
  );
  for (const button of [...explanations, 'live-stream-page-continue-button']) press(button);
  press('skip-notifications-button');
  act(() => void dispatch({ type: CONNECTED_TO_DEVICE }));
  expect(screen.getByTestId('start-using-ostrel-veyra-button')).toBeOnTheScreen();
});

test('a keyboard that reaches the buttons of pages out of sight leads nowhere', async () => {
  const { shownScreen, viewed } = await open(
    { walkthrough: GettingStarted },
    { type: INSTALLATION_OUT_OF_STACK, payload: stadium },
  );
  for (const button of [...explanations, 'skip-notifications-button']) press(button);
  press('walkthrough-back-button');
  for (const button of ['get-started-button', 'start-using-ostrel-veyra-button']) {
    fireEvent(screen.getByTestId(button, { includeHiddenElements: true }), 'click');
  }
  expect(screen.getByTestId('notifications-button')).toBeOnTheScreen();
  expect(shownScreen()).toBe(AppRoutes.WALKTHROUGH);
  expect(viewed()).toEqual(noneViewed);
});

test('notifications that the phone refuses can still be allowed in its settings, or declined', async () => {
  phone.push.answer = 'refused';
  const { dispatch } = await open(
    { walkthrough: GettingStarted },
    { type: INSTALLATION_OUT_OF_STACK, payload: stadium },
  );
  for (const button of explanations) press(button);
  press('notifications-button');
  await waitFor(() => expect(screen.getByTestId('notifications-button')).toBeEnabled());
  expect(phone.opener.opened).toEqual([]);
  press('notifications-button');
  await waitFor(() => expect(phone.opener.opened).toEqual(['settings:app']));

  press('skip-notifications-button');
  press('walkthrough-back-button');
  phone.push.permission = 'granted';
  await act(() => dispatch(checkSystemPermission()));
  press('notifications-button');
  expect(screen.getByTestId('start-using-ostrel-veyra-button')).toBeOnTheScreen();
  await waitFor(() => expect(simulator.world.pushRegistrations).toMatchObject([{ userId: '1001' }]));
});

test.each([33, 32])('who has switched notifications off can do without on Android %i', async apiLevel => {
  Object.assign(phone.os, { name: 'android', apiLevel });
  await open({ walkthrough: GettingStarted }, { type: INSTALLATION_OUT_OF_STACK, payload: stadium });
  for (const button of [...explanations, 'skip-notifications-button']) press(button);
  expect(screen.getByTestId('start-using-ostrel-veyra-button')).toBeOnTheScreen();
});

test('the back key does what the arrow does', async () => {
  await open({ walkthrough: GettingStarted });
  press('get-started-button');
  press('schedule-continue-button');
  for (const button of ['schedule-continue-button', 'get-started-button']) {
    act(() => expect(phone.backKey.press()).toBe(true));
    expect(screen.getByTestId(button)).toBeOnTheScreen();
  }
  // The navigator leaves the screen.
  expect(phone.backKey.press()).toBe(false);
});

test('a choice of teams that is not saved keeps its page, with a message, until it is', async () => {
  const showToast = jest.spyOn(Toast, 'show');
  const hideToast = jest.spyOn(Toast, 'hide');
  const endFailure = simulator.fail(500, '/initialize');
  await open({ walkthrough: GettingStarted }, { type: CONNECTED_TO_DEVICE });
  for (const button of explanations) press(button);
  press('synced-team-schedules-done-button');
  await waitFor(() =>
    expect(showToast.mock.calls).toMatchObject([
      [{ text: 'There was a problem saving your changes.', duration: 0 }],
    ]),
  );

  endFailure();
  press('synced-team-schedules-done-button');
  expect(await screen.findByTestId('notifications-button')).toBeOnTheScreen();
  expect(hideToast).toHaveBeenCalledTimes(1);
});

test('the page on show stays when one before it drops out', async () => {
  const { dispatch } = await open({ walkthrough: GettingStarted });
  for (const button of [...explanations, 'live-stream-page-continue-button']) press(button);
  act(() => void dispatch({ type: MISS_ACCOUNTS_LIVESTREAM }));
  expect(screen.getByTestId('synced-team-schedules-done-button')).toBeOnTheScreen();
});

test('who goes back while the teams are being saved stays there', async () => {
  const { dispatched } = await open({ walkthrough: GettingStarted });
  for (const button of [...explanations, 'live-stream-page-continue-button']) press(button);
  press('synced-team-schedules-done-button');
  press('walkthrough-back-button');
  await waitFor(() =>
    expect(dispatched).toContainEqual(expect.objectContaining({ type: SET_INSTALLATION_INITIALIZED })),
  );
  expect(screen.getByTestId('live-stream-page-continue-button')).toBeOnTheScreen();
});

test.each([PracticeMode, CameraControls])(
  '%s is one page, and counts for itself alone',
  async walkthrough => {
    const { shownScreen, viewed } = await open({ walkthrough });
    expect(screen.queryByTestId('walkthrough-back-button')).toBeNull();
    fireEvent.press(screen.getByText('Got It'));
    expect(viewed()).toEqual({ ...noneViewed, [walkthrough]: true });
    expect(shownScreen()).toBe(InstallationRoutes.HOME);
  },
);

test.each([
  ['the way out is closed on the first page', true, undefined],
  ['going back from the first page leaves, and nothing counts as seen', false, InstallationRoutes.HOME],
])('%s', async (_behaviour, hideNavBackFromWalkthrough, leadsTo) => {
  const { shownScreen, viewed } = await open({ walkthrough: GettingStarted, hideNavBackFromWalkthrough });
  press('get-started-button');
  press('walkthrough-back-button');
  expect(screen.getByTestId('get-started-button')).toBeOnTheScreen();
  if (leadsTo) press('walkthrough-back-button');
  else expect(screen.queryByTestId('walkthrough-back-button')).toBeNull();
  expect(shownScreen()).toBe(leadsTo ?? AppRoutes.WALKTHROUGH);
  expect(viewed()).toEqual(noneViewed);
});

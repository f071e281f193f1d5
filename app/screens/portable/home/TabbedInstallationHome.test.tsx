/*
 * Tests the tabbed home of a portable camera as a whole, on simulated servers and with the real
 * screens. Most tests go through openHome, which puts a camera status into a new session before
 * showing the screen; the one about the ways in builds its session by hand, so that the way itself
 * has to do the work. Checks look at the rendered screen, the open routes, the state and the log
 * of dispatched actions. Each test unmounts its screen, which also ends what the screen had
 * started.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { Toast } from '@/app/components/Toast';
import { loadInstallation, setInstallationInStack, setInstallationOutOfStack } from '@/app/connectivity';
import { lowBatteryFromNotification } from '@/app/connectivity/recordings/recordingDeepLinks';
import { showSuccessElsewhere } from '@/app/connectivity/recordings/recordingToasts';
import { TabbedInstallationCloudScreens } from '@/app/screens/portable/portableScreens';
import { installationId, startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import {
  CAMERA_FETCHED_STATUS,
  CAMERA_STATUS_POLLING_START,
  CAMERA_STATUS_POLLING_STOP,
  HARVO_PUBLISH_EVENTS_LOADED,
  HEARTBEAT_START_POLLING,
} from '@/app/state/actionTypes';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { navigateToInstallation } from '@/app/state/navigation/navigateToInstallation';
import { AppRoutes, SettingsRoutes, TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import { PowerSource } from '@/app/state/records/BatteryStatus';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { PublishEventStatus, PublishEventType } from '@/app/state/records/PublishEvent';
import { getInstallation } from '@/app/state/selectors/installations';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';

const { HOME } = TabbedInstallationRoutes;
/**
 * An ISO time relative to now: inMinutes(80) lies 4,800,000 ms ahead.
 */
const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();
/** Begun so recently that the camera's last report can't tell of it. */
const game = {
  publishEventId: 'final',
  publishEventType: PublishEventType.Game,
  status: PublishEventStatus.Recording,
  startTime: inMinutes(0),
  stopTime: inMinutes(80),
};

simulateServers();

// Several tests replace Toast.show, and the next one must not inherit that.
afterEach(() => jest.restoreAllMocks());

/** The camera's last news are those of `statusOf`. */
function openHome({ statusOf = installationId } = {}) {
  const session = startSession();
  const status = {
    installationId: statusOf,
    createdAt: new Date().toISOString(),
    detailedStatus: { battery: { stateOfCharge: 0.6 } },
  };
  // Dispatched before the screen is shown, so the first render already finds a status.
  session.dispatch({ type: CAMERA_FETCHED_STATUS, payload: { installationId: statusOf, status } });
  return { ...session, ...showScreen(session, TabbedInstallationCloudScreens(), HOME) };
}

test('only what is seen keeps asking the camera, but for its battery', () => {
  const { dispatched } = openHome();
  // Maps each subscriber that is still polling to whether it asked for a refresh.
  const pollers = new Map<string, boolean>();
  const countPollers = () => {
    // Goes through the whole log at each call. Repeating old entries does no harm, since the last
    // start or stop of a subscriber decides whether it remains.
    for (const action of dispatched) {
      if (action.type === CAMERA_STATUS_POLLING_START) {
        pollers.set(action.payload.subscriberId, Boolean(action.payload.refresh));
      }
      if (action.type === CAMERA_STATUS_POLLING_STOP) pollers.delete(action.payload.subscriberId);
    }
    // Sorted as text, so false comes before true, whoever subscribed first.
    return [...pollers.values()].sort();
  };
  const openTab = (name: string) => fireEvent.press(screen.getByTestId(`${name}-tab`));

  // The single false is the battery's subscription, which wants no refresh. The camera status tab
  // adds a true one, which has to go when another tab or screen covers it.
  expect(countPollers()).toEqual([false]);
  openTab('camera-status');
  expect(countPollers()).toEqual([false, true]);
  openTab('recordings');
  expect(countPollers()).toEqual([false]);
  act(() => NavigationService.navigate(SettingsRoutes.USER_SETTINGS));
  expect(countPollers()).toEqual([false]);
  act(() => NavigationService.back());
  expect(countPollers()).toEqual([false]);
  // Only now may the battery's subscription end too.
  screen.unmount();
  expect(countPollers()).toEqual([]);
});

// Each row is a way into the home: its name fills the %s, and its function does what a tap there
// would do.
test.each<[string, (session: ReturnType<typeof startSession>) => void]>([
  ['a notification', ({ dispatch }) => dispatch(lowBatteryFromNotification(installationId))],
  [
    'the list of cameras',
    ({ dispatch, getState }) => {
      dispatch(setInstallationInStack(installationId));
      const installation = getInstallation(getState(), installationId);
      if (installation) dispatch(navigateToInstallation(installation));
    },
  ],
  [
    'the message about a moved game',
    ({ dispatch, getState }) => {
      const show = jest.spyOn(Toast, 'show').mockReturnValue(() => {});
      const installation = getInstallation(getState(), installationId);
      if (installation) dispatch(showSuccessElsewhere('Moved', installation, game));
      // The toast is never drawn, so its button is pressed through the options that were passed to
      // show.
      show.mock.lastCall?.[0].onButtonPress?.();
    },
  ],
])('%s opens a whole home', async (_door, open) => {
  const session = startSession();
  await session.dispatch(loadInstallation(installationId));
  // The camera is known to the store but not the chosen one, and only the app's own home is open.
  // What is checked below must therefore come from the way in or from the home itself.
  session.dispatch(setInstallationOutOfStack(installationId));
  const { openScreens } = showScreen(session, TabbedInstallationCloudScreens(), AppRoutes.HOME);
  await act(async () => open(session));
  await waitFor(() => expect(openScreens()).toEqual([AppRoutes.HOME, HOME]));

  const { installation, appConnectivity } = session.getState();
  // Without the first, no recording can be opened. Without the second, a calibration needs the camera's own Wi-Fi.
  expect(installation.installationId).toBe(installationId);
  expect(appConnectivity.originalConnectionFlow).toBe(ConnectionFlow.Cloud);

  // In the row that has already replaced Toast.show, spyOn returns that same mock with its earlier
  // call. The check below looks for one matching call among them, so this doesn't disturb it.
  const showToast = jest.spyOn(Toast, 'show').mockReturnValue(() => {});
  const battery = { stateOfCharge: 0.04, powerSource: PowerSource.Battery };
  const status = { installationId, createdAt: new Date().toISOString(), detailedStatus: { battery } };
  // Both arrive together: a battery at 4 percent that isn't being charged, and a game in progress.
  act(() => {
    session.dispatch({ type: CAMERA_FETCHED_STATUS, payload: { installationId, status } });
    session.dispatch({
      type: HARVO_PUBLISH_EVENTS_LOADED,
      payload: { installationId, publishEvents: [game] },
    });
  });
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ testID: 'low-battery-toast' }));
  screen.unmount();
});

test('VoiceOver tells what the icons of the toolbar mean, and not the charge alone', () => {
  openHome();
  for (const label of ['Not Connected', 'Battery']) {
    // The label may sit on an inner part that VoiceOver can't focus by itself. The loop climbs to
    // the nearest accessible ancestor and ends with null if there is none.
    let part: ReactTestInstance | null = screen.getByLabelText(label);
    while (part && !part.props.accessible) part = part.parent;
    expect(part).not.toBeNull();
  }
  screen.unmount();
});

test('the back key leaves the camera from any tab', async () => {
  const { openScreens, getState } = openHome();
  // The home starts on Record, so a tab navigator with a history would go back there first. Here
  // one press has to close the whole home and clear the chosen camera.
  fireEvent.press(screen.getByTestId('camera-status-tab'));
  act(() => {
    expect(phone.backKey.press()).toBe(true);
  });
  await waitFor(() => expect(openScreens()).toEqual([AppRoutes.HOME]));
  expect(getState().installation.installationId).toBeNull();
  screen.unmount();
});

test('a home without a connecting screen below it hears when its camera goes offline or comes back', () => {
  const { dispatched } = openHome();
  // The subscriber's id is not foreseeable, so any string will do.
  expect(dispatched).toContainEqual({
    type: HEARTBEAT_START_POLLING,
    payload: { subscriberId: expect.any(String), fallbackToWifi: true },
  });
  screen.unmount();
});

test('a notification that leads here from another camera brings none of its news along', () => {
  openHome();
  // Proves that the charge shows when the status belongs to this camera; without it, the absence
  // checked below would mean little.
  expect(screen.getByText('60%')).toBeOnTheScreen();
  screen.unmount();
  // The session still has its usual camera, while the status in the store names another. The query
  // functions give null for what isn't there, where the get ones would throw.
  openHome({ statusOf: 'larkmoor-away-kivo' });
  expect(screen.queryByText('60%')).toBeNull();
  expect(screen.queryByLabelText('Not Connected')).toBeNull();
  screen.unmount();
});

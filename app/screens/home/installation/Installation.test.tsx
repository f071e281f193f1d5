/*
 * Runs the home of a camera against simulated servers and checks which screens open, when the
 * polling runs and which messages appear. `openHome` fills the store, shows the screen and returns
 * while the first answer is still pending, so a test can act before or after it arrives. Tests
 * then change the simulated camera, the network or the phone, and call `waitMinutes` to load
 * again. They read the result from the stack of open screens, from the store and from the list of
 * dispatched actions. The simulator and the phone are shared by the whole file, and each test
 * unmounts its screen.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Toast } from '@/app/components/Toast';
import {
  loadInstallation,
  loadUserData,
  setInstallationInStack,
  walkthroughViewed,
} from '@/app/connectivity';
import { HomeScreens, TroubleshootingScreens } from '@/app/screens/home/homeScreens';
import { startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import {
  AppRoutes,
  InstallationIssuesRoutes,
  InstallationRoutes,
  ModalRoutes,
  SettingsRoutes,
} from '@/app/state/navigation/routes';
import { WalkthroughKey } from '@/app/state/records/WalkthroughKey';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';

const { HOME } = InstallationRoutes;
const { ISSUES_HOME, ISSUES_TROUBLESHOOTING } = InstallationIssuesRoutes;
const gym = 'larkmoor-gym';
/**
 * The list and the splash are taken out by destructuring, and the remaining home screens are
 * joined with those for troubleshooting.
 */
const { [AppRoutes.HOME]: _list, [AppRoutes.FULL_SCREEN_SPLASH]: _splash, ...homeScreens } = HomeScreens();
const screens = { ...homeScreens, ...TroubleshootingScreens() };

const simulator = simulateServers();
const portBlocked = { statusCode: 300, type: 2, description: 'Port 443 is blocked', helpText: 'Open it.' };
const slowUpload = { statusCode: 102, type: 1, description: 'Slow upload', helpText: 'Find a faster one.' };
/**
 * Replaces the whole list of codes rather than adding to it: `report(slowUpload)` after
 * `report(portBlocked, slowUpload)` clears the blocked port.
 */
const report = (...codes: (typeof portBlocked)[]) => {
  simulator.installation(gym).camera.statusCodes = codes;
};

/**
 * Kept from before any test replaces `Date.now`, since `waitMinutes` would otherwise call its own
 * mock without end.
 */
const { now } = Date;
// Puts back `Date.now` and `Toast.show`, and the real timers, so that a shifted clock doesn't
// reach the next test.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/** The first answer is still on its way. `arrange` comes before it is asked for. */
async function openHome({ viewed = Object.values(WalkthroughKey), arrange = () => {} } = {}) {
  // While it records, a camera tells of nothing else.
  simulator.world.recordings = [];
  // The camera is loaded once before the screen is shown, so the home starts with a known
  // installation. The list of actions is emptied afterwards, in place, so that `isPolling` judges
  // only what the screen itself has caused. With no polling action in the list it answers false.
  const session = startSession();
  await session.dispatch(loadInstallation(gym));
  for (const key of viewed) session.dispatch(walkthroughViewed(key));
  session.dispatched.length = 0;
  arrange();
  const { openScreens, paramsInFront } = showScreen(session, screens, HOME, { installationId: gym });
  return {
    ...session,
    openScreens,
    paramsInFront,
    /** Then the camera has reported anew, and the background loop asks for it. */
    waitMinutes(minutes: number) {
      // The offset counts from the real clock and not from the previous call: `waitMinutes(1)`
      // followed by `waitMinutes(5)` ends five minutes ahead, not six.
      jest.spyOn(Date, 'now').mockImplementation(() => now() + minutes * 60_000);
      return act(() => session.dispatch(loadInstallation(gym)));
    },
    /** What became of the polling. */
    isPolling: () =>
      session.dispatched.findLast(({ type }) => type.startsWith('installation_data_'))?.type ===
      'installation_data_start_polling',
  };
}

const banner = (name: string) => screen.findByTestId(`${name}-banner`);

/**
 * Each state gets an `act` of its own, so that the screen has reacted to the background before it
 * becomes active again. In a single `act` the two changes could be handled as one.
 */
function putAwayAndReturn() {
  for (const state of ['background', 'active'] as const) {
    act(() => {
      phone.foreground.state = state;
    });
  }
}

describe('a camera that needs help', () => {
  test('leads to its issues, and back to its home once its errors are gone', async () => {
    report(portBlocked, slowUpload);
    // No tour has been viewed, so one would be due as well. The issues go first, and the stack
    // below shows that no tour has opened on top of them.
    const { openScreens, waitMinutes } = await openHome({ viewed: [] });
    expect(await screen.findByText('Port 443 is blocked')).toBeOnTheScreen();
    expect(openScreens()).toEqual(['home', HOME, ISSUES_HOME]);

    // The slow upload remains, but it is no reason to keep the issues open: the page closes
    // although the list of codes isn't empty.
    report(slowUpload);
    await waitMinutes(1);
    expect(openScreens()).toEqual(['home', HOME]);
    screen.unmount();
  });

  test('is left by the back key, one page at a time', async () => {
    report(portBlocked);
    const { openScreens } = await openHome();
    await screen.findByText('Port 443 is blocked');
    act(() => {
      expect(phone.backKey.press()).toBe(true);
    });
    // The port is still blocked, yet the page doesn't open again by itself after the user has left
    // it. The banner is the way back to it.
    expect(openScreens()).toEqual(['home', HOME]);
    fireEvent.press(await banner('camera-issues-red'));
    expect(openScreens()).toEqual(['home', HOME, ISSUES_HOME]);
    screen.unmount();
  });

  test('may fall silent while somebody looks at it', async () => {
    const { openScreens, waitMinutes } = await openHome();
    await banner('camera-ready');
    // Silence counts only after a while. One minute after this moment the home stays as it is, and
    // after five the issues open.
    simulator.installation(gym).camera.offlineSince = now();
    await waitMinutes(1);
    expect(openScreens()).toEqual(['home', HOME]);
    await waitMinutes(5);
    expect(openScreens()).toEqual(['home', HOME, ISSUES_HOME]);
    screen.unmount();
  });

  test('is another one than a camera that the phone can’t ask about', async () => {
    const { openScreens, waitMinutes, dispatch } = await openHome();
    await act(() => dispatch(loadUserData()));
    await banner('camera-ready');
    // Now the servers can't be reached, which says nothing about the camera. The same five minutes
    // that open the issues for a silent camera must leave the banner, the address and the record
    // button in place.
    simulator.fail('offline');
    await waitMinutes(5);
    expect(openScreens()).toEqual(['home', HOME]);
    expect(await banner('camera-ready')).toBeOnTheScreen();
    expect(screen.getByTestId('current-url')).toBeOnTheScreen();
    expect(screen.getByTestId('record-button')).toBeOnTheScreen();
    screen.unmount();
  });

  test('closes the advice and its issues when it is back, whatever is in front', async () => {
    // Zero is a moment long past, so the camera counts as lost from the first answer on. `null`
    // further down means that it is online.
    simulator.installation(gym).camera.offlineSince = 0;
    const { openScreens, waitMinutes } = await openHome();
    fireEvent.press(await screen.findByTestId('red-lights'));
    expect(openScreens()).toEqual(['home', HOME, ISSUES_HOME, ISSUES_TROUBLESHOOTING]);
    act(() => NavigationService.navigate(SettingsRoutes.USER_SETTINGS));

    simulator.installation(gym).camera.offlineSince = null;
    await waitMinutes(1);
    // Both pages about the camera are gone from the middle of the stack, while the settings in
    // front of them stay open.
    expect(openScreens()).toEqual(['home', HOME, SettingsRoutes.USER_SETTINGS]);
    screen.unmount();
  });

  test('is followed again after the phone was put away, in front of its issues and of the advice alone', async () => {
    simulator.installation(gym).camera.offlineSince = 0;
    const { isPolling } = await openHome();
    // Kept in a variable because the button is pressed only after the phone has been put away
    // once.
    const redLights = await screen.findByTestId('red-lights');
    putAwayAndReturn();
    expect(isPolling()).toBe(true);
    fireEvent.press(redLights);
    putAwayAndReturn();
    expect(isPolling()).toBe(true);

    // With the settings in front, returning to the app must not resume the polling. Going back to
    // the pages about the camera does.
    act(() => NavigationService.navigate(SettingsRoutes.USER_SETTINGS));
    putAwayAndReturn();
    expect(isPolling()).toBe(false);
    act(() => NavigationService.back());
    expect(isPolling()).toBe(true);
    screen.unmount();
  });
});

describe('the first answer', () => {
  test('opens one tour a visit, the first that is new', async () => {
    // Practice mode and the camera controls are both new here. Only the first of them opens, and
    // the other is left for a later visit.
    const { openScreens, paramsInFront } = await openHome({ viewed: [WalkthroughKey.GettingStarted] });
    await waitFor(() => expect(openScreens()).toEqual(['home', HOME, AppRoutes.WALKTHROUGH]));
    expect(paramsInFront()).toEqual({ walkthrough: 'practice_mode', hideNavBackFromWalkthrough: true });
    screen.unmount();
  });

  test('opens nothing over the list for somebody who has gone back', async () => {
    report(portBlocked);
    const { openScreens, isPolling, getState } = await openHome();
    // Nothing is awaited between opening and going back, so the answer arrives when the home has
    // already been left.
    act(() => NavigationService.back());
    // The stack proves something only once the answer is in, hence the wait for the end of
    // loading. The id turns `null` because the closed home lets go of its camera.
    await waitFor(() => expect(getState().harvo.installationLoading[gym]).toBe(false));
    await waitFor(() => expect(getState().installation.installationId).toBeNull());
    expect(openScreens()).toEqual(['home']);
    expect(isPolling()).toBe(false);
    screen.unmount();
  });

  test('starts no polling once the home has gone', async () => {
    const { isPolling, getState } = await openHome();
    // Unmounting comes before the answer here, unlike in most tests, because a late answer must
    // not start a polling that nobody would stop.
    screen.unmount();
    await waitFor(() => expect(getState().harvo.installationLoading[gym]).toBe(false));
    expect(isPolling()).toBe(false);
  });

  test('waits behind another screen until the user is back', async () => {
    report(portBlocked);
    const { openScreens, isPolling } = await openHome();
    act(() => NavigationService.navigate(SettingsRoutes.USER_SETTINGS));
    // Polling starts with the first answer even behind the settings, so this also marks the moment
    // from which the issues could have opened too early.
    await waitFor(() => expect(isPolling()).toBe(true));
    expect(openScreens()).toEqual(['home', HOME, SettingsRoutes.USER_SETTINGS]);

    act(() => NavigationService.back());
    await waitFor(() => expect(openScreens()).toEqual(['home', HOME, ISSUES_HOME]));
    screen.unmount();
  });

  test('is asked for again after a failure, which is told', async () => {
    // The failure is set up through `arrange`, after the load that fills the store and before the
    // one that the screen asks for. Set earlier, it would hit the wrong request.
    const { getState, isPolling } = await openHome({ arrange: () => simulator.fail(500) });
    await waitFor(() => expect(getState().error.error).toBeTruthy());
    expect(isPolling()).toBe(false);
    simulator.endFailures();
    // Leaving the active state and coming back makes the home ask again. The two steps are
    // separate so that both are noticed.
    act(() => {
      phone.foreground.state = 'inactive';
    });
    act(() => {
      phone.foreground.state = 'active';
    });
    expect(await banner('camera-ready')).toBeOnTheScreen();
    screen.unmount();
  });

  test('comes by itself once the network is back, also behind a form, which needs it for the livestream', async () => {
    // Switched on before the screen is shown, so that the timer for the next attempt is a fake one
    // and can be moved forward.
    jest.useFakeTimers();
    const { isPolling, getState } = await openHome({ arrange: () => simulator.fail('offline') });
    act(() => NavigationService.navigate(ModalRoutes.NEW_RECORDING));
    await waitFor(() => expect(getState().error.error).toBeTruthy());
    simulator.endFailures();
    // Ten seconds are enough for another attempt. The asynchronous variant lets promises settle
    // between the timers, which the request needs.
    await act(() => jest.advanceTimersByTimeAsync(10_000));
    await waitFor(() => expect(isPolling()).toBe(true));
    screen.unmount();
  });

  test('comes by itself once the network is back, and takes the message of the failure away', async () => {
    jest.useFakeTimers();
    // Stands in for the function that `Toast.show` returns to close its message. A call to it
    // shows that the message was taken away.
    const closeToast = jest.fn();
    const showToast = jest.spyOn(Toast, 'show').mockReturnValue(closeToast);
    await openHome({ arrange: () => simulator.fail('offline') });
    await waitFor(() => expect(showToast).toHaveBeenCalled());
    expect(closeToast).not.toHaveBeenCalled();
    simulator.endFailures();
    await act(() => jest.advanceTimersByTimeAsync(10_000));
    expect(await banner('camera-ready')).toBeOnTheScreen();
    expect(closeToast).toHaveBeenCalled();
    screen.unmount();
  });
});

test('a failure is told in front of the home alone, where it lies on no other screen’s buttons', async () => {
  const closeToast = jest.fn();
  const showToast = jest.spyOn(Toast, 'show').mockReturnValue(closeToast);
  const { waitMinutes } = await openHome();
  await banner('camera-ready');
  simulator.fail(500);
  // Zero minutes leave the clock alone and just load again, which fails and is told once.
  await waitMinutes(0);
  expect(showToast).toHaveBeenCalledTimes(1);

  act(() => NavigationService.navigate(ModalRoutes.NEW_RECORDING));
  expect(closeToast).toHaveBeenCalled();
  // A second failure behind the form raises no new message, so the count stays at one. Back on the
  // home, the next failure brings it to two.
  await waitMinutes(0);
  expect(showToast).toHaveBeenCalledTimes(1);
  act(() => NavigationService.back());
  await waitMinutes(0);
  expect(showToast).toHaveBeenCalledTimes(2);
  screen.unmount();
});

test('the notice of a new feature stands above the recordings, also where there are none, until it is closed', async () => {
  const { GettingStarted, PracticeMode, CameraControls } = WalkthroughKey;
  // Everything but the livestream feature has been viewed, so no tour covers the notice.
  const { getState } = await openHome({ viewed: [GettingStarted, PracticeMode, CameraControls] });
  const notice = within(await screen.findByTestId('newFeatureNotice'));
  fireEvent.press(notice.getByTestId('newFeatureNotice-dismiss'));
  expect(screen.queryByTestId('newFeatureNotice')).toBeNull();
  // Closing the notice is stored like a viewed tour, which is what keeps it away on later visits.
  expect(getState().walkthroughs['1001']?.livestream_to_ostreltv).toBe(true);
  screen.unmount();
});

test('the polling ends with the app and with the home, also when another camera is open by then', async () => {
  const { isPolling, dispatch, getState } = await openHome();
  await banner('camera-ready');
  expect(isPolling()).toBe(true);
  act(() => {
    phone.foreground.state = 'background';
  });
  expect(isPolling()).toBe(false);
  act(() => {
    phone.foreground.state = 'active';
  });
  await waitFor(() => expect(isPolling()).toBe(true));

  // The other camera is set before the home closes. Closing must then end the polling without
  // clearing an id that no longer belongs to it.
  act(() => {
    dispatch(setInstallationInStack('larkmoor-kivo'));
    NavigationService.back();
  });
  await waitFor(() => expect(isPolling()).toBe(false));
  expect(getState().installation.installationId).toBe('larkmoor-kivo');
  screen.unmount();
});

test('a home that is opened anew keeps its camera when the old one has closed behind it', async () => {
  const { isPolling, getState } = await openHome();
  await banner('camera-ready');
  // Both steps share one `act`, so the new home opens while the old one is still on its way out.
  act(() => {
    NavigationService.popToTop();
    NavigationService.navigate(HOME, { installationId: gym });
  });
  // Hidden elements are included because the closing home may no longer be visible. The count goes
  // from two to one when it is really gone, and only then do the checks below show that its
  // clean-up left the new home's camera and polling alone.
  const countHomes = () => screen.getAllByTestId('back-button', { includeHiddenElements: true }).length;
  expect(countHomes()).toBe(2);
  await waitFor(() => expect(countHomes()).toBe(1));
  expect(getState().installation.installationId).toBe(gym);
  expect(isPolling()).toBe(true);
  screen.unmount();
});

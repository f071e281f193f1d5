/*
 * Runs the navigation service and the journey thunks against a real reducer and a real navigator
 * with empty screens. `openApp` makes a store with a logged-in user and renders the navigator,
 * which registers the store as soon as it is ready. The tests then compare the stack of open
 * screens with `navigationStatus` in the store, since each navigation has to change both. Nothing
 * here reports that a navigation has ended, so `isNavigating` stays true after one until the stack
 * is reset.
 */
import { act } from '@testing-library/react-native';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { thunk } from 'redux-thunk';
import { Op } from '@/app/logging/Op';
import {
  CONNECTED_TO_DEVICE,
  HEARTBEAT_SET_LATEST,
  HEARTBEAT_UNANSWERED,
  INSTALLATION_IN_STACK,
  LOGIN_SUCCESS,
} from '@/app/state/actionTypes';
import { FormattedAttributesBuilder } from '@/app/state/FormattedAttributesBuilder';
import type { Heartbeat } from '@/app/state/records/Heartbeat';
import { type InstallationRecord, SetupStatus } from '@/app/state/records/InstallationRecord';
import { Journey } from '@/app/state/records/Journey';
import { rootReducer } from '@/app/state/rootReducer';
import { phone } from '@/platform/phone.web';
import type { JourneyStepProps } from './JourneyStepProps';
import { isDataValidForComponent, isJourneyAuthenticated, navigateToNextComponent } from './journeyActions';
import { NavigationService } from './NavigationService';
import { navigateToInstallation } from './navigateToInstallation';
import {
  AppRoutes,
  InstallationInitializationRoutes,
  InstallationInstallRoutes,
  InstallationRoutes,
  OnboardingRoutes,
  SettingsRoutes,
  TabbedInstallationRoutes,
} from './routes';
import { openEmptyScreens } from './StillStack.fixture';

/**
 * The first one is the screen that is open at the start. A route that a test navigates to has to
 * be in this list, because the navigator knows no others.
 */
const routeNames = [
  AppRoutes.HOME,
  InstallationRoutes.HOME,
  InstallationInitializationRoutes.INIT_START,
  InstallationInstallRoutes.INSTALL_START,
  OnboardingRoutes.ONBOARDING_KIVO_TRIPOD_SETUP,
  OnboardingRoutes.ONBOARDING_KIVO_NOTIFICATIONS,
  SettingsRoutes.USER_SETTINGS,
  TabbedInstallationRoutes.CLOUD_CONNECTING,
  TabbedInstallationRoutes.HOME,
  TabbedInstallationRoutes.LOCAL_CONNECTING,
];

/** Opens the app at its home, with a user logged in. */
function openApp() {
  // The thunk middleware is needed because the journey actions are functions.
  const store = createStore(rootReducer, applyMiddleware(thunk));
  store.dispatch({ type: LOGIN_SUCCESS, payload: { userId: 'anna' } });
  openEmptyScreens(store, routeNames);
  return {
    // A function, so that each call reads the state of that moment.
    journey: () => store.getState().navigationStatus,
    store,
  };
}

/**
 * A screen without parameters is given as its bare name, one with parameters as a pair of name and
 * parameters.
 */
const openScreens = () =>
  NavigationService.navigatorRef
    .getRootState()
    ?.routes.map(({ name, params }) => (params ? [name, params] : name));

beforeEach(() => phone.reset());
// Puts back `console.error` and `Date.now`, which some tests replace.
afterEach(() => jest.restoreAllMocks());

test('navigations asked for before there is a navigator are made up for, in order', () => {
  // Neither call finds a navigator, so both wait in the service's list until `openApp` registers
  // the store.
  NavigationService.navigate(InstallationRoutes.HOME, { installationId: 'north' }, Journey.CameraSetup);
  NavigationService.navigate(SettingsRoutes.USER_SETTINGS, undefined, undefined, { school: 'central' });
  const { journey } = openApp();

  expect(openScreens()).toEqual([
    'home',
    ['installation/home', { installationId: 'north' }],
    'settings/user',
  ]);
  // The second navigation names no journey, so the type is still that of the first, while the
  // parameters are its own.
  expect(journey()).toEqual({
    isNavigating: true,
    toRoute: 'settings/user',
    journeyType: 'CameraSetup',
    journeyParams: { school: 'central' },
  });
});

test('an open screen is returned to, with its own parameters or with new ones', () => {
  openApp();
  const { HOME } = TabbedInstallationRoutes;
  // Settings are put on top first, so that the screen is open but not in front when it is
  // navigated to again.
  const open = (params?: { installationId: string }) => {
    act(() => NavigationService.navigate(SettingsRoutes.USER_SETTINGS));
    act(() => NavigationService.navigate(HOME, params));
    return openScreens();
  };
  const first = { installationId: 'north', scrollToPublishEventId: 'final' };
  act(() => NavigationService.navigate(HOME, first));

  // Settings are gone from the stack: the navigation went back to the open screen instead of
  // adding a second one. Given no parameters, the screen keeps those it had.
  expect(open()).toEqual(['home', [HOME, first]]);
  // New parameters replace the old ones as a whole, so `scrollToPublishEventId` is gone.
  expect(open({ installationId: 'south' })).toEqual(['home', [HOME, { installationId: 'south' }]]);
});

test('going back keeps the journey, a new stack ends it', () => {
  // React Navigation reports an action that no navigator handles through `console.error` during
  // development. The spy keeps that quiet and lets the end of the test check that it did not
  // happen.
  const consoleError = jest.spyOn(console, 'error').mockImplementation();
  const { journey } = openApp();
  act(() => NavigationService.navigate(SettingsRoutes.USER_SETTINGS, undefined, Journey.CameraInstall));
  // `installationId` is declared further down. That works because the test's body runs only after
  // the whole module has been evaluated.
  act(() => NavigationService.navigate(InstallationRoutes.HOME, { installationId }));
  act(() => NavigationService.back());
  expect(openScreens()).toEqual(['home', 'settings/user']);
  act(() => NavigationService.popToTop());
  // Nothing is left to go back to.
  act(() => NavigationService.popToTop());
  act(() => NavigationService.back());
  expect(openScreens()).toEqual(['home']);
  // `back` and `popToTop` start a navigation that names no journey, which leaves the present one
  // as it is.
  expect(journey().journeyType).toBe('CameraInstall');

  // The entry at index 1 shows and names no journey, so the reset clears both the type and the
  // parameters.
  act(() =>
    NavigationService.reset(1, [
      { routeName: AppRoutes.HOME },
      { routeName: InstallationRoutes.HOME, params: { installationId: 'north' } },
    ]),
  );
  expect(openScreens()).toEqual(['home', ['installation/home', { installationId: 'north' }]]);
  expect(journey()).toMatchObject({ isNavigating: false, journeyType: undefined, journeyParams: undefined });
  expect(consoleError).not.toHaveBeenCalled();
});

test('a step pressed twice moves on once, and reports the installation that the app works on', () => {
  const { store } = openApp();
  // This makes 'north' the installation that the log is to name.
  act(() => store.dispatch({ type: INSTALLATION_IN_STACK, payload: 'north' }));
  const step: JourneyStepProps = {
    op: Op.CheckPictures,
    navigateNext: SettingsRoutes.USER_SETTINGS,
    // 'south' is there to be overruled by the store's 'north', whereas the reason has to get
    // through.
    getLoggingAttributes: () => new FormattedAttributesBuilder().installationId('south').reason('done'),
  };
  act(() => store.dispatch(navigateToNextComponent(step)));
  // The first press has left `isNavigating` true with the same route, so this one returns before
  // it navigates or logs.
  act(() => store.dispatch(navigateToNextComponent(step)));

  expect(openScreens()).toEqual(['home', 'settings/user']);
  // The whole list is compared, so a second record would fail the test.
  expect(phone.nativeLogger.records).toEqual([
    {
      kind: 'usage',
      func: 'Dismissed',
      op: 'CheckPictures',
      attributes: { InstallationId: 'north', Reason: 'done', SessionId: expect.any(String) },
    },
  ]);
});

test('a journey tells what its steps need, and whether the user counts', () => {
  const { store } = openApp();
  // Dispatching the thunk returns what its inner function returns, here a boolean.
  const isValid = (step: Parameters<typeof isDataValidForComponent>[0]) =>
    store.dispatch(isDataValidForComponent(step));
  expect(isValid({})).toBe(true);

  act(() => NavigationService.resetJourney(Journey.CameraSetup));
  // Setting up a camera needs an installation in the store, and there is none yet. The next check
  // turns that demand off, and the one after it supplies the installation.
  expect(isValid({})).toBe(false);
  expect(isValid({ needsJourneyValidation: false })).toBe(true);
  act(() => store.dispatch({ type: INSTALLATION_IN_STACK, payload: 'north' }));
  expect(isValid({})).toBe(true);
  // The journey's own needs are met by now, so the refusal comes from the step's extra check
  // alone.
  expect(isValid({ extraValidation: ({ calibration }) => Boolean(calibration.syncedScreenshots) })).toBe(
    false,
  );
  expect(store.dispatch(isJourneyAuthenticated())).toBe(true);

  act(() => NavigationService.resetJourney(Journey.CameraInstall));
  expect(isValid({})).toBe(false);
  // The same logged-in user counts during the camera setup and without a journey, but not during
  // the camera installation.
  expect(store.dispatch(isJourneyAuthenticated())).toBe(false);
  act(() => NavigationService.resetJourney());
  expect(store.dispatch(isJourneyAuthenticated())).toBe(true);
});

const { CamerasConfigured, Delivered, Initialized, Installed, Ordered } = SetupStatus;
/**
 * The set-up status is a set of bits. A portable camera that lacks `CamerasConfigured` is still
 * sent to the initialization, while a fixed one goes to its home without it.
 */
const ready = Initialized | Installed | CamerasConfigured;
const installationId = 'north';
const now = '2024-05-04T12:00:00Z';
/**
 * Two minutes before `now`, which is long enough for an offline report or an unanswered request to
 * stop counting.
 */
const aWhileAgo = '2024-05-04T11:58:00Z';
const heartbeat = { lastHeartbeat: now, lastChecked: now, isOnline: true };
const offline = { ...heartbeat, isOnline: false };
/**
 * Everything that could lead to the onboarding. The fixed camera gets it too, to show that it goes
 * to its home regardless.
 */
const allUnseen = {
  hasViewedKivoOnboarding: false,
  hasViewedKivoOnboardingNotification: false,
  promptNotificationPermission: true,
};

type Opened = { route: string; params?: object; journeyType?: Journey };

/**
 * Joins the options of the function under test with conditions that the test must first bring into
 * the store.
 */
type Options = Parameters<typeof navigateToInstallation>[1] & {
  heartbeat?: Heartbeat;
  isOnCameraWifi?: boolean;
  /** When the cloud was last asked in vain. */
  unansweredAt?: string;
};

// Each row holds a name, the model series, the set-up status, the conditions and what should open.
// In the rows with an offline heartbeat, a fresh one leads to the local connection and one two
// minutes old to the cloud. The old one leads to the local connection again if the cloud has just
// failed to answer, but not if that was two minutes ago as well.
test.each<[string, number, number, Options, Opened]>([
  [
    'a new fixed camera',
    100,
    Ordered | Delivered,
    {},
    { route: 'installation/init/start', params: { installationId }, journeyType: Journey.CameraSetup },
  ],
  [
    'a fixed camera to install',
    100,
    Delivered | Initialized,
    {},
    { route: 'installation/install/start', params: { installationId }, journeyType: Journey.CameraInstall },
  ],
  [
    'an installed fixed camera',
    100,
    Delivered | Initialized | Installed,
    allUnseen,
    { route: 'installation/home', params: { installationId, scrollToPublishEventId: null } },
  ],
  [
    'a new portable camera',
    400,
    Initialized | Installed,
    {},
    { route: 'installation/init/start', params: { installationId }, journeyType: Journey.CameraSetup },
  ],
  [
    'a portable camera for the first time',
    400,
    ready,
    allUnseen,
    { route: 'onboarding/kivo/tripod_setup', params: { installationId } },
  ],
  [
    'one while notifications are off',
    400,
    ready,
    { ...allUnseen, hasViewedKivoOnboarding: true },
    { route: 'onboarding/kivo/notifications' },
  ],
  [
    'one while notifications are on',
    400,
    ready,
    { hasViewedKivoOnboardingNotification: false, heartbeat },
    { route: 'tabbed_installation/cloud-connecting', params: { installationId } },
  ],
  [
    'one that is offline',
    400,
    ready,
    { heartbeat: offline },
    { route: 'tabbed_installation/local-connecting', params: { installationId, entryPoint: true } },
  ],
  [
    'one that says on its own Wi-Fi that it has lost the internet',
    400,
    ready,
    { heartbeat: { ...heartbeat, lastChecked: aWhileAgo }, isOnCameraWifi: true },
    { route: 'tabbed_installation/local-connecting', params: { installationId, entryPoint: true } },
  ],
  [
    'one that was offline a while ago',
    400,
    ready,
    { heartbeat: { ...offline, lastChecked: aWhileAgo } },
    { route: 'tabbed_installation/cloud-connecting', params: { installationId } },
  ],
  [
    'one that was offline, without internet',
    400,
    ready,
    { heartbeat: { ...offline, lastChecked: aWhileAgo }, unansweredAt: now },
    { route: 'tabbed_installation/local-connecting', params: { installationId, entryPoint: true } },
  ],
  [
    'one that was offline, when the internet was gone a while ago',
    400,
    ready,
    { heartbeat: { ...offline, lastChecked: aWhileAgo }, unansweredAt: aWhileAgo },
    { route: 'tabbed_installation/cloud-connecting', params: { installationId } },
  ],
  [
    'one that the cloud has never been asked about',
    400,
    ready,
    {},
    { route: 'tabbed_installation/cloud-connecting', params: { installationId } },
  ],
])(
  'opening %s',
  (_which, series, setupStatus, { heartbeat, isOnCameraWifi, unansweredAt, ...options }, {
    route,
    params,
    journeyType,
  }) => {
    const { journey, store } = openApp();
    if (heartbeat) store.dispatch({ type: HEARTBEAT_SET_LATEST, payload: { installationId, heartbeat } });
    if (isOnCameraWifi) store.dispatch({ type: CONNECTED_TO_DEVICE });
    if (unansweredAt)
      store.dispatch({ type: HEARTBEAT_UNANSWERED, payload: { at: Date.parse(unansweredAt) } });
    // Gives `resetStack` a screen to close; otherwise the stack would look the same with and
    // without it.
    act(() => NavigationService.navigate(SettingsRoutes.USER_SETTINGS));
    const installation: InstallationRecord = {
      installationId,
      name: 'North',
      schoolId: 'central',
      setupStatus,
      installationModelSummary: { series },
    };
    // Fixes the clock at `now`, so that the age of a heartbeat is exactly zero or 120 seconds,
    // whenever the test runs.
    jest.spyOn(Date, 'now').mockReturnValue(Date.parse(now));
    act(() => store.dispatch(navigateToInstallation(installation, { ...options, resetStack: true })));

    const opened = params ? [route, params] : route;
    // The option for notifications ignores `resetStack`, so the settings stay open beneath that
    // screen.
    const staysBelow = route === OnboardingRoutes.ONBOARDING_KIVO_NOTIFICATIONS;
    expect(openScreens()).toEqual(staysBelow ? ['home', 'settings/user', opened] : ['home', opened]);
    // Where no journey is named, the type is still the null of a new store, because navigations
    // without a journey do not touch it.
    expect(journey()).toMatchObject({
      journeyType: journeyType ?? null,
      journeyParams: journeyType ? { installationId } : {},
    });
  },
);

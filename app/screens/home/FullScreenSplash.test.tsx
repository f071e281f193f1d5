import { NavigationContainer, StackActions } from '@react-navigation/native';
import { act, render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { loadUserData } from '@/app/connectivity';
import { startSession } from '@/app/start/session.fixture';
import { HARVO_INSTALLATIONS_LOADING, INSTALLATION_OUT_OF_STACK } from '@/app/state/actionTypes';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { AppRoutes, InstallationInstallRoutes, InstallationRoutes } from '@/app/state/navigation/routes';
import { EmptyScreen, StillStack } from '@/app/state/navigation/StillStack.fixture';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import { FullScreenSplash } from './FullScreenSplash';

const simulator = simulateServers();
const { navigatorRef } = NavigationService;

afterEach(() => jest.useRealTimers());

const otherScreens = [AppRoutes.HOME, InstallationRoutes.HOME, InstallationInstallRoutes.INSTALL_START];

/** A coach with these cameras. */
function logIn(...installationIds: string[]) {
  const { world } = simulator;
  world.installations = world.installations.filter(({ installationId }) =>
    installationIds.includes(installationId),
  );
  const session = startSession();
  NavigationService.registerStore(session);
  render(
    <Provider store={session}>
      <NavigationContainer ref={navigatorRef}>
        <StillStack.Navigator>
          <StillStack.Screen name={AppRoutes.FULL_SCREEN_SPLASH} component={FullScreenSplash} />
          {otherScreens.map(name => (
            <StillStack.Screen key={name} name={name} component={EmptyScreen} />
          ))}
        </StillStack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return session;
}

const waitForScreens = (...names: string[]) =>
  waitFor(() => expect(navigatorRef.getRootState()?.routes.map(({ name }) => name)).toEqual(names));

test.each([
  ['their only camera', ['larkmoor-gym'], ['full_screen_splash', 'installation/home']],
  ['its set-up', ['larkmoor-practice-field'], ['full_screen_splash', 'installation/install/start']],
  ['the list when the camera is portable', ['larkmoor-kivo'], ['home']],
  ['the list of several cameras', ['larkmoor-gym', 'larkmoor-stadium'], ['home']],
])('leads to %s', async (_where, installationIds, screens) => {
  logIn(...installationIds);
  await waitForScreens(...screens);
});

test('doesn’t wait for ever when the answers can’t be read', async () => {
  simulator.fail('notJson');
  logIn('larkmoor-gym');
  await waitForScreens('home');
});

test.each([503, 'notJson'] as const)(
  'a notification that started the app leads to its camera, though the cameras fail to load at first (%s)',
  async failure => {
    jest.useFakeTimers();
    phone.os.name = 'android';
    const data = JSON.stringify({ installationId: 'larkmoor-stadium' });
    phone.push.launchNotification = { notificationType: 'VeyraLowBattery', data, finish() {} };
    simulator.fail(failure, 'get-installations-for-user');
    const { dispatch } = logIn('larkmoor-gym', 'larkmoor-stadium');
    act(() => void dispatch({ type: INSTALLATION_OUT_OF_STACK, payload: 'larkmoor-kivo' }));
    await act(() => jest.advanceTimersByTimeAsync(1500));
    await waitForScreens('home');
    simulator.endFailures();
    await act(() => jest.advanceTimersByTimeAsync(1500));
    await waitForScreens('home', 'installation/home');
  },
);

test('the camera’s back button loads everything once and leads to the camera again', async () => {
  const { dispatch, dispatched } = logIn('larkmoor-gym');
  await waitForScreens('full_screen_splash', 'installation/home');
  dispatched.length = 0;
  act(() => {
    navigatorRef.dispatch(StackActions.popToTop());
    dispatch(loadUserData());
  });
  await waitForScreens('full_screen_splash', 'installation/home');
  expect(dispatched.filter(({ type }) => type === HARVO_INSTALLATIONS_LOADING)).toHaveLength(1);
});

test('the camera’s back button leads to the list when the cloud is silent', async () => {
  const { dispatch } = logIn('larkmoor-gym');
  await waitForScreens('full_screen_splash', 'installation/home');
  simulator.fail('silent');
  jest.useFakeTimers();
  act(() => {
    navigatorRef.dispatch(StackActions.popToTop());
    dispatch(loadUserData());
  });
  await act(() => jest.advanceTimersByTimeAsync(4900));
  await waitForScreens('full_screen_splash');
  await act(() => jest.advanceTimersByTimeAsync(100));
  await waitForScreens('home');
});

test('any other way back leads to the list', async () => {
  logIn('larkmoor-practice-field');
  await waitForScreens('full_screen_splash', 'installation/install/start');
  act(() => navigatorRef.goBack());
  await waitForScreens('home');
});

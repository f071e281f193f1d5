/*
 * Tests the stack through the navigation service, with one screen that draws a text and one that
 * throws. The first test follows a failure from the report to the retry, the second the guard that
 * covers a transition.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { AppRoutes, SettingsRoutes } from '@/app/state/navigation/routes';
import { phone } from '@/platform/phone.web';
import { startSession } from './session.fixture';
import { showScreen } from './showScreen.fixture';

const failure = new Error('No team');
const Cameras = () => <Text>Cameras</Text>;
const Failing = () => {
  throw failure;
};
const screens = {
  [AppRoutes.HOME]: () => ({ component: Cameras }),
  [SettingsRoutes.USER_SETTINGS]: () => ({ component: Failing }),
};

beforeEach(() => phone.reset());
afterEach(() => jest.restoreAllMocks());

test('a screen that can’t be drawn is reported, and the others are still there', async () => {
  // React also writes errors caught by a boundary to the console, which would clutter the test's
  // output.
  jest.spyOn(console, 'error').mockImplementation();
  const { openScreens } = showScreen(startSession(), screens, AppRoutes.HOME);
  act(() => NavigationService.navigate(SettingsRoutes.USER_SETTINGS));
  expect(phone.crashReporter.errors).toEqual([failure]);

  // The retry mounts the stack anew, so it opens on its first screen and the failing one is no
  // longer among the open screens.
  await act(async () => fireEvent.press(screen.getByText('Try Again')));
  expect(screen.getByText('Cameras')).toBeTruthy();
  expect(openScreens()).toEqual([AppRoutes.HOME]);
});

test('touches wait until a screen has come in', () => {
  jest.useFakeTimers();
  showScreen(startSession(), screens, AppRoutes.HOME);
  const isGuarded = () => screen.queryByTestId('touch-guard') !== null;
  expect(isGuarded()).toBe(false);
  for (const move of [
    () => NavigationService.navigate(SettingsRoutes.BROADCAST_SETTINGS),
    NavigationService.back,
  ]) {
    act(move);
    expect(isGuarded()).toBe(true);
    // Half a second covers the guard's wait on either kind of platform, 200 ms in the browser and
    // 500 ms elsewhere.
    act(() => jest.advanceTimersByTime(500));
    expect(isGuarded()).toBe(false);
  }
  jest.useRealTimers();
});

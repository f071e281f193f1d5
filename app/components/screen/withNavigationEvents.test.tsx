/*
 * Mounts three wrapped screens in a real stack navigator and moves between them through
 * `NavigationService`, as the app does. After each move it reads which orientation `phone` was
 * last asked for, and checks in the session's store that no navigation is still marked as running.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { startSession } from '@/app/start/session.fixture';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { AppRoutes, AuthRoutes, SettingsRoutes } from '@/app/state/navigation/routes';
import { phone } from '@/platform/phone.web';
import { OrientationPreference } from './OrientationPreference';
import { withNavigationEvents } from './withNavigationEvents';

const Stack = createStackNavigator();

/**
 * Carries its preference before it is wrapped, which tests that `asWrapper` copies it to the
 * wrapper.
 */
const Landscape = Object.assign(() => null, { orientationPreference: OrientationPreference.Landscape });
const LandscapeScreen = withNavigationEvents(Landscape);
const PortraitScreen = withNavigationEvents(() => null);
// Set on the finished wrapper instead. This works because the preference is read at each focus,
// not when the screen is wrapped.
PortraitScreen.orientationPreference = OrientationPreference.Portrait;
const ScreenWithoutWish = withNavigationEvents(() => null);

beforeEach(() => phone.reset());

test('whenever a screen comes to the front, the phone turns as it wishes and the navigation has ended', () => {
  const session = startSession();
  render(
    <NavigationContainer
      ref={NavigationService.navigatorRef}
      onReady={() => NavigationService.registerStore(session)}
    >
      <Stack.Navigator>
        <Stack.Screen name={AppRoutes.HOME} component={PortraitScreen} />
        <Stack.Screen name={SettingsRoutes.USER_SETTINGS} component={LandscapeScreen} />
        <Stack.Screen name={AuthRoutes.LOGIN} component={ScreenWithoutWish} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const orientationAfter = (navigate: () => void) => {
    act(navigate);
    expect(session.getState().navigationStatus.isNavigating).toBe(false);
    return phone.orientation.wish;
  };

  expect(phone.orientation.wish).toBe('portrait');
  expect(orientationAfter(() => NavigationService.navigate(SettingsRoutes.USER_SETTINGS))).toBe('landscape');
  // The login screen has no preference, so the landscape of the settings screen stays.
  expect(orientationAfter(() => NavigationService.navigate(AuthRoutes.LOGIN))).toBe('landscape');
  // The first screen stayed mounted under the others, so this shows that focus counts, not
  // mounting.
  expect(orientationAfter(() => NavigationService.popToTop())).toBe('portrait');
});

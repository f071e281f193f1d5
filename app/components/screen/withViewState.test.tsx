/*
 * Renders a wrapped view in the first of two stack screens and records the `isViewActive` it last
 * received. The test then changes the app's foreground state and the screen in front, separately
 * and together, to show that both conditions must hold.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { phone } from '@/platform/phone.web';
import { type ViewState, withViewState } from './withViewState';

const Stack = createStackNavigator();
const navigation = createNavigationContainerRef<{ preview: undefined; next: undefined }>();

beforeEach(() => phone.reset());

test('a view is active while its screen is in front, and the app too', () => {
  // Written at each render of `Preview`, so it holds the latest value the view was given.
  let isActive: boolean | undefined;
  const Preview = withViewState(({ isViewActive }: ViewState) => {
    isActive = isViewActive;
    return null;
  });
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="preview">{() => <Preview />}</Stack.Screen>
        <Stack.Screen name="next">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const isActiveAfter = (change: () => void) => {
    act(change);
    return isActive;
  };
  // Returns the change instead of making it, so that `isActiveAfter` can run it inside `act`.
  const bring = (state: typeof phone.foreground.state) => () => {
    phone.foreground.state = state;
  };

  expect(isActive).toBe(true);
  expect(isActiveAfter(bring('inactive'))).toBe(false);
  expect(isActiveAfter(bring('active'))).toBe(true);
  expect(isActiveAfter(() => navigation.navigate('next'))).toBe(false);
  expect(isActiveAfter(bring('background'))).toBe(false);
  // The app is back in front but `next` still covers the view, so one condition alone is not
  // enough.
  expect(isActiveAfter(bring('active'))).toBe(false);
  expect(isActiveAfter(() => navigation.goBack())).toBe(true);
});

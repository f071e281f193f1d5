import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { ScreenRegistrations } from '@/app/components/screen/ScreenRegistration';
import { ScreenFailure } from './ScreenFailure';
import { TouchGuard } from './TouchGuard';

const Stack = createStackNavigator();
const isBrowser = process.env.EXPO_OS === 'web';

/** The app's one stack. It opens on the first of its screens. */
export function RootStack({ screens }: { screens: ScreenRegistrations }) {
  return (
    <ScreenFailure>
      <Stack.Navigator
        screenOptions={commonOptions}
        layout={({ state, children }) => (
          <TouchGuard shownScreen={state.routes[state.index]?.key}>{children}</TouchGuard>
        )}
        UNSTABLE_router={keepFirstScreen}
      >
        {toList(screens).map(([name, open]) => (
          <Stack.Screen
            key={name}
            name={name}
            getComponent={() => open().component}
            options={props => {
              const { options } = open();
              const own = typeof options === 'function' ? options(props) : options;
              return { ...own, ...browserOptions };
            }}
          />
        ))}
      </Stack.Navigator>
    </ScreenFailure>
  );
}

type AnyScreen = {
  component: ComponentType;
  options?: StackNavigationOptions | ((props: object) => StackNavigationOptions);
};

/** Each screen was checked against its route where it is registered. The navigator takes them all for one kind. */
const toList = (screens: ScreenRegistrations) => Object.entries(screens) as [string, () => AnyScreen][];

// In the browser a card would otherwise grow with its content, and nothing on it could scroll.
const commonOptions: StackNavigationOptions = { cardStyle: { flex: 1 } };

// There a header that floats above the cards would go on taking clicks and the Tab key for a covered screen.
const browserOptions: StackNavigationOptions = isBrowser ? { headerMode: 'screen' } : {};

type StackRouter = Router<StackNavigationState<ParamListBase>, NavigationAction>;

/**
 * A log-in or a log-out exchanges the screens, and one that belongs to both sets stays open. When all below it
 * have gone, the new first screen takes their place, so that there is a way back.
 */
function keepFirstScreen(router: StackRouter): Pick<StackRouter, 'getStateForRouteNamesChange'> {
  return {
    getStateForRouteNamesChange(state, options) {
      const next = router.getStateForRouteNamesChange(state, options);
      const isGrounded =
        next.routes[0]?.key === state.routes[0]?.key || next.routes[0]?.name === options.routeNames[0];
      if (isGrounded) return next;
      const { routes } = router.getStateForRouteNamesChange({ ...state, routes: [] }, options);
      return { ...next, routes: [...routes, ...next.routes], index: next.index + 1 };
    },
  };
}

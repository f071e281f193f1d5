import { NavigationContainer } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { ScreenRegistrations } from '@/app/components/screen/ScreenRegistration';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import type { ParamsArgument } from '@/app/state/navigation/routeParameters';
import * as routes from '@/app/state/navigation/routes';
import { RootStack } from './RootStack';
import type { startSession } from './session.fixture';

const names = [routes.AppRoutes.HOME, ...Object.values(routes).flatMap(table => Object.values(table))];
const empty = { component: () => null, options: { headerShown: false } };
const otherScreens = Object.fromEntries(names.map(name => [name, () => empty]));

/**
 * Opens a screen as the app does, with its header, above the list of cameras. The routes of all other screens lead
 * to empty pages. End the test with `screen.unmount()` if the screen polls.
 */
export function showScreen<Name extends routes.RouteName>(
  session: ReturnType<typeof startSession>,
  screens: ScreenRegistrations,
  name: Name,
  ...[params]: ParamsArgument<Name>
) {
  const { navigatorRef } = NavigationService;
  const below = name === routes.AppRoutes.HOME ? [] : [{ name: routes.AppRoutes.HOME }];
  render(
    <Provider store={session}>
      <NavigationContainer
        ref={navigatorRef}
        initialState={{ routes: [...below, { name, params }] }}
        onReady={() => NavigationService.registerStore(session)}
      >
        <RootStack screens={{ ...otherScreens, ...screens }} />
      </NavigationContainer>
    </Provider>,
  );
  return {
    /** The names of the open screens; the last one is in front. */
    openScreens: () => navigatorRef.getRootState()?.routes.map(route => route.name),
    paramsInFront: () => navigatorRef.getCurrentRoute()?.params,
  };
}

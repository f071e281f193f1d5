import { type NavigationAction, type NavigationState, StackActions } from '@react-navigation/native';
import type { ParamsArgument } from './routeParameters';
import type { RouteName } from './routes';

type Navigation = { getState(): NavigationState | undefined; dispatch(action: NavigationAction): void };

/**
 * Puts another screen in the place of the one with this key. Does nothing when that has been closed, although it
 * may still be seen on its way out: `replace` alone would then take away whatever is in front.
 */
export function replaceRoute<Name extends RouteName>(
  navigation: Navigation,
  key: string,
  routeName: Name,
  ...[params]: ParamsArgument<Name>
): void {
  const state = navigation.getState();
  if (!state?.routes.some(route => route.key === key)) return;
  navigation.dispatch({ ...StackActions.replace(routeName, params), source: key, target: state.key });
}

import { CommonActions, type NavigationAction } from '@react-navigation/native';
import type { ParamsArgument } from './routeParameters';
import type { RouteName } from './routes';

type Navigation = { dispatch(action: NavigationAction): void };

/**
 * Opens a screen. When it is already open further down, returns to it and closes those above, instead of
 * opening it a second time. It then gets the new parameters, or keeps its own when there are none.
 */
export function openRoute<Name extends RouteName>(
  navigation: Navigation,
  routeName: Name,
  ...[params]: ParamsArgument<Name>
): void {
  const isReturnWithoutParams = params === undefined;
  navigation.dispatch(CommonActions.navigate(routeName, params, { pop: true, merge: isReturnWithoutParams }));
}

/** Like `openRoute`, but a screen that is already open keeps its own parameters beside the new ones. */
export function openRouteKeepingParams<Name extends RouteName>(
  navigation: Navigation,
  routeName: Name,
  ...[params]: ParamsArgument<Name>
): void {
  navigation.dispatch(CommonActions.navigate(routeName, params, { pop: true, merge: true }));
}

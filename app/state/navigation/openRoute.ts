import { CommonActions, type NavigationAction } from '@react-navigation/native';
import type { RouteName } from './routes';

/**
 * Opens a screen. When it is already open further down, returns to it and closes those above, instead of
 * opening it a second time. It then gets the new parameters, or keeps its own when there are none.
 */
export function openRoute(
  navigation: { dispatch(action: NavigationAction): void },
  routeName: RouteName,
  params?: object,
): void {
  const isReturnWithoutParams = params === undefined;
  navigation.dispatch(CommonActions.navigate(routeName, params, { pop: true, merge: isReturnWithoutParams }));
}

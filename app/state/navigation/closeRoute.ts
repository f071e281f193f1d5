import { type NavigationAction, type NavigationState, StackActions } from '@react-navigation/native';
import type { RouteName } from '@/app/state/navigation/routes';

type Navigation = { getState(): NavigationState | undefined; dispatch(action: NavigationAction): void };

/** Closes this one screen, wherever it stands. `goBack` would close whatever is in front by now. */
export function closeRoute(navigation: Navigation, routeName: RouteName): void {
  const state = navigation.getState();
  const route = state?.routes.find(({ name }) => name === routeName);
  if (state && route) navigation.dispatch({ ...StackActions.pop(), source: route.key, target: state.key });
}

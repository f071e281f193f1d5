import type { RouteProp } from '@react-navigation/native';
import type { StackNavigationOptions, StackNavigationProp } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { RootStackParams } from '@/app/state/navigation/routeParameters';
import type { RouteName } from '@/app/state/navigation/routes';

/** What the navigator hands to a screen, and to the function that makes its header. */
export type ScreenProps<Name extends RouteName = RouteName> = {
  /** Has no `navigate`, which could open a screen twice: `openRoute` does it. */
  navigation: Omit<StackNavigationProp<RootStackParams, Name>, 'navigate' | 'navigateDeprecated'>;
  route: RouteProp<RootStackParams, Name>;
};

type Screen<Name extends RouteName> = {
  component: ComponentType<ScreenProps<Name>>;
  options?: StackNavigationOptions | ((props: ScreenProps<Name>) => StackNavigationOptions);
};

/**
 * Screens by their routes. Each stands behind a function, so that its module runs only when somebody opens it:
 * `[AppRoutes.HOME]: () => ({ component: Home, options: HomeOptions })`. Wrap a screen where it is declared, not
 * here: the function is called again and again, and a screen that is new each time loses its state.
 */
export type ScreenRegistrations = { [Name in RouteName]?: () => Screen<Name> };

import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type { StackNavigationOptions, StackNavigationProp } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { RouteName } from '@/app/state/navigation/routes';

/** What the navigator hands to a screen, and to the function that makes its header. */
export type ScreenProps<Params extends object | undefined = object | undefined> = {
  navigation: StackNavigationProp<ParamListBase>;
  route: RouteProp<Record<string, Params>>;
};

/** A screen as the app's one stack knows it. */
export type ScreenRegistration = {
  name: RouteName;
  component: ComponentType<ScreenProps>;
  options?: StackNavigationOptions | ((props: ScreenProps) => StackNavigationOptions);
};

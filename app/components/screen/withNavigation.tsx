/*
 * Takes the navigation object from the surrounding React Navigation context and passes it on as a
 * prop.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { asWrapper } from './asWrapper';

export type WithNavigation = { navigation: NavigationProp<ParamListBase> };

/** For buttons and list items, which navigate without being screens. */
export function withNavigation<Props extends object>(
  WrappedComponent: ComponentType<Props & WithNavigation>,
) {
  function ComponentWithNavigation(props: Props) {
    // The hook throws when the component is rendered outside a navigation context.
    const navigation = useNavigation<WithNavigation['navigation']>();
    // Set after the spread, so it replaces a `navigation` that the caller passes.
    return <WrappedComponent {...props} navigation={navigation} />;
  }

  return asWrapper('withNavigation', ComponentWithNavigation, WrappedComponent);
}

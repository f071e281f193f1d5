/*
 * Wraps a component in a parent-filling `View` and passes it `isViewActive` from the hook, which
 * makes it render again when that value changes.
 */
import type { ComponentType } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AppStyles } from '@/app/components/AppStyles';
import { useIsViewActive } from '@/app/components/hooks/useIsViewActive';
import { asWrapper } from './asWrapper';

export type ViewState = { isViewActive: boolean };
type ContainerStyles = { style?: StyleProp<ViewStyle>; dimensionsStyle?: StyleProp<ViewStyle> };

/** Tells a component whether anybody sees it: its screen is in front, and so is the app. */
export function withViewState<Props extends object>(WrappedComponent: ComponentType<Props & ViewState>) {
  function ComponentWithViewState(props: Props & ContainerStyles) {
    const isViewActive = useIsViewActive();
    // Later styles win: `dimensionsStyle` overrides `style`, and both override the filling
    // default. The two style props also reach the wrapped component through the spread.
    return (
      <View style={[AppStyles.fitParentV, props.style, props.dimensionsStyle]}>
        <WrappedComponent {...props} isViewActive={isViewActive} />
      </View>
    );
  }

  return asWrapper('withViewState', ComponentWithViewState, WrappedComponent);
}

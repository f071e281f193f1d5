import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type SpaceName, spaceStyle } from './spacing';

type Spaceable = { style?: StyleProp<ViewStyle> };

export type SpaceProps = {
  /** Margins by name. A later name wins over an earlier one, and `style` over all of them. */
  space?: readonly SpaceName[];
};

export function withSpace<Props extends Spaceable>(Component: ComponentType<Props>) {
  return function ComponentWithSpace(props: Props & SpaceProps) {
    const margins = props.space?.map(name => spaceStyle[name]);
    // The margins are in the style now, and no view knows an attribute called "space".
    return <Component {...props} space={undefined} style={[margins, props.style]} />;
  };
}

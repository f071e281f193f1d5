/*
 * Wraps its children in a view that claims a touch once exactly the wanted number of fingers is
 * down, and calls onPress when they are lifted. With 3, the first two fingers are turned down and
 * the third is accepted.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type MultiFingerTapResponderViewProps = {
  numberOfFingers: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Leaves touches with fewer or more fingers to its children and parents. */
export function MultiFingerTapResponderView({
  numberOfFingers,
  onPress,
  style,
  children,
}: MultiFingerTapResponderViewProps) {
  return (
    <View
      style={style}
      onStartShouldSetResponder={({ nativeEvent }) => nativeEvent.touches.length === numberOfFingers}
      onResponderRelease={() => onPress()}
    >
      {children}
    </View>
  );
}

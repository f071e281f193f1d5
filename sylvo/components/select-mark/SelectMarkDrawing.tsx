/*
 * Holds what both marks share: props, timings, sizes, the touch box and the check's drawing. A
 * mark puts its animated circle and check into SelectMarkTouchBox, which decides from onPress
 * whether the result is a checkbox or a mere picture. The circle lies in the normal layout, with
 * the check centred over it.
 */
import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { SylvoTouchTargetSize } from '@/sylvo/components/spacing/spacing';
import { useColors } from '@/sylvo/components/theme/theme';

export type SelectMarkProps = {
  /**
   * One of the keys of touchBoxes. circles and checkBoxes are indexed with the same name, so a new
   * size needs an entry in all three.
   */
  size?: keyof typeof touchBoxes;
  selectedState?: 'selected' | 'unselected';
  /** Without it the mark belongs to the row around it, which gets the touches and is the checkbox. */
  onPress?: (event?: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
};

export const FILL_MS = 200;
export const BORDER_MS = 100;
export const CHECK_BOUNCINESS = 1.75;
/** The sizes that the circle takes on one after the other, whenever it changes. */
export const POP_SCALES = [0.9, 1.2, 1] as const;
/**
 * Three steps of 50 ms make 150 ms, so the pop ends before the 200 ms of the fill.
 */
export const POP_STEP_MS = 50;

type SelectMarkTouchBoxProps = Omit<SelectMarkProps, 'selectedState'> & {
  isSelected: boolean;
  /** The circle, and the check over it. */
  children: ReactNode;
};

export function SelectMarkTouchBox({
  size = 'medium',
  isSelected,
  onPress,
  style,
  children,
  ...others
}: SelectMarkTouchBoxProps) {
  // Later styles win: the caller's style can add a margin, but can't change the width and height
  // that belong to the size.
  const box = [style, styles.touchBox, touchBoxes[size]];
  // A touchable here would take the press away from the row around it and show a second checkbox
  // to a screen reader.
  if (!onPress) {
    return (
      <View {...others} style={box}>
        {children}
      </View>
    );
  }
  return (
    <TouchableOpacity
      {...others}
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      activeOpacity={1}
      onPress={onPress}
      style={box}
    >
      {children}
    </TouchableOpacity>
  );
}

/**
 * Has no size of its own but fills the box around it, whose scale makes it grow.
 */
export function Check() {
  const { baseWhite } = useColors();
  return (
    <Svg viewBox="0 0 32 32" width="100%" height="100%">
      <Path
        d="M11.04 17.61L13.32 19.57L20.41 11.1C20.76 10.68 21.39 10.62 21.82 10.98L22.58 11.62C23.01 11.98 23.06 12.61 22.71 13.03L14.33 23.05C13.97 23.48 13.33 23.53 12.91 23.17L9.08 19.89C8.66 19.53 8.62 18.9 8.97 18.48L9.63 17.72C9.98 17.3 10.62 17.25 11.04 17.61Z"
        fill={baseWhite}
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  touchBox: { alignItems: 'center', justifyContent: 'center', borderRadius: 100 },
});

const touchBoxes = StyleSheet.create({
  small: { width: SylvoTouchTargetSize.UNSAFE_minimum, height: SylvoTouchTargetSize.UNSAFE_minimum },
  medium: { width: SylvoTouchTargetSize.default, height: SylvoTouchTargetSize.default },
  large: { width: 48, height: 48 },
});

const ring = { borderWidth: 2, borderRadius: 100 };

export const circles = StyleSheet.create({
  small: { width: 24, height: 24, ...ring },
  medium: { width: 32, height: 32, ...ring },
  large: { width: 40, height: 40, ...ring },
});

/**
 * Taken out of the layout so that it doesn't push the circle aside. With no offsets given, the
 * touch box's centring places it, and touches pass through to what lies below.
 */
const overCircle = { position: 'absolute', pointerEvents: 'none' } as const;

/**
 * Each box is 4 wider than its circle, for example 36 over 32, so the check's drawing area reaches
 * 2 beyond it on every side.
 */
export const checkBoxes = StyleSheet.create({
  small: { width: 28, height: 28, ...overCircle },
  medium: { width: 36, height: 36, ...overCircle },
  large: { width: 44, height: 44, ...overCircle },
});

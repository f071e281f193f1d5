import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import type { ColorToken } from '@/sylvo/components/colors/palettes';
import { useColors } from '@/sylvo/components/theme/theme';

const sides = { xsmall: 16, small: 32, medium: 64, large: 96 };

const colorTokens = {
  default: 'contentDefault',
  black: 'baseBlack',
  white: 'baseWhite',
  action: 'utilityAction',
  confirmation: 'utilityConfirmation',
  warning: 'utilityWarning',
  critical: 'utilityCritical',
  subtle: 'contentSubtle',
} as const satisfies Record<string, ColorToken>;

export type SpinnerProps = {
  size?: keyof typeof sides | number;
  color?: keyof typeof colorTokens;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** What is awaited, "Loading" where the caller names nothing. */
  accessibilityLabel?: string;
};

type Ring = ReturnType<typeof useSpinnerRing>;

export const TURN_MS = 750;
export const ARC_CHANGE_MS = 1000;
/** Of 100 dash units that begin at the ring's lowest point, the offset cuts off the first ones. */
export const ARC_OFFSET = { long: 40, short: 90 };

/** The faint full ring. The moving arc comes as child. */
export function SpinnerDrawing({ ring, children }: { ring: Ring; children: ReactNode }) {
  return (
    <Svg viewBox="0 0 32 32" width="100%" height="100%">
      <Path {...ring} strokeOpacity={0.2} />
      {children}
    </Svg>
  );
}

export function useSpinnerRing(color: SpinnerProps['color'] = 'default') {
  const colors = useColors();
  return {
    // Begins at the lowest point and runs against the clock, which a circle element can't do.
    d: 'M16 27.5a11.5 11.5 0 0 0 0-23a11.5 11.5 0 0 0 0 23',
    fill: 'none',
    stroke: colors[colorTokens[color]],
    strokeWidth: 3,
    strokeLinecap: 'round',
  } as const;
}

export function spinnerSize(size: SpinnerProps['size'] = 'medium') {
  const side = typeof size === 'number' ? size : sides[size];
  return { width: side, height: side };
}

import type { ReactNode } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Svg, type SvgProps } from 'react-native-svg';
import type { ColorToken } from '@/sylvo/components/colors/palettes';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import { useColors } from '@/sylvo/components/theme/theme';

const colorTokens = {
  default: 'contentDefault',
  contrast: 'contentContrast',
  subtle: 'contentSubtle',
  nonessential: 'contentNonessential',
  black: 'baseBlack',
  white: 'baseWhite',
  action: 'utilityAction',
  information: 'utilityInformation',
  confirmation: 'utilityConfirmation',
  warning: 'utilityWarning',
  critical: 'utilityCritical',
} as const satisfies Record<string, ColorToken>;

export type IconColor = keyof typeof colorTokens;
export type IconSize = keyof typeof sizes;

export type IconProps = Omit<SvgProps, 'color' | 'style' | 'fill' | 'fillRule' | 'clipRule'> & {
  children?: ReactNode;
  /** Null gives no size at all, for an icon that is measured by its style. */
  size?: IconSize | null;
  /** A name follows the environment, any other colour stays as it is. */
  color?: IconColor | ColorValue;
  style?: StyleProp<ViewStyle>;
};

/** Draws the layers of an icon. The icons themselves are made with `createIcon`. */
function Icon({
  children,
  viewBox = '0 0 32 32',
  size = 'medium',
  color = 'default',
  title,
  style,
  ...others
}: IconProps) {
  const colors = useColors();
  const token = tokenOfName.get(color);
  const paint = token ? colors[token] : color;

  return (
    <Svg
      // Decoration, unless a label makes it more: browsers would read out the title.
      role={others.accessibilityLabel ? 'img' : 'none'}
      {...others}
      viewBox={viewBox}
      title={title}
      fill={paint}
      // On phones the drawing surface looks for its size only one level deep in a list of styles.
      style={StyleSheet.flatten([size && sizes[size], style])}
      color={paint}
      fillRule="evenodd"
      clipRule="evenodd"
    >
      {children}
    </Svg>
  );
}

export default withSpace(Icon);

const tokenOfName = new Map<unknown, ColorToken>(Object.entries(colorTokens));

// Browsers would squeeze an icon in a row that is too narrow, phones don't.
const sizes = StyleSheet.create({
  small: { width: 16, height: 16, flexShrink: 0 },
  medium: { width: 24, height: 24, flexShrink: 0 },
  large: { width: 32, height: 32, flexShrink: 0 },
});

/*
 * Draws a square button with nothing but an icon in it, placed over the content of its parent. The
 * theme provides the fill and the icon colour, the size table the edges. The caller's other
 * properties are spread last and so beat the ones set here, apart from the icon's colour, which is
 * replaced when the icon is cloned.
 */
import { cloneElement, type ReactElement } from 'react';
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { os } from '@/platform/os';
import type { IconProps } from '@/sylvo/components/icons/Icon.component';
import { ACTIVE_OPACITY } from '@/sylvo/components/motion/activeOpacity';
import { SylvoSpace, SylvoTouchTargetSize } from '@/sylvo/components/spacing/spacing';
import { SylvoStyleSheet, useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';
import { useColors } from '@/sylvo/components/theme/theme';

type FloatingActionProps = TouchableOpacityProps & {
  /** Drawn in the colour that suits the button. */
  icon: ReactElement<Pick<IconProps, 'color'>>;
  /**
   * Medium is as large as the default touch target, large is 48 by 48.
   */
  size?: 'medium' | 'large';
  isDisabled?: boolean;
};

/** Floats in the lower right corner of its parent. A `style` replaces all of its own, the place included. */
export default function FloatingAction({
  icon,
  size = 'medium',
  isDisabled = false,
  ...others
}: FloatingActionProps) {
  // Goes into the cloned icon in place of the colour it came with: an icon made with `critical` is
  // still drawn in the label colour.
  const { buttonPrimaryLabel } = useColors();
  const colors = useSylvoStyles(boxColors);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={isDisabled}
      activeOpacity={ACTIVE_OPACITY}
      style={[styles.box, colors.box, sizes[size], isDisabled && styles.disabled]}
      {...others}
    >
      {cloneElement(icon, { color: buttonPrimaryLabel })}
    </TouchableOpacity>
  );
}

/**
 * Can stand below the component because it is read only on rendering, when the whole module has
 * already run.
 */
const boxColors = SylvoStyleSheet.create(colors => ({ box: { backgroundColor: colors.buttonPrimary } }));

/**
 * Android gets its shadow from `elevation`, the other platforms from `boxShadow`. The disabled
 * style comes last in the list and fades box and icon together.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    bottom: SylvoSpace.one,
    right: SylvoSpace.one,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    ...(os.name === 'android' ? { elevation: 12 } : { boxShadow: '0px 4px 1px rgba(0, 0, 0, 0.25)' }),
  },
  disabled: { opacity: 0.2 },
});

const sizes = StyleSheet.create({
  medium: { width: SylvoTouchTargetSize.default, height: SylvoTouchTargetSize.default },
  large: { width: 48, height: 48 },
});

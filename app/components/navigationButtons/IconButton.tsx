/*
 * Draws a picture as a header button in a square box of fixed size. The platform and the side of
 * the header decide the margin, and the environment decides the tint.
 */
import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity } from 'react-native';
import { squareDefaultHitSlop } from '@/app/components/AppStyles';
import { os } from '@/platform/os';
import Colors from '@/sylvo/components/colors/Colors';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import type { Environment } from '@/sylvo/components/theme/theme';

export type IconButtonProps = {
  iconSource: ImageSourcePropType;
  /** Tints the icon to suit the header. Absent: it keeps its colours. */
  env?: Environment;
  /** Absent: the picture's own size. */
  iconSize?: { width: number; height: number };
  /** The side of the header on which it stands. */
  buttonPosition?: 'left' | 'right';
  /**
   * Shown unless told otherwise, while RightHeaderTextButton is hidden unless told otherwise.
   */
  visible?: boolean;
  /**
   * A picture has no words for a screen reader to speak, so callers should give some.
   */
  accessibilityLabel?: string;
  onPress?: () => void;
};

export function IconButton({
  iconSource,
  env,
  iconSize,
  buttonPosition,
  visible = true,
  accessibilityLabel,
  onPress,
}: IconButtonProps) {
  if (!visible) return null;
  // Used only on the side named by buttonPosition. Without a side the button gets no margin.
  const margin = os.name === 'ios' ? SylvoSpace.half : SylvoSpace.threeQuarter;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      hitSlop={squareDefaultHitSlop}
      onPress={onPress}
      style={[
        styles.button,
        buttonPosition === 'left' && { marginLeft: margin },
        buttonPosition === 'right' && { marginRight: margin },
      ]}
    >
      <Image source={iconSource} resizeMode="contain" style={[iconSize, env && tints[env]]} />
    </TouchableOpacity>
  );
}

/**
 * The keys are the values of env, which is looked up here directly. A new environment needs its
 * own entry.
 */
const tints = StyleSheet.create({
  light: { tintColor: Colors.leContentSubtle },
  dark: { tintColor: Colors.deContentSubtle },
});

/**
 * The box keeps its size whatever iconSize says, and the icon is centred in it.
 */
const styles = StyleSheet.create({
  button: { width: SylvoSpace.two, height: SylvoSpace.two, alignItems: 'center', justifyContent: 'center' },
});

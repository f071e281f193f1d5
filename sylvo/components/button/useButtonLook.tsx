/*
 * Works out how a button looks, without deciding whether it can be pressed, so that a real button
 * and a mere picture of one can share it. Type and status are first reduced to one look, which
 * then picks the colours of box, label and icon from the tables for standard or minimal buttons.
 * The caller gets the styles for its outer element and the content to put inside, and has to use
 * both together.
 */
import { cloneElement, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { wrapping } from '@/sylvo/components/form/wrapping';
import type { IconColor, IconSize } from '@/sylvo/components/icons/Icon.component';
import UtilityIcon from '@/sylvo/components/icons/UtilityIcon.component';
import { SylvoSpace, SylvoTouchTargetSize } from '@/sylvo/components/spacing/spacing';
import Spinner from '@/sylvo/components/spinner/Spinner.component';
import { useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';
import {
  buttonBox,
  minimalButtonLabelColors,
  standardButtonColors,
  standardButtonLabelColors,
} from './buttonStyles';

/**
 * Each type needs an entry in five tables: the three colour tables of the button styles and the
 * two for icons below.
 */
export type ButtonType = 'primary' | 'secondary' | 'destroy' | 'confirm' | 'subtle' | 'cancel';
export type ButtonStatus = 'spinning' | 'success' | 'failure';

export type ButtonLook = {
  buttonStyle?: 'standard' | 'minimal';
  buttonType?: ButtonType;
  /**
   * Sets the height, the side padding, the label, the gaps and the icon or spinner, all from one
   * name.
   */
  size?: IconSize;
  /**
   * An empty text counts as none and makes the button an icon button. The content tests it with
   * `Boolean`, since a bare empty string would otherwise be rendered outside a `Text`, which React
   * Native doesn't allow.
   */
  text?: string;
  /** Takes the size and the colour that suit the button. */
  icon?: ReactElement<{ size?: IconSize | null; color?: IconColor }>;
  iconAlignment?: 'left' | 'right';
  /** Shown in the icon's place. It doesn't stop presses: `isDisabled` does. */
  status?: ButtonStatus;
  /** As wide as its parent allows, and not only as its content. */
  isBlock?: boolean;
  /**
   * `ellipsis` cuts the text off after one line, `wrap` sets no limit to the lines.
   */
  overflowStyle?: 'wrap' | 'ellipsis';
};

/** The box of a button, and what stands in it. */
export function useButtonLook({
  buttonStyle = 'standard',
  buttonType = 'primary',
  size = 'medium',
  text,
  icon,
  iconAlignment = 'left',
  status,
  isBlock = true,
  overflowStyle = 'wrap',
  isFaded = false,
}: ButtonLook & { isFaded?: boolean }): { box: StyleProp<ViewStyle>; content: ReactNode } {
  // All three tables are fetched on every render, even if only some are used, because hooks
  // mustn't be called conditionally.
  const boxColors = useSylvoStyles(standardButtonColors);
  const standardLabelColors = useSylvoStyles(standardButtonLabelColors);
  const minimalLabelColors = useSylvoStyles(minimalButtonLabelColors);
  const isMinimal = buttonStyle === 'minimal';
  // A finished status beats the type: a `destroy` button with `success` looks like `confirm`.
  // Spinning maps to undefined, so `??` falls back to the type, as it does without a status.
  const look = (status && lookOfStatus[status]) ?? buttonType;
  // Depends on the caller's own icon. A status shown without one stands on the left, even if
  // `iconAlignment` is `right`.
  const isIconRight = Boolean(icon) && iconAlignment === 'right';

  // Called only if there is an icon or a status. The status is asked first, so the caller's icon
  // appears only when there is none.
  function slot() {
    const color = (isMinimal ? minimalIconColors : standardIconColors)[look];
    if (status === 'success') return <UtilityIcon utilityName="confirmation" size={size} color={color} />;
    if (status === 'failure') return <UtilityIcon utilityName="critical" size={size} color={color} />;
    // Stands below the two finished states on purpose of order: their icons keep the colour of the
    // result even when faded, while a spinner or the caller's icon turns to `default` on a faded
    // minimal button.
    const ownColor = isMinimal && isFaded ? 'default' : color;
    if (status === 'spinning') return <Spinner size={spinnerSizes[size]} color={ownColor} />;
    // Cloning keeps the icon's other properties, such as its `testID`, and overwrites only size
    // and colour.
    return icon && cloneElement(icon, { size, color: ownColor });
  }

  // Later entries win. `iconOnly` has to follow the size to replace its side padding: a large
  // button without text keeps its height of 48 but has narrow sides.
  return {
    box: [
      buttonBox.common,
      isMinimal ? styles.transparent : boxColors[look],
      buttonBox[size],
      !text && styles.iconOnly,
      isFaded && styles.faded,
      !isBlock && styles.asWideAsContent,
    ],
    content: (
      <View style={[styles.content, isIconRight && styles.reversed]}>
        {(icon || status) && (
          // A screen reader hears that the button is busy, and needn't stop at the spinner.
          <View
            aria-hidden={status === 'spinning'}
            style={[Boolean(text) && gapAfter[size], isIconRight && gapBefore[size]]}
          >
            {slot()}
          </View>
        )}
        {Boolean(text) && (
          <Text
            numberOfLines={overflowStyle === 'ellipsis' ? 1 : undefined}
            style={[
              styles.label,
              (isMinimal ? minimalLabelColors : standardLabelColors)[look],
              labelSizes[size],
            ]}
          >
            {text}
          </Text>
        )}
      </View>
    ),
  };
}

/** What came of the press is told in the colours of these types. */
const lookOfStatus = { spinning: undefined, success: 'confirm', failure: 'destroy' } as const;

/**
 * A medium icon is 24 wide too, so the label doesn't move when a spinner takes the icon's place.
 */
const spinnerSizes = { small: 16, medium: 24, large: 32 };

const standardIconColors = {
  primary: 'white',
  secondary: 'white',
  destroy: 'white',
  confirm: 'white',
  subtle: 'default',
  // It has no background of its own, so white would vanish on a white page.
  cancel: 'subtle',
} as const;

/**
 * Minimal buttons have no fill behind the icon, so white is missing here and the icon itself
 * carries the colour of the type.
 */
const minimalIconColors = {
  primary: 'action',
  secondary: 'default',
  destroy: 'critical',
  confirm: 'confirmation',
  subtle: 'subtle',
  cancel: 'subtle',
} as const;

/**
 * `asWideAsContent` works by opting out of the stretching that a parent column applies by default.
 * `reversed` moves the icon to the right without changing the order of the elements.
 */
const styles = StyleSheet.create({
  transparent: { backgroundColor: 'transparent' },
  iconOnly: { paddingHorizontal: SylvoSpace.half, minWidth: SylvoTouchTargetSize.UNSAFE_minimum },
  faded: { opacity: 0.2 },
  asWideAsContent: { alignSelf: 'flex-start' },
  content: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  reversed: { flexDirection: 'row-reverse' },
  label: { ...wrapping, fontWeight: '700', textAlign: 'center' },
});

/**
 * A large button differs from a medium one in its box and icon, not in its letters.
 */
const labelSizes = StyleSheet.create({
  small: { fontSize: 14 },
  medium: { fontSize: 16 },
  large: { fontSize: 16 },
});

const gapAfter = StyleSheet.create({
  small: { marginRight: SylvoSpace.quarter },
  medium: { marginRight: SylvoSpace.half },
  large: { marginRight: SylvoSpace.half },
});

const gapBefore = StyleSheet.create({
  small: { marginLeft: SylvoSpace.quarter },
  medium: { marginLeft: SylvoSpace.half },
  large: { marginLeft: SylvoSpace.half },
});

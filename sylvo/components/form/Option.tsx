/*
 * Draws one pressable option, either as an indicator with a label or in the looks of a button. The
 * caller brings the role and the indicator, the owner brings the state. A press only calls
 * `onPress`; the look follows once the owner renders again with another `isChecked`. The style
 * lists run from general to special and the later entry wins, so their order decides which state
 * shows.
 */
import type { ComponentType } from 'react';
import { StyleSheet, Text, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';
import {
  buttonBox,
  minimalButtonLabelColors,
  standardButtonColors,
  standardButtonLabelColors,
} from '@/sylvo/components/button/buttonStyles';
import { ACTIVE_OPACITY } from '@/sylvo/components/motion/activeOpacity';
import { SylvoSpace, SylvoTouchTargetSize } from '@/sylvo/components/spacing/spacing';
import { useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';
import { fieldColors } from './fieldStyles';
import { toSylvoLabelID } from './testIds';
import { wrapping } from './wrapping';

export type OptionDisplayType = 'default' | 'button' | 'button-minimal';
/**
 * A size added to the label sizes needs a box in `buttonBox` as well: only xsmall is mapped to
 * another one, small.
 */
export type OptionSize = keyof typeof labelSizes;

/**
 * The omitted props are worked out here: the content from the label, `disabled` from two states,
 * and the opacity from whether there is an `onPress`.
 */
export type OptionProps<Value> = Omit<TouchableOpacityProps, 'children' | 'disabled' | 'activeOpacity'> & {
  displayType?: OptionDisplayType;
  label?: string;
  /** What the option stands for, and its test id if it has no other. */
  value?: Value;
  isChecked?: boolean;
  hasError?: boolean;
  isDisabled?: boolean;
  /**
   * Stops presses as `isDisabled` does, but fades the indicator and the label separately instead
   * of the whole option. With both set, the indicator skips its own 0.6, which would multiply with
   * the 0.2 of the option.
   */
  isReadOnly?: boolean;
  size?: OptionSize;
};

export type IndicatorProps = { isChecked: boolean; hasError: boolean };

type OptionKind = {
  accessibilityRole: 'checkbox' | 'radio';
  /** Drawn before the label, but not in the looks of a button. */
  Indicator: ComponentType<IndicatorProps>;
};

/** What a checkbox and a radio have in common. Neither changes by itself when it is pressed. */
export function Option<Value extends string | number>({
  accessibilityRole,
  Indicator,
  displayType = 'default',
  label,
  value,
  isChecked = false,
  hasError = false,
  isDisabled = false,
  isReadOnly = false,
  size = 'medium',
  onPress,
  style,
  testID,
  ...others
}: OptionProps<Value> & OptionKind) {
  // All four are fetched whatever the display type is, because hooks must run in the same order on
  // every render.
  const labelColors = useSylvoStyles(fieldColors);
  const buttonColors = useSylvoStyles(standardButtonColors);
  const buttonLabelColors = useSylvoStyles(standardButtonLabelColors);
  const minimalLabelColors = useSylvoStyles(minimalButtonLabelColors);
  const isButton = displayType !== 'default';
  // An unchecked minimal button has no box colours. Once checked it looks the same as a checked
  // 'button'.
  const isBare = displayType === 'button-minimal' && !isChecked;
  const buttonType = isChecked ? 'secondary' : 'subtle';

  // An empty test id falls back to the value too, and a value of 0 still gives '0', as only
  // undefined is left out. The label's id derives from `testID` alone, so an option known by its
  // value has none for its label. In the looks of a button the label colour comes after the error
  // colour and replaces it.
  return (
    <TouchableOpacity
      {...others}
      accessibilityRole={accessibilityRole}
      aria-checked={isChecked}
      testID={testID || (value === undefined ? undefined : String(value))}
      disabled={isDisabled || isReadOnly}
      activeOpacity={onPress ? ACTIVE_OPACITY : 1}
      onPress={onPress}
      style={[
        style,
        isButton ? [buttonBox.common, buttonBox[size === 'xsmall' ? 'small' : size]] : styles.plain,
        isButton && !isBare && buttonColors[buttonType],
        styles.row,
        isDisabled && styles.disabled,
      ]}
    >
      {!isButton && (
        <View style={isReadOnly && !isDisabled && styles.readOnlyIndicator}>
          <Indicator isChecked={isChecked} hasError={hasError} />
        </View>
      )}
      <Text
        testID={toSylvoLabelID(testID)}
        style={[
          styles.label,
          hasError ? labelColors.criticalText : labelColors.text,
          isReadOnly && styles.readOnlyLabel,
          isButton && [
            styles.buttonLabel,
            isBare ? minimalLabelColors.subtle : buttonLabelColors[buttonType],
          ],
          labelSizes[size],
        ]}
      >
        {label}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * `plain` is applied after the caller's style, so a smaller `minHeight` from outside has no
 * effect.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  plain: { minHeight: SylvoTouchTargetSize.UNSAFE_minimum, paddingVertical: SylvoSpace.half },
  disabled: { opacity: 0.2 },
  readOnlyIndicator: { opacity: 0.6 },
  label: { ...wrapping, marginLeft: SylvoSpace.half },
  buttonLabel: { textAlign: 'center' },
  readOnlyLabel: { opacity: 0.8 },
});

/**
 * The header of an option group uses these as well, so a change here alters both.
 */
export const labelSizes = StyleSheet.create({
  xsmall: { fontSize: 12 },
  small: { fontSize: 14 },
  medium: { fontSize: 16 },
  large: { fontSize: 18 },
});

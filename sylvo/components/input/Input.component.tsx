/*
 * Draws a single-line text field inside a FieldFrame, which gets the label, the help text and the
 * error state. The field holds no text of its own: value and onChangeText pass through to the
 * TextInput.
 */
import type { Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { FieldFrame, type FieldProps } from '@/sylvo/components/form/FieldFrame';
import { fieldBoxSizes, fieldColors, fieldControl, fieldFonts } from '@/sylvo/components/form/fieldStyles';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import { useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';
import { useColors } from '@/sylvo/components/theme/theme';
import { inputName, plainTyping } from './typing';

/**
 * Without readOnly, which would override the editable that is worked out from isDisabled and
 * isReadOnly.
 */
export type InputProps = Omit<TextInputProps, 'style' | 'readOnly'> &
  FieldProps & {
    /**
     * Stays among the other props, so it points at the TextInput and not at the View around it.
     */
    ref?: Ref<TextInput>;
    /** Of the whole control. */
    style?: StyleProp<ViewStyle>;
    /** Room at the right end that the text keeps free, for a button that lies over it. */
    endSpace?: number;
  };

/** A labelled line of text. Whatever else a text input takes reaches it, and wins over the settings here. */
function Input({
  size = 'medium',
  label,
  isRequired = false,
  hasError = false,
  isDisabled = false,
  isReadOnly = false,
  helpText,
  style,
  endSpace,
  testID,
  accessibilityLabel,
  ...others
}: InputProps) {
  const { contentSubtle, utilityAction } = useColors();
  const colors = useSylvoStyles(fieldColors);

  // Later styles win. The fixed width in fieldControl.common therefore beats the caller's, and
  // errorBox comes last so that a read-only field can still look wrong. An endSpace of 0 counts as
  // set, because only undefined is skipped.
  return (
    <View testID={testID} style={[style, fieldControl.common, isDisabled && fieldControl.disabled]}>
      <FieldFrame
        size={size}
        label={label}
        isRequired={isRequired}
        hasError={hasError}
        helpText={helpText}
        labelStyle={labelHeights[size]}
        testID={testID}
      >
        <TextInput
          {...plainTyping}
          accessibilityLabel={accessibilityLabel || inputName(label, isRequired)}
          accessibilityHint={helpText}
          aria-disabled={isDisabled}
          editable={!isDisabled && !isReadOnly}
          placeholderTextColor={contentSubtle}
          selectionColor={utilityAction}
          testID={testID && `${testID}-input`}
          {...others}
          style={[
            styles.box,
            colors.box,
            hasError ? colors.criticalText : colors.text,
            fieldBoxSizes[size],
            fieldFonts[size],
            endSpace !== undefined && { paddingRight: endSpace },
            isReadOnly && colors.readOnlyBox,
            hasError && colors.errorBox,
          ]}
        />
      </FieldFrame>
    </View>
  );
}

export default withSpace(Input);

/**
 * Only what all sizes and themes share; colours come from fieldColors.
 */
const styles = StyleSheet.create({
  box: { borderWidth: 1, borderRadius: 2 },
});

/**
 * Least heights for the label, by size. They need an entry for each size a field can have.
 */
const labelHeights = StyleSheet.create({
  small: { minHeight: 20 },
  medium: { minHeight: 24 },
  large: { minHeight: 26 },
});

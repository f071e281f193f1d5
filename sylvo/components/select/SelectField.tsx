import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';
import { FieldFrame, type FieldProps } from '@/sylvo/components/form/FieldFrame';
import { fieldBoxSizes, fieldColors, fieldControl, fieldFonts } from '@/sylvo/components/form/fieldStyles';
import { wrapping } from '@/sylvo/components/form/wrapping';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';

export type SelectFieldProps = Omit<TouchableOpacityProps, 'children' | 'disabled' | 'activeOpacity'> &
  FieldProps & {
    /** Shown while nothing is chosen. */
    placeholder?: string;
  };

type Choice = {
  /** Empty or absent: nothing is chosen. */
  choice?: string;
  /** Beside the choice, at the end of the box. */
  children?: ReactNode;
};

/** What the select fields have in common. They open nothing: the caller does, and keeps the choice. */
export function SelectField({
  size = 'medium',
  label,
  placeholder,
  isRequired = false,
  hasError = false,
  isDisabled = false,
  isReadOnly = false,
  helpText,
  choice,
  children,
  style,
  testID,
  ...others
}: SelectFieldProps & Choice) {
  const colors = useSylvoStyles(fieldColors);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      // A press opens a choice. Whoever shows it beside the field, and not over it, says when it is open.
      aria-expanded={isDisabled || isReadOnly ? undefined : false}
      // A name from the caller takes the place of all that is written here, the choice included.
      aria-valuetext={others.accessibilityLabel && choice}
      {...others}
      disabled={isDisabled || isReadOnly}
      activeOpacity={1}
      style={[style, fieldControl.common, isDisabled && fieldControl.disabled]}
    >
      <FieldFrame
        size={size}
        label={label}
        isRequired={isRequired}
        hasError={hasError}
        helpText={helpText}
        keepsLabelPlace
        labelStyle={styles.label}
        testID={testID}
      >
        <View
          style={[
            styles.box,
            colors.box,
            fieldBoxSizes[size],
            hasError && colors.errorBox,
            isReadOnly && colors.readOnlyBox,
          ]}
        >
          <Text
            testID={testID && `${testID}-select`}
            style={[
              styles.choice,
              fieldFonts[size],
              hasError ? colors.criticalText : colors.text,
              !choice && colors.subtleText,
            ]}
          >
            {choice || placeholder}
          </Text>
          {children}
        </View>
      </FieldFrame>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: 5 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: SylvoSpace.half,
    borderWidth: 1,
    borderRadius: 4,
  },
  choice: wrapping,
});

import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';
import { FieldLabel } from '@/sylvo/components/form/FieldLabel';
import {
  type FieldSize,
  fieldBoxSizes,
  fieldColors,
  fieldFonts,
  fieldStates,
} from '@/sylvo/components/form/fieldStyles';
import HelpText from '@/sylvo/components/form/HelpText.component';
import { toSylvoHelpTextID, toSylvoLabelID } from '@/sylvo/components/form/testIds';
import { wrapping } from '@/sylvo/components/form/wrapping';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';

export type SelectFieldProps = Omit<TouchableOpacityProps, 'children' | 'disabled' | 'activeOpacity'> & {
  size?: FieldSize;
  label?: string;
  /** Shown while nothing is chosen. */
  placeholder?: string;
  isRequired?: boolean;
  hasError?: boolean;
  isDisabled?: boolean;
  isReadOnly?: boolean;
  helpText?: string;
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
      // A name from the caller takes the place of all that is written here, the choice included.
      aria-valuetext={others.accessibilityLabel && choice}
      {...others}
      disabled={isDisabled || isReadOnly}
      activeOpacity={1}
      style={[style, styles.control, isDisabled && fieldStates.disabled]}
    >
      <FieldLabel
        label={label}
        size={size}
        isRequired={isRequired}
        hasError={hasError}
        testID={toSylvoLabelID(testID)}
        style={styles.label}
      />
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
      {Boolean(helpText) && (
        <HelpText hasError={hasError} testID={toSylvoHelpTextID(testID)}>
          {helpText}
        </HelpText>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  control: { width: '100%' },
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

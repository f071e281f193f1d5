import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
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
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import { useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';
import { useColors } from '@/sylvo/components/theme/theme';
import { inputName, plainTyping } from './typing';

export type InputProps = Omit<TextInputProps, 'style' | 'readOnly'> & {
  size?: FieldSize;
  label?: string;
  isRequired?: boolean;
  hasError?: boolean;
  isDisabled?: boolean;
  isReadOnly?: boolean;
  helpText?: string;
  /** Of the whole control. */
  style?: StyleProp<ViewStyle>;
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
  testID,
  accessibilityLabel,
  ...others
}: InputProps) {
  const { contentSubtle, utilityAction } = useColors();
  const colors = useSylvoStyles(fieldColors);

  return (
    <View testID={testID} style={[style, styles.control, isDisabled && fieldStates.disabled]}>
      {Boolean(label) && (
        <FieldLabel
          label={label}
          size={size}
          isRequired={isRequired}
          hasError={hasError}
          testID={toSylvoLabelID(testID)}
          style={[styles.label, labelHeights[size]]}
        />
      )}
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
          isReadOnly && colors.readOnlyBox,
          hasError && colors.errorBox,
        ]}
      />
      {Boolean(helpText) && (
        <HelpText hasError={hasError} testID={toSylvoHelpTextID(testID)}>
          {helpText}
        </HelpText>
      )}
    </View>
  );
}

export default withSpace(Input);

const styles = StyleSheet.create({
  control: { width: '100%' },
  label: { marginBottom: SylvoSpace.quarter },
  box: { borderWidth: 1, borderRadius: 2 },
});

const labelHeights = StyleSheet.create({
  small: { minHeight: 20 },
  medium: { minHeight: 24 },
  large: { minHeight: 26 },
});

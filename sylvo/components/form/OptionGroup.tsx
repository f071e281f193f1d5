import { Children, type ComponentType, isValidElement, type ReactNode } from 'react';
import { StyleSheet, Text, View, type ViewProps } from 'react-native';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';
import { removeFragments } from '@/sylvo/components/utilities/children';
import { useId } from '@/sylvo/components/utilities/useId';
import { fieldColors } from './fieldStyles';
import HelpText from './HelpText.component';
import { labelSizes, type OptionDisplayType, type OptionProps, type OptionSize } from './Option';
import { toSylvoHelpTextID, toSylvoLabelID } from './testIds';

export type OptionGroupProps<Value> = ViewProps & {
  /**
   * The options. The group draws its own from their label, value, look, states and accessibility label, and
   * passes over what else they have.
   */
  children?: ReactNode;
  /** For the options that have no look of their own. */
  displayType?: OptionDisplayType;
  header?: string;
  helpText?: string;
  hasError?: boolean;
  isDisabled?: boolean;
  isReadOnly?: boolean;
  isRequired?: boolean;
  /** Gets the value of the pressed option. */
  onPress?: (value: Value) => void;
  size?: OptionSize;
  /** For the parts of the group, not for the group itself. */
  testID?: string;
};

type OptionGroupKind<Value> = {
  accessibilityRole: 'combobox' | 'radiogroup';
  Option: ComponentType<OptionProps<Value>>;
  /** The word for an option in its test id. */
  optionName: 'checkbox' | 'radio';
  isChecked: (value: Value) => boolean;
};

/** What a group of checkboxes and a group of radios have in common. */
export function OptionGroup<Value extends string | number>({
  accessibilityRole,
  Option,
  optionName,
  isChecked,
  children,
  displayType = 'default',
  header,
  helpText,
  hasError = false,
  isDisabled = false,
  isReadOnly = false,
  isRequired = false,
  onPress,
  size = 'medium',
  testID,
  ...others
}: OptionGroupProps<Value> & OptionGroupKind<Value>) {
  const colors = useSylvoStyles(fieldColors);
  const headerId = useId();
  const optionsId = useId();
  const isCombobox = accessibilityRole === 'combobox';

  return (
    <View
      aria-labelledby={header && !others.accessibilityLabel ? headerId : undefined}
      {...others}
      accessibilityRole={accessibilityRole}
      // Of a combobox a screen reader wants to know whether its options show. Here they always do.
      aria-expanded={isCombobox || undefined}
      aria-controls={isCombobox ? optionsId : undefined}
    >
      {Boolean(header) && (
        <Text
          id={headerId}
          testID={toSylvoLabelID(testID)}
          style={[
            styles.header,
            hasError ? colors.criticalText : colors.text,
            labelSizes[size],
            isDisabled && styles.disabled,
          ]}
        >
          {header}
          {isRequired && <Text style={colors.criticalText}> *</Text>}
        </Text>
      )}
      {Boolean(helpText) && (
        <View style={[styles.helpText, isDisabled && styles.disabled]}>
          <HelpText hasError={hasError} testID={toSylvoHelpTextID(testID)}>
            {helpText}
          </HelpText>
        </View>
      )}
      <View id={optionsId} style={displayType === 'default' ? styles.options : styles.buttons}>
        {Children.map(removeFragments(children), child => {
          if (!isValidElement<OptionProps<Value>>(child)) return null;
          const option = child.props;
          const { value } = option;
          const look = option.displayType ?? displayType;
          return (
            <Option
              accessibilityLabel={option.accessibilityLabel}
              displayType={look}
              label={option.label}
              value={value}
              isChecked={value !== undefined && isChecked(value)}
              hasError={option.hasError || hasError}
              isDisabled={option.isDisabled || isDisabled}
              isReadOnly={option.isReadOnly || isReadOnly}
              size={size}
              onPress={() => value !== undefined && onPress?.(value)}
              testID={testID && `${testID}-${optionName}-option-${value}`}
              style={look === 'default' && styles.reachingIntoGaps}
            />
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { marginBottom: SylvoSpace.half, lineHeight: 24 },
  disabled: { opacity: 0.4 },
  // Up into the header's margin.
  helpText: { marginTop: -SylvoSpace.half, marginBottom: SylvoSpace.half },
  options: { gap: SylvoSpace.one },
  buttons: { gap: SylvoSpace.half },
  // A thumb needs more height than the label has: half the gap above and below belongs to the option.
  reachingIntoGaps: { marginVertical: -SylvoSpace.half },
});

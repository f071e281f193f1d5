import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';
import { type FieldSize, fieldColors, fieldFonts } from './fieldStyles';
import HelpText from './HelpText.component';
import { toSylvoHelpTextID, toSylvoLabelID } from './testIds';
import { wrapping } from './wrapping';

/** What every labelled field takes. */
export type FieldProps = {
  size?: FieldSize;
  label?: string;
  isRequired?: boolean;
  hasError?: boolean;
  isDisabled?: boolean;
  isReadOnly?: boolean;
  helpText?: string;
};

type FieldFrameProps = Omit<FieldProps, 'isDisabled' | 'isReadOnly'> & {
  /** The place of the label stays when there is none. */
  keepsLabelPlace?: boolean;
  labelStyle?: StyleProp<ViewStyle>;
  /** Of the whole control: those of the label and the help line derive from it. */
  testID?: string;
  /** The field itself. */
  children: ReactNode;
};

/** The label above a field, and the line of help below it. */
export function FieldFrame({
  size = 'medium',
  label,
  isRequired = false,
  hasError = false,
  helpText,
  keepsLabelPlace = false,
  labelStyle,
  testID,
  children,
}: FieldFrameProps) {
  const colors = useSylvoStyles(fieldColors);
  return (
    <>
      {(keepsLabelPlace || Boolean(label)) && (
        <View style={[styles.labelLine, labelStyle]}>
          <Text
            testID={toSylvoLabelID(testID)}
            style={[styles.label, hasError ? colors.criticalText : colors.text, fieldFonts[size]]}
          >
            {label}
          </Text>
          {isRequired && <Text style={[styles.mark, colors.criticalText, fieldFonts[size]]}>*</Text>}
        </View>
      )}
      {children}
      {Boolean(helpText) && (
        <HelpText hasError={hasError} testID={toSylvoHelpTextID(testID)}>
          {helpText}
        </HelpText>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  labelLine: { flexDirection: 'row', marginBottom: SylvoSpace.quarter },
  label: wrapping,
  mark: { marginLeft: SylvoSpace.quarter },
});

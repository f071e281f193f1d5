/*
 * Draws a label in a row with an optional star for required fields. An error turns the label to
 * the critical colour, which the star has in either case. Both take their font from the size of
 * the field, so they stay equally large.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';
import { type FieldSize, fieldColors, fieldFonts } from './fieldStyles';
import { wrapping } from './wrapping';

type FieldLabelProps = {
  label?: string;
  size: FieldSize;
  isRequired: boolean;
  hasError: boolean;
  /**
   * Set on the label text as it stands, with no suffix added. The star is a text beside it, so it
   * isn't part of what this id finds.
   */
  testID?: string;
  /**
   * The row has no margin of its own: the distance to the field has to come from here.
   */
  style?: StyleProp<ViewStyle>;
};

/** The line above a field. */
export function FieldLabel({ label, size, isRequired, hasError, testID, style }: FieldLabelProps) {
  const colors = useSylvoStyles(fieldColors);
  return (
    <View style={[styles.line, style]}>
      <Text
        testID={testID}
        style={[styles.label, hasError ? colors.criticalText : colors.text, fieldFonts[size]]}
      >
        {label}
      </Text>
      {isRequired && <Text style={[styles.mark, colors.criticalText, fieldFonts[size]]}>*</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  label: wrapping,
  mark: { marginLeft: SylvoSpace.quarter },
});

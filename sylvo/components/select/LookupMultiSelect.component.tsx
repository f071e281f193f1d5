/*
 * Sums up several choices in a single select field. The first value becomes the field's choice,
 * and a count of the others is passed as a child, which SelectField puts beside it.
 */
import { StyleSheet, Text } from 'react-native';
import { fieldColors } from '@/sylvo/components/form/fieldStyles';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import { useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';
import { SelectField, type SelectFieldProps } from './SelectField';

type LookupMultiSelectProps = SelectFieldProps & { values?: readonly string[] };

/** Shows the first choice and how many more there are. */
function LookupMultiSelect({ values = [], ...others }: LookupMultiSelectProps) {
  const colors = useSylvoStyles(fieldColors);
  // Without values the choice is undefined and the placeholder shows. One value gets no count,
  // three give "+2 more".
  return (
    <SelectField {...others} choice={values[0]}>
      {values.length > 1 && (
        <Text style={[styles.count, colors.subtleText]}>{`+${values.length - 1} more`}</Text>
      )}
    </SelectField>
  );
}

export default withSpace(LookupMultiSelect);

const styles = StyleSheet.create({
  count: { flexShrink: 0, marginLeft: SylvoSpace.half, fontSize: 14 },
});

/*
 * Draws one option as a row with a radio circle, in one of two layouts. With a `subDescription`
 * the row is higher and has two lines of text; without one it has a single line. The caller
 * decides `isSelected` and receives the presses, so the row holds no state.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { useColors } from '@/sylvo/components/theme/theme';
import { StatusIcon } from './StatusIcon';
import { hasIssue, type SingleSelectOption, type SubDescriptionStyle } from './singleSelectOption';

type RadioItemProps = {
  option: SingleSelectOption<string | number>;
  isSelected: boolean;
  onPress: () => void;
  styleSubDescription?: SubDescriptionStyle;
};

export function RadioItem({ option, isSelected, onPress, styleSubDescription }: RadioItemProps) {
  const { value, subDescription, status, testID = 'radioButtonTestID' } = option;
  // False when the option has no issue, which React draws as nothing. Built once because both
  // layouts place it.
  const icon = hasIssue(option) && <StatusIcon itemStatus={status} testID="radio-status-icon" />;
  // An empty `subDescription` counts as missing and gives the low row. In the high row the icon is
  // pushed to the far end, while in the low row it follows the text. Only the low row also colours
  // its text when selected; in the high row the circle alone shows the choice.
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isSelected}
      testID={testID}
      onPress={onPress}
      style={[styles.row, subDescription ? styles.highRow : styles.lowRow]}
    >
      <Radio isSelected={isSelected} />
      {subDescription ? (
        <>
          <View style={styles.text}>
            <Text>{value}</Text>
            <Text level="small" color={styleSubDescription?.color} style={styleSubDescription?.style}>
              {subDescription}
            </Text>
          </View>
          <View style={styles.farEnd}>{icon}</View>
        </>
      ) : (
        <>
          <Text color={isSelected ? 'contrast' : 'default'} style={styles.text}>
            {value}
          </Text>
          {icon}
        </>
      )}
    </TouchableOpacity>
  );
}

/**
 * Colours the ring and the filling alike from the current theme. The filling is there only when
 * selected, so the choice does not depend on colour alone.
 */
function Radio({ isSelected }: { isSelected: boolean }) {
  const colors = useColors();
  const color = isSelected ? colors.contentContrast : colors.contentNonessential;
  return (
    <View style={[styles.circle, { borderColor: color }]}>
      {isSelected && <View style={[styles.filling, { backgroundColor: color }]} />}
    </View>
  );
}

/**
 * The 24 point circle has a border of 2 on each side, which leaves 20 inside. The filling of 14 is
 * centred in that, with 3 points free all round.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: SylvoSpace.quarter,
    paddingHorizontal: SylvoSpace.one,
  },
  lowRow: { minHeight: 50 },
  highRow: { minHeight: 64 },
  text: { flexShrink: 1, marginLeft: 20, marginRight: SylvoSpace.quarter },
  farEnd: { flexGrow: 1, alignItems: 'flex-end' },
  circle: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 12,
  },
  filling: { width: 14, height: 14, borderRadius: 7 },
});

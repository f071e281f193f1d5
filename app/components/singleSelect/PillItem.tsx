/*
 * Draws one option of a group as a rounded button that holds its text and, if it needs attention,
 * a status icon. It keeps no state: `isSelected` sets the colours and the checked state for screen
 * readers, and a press is only passed on.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { fontWeight } from '@/app/components/AppStyles';
import Colors from '@/sylvo/components/colors/Colors';
import { SylvoSpace, SylvoTouchTargetSize } from '@/sylvo/components/spacing/spacing';
import { StatusIcon } from './StatusIcon';
import { hasIssue, type SingleSelectOption } from './singleSelectOption';

type PillItemProps = {
  option: SingleSelectOption<string | number>;
  isSelected: boolean;
  onPress: () => void;
};

export function PillItem({ option, isSelected, onPress }: PillItemProps) {
  // Options without their own `testID` share this one, so a query for it can find several pills.
  const { value, status, testID = 'pillItemTestID' } = option;
  // A pill shows `value` but not `subDescription`.
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isSelected}
      testID={testID}
      onPress={onPress}
      style={[styles.pill, isSelected && styles.selectedPill]}
    >
      {hasIssue(option) && <StatusIcon itemStatus={status} testID="pill-status-icon" />}
      <Text style={[styles.text, isSelected && styles.selectedText]}>{value}</Text>
    </TouchableOpacity>
  );
}

/**
 * Two pills of 48% leave 4% of the row as the gap between them. The height is a minimum, so long
 * text can wrap and make the pill higher.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '48%',
    minHeight: SylvoTouchTargetSize.default,
    borderRadius: 8,
    backgroundColor: Colors.leBgLevel0Accent,
  },
  selectedPill: { backgroundColor: Colors.leContentDefault },
  text: {
    flexShrink: 1,
    marginHorizontal: SylvoSpace.quarter,
    color: Colors.leContentNonessential,
    fontSize: 16,
    fontWeight: fontWeight.bold,
    textAlign: 'center',
  },
  selectedText: { color: Colors.baseWhite },
});

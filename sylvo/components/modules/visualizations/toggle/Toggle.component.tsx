/*
 * Draws a row of small checkbox buttons, one for each item, with an optional label before them. An
 * item's count only decides whether its button can be pressed. Toggle keeps no selection: it
 * passes the pressed label to the caller and draws whatever selectedLabels says.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { DataItem } from '@/sylvo/components/modules/visualizations/data-list/dataItems';
import { ACTIVE_OPACITY } from '@/sylvo/components/motion/activeOpacity';
import { SylvoSpace, SylvoTouchTargetSize } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { SylvoStyleSheet, useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';
import { NO_OP } from '@/sylvo/components/utilities/noOp';

type ToggleProps = {
  /** A button each. One that counts nothing can't be pressed. */
  items: readonly DataItem[];
  /** At the start of the line, the buttons then stand at its end. */
  label?: string;
  selectedLabels?: readonly string[];
  onToggleItem?: (label: string) => void;
};

export default function Toggle({ items, label, selectedLabels = [], onToggleItem = NO_OP }: ToggleProps) {
  // Built first, because the same buttons are returned either alone or inside the labelled line.
  const buttons = (
    <View style={styles.buttons}>
      {items.map(item => (
        <ToggleButton
          key={item.label}
          label={item.label}
          isSelected={selectedLabels.includes(item.label)}
          isDisabled={item.count < 1}
          onPress={() => onToggleItem(item.label)}
        />
      ))}
    </View>
  );
  // An empty label counts as none, so no empty text takes up the line.
  if (!label) return buttons;
  return (
    <View style={styles.line}>
      <Text level="small" style={styles.label}>
        {label}
      </Text>
      {buttons}
    </View>
  );
}

type ToggleButtonProps = { label: string; isSelected: boolean; isDisabled: boolean; onPress: () => void };

/**
 * Disabled and selected are independent: a selected item whose count drops to 0 keeps its border
 * and action colour, but is faded and can't be pressed to deselect it.
 */
function ToggleButton({ label, isSelected, isDisabled, onPress }: ToggleButtonProps) {
  const themed = useSylvoStyles(themedStyles);
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      testID={label}
      disabled={isDisabled}
      activeOpacity={ACTIVE_OPACITY}
      onPress={onPress}
      style={styles.button}
    >
      <View
        style={[
          styles.face,
          themed.face,
          isDisabled && styles.disabledFace,
          isSelected && themed.selectedFace,
        ]}
      >
        <Text
          alignment="center"
          color={isSelected ? 'action' : 'default'}
          // As large as its face allows.
          maxFontSizeMultiplier={1.2}
          style={styles.buttonText}
        >
          {label}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

/**
 * The border is drawn inside the face's fixed size, so selecting a button doesn't move its
 * neighbours.
 */
const themedStyles = SylvoStyleSheet.create(colors => ({
  face: { backgroundColor: colors.buttonStandardSubtleBg },
  selectedFace: { borderWidth: 1, borderColor: colors.utilityAction },
}));

/**
 * The press area is the button, not the coloured face centred in it. The buttons have no gap
 * between them, so a press that lands between two faces still reaches one. A long label shrinks
 * and wraps instead of pushing the buttons out of the line.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexGrow: 1, alignItems: 'center', justifyContent: 'space-between' },
  label: { flexShrink: 1 },
  buttons: { flexDirection: 'row', paddingRight: 2 },
  button: {
    width: SylvoTouchTargetSize.default,
    height: SylvoTouchTargetSize.default,
    alignItems: 'center',
    justifyContent: 'center',
  },
  face: {
    width: SylvoSpace.two,
    height: SylvoSpace.oneAndThreeQuarter,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
  },
  disabledFace: { opacity: 0.3 },
  buttonText: { fontWeight: 'bold' },
});

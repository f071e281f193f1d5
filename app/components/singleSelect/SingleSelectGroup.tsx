/*
 * Offers a list of options of which at most one is meant to be chosen, as pills or as radio rows.
 * `itemProps` turns each option into what both kinds of item need: the option, whether its key
 * matches the caller's selection, and a press that reports the key. The new selection then has to
 * come back through `selectedOption` before anything looks different.
 */
import { Fragment } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useColors } from '@/sylvo/components/theme/theme';
import { PillItem } from './PillItem';
import { RadioItem } from './RadioItem';
import type { SingleSelectOption, SubDescriptionStyle } from './singleSelectOption';

export enum SingleSelectGroupType {
  /** Two options side by side. */
  Pill = 'pill',
  /** One option below the other. */
  Radio = 'radio',
}

/**
 * `Key` ties the options, the selection and the callback together, so `onSelectOption` receives
 * the same key type that the options have.
 */
type SingleSelectGroupProps<Key extends string | number> = {
  type: SingleSelectGroupType;
  options: readonly SingleSelectOption<Key>[];
  /** The caller keeps the selection: it changes only when another option comes in here. */
  selectedOption?: Pick<SingleSelectOption<Key>, 'key'> | null;
  /**
   * Called on each press, also for the option that is already selected.
   */
  onSelectOption: (key: Key) => void;
  testID?: string;
  /** These are for radio rows only. */
  showDividers?: boolean;
  style?: StyleProp<ViewStyle>;
  styleSubDescription?: SubDescriptionStyle;
};

export function SingleSelectGroup<Key extends string | number>({
  type,
  options,
  selectedOption,
  onSelectOption,
  testID,
  showDividers = true,
  style,
  styleSubDescription,
}: SingleSelectGroupProps<Key>) {
  // Stands before the early return because hooks must run in the same order at each render.
  const colors = useColors();
  // No options means no empty radio group for a screen reader to announce.
  if (!options.length) return null;

  // Compares keys, not objects, so the caller may pass a fresh object or just `{ key }`. Without a
  // selection the comparison is with undefined, and no option matches.
  const itemProps = (option: SingleSelectOption<Key>) => ({
    option,
    isSelected: option.key === selectedOption?.key,
    onPress: () => onSelectOption(option.key),
  });

  switch (type) {
    case SingleSelectGroupType.Pill:
      return (
        <View accessibilityRole="radiogroup" testID={testID} style={styles.pills}>
          {options.map(option => (
            <PillItem key={option.key} {...itemProps(option)} />
          ))}
        </View>
      );
    case SingleSelectGroupType.Radio:
      // Dividers stand only between rows: three options get two, and a single option gets none.
      return (
        <View
          accessibilityRole="radiogroup"
          testID={testID}
          style={[{ backgroundColor: colors.bgLevel0 }, style]}
        >
          {options.map((option, index) => (
            <Fragment key={option.key}>
              <RadioItem {...itemProps(option)} styleSubDescription={styleSubDescription} />
              {showDividers && index < options.length - 1 && (
                <View style={[styles.divider, { backgroundColor: colors.bgLevel0Accent }]} />
              )}
            </Fragment>
          ))}
        </View>
      );
  }
}

/**
 * The pills' own width of 48% and `space-between` put two of them at the edges of the row.
 */
const styles = StyleSheet.create({
  pills: { flexDirection: 'row', justifyContent: 'space-between', width: '100%' },
  divider: { height: 1, marginLeft: 60 },
});

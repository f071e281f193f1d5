/*
 * Renders options as checkbox rows and reports presses by key. It holds no selection itself: a row
 * changes only when the caller passes a new map.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SelectItem } from './SelectItem';

export type MultiselectOption = {
  key: string;
  /** The text shown. */
  value: string;
};

type MultiselectGroupProps = {
  options: readonly MultiselectOption[];
  /** By the options' keys. The caller keeps it. */
  selectedMap: Readonly<Record<string, boolean>>;
  onSelectOption: (key: string) => void;
  /**
   * Lines go between rows only: of three options the first two get one, a single option none.
   */
  showDivider?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function MultiselectGroup({
  options,
  selectedMap,
  onSelectOption,
  showDivider = false,
  style,
}: MultiselectGroupProps) {
  // Without options the styled wrapper is left out too, so its margins take no room.
  if (!options.length) return null;
  return (
    <View style={style}>
      {options.map(({ key, value }, index) => (
        <SelectItem
          key={key}
          itemKey={key}
          description={value}
          selected={Boolean(selectedMap[key])}
          showDivider={showDivider && index < options.length - 1}
          onPress={onSelectOption}
        />
      ))}
    </View>
  );
}

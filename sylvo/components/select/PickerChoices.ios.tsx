/*
 * Offers the choices in the platform's native picker and passes on the chosen value alone.
 */
import { Picker } from '@react-native-picker/picker';
import { textLevels } from '@/sylvo/components/text/textStyles';
import { useColors } from '@/sylvo/components/theme/theme';
import type { PickerChoicesProps } from './PickerChoices.types';

/** The phone's own wheel. */
export function PickerChoices<Value extends string | number>({
  items,
  value,
  onValueChange,
}: PickerChoicesProps<Value>) {
  const { contentDefault } = useColors();
  // Rows are keyed by their value here, not by item.key, so no two items may share a value.
  return (
    <Picker
      selectedValue={value}
      onValueChange={chosen => onValueChange(chosen)}
      itemStyle={[textLevels.large, { color: contentDefault }]}
    >
      {items.map(item => (
        <Picker.Item key={item.value} label={item.label} value={item.value} />
      ))}
    </Picker>
  );
}

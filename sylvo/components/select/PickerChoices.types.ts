/**
 * Describes the items, current choice and callback that the pickers share.
 */
export type PickerItem<Value> = { key: string | number; label: string; value: Value };

export type PickerChoicesProps<Value> = {
  items: readonly PickerItem<Value>[];
  value?: Value;
  onValueChange: (value: Value) => void;
};

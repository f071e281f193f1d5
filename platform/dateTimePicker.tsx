/*
 * Wraps the community date picker in two forms: a spinner that is drawn as part of the page, and
 * an Android dialog that is opened by a call and answers through `onAnswer`.
 */
import Picker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { DateTimeSpinnerProps, OpenDateTimeDialog } from './dateTimePicker.types';

export function DateTimeSpinner({
  value,
  minimum,
  onChange,
  background = 'light',
  testID,
}: DateTimeSpinnerProps) {
  return (
    <Picker
      mode="datetime"
      display="spinner"
      value={value}
      minimumDate={minimum}
      onValueChange={(_event, picked) => onChange(picked)}
      themeVariant={background}
      testID={testID}
    />
  );
}

export const openDateTimeDialog: OpenDateTimeDialog = ({ step, value, minimum, onAnswer }) => {
  // Shared by `answer` and the returned function. Whichever comes first clears it, so there is at
  // most one answer.
  let isOpen = true;
  function answer(picked?: Date) {
    if (!isOpen) return;
    isOpen = false;
    onAnswer(picked);
  }
  DateTimePickerAndroid.open({
    mode: step,
    value,
    minimumDate: minimum,
    onValueChange: (_event, picked) => answer(picked),
    onDismiss: () => answer(),
  });
  return () => {
    if (!isOpen) return;
    // Cleared before the dialog goes, so a dismissal reported because of it gives no answer.
    isOpen = false;
    DateTimePickerAndroid.dismiss(step);
  };
};

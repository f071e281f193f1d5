/*
 * Stands in for both phone pickers in a browser and in tests. Whatever is on the screen is also
 * held in `dateTimePickerScript.shown`, and `pick` and `dismiss` act on that one. The spinner
 * enters itself there by an effect, a dialog when it is opened. A dialog's answer from the page
 * and one from the script take the same path, through the `onAnswer` of its `ShownPicker`.
 */
import dayjs from 'dayjs';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { openAlertDialog } from './alertDialog';
import type { DateTimeSpinnerProps, OpenDateTimeDialog } from './dateTimePicker.types';

type ShownPicker = {
  kind: 'spinner' | 'date' | 'time';
  value: Date;
  minimum?: Date;
  onAnswer: (picked: Date | undefined) => void;
};

export const dateTimePickerScript = {
  /** What is on the screen: iOS' spinner, or one of Android's two dialogs. */
  shown: undefined as ShownPicker | undefined,

  /** Picks a date and time, of which a dialog takes its part. */
  pick(value: Date) {
    shownPicker().onAnswer(value);
  },

  /** Leaves the dialog without a choice. */
  dismiss() {
    const { kind, onAnswer } = shownPicker();
    if (kind === 'spinner') throw new Error('The spinner is part of the page and cannot be dismissed.');
    onAnswer(undefined);
  },
};

/**
 * Throws when nothing is shown, so a test that picks too early or too late fails at that spot.
 */
function shownPicker(): ShownPicker {
  if (!dateTimePickerScript.shown) throw new Error('Nothing asks for a date.');
  return dateTimePickerScript.shown;
}

/** Browsers have one field for both, in place of the wheels. */
export function DateTimeSpinner({ value, minimum, onChange, testID }: DateTimeSpinnerProps) {
  // Calls the latest `onChange` without making it a dependency, so a handler that is new with each
  // render does not run the effect again.
  const answer = useEffectEvent((picked?: Date) => picked && onChange(picked));
  useEffect(() => {
    const shown: ShownPicker = { kind: 'spinner', value, minimum, onAnswer: picked => answer(picked) };
    dateTimePickerScript.shown = shown;
    return () => {
      // Another picker may have taken the place since, and must not be cleared by the one that
      // leaves.
      if (dateTimePickerScript.shown === shown) dateTimePickerScript.shown = undefined;
    };
  }, [value, minimum]);

  return (
    <View testID={testID} style={{ alignItems: 'center', padding: 16 }}>
      <input
        type="datetime-local"
        aria-label="Date and time"
        value={dayjs(value).format(formats.spinner)}
        min={minimum && dayjs(minimum).format(formats.spinner)}
        onChange={({ target }) => target.value && onChange(new Date(target.value))}
        style={{ padding: 8, font: 'inherit' }}
      />
    </View>
  );
}

export const openDateTimeDialog: OpenDateTimeDialog = ({ step, value, minimum, onAnswer }) => {
  const shown: ShownPicker = {
    kind: step,
    value,
    minimum,
    onAnswer(picked) {
      // Closing comes first, so the handler can open the next dialog, such as the time after the
      // date, and that one stays in `shown`.
      close();
      onAnswer(picked);
    },
  };
  dateTimePickerScript.shown = shown;
  const closeDialog = showDialog(shown);

  function close() {
    if (dateTimePickerScript.shown === shown) dateTimePickerScript.shown = undefined;
    // Undefined in tests, where no dialog was drawn.
    closeDialog?.();
  }
  // Given out as it is, without the answer, so taking the dialog away stays silent.
  return close;
};

function showDialog({ kind, value, minimum, onAnswer }: ShownPicker) {
  // Tests have no page to show it on.
  if (typeof document === 'undefined') return undefined;
  const field = document.createElement('input');
  // The two kinds of dialog are also the names of the browser's input types.
  field.type = kind;
  field.ariaLabel = kind;
  field.value = dayjs(value).format(formats[kind]);
  // Android as well compares the day alone.
  if (kind === 'date' && minimum) field.min = dayjs(minimum).format(formats.date);
  // A date alone would be read as UTC and could fall on the day before; with a time added it is
  // local, so "2026-05-02" gives midnight of 2 May here. For a time such as "18:30" the day is
  // mere filling, as only the step's part counts.
  const picked = () => new Date(kind === 'date' ? `${field.value}T00:00` : `2000-01-01T${field.value}`);
  return openAlertDialog({
    title: kind === 'date' ? 'Select date' : 'Select time',
    field,
    buttons: [
      { text: 'Cancel', style: 'cancel', onPress: () => onAnswer(undefined) },
      { text: 'OK', onPress: () => onAnswer(field.value ? picked() : undefined) },
    ],
    // `openAlertDialog` only reports the press. The button's own handler answers, and that closes
    // the dialog.
    onPress: button => button.onPress?.(),
    onDismiss: () => onAnswer(undefined),
  });
}

/**
 * The forms that the browser's fields take and give. 2 May 2026, 18:30 becomes "2026-05-02T18:30",
 * "2026-05-02" or "18:30".
 */
const formats = { spinner: 'YYYY-MM-DDTHH:mm', date: 'YYYY-MM-DD', time: 'HH:mm' };

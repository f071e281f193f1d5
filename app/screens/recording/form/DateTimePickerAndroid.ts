import { useEffect, useEffectEvent, useState } from 'react';
import { openDateTimeDialog } from '@/platform/dateTimePicker';

type DateTimePickerAndroidProps = {
  /** Where the dialogs begin. Read once, like the minimum. */
  dateTime: Date;
  minimumDateTime: Date;
  /** Called once. A dialog that is left without a choice changes nothing of its part. */
  onChange: (dateTime: Date) => void;
};

/** Asks for the day, then for the time of day, for as long as it is part of the page. */
export function DateTimePickerAndroid({ dateTime, minimumDateTime, onChange }: DateTimePickerAndroidProps) {
  const [opening] = useState({ value: dateTime, minimum: minimumDateTime });
  const report = useEffectEvent(onChange);

  useEffect(() => {
    const { value, minimum } = opening;
    let close = openDateTimeDialog({
      step: 'date',
      value,
      minimum,
      onAnswer: day => (day ? askForTime(withDay(value, day)) : report(value)),
    });
    function askForTime(start: Date) {
      close = openDateTimeDialog({
        step: 'time',
        value: start,
        minimum,
        onAnswer: time => report(time ? latest(withTime(start, time), minimum) : start),
      });
    }
    return () => close();
  }, [opening]);

  return null;
}

function withDay(dateTime: Date, day: Date): Date {
  const changed = new Date(dateTime);
  // All three at once: on the way from 30 April to 31 May there is no 31 April.
  changed.setFullYear(day.getFullYear(), day.getMonth(), day.getDate());
  return changed;
}

function withTime(dateTime: Date, time: Date): Date {
  const changed = new Date(dateTime);
  changed.setHours(time.getHours(), time.getMinutes(), time.getSeconds());
  return changed;
}

const latest = (a: Date, b: Date) => (a < b ? b : a);

/*
 * Tries out the date and time pickers of both platforms on one shared value. The spinner changes
 * it directly, the two dialogs through ask, and the text beside the buttons shows the result.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { DateTimeSpinner, openDateTimeDialog } from '@/platform/dateTimePicker';
import Button from '@/sylvo/components/button/Button.component';
import Text from '@/sylvo/components/text/Text.component';
import { useEnvironment } from '@/sylvo/components/theme/theme';
import { Sample } from '@/sylvo/gallery/Sample';

export function DateTimeSection() {
  const [value, setValue] = useState(() => new Date());
  const background = useEnvironment();

  const ask = (step: 'date' | 'time') =>
    openDateTimeDialog({
      step,
      value,
      // An answer without a date keeps the value that was there when the dialog was opened.
      onAnswer: picked => setValue(picked ?? value),
    });

  return (
    <>
      <Sample label="iOS: part of the page">
        <DateTimeSpinner value={value} onChange={setValue} background={background} />
      </Sample>
      <Sample label="Android: two dialogs" isRow>
        <Button isBlock={false} text="Date" onPress={() => ask('date')} />
        <Button isBlock={false} text="Time" onPress={() => ask('time')} />
        <Text>{dayjs(value).format('MMM D, YYYY   h:mm A')}</Text>
      </Sample>
    </>
  );
}

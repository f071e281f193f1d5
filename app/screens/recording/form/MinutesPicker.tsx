import { useState } from 'react';
import { View } from 'react-native';
import { useI18n } from '@/app/i18n/useI18n';
import { os } from '@/platform/os';
import SelectPicker from '@/sylvo/components/select/SelectPicker.component';
import SingleSelect from '@/sylvo/components/select/SingleSelect.component';

type MinutesPickerProps = {
  lengthInMinutes: number;
  optionsInMinutes: readonly number[];
  onLengthChange: (minutes: number) => void;
};

export function MinutesPicker({ lengthInMinutes, optionsInMinutes, onLengthChange }: MinutesPickerProps) {
  const [isOpen, setIsOpen] = useState(false);
  const { length, minutes } = useI18n({
    length: 'recordingCrud.recordingLength.length',
    minutes: 'recordingCrud.recordingLength.minutes',
  });

  function choose(value: number) {
    onLengthChange(value);
    // iOS has a wheel, which reports every position on the way.
    if (os.name !== 'ios') setIsOpen(false);
  }

  return (
    <View testID="recording-length-minutes-picker" style={{ width: '50%' }}>
      <SingleSelect
        accessibilityLabel={length}
        value={`${lengthInMinutes} ${minutes}`}
        onPress={() => setIsOpen(true)}
      />
      <SelectPicker
        isVisible={isOpen}
        items={optionsInMinutes.map(value => ({
          key: String(value),
          label: `${value} ${minutes}`,
          value,
        }))}
        value={lengthInMinutes}
        onValueChange={choose}
        onDismiss={() => setIsOpen(false)}
      />
    </View>
  );
}

import { useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { useI18n } from '@/app/i18n/useI18n';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { useColors } from '@/sylvo/components/theme/theme';

type NameFieldProps = { name: string; onSetName: (name: string) => void; testID?: string };

/** The recording's title. It keeps its own text: a form that renames the recording gives it another key. */
export function NameField({ name, onSetName, testID }: NameFieldProps) {
  const { baseBlack, bgLevel0, contentSubtle } = useColors();
  const { title } = useI18n({ title: 'recordingCrud.nameSectionHeader' });
  // The form ignores an empty name and would keep the last letter.
  const [nameWhenEmpty] = useState(name);
  return (
    <TextInput
      accessibilityLabel={title}
      testID={testID}
      multiline
      submitBehavior="blurAndSubmit"
      returnKeyType="done"
      maxLength={100}
      defaultValue={nameWhenEmpty}
      placeholder={nameWhenEmpty}
      placeholderTextColor={contentSubtle}
      onChangeText={text => onSetName(text || nameWhenEmpty)}
      style={[styles.field, { color: baseBlack, backgroundColor: bgLevel0 }]}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    width: '100%',
    minHeight: 50,
    paddingVertical: SylvoSpace.threeQuarter,
    paddingHorizontal: SylvoSpace.one,
    fontSize: 17,
  },
});

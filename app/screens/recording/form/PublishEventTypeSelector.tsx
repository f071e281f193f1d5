/*
 * Offers practice and game as two pills and marks the one that matches the given type. A press
 * only goes out through onSelectType, and the mark moves when the new type comes back as a prop.
 */
import { StyleSheet, View } from 'react-native';
import { SingleSelectGroup, SingleSelectGroupType } from '@/app/components/singleSelect/SingleSelectGroup';
import { useI18n } from '@/app/i18n/useI18n';
import { PublishEventType } from '@/app/state/records/PublishEvent';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';

type PublishEventTypeSelectorProps = {
  publishEventType: PublishEventType;
  onSelectType: (type: PublishEventType) => void;
  testID?: string;
};

export function PublishEventTypeSelector({
  publishEventType,
  onSelectType,
  testID = 'publishEventTypeTestID',
}: PublishEventTypeSelectorProps) {
  const texts = useI18n({ practice: 'recordingCrud.practice', game: 'recordingCrud.game' });
  const options = [
    { key: 'Practice', value: texts.practice, testID: 'practice-button' },
    { key: 'Game', value: texts.game, testID: 'game-button' },
  ] as const;
  // The keys are names of PublishEventType members, which turns an option into its type both here
  // and when a press is reported. They have to change along with those names.
  const selectedOption = options.find(({ key }) => PublishEventType[key] === publishEventType);
  // Any other type has no pill that could be marked, so the whole selector stays away.
  if (!selectedOption) return null;
  return (
    <View testID={testID} style={styles.block}>
      <SingleSelectGroup
        type={SingleSelectGroupType.Pill}
        options={options}
        selectedOption={selectedOption}
        onSelectOption={key => onSelectType(PublishEventType[key])}
      />
    </View>
  );
}

const styles = StyleSheet.create({ block: { width: '100%', padding: SylvoSpace.one } });

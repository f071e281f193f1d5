import { StyleSheet } from 'react-native';
import { OstrelI18n, type TextKey } from '@/app/i18n/OstrelI18n';
import type { PublishEventType } from '@/app/state/records/PublishEvent';
import Button from '@/sylvo/components/button/Button.component';

type TypeName = keyof typeof PublishEventType;

type DeleteRecordingButtonProps = {
  connectedToLocalDevice: boolean;
  startDateTime: Date;
  publishEventType: PublishEventType;
  hasStarted: (start: Date) => boolean;
  getPublishEventTypeString: (type: PublishEventType) => TypeName | undefined;
  enableDeleteScheduleEntrySheet: () => void;
};

const texts = {
  Game: 'recordings.deleteGame',
  Practice: 'recordings.deletePractice',
  Unknown: 'recordings.deleteUnknown',
} as const satisfies Record<TypeName, TextKey>;

/** Only a recording that has not started can be deleted, and only over the cloud. */
export function DeleteRecordingButton({
  connectedToLocalDevice,
  startDateTime,
  publishEventType,
  hasStarted,
  getPublishEventTypeString,
  enableDeleteScheduleEntrySheet,
}: DeleteRecordingButtonProps) {
  if (connectedToLocalDevice || hasStarted(startDateTime)) return null;
  const typeName = getPublishEventTypeString(publishEventType);
  return (
    <Button
      testID="delete-recording"
      buttonStyle="minimal"
      buttonType="destroy"
      text={OstrelI18n.t(typeName ? texts[typeName] : 'recordings.deleteOther')}
      onPress={() => enableDeleteScheduleEntrySheet()}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({ button: { marginBottom: 50 } });

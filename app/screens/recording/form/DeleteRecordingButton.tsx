import { StyleSheet } from 'react-native';
import { useI18n } from '@/app/i18n/useI18n';
import type { PublishEventType } from '@/app/state/records/PublishEvent';
import Button from '@/sylvo/components/button/Button.component';

type DeleteRecordingButtonProps = {
  connectedToLocalDevice: boolean;
  startDateTime: Date;
  publishEventType: PublishEventType;
  hasStarted: (start: Date) => boolean;
  getPublishEventTypeString: (type: PublishEventType) => string | undefined;
  enableDeleteScheduleEntrySheet: () => void;
};

/** Only a recording that has not started can be deleted, and only over the cloud. */
export function DeleteRecordingButton({
  connectedToLocalDevice,
  startDateTime,
  publishEventType,
  hasStarted,
  getPublishEventTypeString,
  enableDeleteScheduleEntrySheet,
}: DeleteRecordingButtonProps) {
  const texts = useI18n({
    deleteText: 'recordingCrud.deleteEventButton',
    recording: 'recordingCrud.recording',
  });
  if (connectedToLocalDevice || hasStarted(startDateTime)) return null;
  const typeName = getPublishEventTypeString(publishEventType) ?? '';
  return (
    <Button
      testID="delete-recording"
      buttonStyle="minimal"
      buttonType="destroy"
      text={`${texts.deleteText} ${typeName} ${texts.recording}`}
      onPress={() => enableDeleteScheduleEntrySheet()}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({ button: { marginBottom: 50 } });

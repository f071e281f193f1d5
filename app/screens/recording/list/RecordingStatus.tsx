import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { type PublishEvent, PublishEventStatus } from '@/app/state/records/PublishEvent';
import { getPrettyRecordingTime } from '@/app/state/rules/publishEventTexts';
import Text, { type TextColor } from '@/sylvo/components/text/Text.component';

const { t } = OstrelI18n;

type RecordingStatusProps = {
  publishEvent: PublishEvent;
  /** The camera records it now. */
  isRecording: boolean;
};

/** When a recording is, and afterwards what became of it. */
export function RecordingStatus({ publishEvent, isRecording }: RecordingStatusProps) {
  return (
    <Text
      testID="publish-event-details"
      level="micro"
      numberOfLines={1}
      color={colors[publishEvent.status ?? PublishEventStatus.Unknown] ?? 'subtle'}
    >
      {describe(publishEvent, isRecording)}
    </Text>
  );
}

function describe(
  { status, startTime, stopTime, percentUploaded }: PublishEvent,
  isRecording: boolean,
): string {
  switch (status) {
    case PublishEventStatus.Scheduled:
    case PublishEventStatus.Recording:
      return getPrettyRecordingTime(startTime, stopTime, isRecording);
    case PublishEventStatus.Recorded:
      return t('recordingCrud.notUploaded');
    case PublishEventStatus.Uploading: {
      const uploading = t('recordingCrud.uploading');
      if (!percentUploaded) return uploading;
      return `${uploading} ${Math.floor(percentUploaded)}${t('recordingCrud.percentSign')}`;
    }
    case PublishEventStatus.Uploaded:
      return t('recordingCrud.uploaded');
    case PublishEventStatus.Failed:
      return t('recordingCrud.failed');
    default:
      return t('recordingCrud.unknown');
  }
}

const colors: Partial<Record<PublishEventStatus, TextColor>> = {
  [PublishEventStatus.Recorded]: 'warning',
  [PublishEventStatus.Failed]: 'critical',
};

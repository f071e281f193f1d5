/*
 * Draws two blocks, one for a calibrated camera and one for a camera that must be calibrated
 * first. Neither keeps state or reads the store: flags and handlers come in as props, and a press
 * goes straight back out through them. Both put the recording headline in place of their own and
 * lock the calibration while isRecording is true.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { AppStyles } from '@/app/components/AppStyles';
import { useI18n } from '@/app/i18n/useI18n';
import Button from '@/sylvo/components/button/Button.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Subhead from '@/sylvo/components/text/Subhead.component';
import Text from '@/sylvo/components/text/Text.component';

// What the record tab offers while nothing is planned.

type ReadyToRecordBlockProps = {
  /** It isn't known yet for whom the user may record. */
  isLoading: boolean;
  /** The camera records what the cloud hasn't heard of. A calibration would spoil that. */
  isRecording: boolean;
  onStart: () => void;
  onRecalibrate: () => void;
};
/**
 * Picked from the other block's props, so that isRecording keeps one type and one meaning in both.
 */
type CalibrateBlockProps = Pick<ReadyToRecordBlockProps, 'isRecording'> & { onCalibrate: () => void };

/**
 * The two flags lock different buttons. isLoading disables the start and lets it spin, while
 * isRecording disables the recalibration and changes the headline but leaves the start as it is.
 */
export function ReadyToRecordBlock({
  isLoading,
  isRecording,
  onStart,
  onRecalibrate,
}: ReadyToRecordBlockProps) {
  const texts = useI18n({
    header: 'tabbedInstallation.record.readyToRecord.header',
    recording: 'cameraStatus.toolbar.recording',
    message: 'tabbedInstallation.record.readyToRecord.message',
    start: 'tabbedInstallation.record.readyToRecord.primaryAction',
    recalibrate: 'tabbedInstallation.record.readyToRecord.secondaryAction',
  });
  return (
    <ScrollView
      testID="record-tab-calibrated"
      contentContainerStyle={[AppStyles.readableWidth, styles.block]}
    >
      <Subhead level="small" alignment="center">
        {isRecording ? texts.recording : texts.header}
      </Subhead>
      <Text level="small" isTight alignment="center">
        {texts.message}
      </Text>
      <Button
        isBlock
        size="small"
        testID="start-recording-button"
        text={texts.start}
        status={isLoading ? 'spinning' : undefined}
        isDisabled={isLoading}
        staysReadable
        onPress={onStart}
      />
      <Button
        isBlock
        size="small"
        buttonType="subtle"
        testID="recalibrate-button"
        text={texts.recalibrate}
        isDisabled={isRecording}
        onPress={onRecalibrate}
      />
    </ScrollView>
  );
}

/**
 * While the camera records, the message goes away along with the header, which leaves the
 * recording headline above a disabled button. ReadyToRecordBlock keeps its message in that case.
 */
export function CalibrateBlock({ isRecording, onCalibrate }: CalibrateBlockProps) {
  const texts = useI18n({
    header: 'tabbedInstallation.record.needToCalibrate.header',
    recording: 'cameraStatus.toolbar.recording',
    message: 'tabbedInstallation.record.needToCalibrate.message',
    action: 'tabbedInstallation.record.needToCalibrate.action',
  });
  return (
    <ScrollView
      testID="record-tab-need-calibration"
      contentContainerStyle={[AppStyles.readableWidth, styles.block]}
    >
      <Subhead alignment="center">{isRecording ? texts.recording : texts.header}</Subhead>
      {!isRecording && (
        <Text level="small" alignment="center">
          {texts.message}
        </Text>
      )}
      <Button
        isBlock
        testID="record-tab-calibration-button"
        text={texts.action}
        isDisabled={isRecording}
        onPress={onCalibrate}
      />
    </ScrollView>
  );
}

/**
 * flexGrow lets short content fill the scroll view, so that justifyContent can centre it. Content
 * taller than the screen still grows beyond it and scrolls.
 */
const styles = StyleSheet.create({
  block: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: SylvoSpace.threeQuarter,
    paddingHorizontal: SylvoSpace.one,
  },
});

/*
 * Shows a button row that opens the page for adjusting the angles, and below it a line with the
 * names of the streams that are set to be recorded. It only reads the streams, so a change made on
 * that page shows once the caller passes new ones.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useI18n } from '@/app/i18n/useI18n';
import { openRoute } from '@/app/state/navigation/openRoute';
import { SlideFromRightModalRoutes } from '@/app/state/navigation/routes';
import type { RecordingStream } from '@/app/state/records/RecordingStream';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { PressableRow } from './PressableRow';
import { RowTexts } from './RowTexts';

/** The angles that will be recorded, and the way to change them. */
export function RecordingAngleListItem({
  recordingStreams = [],
}: {
  recordingStreams?: readonly RecordingStream[];
}) {
  const navigation = useNavigation();
  const texts = useI18n({
    adjust: 'recordingCrud.adjustRecordingAngles',
    currentlyRecording: 'recordingCrud.currentlyRecording',
  });
  // Keeps the order of the streams. With Wide on, Tight off and Bench on, the line ends in "Wide,
  // Bench". With none on, nothing follows the colon.
  const recorded = recordingStreams.filter(({ shouldRecord }) => shouldRecord).map(({ name }) => name);
  return (
    <>
      <PressableRow
        testID="adjust-recording-angles-button"
        onPress={() => openRoute(navigation, SlideFromRightModalRoutes.ADJUST_RECORDING_ANGLES)}
      >
        <RowTexts title={texts.adjust} />
      </PressableRow>
      <Text level="small" color="subtle" style={styles.recorded}>
        {`${texts.currentlyRecording}: ${recorded.join(', ')}`}
      </Text>
    </>
  );
}

/**
 * The line lies outside the pressable row, so it needs a side margin equal to that row's padding
 * to line up with its title.
 */
const styles = StyleSheet.create({
  recorded: { marginTop: SylvoSpace.half, marginHorizontal: SylvoSpace.one },
});

/*
 * Lets the user choose which camera streams are recorded, in a tactical and a static group. The
 * choice lives with the parent: a press travels from a checkbox up to toggle(), which works out
 * the new list, refuses it with a toast if too few or too many streams would be recorded, and
 * otherwise logs it and hands it to onUpdate. New ticks appear once the parent passes the changed
 * list back.
 */
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/app/components/Toast';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import type { RecordingStream } from '@/app/state/records/RecordingStream';
import { isTacticalStream } from '@/app/state/rules/recordedStreams';
import { restreamsAreSameStream } from '@/app/state/rules/restreams';
import Checkbox from '@/sylvo/components/checkbox/Checkbox.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { useColors } from '@/sylvo/components/theme/theme';
import { SectionHeader } from './SectionHeader';

/**
 * The limit includes this number: a fourth stream is accepted, a fifth refused.
 */
const MOST_RECORDED = 4;

type AdjustCameraAngleListProps = {
  recordingStreams: readonly RecordingStream[];
  /** Gets the whole list after an accepted change. */
  onUpdate: (streams: RecordingStream[]) => void;
};

export function AdjustCameraAngleList({ recordingStreams, onUpdate }: AdjustCameraAngleListProps) {
  const texts = useI18n({
    explanation: 'recordingCrud.whichAnglesSubtitle',
    tacticalTitle: 'recordingCrud.tacticalAngleTitle',
    tacticalDescription: 'recordingCrud.tacticalAngleDescription',
    staticTitle: 'recordingCrud.staticAngleTitle',
    staticDescription: 'recordingCrud.staticAngleDescription',
  });
  // The groups are for display only. Every stream falls into exactly one of them, and a group
  // without streams shows no header either.
  const tacticalStreams = recordingStreams.filter(({ streamType }) => isTacticalStream(streamType));
  const staticStreams = recordingStreams.filter(({ streamType }) => !isTacticalStream(streamType));

  // Works on the whole list rather than on the pressed group, because the limits count tactical
  // and static streams together.
  function toggle(pressed: RecordingStream) {
    // Copies each stream, so the parent's objects stay as they are and a refused change leaves no
    // trace.
    const streams = recordingStreams.map(stream => ({
      ...stream,
      shouldRecord: restreamsAreSameStream(stream, pressed) ? !stream.shouldRecord : stream.shouldRecord,
    }));
    // Counts after the change. With four recorded, switching on another gives five and is refused;
    // with one recorded, switching it off gives zero and is refused as well.
    const recorded = streams.filter(({ shouldRecord }) => shouldRecord);
    if (recorded.length === 0) return refuse('recordingCrud.minimumRecordingAngles');
    if (recorded.length > MOST_RECORDED) return refuse('recordingCrud.maximumRecordingAngles');
    logEvent(Func.Changed, Op.RecordingStreams, {
      streams: recorded.map(({ streamType, cameraId }) => `(${streamType}:${cameraId})`).join(', '),
    });
    // Passes on the streams that aren't recorded too, in their original order.
    onUpdate(streams);
  }

  return (
    <>
      <Text style={styles.explanation}>{texts.explanation}</Text>
      {tacticalStreams.length > 0 && (
        <>
          <AdjustCameraAngleListHeader title={texts.tacticalTitle} description={texts.tacticalDescription} />
          <AdjustCameraAngleListItems streams={tacticalStreams} onToggle={toggle} />
        </>
      )}
      {staticStreams.length > 0 && (
        <>
          <AdjustCameraAngleListHeader title={texts.staticTitle} description={texts.staticDescription} />
          <AdjustCameraAngleListItems streams={staticStreams} onToggle={toggle} />
        </>
      )}
    </>
  );
}

/**
 * Returns nothing; toggle() uses it in a return statement to stop before logging and onUpdate. The
 * text is looked up on the spot because hooks aren't available here.
 */
function refuse(reason: 'recordingCrud.minimumRecordingAngles' | 'recordingCrud.maximumRecordingAngles') {
  Toast.show({ text: OstrelI18n.t(reason), position: 'bottom', mode: 'critical' });
}

function AdjustCameraAngleListHeader({ title, description }: { title: string; description: string }) {
  return (
    <>
      <SectionHeader title={title} />
      <Text level="small" style={styles.description}>
        {description}
      </Text>
    </>
  );
}

type AdjustCameraAngleListItemsProps = {
  streams: readonly RecordingStream[];
  onToggle: (stream: RecordingStream) => void;
};

function AdjustCameraAngleListItems({ streams, onToggle }: AdjustCameraAngleListItemsProps) {
  return streams.map(stream => (
    <WrappedCheckbox
      key={`${stream.streamType}-${stream.cameraId}`}
      recordingStream={stream}
      onPress={onToggle}
    />
  ));
}

type WrappedCheckboxProps = {
  recordingStream: RecordingStream;
  onPress: (stream: RecordingStream) => void;
};

/**
 * Keeps no state of its own: the tick follows shouldRecord. A required stream has its checkbox
 * disabled, a rule that toggle() itself doesn't check.
 */
function WrappedCheckbox({ recordingStream, onPress }: WrappedCheckboxProps) {
  const { bgLevel0, bgLevel0Accent } = useColors();
  const { cameraId, isRequired, name, shouldRecord, streamType } = recordingStream;
  return (
    <View style={[styles.row, { backgroundColor: bgLevel0, borderBottomColor: bgLevel0Accent }]}>
      <Checkbox
        testID={name}
        value={`${streamType}-${cameraId}`}
        label={name}
        isChecked={shouldRecord}
        isDisabled={isRequired}
        onPress={() => onPress(recordingStream)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  explanation: { padding: SylvoSpace.one },
  description: { marginHorizontal: SylvoSpace.one, marginBottom: SylvoSpace.half },
  row: { paddingHorizontal: SylvoSpace.one, borderBottomWidth: 1 },
});

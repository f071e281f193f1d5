import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { SingleSelectGroup, SingleSelectGroupType } from '@/app/components/singleSelect/SingleSelectGroup';
import { setRecordingStreamsOnEditRecording, setRecordingStreamsOnNewRecording } from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import type { RecordingStream } from '@/app/state/records/RecordingStream';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { SectionHeader } from './SectionHeader';

/** Which of the recorded angles is livestreamed. Goes straight into the open form. */
export function LiveStreamAngleGroup({ recordingStreams }: { recordingStreams: readonly RecordingStream[] }) {
  const dispatch = useAppDispatch();
  const editedKey = useAppSelector(state => state.editRecording.publishEventKey);
  const installationId = useAppSelector(getCurrentInstallationId);
  const { title } = useI18n({ title: 'recordingCrud.whichAngleToLivestream' });

  const current = recordingStreams.find(({ shouldRestream }) => shouldRestream);
  if (!current) return null;

  function livestream(key: string) {
    const chosen = recordingStreams.find(stream => keyOf(stream) === key);
    if (!chosen) return;
    const streams = recordingStreams.map(stream => ({ ...stream, shouldRestream: keyOf(stream) === key }));
    dispatch(
      editedKey ? setRecordingStreamsOnEditRecording(streams) : setRecordingStreamsOnNewRecording(streams),
    );
    logEvent(Func.Changed, Op.LivestreamStream, {
      stream: `(${chosen.streamType}:${chosen.cameraId})`,
      publishEvent: editedKey,
      installationId,
    });
  }

  return (
    <>
      <SectionHeader title={title} />
      <SingleSelectGroup
        type={SingleSelectGroupType.Radio}
        options={recordingStreams
          .filter(({ shouldRecord }) => shouldRecord)
          .map(stream => ({ key: keyOf(stream), value: stream.name }))}
        selectedOption={{ key: keyOf(current) }}
        onSelectOption={livestream}
      />
    </>
  );
}

const keyOf = ({ streamType, cameraId }: RecordingStream) => `${streamType}-${cameraId}`;

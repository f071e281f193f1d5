import { isDeepEqual } from '@/app/state/isDeepEqual';
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import type { RecordingStream } from '@/app/state/records/RecordingStream';
import { settleRestream } from '@/app/state/rules/settleRestream';
import { type EditRecordingState, readPublishEvent } from '@/app/state/slices/editRecording';
import type { RecordingNow } from './findRecordingNow';
import { markAngles } from './markAngles';

/**
 * The form as it would be if it were opened now, with what its user has changed. What others have changed meanwhile
 * stays so, unless the user has changed the same. `openedAt` is the camera that made the recording then.
 */
export function refreshForm(
  form: EditRecordingState,
  { recording, installationId }: RecordingNow,
  openedAt: string | null,
): EditRecordingState {
  const { openedRecording, recordingStreams } = form;
  if (!openedRecording) return form;
  const refreshed = keepChanges(form, readPublishEvent(openedRecording), readPublishEvent(recording));
  if (form.isStartChosen) refreshed.startDateTime = form.startDateTime;
  if (form.installationId === openedAt && installationId !== openedAt) {
    // Others have moved it, and the form only knows the angles of the former camera.
    return { ...refreshed, installationId, recordingStreams: [] };
  }
  return { ...refreshed, recordingStreams: refreshAngles(recordingStreams, openedRecording, recording) };
}

function keepChanges<Fields extends object>(
  form: Fields,
  opened: Partial<Fields>,
  current: Partial<Fields>,
): Fields {
  const refreshed = { ...form };
  for (const field in current) {
    if (isDeepEqual(form[field], opened[field])) Object.assign(refreshed, { [field]: current[field] });
  }
  return refreshed;
}

/** Which angles are recorded is one choice, and which one is livestreamed another. */
function refreshAngles(
  angles: RecordingStream[],
  opened: PublishEvent,
  recording: PublishEvent,
): RecordingStream[] {
  const before = settleRestream(markAngles(angles, opened));
  const current = markAngles(angles, recording);
  const isLeftAlone = (mark: 'shouldRecord' | 'shouldRestream') =>
    angles.every((angle, index) => angle[mark] === before[index]?.[mark]);
  const recorded = isLeftAlone('shouldRecord') ? current : angles;
  // Others may have ended the livestream that the user wants to go on, on the same angle.
  const hasLivestreamed = current.some(({ shouldRestream }) => shouldRestream);
  const livestreamed = hasLivestreamed && isLeftAlone('shouldRestream') ? current : angles;
  return settleRestream(
    angles.map((angle, index) => ({
      ...angle,
      shouldRecord: recorded[index]?.shouldRecord ?? false,
      shouldRestream: livestreamed[index]?.shouldRestream ?? false,
    })),
  );
}

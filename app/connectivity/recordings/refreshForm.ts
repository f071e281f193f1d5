import type { PublishEvent } from '@/app/state/records/PublishEvent';
import type { RecordingStream } from '@/app/state/records/RecordingStream';
import { getStartDate, hasStarted } from '@/app/state/rules/publishEvents';
import { activeRestreamsForEvent } from '@/app/state/rules/restreams';
import { settleRestream } from '@/app/state/rules/settleRestream';
import { type EditRecordingState, readPublishEvent } from '@/app/state/slices/editRecording';
import type { RecordingNow } from './findRecordingNow';
import { getChangedFields } from './getChangedFields';
import { markAngles } from './markAngles';

/** The form as it would be if it were opened now, with what its user has changed. */
export function refreshForm(
  form: EditRecordingState,
  { recording, installationId }: RecordingNow,
): EditRecordingState {
  const changed: readonly string[] = getChangedFields(form);
  const current = Object.entries({ ...readPublishEvent(recording), installationId });
  const leftAlone = Object.fromEntries(current.filter(([field]) => !changed.includes(field)));
  const refreshed: EditRecordingState = { ...form, ...leftAlone };
  // An earlier attempt may have moved it, and once it has begun it can't go back.
  const isMoveTakenBack = form.installationId === form.openedInstallationId;
  if (isMoveTakenBack && hasStarted(getStartDate(recording))) refreshed.installationId = installationId;
  // The form only knows the angles of the camera that it shows.
  const hasAngles = refreshed.installationId === form.installationId;
  return {
    ...refreshed,
    recordingStreams: hasAngles ? refreshAngles(form.recordingStreams, recording, changed) : [],
  };
}

/** Which angles are recorded is one choice, and which one is livestreamed another. */
function refreshAngles(
  angles: RecordingStream[],
  recording: PublishEvent,
  changed: readonly string[],
): RecordingStream[] {
  const streams = changed.includes('shouldRecord')
    ? angles.filter(({ shouldRecord }) => shouldRecord)
    : recording.streams;
  // Others may have ended the livestream that the user wants to go on, on the same angle.
  const isChosen = changed.includes('shouldRestream') || activeRestreamsForEvent(recording).length === 0;
  const livestreamed = isChosen ? angles.find(({ shouldRestream }) => shouldRestream) : undefined;
  return settleRestream(markAngles(angles, { ...recording, streams }, livestreamed));
}

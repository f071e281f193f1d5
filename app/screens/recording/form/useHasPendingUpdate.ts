import { useState } from 'react';
import { restreamsAreSameStream } from '@/app/state/rules/restreams';
import type { EditRecordingState } from '@/app/state/slices/editRecording';

/** Whether the user has changed anything since the form was opened. */
export function useHasPendingUpdate(form: EditRecordingState, opening: EditRecordingState): boolean {
  // The angles arrive when the form is open already.
  const angle = form.recordingStreams.find(({ shouldRestream }) => shouldRestream);
  const [openingAngle, setOpeningAngle] = useState(angle);
  if (angle && !openingAngle) setOpeningAngle(angle);

  const isAngleChanged =
    form.recordingStreams.length > 0 &&
    openingAngle !== undefined &&
    !(angle && restreamsAreSameStream(angle, openingAngle));
  return (
    isAngleChanged ||
    areRecordedAnglesChanged(form) ||
    // Any start that was chosen counts, also the same one again.
    form.startDateTime !== opening.startDateTime ||
    form.installationId !== opening.installationId ||
    form.lengthInMinutes !== opening.lengthInMinutes ||
    form.publishEventName !== opening.publishEventName ||
    form.selectedLivestreamAccountId !== opening.selectedLivestreamAccountId
  );
}

function areRecordedAnglesChanged({ publishEventStreams, recordingStreams }: EditRecordingState): boolean {
  const own = publishEventStreams ?? [];
  const recorded = recordingStreams.filter(({ shouldRecord }) => shouldRecord);
  return (
    own.length !== recorded.length ||
    own.some(stream => !recorded.some(other => restreamsAreSameStream(stream, other)))
  );
}

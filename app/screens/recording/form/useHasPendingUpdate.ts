import { useState } from 'react';
import type { OpponentTeam } from '@/app/state/records/OpponentTeam';
import { restreamsAreSameStream } from '@/app/state/rules/restreams';
import type { EditRecordingState } from '@/app/state/slices/editRecording';

/** Whether the user has changed anything since the form was opened. */
export function useHasPendingUpdate(
  form: EditRecordingState,
  opening: EditRecordingState,
  canEditStart: boolean,
): boolean {
  const isMoved = form.installationId !== opening.installationId;
  // The angles arrive when the form is open already. Those of another camera come and go with it.
  const angle = form.recordingStreams.find(({ shouldRestream }) => shouldRestream);
  const [openingAngle, setOpeningAngle] = useState(angle);
  if (angle && !openingAngle && !isMoved) setOpeningAngle(angle);

  const isAngleChanged =
    form.recordingStreams.length > 0 &&
    openingAngle !== undefined &&
    !(angle && restreamsAreSameStream(angle, openingAngle));
  return (
    isAngleChanged ||
    areRecordedAnglesChanged(form) ||
    (canEditStart && form.isStartChosen) ||
    isMoved ||
    form.lengthInMinutes !== opening.lengthInMinutes ||
    form.publishEventName !== opening.publishEventName ||
    form.selectedLivestreamAccountId !== opening.selectedLivestreamAccountId ||
    keyOf(form.selectedOpponent) !== keyOf(opening.selectedOpponent)
  );
}

/** A stored recording calls a listed team by its school or by its own name, so only its id tells it from others. */
function keyOf(opponent: OpponentTeam | null): string {
  return opponent?.teamId || opponent?.teamName || '';
}

function areRecordedAnglesChanged({ publishEventStreams, recordingStreams }: EditRecordingState): boolean {
  const own = publishEventStreams ?? [];
  const recorded = recordingStreams.filter(({ shouldRecord }) => shouldRecord);
  return (
    own.length !== recorded.length ||
    own.some(stream => !recorded.some(other => restreamsAreSameStream(stream, other)))
  );
}

import type { OpponentTeam } from '@/app/state/records/OpponentTeam';
import { settleRestream } from '@/app/state/rules/settleRestream';
import {
  type EditedField,
  type EditRecordingState,
  readPublishEvent,
} from '@/app/state/slices/editRecording';
import { markAngles } from './markAngles';

/** What the user of a form has changed. Only that is saved; the rest stays as others have it by then. */
export function getChangedFields(form: EditRecordingState): EditedField[] {
  const { openedRecording, recordingStreams, selectedLivestreamAccountId, triedFields } = form;
  if (!openedRecording) return [];
  const opened = readPublishEvent(openedRecording);
  // The angles arrive when the form is open already, and others when the recording moves to another camera.
  const openedAngles = settleRestream(markAngles(recordingStreams, openedRecording));
  const isMarkChanged = (mark: 'shouldRecord' | 'shouldRestream') =>
    recordingStreams.some((angle, index) => angle[mark] !== openedAngles[index]?.[mark]);

  const changes: [EditedField, boolean][] = [
    ['installationId', form.installationId !== form.openedInstallationId],
    ['publishEventName', form.publishEventName !== opened.publishEventName],
    ['startDateTime', form.isStartChosen],
    ['lengthInMinutes', form.lengthInMinutes !== opened.lengthInMinutes],
    ['selectedOpponent', keyOf(form.selectedOpponent) !== keyOf(opened.selectedOpponent)],
    ['selectedLivestreamAccountId', selectedLivestreamAccountId !== opened.selectedLivestreamAccountId],
    ['shouldRecord', isMarkChanged('shouldRecord')],
    // Without a livestream the mark means nothing.
    ['shouldRestream', selectedLivestreamAccountId !== null && isMarkChanged('shouldRestream')],
  ];
  return changes.flatMap(([field, isChanged]) => (isChanged || triedFields.includes(field) ? field : []));
}

/** A stored recording calls a listed team by its school or by its own name, so only its id tells it from others. */
function keyOf(opponent: OpponentTeam | null): string {
  return opponent?.teamId || opponent?.teamName || '';
}

import { isUnanswered } from '@/app/services/api/errorTypes';
import { HttpError } from '@/app/services/api/HttpError';
import { PublishEventService } from '@/app/services/device/publishEvent/PublishEventService';
import type { AsyncAction } from '@/app/state/actions';
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import { getIsGame, isPastEvent } from '@/app/state/rules/publishEvents';
import { getInstallationIdFromState } from '@/app/state/selectors/currentInstallation';
import { getSortedInstallations } from '@/app/state/selectors/installations';
import { getTeamsForInstallation } from '@/app/state/selectors/teams';
import { HTTP_ERROR_FORBIDDEN } from '@/app/state/tables/constants';
import { loadRecordingsNow } from './recordingLoadActions';

export type RecordingNow = {
  recording: PublishEvent;
  /** The camera that makes it. Null when it is none of the user's. */
  installationId: string | null;
  /** All recordings of the camera in front. Null when nobody tells. */
  recordings: readonly PublishEvent[] | null;
};

const publishEventService = new PublishEventService();

/**
 * A recording as it is now, for others may have changed it since the app knew it. Null when it is deleted. When the
 * answers tell nothing of it, what the app knew last counts. Fails without any answer: a save would hardly get one
 * either, and could undo what others have changed.
 */
export function findRecordingNow(known: PublishEvent): AsyncAction<Promise<RecordingNow | null>> {
  return async (dispatch, getState) => {
    const state = getState();
    const installationId = getInstallationIdFromState(state);
    const recordings = installationId ? await dispatch(loadRecordingsNow(installationId)) : null;
    const found = { installationId, recordings };
    const listed = recordings?.find(recording => isSameRecording(recording, known));
    const { publishEventId } = known;
    if (listed || !publishEventId) return { ...found, recording: listed ?? known };

    let recording: PublishEvent | null;
    try {
      recording = await publishEventService.findPublishEvent(
        state,
        publishEventId,
        installationId ?? undefined,
      );
    } catch (error) {
      // The list has told that the recording isn't here any more.
      if (recordings && error instanceof HttpError) {
        if (error.replyStatus !== HTTP_ERROR_FORBIDDEN) throw error;
        return { ...found, recording: known, installationId: null };
      }
      if (isUnanswered(error)) throw error;
      return { ...found, recording: known };
    }
    if (!recording) return null;
    // The list leaves out what is over, and what others have moved to another camera.
    const isMoved = recordings !== null && getIsGame(recording) && !isPastEvent(recording);
    if (!isMoved) return { ...found, recording };
    return { ...found, recording, installationId: await dispatch(findCamera(recording, installationId)) };
  };
}

/** A recording doesn't tell which camera makes it. Only one where its team may record comes into question. */
function findCamera(moved: PublishEvent, formerId: string | null): AsyncAction<Promise<string | null>> {
  return async (dispatch, getState) => {
    const state = getState();
    const others = getSortedInstallations(state).filter(
      ({ installationId }) =>
        installationId !== formerId &&
        getTeamsForInstallation(state, installationId).some(({ teamId }) => teamId === moved.teamId),
    );
    const lists = await Promise.all(
      others.map(({ installationId }) => dispatch(loadRecordingsNow(installationId))),
    );
    const index = lists.findIndex(recordings =>
      recordings?.some(recording => isSameRecording(recording, moved)),
    );
    // It may be on the one whose recordings couldn't be loaded.
    if (index < 0 && lists.includes(null)) throw new Error('unable to determine the new camera');
    return others[index]?.installationId ?? null;
  };
}

/** One that a camera made offline gets an id of the cloud's later. */
export function isSameRecording(a: PublishEvent, b: PublishEvent): boolean {
  if (a.publishEventId && a.publishEventId === b.publishEventId) return true;
  return Boolean(a.offlineEventId) && a.offlineEventId === b.offlineEventId;
}

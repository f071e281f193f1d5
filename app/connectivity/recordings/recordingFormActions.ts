/*
 * Puts a recording into the edit form and then adds the angles that can be chosen for it. The two
 * steps are separate dispatches with a request in between, so the form can be shown before the
 * angles are known and may have changed by the time they arrive.
 */
import { PublishEventService } from '@/app/services/device/publishEvent/PublishEventService';
import type { AsyncAction } from '@/app/state/actions';
import { EDIT_RECORDING_BEGIN, EDIT_RECORDING_SET_RECORDING_STREAMS } from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import type { RecordingStream } from '@/app/state/records/RecordingStream';
import { getKey, isOfflineEvent } from '@/app/state/rules/publishEvents';
import { restreamsAreSameStream } from '@/app/state/rules/restreams';
import { getInstallationIdFromState } from '@/app/state/selectors/currentInstallation';
import { getInstallation } from '@/app/state/selectors/installations';
import { getIsLoggedIn } from '@/app/state/selectors/session';

const publishEventService = new PublishEventService();

/** Fills the form of a recording that has not started. The angles follow when the cloud or the camera answers. */
export function showEditRecording(publishEvent: PublishEvent): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    // The installation is the open one, not one named by the recording, so a caller must open it
    // first or nothing is filled.
    const installationId = getInstallationIdFromState(getState());
    if (!installationId) return;
    // Dispatched before the first await, so a caller that doesn't wait can open the form's page
    // right away.
    dispatch({ type: EDIT_RECORDING_BEGIN, payload: { publishEvent, installationId } });
    if (isOfflineEvent(publishEvent) || !getIsLoggedIn(getState())) return;

    const recordingStreams = await getAvailableStreamsForEditRecording(
      getState(),
      installationId,
      publishEvent,
    );
    // The form may hold another recording by now, which these angles would spoil.
    if (getState().editRecording.publishEventKey !== getKey(publishEvent)) return;
    // The payload is null when no angles could be determined.
    dispatch({ type: EDIT_RECORDING_SET_RECORDING_STREAMS, payload: { recordingStreams } });
  };
}

/** The angles on offer, marked as the recording has them now. */
async function getAvailableStreamsForEditRecording(
  state: RootState,
  installationId: string,
  { publishEventType, restreams, streams, team }: PublishEvent,
): Promise<RecordingStream[] | null> {
  const installation = getInstallation(state, installationId);
  if (!installation) return null;
  const offered = await publishEventService.getAvailableStreams(state, installation, publishEventType, team);
  if (!offered) return null;
  // The result follows the offered list: with A and B offered and A and C recorded, A is marked, B
  // is not and C is left out.
  return offered.map(stream => ({
    ...stream,
    shouldRecord: streams?.some(recorded => restreamsAreSameStream(recorded, stream)) ?? false,
    shouldRestream: restreams?.some(restream => restreamsAreSameStream(restream, stream)) ?? false,
  }));
}

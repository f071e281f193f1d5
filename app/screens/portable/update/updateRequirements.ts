import type { RootState } from '@/app/state/RootState';
import { PublishEventStatus } from '@/app/state/records/PublishEvent';
import { getIsRecordingNow } from '@/app/state/selectors/cameraRecording';
import { getIsCameraAbleToUpdate } from '@/app/state/selectors/cameraUpdateReadiness';
import { getCurrentInstallation, getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import {
  getRecordedOrUploadingPublishEventsSelector,
  getScheduledOrInProgressPublishEventsSelector,
  hasLoadedPublishEventsSelector,
} from '@/app/state/selectors/publishEvents';
import { getIsInstallationAbleToUpdate } from '@/app/state/selectors/updateReadiness';

const FREE_TIME_NEEDED_MS = 2 * 60 * 60 * 1000;

/** Whether an update of the current camera would get in the way of a recording. */
export function getIsRecordingOrDue(state: RootState): boolean {
  const installation = getCurrentInstallation(state);
  if (getIsRecordingNow(state, installation)) return true;
  const neededUntil = Date.now() + FREE_TIME_NEEDED_MS;
  return getScheduledOrInProgressPublishEventsSelector(state, installation).some(
    ({ status, startTime }) =>
      status === PublishEventStatus.Recording || new Date(startTime).getTime() < neededUntil,
  );
}

export function getHasWaitingUploads(state: RootState): boolean {
  return getRecordedOrUploadingPublishEventsSelector(state, getCurrentInstallation(state)).length > 0;
}

/** Whether the recordings have been loaded that could be in the way. A new camera has none. */
export function getAreRecordingsKnown(state: RootState, isFirstUpdate: boolean): boolean {
  return isFirstUpdate || hasLoadedPublishEventsSelector(state, getCurrentInstallationId(state));
}

export function getMayUpdateStart(state: RootState, isFirstUpdate: boolean): boolean {
  if (!getAreRecordingsKnown(state, isFirstUpdate)) return false;
  // What the cloud last heard of the camera is enough, whatever the camera's own status lacks.
  const isAble =
    getIsCameraAbleToUpdate(state) ||
    getIsInstallationAbleToUpdate(state, getCurrentInstallation(state)?.installationId);
  return isAble && (isFirstUpdate || (!getIsRecordingOrDue(state) && !getHasWaitingUploads(state)));
}

import { getErrorMessage } from '@/app/logging/logging';
import { HttpError } from '@/app/services/api/HttpError';
import { PublishEventService } from '@/app/services/device/publishEvent/PublishEventService';
import type { AsyncAction } from '@/app/state/actions';
import {
  API_ERROR,
  HARVO_OVERLAPPING_PUBLISH_EVENTS_LOADED,
  HARVO_PUBLISH_EVENTS_LOADED,
  HARVO_PUBLISH_EVENTS_LOADING,
  UPDATE_PUBLISH_EVENT,
} from '@/app/state/actionTypes';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import { isKivo } from '@/app/state/rules/installationKind';
import { activeRestreamIdsForEvents } from '@/app/state/rules/restreams';
import { getInstallation } from '@/app/state/selectors/installations';
import { fetchRestreamDetails } from './restreamActions';

const publishEventService = new PublishEventService();

/**
 * Loads an installation's recordings with their restreams and overlaps, or only one of the recordings. Without
 * an answer, what is stored stays.
 */
export function getPublishEventsForInstallation(
  installationId: string | null,
  publishEventId?: string,
): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const installation = getInstallation(getState(), installationId);
    if (!installation) return;
    try {
      await dispatch(publishEventId ? loadOne(publishEventId) : loadAll(installation));
    } catch (error) {
      // Polling repeats a failed request within seconds, so the user need not hear of it.
      if (error instanceof HttpError) return;
      dispatch({ type: API_ERROR, payload: getErrorMessage(error) });
    }
  };
}

/** The cloud knows no overlaps of a recording that has no id yet. */
export function loadOverlaps(
  publishEventIds: readonly PublishEvent['publishEventId'][],
): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const ids = publishEventIds.flatMap(id => id || []);
    if (ids.length === 0) return;
    try {
      const payload = await publishEventService.getOverlappingPublishEvents(getState(), ids);
      dispatch({ type: HARVO_OVERLAPPING_PUBLISH_EVENTS_LOADED, payload });
    } catch (error) {
      dispatch({ type: API_ERROR, payload: getErrorMessage(error) });
    }
  };
}

function loadAll(installation: InstallationRecord): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const { installationId } = installation;
    dispatch({ type: HARVO_PUBLISH_EVENTS_LOADING, payload: installationId });
    const publishEvents = await publishEventService.getAllPublishEvents(getState(), installationId, {
      includePastEvents: isKivo(installation),
      orderByAscending: !isKivo(installation),
    });
    await dispatch(loadRestreams(publishEvents));
    // A log-out has taken it away.
    if (!getInstallation(getState(), installationId)) return;
    dispatch({ type: HARVO_PUBLISH_EVENTS_LOADED, payload: { installationId, publishEvents } });
    await dispatch(loadOverlaps(publishEvents.map(({ publishEventId }) => publishEventId)));
  };
}

/** Leaves the installation's list as it is: the other recordings must not vanish from the screen. */
function loadOne(publishEventId: string): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const publishEvent = await publishEventService.getPublishEvent(getState(), publishEventId);
    if (!publishEvent) return;
    await dispatch(loadRestreams([publishEvent]));
    dispatch({ type: UPDATE_PUBLISH_EVENT, payload: publishEvent });
    await dispatch(loadOverlaps([publishEventId]));
  };
}

function loadRestreams(publishEvents: readonly PublishEvent[]): AsyncAction<Promise<void>> {
  return async dispatch => {
    const restreamIds = activeRestreamIdsForEvents(publishEvents);
    if (restreamIds.length > 0) await dispatch(fetchRestreamDetails(restreamIds));
  };
}

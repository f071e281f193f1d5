import { getErrorMessage, logError } from '@/app/logging/logging';
import { HttpError } from '@/app/services/api/HttpError';
import { PublishEventService } from '@/app/services/device/publishEvent/PublishEventService';
import type { PublishEventQuery } from '@/app/services/device/publishEvent/PublishEventStrategy';
import type { AsyncAction } from '@/app/state/actions';
import {
  API_ERROR,
  HARVO_OVERLAPPING_PUBLISH_EVENTS_LOADED,
  HARVO_PUBLISH_EVENTS_LOADED,
  HARVO_PUBLISH_EVENTS_LOADING,
  UPDATE_PUBLISH_EVENT,
} from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import { isKivo } from '@/app/state/rules/installationKind';
import { getKey } from '@/app/state/rules/publishEvents';
import { activeRestreamIdsForEvents } from '@/app/state/rules/restreams';
import { getInstallation } from '@/app/state/selectors/installations';
import { getPublishEvent } from '@/app/state/selectors/publishEvents';
import { rememberLogin } from '@/app/state/stillWanted';
import { fetchRestreamDetails } from './restreamActions';

/** They go into the address, and the cloud takes no more. */
const IDS_AT_ONCE = 100;
const publishEventService = new PublishEventService();

/** How often recordings were changed on this phone. */
let changeCount = 0;

/** For everyone who has just changed a recording: the lists that are on their way don't know of it. */
export function outdateRecordingLoads(): void {
  changeCount += 1;
}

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
    const isSameLogin = rememberLogin(getState);
    try {
      await dispatch(publishEventId ? loadOne(installation, publishEventId) : loadAll(installation));
    } catch (error) {
      // Polling repeats a failed request within seconds, so the user need not hear of it.
      if (error instanceof HttpError || !isSameLogin()) return;
      dispatch({ type: API_ERROR, payload: getErrorMessage(error) });
    }
  };
}

/**
 * An installation's recordings as they are now, for a save that has to look first. Null when nobody tells: what the
 * app knew last counts then, for nobody may be kept from recording.
 */
export function loadRecordingsNow(installationId: string): AsyncAction<Promise<PublishEvent[] | null>> {
  return async (dispatch, getState) => {
    const installation = getInstallation(getState(), installationId);
    if (!installation) return null;
    const isSameLogin = rememberLogin(getState);
    const changeCountBefore = changeCount;
    try {
      // On a slow network the percentages would take as long again.
      const loaded = await fetchRecordings(getState(), installation, { includePercentUploaded: false });
      const publishEvents = loaded.map(publishEvent => ({
        percentUploaded: getPublishEvent(getState(), getKey(publishEvent))?.percentUploaded,
        ...publishEvent,
      }));
      if (isSameLogin() && changeCount === changeCountBefore) {
        dispatch({ type: HARVO_PUBLISH_EVENTS_LOADED, payload: { installationId, publishEvents } });
      }
      return publishEvents;
    } catch (error) {
      logError(getErrorMessage(error), 'loadRecordingsNow');
      return null;
    }
  };
}

/** The cloud knows no overlaps of a recording that has no id yet. */
function loadOverlaps(
  installationId: string,
  publishEventIds: readonly PublishEvent['publishEventId'][],
): AsyncAction<Promise<void>> {
  return async dispatch => {
    const ids = publishEventIds.flatMap(id => id || []);
    await Promise.all(inParts(ids).map(part => dispatch(loadOverlapsOf(installationId, part))));
  };
}

function loadOverlapsOf(installationId: string, ids: readonly string[]): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const isSameLogin = rememberLogin(getState);
    try {
      const found = await publishEventService.getOverlappingPublishEvents(getState(), ids, installationId);
      // The answer leaves out what nothing overlaps, or no longer.
      const none = Object.fromEntries(ids.map(id => [id, []]));
      const payload = found && { ...none, ...found };
      if (isSameLogin()) dispatch({ type: HARVO_OVERLAPPING_PUBLISH_EVENTS_LOADED, payload });
    } catch (error) {
      if (isSameLogin()) dispatch({ type: API_ERROR, payload: getErrorMessage(error) });
    }
  };
}

function loadAll(installation: InstallationRecord): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const { installationId } = installation;
    const isSameLogin = rememberLogin(getState);
    const changeCountBefore = changeCount;
    dispatch({ type: HARVO_PUBLISH_EVENTS_LOADING, payload: installationId });
    const publishEvents = await fetchRecordings(getState(), installation);
    if (!isSameLogin()) return;
    await dispatch(loadRestreams(publishEvents));
    if (!isSameLogin()) return;
    // Whoever sees the recording vanish that they have just added would add it again.
    if (changeCount !== changeCountBefore) return dispatch(loadAll(installation));
    dispatch({ type: HARVO_PUBLISH_EVENTS_LOADED, payload: { installationId, publishEvents } });
    const publishEventIds = publishEvents.map(({ publishEventId }) => publishEventId);
    await dispatch(loadOverlaps(installationId, publishEventIds));
  };
}

function fetchRecordings(
  state: RootState,
  installation: InstallationRecord,
  query?: PublishEventQuery,
): Promise<PublishEvent[]> {
  return publishEventService.getAllPublishEvents(state, installation.installationId, {
    ...query,
    includePastEvents: isKivo(installation),
    orderByAscending: !isKivo(installation),
  });
}

/** Leaves the installation's list as it is: the other recordings must not vanish from the screen. */
function loadOne({ installationId }: InstallationRecord, publishEventId: string): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const isSameLogin = rememberLogin(getState);
    const publishEvent = await publishEventService.getPublishEvent(
      getState(),
      publishEventId,
      installationId,
    );
    if (!publishEvent || !isSameLogin()) return;
    await dispatch(loadRestreams([publishEvent]));
    if (!isSameLogin()) return;
    dispatch({ type: UPDATE_PUBLISH_EVENT, payload: publishEvent });
    await dispatch(loadOverlaps(installationId, [publishEventId]));
  };
}

function loadRestreams(publishEvents: readonly PublishEvent[]): AsyncAction<Promise<void>> {
  return async dispatch => {
    const restreamIds = activeRestreamIdsForEvents(publishEvents);
    await Promise.all(inParts(restreamIds).map(part => dispatch(fetchRestreamDetails(part))));
  };
}

function inParts(ids: readonly string[]): string[][] {
  const parts: string[][] = [];
  for (let first = 0; first < ids.length; first += IDS_AT_ONCE) {
    parts.push(ids.slice(first, first + IDS_AT_ONCE));
  }
  return parts;
}

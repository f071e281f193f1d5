/*
 * Stores installations and recordings by key, with marks for the loads under way. A load first
 * gets back what the state knows better, such as a report's connection flow or overlaps that were
 * loaded apart, and is then merged so that equal data leaves the held objects in place; a poll
 * with nothing new thus changes nothing. Recordings are stored once, and an installation has just
 * an ordered list of their keys. The two maps can differ for a while, so a reader has to go
 * through the list and look up each key.
 */
import type { AppAction } from '@/app/state/actions';
import {
  DELETE_RECORDING_SUCCESS,
  HARVO_INSTALLATION_LOADED,
  HARVO_INSTALLATION_LOADED_FAILED,
  HARVO_INSTALLATION_LOADING,
  HARVO_INSTALLATION_UPDATE_SETUP_STATUS,
  HARVO_INSTALLATIONS_CHECKED,
  HARVO_INSTALLATIONS_LOADED,
  HARVO_INSTALLATIONS_LOADED_FAILED,
  HARVO_INSTALLATIONS_LOADED_TIMEOUT,
  HARVO_INSTALLATIONS_LOADING,
  HARVO_OVERLAPPING_PUBLISH_EVENTS_LOADED,
  HARVO_PUBLISH_EVENTS_LOADED,
  HARVO_PUBLISH_EVENTS_LOADING,
  HARVO_TEAMS_LOADED,
  HARVO_TEAMS_LOADED_FAILED,
  HARVO_TEAMS_LOADED_TIMEOUT,
  HARVO_TEAMS_LOADING,
  LOGOUT,
  NEW_RECORDING_SAVE_SUCCESS,
  SET_INSTALLATION_INITIALIZED,
  SET_INSTALLATION_LATEST_STATUS,
  SET_INSTALLATION_NAME,
  SET_INSTALLATION_SYNCED_TEAM_SCHEDULES,
  UPDATE_PUBLISH_EVENT,
} from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';
import { keepEqual } from '@/app/state/keepEqual';
import type { DeviceStatus } from '@/app/state/records/DeviceStatus';
import { type InstallationRecord, SetupStatus } from '@/app/state/records/InstallationRecord';
import type { OverlappingPublishEvent } from '@/app/state/records/OverlappingPublishEvent';
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import {
  populateDetailedVersions,
  setDetailedVersionOnInstallations,
} from '@/app/state/rules/detailedVersions';
import { keepConnectionFlow } from '@/app/state/rules/keepConnectionFlow';
import { getKey } from '@/app/state/rules/publishEvents';
import { setReplacementsOnInstallations } from '@/app/state/rules/setReplacementsOnInstallations';

/** The user's installations and their recordings. */
export type HarvoState = {
  /** By installation id, like all maps here but `publishEvents`. */
  installations: Record<string, InstallationRecord>;
  /**
   * When the cloud was last asked and told of them, even if it was nothing new. In epoch milliseconds. Not when the
   * answer came: a phone can hold that back while the app is in the background.
   */
  checkedAt: Record<string, number>;
  /**
   * True from the start of a load, false after it has ended or failed. An installation that was
   * never loaded on its own has no entry.
   */
  installationLoading: Record<string, boolean>;
  installationsLoading: boolean;
  /** The keys of an installation's recordings, in the order of the last load. */
  installationsToPublishEvents: Record<string, string[]>;
  /** By recording key. */
  publishEvents: Record<string, PublishEvent>;
  publishEventsLoading: Record<string, boolean>;
  teamsLoading: boolean;
};

const initialState: HarvoState = {
  checkedAt: {},
  installationLoading: {},
  installations: {},
  installationsLoading: false,
  installationsToPublishEvents: {},
  publishEvents: {},
  publishEventsLoading: {},
  teamsLoading: false,
};

export function harvo(state = initialState, action: AppAction): HarvoState {
  switch (action.type) {
    case HARVO_INSTALLATIONS_LOADING:
      return changeFields(state, { installationsLoading: true });
    case HARVO_INSTALLATIONS_LOADED:
      // An answer without a payload counts as an empty list, and that drops all held
      // installations.
      return changeFields(setInstallationList(state, action.payload ?? []), { installationsLoading: false });
    case HARVO_INSTALLATIONS_LOADED_FAILED:
    case HARVO_INSTALLATIONS_LOADED_TIMEOUT:
      return changeFields(state, { installationsLoading: false });
    case HARVO_INSTALLATIONS_CHECKED:
      // Makes a new state each time, since the time of a check matters even when its answer was
      // the same. Installations not in the payload keep their times.
      return { ...state, checkedAt: { ...state.checkedAt, ...action.payload } };

    case HARVO_INSTALLATION_LOADING:
      return changeFields(state, {
        installationLoading: changeFields(state.installationLoading, { [action.payload]: true }),
      });
    case HARVO_INSTALLATION_LOADED: {
      const { installationId, replacementForInstallationId } = action.payload;
      // The filter of the list does not apply here: a disabled installation that is loaded on its
      // own is stored.
      const loaded = endInstallationLoading(
        setInstallation(state, withHeldReport(state, action.payload)),
        installationId,
      );
      if (!replacementForInstallationId) return loaded;
      // The link goes on the old record, and only if that one is held. When 'new-gym' replaces
      // 'gym', the record of 'gym' gets `replacedBy: 'new-gym'`.
      return updateInstallation(loaded, replacementForInstallationId, { replacedBy: installationId });
    }
    case HARVO_INSTALLATION_LOADED_FAILED:
      return endInstallationLoading(state, action.payload);
    case SET_INSTALLATION_INITIALIZED:
    case SET_INSTALLATION_NAME:
    case SET_INSTALLATION_SYNCED_TEAM_SCHEDULES:
      return setInstallation(state, action.payload);
    case HARVO_INSTALLATION_UPDATE_SETUP_STATUS: {
      const { installationId, setupStatus } = action.payload;
      // A status of 0, like a missing one, leaves the record as it is.
      return setupStatus ? updateInstallation(state, installationId, { setupStatus }) : state;
    }
    case SET_INSTALLATION_LATEST_STATUS: {
      const { installationId, latestStatus } = action.payload;
      if (!latestStatus) return state;
      // Needed so that the same report, arriving again without its connection flow, does not lose
      // it. For an installation that was dropped meanwhile nothing is held, and the update below
      // does not bring it back.
      const held = state.installations[installationId]?.latestStatus;
      return updateInstallation(state, installationId, {
        latestStatus: keepConnectionFlow(held, withDetailedVersions(latestStatus)),
      });
    }

    case HARVO_PUBLISH_EVENTS_LOADING:
      return changeFields(state, {
        publishEventsLoading: changeFields(state.publishEventsLoading, { [action.payload]: true }),
      });
    case HARVO_PUBLISH_EVENTS_LOADED:
      return setLoadedPublishEvents(state, action.payload.installationId, action.payload.publishEvents);
    case HARVO_OVERLAPPING_PUBLISH_EVENTS_LOADED:
      return setOverlaps(state, action.payload ?? {});
    case NEW_RECORDING_SAVE_SUCCESS:
      return addPublishEvent(state, action.payload.installationId, action.payload.newPublishEvent);
    case UPDATE_PUBLISH_EVENT:
      return setPublishEvents(state, [withStoredOverlaps(state, action.payload)]);
    case DELETE_RECORDING_SUCCESS: {
      // Removes the recording but not its key, which stays in the installation's list until the
      // next load replaces that list. Readers must therefore skip keys that have no recording. An
      // unknown id changes nothing.
      const { [action.payload.publishEventId]: deleted, ...publishEvents } = state.publishEvents;
      return deleted ? { ...state, publishEvents } : state;
    }

    case HARVO_TEAMS_LOADING:
      return changeFields(state, { teamsLoading: true });
    // The teams themselves are not stored here. Only the end of the load counts, whichever way it
    // came.
    case HARVO_TEAMS_LOADED:
    case HARVO_TEAMS_LOADED_FAILED:
    case HARVO_TEAMS_LOADED_TIMEOUT:
      return changeFields(state, { teamsLoading: false });

    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}

/**
 * Builds the map anew from the load, so an installation missing there is gone afterwards, together
 * with any link that pointed to it.
 */
function setInstallationList(state: HarvoState, loaded: InstallationRecord[]): HarvoState {
  const installations: HarvoState['installations'] = {};
  for (const installation of loaded) {
    if (isListed(installation)) installations[installation.installationId] = installation;
  }
  // These two write into the records, which nobody else has yet.
  setReplacementsOnInstallations(installations);
  setDetailedVersionOnInstallations(installations);
  for (const [id, installation] of Object.entries(installations)) {
    // The comparison has to come last. Held records already have their links, versions and
    // connection flow, so a loaded one without them would look changed at every poll and replace
    // an equal record.
    installations[id] = keepEqual(state.installations[id], withHeldReport(state, installation));
  }
  return changeFields(state, { installations });
}

function isListed({ installationId, setupStatus }: InstallationRecord): boolean {
  if (!installationId) return false;
  // A missing status is not the same as an unknown one and passes. Disabled is tested as a bit,
  // because other bits can be set beside it: 12 passes, 17 does not.
  return setupStatus !== SetupStatus.Unknown && !((setupStatus ?? 0) & SetupStatus.Disabled);
}

/** Several loads bring the same report. The one that says how it came knows most. */
function withHeldReport({ installations }: HarvoState, loaded: InstallationRecord): InstallationRecord {
  const held = installations[loaded.installationId]?.latestStatus;
  const { latestStatus } = loaded;
  // The same creation time means the same report. A loaded report stays if it has a connection
  // flow of its own or another time, say 18:01 against a held 18:00. A load without a report
  // matches nothing and stays as it is.
  const isKnown = held && held.createdAt === latestStatus?.createdAt && !latestStatus.connectionFlow;
  return isKnown ? { ...loaded, latestStatus: held } : loaded;
}

function endInstallationLoading(state: HarvoState, installationId: string): HarvoState {
  return changeFields(state, {
    installationLoading: changeFields(state.installationLoading, { [installationId]: false }),
  });
}

/**
 * Adds the installation if its id is new, unlike `updateInstallation`, which ignores ids that are
 * not held.
 */
function setInstallation(state: HarvoState, installation: InstallationRecord): HarvoState {
  return changeFields(state, {
    installations: changeFields(state.installations, { [installation.installationId]: installation }),
  });
}

function updateInstallation(
  state: HarvoState,
  installationId: string,
  changes: Partial<InstallationRecord>,
): HarvoState {
  const installation = state.installations[installationId];
  return installation ? setInstallation(state, changeFields(installation, changes)) : state;
}

/** A copy, because the camera's status slice holds the very same record. */
function withDetailedVersions(status: DeviceStatus): DeviceStatus {
  const { detailedStatus } = status;
  if (!detailedStatus) return status;
  const { lastCameraOsUpdate } = detailedStatus;
  // Copies each level down to `lastCameraOsUpdate`, as the next call writes into the record.
  // Deeper parts such as the list of packages are still shared with the original and must not be
  // written to.
  const copy = {
    ...status,
    detailedStatus: {
      ...detailedStatus,
      lastCameraOsUpdate: lastCameraOsUpdate && { ...lastCameraOsUpdate },
    },
  };
  populateDetailedVersions(copy);
  return copy;
}

function setLoadedPublishEvents(
  state: HarvoState,
  installationId: string,
  loaded: PublishEvent[],
): HarvoState {
  // The order of the answer becomes the order of the list. A recording without a key is left out.
  const keys = loaded.flatMap(publishEvent => getKey(publishEvent) ?? []);
  const publishEvents = loaded.map(publishEvent => withStoredOverlaps(state, publishEvent));
  // Only the list of keys forgets recordings that are missing from this load; their records remain
  // in `publishEvents`.
  return changeFields(setPublishEvents(state, publishEvents), {
    installationsToPublishEvents: changeFields(state.installationsToPublishEvents, {
      [installationId]: keys,
    }),
    publishEventsLoading: changeFields(state.publishEventsLoading, { [installationId]: false }),
  });
}

/**
 * Overlaps are loaded on their own. Without them the warning on a recording would blink at every poll; a
 * recording that was moved has others.
 */
function withStoredOverlaps({ publishEvents }: HarvoState, loaded: PublishEvent): PublishEvent {
  const stored = publishEvents[getKey(loaded) ?? ''];
  // An empty list is a known answer too: it is kept like any other, and a loaded one wins over
  // what is stored.
  if (!stored?.overlappingEvents || loaded.overlappingEvents) return loaded;
  // If the stop moves from 20:00 to 18:30, the stored overlaps are dropped and stay unknown until
  // they are loaded again.
  const isInPlace = stored.startTime === loaded.startTime && stored.stopTime === loaded.stopTime;
  return isInPlace ? { ...loaded, overlappingEvents: stored.overlappingEvents } : loaded;
}

function setOverlaps(state: HarvoState, overlaps: Record<string, OverlappingPublishEvent[]>): HarvoState {
  const publishEvents = Object.entries(overlaps).flatMap(([key, overlappingEvents]) => {
    const publishEvent = state.publishEvents[key];
    // Overlaps can arrive for a recording that is not held. They are skipped, since there is no
    // record to put them on.
    return publishEvent ? changeFields(publishEvent, { overlappingEvents }) : [];
  });
  return setPublishEvents(state, publishEvents);
}

function addPublishEvent(state: HarvoState, installationId: string, publishEvent: PublishEvent): HarvoState {
  const key = getKey(publishEvent);
  // A recording can be saved before any list was loaded; it then starts a list of one.
  const keys = state.installationsToPublishEvents[installationId] ?? [];
  const added = setPublishEvents(state, [publishEvent]);
  // A poll may have brought the recording before the reply to its saving.
  if (!key || keys.includes(key)) return added;
  // The new key goes to the end: 'b' saved after 'a' gives 'a', 'b'. The next load sets the order
  // again.
  return changeFields(added, {
    installationsToPublishEvents: { ...state.installationsToPublishEvents, [installationId]: [...keys, key] },
  });
}

function setPublishEvents(state: HarvoState, publishEvents: PublishEvent[]): HarvoState {
  // Collects the recordings first, to merge them in one step. Of two with the same key the later
  // one stays, and one without a key is dropped.
  const byKey: HarvoState['publishEvents'] = {};
  for (const publishEvent of publishEvents) {
    const key = getKey(publishEvent);
    if (key) byKey[key] = publishEvent;
  }
  // Merging only adds or replaces; recordings that were not passed in stay as they are.
  const merged = changeFields(state.publishEvents, byKey);
  // Comparing two maps of thousands would take as long as copying one.
  return merged === state.publishEvents ? state : { ...state, publishEvents: merged };
}

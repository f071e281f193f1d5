import type { RootState } from '@/app/state/RootState';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { type PublishEvent, PublishEventStatus } from '@/app/state/records/PublishEvent';
import { createDeepEqualSelector } from './createDeepEqualSelector';

type InstallationId = string | null | undefined;
type MaybeInstallation = InstallationRecord | null | undefined;

/** An installation's recordings in the order in which they were loaded; null before the first load. */
export const getPublishEvents = createDeepEqualSelector(
  // Not the whole map, which may hold thousands of other installations' recordings.
  ({ harvo }, id: InstallationId) => {
    const keys = id ? harvo.installationsToPublishEvents[id] : null;
    // A deleted recording leaves its key behind.
    return [keys?.flatMap(key => harvo.publishEvents[key] ?? [])];
  },
  (publishEvents): readonly PublishEvent[] | null => publishEvents ?? null,
);

export function getPublishEvent(state: RootState, key: string | null | undefined): PublishEvent | null {
  return (key && state.harvo.publishEvents[key]) || null;
}

export function hasLoadedPublishEventsSelector({ harvo }: RootState, id: InstallationId): boolean {
  return Boolean(id && harvo.installationsToPublishEvents[id]);
}

export const getInProgressPublishEventsSelector = createStatusSelector(
  status => status === PublishEventStatus.Recording,
);

export const getScheduledOrInProgressPublishEventsSelector = createStatusSelector(isOpen);

export const getRecordedOrUploadingPublishEventsSelector = createStatusSelector(
  status => status === PublishEventStatus.Recorded || status === PublishEventStatus.Uploading,
);

/** Also those that failed, and those of which the cloud can't tell. */
export const getCompletedPublishEventsSelector = createStatusSelector(status => !isOpen(status));

function isOpen(status: PublishEventStatus): boolean {
  return status === PublishEventStatus.Scheduled || status === PublishEventStatus.Recording;
}

/** Recordings without a status are in none of these lists. */
function createStatusSelector(isWanted: (status: PublishEventStatus) => boolean) {
  const getWanted = createDeepEqualSelector(
    (state, id: InstallationId) => [
      (getPublishEvents(state, id) ?? []).filter(({ status }) => status && isWanted(status)),
    ],
    (publishEvents): readonly PublishEvent[] => publishEvents,
  );
  return (state: RootState, installation: MaybeInstallation) =>
    getWanted(state, installation?.installationId);
}

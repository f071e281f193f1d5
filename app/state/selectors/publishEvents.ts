import { isDeepEqual } from '@/app/state/isDeepEqual';
import type { RootState } from '@/app/state/RootState';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { type PublishEvent, PublishEventStatus } from '@/app/state/records/PublishEvent';

type MaybeInstallation = InstallationRecord | null | undefined;

/** An installation's recordings in the order in which they were loaded; null before the first load. */
export const getPublishEvents = createInstallationSelector(() => true);

export function getPublishEvent(state: RootState, key: string | null | undefined): PublishEvent | null {
  return (key && state.harvo.publishEvents[key]) || null;
}

export function hasLoadedPublishEventsSelector(
  state: RootState,
  installationId: string | null | undefined,
): boolean {
  return Boolean(installationId && state.harvo.installationsToPublishEvents[installationId]);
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
  const getWanted = createInstallationSelector(({ status }) => Boolean(status && isWanted(status)));
  return (state: RootState, installation: MaybeInstallation): readonly PublishEvent[] =>
    getWanted(state, installation?.installationId) ?? none;
}

const none: readonly PublishEvent[] = [];

/**
 * Hands back an installation's previous list while the recordings in it are equal, so that a poll redraws a list
 * only for news. It looks at this installation's recordings alone: the store may hold thousands.
 */
function createInstallationSelector(isWanted: (publishEvent: PublishEvent) => boolean) {
  const lastLists = new Map<string, readonly PublishEvent[]>();

  return (
    { harvo }: RootState,
    installationId: string | null | undefined,
  ): readonly PublishEvent[] | null => {
    const keys = installationId ? harvo.installationsToPublishEvents[installationId] : null;
    if (!installationId || !keys) return null;
    // A deleted recording leaves its key behind.
    const publishEvents = keys.flatMap(key => harvo.publishEvents[key] ?? []).filter(isWanted);
    const last = lastLists.get(installationId);
    if (last && isDeepEqual(last, publishEvents)) return last;
    lastLists.set(installationId, publishEvents);
    return publishEvents;
  };
}

import { memo } from 'react';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import { getOrderedPublishEventData } from './getOrderedPublishEventData';
import { PublishEventList } from './PublishEventList';

type PublishEventListWrapperProps = {
  /** Null while it isn't loaded. */
  installation: InstallationRecord | null;
  /** Absent while they aren't loaded. */
  publishEvents?: readonly PublishEvent[] | null;
  /** The recording that the list shows first. */
  scrollToPublishEventId?: string | null;
  /** The latest first. */
  sortDescending?: boolean;
};

/** The recordings of one camera, day by day. */
export const PublishEventListWrapper = memo(
  ({ installation, publishEvents, scrollToPublishEventId, sortDescending }: PublishEventListWrapperProps) => (
    <PublishEventList
      installation={installation}
      orderedPublishEventData={getOrderedPublishEventData(publishEvents, sortDescending)}
      scrollToPublishEventId={scrollToPublishEventId}
    />
  ),
);

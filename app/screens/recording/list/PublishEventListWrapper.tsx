import { memo, type ReactElement } from 'react';
import { useTimeZone } from '@/app/screens/recording/useTimeZone';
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
  /** Stands above the recordings, and scrolls with them. */
  header?: ReactElement;
};

/** The recordings of one camera, day by day. */
export const PublishEventListWrapper = memo((props: PublishEventListWrapperProps) => {
  const timeZone = useTimeZone();
  return <OrderedList key={timeZone} {...props} />;
});

const OrderedList = ({ publishEvents, sortDescending, ...others }: PublishEventListWrapperProps) => (
  <PublishEventList
    orderedPublishEventData={getOrderedPublishEventData(publishEvents, sortDescending)}
    {...others}
  />
);

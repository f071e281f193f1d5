import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { PublishEvent } from '@/app/state/records/PublishEvent';

/** The user's installations and their recordings. */
export type HarvoState = {
  /** By installation id, like all maps here but `publishEvents`. */
  installations: Record<string, InstallationRecord>;
  installationLoading: Record<string, boolean>;
  installationsLoading: boolean;
  /** The keys of an installation's recordings, in the order of the last load. */
  installationsToPublishEvents: Record<string, string[]>;
  /** By recording key. */
  publishEvents: Record<string, PublishEvent>;
  publishEventsLoading: Record<string, boolean>;
  teamsLoading: boolean;
};

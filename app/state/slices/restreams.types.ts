import type { RestreamDetail } from '@/app/state/records/RestreamDetail';

export type RestreamsState = {
  byId: Record<string, RestreamDetail>;
  /** In the order of their first arrival. */
  allIds: string[];
};

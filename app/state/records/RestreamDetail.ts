/** What the livestreaming service says of a restream. */
export type RestreamDetail = {
  id: string;
  destinationState?: RestreamDestinationState | null;
  /** Where viewers watch it. */
  destinationWatchUrl?: string | null;
};

export enum RestreamDestinationState {
  NotCreated = 0,
  Initializing = 1,
  Initialized = 2,
  Starting = 3,
  Started = 4,
  Stopping = 5,
  Stopped = 6,
  Blocked = 7,
}

import type { Team } from './Team';

/** Another team's recording at the time of a planned or existing one. */
export type OverlappingPublishEvent = {
  id: string;
  team?: Team | null;
  /** ISO 8601, like the stop. */
  userEnteredStartTime: string;
  userEnteredStopTime: string;
};

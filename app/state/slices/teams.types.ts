import type { Team } from '@/app/state/records/Team';

/** The teams of the user's installations, by team id. */
export type TeamsState = Record<string, Team>;

/*
 * Describes a team together with its optional school, sport, season and level; only the id and the
 * name of the season's id are required.
 */
import type { School } from './School';
import type { Sport } from './Sport';

export type Team = {
  teamId: string;
  teamName?: string | null;
  sportId?: Sport | null;
  school?: School | null;
  currentSeason?: { seasonId: string } | null;
  gender?: Gender | null;
  teamLevel?: TeamLevel | null;
  logoUrl?: string | null;
};

/**
 * Mens is 0, as Varsity is below, so a truthiness check would take a real value for a missing one.
 */
export enum Gender {
  Mens = 0,
  Womens = 1,
  Coed = 2,
}

export enum TeamLevel {
  Varsity = 0,
  JuniorVarsity = 1,
  Sophomore = 2,
  Freshman = 3,
  Other = 4,
  OtherNonHs = 5,
}

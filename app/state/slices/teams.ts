import type { AppAction } from '@/app/state/actions';
import { LOADED_ALL_TEAMS, LOGOUT } from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';
import type { Team } from '@/app/state/records/Team';

/** The teams of the user's installations, by team id; null while nobody knows them. */
export type TeamsState = Record<string, Team> | null;

const initialState: TeamsState = null;

export function teams(state: TeamsState = initialState, action: AppAction): TeamsState {
  switch (action.type) {
    case LOADED_ALL_TEAMS:
      return changeFields(
        state ?? {},
        Object.fromEntries((action.payload ?? []).map(team => [team.teamId, team])),
      );
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}

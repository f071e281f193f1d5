import type { AppAction } from '@/app/state/actions';
import { LOADED_ALL_TEAMS, LOGOUT } from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';
import type { TeamsState } from './teams.types';

const initialState: TeamsState = {};

export function teams(state = initialState, action: AppAction): TeamsState {
  switch (action.type) {
    case LOADED_ALL_TEAMS:
      return changeFields(state, Object.fromEntries((action.payload ?? []).map(team => [team.teamId, team])));
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}

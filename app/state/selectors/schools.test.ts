import type { AppAction } from '@/app/state/actions';
import {
  HARVO_INSTALLATIONS_LOADED,
  INSTALLATION_BEGIN_CAMERA_SETUP,
  INSTALLATION_IN_STACK,
  LOADED_ALL_TEAMS,
  LOADED_TEAMS_FOR_USER,
  LOGIN_SUCCESS,
  SET_TERMS_ACCEPTANCE,
} from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import { TermsType } from '@/app/state/records/TermsAcceptance';
import { rootReducer } from '@/app/state/rootReducer';
import { getSchoolId, getSchools } from './schools';
import { getTermsAcceptance } from './termsAcceptance';

const team = (teamId: string, schoolId: string) => ({
  teamId,
  teamName: teamId,
  school: { schoolId, shortName: `${schoolId} of ${teamId}` },
});
const login: AppAction = { type: LOGIN_SUCCESS, payload: { userId: 'anna' } };
const world: AppAction[] = [
  {
    type: LOADED_ALL_TEAMS,
    payload: [team('u14', 'A'), team('u16', 'B'), team('u18', 'B'), team('u20', 'C')],
  },
  {
    type: HARVO_INSTALLATIONS_LOADED,
    payload: [
      { installationId: 'hall', name: 'Hall', schoolId: 'A', secondarySchoolIds: ['B'] },
      { installationId: 'field', name: 'Field', schoolId: 'C' },
    ],
  },
];
const onTeams = (...teamIds: string[]): AppAction => ({
  type: LOADED_TEAMS_FOR_USER,
  payload: teamIds.map(teamId => ({ teamId, userRoles: [] })),
});
const open = (payload: string): AppAction => ({ type: INSTALLATION_IN_STACK, payload });
const setUp = (payload: string): AppAction => ({ type: INSTALLATION_BEGIN_CAMERA_SETUP, payload });

const after = (...actions: AppAction[]) =>
  [...world, ...actions].reduce<RootState>(rootReducer, rootReducer(undefined, login));

test('schools follow the order of the user’s teams, each once', () => {
  const schools = getSchools(after(onTeams('u18', 'gone', 'u14', 'u16')));
  expect(schools.map(({ shortName }) => shortName)).toEqual(['B of u18', 'A of u14']);
});

test.each<[string, AppAction[], string | null]>([
  ['the one they share', [onTeams('u16', 'u20'), open('hall')], 'B'],
  ['the camera’s first, of several', [onTeams('u16', 'u14'), open('hall')], 'A'],
  ['the camera’s own, for a stranger', [onTeams('u20'), open('hall')], 'A'],
  ['the camera’s own, for a user without teams', [open('hall')], 'A'],
  ['that of the camera in set-up', [setUp('field')], 'C'],
  ['unknown while an unknown camera is open', [open('gone'), setUp('field')], null],
  ['none without a camera', [onTeams('u14')], null],
])('the school that a user acts for is %s', (_which, actions, schoolId) => {
  expect(getSchoolId(after(...actions))).toBe(schoolId);
});

test.each([
  ['for this camera', { termsType: TermsType.LiveStreaming, installationId: 'hall' }, true],
  ['for another camera', { termsType: TermsType.LiveStreaming, installationId: 'field' }, false],
  ['of another kind', { termsType: TermsType.Unknown, installationId: 'hall' }, false],
])('terms accepted %s allow livestreaming: %#', (_which, acceptance, isAccepted) => {
  const state = after(open('hall'), { type: SET_TERMS_ACCEPTANCE, payload: [acceptance] });
  expect(getTermsAcceptance(state, TermsType.LiveStreaming)).toEqual(isAccepted ? acceptance : null);
});

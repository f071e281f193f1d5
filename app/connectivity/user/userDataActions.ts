import { getLatestVersion } from '@/app/connectivity/camera/deviceVersionActions';
import { leaveTakenCamera } from '@/app/connectivity/installation/leaveTakenCamera';
import { logWarn } from '@/app/logging/logging';
import { isUnreadable } from '@/app/services/api/errorTypes';
import { HarvoApi } from '@/app/services/api/HarvoApi';
import { HttpError } from '@/app/services/api/HttpError';
import type { AppAction, AsyncAction } from '@/app/state/actions';
import {
  HARVO_INSTALLATIONS_CHECKED,
  HARVO_INSTALLATIONS_LOADED,
  HARVO_INSTALLATIONS_LOADED_FAILED,
  HARVO_INSTALLATIONS_LOADED_TIMEOUT,
  HARVO_INSTALLATIONS_LOADING,
  HARVO_TEAMS_LOADED,
  HARVO_TEAMS_LOADED_FAILED,
  HARVO_TEAMS_LOADED_TIMEOUT,
  HARVO_TEAMS_LOADING,
  LOADED_ALL_TEAMS,
  LOADED_ALL_TEAMS_FAILED,
  LOADED_ALL_TEAMS_TIMEOUT,
  LOADED_PRIVILEGES_FOR_USER,
  LOADED_PRIVILEGES_FOR_USER_FAILED,
  LOADED_PRIVILEGES_FOR_USER_TIMEOUT,
  LOADED_TEAMS_FOR_USER,
  LOADED_TEAMS_FOR_USER_FAILED,
  LOADED_TEAMS_FOR_USER_TIMEOUT,
  USER_DATA_ANSWERED,
  USER_DATA_ASKED,
  USER_DATA_MISSED,
} from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import { getBaseUrlV2 } from '@/app/state/selectors/cloudAddress';
import { getAuthToken } from '@/app/state/selectors/session';
import { getUser } from '@/app/state/selectors/user';
import { getDueUserData } from '@/app/state/selectors/userData';
import type { UserDataPart } from '@/app/state/slices/userData';
import { rememberLogin } from '@/app/state/stillWanted';
import { checkForUpdatedAppVersion } from './appVersionActions';

/**
 * Brings everything up to date that a logged-in user sees. Gives false when an answer makes no sense, as on a
 * Wi-Fi that shows its own log-in page first: that is no fault of the app's, so no crash is reported.
 */
export function loadUserData(): AsyncAction<Promise<boolean>> {
  return loadAll([...Object.values(loads), checkForUpdatedAppVersion]);
}

/** Asks again only for what the last load has missed: on a bad network, each answer less is one less to lose. */
export function loadMissingUserData(): AsyncAction<Promise<boolean>> {
  return (dispatch, getState) => dispatch(loadAll(getDueUserData(getState()).map(part => loads[part])));
}

function loadAll(parts: readonly (() => AsyncAction<Promise<void>>)[]): AsyncAction<Promise<boolean>> {
  return async dispatch => {
    try {
      await Promise.all(parts.map(loadPart => dispatch(loadPart())));
      return true;
    } catch (error) {
      if (!isAboutAnswer(error)) throw error;
      logWarn(`The user's data can't be read. Error=${error}`, 'loadUserData');
      return false;
    }
  };
}

const loadInstallationsForUser = () =>
  load({
    part: 'installations',
    request: state => HarvoApi.getInstallationsForUser(getBaseUrlV2(state), getAuthToken(state)),
    started: [{ type: HARVO_INSTALLATIONS_LOADING }],
    loaded: (installations, askedAt) => [
      { type: HARVO_INSTALLATIONS_LOADED, payload: installations },
      {
        type: HARVO_INSTALLATIONS_CHECKED,
        payload: Object.fromEntries(
          installations?.map(({ installationId }) => [installationId, askedAt]) ?? [],
        ),
      },
      leaveTakenCamera(),
    ],
    timedOut: [{ type: HARVO_INSTALLATIONS_LOADED_TIMEOUT }],
    failed: [{ type: HARVO_INSTALLATIONS_LOADED_FAILED }],
  });

const loadTeamsForUserInstallations = () =>
  load({
    part: 'teams',
    request: state => HarvoApi.getTeamsForUserInstallations(getBaseUrlV2(state), getAuthToken(state)),
    started: [{ type: HARVO_TEAMS_LOADING }],
    loaded: teams => [{ type: LOADED_ALL_TEAMS, payload: teams }, { type: HARVO_TEAMS_LOADED }],
    timedOut: [{ type: LOADED_ALL_TEAMS_TIMEOUT }, { type: HARVO_TEAMS_LOADED_TIMEOUT }],
    failed: [{ type: LOADED_ALL_TEAMS_FAILED }, { type: HARVO_TEAMS_LOADED_FAILED }],
  });

const loadTeamsForUser = () =>
  load({
    part: 'roles',
    request: state => HarvoApi.getTeamsForUser(getBaseUrlV2(state), getAuthToken(state)),
    loaded: teamRoles => [{ type: LOADED_TEAMS_FOR_USER, payload: teamRoles }],
    timedOut: [{ type: LOADED_TEAMS_FOR_USER_TIMEOUT }],
    failed: [{ type: LOADED_TEAMS_FOR_USER_FAILED }],
  });

const loadPrivilegesForUser = () =>
  load({
    part: 'privileges',
    request: state =>
      HarvoApi.getPrivilegesForUser(getBaseUrlV2(state), getAuthToken(state), getUser(state)?.userId ?? ''),
    loaded: privileges => [{ type: LOADED_PRIVILEGES_FOR_USER, payload: privileges }],
    timedOut: [{ type: LOADED_PRIVILEGES_FOR_USER_TIMEOUT }],
    failed: [{ type: LOADED_PRIVILEGES_FOR_USER_FAILED }],
  });

const loads: Record<UserDataPart, () => AsyncAction<Promise<void>>> = {
  installations: loadInstallationsForUser,
  teams: loadTeamsForUserInstallations,
  roles: loadTeamsForUser,
  privileges: loadPrivilegesForUser,
  cameraSoftware: getLatestVersion,
};

type Load<Answer> = {
  part: UserDataPart;
  request: (state: RootState) => Promise<Answer>;
  started?: AppAction[];
  loaded: (answer: Answer, askedAt: number) => (AppAction | AsyncAction<unknown>)[];
  timedOut: AppAction[];
  failed: AppAction[];
};

/**
 * Without a network or an answer, the user goes on with what is there. Any other error travels on, but only
 * after the load has ended in the store: the splash waits for that.
 */
function load<Answer>({
  part,
  request,
  started = [],
  loaded,
  timedOut,
  failed,
}: Load<Answer>): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    for (const action of started) dispatch(action);
    dispatch({ type: USER_DATA_ASKED, payload: part });
    const isSameLogin = rememberLogin(getState);
    const askedAt = Date.now();
    function end(actions: ReturnType<typeof loaded>) {
      if (isSameLogin()) for (const action of actions) dispatch(action);
    }
    try {
      const answer = await request(getState());
      end([...loaded(answer, askedAt), { type: USER_DATA_ANSWERED, payload: part }]);
    } catch (error) {
      const kind = error instanceof HttpError ? error.name : undefined;
      const ended = kind === 'RequestTimeoutError' ? timedOut : failed;
      end([...ended, { type: USER_DATA_MISSED, payload: part }]);
      if (kind !== 'RequestTimeoutError' && kind !== 'BadRequestError') throw error;
    }
  };
}

function isAboutAnswer(error: unknown): boolean {
  return error instanceof HttpError || isUnreadable(error);
}

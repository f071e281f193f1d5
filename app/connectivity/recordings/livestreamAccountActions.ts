import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { logError } from '@/app/logging/logging';
import { fetchStoredAccountsForUser } from '@/app/services/api/fetchStoredAccountsForUser';
import {
  FETCH_ACCOUNT_STATUS_ERROR_LOG,
  FETCH_ACCOUNTS_ERROR_LOG,
  livestreamFetchAccountsErrorLog,
} from '@/app/services/api/livestreamAccountLogs';
import type { AppAction, AsyncAction, Dispatch } from '@/app/state/actions';
import {
  API_ERROR,
  DISMISS_ERROR,
  LAST_STORED_ACCOUNT_LIVESTREAM,
  LAST_STORED_NEW_ACCOUNT_LIVESTREAM,
  LOAD_ACCOUNTS_LIVESTREAM,
  MISS_ACCOUNTS_LIVESTREAM,
  START_LOADING_LIVESTREAM,
  STOP_LOADING_LIVESTREAM,
} from '@/app/state/actionTypes';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import type { LivestreamAccount } from '@/app/state/records/LivestreamAccount';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { getBaseUrlV2 } from '@/app/state/selectors/cloudAddress';
import { getIsKivoInstallation } from '@/app/state/selectors/currentInstallation';
import { getSchoolId } from '@/app/state/selectors/schools';
import { rememberCamera, rememberLogin } from '@/app/state/stillWanted';
import { replyOrNull } from './livestreamAccountReply';
import { offerToTryAgain } from './offerToTryAgain';

const { t } = OstrelI18n;
const { connectedToLocalDevice, originalConnectionFlow } = AppConnectivitySelectors;

/** Only the answer to the latest load counts: an older one may be about another school. */
let latestLoad = 0;

/** Loads the accounts of a school: the given one, or that for which the user acts on the current installation. */
export function fetchLivestreamingAccountList(schoolId: string | null = null): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    const { user } = state.auth;
    const school = schoolId ?? getSchoolId(state);
    if (!user || !school || connectedToLocalDevice(state)) return;
    const isSameLogin = rememberLogin(getState);
    const isSameCamera = rememberCamera(getState);
    latestLoad += 1;
    const load = latestLoad;

    dispatch(startLoading());
    const request = () => fetchStoredAccountsForUser(getBaseUrlV2(state), user.token, school);
    const reply = await replyOrNull(request, FETCH_ACCOUNT_STATUS_ERROR_LOG);
    if (load !== latestLoad) return;
    if (reply && isSameLogin()) {
      dispatch(loadAccounts(reply.accounts ?? null));
    } else if (!reply) {
      dispatch({ type: MISS_ACCOUNTS_LIVESTREAM });
      logError(`Error: ${livestreamFetchAccountsErrorLog(user.userId)}`, FETCH_ACCOUNTS_ERROR_LOG);
      // Whoever has joined a camera meanwhile can't try again, and whoever has left this one doesn't want to. A phone
      // that a lock has taken off a portable camera's Wi-Fi is back there in a moment.
      const isComingBack =
        getIsKivoInstallation(getState()) && originalConnectionFlow(getState()) === ConnectionFlow.Local;
      if (isSameCamera() && !isComingBack && !connectedToLocalDevice(getState())) {
        dispatch(livestreamFetchAccountsErrorAlert(schoolId));
      }
    }
    dispatch(stopLoading());
  };
}

/** The question on the screen, and the school that it is about. */
let question: { schoolId: string | null } | null = null;

/** Asks once, though a camera's home and the form above it both miss the accounts. The latest school counts. */
export function livestreamFetchAccountsErrorAlert(schoolId: string | null = null): AsyncAction {
  return dispatch => {
    if (question) {
      question.schoolId = schoolId;
      return;
    }
    const asked = { schoolId };
    question = asked;
    const close = () => {
      question = null;
    };
    offerToTryAgain(
      t('recordingCrud.streamingAccountError'),
      t('recordingCrud.unableToGetStreamingAccounts'),
      () => {
        close();
        dispatch(fetchLivestreamingAccountList(asked.schoolId));
      },
      close,
    );
  };
}

/** Shows that something is done about the accounts, until the work ends, however it does. */
export async function whileLoading(dispatch: Dispatch, work: () => Promise<void>): Promise<void> {
  dispatch(startLoading());
  try {
    await work();
  } finally {
    dispatch(stopLoading());
  }
}

export function startLoading(): AppAction {
  return { type: START_LOADING_LIVESTREAM };
}

export function stopLoading(): AppAction {
  return { type: STOP_LOADING_LIVESTREAM };
}

/** Null leaves the accounts as they are. */
export function loadAccounts(accounts: LivestreamAccount[] | null): AppAction {
  return { type: LOAD_ACCOUNTS_LIVESTREAM, payload: accounts };
}

/** The account that was chosen for a recording. */
export function updateLastAccount(accountId: string): AppAction {
  return { type: LAST_STORED_ACCOUNT_LIVESTREAM, payload: accountId };
}

/** The account that has just been linked. */
export function updateLastAccountWithNewAccount(accountId: string): AppAction {
  return { type: LAST_STORED_NEW_ACCOUNT_LIVESTREAM, payload: accountId };
}

export function error(message: string): AppAction {
  return { type: API_ERROR, payload: message };
}

export function dismissError(): AppAction {
  return { type: DISMISS_ERROR };
}

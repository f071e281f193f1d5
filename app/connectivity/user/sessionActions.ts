import { leaveCamera } from '@/app/connectivity/camera/leaveCamera';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import {
  getErrorMessage,
  logError,
  logInfo,
  setLoggingBaseURL,
  setLoggingUserInfo,
} from '@/app/logging/logging';
import { LoginApi } from '@/app/services/api/LoginApi';
import type { AppAction, AsyncAction } from '@/app/state/actions';
import {
  ADMIN_SET_BASE_URL,
  ADMIN_SET_VEYRA_SSID,
  BACKDOOR_SUCCESS,
  LOGIN_SUCCESS,
  LOGIN_WITH_TOKEN,
  LOGOUT,
} from '@/app/state/actionTypes';
import type { User } from '@/app/state/records/User';
import { getBaseAdminUrl, getBaseUrlV2 } from '@/app/state/selectors/cloudAddress';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { getIsCreatingNewRecording, getIsEditingRecording } from '@/app/state/selectors/recordingForms';
import { getUser } from '@/app/state/selectors/user';
import { rememberLogin } from '@/app/state/stillWanted';
import { normalizeBaseUrl } from '@/app/state/urls';
import { alert } from '@/platform/alert';
import { cookies } from '@/platform/cookies';
import { crashReporter } from '@/platform/crashReporter';
import { deleteARN, giveUpPushToken, refreshNotifications } from './notificationActions';

const { t } = OstrelI18n;

export const createSetBaseUrlAction = (baseUrl: string): AppAction => ({
  type: ADMIN_SET_BASE_URL,
  payload: { baseUrl },
});

const createSetVeyraWifiCredentialsAction = (veyraSsid: string, veyraPassphrase: string): AppAction => ({
  type: ADMIN_SET_VEYRA_SSID,
  payload: { veyraSsid, veyraPassphrase },
});

/** Takes in a user whom the log-in screens have authenticated, on another server if they name one. */
export function onLogin({
  user,
  baseUrl,
  onSuccess,
}: {
  user: User;
  baseUrl?: string;
  onSuccess?: () => void;
}): AsyncAction {
  return dispatch => {
    if (baseUrl) dispatch(changeServer(baseUrl));
    setUserIdAndAuthToken(user.userId, user.token);
    dispatch({ type: LOGIN_SUCCESS, payload: user });
    dispatch(refreshNotifications());
    onSuccess?.();
  };
}

/** Tells logs and crash reports at start-up which server and whom they belong to. */
export function refreshSystemConfigurations(token?: string | null, baseUrl?: string, userId?: string) {
  setLoggingBaseURL(baseUrl ?? '');
  setUserIdAndAuthToken(userId, token);
}

/** Checks a stored log-in against the cloud. Whatever goes wrong logs the user out. */
export function doLoginWithCurrentUser({
  user,
  onSuccess,
  onFailure,
}: {
  user: User & { token: string };
  onSuccess?: () => void;
  onFailure?: () => void;
}): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const isSameLogin = rememberLogin(getState);
    dispatch({ type: LOGIN_WITH_TOKEN });
    try {
      const isValid = await LoginApi.loginWithToken(getBaseUrlV2(getState()), user.token);
      if (!isValid || !isSameLogin()) throw new Error('Cannot log in with existing token');
      dispatch(refreshNotifications());
      onSuccess?.();
    } catch (error) {
      logError(
        `An unexpected error occurred while logging in user. User=${user.userId},Error=${getErrorMessage(error)}`,
        'AuthActions.doLoginWithCurrentUser',
      );
      onFailure?.();
      if (isSameLogin()) dispatch(logout());
    }
  };
}

export function logout(): AsyncAction {
  return (dispatch, getState) => {
    const state = getState();
    const isFormOpen = getIsCreatingNewRecording(state) || getIsEditingRecording(state);
    setUserIdAndAuthToken();
    // Not waited for: whatever the phone's Wi-Fi does, the user is logged out.
    dispatch(leaveCamera(getCurrentInstallationId(state)));
    // Reads the user's token before the next action clears it.
    dispatch(deleteARN());
    dispatch({ type: LOGOUT });
    // The form closes, perhaps in the middle of a save, which the cloud may have refused for the same reason.
    if (isFormOpen) {
      alert.show({ title: t('loginForm.loggedOut'), message: t('loginForm.recordingMayBeUnsaved') });
    }
    dispatch(giveUpPushToken());
    // A session of the cloud's would go on with whoever uses the app next.
    cookies.clear().catch(error => logError(getErrorMessage(error), 'logout'));
  };
}

/** Signs a system administrator in as another user, to help them. */
export function doBackdoor(
  adminToken: string,
  userId: string,
  email: string,
  password: string,
  onSuccess?: () => void,
  onFailure?: () => void,
): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const isSameLogin = rememberLogin(getState);
    try {
      const target = await LoginApi.backdoor(
        getBaseAdminUrl(getState()),
        adminToken,
        userId,
        email,
        password,
      );
      if (!isSameLogin()) return;
      // The cookies still belong to the administrator.
      await cookies.clear();
      const user = await LoginApi.getUserData(getBaseUrlV2(getState()), target.token);
      if (!isSameLogin()) return;
      if (!user) throw new Error('Cannot get info for backdoored user');
      // Not before: what an administrator does must never be filed under somebody else.
      setUserIdAndAuthToken(target.userId, target.token);
      dispatch({ type: BACKDOOR_SUCCESS, payload: { ...user, token: target.token } });
      onSuccess?.();
    } catch {
      onFailure?.();
    }
  };
}

/** Sends the app to another server, and the user to the log-in. Only for system administrators. */
export function setBaseUrl(url: string): AsyncAction {
  return (dispatch, getState) => {
    const user = getUser(getState());
    if (!user?.isSysAdmin || !url) return;
    logInfo(`Logging out user. User=${user.userId} `, 'SystemAdminActions.setBaseUrl');
    // Still at the server that knows this phone's registration: no other may get the user's token.
    dispatch(logout());
    dispatch(changeServer(url));
  };
}

/** Changes the Wi-Fi on which the app looks for cameras. */
export function setVeyraWifiCredentials(ssid: string, passphrase: string): AsyncAction {
  return dispatch => {
    dispatch(createSetVeyraWifiCredentialsAction(ssid, passphrase));
  };
}

function setUserIdAndAuthToken(userId?: string, token?: string | null) {
  setLoggingUserInfo(userId, token);
  crashReporter.setUser(userId);
}

function changeServer(url: string): AsyncAction {
  return dispatch => {
    const baseUrl = normalizeBaseUrl(url);
    setLoggingBaseURL(baseUrl);
    dispatch(createSetBaseUrlAction(baseUrl));
  };
}

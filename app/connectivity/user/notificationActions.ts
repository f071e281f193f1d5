import { askAgain } from '@/app/connectivity/askAgain';
import { getErrorMessage, logError, logWarn } from '@/app/logging/logging';
import { NotificationsApi } from '@/app/services/api/NotificationsApi';
import type { AppAction, AsyncAction } from '@/app/state/actions';
import {
  NOTIFS_DELETED_ARN,
  NOTIFS_REGISTRATION_SUCCESS,
  NOTIFS_REQUESTED_SYSTEM_PERMISSION,
  NOTIFS_UPDATE_SYSTEM_PERMISSION,
  NOTIFS_UPDATE_VEYRA_PERMISSION,
} from '@/app/state/actionTypes';
import { getBaseUrlV2 } from '@/app/state/selectors/cloudAddress';
import {
  getARN,
  getVeyraPermission,
  hasSystemPermissionBeenAllowed,
  hasSystemPermissionBeenRequested,
  hasVeyraPermissionBeenAllowed,
} from '@/app/state/selectors/notifications';
import { getAuthToken } from '@/app/state/selectors/session';
import { rememberLogin } from '@/app/state/stillWanted';
import {
  CLOUD_TIMEOUT_MS,
  NOTIFS_PERMISSION_ALLOWED,
  NOTIFS_PERMISSION_REJECTED,
} from '@/app/state/tables/constants';
import { push } from '@/platform/push';
import { withTimeout } from '@/platform/withTimeout';

export const allowVeyraNotifications = (): AppAction => ({
  type: NOTIFS_UPDATE_VEYRA_PERMISSION,
  payload: NOTIFS_PERMISSION_ALLOWED,
});

export const rejectVeyraNotifications = (): AppAction => ({
  type: NOTIFS_UPDATE_VEYRA_PERMISSION,
  payload: NOTIFS_PERMISSION_REJECTED,
});

export const allowSystemNotifications = (): AppAction => ({
  type: NOTIFS_UPDATE_SYSTEM_PERMISSION,
  payload: NOTIFS_PERMISSION_ALLOWED,
});

export const rejectSystemNotifications = (): AppAction => ({
  type: NOTIFS_UPDATE_SYSTEM_PERMISSION,
  payload: NOTIFS_PERMISSION_REJECTED,
});

export const requestedSystemPermission = (): AppAction => ({ type: NOTIFS_REQUESTED_SYSTEM_PERMISSION });

export const registrationSuccess = (arn: string | undefined): AppAction => ({
  type: NOTIFS_REGISTRATION_SUCCESS,
  payload: { arn },
});

export const deletedArnAction = (): AppAction => ({ type: NOTIFS_DELETED_ARN });

export const checkSystemNotificationPermission = (): Promise<boolean> => push.hasPermission();

export const requestSystemNotificationPermission = (): Promise<void> => push.requestPermission();

/** Takes the number off the app's icon. */
export const clearNotificationBadges = () => push.setBadgeCount(0);

/** Reads what the phone allows, once the phone has been asked. */
export function checkSystemPermission(): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    if (!hasSystemPermissionBeenRequested(getState())) return;
    const isAllowed = await checkSystemNotificationPermission();
    dispatch(isAllowed ? allowSystemNotifications() : rejectSystemNotifications());
  };
}

/** Asks the phone. When it allows notifications, the push client reports a token by itself. */
export function requestSystemPermission(): AsyncAction<Promise<void>> {
  return async dispatch => {
    dispatch(requestedSystemPermission());
    await requestSystemNotificationPermission();
    await dispatch(checkSystemPermission());
  };
}

/** Renews or ends this phone's registration, as the user and the phone allow. */
export function refreshNotifications(): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    if (!hasSystemPermissionBeenRequested(state)) return;
    const isWanted = hasVeyraPermissionBeenAllowed(state) && hasSystemPermissionBeenAllowed(state);
    if (isWanted) {
      await dispatch(requestSystemPermission());
      return;
    }
    dispatch(giveUpPushToken());
    await dispatch(deleteARN());
  };
}

export function allowNotificationsInSettings(): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const wasRequested = hasSystemPermissionBeenRequested(getState());
    dispatch(allowVeyraNotifications());
    await dispatch(wasRequested ? refreshNotifications() : requestSystemPermission());
  };
}

export function rejectNotificationsInSettings(): AsyncAction<Promise<void>> {
  return async dispatch => {
    dispatch(rejectVeyraNotifications());
    dispatch(refreshNotifications());
  };
}

/** The phone may report its token when nobody is logged in, or when the user no longer wants notifications. */
export function registerDeviceToken(pushToken: string): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    const baseUrl = getBaseUrlV2(state);
    const token = getAuthToken(state);
    if (!token) return;
    const isSameLogin = rememberLogin(getState);
    const isWanted = () => isSameLogin() && getVeyraPermission(getState()) !== NOTIFS_PERMISSION_REJECTED;
    if (getARN(state)) await dispatch(deleteARN());
    if (!isWanted()) return;
    try {
      const register = () =>
        withTimeout(
          NotificationsApi.registerDeviceToken(baseUrl, token, pushToken),
          CLOUD_TIMEOUT_MS,
          () => new Error('The cloud does not answer'),
        );
      // One lost answer, and no notification would come, though the settings say that they are on.
      const arn = await askAgain(register, isWanted, 'registerDeviceToken');
      if (arn === null) return;
      if (!isSameLogin()) {
        if (arn) await NotificationsApi.deleteARN(baseUrl, token, arn);
        return;
      }
      // The phone may report its token twice at once, and only one registration is remembered.
      const known = getARN(getState());
      dispatch(registrationSuccess(arn));
      if (!isWanted()) await dispatch(deleteARN());
      if (known && arn && known !== arn) await NotificationsApi.deleteARN(baseUrl, token, known);
    } catch (error) {
      logError(String(error), 'registerDeviceToken');
    }
  };
}

/**
 * The store forgets the registration at once, and the cloud when it answers. Without an answer the store gets it
 * back: the next start with the same user tries again.
 */
export function deleteARN(): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    const arn = getARN(state);
    if (!arn) return;
    const isSameLogin = rememberLogin(getState);
    dispatch(deletedArnAction());
    try {
      const removal = NotificationsApi.deleteARN(getBaseUrlV2(state), getAuthToken(state), arn);
      await withTimeout(removal, CLOUD_TIMEOUT_MS, () => new Error('The cloud does not answer'));
    } catch (error) {
      logError(String(error), 'deleteARN');
      if (isSameLogin() && !getARN(getState())) dispatch(registrationSuccess(arn));
    }
  };
}

/**
 * For a phone without a user, or whose user wants no notifications. The cloud may never have heard of the log-out,
 * or may have refused what a lapsed log-in asked for, and would go on telling whoever has the phone about the last
 * user's cameras.
 */
export function giveUpPushToken(): AsyncAction<Promise<void>> {
  return async (_dispatch, getState) => {
    if (!hasSystemPermissionBeenRequested(getState())) return;
    try {
      await push.giveUpToken();
    } catch (error) {
      // Each start tries again.
      logWarn(`The phone keeps its push token. ${getErrorMessage(error)}`, 'giveUpPushToken');
    }
  };
}

/*
 * Reducer for the state of notifications on this phone. The phone's permission, the user's own
 * choice and the registration are kept apart, and a change to one leaves the others untouched.
 */
import type { AppAction } from '@/app/state/actions';
import {
  NOTIFS_DELETED_ARN,
  NOTIFS_REGISTRATION_SUCCESS,
  NOTIFS_REQUESTED_SYSTEM_PERMISSION,
  NOTIFS_UPDATE_SYSTEM_PERMISSION,
  NOTIFS_UPDATE_VEYRA_PERMISSION,
} from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';
import { NOTIFS_PERMISSION_REJECTED } from '@/app/state/tables/constants';

export type NotificationPermission = 'allowed' | 'rejected';

export type NotificationsState = {
  /** The cloud's id of this phone's registration. */
  arn?: string;
  /** The user's choice in the app; null before the user chose. */
  veyraPermission: NotificationPermission | null;
  /** The phone's permission as last checked. */
  systemPermission: NotificationPermission;
  /**
   * Nothing in this reducer sets it back to false.
   */
  systemPermissionRequested: boolean;
};

/**
 * Until the first check the phone's permission counts as rejected. `arn` is left out, so it is
 * undefined before a registration.
 */
const initialState: NotificationsState = {
  systemPermissionRequested: false,
  veyraPermission: null,
  systemPermission: NOTIFS_PERMISSION_REJECTED,
};

export function notifications(state = initialState, action: AppAction): NotificationsState {
  switch (action.type) {
    case NOTIFS_UPDATE_SYSTEM_PERMISSION:
      return changeFields(state, { systemPermission: action.payload });
    case NOTIFS_UPDATE_VEYRA_PERMISSION:
      return changeFields(state, { veyraPermission: action.payload });
    case NOTIFS_REQUESTED_SYSTEM_PERMISSION:
      return changeFields(state, { systemPermissionRequested: true });
    case NOTIFS_REGISTRATION_SUCCESS:
      // A registration that brings no id keeps the one held; removing it takes NOTIFS_DELETED_ARN.
      return changeFields(state, { arn: action.payload.arn || state.arn });
    case NOTIFS_DELETED_ARN:
      return changeFields(state, { arn: undefined });
    default:
      return state;
  }
}

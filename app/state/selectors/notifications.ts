import type { RootState } from '@/app/state/RootState';
import type { NotificationPermission } from '@/app/state/slices/notifications';
import { NOTIFS_PERMISSION_ALLOWED } from '@/app/state/tables/constants';

/** The cloud's id of this phone's registration for push notifications. */
export const getARN = ({ notifications }: RootState): string | undefined => notifications.arn;

/** What the user chose in the app. */
export const getVeyraPermission = ({ notifications }: RootState): NotificationPermission | null =>
  notifications.veyraPermission;

/** What the phone allows, as last read. */
export const getSystemPermission = ({ notifications }: RootState): NotificationPermission =>
  notifications.systemPermission;

export const hasSystemPermissionBeenRequested = ({ notifications }: RootState): boolean =>
  notifications.systemPermissionRequested;

export const hasVeyraPermissionBeenAllowed = (state: RootState): boolean =>
  getVeyraPermission(state) === NOTIFS_PERMISSION_ALLOWED;

export const hasSystemPermissionBeenAllowed = (state: RootState): boolean =>
  getSystemPermission(state) === NOTIFS_PERMISSION_ALLOWED;

export const isPermissionGranted = (state: RootState): boolean =>
  hasSystemPermissionBeenRequested(state) &&
  hasSystemPermissionBeenAllowed(state) &&
  hasVeyraPermissionBeenAllowed(state);

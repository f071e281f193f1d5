export type NotificationPermission = 'allowed' | 'rejected';

export type NotificationsState = {
  /** The cloud's id of this phone's registration. */
  arn?: string;
  /** The user's choice in the app; null before the user chose. */
  veyraPermission: NotificationPermission | null;
  /** The phone's permission as last checked. */
  systemPermission: NotificationPermission;
  systemPermissionRequested: boolean;
};

/** The cloud's own fields of a notification. Those that were no texts have become JSON texts. */
export type PushFields = Partial<Record<string, string>>;

/** A notification, laid out as each system lays it out. */
export type PushNotification = {
  /** The person tapped it. */
  userInteraction?: boolean;
  /** It arrived while the app was in the foreground. */
  foreground?: boolean;
  notificationType?: string;
  notificationId?: string;

  /** Android */
  title?: string;
  message?: string;
  /** Android: the cloud's fields, or a JSON text of them. iOS: the same as `_data`, which comes first. */
  data?: PushFields | string;

  /** iOS: the cloud's fields; `data` among them is a JSON text of the ones about the camera. */
  _data?: PushFields;
  _alert?: PushAlert;
  alert?: PushAlert;

  /** Must be called once the notification has been dealt with. */
  finish(fetchResult: 'noData'): void;
};

export type PushAlert = { title?: string; body?: string };

export type PushListeners = {
  /** Called each time the phone has a token to register. */
  onToken(token: string): void;
  /** Called for every notification but the one that launched the app. */
  onNotification(notification: PushNotification): void;
};

export type Push = {
  /** Asks the person for nothing. */
  configure(listeners: PushListeners): void;
  /** Whether the phone shows any of the app's alerts, badges or sounds. */
  hasPermission(): Promise<boolean>;
  /** Settles once the person has answered. When that was a yes, the token follows. */
  requestPermission(): Promise<void>;
  /**
   * Ends all notifications to this phone, whatever servers believe, until `requestPermission` gets a new token.
   * Fails on an Android phone without internet.
   */
  giveUpToken(): Promise<void>;
  /** Gives the notification whose tap launched the app, once. */
  popLaunchNotification(): Promise<PushNotification | null>;
  /** The number on the app's icon. Android makes its own. */
  setBadgeCount(count: number): Promise<void>;
};

/** The notifications that the app handles, in the cloud's words. */
export enum PushNotificationType {
  UpcomingRestreamInvalid = 'VeyraUpcomingRestreamInvalid',
  OverlappingPublishEvent = 'VeyraOverlappingPublishEvent',
  InternalBattery = 'VeyraInternalBattery',
  KivoCamOsRelease = 'VeyraKivoCamOsRelease',
  LowBattery = 'VeyraLowBattery',
}

/** What the app takes from a notification. Missing texts are empty. */
export type PushNotificationData = {
  title: string;
  message: string;
  installationId: string;
  publishEventId?: string;
};

/*
 * Turns push notifications into navigation. A notification is reduced to its type and, by a parser
 * for each platform, to a title, a message and the ids of a camera and a recording; the type then
 * chooses the deep link that is dispatched. onNotification is the common path, and popNotification
 * feeds the one that launched the app into it. Since loading, or an alert left open, takes time,
 * both remember the login at the start and drop the link when it has changed.
 */
import { kivoCamOsReleaseFromNotification } from '@/app/connectivity/installation/installationDataActions';
import {
  internalBatteryFromNotification,
  lowBatteryFromNotification,
  overlappingEventFromNotification,
  upcomingEventRestreamInvalidFromNotification,
} from '@/app/connectivity/recordings/recordingDeepLinks';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { Func } from '@/app/logging/Func';
import { getErrorMessage, logError, logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import type { AsyncAction } from '@/app/state/actions';
import { type PushNotificationData, PushNotificationType } from '@/app/state/records/PushNotification';
import { getIsLoggedIn } from '@/app/state/selectors/session';
import { rememberLogin } from '@/app/state/stillWanted';
import { alert } from '@/platform/alert';
import { os } from '@/platform/os';
import { push } from '@/platform/push';
import type { PushFields, PushNotification } from '@/platform/push.types';

type DeepLink = (data: PushNotificationData) => AsyncAction<unknown>;

/** What the notification is about. */
type CameraFields = {
  installationId?: string;
  /**
   * Missing when the notification is about a camera as a whole.
   */
  publishEventId?: string;
  /** A list, or a JSON text of one. */
  installationIds?: string | string[];
};

/**
 * The record must have an entry for each type, so a new one does not compile until it has a link.
 * Each entry takes just the ids it needs.
 */
const deepLinks: Record<PushNotificationType, DeepLink> = {
  [PushNotificationType.UpcomingRestreamInvalid]: ({ installationId, publishEventId }) =>
    upcomingEventRestreamInvalidFromNotification(installationId, publishEventId),
  [PushNotificationType.OverlappingPublishEvent]: ({ installationId, publishEventId }) =>
    overlappingEventFromNotification(installationId, publishEventId),
  [PushNotificationType.InternalBattery]: ({ installationId }) =>
    internalBatteryFromNotification(installationId),
  [PushNotificationType.KivoCamOsRelease]: () => kivoCamOsReleaseFromNotification(),
  [PushNotificationType.LowBattery]: ({ installationId }) => lowBatteryFromNotification(installationId),
};

/**
 * Leads the user to what a notification is about: at once when it brought them into the app, after asking when
 * they were in it already.
 */
export function onNotification(notification: PushNotification): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const notificationType = parseNotificationType(notification);
    const notificationId = parseNotificationId(notification);
    // Logged before any check, so unknown types and late ones count as entering the app too.
    if (!notification.foreground) {
      logEvent(Func.EnteredApp, Op.PushNotifications, { notificationId, notificationType });
    }

    // Narrows the text to a known type. The fallback "unknown" finds none and ends here, without
    // an error.
    const type = Object.values(PushNotificationType).find(known => known === notificationType);
    // One that is late is about the cameras of somebody who has logged out.
    if (!type || !getIsLoggedIn(getState())) return;
    let data: PushNotificationData;
    try {
      data = parseNotificationData(notification);
    } catch (error) {
      // On iOS a missing alert or a text that is no JSON ends here. The Android parser catches its
      // JSON errors itself and goes on.
      logError(`A push notification can't be read: ${getErrorMessage(error)}`, 'onNotification');
      return;
    }
    // Only builds the action; nothing happens until it is dispatched.
    const deepLink = deepLinks[type](data);
    // The alert may stay open for long. If the user logs out meanwhile, pressing the button does
    // nothing.
    const isSameLogin = rememberLogin(getState);
    // With an alert, the promise settles as soon as it is shown; otherwise it waits until the link
    // is done.
    if (notification.foreground) askToFollow(data, () => isSameLogin() && dispatch(deepLink));
    else await dispatch(deepLink);
  };
}

/** For the notification that launched the app. Its screens need the user's data, so these must be loaded. */
export function popNotification(): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    // Taken before the wait, so a log-out during it discards the notification.
    const isSameLogin = rememberLogin(getState);
    const notification = await push.popLaunchNotification();
    if (notification && isSameLogin()) dispatch(onNotification(notification));
  };
}

function askToFollow({ title, message }: PushNotificationData, follow: () => void) {
  alert.show({
    title,
    message,
    buttons: [
      { text: OstrelI18n.t('recordingCrud.view'), onPress: follow },
      { text: OstrelI18n.t('recordingCrud.ignoreForNow'), style: 'cancel' },
    ],
  });
}

function parseNotificationType({ notificationType, _data, data }: PushNotification): string {
  // The type may be outside or among the fields, where _data hides data completely. An empty text
  // falls through to the next place, as a missing one does.
  return notificationType || fieldsOf(_data ?? data).notificationType || 'unknown';
}

function parseNotificationId({ notificationId, _data, data }: PushNotification): string {
  return notificationId || fieldsOf(_data ?? data).notificationId || 'unknown';
}

function parseNotificationData(notification: PushNotification): PushNotificationData {
  return os.name === 'ios' ? parseIOSNotification(notification) : parseAndroidNotification(notification);
}

function parseIOSNotification({ _data, data, _alert, alert }: PushNotification): PushNotificationData {
  // The fields hold the ids as a JSON text under data, one level below the type.
  const camera = parseCameraFields(fieldsOf(_data ?? data).data);
  const shown = _alert ?? alert;
  if (!shown) throw new Error('It has no alert');
  return { title: shown.title ?? '', message: shown.body ?? '', ...idsOf(camera) };
}

function parseAndroidNotification({
  title = '',
  message = '',
  data,
}: PushNotification): PushNotificationData {
  let camera: CameraFields = fieldsOf(data);
  // One missing id is enough to try data as a text. For { installationId: 'a' } the text is
  // "[object Object]", parsing throws before the assignment, and camera keeps its fields.
  if (!camera.installationId || !camera.publishEventId) {
    try {
      camera = parseCameraFields(String(data));
    } catch (error) {
      // Separate fields are no JSON text. Those that are there still count.
      logError(
        `Error occurred while JSON.parsing notification.data: ${getErrorMessage(error)}`,
        'parseAndroidNotification',
      );
    }
  }
  return { title, message, ...idsOf(camera) };
}

function fieldsOf(data: PushNotification['data']): PushFields {
  // A text has no fields to offer, so callers get undefined for each and use their fallbacks.
  return typeof data === 'object' ? data : {};
}

function parseCameraFields(json = ''): CameraFields {
  // The text "null" is valid JSON and counts as no fields.
  return JSON.parse(json) ?? {};
}

function idsOf({ installationId, installationIds, publishEventId }: CameraFields) {
  // A single id wins over the list. Without either, the id is empty rather than missing.
  return { installationId: installationId || firstOf(installationIds), publishEventId };
}

/** The cloud may also send the text "undefined". */
function firstOf(installationIds: CameraFields['installationIds'] = []): string {
  try {
    // The text '["a","b"]' gives "a", and an empty list gives an empty id.
    const ids = typeof installationIds === 'string' ? JSON.parse(installationIds) : installationIds;
    return ids[0] ?? '';
  } catch {
    return '';
  }
}

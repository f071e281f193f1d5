import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  clearLastNotificationResponse,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  type Notification,
  requestPermissionsAsync,
  setBadgeCountAsync,
  setNotificationHandler,
  unregisterForNotificationsAsync,
} from 'expo-notifications';
import { foreground } from './foreground';
import { os } from './os';
import type { Push, PushFields, PushNotification } from './push.types';

// A tap that launched the app may reach it a moment after its start. The library keeps it until it is popped.
const launchMs = 3000;
let launchEndsAt = 0;

// Android makes a token at the very first start; nobody wants it before the person has said yes.
let wantsToken = false;

/** The phone still has the token that it should have given up. */
let isTokenStale = false;

export const push: Push = {
  configure({ onToken, onNotification }) {
    launchEndsAt = Date.now() + launchMs;

    // The app itself tells what arrives in the foreground.
    setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: false,
        shouldShowList: false,
        shouldPlaySound: false,
        shouldSetBadge: false,
      }),
    });
    addPushTokenListener(token => {
      if (wantsToken) onToken(String(token.data));
    });
    addNotificationReceivedListener(notification => {
      onNotification(toPushNotification(notification, { foreground: foreground.state !== 'background' }));
    });
    addNotificationResponseReceivedListener(({ notification }) => {
      if (Date.now() < launchEndsAt) return;
      clearLastNotificationResponse();
      onNotification(toPushNotification(notification, { userInteraction: true }));
    });
  },

  async hasPermission() {
    const { status, ios } = await getPermissionsAsync();
    if (!ios) return status === 'granted';
    return Boolean(ios.allowsAlert || ios.allowsBadge || ios.allowsSound);
  },

  async requestPermission() {
    await requestPermissionsAsync();
    if (!(await push.hasPermission())) return;
    // A phone without internet has no token; the next login asks again.
    reportToken().catch(error => console.warn(`There is no push token: ${error.message}`));
  },

  async giveUpToken() {
    wantsToken = false;
    isTokenStale = true;
    await unregisterForNotificationsAsync();
    isTokenStale = false;
  },

  async popLaunchNotification() {
    launchEndsAt = 0;
    const response = getLastNotificationResponse();
    clearLastNotificationResponse();
    return response && toPushNotification(response.notification, { userInteraction: true });
  },

  async setBadgeCount(count) {
    // Android counts the unread notifications by itself, and the library would throw them all away for a 0.
    if (os.name === 'ios') await setBadgeCountAsync(count);
  },
};

/** The listener gets the token. A stale one would bring the notifications of who had the phone before. */
async function reportToken() {
  if (isTokenStale) await push.giveUpToken();
  wantsToken = true;
  await getDevicePushTokenAsync();
}

function toPushNotification(
  { request: { content, trigger } }: Notification,
  arrival: Pick<PushNotification, 'foreground' | 'userInteraction'>,
): PushNotification {
  const push = trigger && 'type' in trigger && trigger.type === 'push' ? trigger : undefined;
  // Android gives no message for a tap on what the system itself had shown, but the fields are there.
  const fields = toTexts(push?.payload ?? push?.remoteMessage?.data ?? content.data ?? {});
  const common = {
    ...arrival,
    notificationType: fields.notificationType,
    notificationId: fields.notificationId,
    // The library has done this by itself.
    finish() {},
  };
  const title = content.title ?? undefined;
  const text = content.body ?? undefined;
  return os.name === 'ios'
    ? { ...common, _data: fields, _alert: { title, body: text } }
    : { ...common, title, message: text, data: fields.data ?? fields };
}

function toTexts(fields: Record<string, unknown>): PushFields {
  return Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [
      name,
      typeof value === 'string' ? value : JSON.stringify(value),
    ]),
  );
}

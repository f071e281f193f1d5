/*
 * Tests push on a mocked expo-notifications. It is configured a single time, and the helpers at
 * the end call the listeners that it registered then. The state inside push therefore goes on from
 * test to test: the launch window, the wish for a token and the stale token. The order of the
 * tests matters.
 */
import * as Library from 'expo-notifications';
import { os } from './os';
import { push } from './push';
import type { PushNotification } from './push.types';

jest.mock('expo-notifications', () => ({
  setNotificationHandler: jest.fn(),
  addPushTokenListener: jest.fn(),
  addNotificationReceivedListener: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(),
  getLastNotificationResponse: jest.fn(),
  clearLastNotificationResponse: jest.fn(),
  getPermissionsAsync: jest.fn(),
  requestPermissionsAsync: jest.fn(),
  getDevicePushTokenAsync: jest.fn(async () => ({})),
  unregisterForNotificationsAsync: jest.fn(async () => {}),
}));

const library = jest.mocked(Library);
const received: PushNotification[] = [];
const tokens: string[] = [];

beforeAll(() => {
  // The clock stands still, so the 3000 ms of the launch do not run out before a test pops the
  // launch notification.
  jest.useFakeTimers();
  push.configure({
    onToken: token => tokens.push(token),
    onNotification: notification => received.push(notification),
  });
});

beforeEach(() => {
  // The listener holds this very array, so it is emptied instead of replaced.
  received.length = 0;
});

afterEach(() => jest.restoreAllMocks());

const about = { installationId: 'north', publishEventId: 'final' };

// Each row has the system, the layout, the content, the trigger and the expected part of the
// result. The fields come from the remote message, from the iOS payload or, when the trigger has
// neither, from content.data.
test.each([
  [
    'android',
    'with separate fields',
    { title: 'Low battery', body: 'Charge it.' },
    { remoteMessage: { data: { ...about, notificationType: 'VeyraLowBattery', notificationId: '7' } } },
    {
      title: 'Low battery',
      message: 'Charge it.',
      notificationType: 'VeyraLowBattery',
      notificationId: '7',
      data: about,
    },
  ],
  [
    'android',
    'with one JSON text',
    { title: 'Low battery', body: 'Charge it.' },
    { remoteMessage: { data: { data: JSON.stringify(about), notificationType: 'VeyraLowBattery' } } },
    { notificationType: 'VeyraLowBattery', data: JSON.stringify(about) },
  ],
  [
    'android',
    'that the system had shown by itself',
    { title: null, body: null, data: { ...about, notificationType: 'VeyraLowBattery' } },
    {},
    { notificationType: 'VeyraLowBattery', data: about },
  ],
  [
    'ios',
    'with one JSON text',
    { title: 'Low battery', body: 'Charge it.', data: null },
    { payload: { aps: {}, data: JSON.stringify(about), notificationType: 'VeyraLowBattery' } },
    {
      notificationType: 'VeyraLowBattery',
      _data: { data: JSON.stringify(about), notificationType: 'VeyraLowBattery' },
      _alert: { title: 'Low battery', body: 'Charge it.' },
    },
  ],
] as const)('%s: a notification %s', (name, _layout, content, trigger, expected) => {
  jest.replaceProperty(os, 'name', name);

  arrive(notification(content, trigger));

  // Extra fields are allowed: in the iOS row, _data also holds aps as the text '{}'.
  expect(received).toMatchObject([{ ...expected, foreground: true }]);
});

test('the tap that launched the app waits until it is popped, later taps do not', async () => {
  const launching = { notification: notification({ title: 'Launch' }) };
  library.getLastNotificationResponse.mockReturnValueOnce(launching as Library.NotificationResponse);
  // Still within the launch window, so the listener drops this tap; the pop below delivers it.
  tap(launching.notification);
  expect(received).toEqual([]);
  await expect(push.popLaunchNotification()).resolves.toMatchObject({ _alert: { title: 'Launch' } });

  // The pop has set the end of the window to 0, so this tap goes straight through.
  tap(notification({ title: 'Later' }));
  expect(received).toMatchObject([{ userInteraction: true, _alert: { title: 'Later' } }]);
});

test('a token counts only once the person has allowed notifications', async () => {
  // Nobody has asked for permission yet, so push ignores the token.
  reportToken('at the first start');
  library.getPermissionsAsync.mockResolvedValueOnce({
    status: 'denied',
  } as Library.NotificationPermissionsStatus);
  await push.requestPermission();
  reportToken('after a no');

  library.getPermissionsAsync.mockResolvedValueOnce({
    status: 'granted',
  } as Library.NotificationPermissionsStatus);
  // This does not wait for the token, but push wants one by the time it resolves, so the next
  // report counts.
  await push.requestPermission();
  reportToken('after a yes');

  expect(tokens).toEqual(['after a yes']);
});

test('the next person gets a new token, even if the last one could not be given up at once', async () => {
  // The failure leaves the token marked as stale, while push has already stopped listening for
  // tokens.
  library.unregisterForNotificationsAsync.mockRejectedValueOnce(new Error('No internet'));
  await expect(push.giveUpToken()).rejects.toThrow('No internet');
  reportToken('after the log-out');
  expect(tokens).not.toContain('after the log-out');

  library.getPermissionsAsync.mockResolvedValueOnce({
    status: 'granted',
  } as Library.NotificationPermissionsStatus);
  library.getDevicePushTokenAsync.mockImplementationOnce(async () => {
    // The first call is the one that failed above. A second one by now shows that push gave up the
    // old token before it asked for another.
    const isNew = library.unregisterForNotificationsAsync.mock.calls.length === 2;
    reportToken(isNew ? 'new' : 'of the last person');
    return { type: 'ios', data: 'new' };
  });
  await push.requestPermission();
  // requestPermission resolves without the token, so the promises still under way get their turn
  // here.
  await jest.advanceTimersByTimeAsync(0);
  expect(tokens.at(-1)).toBe('new');
});

function notification(content: object, trigger: object = {}) {
  // Without the type 'push', toPushNotification would look at neither payload nor remoteMessage.
  return { request: { content, trigger: { type: 'push', ...trigger } } } as Library.Notification;
}

function arrive(notification: Library.Notification) {
  // The first argument of the first call is the listener that configure handed over.
  library.addNotificationReceivedListener.mock.calls[0]?.[0](notification);
}

function tap(notification: Library.Notification) {
  library.addNotificationResponseReceivedListener.mock.calls[0]?.[0]({ notification, actionIdentifier: '' });
}

function reportToken(data: string) {
  library.addPushTokenListener.mock.calls[0]?.[0]({ type: 'ios', data });
}

/*
 * Plays the phone's push notifications from a script: `pushScript` holds the permission, the token
 * and the launch notification, and `push` reads and changes that same object. `configure` has to
 * come first, since a token or a delivery that finds no listeners is dropped without an error.
 */
import { networkScript } from './network.web';
import type { Push, PushListeners, PushNotification } from './push.types';

type Answer = 'granted' | 'refused';

let listeners: PushListeners | undefined;

export const pushScript = {
  permission: 'undecided' as Answer | 'undecided',
  /** What somebody 'undecided' says when asked. A refusal lasts, as on phones. */
  answer: 'granted' as Answer,
  token: 'token-of-the-scripted-phone',
  /** Whether notifications would reach the phone. */
  holdsToken: false,
  launchNotification: null as PushNotification | null,
  badgeCount: 0,

  deliver(notification: Omit<PushNotification, 'finish'> & Partial<PushNotification>) {
    // The empty `finish` stands before the spread, so one that the caller gives wins.
    listeners?.onNotification({ finish() {}, ...notification });
  },
};

export const push: Push = {
  configure(newListeners) {
    listeners = newListeners;
  },

  hasPermission: async () => pushScript.permission === 'granted',

  async requestPermission() {
    if (pushScript.permission === 'undecided') pushScript.permission = pushScript.answer;
    if (pushScript.permission !== 'granted') return;
    pushScript.holdsToken = true;
    listeners?.onToken(pushScript.token);
  },

  async giveUpToken() {
    if (!networkScript.isOnline) throw new Error('The push service is out of reach');
    pushScript.holdsToken = false;
  },

  async popLaunchNotification() {
    const notification = pushScript.launchNotification;
    // Cleared before it is given, so a second call gets null.
    pushScript.launchNotification = null;
    return notification;
  },

  async setBadgeCount(count) {
    pushScript.badgeCount = count;
  },
};

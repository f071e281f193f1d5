import type { Push, PushListeners, PushNotification } from './push.types';

type Answer = 'granted' | 'refused';

let listeners: PushListeners | undefined;

export const pushScript = {
  permission: 'undecided' as Answer | 'undecided',
  /** What somebody 'undecided' says when asked. A refusal lasts, as on phones. */
  answer: 'granted' as Answer,
  token: 'token-of-the-scripted-phone',
  launchNotification: null as PushNotification | null,
  badgeCount: 0,

  deliver(notification: Omit<PushNotification, 'finish'> & Partial<PushNotification>) {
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
    if (pushScript.permission === 'granted') listeners?.onToken(pushScript.token);
  },

  async popLaunchNotification() {
    const notification = pushScript.launchNotification;
    pushScript.launchNotification = null;
    return notification;
  },

  async setBadgeCount(count) {
    pushScript.badgeCount = count;
  },
};

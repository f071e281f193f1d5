import type { Dispatch } from '@/app/state/actions';
import { push } from '@/platform/push';
import { registerDeviceToken } from './notificationActions';
import { onNotification } from './pushNotificationActions';

/** Called once, before the first screen: hands the phone's push tokens and notifications to the store. */
export function configure({ dispatch }: { dispatch: Dispatch }): void {
  push.configure({
    onToken(token) {
      dispatch(registerDeviceToken(token));
    },
    onNotification(notification) {
      if (!notification.userInteraction && !notification.foreground) return;
      dispatch(onNotification(notification));
      notification.finish('noData');
    },
  });
}

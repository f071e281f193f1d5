import type { UtilityName } from '@/sylvo/components/icons/UtilityIcon.component';
import type { ToastAction } from './ToastContent.component';

export type ToastDuration = 'short' | 'long' | 'indefinite';

/** How long a toast stays, -1 if it doesn't leave by itself. What is important can't pass by unread. */
export function getToastDurationMillis(
  type?: UtilityName,
  action?: ToastAction,
  duration?: ToastDuration,
): number {
  if (type === 'critical') {
    if (__DEV__ && duration && duration !== 'indefinite') {
      console.warn(`Critical toasts can not be dismissed. Duration of "${duration}" will be ignored.`);
    }
    return -1;
  }
  if (action && duration === 'short') {
    if (__DEV__) {
      console.warn(
        'Toasts with an action must be shown longer than 4 seconds. Duration of "short" will be changed to "long".',
      );
    }
    return 8000;
  }
  if (duration === 'short') return 4000;
  return duration === 'long' ? 8000 : -1;
}

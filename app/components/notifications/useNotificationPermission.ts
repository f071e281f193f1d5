import { useState } from 'react';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import {
  allowVeyraNotifications,
  refreshNotifications,
  rejectVeyraNotifications,
  requestSystemPermission,
} from '@/app/connectivity';
import {
  hasSystemPermissionBeenAllowed,
  hasSystemPermissionBeenRequested,
  isPermissionGranted,
} from '@/app/state/selectors/notifications';
import { opener } from '@/platform/opener';

/** For steps that ask the user for notifications: in the app first, then on the phone. */
export function useNotificationPermission() {
  const dispatch = useAppDispatch();
  const wasPhoneAsked = useAppSelector(hasSystemPermissionBeenRequested);
  const doesPhoneAllow = useAppSelector(hasSystemPermissionBeenAllowed);
  const isGranted = useAppSelector(isPermissionGranted);
  const [isBusy, setIsBusy] = useState(false);

  /** `onAllowed` is for a phone that needs no question, because it allows notifications already. */
  async function allow(onAllowed?: () => void) {
    // Another press would open the phone's settings behind its question.
    if (isBusy) return;
    dispatch(allowVeyraNotifications());
    if (!wasPhoneAsked) {
      setIsBusy(true);
      await dispatch(requestSystemPermission()).finally(() => setIsBusy(false));
    } else if (!doesPhoneAllow) {
      await opener.openSettings('app');
    } else {
      // The cloud has forgotten this phone when the user had turned notifications off.
      dispatch(refreshNotifications());
      onAllowed?.();
    }
  }

  return { isGranted, isBusy, allow, reject: () => dispatch(rejectVeyraNotifications()) };
}

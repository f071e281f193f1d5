import type { AsyncAction } from '@/app/state/actions';
import { disconnectFromCameraWifi, stopPollingVeyraWifiConnection } from './connectionActions';

/**
 * For leaving an installation while the phone may be on its camera's Wi-Fi. Otherwise the watchdog would keep
 * the phone there, and this camera would answer for the next one.
 */
export function leaveCamera(): AsyncAction<Promise<void>> {
  return async dispatch => {
    dispatch(stopPollingVeyraWifiConnection());
    await dispatch(disconnectFromCameraWifi());
  };
}

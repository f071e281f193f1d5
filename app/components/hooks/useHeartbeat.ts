import { useEffect, useState } from 'react';
import { startPollingInstallationHeartbeat, stopPollingInstallationHeartbeat } from '@/app/connectivity';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { random } from '@/platform/random';
import { useAppDispatch } from './useAppDispatch';
import { useAppSelector } from './useAppSelector';

/**
 * Watches the current camera's heartbeat while the phone isn't on the camera's own Wi-Fi. With
 * `fallbackToWifi` the phone joins that when the camera is offline, unless another screen forbids it.
 */
export function useHeartbeat(enabled = true, fallbackToWifi = true): void {
  const dispatch = useAppDispatch();
  const [subscriberId] = useState(() => random.randomUuid());
  const isOnCameraWifi = useAppSelector(AppConnectivitySelectors.connectedToLocalDevice);
  const isWanted = enabled && !isOnCameraWifi;

  useEffect(() => {
    const stop = () => {
      dispatch(stopPollingInstallationHeartbeat(subscriberId));
    };
    if (isWanted) dispatch(startPollingInstallationHeartbeat(subscriberId, fallbackToWifi));
    else stop();
    return stop;
  }, [dispatch, subscriberId, isWanted, fallbackToWifi]);
}

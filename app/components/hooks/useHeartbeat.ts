import { startPollingInstallationHeartbeat, stopPollingInstallationHeartbeat } from '@/app/connectivity';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { useAppSelector } from './useAppSelector';
import { usePolling } from './usePolling';

/**
 * Watches the current camera's heartbeat while the phone isn't on the camera's own Wi-Fi. With
 * `fallbackToWifi` the phone joins that when the camera is offline, unless another screen forbids it.
 */
export function useHeartbeat(enabled = true, fallbackToWifi = true): void {
  const isOnCameraWifi = useAppSelector(AppConnectivitySelectors.connectedToLocalDevice);
  usePolling(
    id => startPollingInstallationHeartbeat(id, fallbackToWifi),
    stopPollingInstallationHeartbeat,
    enabled && !isOnCameraWifi,
  );
}

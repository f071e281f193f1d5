import { startPollingInstallationHeartbeat, stopPollingInstallationHeartbeat } from '@/app/connectivity';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { useAppSelector } from './useAppSelector';
import { usePolling } from './usePolling';

/**
 * Watches the current camera's heartbeat while the phone isn't on the camera's own Wi-Fi. With
 * `fallbackToWifi` the phone joins that when the camera is offline, unless another screen forbids it.
 */
export function useHeartbeat(enabled = true, fallbackToWifi = true): void {
  const isOnCameraWifi = useAppSelector(AppConnectivitySelectors.connectedToLocalDevice);
  const installationId = useAppSelector(getCurrentInstallationId);
  // The loop stays with the camera that it began with, so another one needs new subscribers.
  const nameOf = (id: string) => `${id} ${installationId}`;
  usePolling(
    id => startPollingInstallationHeartbeat(nameOf(id), fallbackToWifi),
    id => stopPollingInstallationHeartbeat(nameOf(id)),
    enabled && !isOnCameraWifi,
  );
}

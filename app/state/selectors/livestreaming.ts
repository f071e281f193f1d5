import type { RootState } from '@/app/state/RootState';
import { CurrentDeviceNetworkConnectivity } from '@/app/state/records/CurrentDeviceNetworkConnectivity';
import { PublishEventType } from '@/app/state/records/PublishEvent';
import { AppConnectivitySelectors } from './appConnectivity';
import { getCurrentDeviceNetworkConnectivity } from './cameraNetwork';

/** On the camera's own Wi-Fi the phone reaches neither the accounts nor the livestreaming service. */
export function getIsLivestreamingAvailable(state: RootState): boolean {
  return !AppConnectivitySelectors.connectedToLocalDevice(state);
}

/** Whether the camera's connection is good enough to livestream a recording of this type. */
export function getIsLivestreamingAllowed(
  state: RootState,
  type: PublishEventType = PublishEventType.Game,
): boolean {
  if (!getIsLivestreamingAvailable(state)) return false;
  switch (getCurrentDeviceNetworkConnectivity(state)) {
    case CurrentDeviceNetworkConnectivity.Ethernet:
    case CurrentDeviceNetworkConnectivity.Wireless:
      return true;
    case CurrentDeviceNetworkConnectivity.PaidCellular:
      return type === PublishEventType.Game;
    default:
      return false;
  }
}

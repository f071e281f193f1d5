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

/**
 * Whether a recording of this type can't be livestreamed because of its type alone. A connection that is too poor for
 * any livestream takes none away: it may be better by the time of the recording.
 */
export function getIsLivestreamingRefused(state: RootState, type: PublishEventType): boolean {
  return getIsLivestreamingAllowed(state, PublishEventType.Game) && !getIsLivestreamingAllowed(state, type);
}

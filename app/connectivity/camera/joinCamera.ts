import type { AsyncAction } from '@/app/state/actions';
import type { getVeyraWifiCredentials } from '@/app/state/selectors/cameraAccessPoint';
import { rememberCamera } from '@/app/state/stillWanted';
import { wifi } from '@/platform/wifi';
import { connectedToCamera, connectWifiSecurely, isAndroid13PixelDevice } from './cameraWifi';
import { isInIosBackground, outsideIosBackground } from './iosBackground';

/**
 * The one place that puts the phone on a camera's own Wi-Fi and takes it off again.
 *
 * A join can take a minute, and no phone lets the app call it back. So each join knows who waits for it: when
 * nobody does any more, because they have left the camera, logged out or gone to another one, it is undone as
 * soon as it ends.
 */

type CameraWifi = ReturnType<typeof getVeyraWifiCredentials>;

/** Where the phone is in the end. `left` is for those who no longer wait: nothing may come of the join. */
export type JoinOutcome = 'wasThere' | 'joined' | 'elsewhere' | 'left';

type Waiter = { ssid: string; isSameCamera: () => boolean };

const waiters = new Set<Waiter>();
let joinUnderWay: { ssid: string; isJoined: Promise<boolean> } | undefined;

/**
 * Throws the errors of `connectWifiSecurely`, but only to those who still wait. Who asks for a network that the
 * phone is joining already shares that join. `onJoin` is called unless the phone is there from the beginning.
 */
export function joinCamera(cameraWifi: CameraWifi, onJoin?: () => void): AsyncAction<Promise<JoinOutcome>> {
  return async (_dispatch, getState) => {
    const waiter: Waiter = { ssid: cameraWifi.veyraSsid, isSameCamera: rememberCamera(getState) };
    const isWaiting = () => waiters.has(waiter) && waiter.isSameCamera();
    waiters.add(waiter);
    try {
      const outcome = await outsideIosBackground(() => reach(cameraWifi, isWaiting, onJoin));
      return isWaiting() ? outcome : 'left';
    } catch (error) {
      if (isWaiting()) throw error;
      return 'left';
    } finally {
      waiters.delete(waiter);
    }
  };
}

/** Takes the phone off the camera's Wi-Fi. */
export async function leaveCameraWifi(cameraWifi: CameraWifi): Promise<void> {
  // A join that is under way undoes itself in the end.
  if (joinUnderWay?.ssid !== cameraWifi.veyraSsid) await forgetWifi(cameraWifi);
}

/** Ends every join, without a word to those who wait for it. */
export function endJoins() {
  waiters.clear();
}

/** Whether the phone knew the network doesn't matter. */
export async function forgetWifi({ veyraSsid, veyraPassphrase }: CameraWifi): Promise<void> {
  try {
    await wifi.remove(veyraSsid);
    if (isAndroid13PixelDevice()) await wifi.removeSuggestedConnection(veyraSsid, veyraPassphrase);
  } catch {
    // The phone is free to refuse, for example when it never knew the network.
  }
}

async function reach(
  cameraWifi: CameraWifi,
  isWaiting: () => boolean,
  onJoin?: () => void,
): Promise<JoinOutcome> {
  const ssid = cameraWifi.veyraSsid;
  // A phone that is joining this network may be there already, but nobody knows yet whether it stays.
  if (joinUnderWay?.ssid !== ssid) {
    // The phone joins one network at a time, and the last one may still have to be undone.
    while (joinUnderWay) await joinUnderWay.isJoined.catch(() => {});
    if (await connectedToCamera(ssid)) return 'wasThere';
  }
  if (!isWaiting()) return 'left';
  onJoin?.();
  joinUnderWay ??= { ssid, isJoined: join(cameraWifi) };
  return (await joinUnderWay.isJoined) ? 'joined' : 'elsewhere';
}

async function join(cameraWifi: CameraWifi): Promise<boolean> {
  const { veyraSsid, veyraPassphrase } = cameraWifi;
  try {
    return await connectWifiSecurely(veyraSsid, veyraPassphrase);
  } finally {
    joinUnderWay = undefined;
    const isWaitedFor = [...waiters].some(({ ssid, isSameCamera }) => ssid === veyraSsid && isSameCamera());
    // Also after a failure: the phone keeps the network, and may join it by itself later.
    if (!isWaitedFor || isInIosBackground()) await forgetWifi(cameraWifi);
  }
}

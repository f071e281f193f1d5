import { sleep } from '@/app/connectivity/sleep';
import {
  isCameraAsked,
  isJustLeaving,
  lastMomentMs,
  noticeArrival,
  noticeDeparture,
  noticeJoin,
  waitForCameraRequests,
} from '@/app/services/api/networkChange';
import type { AsyncAction } from '@/app/state/actions';
import type { getVeyraWifiCredentials } from '@/app/state/selectors/cameraAccessPoint';
import { rememberCamera } from '@/app/state/stillWanted';
import { os } from '@/platform/os';
import { savedState } from '@/platform/savedState';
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

type JoinOptions = {
  /** Called unless the phone is there from the beginning. */
  onJoin?: () => void;
  /** For loops, which ask anew whether the phone is needed there once an iPhone is unlocked. */
  endsInBackground?: boolean;
};

type Waiter = { ssid: string; isSameCamera: () => boolean };

/** Under it the phone keeps the name of the network that it may have to leave at the next start. */
const savedName = 'camera-wifi';

const waiters = new Set<Waiter>();
let joinUnderWay: { ssid: string; isJoined: Promise<boolean> } | undefined;
/** What the phone still has to tell the camera that it is leaving. */
let lastWords: Promise<void> | undefined;

/**
 * Throws the errors of `connectWifiSecurely`, but only to those who still wait. Who asks for a network that the
 * phone is joining already shares that join.
 */
export function joinCamera(
  cameraWifi: CameraWifi,
  { onJoin, endsInBackground = false }: JoinOptions = {},
): AsyncAction<Promise<JoinOutcome>> {
  return async (_dispatch, getState) => {
    const waiter: Waiter = { ssid: cameraWifi.veyraSsid, isSameCamera: rememberCamera(getState) };
    const isWaiting = () =>
      waiters.has(waiter) && waiter.isSameCamera() && !(endsInBackground && isInIosBackground());
    const work = () => reach(cameraWifi, isWaiting, onJoin);
    waiters.add(waiter);
    try {
      const outcome = await (endsInBackground ? work() : outsideIosBackground(work));
      return isWaiting() ? outcome : 'left';
    } catch (error) {
      if (isWaiting()) throw error;
      return 'left';
    } finally {
      waiters.delete(waiter);
    }
  };
}

/**
 * Takes the phone off the camera's Wi-Fi, once the camera has got what it was just told to do. With `isLocked` only
 * if the app is still in the background by then. Gives whether it has left.
 */
export async function leaveCameraWifi(cameraWifi: CameraWifi, { isLocked = false } = {}): Promise<boolean> {
  // A new recording begins with a question, and a locked app still sends the rest.
  const onlyChanges = !isLocked;
  if (isCameraAsked({ onlyChanges })) {
    lastWords = waitForCameraRequests({ onlyChanges });
    await lastWords;
    if (isLocked && !isInIosBackground()) return false;
  }
  // A join that is under way undoes itself in the end.
  if (joinUnderWay?.ssid !== cameraWifi.veyraSsid) await forgetWifi(cameraWifi);
  return true;
}

/** Ends every join, without a word to those who wait for it. */
export function endJoins() {
  waiters.clear();
}

/** Whether the phone knew the network doesn't matter. */
export async function forgetWifi({ veyraSsid, veyraPassphrase }: CameraWifi): Promise<void> {
  // From Android 10 on a join gives up the last network by itself. Whatever the library is told to forget, it
  // would end the join instead, and answer it only a minute later.
  if (joinUnderWay && os.name === 'android' && os.apiLevel >= 29) return;
  noticeDeparture();
  try {
    await wifi.remove(veyraSsid);
    if ((await savedState.read(savedName)) === veyraSsid) await savedState.remove(savedName);
    if (isAndroid13PixelDevice()) await wifi.removeSuggestedConnection(veyraSsid, veyraPassphrase);
  } catch {
    // The phone is free to refuse, for example when it never knew the network.
  }
}

/**
 * For the start of the app. If it was ended on a camera's Wi-Fi, the phone is still there, without internet, and
 * would always go back. Gives whether the phone has been told to leave: it takes a while until it is elsewhere.
 */
export async function leaveLastCameraWifi(): Promise<boolean> {
  try {
    const ssid = await savedState.read(savedName);
    if (ssid === null) return false;
    await wifi.remove(ssid);
    await savedState.remove(savedName);
    return true;
  } catch {
    return false;
  }
}

async function reach(
  cameraWifi: CameraWifi,
  isWaiting: () => boolean,
  onJoin?: () => void,
): Promise<JoinOutcome> {
  const ssid = cameraWifi.veyraSsid;
  // Or the phone would leave only after it has joined.
  if (lastWords) await lastWords;
  // A phone that is joining this network may be there already, but nobody knows yet whether it stays.
  if (joinUnderWay?.ssid !== ssid) {
    // The phone joins one network at a time, and the last one may still have to be undone.
    while (joinUnderWay) await joinUnderWay.isJoined.catch(() => {});
    let isThere = await connectedToCamera(ssid);
    // Who comes back at once would be taken for somebody who stays.
    if (isThere && isJustLeaving()) {
      await sleep(lastMomentMs);
      isThere = await connectedToCamera(ssid);
    }
    if (isThere) {
      // Its owner may have chosen the network by hand, or the app was started again there.
      if (isWaiting()) await wifi.sendRequestsOver(ssid);
      return 'wasThere';
    }
  }
  if (!isWaiting()) return 'left';
  onJoin?.();
  if (!joinUnderWay) {
    joinUnderWay = { ssid, isJoined: join(cameraWifi) };
    noticeJoin(joinUnderWay.isJoined);
  }
  return (await joinUnderWay.isJoined) ? 'joined' : 'elsewhere';
}

async function join(cameraWifi: CameraWifi): Promise<boolean> {
  const { veyraSsid, veyraPassphrase } = cameraWifi;
  try {
    await savedState.write(savedName, veyraSsid).catch(() => {});
    const isJoined = await connectWifiSecurely(veyraSsid, veyraPassphrase);
    if (isJoined) noticeArrival();
    return isJoined;
  } finally {
    joinUnderWay = undefined;
    const isWaitedFor = [...waiters].some(({ ssid, isSameCamera }) => ssid === veyraSsid && isSameCamera());
    // Also after a failure: the phone keeps the network, and may join it by itself later.
    if (!isWaitedFor || isInIosBackground()) await forgetWifi(cameraWifi);
  }
}

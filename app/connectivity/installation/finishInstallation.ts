import type { AsyncAction } from '@/app/state/actions';
import type { CameraList } from '@/app/state/records/CameraListEntry';
import { rememberCamera } from '@/app/state/stillWanted';
import { finalizeInstall } from './finalizeInstall';

let underWay: { isSameCamera: () => boolean; isInstalled: Promise<boolean> } | undefined;
/** The heads of the camera whose installation ended last. Whoever connects to a camera again gets a new list. */
let finished: CameraList | null = null;

/**
 * Ends the installation of a fixed camera, and gives whether it is installed. The run belongs to the installation,
 * not to the screen that began it: who asks again meanwhile waits for the same one, and afterwards nothing is done
 * twice.
 */
export function finishInstallation(): AsyncAction<Promise<boolean>> {
  return async (dispatch, getState) => {
    const { cameras } = getState().cameraStatus;
    if (cameras && cameras === finished) return true;
    if (!underWay?.isSameCamera()) {
      const run = { isSameCamera: rememberCamera(getState), isInstalled: dispatch(finalize()) };
      underWay = run;
      run.isInstalled.finally(() => {
        if (underWay === run) underWay = undefined;
      });
    }
    return underWay.isInstalled;
  };
}

function finalize(): AsyncAction<Promise<boolean>> {
  return async (dispatch, getState) => {
    let isInstalled = false;
    await dispatch(
      finalizeInstall({
        onSuccess() {
          isInstalled = true;
        },
        // The screen has a text of its own, and the log the reason.
        onError() {},
      }),
    );
    if (isInstalled) finished = getState().cameraStatus.cameras;
    return isInstalled;
  };
}

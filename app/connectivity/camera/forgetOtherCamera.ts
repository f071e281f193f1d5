import type { AsyncAction } from '@/app/state/actions';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { resetCameraStatus } from './cameraActions';
import { resetNetworkTests } from './networkTestActions';

/** For the way into a portable camera: nothing that its screens show may come from the one before. */
export function forgetOtherCamera(): AsyncAction {
  return (dispatch, getState) => {
    const state = getState();
    if (state.cameraStatus.installationId === getCurrentInstallationId(state)) return;
    dispatch(resetCameraStatus());
    dispatch(resetNetworkTests());
  };
}

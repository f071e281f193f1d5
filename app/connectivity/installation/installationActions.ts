/*
 * Builds plain action objects for the store about an installation's setup, its place in the stack,
 * an indoor or outdoor override and a toast. Nothing here reads state or calls a server, so a call
 * has no effect until its result is dispatched.
 */
import type { AppAction } from '@/app/state/actions';
import {
  INSTALLATION_BEGIN_CAMERA_SETUP,
  INSTALLATION_FINISH_CAMERA_SETUP,
  INSTALLATION_IN_STACK,
  INSTALLATION_NEW_RECORDING_TOAST_DISMISS,
  INSTALLATION_OUT_OF_STACK,
  INSTALLATION_OVERRIDE_IS_OUTDOOR,
} from '@/app/state/actionTypes';

/** Which installation the app is on. */

export const beginCameraSetup = (installationId: string | null): AppAction => ({
  type: INSTALLATION_BEGIN_CAMERA_SETUP,
  payload: installationId,
});

export const finishCameraSetup = (): AppAction => ({ type: INSTALLATION_FINISH_CAMERA_SETUP });

export const setInstallationInStack = (installationId: string | null): AppAction => ({
  type: INSTALLATION_IN_STACK,
  payload: installationId,
});

export const setInstallationOutOfStack = (installationId: string | null): AppAction => ({
  type: INSTALLATION_OUT_OF_STACK,
  payload: installationId,
});

/**
 * The value goes on unchanged, so false and null stay different: false is an answer, null is none.
 */
export const setOverrideInstallationIsOutdoor = (isOutdoor: boolean | null): AppAction => ({
  type: INSTALLATION_OVERRIDE_IS_OUTDOOR,
  payload: isOutdoor,
});

export const dismissNewRecordingToast = (): AppAction => ({ type: INSTALLATION_NEW_RECORDING_TOAST_DISMISS });

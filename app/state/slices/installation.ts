import { logInfo } from '@/app/logging/logging';
import type { AppAction } from '@/app/state/actions';
import {
  INSTALLATION_BEGIN_CAMERA_SETUP,
  INSTALLATION_FINISH_CAMERA_SETUP,
  INSTALLATION_IN_STACK,
  INSTALLATION_NEW_RECORDING_TOAST_DISMISS,
  INSTALLATION_OUT_OF_STACK,
  INSTALLATION_OVERRIDE_IS_OUTDOOR,
  NEW_RECORDING_BEGIN,
  NEW_RECORDING_SAVE_SUCCESS,
} from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';

/** Which installation the app is working on. */
export type InstallationState = {
  /** The installation whose screens are open. */
  installationId: string | null;
  /** The installation being opened or set up; current while `installationId` is null. */
  settingUpInstallationId: string | null;
  /** The toast for a saved recording is still due. */
  newRecordingSaveSuccess: boolean;
  /** The kind of camera that was chosen while no installation is known. */
  overrideIsOutdoor: boolean;
};

const initialState: InstallationState = {
  installationId: null,
  newRecordingSaveSuccess: false,
  settingUpInstallationId: null,
  overrideIsOutdoor: false,
};

export function installation(state = initialState, action: AppAction): InstallationState {
  switch (action.type) {
    case INSTALLATION_IN_STACK:
      if (!action.payload) {
        logMissingId('INSTALLATION_IN_STACK');
        return state;
      }
      return changeFields(state, {
        installationId: action.payload,
        settingUpInstallationId: null,
        newRecordingSaveSuccess: false,
      });
    case INSTALLATION_OUT_OF_STACK:
      if (!action.payload) logMissingId('INSTALLATION_OUT_OF_STACK');
      return changeFields(state, {
        // A screen that closes late must not close the installation that was opened after it.
        installationId: state.installationId === action.payload ? null : state.installationId,
        newRecordingSaveSuccess: false,
      });
    case INSTALLATION_BEGIN_CAMERA_SETUP:
      return action.payload ? changeFields(state, { settingUpInstallationId: action.payload }) : state;
    case INSTALLATION_FINISH_CAMERA_SETUP:
      return changeFields(state, { settingUpInstallationId: null });
    case INSTALLATION_OVERRIDE_IS_OUTDOOR:
      return changeFields(state, { overrideIsOutdoor: action.payload ?? state.overrideIsOutdoor });
    case NEW_RECORDING_SAVE_SUCCESS:
      return changeFields(state, { newRecordingSaveSuccess: true });
    case NEW_RECORDING_BEGIN:
    case INSTALLATION_NEW_RECORDING_TOAST_DISMISS:
      return changeFields(state, { newRecordingSaveSuccess: false });
    default:
      return state;
  }
}

function logMissingId(actionName: string) {
  logInfo(`Action: ${actionName} was called but no installationId was provided.`, 'InstallationReducer');
}

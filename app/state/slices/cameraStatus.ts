/*
 * Reduces the actions about one camera to a single flat record. An arriving status is first
 * matched against the installation it belongs to and then merged with what is held, while the two
 * picture actions change one entry of the camera list, found by its position. An action type
 * without a case returns the state as it came.
 */
import type { AppAction } from '@/app/state/actions';
import {
  CAMERA_FETCHED_STATUS,
  CAMERA_FETCHING_STATUS,
  CAMERA_INSTALL_LOG_STEP_UPDATED,
  CAMERA_INSTALLATION_ID_UPDATED,
  CAMERA_RAW_IMAGE_DOWNLOAD,
  CAMERA_RAW_IMAGE_UPLOAD,
  CAMERA_RESET_DATA,
  CAMERA_SET_CAMERAS,
  CAMERA_SET_CONNECTION_ISSUE,
  CAMERA_UPDATE_TOKEN,
} from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';
import type { CameraList } from '@/app/state/records/CameraListEntry';
import type { DeviceStatus } from '@/app/state/records/DeviceStatus';
import type { FinalizeInstallStep } from '@/app/state/records/FinalizeInstallStep';
import { keepConnectionFlow } from '@/app/state/rules/keepConnectionFlow';
import { updateCameraForPosition } from '@/app/state/rules/updateCameraForPosition';

/** The camera that is being installed or connected. */
export type CameraStatusState = {
  /** Null when the status came through the cloud, which has no camera list. */
  cameras: CameraList | null;
  /** The install wizard's connection check has failed. */
  connectionIssue: true | null;
  /** Lets an installer without an account finish the installation in the cloud. A secret. */
  deviceToken: string | null;
  /** Empty when the status was fetched while no installation was current. */
  installationId: string | null;
  /**
   * Follows the payload while a status is being fetched; an arriving status and a reset both turn
   * it off.
   */
  isLoading: boolean;
  lastFinalizeStep: FinalizeInstallStep | null;
  status: DeviceStatus | null;
};

const initialState: CameraStatusState = {
  cameras: null,
  connectionIssue: null,
  deviceToken: null,
  installationId: null,
  isLoading: false,
  lastFinalizeStep: null,
  status: null,
};

export function cameraStatus(state = initialState, action: AppAction): CameraStatusState {
  switch (action.type) {
    case CAMERA_RESET_DATA:
      // Without a payload all fields go back to their initial values; with one, the fields it
      // carries change. The loading mark comes after the spread, so it is off whatever the payload
      // says.
      return changeFields(state, { ...(action.payload ?? initialState), isLoading: false });
    case CAMERA_FETCHING_STATUS:
      return changeFields(state, { isLoading: action.payload.isLoading });
    case CAMERA_FETCHED_STATUS: {
      const { installationId, status } = action.payload;
      // A held status counts only for its own installation. If the one of 'gym' is held and one
      // for 'field' arrives, null goes in, so no connection flow passes from one camera to
      // another.
      const held = state.installationId === installationId ? state.status : null;
      return changeFields(state, {
        installationId,
        status: keepConnectionFlow(held, status),
        isLoading: false,
      });
    }
    case CAMERA_SET_CAMERAS:
      return changeFields(state, { cameras: action.payload.cameras });
    case CAMERA_UPDATE_TOKEN:
      return changeFields(state, { deviceToken: action.payload.deviceToken });
    case CAMERA_INSTALLATION_ID_UPDATED:
      return changeFields(state, { installationId: action.payload.installationId });
    case CAMERA_INSTALL_LOG_STEP_UPDATED:
      return changeFields(state, { lastFinalizeStep: action.payload.lastFinalizeStep });
    case CAMERA_SET_CONNECTION_ISSUE:
      // No action sets this to false. It goes back to null with a reset that has no payload.
      return changeFields(state, { connectionIssue: true });
    case CAMERA_RAW_IMAGE_DOWNLOAD: {
      const { position, isDownloaded, imageName } = action.payload;
      // It may replace one that has been uploaded.
      const picture = { isDownloaded, imageName, isUploaded: false };
      return changeFields(
        state,
        updateCameraForPosition(state, position, camera => ({ ...camera, ...picture })),
      );
    }
    case CAMERA_RAW_IMAGE_UPLOAD: {
      const { position, isUploaded } = action.payload;
      // Only the upload mark changes; the spread keeps the picture's name and its download mark.
      return changeFields(
        state,
        updateCameraForPosition(state, position, camera => ({ ...camera, isUploaded })),
      );
    }
    default:
      return state;
  }
}

import type { AppAction } from '@/app/state/actions';
import {
  CLEAR_WEBRTC_VIEWER_CREDENTIALS_FOR_INSTALLATION,
  LOGOUT,
  SET_WEBRTC_VIEWER_CREDENTIALS_FOR_INSTALLATION,
} from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';
import type { WebRtcViewerCredentials } from '@/app/state/records/WebRtcViewerCredentials';

export type WebRtcState = {
  /** By installation id. */
  viewerCredentials: Record<string, WebRtcViewerCredentials>;
};

const initialState: WebRtcState = { viewerCredentials: {} };

export function webRtc(state = initialState, action: AppAction): WebRtcState {
  switch (action.type) {
    case SET_WEBRTC_VIEWER_CREDENTIALS_FOR_INSTALLATION: {
      const { installationId, credentials } = action.payload;
      return changeFields(state, {
        viewerCredentials: { ...state.viewerCredentials, [installationId]: credentials },
      });
    }
    case CLEAR_WEBRTC_VIEWER_CREDENTIALS_FOR_INSTALLATION: {
      const { [action.payload.installationId]: _cleared, ...viewerCredentials } = state.viewerCredentials;
      return changeFields(state, { viewerCredentials });
    }
    case LOGOUT:
      return changeFields(state, initialState);
    default:
      return state;
  }
}

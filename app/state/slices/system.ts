import type { AppAction } from '@/app/state/actions';
import { ADMIN_SET_BASE_URL, ADMIN_SET_VEYRA_SSID } from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';
import { PROD, VEYRA_CAMERA_WIFI_PWD, VEYRA_CAMERA_WIFI_SSID, VORN } from '@/app/state/constants';

export type SystemState = {
  /** The cloud that the app talks to; ends with "/". */
  baseUrl: string;
  /** Newest first. */
  recentUrls: string[];
  /** The cameras' own Wi-Fi. */
  veyraSsid: string;
  /** Kept only in the phone's secure storage. */
  veyraPassphrase: string;
};

export const INITIAL_STATE: SystemState = {
  baseUrl: PROD,
  recentUrls: [PROD, VORN],
  veyraSsid: VEYRA_CAMERA_WIFI_SSID,
  veyraPassphrase: VEYRA_CAMERA_WIFI_PWD,
};

export function system(state = INITIAL_STATE, action: AppAction): SystemState {
  switch (action.type) {
    case ADMIN_SET_BASE_URL: {
      const { baseUrl } = action.payload;
      // A state that was saved long ago may lack the list.
      const recentUrls = state.recentUrls ?? [];
      return changeFields(state, {
        baseUrl,
        recentUrls: recentUrls.includes(baseUrl) ? recentUrls : [baseUrl, ...recentUrls],
      });
    }
    case ADMIN_SET_VEYRA_SSID: {
      const { veyraSsid, veyraPassphrase } = action.payload;
      return changeFields(state, { veyraSsid, veyraPassphrase });
    }
    default: {
      if (state.veyraSsid && state.veyraPassphrase) return state;
      // Half a pair joins no camera, so both return to the defaults, whatever the action was about.
      const { veyraSsid, veyraPassphrase } = INITIAL_STATE;
      return changeFields(state, { veyraSsid, veyraPassphrase });
    }
  }
}

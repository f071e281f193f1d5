import type { AppAction } from '@/app/state/actions';
import { ADMIN_SET_BASE_URL, ADMIN_SET_VEYRA_SSID } from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';
import { PROD, VEYRA_CAMERA_WIFI_PWD, VEYRA_CAMERA_WIFI_SSID, VORN } from '@/app/state/tables/constants';
import { normalizeBaseUrl } from '@/app/state/urls';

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

/** The slice as it outlives the app. The passphrase lies apart. */
export type StoredSystem = Omit<SystemState, 'veyraSsid' | 'veyraPassphrase'> & {
  /** Only when an administrator has chosen the cameras' Wi-Fi. */
  veyraSsid?: string;
};

const builtInWifi = { veyraSsid: VEYRA_CAMERA_WIFI_SSID, veyraPassphrase: VEYRA_CAMERA_WIFI_PWD };

export const INITIAL_STATE: SystemState = { baseUrl: PROD, recentUrls: [PROD, VORN], ...builtInWifi };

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
      return changeFields(state, builtInWifi);
    }
  }
}

/**
 * What an administrator has chosen; null for the built-in pair. That one is never saved: the next release may
 * have another, and would take the old one for somebody's choice.
 */
export function getChosenWifi({ veyraSsid, veyraPassphrase }: SystemState): typeof builtInWifi | null {
  const isBuiltIn = veyraSsid === builtInWifi.veyraSsid && veyraPassphrase === builtInWifi.veyraPassphrase;
  return isBuiltIn ? null : { veyraSsid, veyraPassphrase };
}

export function toStoredSystem(state: SystemState): StoredSystem {
  const { veyraPassphrase, ...others } = state;
  return { ...others, veyraSsid: getChosenWifi(state)?.veyraSsid };
}

/** Without a passphrase for it, the cameras' Wi-Fi is the built-in one. */
export function restoreSystem(stored: Partial<StoredSystem>, veyraPassphrase: string | null): SystemState {
  const { veyraSsid } = stored;
  const recentUrls = stored.recentUrls ?? INITIAL_STATE.recentUrls;
  return {
    // Addresses that begin with "http://" were saved too, once.
    baseUrl: normalizeBaseUrl(stored.baseUrl ?? INITIAL_STATE.baseUrl),
    recentUrls: [...new Set(recentUrls.map(normalizeBaseUrl))],
    ...(veyraSsid && veyraPassphrase ? { veyraSsid, veyraPassphrase } : builtInWifi),
  };
}

import type { RootState } from '@/app/state/RootState';
import { isKivo } from '@/app/state/rules/installationKind';
import { VEYRA_CAMERA_WIFI_SSID, VEYRA_CAMERA_WIFI_SSID_BASE } from '@/app/state/tables/constants';
import { createDeepEqualSelector } from './createDeepEqualSelector';
import { getCurrentInstallation } from './currentInstallation';

type WifiCredentials = { veyraSsid: string; veyraPassphrase: string };

/** The most that the name of a Wi-Fi network can have. */
const maxSsidLength = 32;

/**
 * What the phone needs to join the camera's own Wi-Fi. Every portable camera has a network name of its own;
 * what an administrator has set wins over it.
 */
export const getVeyraWifiCredentials = createDeepEqualSelector(
  state => [state.system.veyraSsid, state.system.veyraPassphrase, getKivoDeviceId(state)],
  (veyraSsid, veyraPassphrase, deviceId): WifiCredentials => {
    if (veyraSsid !== VEYRA_CAMERA_WIFI_SSID || !deviceId) return { veyraSsid, veyraPassphrase };
    const ssid = `${VEYRA_CAMERA_WIFI_SSID_BASE}${deviceId}`.toUpperCase().slice(0, maxSsidLength);
    return { veyraSsid: ssid, veyraPassphrase };
  },
);

function getKivoDeviceId(state: RootState): string | null | undefined {
  const installation = getCurrentInstallation(state);
  return isKivo(installation) ? installation?.deviceId : null;
}

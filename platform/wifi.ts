import WifiManager from 'react-native-wifi-reborn';
import { location } from './location';
import { os } from './os';
import type { Wifi } from './wifi.types';
import { WifiFailure, wifiFailureTexts } from './wifiFailure';
import { withTimeout } from './withTimeout';

// Long enough to read the system's question and answer it; the library's own 15 seconds are not.
const joinTimeoutSeconds = 60;

const added = 0;
const cannotRemove = 5;
const rejectedByUser = 3;

const approvalListeners = new Set<(status: number) => void>();

const textsByLibraryCode: Partial<Record<string, string>> = {
  // iOS
  locationPermissionDenied: wifiFailureTexts.locationDeniedOnIos,
  locationPermissionRestricted: wifiFailureTexts.locationDeniedOnIos,
  userDenied: wifiFailureTexts.joinDismissedOnIos,
  // Android
  locationPermissionMissing: wifiFailureTexts.locationDeniedOnAndroid,
  locationServicesOff: wifiFailureTexts.locationDeniedOnAndroid,
  couldNotEnableWifi: wifiFailureTexts.wifiOff,
  didNotFindNetwork: wifiFailureTexts.joinDismissedOnAndroid,
  // Both
  couldNotDetectSSID: wifiFailureTexts.noNetwork,
};

export const wifi: Wifi = {
  async getSSID(timeoutMs) {
    // The library would ask by itself, but of two reads that wait for the answer it forgets one.
    if (os.name === 'ios' && !(await location.requestPermission())) {
      throw new WifiFailure('getSSID', wifiFailureTexts.locationDeniedOnIos);
    }
    const read = WifiManager.getCurrentWifiSSID().catch(error => {
      throw translated(error, 'getSSID');
    });
    if (os.name === 'ios') return read;
    return withTimeout(read, timeoutMs, () => new WifiFailure('getSSID', wifiFailureTexts.noNetwork));
  },

  async connectSecure(ssid, passphrase) {
    try {
      await WifiManager.connectToProtectedWifiSSID({
        ssid,
        password: passphrase,
        timeout: joinTimeoutSeconds,
      });
    } catch (error) {
      throw translated(error, 'connectToWifi');
    }
  },

  async remove(ssid) {
    if (os.name === 'ios') await WifiManager.disconnectFromSSID(ssid);
    else await WifiManager.isRemoveWifiNetwork(ssid);
  },

  async suggestConnection(ssid, passphrase) {
    try {
      await WifiManager.suggestWifiNetwork([{ ssid, password: passphrase }]);
      return added;
    } catch (error) {
      // Somebody who rejects a suggestion takes the Wi-Fi control from the app. The library tells it only here,
      // under a code that it has for other failures too, and it never tells an approval.
      if (error instanceof Error && error.message === 'App is not allowed to add network suggestions.') {
        for (const listener of approvalListeners) listener(rejectedByUser);
      }
      throw error;
    }
  },

  // The library can't withdraw a suggestion.
  removeSuggestedConnection: async () => cannotRemove,

  subscribeToSuggestionApproval(listener) {
    approvalListeners.add(listener);
    return () => {
      approvalListeners.delete(listener);
    };
  },
};

function translated(error: unknown, code: WifiFailure['code']): unknown {
  if (!(error instanceof Error)) return error;
  const libraryCode = 'code' in error ? String(error.code) : '';
  return new WifiFailure(code, textsByLibraryCode[libraryCode] ?? error.message);
}

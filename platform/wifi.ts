import WifiManager from 'react-native-wifi-reborn';
import { location } from './location';
import { os } from './os';
import { savedState } from './savedState';
import type { Wifi } from './wifi.types';
import { WifiFailure, wifiFailureTexts } from './wifiFailure';
import { withTimeout } from './withTimeout';

// Long enough to read the system's question and answer it; the library's own 15 seconds are not.
const joinTimeoutSeconds = 60;
const bindTimeoutMs = 2000;

const added = 0;
const cannotRemove = 5;
const approvedByUser = 2;
const rejectedByUser = 3;

const approvalListeners = new Set<(status: number) => void>();
const suggestedSsids = new Set<string>();
/** Under it the phone keeps that the person has allowed suggestions: Android asks once for all of them. */
const allowanceName = 'allows-suggested-wifis';
/** On Android: the network over which the app's requests have to go. */
let ssidForRequests: string | undefined;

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
    const ssid = await withTimeout(
      read,
      timeoutMs,
      () => new WifiFailure('getSSID', wifiFailureTexts.noNetwork),
    );
    // Chosen by hand. Nobody knows the passphrase, so the person has allowed suggestions.
    if (ssid !== ssidForRequests && suggestedSsids.has(ssid)) {
      savedState.write(allowanceName, 'true').catch(() => {});
    }
    // To Android, a network that the phone has left and found again is another one.
    if (ssid === ssidForRequests) await bindRequests();
    else if (ssidForRequests !== undefined) await unbindRequests();
    return ssid;
  },

  async connectSecure(ssid, passphrase) {
    ssidForRequests = ssid;
    try {
      // The requests may still be bound to a network that is gone, and the person may take a minute to answer.
      if (os.name === 'android') await unbindRequests();
      await WifiManager.connectToProtectedWifiSSID({
        ssid,
        password: passphrase,
        timeout: joinTimeoutSeconds,
      });
    } catch (error) {
      throw translated(error, 'connectToWifi');
    }
  },

  async sendRequestsOver(ssid) {
    if (os.name === 'ios') return;
    ssidForRequests = ssid;
    await bindRequests();
  },

  async remove(ssid) {
    if (os.name === 'ios') return WifiManager.disconnectFromSSID(ssid);
    ssidForRequests = undefined;
    try {
      await WifiManager.isRemoveWifiNetwork(ssid);
    } finally {
      // The library ends the connection, but the requests stay bound to it: the app would have no internet.
      await unbindRequests();
    }
  },

  async suggestConnection(ssid, passphrase) {
    try {
      await WifiManager.suggestWifiNetwork([{ ssid, password: passphrase }]);
    } catch (error) {
      // Somebody who rejects a suggestion takes the Wi-Fi control from the app. The library tells it only here,
      // under a code that it has for other failures too.
      if (error instanceof Error && error.message === 'App is not allowed to add network suggestions.') {
        reportApproval(rejectedByUser);
        // Android forgets them, and asks anew when the person gives the control back.
        suggestedSsids.clear();
        await savedState.remove(allowanceName).catch(() => {});
      }
      throw error;
    }
    // It never tells an approval. But who tries again has been asked, and has not refused.
    const isTriedAgain = suggestedSsids.has(ssid);
    suggestedSsids.add(ssid);
    if (isTriedAgain || (await areSuggestionsAllowed())) reportApproval(approvedByUser);
    return added;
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

const areSuggestionsAllowed = () =>
  savedState.read(allowanceName).then(
    text => text !== null,
    () => false,
  );

function reportApproval(status: number) {
  for (const listener of approvalListeners) listener(status);
}

/** Never fails: a phone without mobile data reaches the camera all the same. */
async function bindRequests() {
  // The library answers once the phone is on a Wi-Fi, which may be long after this one was left.
  const bound = WifiManager.forceWifiUsageWithOptions(true, { noInternet: true }).then(() => {
    if (ssidForRequests === undefined) return unbindRequests();
  });
  await withTimeout(bound, bindTimeoutMs, () => new Error('There is no Wi-Fi.')).catch(() => {});
}

const unbindRequests = () => WifiManager.forceWifiUsageWithOptions(false, { noInternet: false });

function translated(error: unknown, code: WifiFailure['code']): unknown {
  if (!(error instanceof Error)) return error;
  const libraryCode = 'code' in error ? String(error.code) : '';
  return new WifiFailure(code, textsByLibraryCode[libraryCode] ?? error.message);
}

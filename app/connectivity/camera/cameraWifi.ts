import { getErrorMessage, logError } from '@/app/logging/logging';
import {
  AllowSuggestedNetworksAndroid,
  ChangeWifiStateAndroid,
  isLocalNetworkErrorIOS,
  LocationPermissionsDeniedAndroid,
  LocationPermissionsDeniedIOS,
  ManuallyConnectWifiError,
  UserCanceledLocalConnection,
  WifiDisabledAndroid,
} from '@/app/services/api/errorTypes';
import type { AsyncAction } from '@/app/state/actions';
import { getVeyraWifiCredentials } from '@/app/state/selectors/cameraAccessPoint';
import { location } from '@/platform/location';
import { os } from '@/platform/os';
import { wifi } from '@/platform/wifi';
import { wifiFailureTexts } from '@/platform/wifiFailure';

/** What became of a network that the app suggested to Android. */
export enum AndroidSuggestionApprovalStatus {
  APPROVAL_UNKNOWN = 'APPROVAL_UNKNOWN',
  APPROVAL_PENDING = 'APPROVAL_PENDING',
  APPROVED_BY_USER = 'APPROVED_BY_USER',
  APPROVAL_REJECTED_BY_USER = 'APPROVAL_REJECTED_BY_USER',
  APPROVED_BY_CARRIER_PRIVILEGE = 'APPROVED_BY_CARRIER_PRIVILEGE',
}

/** By Android's own numbers. */
const approvalStatuses = [
  AndroidSuggestionApprovalStatus.APPROVAL_UNKNOWN,
  AndroidSuggestionApprovalStatus.APPROVAL_PENDING,
  AndroidSuggestionApprovalStatus.APPROVED_BY_USER,
  AndroidSuggestionApprovalStatus.APPROVAL_REJECTED_BY_USER,
  AndroidSuggestionApprovalStatus.APPROVED_BY_CARRIER_PRIVILEGE,
];

const readTimeoutMs = 2000;
const approvalTimeoutMs = 10_000;

/** Whether the phone is on this network now. Fails when the phone won't tell which network it is on. */
export async function connectedToCamera(ssid: string): Promise<boolean> {
  await requireWifiAccess();
  try {
    const currentSsid = await wifi.getSSID(readTimeoutMs);
    if (__DEV__) console.debug(`Passed wifi=${ssid} Got wifi=${currentSsid}`);
    return currentSsid === ssid;
  } catch (error) {
    const message = getErrorMessage(error);
    if (message === wifiFailureTexts.locationDeniedOnIos) throw new LocationPermissionsDeniedIOS(message);
    if (message === wifiFailureTexts.locationDeniedOnAndroid) {
      throw new LocationPermissionsDeniedAndroid(message);
    }
    if (message === wifiFailureTexts.noNetwork) return false;
    logError(
      `An error occurred while verifying local wifi connection. Error: ${message},VeyraSSID=${ssid}`,
      'connectedToCamera',
    );
    throw error;
  }
}

/** Whether iOS keeps the app from asking the camera. Requests fail alike on a phone that has lost the camera's Wi-Fi. */
export function isKeptFromCamera(error: unknown): AsyncAction<Promise<boolean>> {
  return async (_dispatch, getState) =>
    isLocalNetworkErrorIOS(error) &&
    // Also a phone that doesn't tell its Wi-Fi has to allow something.
    (await connectedToCamera(getVeyraWifiCredentials(getState()).veyraSsid).catch(() => true));
}

/** Puts the phone on this network. Gives whether it is there in the end. */
export async function connectWifiSecurely(ssid: string, passphrase: string): Promise<boolean> {
  await requireWifiAccess();
  if (isAndroid13PixelDevice() && (await isOnAnotherNetwork(ssid))) {
    // These phones don't change networks for an app: the person has to.
    throw nextStepByHand(await suggestNetwork(ssid, passphrase));
  }
  try {
    await wifi.connectSecure(ssid, passphrase);
  } catch (error) {
    const message = getErrorMessage(error);
    if (message === wifiFailureTexts.wifiOff) throw new WifiDisabledAndroid(message);
    if (
      message === wifiFailureTexts.joinDismissedOnAndroid ||
      message === wifiFailureTexts.joinDismissedOnIos
    ) {
      throw new UserCanceledLocalConnection();
    }
    logError(
      `An error occurred while attempting to connect to a wifi network. ${message},VeyraSSID=${ssid}`,
      'connectWifiSecurely',
    );
    throw error;
  }
  return connectedToCamera(ssid);
}

export function isAndroid13PixelDevice(): boolean {
  return os.name === 'android' && os.apiLevel >= 33 && os.maker === 'Google';
}

async function requireWifiAccess() {
  if (!(await getPermissionForWifiAccess())) throw new LocationPermissionsDeniedAndroid();
}

/** Android tells the Wi-Fi only to apps that may know where the phone is. iOS asks by itself. */
async function getPermissionForWifiAccess(): Promise<boolean> {
  if (os.name !== 'android' || os.apiLevel < 23) return true;
  try {
    const isGranted = (await location.hasPermission()) || (await location.requestPermission());
    return isGranted && (await ensureLocationEnabled());
  } catch (error) {
    logError(
      `An error occurred while attempting to getPermissionForWifiAccess. Error=${getErrorMessage(error)}`,
      'getPermissionForWifiAccess',
    );
    return false;
  }
}

async function ensureLocationEnabled(): Promise<boolean> {
  if (os.apiLevel < 27) return true;
  try {
    return await location.ensureServicesAreOn();
  } catch (error) {
    logError(
      `An error occurred while attempting to promptForEnableLocationIfNeeded. Error=${getErrorMessage(error)}`,
      'ensureLocationEnabled',
    );
    return false;
  }
}

async function isOnAnotherNetwork(ssid: string): Promise<boolean> {
  try {
    return (await wifi.getSSID(readTimeoutMs)) !== ssid;
  } catch {
    return false;
  }
}

function nextStepByHand(status: AndroidSuggestionApprovalStatus): Error {
  switch (status) {
    case AndroidSuggestionApprovalStatus.APPROVED_BY_USER:
      return new ManuallyConnectWifiError();
    case AndroidSuggestionApprovalStatus.APPROVAL_PENDING:
      return new AllowSuggestedNetworksAndroid();
    case AndroidSuggestionApprovalStatus.APPROVAL_REJECTED_BY_USER:
      return new ChangeWifiStateAndroid();
    default:
      return new Error(`Received unexpected network suggestion approval status: ${status}`);
  }
}

/** Suggests the network to Android, and waits for what the person says to it. */
function suggestNetwork(ssid: string, passphrase: string): Promise<AndroidSuggestionApprovalStatus> {
  return new Promise(resolve => {
    let isAsking = false;
    const unsubscribe = wifi.subscribeToSuggestionApproval(code => {
      const status = approvalStatuses[code];
      if (!status) return;
      if (status === AndroidSuggestionApprovalStatus.APPROVAL_UNKNOWN) {
        isAsking = true;
        return;
      }
      // Pending at once is an old question left open. After "unknown" it is the one on the screen now.
      if (status === AndroidSuggestionApprovalStatus.APPROVAL_PENDING && isAsking) return;
      finish(status);
    });
    const timer = setTimeout(
      () => finish(AndroidSuggestionApprovalStatus.APPROVAL_PENDING),
      approvalTimeoutMs,
    );
    const finish = (status: AndroidSuggestionApprovalStatus) => {
      clearTimeout(timer);
      unsubscribe();
      resolve(status);
    };
    // A network suggested before is refused, but the person's answer to it is reported all the same.
    wifi.suggestConnection(ssid, passphrase).catch(() => {});
  });
}

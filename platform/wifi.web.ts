import { location } from './location.web';
import { os } from './os.web';
import type { Wifi } from './wifi.types';
import { WifiFailure, wifiFailureTexts } from './wifiFailure';

/** 'lost' is a join that seems to succeed and leaves the phone where it was. */
type JoinOutcome = 'joined' | 'dismissed' | 'failed' | 'lost';

const approvalListeners = new Set<(status: number) => void>();

let current: string | null = 'Home';

export const wifiScript = {
  /** The networks in range: each name with its passphrase. */
  networks: { Home: 'home sweet home' } as Record<string, string>,
  /** Those that lead to the internet. A camera's doesn't. */
  withInternet: ['Home'],
  get current() {
    return current;
  },
  set current(ssid: string | null) {
    const wasAtCamera = isAtCamera();
    if (ssid === current) return;
    current = ssid;
    if (wasAtCamera || isAtCamera()) wifiScript.changedAt = Date.now();
  },
  /** When the phone last joined or left a camera's Wi-Fi. */
  changedAt: Number.NEGATIVE_INFINITY,
  /** After it has left one, the phone is without any network for so long. */
  leavingMs: 3000,
  /** After it has joined one, an iPhone without mobile reception has no address yet, and refuses every request. */
  addressMs: 6000,
  /** On Android: the network that gets the app's requests though it has no internet. */
  ssidForRequests: null as string | null,
  /** What the phone goes back to by itself, the favourite last. */
  saved: ['Home'],
  suggested: [] as string[],
  /** On Android: the person was on one of them, and so has allowed all. */
  allowsSuggested: false,
  isOn: true,
  /** How the next joins end, one after the other; later ones succeed where the passphrase is right. */
  nextJoins: [] as JoinOutcome[],
  joinDurationMs: 0,

  /** The person, or Android, decides about the suggested network. */
  reportApproval(status: number) {
    for (const listener of approvalListeners) listener(status);
  },
};

const isAtCamera = () => current !== null && !wifiScript.withInternet.includes(current);
const sinceChange = () => Date.now() - wifiScript.changedAt;

export const isLeavingCamera = () => !isAtCamera() && sinceChange() < wifiScript.leavingMs;
export const waitsForAddress = () => isAtCamera() && sinceChange() < wifiScript.addressMs;
/** Android sends all that the app requests over one network. */
export const sendsToCameraOnly = () =>
  os.name === 'android' && isAtCamera() && wifiScript.ssidForRequests === current;
export const isOnInternet = () => wifiScript.isOn && current !== null && !isAtCamera();

// An iPhone stays where it is when the app is killed, as by a reload of the page, and an Android phone still knows
// whether it may suggest networks. Tests have no page.
if (globalThis.document) {
  const name = `phone.wifi.${os.name}`;
  Object.assign(wifiScript, JSON.parse(sessionStorage.getItem(name) ?? '{}'));
  addEventListener('pagehide', () => {
    const { current, saved, allowsSuggested } = wifiScript;
    const kept = os.name === 'ios' ? { current, saved } : { allowsSuggested };
    sessionStorage.setItem(name, JSON.stringify(kept));
  });
}

const statuses = { success: 0, cannotRemove: 5 };
const approvedByUser = 2;

export const wifi: Wifi = {
  async getSSID() {
    const isIos = os.name === 'ios';
    const mayRead = isIos ? await location.requestPermission() : await location.hasPermission();
    if (!mayRead) {
      const { locationDeniedOnIos, locationDeniedOnAndroid } = wifiFailureTexts;
      throw new WifiFailure('getSSID', isIos ? locationDeniedOnIos : locationDeniedOnAndroid);
    }
    if (!wifiScript.isOn || wifiScript.current === null || isLeavingCamera()) {
      throw new WifiFailure('getSSID', wifiFailureTexts.noNetwork);
    }
    const { current, ssidForRequests, suggested } = wifiScript;
    if (current !== ssidForRequests && suggested.includes(current)) wifiScript.allowsSuggested = true;
    return current;
  },

  async connectSecure(ssid, passphrase) {
    wifiScript.ssidForRequests = ssid;
    if (!wifiScript.isOn) throw new WifiFailure('connectToWifi', wifiFailureTexts.wifiOff);
    if (wifiScript.joinDurationMs > 0) {
      await new Promise(resolve => setTimeout(resolve, wifiScript.joinDurationMs));
    }
    const outcome = wifiScript.nextJoins.shift() ?? 'joined';
    if (outcome === 'dismissed') {
      const { joinDismissedOnIos, joinDismissedOnAndroid } = wifiFailureTexts;
      throw new WifiFailure('connectToWifi', os.name === 'ios' ? joinDismissedOnIos : joinDismissedOnAndroid);
    }
    // Also when the join fails: an iPhone goes on trying.
    wifiScript.saved = [...wifiScript.saved.filter(name => name !== ssid), ssid];
    if (outcome === 'lost') return;
    if (outcome === 'failed' || wifiScript.networks[ssid] !== passphrase) {
      throw new WifiFailure('connectToWifi', `Unable to join the network "${ssid}".`);
    }
    wifiScript.current = ssid;
  },

  async sendRequestsOver(ssid) {
    wifiScript.ssidForRequests = ssid;
  },

  async remove(ssid) {
    wifiScript.ssidForRequests = null;
    // An app can't take the phone off a network that its owner has chosen.
    if (!wifiScript.saved.includes(ssid)) return;
    wifiScript.saved = wifiScript.saved.filter(name => name !== ssid);
    if (wifiScript.current !== ssid) return;
    wifiScript.current = wifiScript.saved.findLast(name => name in wifiScript.networks) ?? null;
  },

  // As on phones, an approval is known only when the network is suggested again, and nothing withdraws one.
  async suggestConnection(ssid) {
    const isTriedAgain = wifiScript.suggested.includes(ssid);
    if (!isTriedAgain) wifiScript.suggested.push(ssid);
    if (isTriedAgain || wifiScript.allowsSuggested) wifiScript.reportApproval(approvedByUser);
    return statuses.success;
  },

  removeSuggestedConnection: async () => statuses.cannotRemove,

  subscribeToSuggestionApproval(listener) {
    approvalListeners.add(listener);
    return () => {
      approvalListeners.delete(listener);
    };
  },
};

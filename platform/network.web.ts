import { bringToApp, halts } from './foreground.web';
import type { Network, NetworkState } from './network.types';
import { os } from './os.web';
import { isLeavingCamera, isOnInternet, sendsToCameraOnly, waitsForAddress } from './wifi.web';

type SentRequest = { server: string; go(): void };

const reports = new Set<() => void>();
let isOnline = true;
/** Those of the app that have no answer yet, the oldest first. */
let requests: SentRequest[] = [];

export const networkScript = {
  get isOnline() {
    return isOnline;
  },
  set isOnline(value: boolean) {
    isOnline = value;
    reportToAll();
  },
  /** Without it there is no internet on a camera's Wi-Fi. Android never uses it while the app talks to a camera. */
  hasMobileReception: true,
  /** Android sends so many requests at a time to one server. The others wait, while the app's time-outs run. */
  requestsAtATime: 5,

  /** Ends all requests, as the end of the app does. */
  endRequests() {
    requests = [];
  },
};

/** Whether a request gets out. A phone refuses it at once otherwise. */
export function canSend({ toInternet }: { toInternet: boolean }): boolean {
  const { hasMobileReception } = networkScript;
  if (!isOnline || isLeavingCamera()) return false;
  if (os.name === 'ios' && !hasMobileReception && waitsForAddress()) return false;
  if (!toInternet) return true;
  return !sendsToCameraOnly() && (hasMobileReception || isOnInternet());
}

/** Sends what the app requests as the phone would. */
export function sendingLikeThePhone(send: typeof fetch): typeof fetch {
  return async (input, init) => {
    const end = os.name === 'android' ? await takeTurn(input, init) : undefined;
    const haltsBefore = halts;
    const answer = send(input, init);
    await answer.catch(() => {}).finally(end);
    await new Promise<void>(resolve => bringToApp(resolve));
    // An iPhone closes the connections of an app that it halts.
    if (halts > haltsBefore) throw new TypeError('Network request failed');
    return answer;
  };
}

async function takeTurn(...[input, init]: Parameters<typeof fetch>) {
  const { url, signal } = input instanceof Request ? input : { url: String(input), signal: init?.signal };
  const request: SentRequest = { server: new URL(url, globalThis.location?.href).hostname, go() {} };
  const end = () => {
    requests = requests.filter(other => other !== request);
    letGo(request.server);
  };
  const turn = new Promise<void>((resolve, reject) => {
    request.go = resolve;
    signal?.addEventListener('abort', () => reject(signal.reason));
  });
  requests.push(request);
  letGo(request.server);
  try {
    await turn;
  } catch (error) {
    end();
    throw error;
  }
  return end;
}

function letGo(server: string) {
  const line = requests.filter(request => request.server === server);
  for (const request of line.slice(0, networkScript.requestsAtATime)) request.go();
}

export const network: Network = {
  read: async () => currentState(),

  subscribe(listener) {
    const report = () => listener(currentState());
    reports.add(report);
    queueMicrotask(() => {
      if (reports.has(report)) report();
    });
    return () => {
      reports.delete(report);
    };
  },
};

// Tests have no browser, so nothing that could lose its own connection.
globalThis.addEventListener?.('online', reportToAll);
globalThis.addEventListener?.('offline', reportToAll);

function reportToAll() {
  for (const report of reports) report();
}

function currentState(): NetworkState {
  const isConnected = isOnline && globalThis.navigator?.onLine !== false;
  return { isConnected, isInternetReachable: isConnected && canSend({ toInternet: true }) };
}

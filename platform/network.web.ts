import type { Network, NetworkState } from './network.types';

const reports = new Set<() => void>();
let isOnline = true;

export const networkScript = {
  get isOnline() {
    return isOnline;
  },
  set isOnline(value: boolean) {
    isOnline = value;
    reportToAll();
  },
};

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
  return { isConnected, isInternetReachable: isConnected };
}

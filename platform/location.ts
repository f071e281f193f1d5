import {
  enableNetworkProviderAsync,
  getForegroundPermissionsAsync,
  hasServicesEnabledAsync,
  type LocationPermissionResponse,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import type { Location } from './location.types';

let waiting: ((isGranted: boolean) => void)[] = [];

export const location: Location = {
  hasPermission: async () => isPrecise(await getForegroundPermissionsAsync()),

  requestPermission: () =>
    new Promise((resolve, reject) => {
      waiting.push(resolve);
      requestForegroundPermissionsAsync().then(response => {
        // On iOS the library answers only the last of those who asked before the person decided.
        for (const answer of waiting) answer(isPrecise(response));
        waiting = [];
      }, reject);
    }),

  async ensureServicesAreOn() {
    if (await hasServicesEnabledAsync()) return true;
    try {
      await enableNetworkProviderAsync();
    } catch (error) {
      if (!isRefusal(error)) throw error;
    }
    return hasServicesEnabledAsync();
  },
};

// Android lets people grant a location that is only roughly right.
function isPrecise({ granted, android }: LocationPermissionResponse): boolean {
  return granted && android?.accuracy !== 'coarse';
}

function isRefusal(error: unknown): boolean {
  return error instanceof Error && 'code' in error && error.code === 'ERR_LOCATION_SETTINGS_UNSATISFIED';
}

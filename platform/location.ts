import {
  enableNetworkProviderAsync,
  getForegroundPermissionsAsync,
  hasServicesEnabledAsync,
  type LocationPermissionResponse,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import type { Location } from './location.types';

let openQuestion: Promise<boolean> | undefined;

export const location: Location = {
  hasPermission: async () => isPrecise(await getForegroundPermissionsAsync()),

  requestPermission() {
    // On iOS the library answers only the last of those who ask before the person has decided.
    openQuestion ??= requestForegroundPermissionsAsync()
      .then(isPrecise)
      .finally(() => {
        openQuestion = undefined;
      });
    return openQuestion;
  },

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

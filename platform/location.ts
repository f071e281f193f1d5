import {
  enableNetworkProviderAsync,
  getForegroundPermissionsAsync,
  hasServicesEnabledAsync,
  type LocationPermissionResponse,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { foreground } from './foreground';
import type { Location } from './location.types';
import { os } from './os';

let openQuestion: Promise<boolean> | undefined;

export const location: Location = {
  hasPermission: async () => isPrecise(await getForegroundPermissionsAsync()),

  requestPermission() {
    // On iOS the library answers only the last of those who ask before the person has decided.
    openQuestion ??= askUntilAnswered()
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

/**
 * An iPhone that is locked takes its question away, and the library never answers. Asked again, it puts the
 * question anew, or tells what the person has decided.
 */
async function askUntilAnswered(): Promise<LocationPermissionResponse> {
  if (os.name !== 'ios') return requestForegroundPermissionsAsync();
  let stopAsking = () => {};
  const answer = new Promise<LocationPermissionResponse>((resolve, reject) => {
    const ask = () => requestForegroundPermissionsAsync().then(resolve, reject);
    stopAsking = foreground.subscribe(state => {
      if (state === 'active') ask();
    });
    ask();
  });
  return answer.finally(stopAsking);
}

// Android lets people grant a location that is only roughly right.
function isPrecise({ granted, android }: LocationPermissionResponse): boolean {
  return granted && android?.accuracy !== 'coarse';
}

function isRefusal(error: unknown): boolean {
  return error instanceof Error && 'code' in error && error.code === 'ERR_LOCATION_SETTINGS_UNSATISFIED';
}

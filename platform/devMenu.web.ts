/*
 * Crashes nothing, but notes each request in `devMenuScript.crashes`, in the order they came.
 */
import type { DevMenu as DevMenuType } from './devMenu.types';

export const devMenuScript = { crashes: [] as ('script' | 'native')[] };

export const DevMenu: DevMenuType = {
  jsCrash() {
    devMenuScript.crashes.push('script');
  },
  nativeCrash() {
    devMenuScript.crashes.push('native');
  },
};

import { nativeCrash } from '@sentry/react-native';
import type { DevMenu as DevMenuType } from './devMenu.types';

export const DevMenu: DevMenuType = {
  jsCrash() {
    // From a timer nobody can catch it.
    setTimeout(() => {
      throw new Error('Test crash of the script side');
    });
  },
  nativeCrash,
};

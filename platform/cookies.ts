/*
 * Clears cookies through React Native's `Networking` module and turns its callback into a promise,
 * dropping the answer whether there were any.
 */
import { type TurboModule, TurboModuleRegistry } from 'react-native';
import type { Cookies } from './cookies.types';

interface Networking extends TurboModule {
  clearCookies(onCleared: (hadCookies: boolean) => void): void;
}

export const cookies: Cookies = {
  clear: () =>
    new Promise(resolve => {
      TurboModuleRegistry.getEnforcing<Networking>('Networking').clearCookies(() => resolve());
    }),
};

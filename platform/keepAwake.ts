/*
 * Passes each call with its tag straight to expo-keep-awake and holds no state itself.
 */
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import type { KeepAwake } from './keepAwake.types';

export const keepAwake: KeepAwake = {
  turnOn: tag => activateKeepAwakeAsync(tag),
  turnOff: tag => deactivateKeepAwake(tag),
};

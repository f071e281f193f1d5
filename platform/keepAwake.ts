import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import type { KeepAwake } from './keepAwake.types';

export const keepAwake: KeepAwake = {
  turnOn: () => activateKeepAwakeAsync(),
  turnOff: () => deactivateKeepAwake(),
};

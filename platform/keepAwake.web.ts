import type { KeepAwake } from './keepAwake.types';

export const keepAwakeScript = { isOn: false };

export const keepAwake: KeepAwake = {
  async turnOn() {
    keepAwakeScript.isOn = true;
  },
  async turnOff() {
    keepAwakeScript.isOn = false;
  },
};

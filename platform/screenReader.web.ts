/*
 * Setting `isOn` on the script stores the value and then calls the listeners, which read it back
 * through `screenReader.isOn`. Subscribing alone calls nobody.
 */
import type { ScreenReader } from './screenReader.types';

const listeners = new Set<() => void>();
let isOn = false;

export const screenReaderScript = {
  /** A browser doesn't tell whether it has one. */
  get isOn() {
    return isOn;
  },
  set isOn(value) {
    isOn = value;
    for (const listener of listeners) listener();
  },
};

export const screenReader: ScreenReader = {
  get isOn() {
    return isOn;
  },
  subscribe(listener) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};

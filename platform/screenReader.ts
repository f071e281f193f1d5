/*
 * Keeps the state last heard in one variable that the subscribers share.
 */
import { AccessibilityInfo } from 'react-native';
import type { ScreenReader } from './screenReader.types';

let isOn = false;

export const screenReader: ScreenReader = {
  get isOn() {
    return isOn;
  },
  subscribe(listener) {
    function update(value: boolean) {
      // Stored before the listener is called, which gets no value and reads `isOn` instead.
      isOn = value;
      listener();
    }
    // The event only tells of changes.
    AccessibilityInfo.isScreenReaderEnabled().then(update);
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', update);
    return () => subscription.remove();
  },
};

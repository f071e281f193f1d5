import { AppState } from 'react-native';
import type { Foreground } from './foreground.types';

export const foreground: Foreground = {
  get state() {
    return AppState.currentState;
  },
  subscribe(listener) {
    const subscription = AppState.addEventListener('change', listener);
    return () => subscription.remove();
  },
};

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

// The script engine remembers how far the phone's clock is from universal time, also on a journey to another time
// zone. It looks again only when asked about a date that it doesn't remember. It remembers fewer dates than there are
// years here, so each is forgotten by the time it comes round again.
let year = 1970;
AppState.addEventListener('change', () => {
  year = year < 2036 ? year + 1 : 1970;
  new Date(year, 0).getTimezoneOffset();
});

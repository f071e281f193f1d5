import { pageParameters } from './pageParameters';

/** How far the phone's own bars, its camera and its round corners reach into the app. */
type ScreenInsets = { top: number; bottom: number; left: number; right: number };

const listeners = new Set<() => void>();
let insets = insetsOf(pageParameters.get('insets'));

export const screenScript = {
  /** The page's address sets those of a usual phone: `?insets=android`, `?insets=ios`. */
  get insets(): ScreenInsets {
    return insets;
  },
  set insets(value) {
    insets = value;
    for (const listener of listeners) listener();
  },
};

export function subscribeToInsets(listener: () => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

function insetsOf(phone: string | null): ScreenInsets {
  // Android with its three buttons, which leave the least room.
  if (phone === 'android') return { top: 24, bottom: 48, left: 0, right: 0 };
  if (phone === 'ios') return { top: 59, bottom: 34, left: 0, right: 0 };
  return { top: 0, bottom: 0, left: 0, right: 0 };
}

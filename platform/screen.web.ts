import { createElement, useSyncExternalStore } from 'react';
import { AppRegistry } from 'react-native';
import { pageParameters } from './pageParameters';

/** How far the phone's own bars, its camera and its round corners reach into the app. */
type ScreenInsets = { top: number; bottom: number; left: number; right: number };

const listeners = new Set<() => void>();
let insets = insetsOf(pageParameters.get('insets'));
let builds = 1;

export const screenScript = {
  /** The page's address sets those of a usual phone: `?insets=android`, `?insets=ios`. */
  get insets(): ScreenInsets {
    return insets;
  },
  set insets(value) {
    insets = value;
    tell();
  },

  /** Builds the app's screen anew while its script runs on, as Android does. Tests unmount it and render it again. */
  rebuild() {
    builds += 1;
    tell();
  },
};

function tell() {
  for (const listener of listeners) listener();
}

// Tests have no page.
if (globalThis.document) {
  AppRegistry.setComponentProviderInstrumentationHook(getRoot => {
    const Root = getRoot();
    return () => {
      const key = useSyncExternalStore(subscribeToScreen, () => builds);
      return createElement(Root, { key });
    };
  });
}

export function subscribeToScreen(listener: () => void): () => void {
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

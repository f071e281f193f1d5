import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';

/** Makes a component the root of the app. */
export function registerComponent(getComponent: () => ComponentType) {
  registerRootComponent(getComponent());
}

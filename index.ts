import '@/platform/random';
import '@/platform/phone';
import '@/platform/spaceKey';
import type { ComponentType } from 'react';
import { registerComponent } from '@/quorvel/registerComponent';

export { QuorvelConstants } from '@/quorvel/QuorvelConstants';
export { registerComponent };

// Loading the app's root creates the store and everything that stands on it, so the simulated servers
// have to answer before.
if (process.env.EXPO_OS === 'web' && process.env.EXPO_PUBLIC_SIMULATOR) {
  const { startSimulator } = require('./simulator/start') as typeof import('./simulator/start');
  startSimulator().then(() => registerComponent(isGallery() ? loadGallery : loadApp));
} else {
  registerComponent(loadApp);
}

function loadApp(): ComponentType {
  const { Veyra } = require('@/app/start/Veyra') as typeof import('@/app/start/Veyra');
  return Veyra;
}

function isGallery() {
  return new URLSearchParams(window.location.search).has('gallery');
}

function loadGallery(): ComponentType {
  const { AppGallery } =
    require('./app/components/gallery/AppGallery') as typeof import('./app/components/gallery/AppGallery');
  return AppGallery;
}

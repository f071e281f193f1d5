import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import type { Orientation } from './orientation.types';

export const orientationScript: { wish: 'portrait' | 'landscape' | 'any' } = { wish: 'any' };

export const orientation: Orientation = {
  lockToPortrait: () => wishFor('portrait', OrientationLock.PORTRAIT),
  lockToLandscape: () => wishFor('landscape', OrientationLock.LANDSCAPE),
  unlock: () => wishFor('any', OrientationLock.ALL),
};

async function wishFor(wish: typeof orientationScript.wish, lock: OrientationLock) {
  orientationScript.wish = wish;
  try {
    await lockAsync(lock);
  } catch {
    // Only browsers on phones turn the page, and only when it fills the screen.
  }
}

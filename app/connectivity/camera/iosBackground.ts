import { foreground } from '@/platform/foreground';
import { os } from '@/platform/os';

/**
 * Whether the app is where an iPhone can't use a camera's Wi-Fi: iOS cuts the connection of an app in the
 * background, and the phone would only be left without internet.
 */
export function isInIosBackground(): boolean {
  return os.name === 'ios' && foreground.state === 'background';
}

/** Does the work while the app can use a camera's Wi-Fi. What the background has cut off begins anew. */
export async function outsideIosBackground<Result>(work: () => Promise<Result>): Promise<Result> {
  await backFromIosBackground();
  try {
    const result = await work();
    if (!isInIosBackground()) return result;
  } catch (error) {
    if (!isInIosBackground()) throw error;
  }
  return outsideIosBackground(work);
}

export function backFromIosBackground(): Promise<void> {
  return new Promise(resolve => {
    if (!isInIosBackground()) {
      resolve();
      return;
    }
    const unsubscribe = foreground.subscribe(() => {
      if (isInIosBackground()) return;
      unsubscribe();
      resolve();
    });
  });
}

import { foreground } from '@/platform/foreground';

/**
 * While an iPhone asks whether the app may use the local network, it refuses every request to a camera, and holds
 * the app as inactive. Gives whether it was asking.
 */
export async function waitForPhoneQuestion(): Promise<boolean> {
  if (foreground.state !== 'inactive') return false;
  await new Promise<void>(resolve => {
    const unsubscribe = foreground.subscribe(state => {
      if (state === 'inactive') return;
      unsubscribe();
      resolve();
    });
  });
  return true;
}

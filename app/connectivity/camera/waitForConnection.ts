/*
 * Asks an address again and again until it answers or the attempts run out. Failures of any kind
 * become false in isReachable, so the loop simply goes on and callers get a boolean instead of an
 * error.
 */
import { sleep } from '@/app/connectivity/sleep';
import { BaseAPI } from '@/app/services/api/BaseAPI';
import { HTTPMethod } from '@/app/services/api/HTTPMethod';

const attemptTimeoutMs = 15_000;
const pauseMs = 1000;

/** Waits until the address answers, as when the phone goes back to the internet from a camera's Wi-Fi. */
export async function waitForConnection(url: string, attempts = 5): Promise<boolean> {
  // With the default of five, silence can last about 5 × (15 + 1) = 80 s.
  for (let attempt = 1; attempt <= attempts; attempt++) {
    if (await isReachable(url)) return true;
    await sleep(pauseMs);
  }
  return false;
}

async function isReachable(url: string): Promise<boolean> {
  if (__DEV__) console.debug('waitForConnection: Checking connection to Ostrel');
  try {
    // The address may answer with a web page, so the body isn't unpacked as data.
    const { success } = await BaseAPI.makeNoAuthAPICall({
      url,
      method: HTTPMethod.GET,
      timeoutMs: attemptTimeoutMs,
      skipDataUnPack: true,
      isLook: true,
    });
    if (success && __DEV__) console.debug('waitForConnection: Connected');
    return success;
  } catch (error) {
    if (__DEV__) console.debug(`waitForConnection: Not connected yet ${error}`);
    return false;
  }
}

import { setInstallationInStack } from '@/app/connectivity/installation/installationActions';
import { loadInstallation } from '@/app/connectivity/installation/installationDataActions';
import { loadUserData } from '@/app/connectivity/user/userDataActions';
import { startSession } from '@/app/start/session.fixture';
import { FeatureFlags } from '@/app/state/records/InstallationRecord';
import type { Installation } from '@/simulator/world/model';
import { getPublishEventsForInstallation } from './recordingLoadActions';

/** A coach at the home of one of the school's cameras, with its status and its recordings loaded. */
export async function openCamera(installationId: string) {
  const session = startSession();
  await session.dispatch(loadUserData());
  session.dispatch(setInstallationInStack(installationId));
  await session.dispatch(loadInstallation(installationId));
  await session.dispatch(getPublishEventsForInstallation(installationId));
  session.dispatched.length = 0;
  return session;
}

/** Paid for, so that the camera may livestream games. Practices it may not. */
export function putOnMobileData(installation: Installation) {
  installation.featureFlags = FeatureFlags.AllowFullCellularAccess;
  Object.assign(installation.camera, { isEthernetConnected: false, wifi: null });
}

/** Lets requests be answered while the clock is a fake one. */
export async function settle(ms = 0) {
  await jest.advanceTimersByTimeAsync(ms);
  for (let round = 0; round < 50; round += 1) {
    await new Promise(resolve => setImmediate(resolve));
    await jest.advanceTimersByTimeAsync(0);
  }
}

/** What is asked meanwhile is done, but the phone never hears of it, or only hears what it just looks up. */
export async function loseAnswers(work: () => Promise<unknown>, canLoad = false) {
  const request = globalThis.fetch;
  const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(async (sent, options) => {
    const response = await request(sent, options);
    if (canLoad && sent instanceof Request && sent.method === 'GET') return response;
    throw new TypeError('Network request failed');
  });
  await work();
  fetch.mockRestore();
}

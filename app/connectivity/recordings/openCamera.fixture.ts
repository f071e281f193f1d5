import { setInstallationInStack } from '@/app/connectivity/installation/installationActions';
import { loadUserData } from '@/app/connectivity/user/userDataActions';
import { startSession } from '@/app/start/session.fixture';
import { getPublishEventsForInstallation } from './recordingLoadActions';

/** A coach at the home of one of the school's cameras, with its recordings loaded. */
export async function openCamera(installationId: string) {
  const session = startSession();
  await session.dispatch(loadUserData());
  session.dispatch(setInstallationInStack(installationId));
  await session.dispatch(getPublishEventsForInstallation(installationId));
  session.dispatched.length = 0;
  return session;
}

/** Lets requests be answered while the clock is a fake one. */
export async function settle(ms = 0) {
  await jest.advanceTimersByTimeAsync(ms);
  for (let round = 0; round < 50; round += 1) {
    await new Promise(resolve => setImmediate(resolve));
    await jest.advanceTimersByTimeAsync(0);
  }
}

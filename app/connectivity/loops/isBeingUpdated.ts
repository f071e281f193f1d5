import type { SagaIterator } from 'redux-saga';
import { delay, putResolve, race, select } from 'redux-saga/effects';
import { getInstallationStatusHistory } from '@/app/connectivity/camera/statusHistoryActions';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { isInstallationUpdating } from '@/app/state/rules/installationStatus';
import { getInstallation } from '@/app/state/selectors/installations';

const patienceMs = 10_000;

/**
 * Whether a camera is offline only for an update. Many screens don't load the camera's reports, so the cloud is
 * asked for them, unless it `isCloudLost`.
 */
export function* isBeingUpdated(installationId: string, isCloudLost: boolean): SagaIterator<boolean> {
  if (!isCloudLost) {
    yield race([putResolve(getInstallationStatusHistory(installationId)), delay(patienceMs)]);
  }
  const installation: InstallationRecord | null = yield select(getInstallation, installationId);
  return installation !== null && isInstallationUpdating(installation);
}

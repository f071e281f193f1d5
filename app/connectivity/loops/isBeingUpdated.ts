import type { SagaIterator } from 'redux-saga';
import { putResolve, select } from 'redux-saga/effects';
import { getInstallationStatusHistory } from '@/app/connectivity/camera/statusHistoryActions';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { isInstallationUpdating } from '@/app/state/rules/installationStatus';
import { getInstallation } from '@/app/state/selectors/installations';

/**
 * Whether a camera is offline only for an update. Many screens don't load the camera's reports, so the cloud is
 * asked for them, unless it `isCloudLost`.
 */
export function* isBeingUpdated(installationId: string, isCloudLost: boolean): SagaIterator<boolean> {
  if (!isCloudLost) yield putResolve(getInstallationStatusHistory(installationId));
  const installation: InstallationRecord | null = yield select(getInstallation, installationId);
  return installation !== null && isInstallationUpdating(installation);
}

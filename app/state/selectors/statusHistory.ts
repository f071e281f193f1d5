import type { RootState } from '@/app/state/RootState';
import { CameraOsUpdateStatus } from '@/app/state/records/CameraOsUpdate';
import type { DeviceStatus } from '@/app/state/records/DeviceStatus';
import { DateUtil } from '@/app/state/rules/DateUtil';

type InstallationId = string | null | undefined;

const underWay = [CameraOsUpdateStatus.Queued, CameraOsUpdateStatus.Started];
const ended = [CameraOsUpdateStatus.Completed, CameraOsUpdateStatus.Failed, CameraOsUpdateStatus.Rollback];

export function getLatestStatusHistory(state: RootState, id: InstallationId): DeviceStatus | null {
  return getHistory(state, id)[0] ?? null;
}

/** Whether the camera last told of an update that hadn't ended. */
export function getIsUpdateUnderWay(state: RootState, id: InstallationId): boolean {
  const latest = getLatestStatusHistory(state, id);
  return latest !== null && hasUpdateStatus(latest, underWay);
}

/** The status that tells how the update begun at `start` ended; null while it hasn't. */
export function getStatusHistoryAfterUpdate(
  state: RootState,
  id: InstallationId,
  start: Date | null | undefined,
): DeviceStatus | null {
  if (!start) return null;
  const sinceStart = getHistory(state, id).filter(
    ({ createdAt }) => DateUtil.convertToEpochTime(createdAt) > start.getTime(),
  );
  const lastUnderWay = sinceStart.findIndex(status => hasUpdateStatus(status, underWay));
  // The history is newest first: what came after the update was under way stands before it.
  const sinceUnderWay = sinceStart.slice(0, Math.max(lastUnderWay, 0));
  return sinceUnderWay.find(status => hasUpdateStatus(status, ended)) ?? null;
}

function getHistory(state: RootState, id: InstallationId): DeviceStatus[] {
  return (id && state.installationStatusHistory.installationStatusHistory[id]) || [];
}

function hasUpdateStatus({ detailedStatus }: DeviceStatus, wanted: CameraOsUpdateStatus[]): boolean {
  const status = detailedStatus?.lastCameraOsUpdate?.status;
  return Boolean(status && wanted.includes(status));
}

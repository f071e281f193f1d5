import { CameraOsUpdateStatus } from '@/app/state/records/CameraOsUpdate';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import type { DeviceStatus } from '@/app/state/records/DeviceStatus';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import {
  OFFLINE_STATUS_GRACE_PERIOD_MINUTES,
  RECENT_STATUS_UPDATE_THRESHOLD_SECONDS,
} from '@/app/state/tables/constants';
import { DateUtil } from './DateUtil';
import { isWithinLastSeconds } from './isWithinLastSeconds';

/** A camera that is silent for longer doesn't come back by itself. */
const UPDATE_TIME_LIMIT_SECONDS = 600;

export function deviceStatusIsRecent(status: DeviceStatus | null | undefined): boolean {
  return isWithinLastSeconds(status?.createdAt, RECENT_STATUS_UPDATE_THRESHOLD_SECONDS);
}

/** Whether the cloud has lost the camera, as far as the latest status told at that time. */
export function isInstallationDisconnected({ latestStatus }: InstallationRecord, at = Date.now()): boolean {
  if (!latestStatus) return true;
  const graceStart = at - OFFLINE_STATUS_GRACE_PERIOD_MINUTES * 60_000;
  if (DateUtil.convertToEpochTime(latestStatus.createdAt) < graceStart) return true;
  // A status that came through the cloud proves the connection.
  return latestStatus.connectionFlow !== ConnectionFlow.Cloud && !latestStatus.detailedStatus?.canPingOstrel;
}

/** Whether the last report told of an update. The camera would break that off for a phone that joins its Wi-Fi. */
export function isInstallationUpdating({ latestStatus }: InstallationRecord): boolean {
  const status = latestStatus?.detailedStatus?.lastCameraOsUpdate?.status;
  const isUnderWay = status === CameraOsUpdateStatus.Queued || status === CameraOsUpdateStatus.Started;
  return isUnderWay && isWithinLastSeconds(latestStatus?.createdAt, UPDATE_TIME_LIMIT_SECONDS);
}

export function hasInstallationReceivedNewStatusSinceDate(
  { latestStatus }: InstallationRecord,
  date: Date,
): boolean {
  if (!latestStatus) return false;
  return date.getTime() < DateUtil.convertToEpochTime(latestStatus.createdAt);
}

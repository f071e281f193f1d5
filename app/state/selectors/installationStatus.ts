/*
 * Picks one current status for an installation from two sources and answers the questions below
 * from it. The selectors all go through getLatestStatus, so for the same state they agree on which
 * status counts, and the judging itself is left to the shared rules.
 */
import type { RootState } from '@/app/state/RootState';
import type { DetailedStatus, DeviceStatus } from '@/app/state/records/DeviceStatus';
import { DateUtil } from '@/app/state/rules/DateUtil';
import {
  canDeviceDownloadUpdates,
  isDeviceHealthy,
  isDeviceOnNonCellularNetwork,
} from '@/app/state/rules/deviceHealth';
import { deviceStatusIsRecent } from '@/app/state/rules/installationStatus';
import { getInstallation } from './installations';
import { getLatestStatusHistory } from './statusHistory';

type InstallationId = string | null | undefined;

/** The newer of the status on the installation's record and the newest one of its history. */
export function getLatestStatus(state: RootState, id: InstallationId): DeviceStatus | null {
  const ofRecord = getInstallation(state, id)?.latestStatus;
  const ofHistory = getLatestStatusHistory(state, id);
  // With one source missing, the other is taken without comparing dates; null comes out when both
  // are missing.
  if (!ofRecord || !ofHistory) return ofRecord ?? ofHistory;
  // On equal times the record wins, since only a strictly later history entry replaces it.
  const isHistoryNewer =
    DateUtil.convertToEpochTime(ofHistory.createdAt) > DateUtil.convertToEpochTime(ofRecord.createdAt);
  return isHistoryNewer ? ofHistory : ofRecord;
}

/**
 * A newest status without details gives null; the details of the older one aren't used instead.
 */
export function getLatestDetailedStatus(state: RootState, id: InstallationId): DetailedStatus | null {
  return getLatestStatus(state, id)?.detailedStatus ?? null;
}

export function getIsInstallationStatusRecent(state: RootState, id: InstallationId): boolean {
  const status = getLatestStatus(state, id);
  // A status without details never counts as recent, however new it is.
  return Boolean(status?.detailedStatus) && deviceStatusIsRecent(status);
}

export function getIsInstallationStatusHealthy(state: RootState, id: InstallationId): boolean {
  return isDeviceHealthy(getLatestDetailedStatus(state, id));
}

export function getCanInstallationDownloadUpdates(state: RootState, id: InstallationId): boolean {
  return canDeviceDownloadUpdates(getLatestDetailedStatus(state, id));
}

export function getIsInstallationConnectedToNonCellularNetwork(
  state: RootState,
  id: InstallationId,
): boolean {
  return isDeviceOnNonCellularNetwork(getLatestDetailedStatus(state, id));
}

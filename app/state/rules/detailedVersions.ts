import type { DeviceStatus } from '@/app/state/records/DeviceStatus';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { parseVersion } from './versions';

/** Adds the parsed versions to a status that has just arrived. Changes the record itself. */
export function populateDetailedVersions({ detailedStatus }: DeviceStatus): void {
  if (!detailedStatus) return;
  const { version, lastCameraOsUpdate } = detailedStatus;
  if (version) detailedStatus.detailedVersion = parseVersion(version);
  if (lastCameraOsUpdate?.packages) {
    lastCameraOsUpdate.packages = lastCameraOsUpdate.packages.map(cameraPackage => ({
      ...cameraPackage,
      detailedVersion: parseVersion(cameraPackage.version),
    }));
  }
}

/** The same for the latest status of every installation that has just arrived. */
export function setDetailedVersionOnInstallations(installations: Record<string, InstallationRecord>): void {
  for (const { latestStatus } of Object.values(installations)) {
    if (latestStatus) populateDetailedVersions(latestStatus);
  }
}

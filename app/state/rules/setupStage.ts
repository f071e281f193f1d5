import { type InstallationRecord, SetupStatus } from '@/app/state/records/InstallationRecord';
import { isKivo } from './installationKind';

export function doesInstallationHaveSetupStatus(
  installation: InstallationRecord | null | undefined,
  flag: SetupStatus,
): boolean {
  return ((installation?.setupStatus ?? 0) & flag) !== 0;
}

/** Whether the installation has still to be named and given its teams. */
export function doesInstallationNeedToBeInitialized(installation: InstallationRecord): boolean {
  if (isKivo(installation)) {
    return !hasAll(
      installation,
      SetupStatus.Initialized,
      SetupStatus.Installed,
      SetupStatus.CamerasConfigured,
    );
  }
  return (
    hasAll(installation, SetupStatus.Ordered) &&
    !doesInstallationHaveSetupStatus(installation, SetupStatus.Initialized)
  );
}

/** Whether the camera has still to be mounted and positioned. */
export function doesInstallationNeedToBeInstalled(installation: InstallationRecord): boolean {
  return (
    hasAll(installation, SetupStatus.Delivered, SetupStatus.Initialized) &&
    !doesInstallationHaveSetupStatus(installation, SetupStatus.Installed)
  );
}

/** Whether the user has done everything, and the maker has still to configure the cameras. */
export function isInstallationAwaitingActivation(installation: InstallationRecord): boolean {
  return (
    hasAll(installation, SetupStatus.Delivered, SetupStatus.Initialized, SetupStatus.Installed) &&
    !doesInstallationHaveSetupStatus(installation, SetupStatus.CamerasConfigured)
  );
}

/** Whether nobody has anything left to do before the installation can record. */
export function isSetUp(installation: InstallationRecord): boolean {
  return !(
    doesInstallationNeedToBeInitialized(installation) ||
    doesInstallationNeedToBeInstalled(installation) ||
    isInstallationAwaitingActivation(installation)
  );
}

function hasAll(installation: InstallationRecord, ...flags: SetupStatus[]): boolean {
  return flags.every(flag => doesInstallationHaveSetupStatus(installation, flag));
}

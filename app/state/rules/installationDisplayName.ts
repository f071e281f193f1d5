import { type InstallationRecord, SetupStatus } from '@/app/state/records/InstallationRecord';
import { getInstallationModelSeriesName } from './installationKind';
import { doesInstallationHaveSetupStatus } from './setupStage';

/** A camera has no name of its own until it is initialised. The stand-ins are English in every language. */
export function getInstallationDisplayName(installation: InstallationRecord): string {
  const isReplacement = Boolean(installation.replacementForInstallationId);
  if (isReplacement && !doesInstallationHaveSetupStatus(installation, SetupStatus.CamerasConfigured)) {
    return 'Replacement Camera';
  }
  const isInitialized = doesInstallationHaveSetupStatus(installation, SetupStatus.Initialized);
  if (isInitialized && installation.name) return installation.name;
  if (installation.replacedBy) return 'Original Camera';
  return `New ${getInstallationModelSeriesName(installation)} Camera`;
}

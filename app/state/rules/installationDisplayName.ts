/*
 * Chooses the name under which a camera is shown, by testing its setup status and replacement
 * links in a fixed order. The first case that holds wins, and the model series gives the last
 * resort.
 */
import { OstrelI18n, type TextKey } from '@/app/i18n/OstrelI18n';
import { type InstallationRecord, SetupStatus } from '@/app/state/records/InstallationRecord';
import { getInstallationModelSeriesName, type ModelSeries } from './installationKind';
import { doesInstallationHaveSetupStatus } from './setupStage';

const { t } = OstrelI18n;

/**
 * `satisfies` makes a series without a text a compile error.
 */
const newCameras = {
  Indoor: 'cameras.newIndoor',
  Outdoor: 'cameras.newOutdoor',
  'Veyra Kivo': 'cameras.newKivo',
  Unknown: 'cameras.newUnknown',
} as const satisfies Record<ModelSeries, TextKey>;

/** A camera has no name of its own until it is initialised. */
export function getInstallationDisplayName(installation: InstallationRecord): string {
  const isReplacement = Boolean(installation.replacementForInstallationId);
  // Comes before the camera's own name, so an initialised replacement still shows as one until its
  // cameras are configured.
  if (isReplacement && !doesInstallationHaveSetupStatus(installation, SetupStatus.CamerasConfigured)) {
    return t('cameras.replacement');
  }
  const isInitialized = doesInstallationHaveSetupStatus(installation, SetupStatus.Initialized);
  if (isInitialized && installation.name) return installation.name;
  if (installation.replacedBy) return t('cameras.original');
  return t(newCameras[getInstallationModelSeriesName(installation)]);
}

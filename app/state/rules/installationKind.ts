import { type InstallationRecord, ProviderType } from '@/app/state/records/InstallationRecord';

type MaybeInstallation = InstallationRecord | null | undefined;

/** A portable camera. */
export function isKivo(installation: MaybeInstallation): boolean {
  const series = getSeries(installation);
  return series >= 400 && series < 500;
}

/** A fixed camera in a hall. */
export function isIndoor(installation: MaybeInstallation): boolean {
  const series = getSeries(installation);
  // Series 0 stands for none.
  return series !== 0 && series < 200;
}

/** A fixed camera at a field. Other providers' cameras of the same series are of no kind. */
export function isOutdoor(installation: MaybeInstallation): boolean {
  const series = getSeries(installation);
  return installation?.providerType === ProviderType.Ostrel && series >= 200 && series < 400;
}

export type ModelSeries = 'Indoor' | 'Outdoor' | 'Veyra Kivo' | 'Unknown';

/** English in every language, and the same for every provider. */
export function getInstallationModelSeriesName(installation: InstallationRecord): ModelSeries {
  const series = getSeries(installation);
  if (series < 200) return 'Indoor';
  if (series < 400) return 'Outdoor';
  if (series < 500) return 'Veyra Kivo';
  return 'Unknown';
}

/** Not a number when it is missing or unreadable, so that it is in no range. */
function getSeries(installation: MaybeInstallation): number {
  return Number(installation?.installationModelSummary?.series ?? Number.NaN);
}

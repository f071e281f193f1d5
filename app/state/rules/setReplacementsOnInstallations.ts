import type { InstallationRecord } from '@/app/state/records/InstallationRecord';

/**
 * Tells each replaced installation of the map which one replaces it; of several, the last. Changes the
 * records themselves, so they must be fresh ones.
 */
export function setReplacementsOnInstallations(installations: Record<string, InstallationRecord>): void {
  for (const [id, { replacementForInstallationId }] of Object.entries(installations)) {
    const replaced = replacementForInstallationId && installations[replacementForInstallationId];
    if (replaced) replaced.replacedBy = id;
  }
}

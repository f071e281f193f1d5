import type { InstallationRecord } from '@/app/state/records/InstallationRecord';

export enum InstallationComparator {
  LT = -1,
  EQ = 0,
  GT = 1,
}

/** The order of installation lists: by name in code order, whatever the letters' case. */
export function compareInstallations(a: InstallationRecord, b: InstallationRecord): InstallationComparator {
  const nameOfA = a.name?.toUpperCase() ?? '';
  const nameOfB = b.name?.toUpperCase() ?? '';
  if (nameOfA < nameOfB) return InstallationComparator.LT;
  if (nameOfA > nameOfB) return InstallationComparator.GT;
  return InstallationComparator.EQ;
}

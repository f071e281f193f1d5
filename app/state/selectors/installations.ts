import type { RootState } from '@/app/state/RootState';
import { type InstallationRecord, SetupStatus } from '@/app/state/records/InstallationRecord';
import type { Sport } from '@/app/state/records/Sport';
import { compareInstallations } from '@/app/state/rules/compareInstallations';
import { isKivo, isOutdoor } from '@/app/state/rules/installationKind';
import { isInstallationDisconnected } from '@/app/state/rules/installationStatus';
import { doesInstallationHaveSetupStatus } from '@/app/state/rules/setupStage';
import { doesInstallationHaveIssues } from '@/app/state/rules/statusCodes';
import {
  DEFAULT_INDOOR_SYNCED_SPORTS,
  DEFAULT_KIVO_SPORTS,
  DEFAULT_OUTDOOR_SYNCED_SPORTS,
} from '@/app/state/tables/constants';
import { createDeepEqualSelector } from './createDeepEqualSelector';

type InstallationId = string | null | undefined;

export function getInstallation(state: RootState, id: InstallationId): InstallationRecord | null {
  return (id && state.harvo.installations[id]) || null;
}

export const getSortedInstallations = createDeepEqualSelector(
  state => [state.harvo.installations],
  (installations): readonly InstallationRecord[] => Object.values(installations).sort(compareInstallations),
);

export function getInstallationLoading(state: RootState, id: InstallationId): boolean {
  return Boolean(id && state.harvo.installationLoading[id]);
}

/** By the present time: a portable camera that has been silent for minutes is better reached on its own Wi-Fi. */
export function installationIsOnline(state: RootState, id: InstallationId): boolean {
  const installation = getInstallation(state, id);
  return installation !== null && !isInstallationDisconnected(installation);
}

/** Whether the cloud had lost a fixed camera when it last told of it. */
export function isInstallationLost(state: RootState, installation: InstallationRecord): boolean {
  return isInstallationDisconnected(installation, getCheckedAt(state, installation));
}

/** Of a fixed camera. Null while it isn't known. */
export function installationHasIssues(state: RootState, id: InstallationId): boolean | null {
  const installation = getInstallation(state, id);
  return installation && doesInstallationHaveIssues(installation, getCheckedAt(state, installation));
}

export function installationIsInitialized(state: RootState, id: InstallationId): boolean {
  return doesInstallationHaveSetupStatus(getInstallation(state, id), SetupStatus.Initialized);
}

/** Whether the screens of this installation have still to tell that a recording was saved. */
export function getShowNewRecordingSuccessToast({ installation }: RootState, id: InstallationId): boolean {
  return Boolean(id) && id === installation.installationId && installation.newRecordingSaveSuccess;
}

/** The school that the camera belongs to comes first. */
export const getSchoolIdsForInstallation = createDeepEqualSelector(
  (state, id: InstallationId) => {
    const installation = getInstallation(state, id);
    return [installation?.schoolId, installation?.secondarySchoolIds];
  },
  (schoolId, secondarySchoolIds): readonly string[] =>
    schoolId ? [schoolId, ...(secondarySchoolIds ?? [])] : [],
);

export function getDefaultSportsForInstallation(state: RootState, id: InstallationId): readonly Sport[] {
  const installation = getInstallation(state, id);
  if (isOutdoor(installation)) return DEFAULT_OUTDOOR_SYNCED_SPORTS;
  if (isKivo(installation)) return DEFAULT_KIVO_SPORTS;
  return DEFAULT_INDOOR_SYNCED_SPORTS;
}

/** A report of a fixed camera doesn't grow old because the phone couldn't ask since. */
function getCheckedAt({ harvo }: RootState, { installationId }: InstallationRecord): number | undefined {
  return harvo.checkedAt[installationId];
}

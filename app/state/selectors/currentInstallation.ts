import type { RootState } from '@/app/state/RootState';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { hasFeatureFlag } from '@/app/state/rules/hasFeatureFlag';
import { isKivo, isOutdoor } from '@/app/state/rules/installationKind';
import { getInstallation } from './installations';

/** The installation whose screens are open, or else the one being set up. */
export function getCurrentInstallationId(state: RootState): string | null {
  return state.installation.installationId || state.installation.settingUpInstallationId || null;
}

/** Leaves out the one being set up. */
export function getInstallationIdFromState(state: RootState): string | null {
  return state.installation.installationId;
}

export function getCurrentInstallation(state: RootState): InstallationRecord | null {
  return getInstallation(state, getCurrentInstallationId(state));
}

export function getCurrentInstallationName(state: RootState): string | null {
  return getCurrentInstallation(state)?.name ?? null;
}

export function getCurrentInstallationIdFromJourneyParams(state: RootState): string | null {
  return state.navigationStatus.journeyParams?.installationId ?? null;
}

/** Whether the camera that the user is working with is a portable one. */
export function getIsKivoInstallation(state: RootState): boolean {
  return isKivo(getInstallationInUse(state));
}

/** Without an installation, the kind that the user chose to install. */
export function getIsOutdoorInstallation(state: RootState): boolean {
  const installation = getInstallationInUse(state);
  return installation ? isOutdoor(installation) : state.installation.overrideIsOutdoor;
}

/** Whether the current installation has every flag of the mask. */
export function checkFeatureFlag(state: RootState, flags: number): boolean {
  const installation = getCurrentInstallation(state);
  return installation !== null && hasFeatureFlag(installation, flags);
}

function getInstallationInUse(state: RootState) {
  const id = getCurrentInstallationId(state) ?? getCurrentInstallationIdFromJourneyParams(state);
  return getInstallation(state, id);
}

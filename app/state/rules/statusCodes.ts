/*
 * Sorts an installation's status codes into warnings, errors, fatal and non-fatal issues, and
 * gives them as lists or as yes-or-no answers. The lists are sorted first and filtered afterwards,
 * while the yes-or-no functions go through hasCode, which stops at the first match and needs no
 * order. A group depends on a code's type, its number or both, so one code can belong to several
 * groups.
 */
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { type StatusCode, StatusCodeType } from '@/app/state/records/StatusCode';
import { isInstallationDisconnected } from './installationStatus';

/** Codes that are fatal though they are no hardware errors. */
const otherFatalCodes = [304, 306];
/**
 * Matched by number, whatever the type. As a warning, 101 is left out of the non-fatal issues; as
 * an error it still counts there.
 */
const networkSpeedCodes = [101, 102];

/** By code number. */
export function getStatusCodes(
  installation: InstallationRecord | null | undefined,
): Record<string, StatusCode> {
  // Covers a missing installation, status or code record alike, so callers can go through the
  // result without a null check.
  return installation?.latestStatus?.statusCodes ?? {};
}

/** In ascending order. */
export function getStatusCodesArray(installation: InstallationRecord): StatusCode[] {
  // Object.values makes a new array, so sorting in place doesn't reorder anything in the state.
  return Object.values(getStatusCodes(installation)).sort((a, b) => a.statusCode - b.statusCode);
}

export function getWarningStatusCodesArray(installation: InstallationRecord): StatusCode[] {
  return getStatusCodesArray(installation).filter(isStatusCodeAWarning);
}

export function getErrorStatusCodesArray(installation: InstallationRecord): StatusCode[] {
  return getStatusCodesArray(installation).filter(isStatusCodeAnError);
}

export function isStatusCodeAWarning({ type }: StatusCode): boolean {
  return type === StatusCodeType.Warning;
}

export function isStatusCodeAnError({ type }: StatusCode): boolean {
  return type === StatusCodeType.Error;
}

export function isStatusCodeAHardwareError(code: StatusCode): boolean {
  // Type and range must both hold: 250 is a hardware error as an error but not as a warning, and
  // 300 is already outside.
  return isStatusCodeAnError(code) && code.statusCode >= 200 && code.statusCode < 300;
}

export function doesInstallationHaveWarnings(installation: InstallationRecord): boolean {
  return hasCode(installation, isStatusCodeAWarning);
}

export function doesInstallationHaveErrors(installation: InstallationRecord): boolean {
  return hasCode(installation, isStatusCodeAnError);
}

export function doesInstallationHaveFatalIssues(installation: InstallationRecord): boolean {
  return hasCode(installation, isFatal);
}

/** A warning can be fatal and a non-fatal issue at once, by its number and by its type. */
export function doesInstallationHaveNonfatalIssues(installation: InstallationRecord): boolean {
  return hasCode(
    installation,
    code =>
      (isStatusCodeAWarning(code) && !isAboutNetworkSpeed(code)) ||
      (isStatusCodeAnError(code) && !isFatal(code)),
  );
}

export function doesInstallationHaveNetworkSpeedIssues(installation: InstallationRecord): boolean {
  return hasCode(installation, isAboutNetworkSpeed);
}

export function doesInstallationHaveIssues(installation: InstallationRecord, at?: number): boolean {
  // A disconnected installation has an issue even without any codes. Warnings alone don't count
  // here.
  return isInstallationDisconnected(installation, at) || doesInstallationHaveErrors(installation);
}

function hasCode(installation: InstallationRecord, isMeant: (code: StatusCode) => boolean): boolean {
  return Object.values(getStatusCodes(installation)).some(isMeant);
}

function isFatal(code: StatusCode): boolean {
  // Numbers from 200 to 299 need the error type, but 304 and 306 are fatal under any type.
  return isStatusCodeAHardwareError(code) || otherFatalCodes.includes(code.statusCode);
}

function isAboutNetworkSpeed({ statusCode }: StatusCode): boolean {
  return networkSpeedCodes.includes(statusCode);
}

/*
 * Decides whether a camera can take an update, from its record, its latest detailed status and its
 * heartbeat. Network, power and charge are all read from that latest status and have to pass
 * together; then either the status's health or the heartbeat shows that the camera is there. The
 * smaller checks are exported too, so that a single reason can be asked for by itself.
 */
import type { RootState } from '@/app/state/RootState';
import type { BatteryStatus } from '@/app/state/records/BatteryStatus';
import { DeviceCondition } from '@/app/state/records/InstallationRecord';
import { DevicePowerUtilities, getChargeAsWholePercent, hasCharge } from '@/app/state/rules/devicePower';
import { deviceHeartbeatIsRecent } from '@/app/state/rules/heartbeats';
import { doesInstallationNeedToBeInitialized } from '@/app/state/rules/setupStage';
import {
  KIVO_BATTERY_STATE_OF_CHARGE_TO_UPDATE_MINIMUM,
  KIVO_LIMITED_BATTERY_STATE_OF_CHARGE_TO_UPDATE_MINIMUM,
  MD2_INSTALLATION_MODEL_ID,
} from '@/app/state/tables/constants';
import { getLatestHeartbeatForInstallation } from './heartbeat';
import {
  getCanInstallationDownloadUpdates,
  getIsInstallationConnectedToNonCellularNetwork,
  getIsInstallationStatusHealthy,
  getIsInstallationStatusRecent,
  getLatestDetailedStatus,
} from './installationStatus';
import { getInstallation } from './installations';

type InstallationId = string | null | undefined;

/** Whether the camera can take a software update now. */
export function getIsInstallationAbleToUpdate(state: RootState, id: InstallationId): boolean {
  const installation = getInstallation(state, id);
  // An unknown installation can't be updated, and the set-up check below needs a record.
  if (!installation) return false;
  const isPrepared =
    getIsInstallationNetworkConnectionReadyForUpdate(state, id) &&
    getIsInstallationPluggedIntoUsbCPower(state, id) &&
    getIsInstallationBatteryStateOfChargeAbleToUpdate(state, id);
  if (!isPrepared) return false;
  // Such a camera need not have a heartbeat in the cloud.
  const isReachedLocally =
    doesInstallationNeedToBeInitialized(installation) || state.appConnectivity.connectedToLocalDevice;
  // The two proofs don't add up: a camera reached locally has to be healthy whatever its
  // heartbeat, and another one needs the heartbeat even if healthy.
  return isReachedLocally
    ? getIsInstallationStatusHealthy(state, id)
    : deviceHeartbeatIsRecent(getLatestHeartbeatForInstallation(state, id));
}

/**
 * Age counts as well as content, since an old status may describe a network that the camera has
 * left.
 */
export function getIsInstallationNetworkConnectionReadyForUpdate(
  state: RootState,
  id: InstallationId,
): boolean {
  return (
    getIsInstallationStatusRecent(state, id) &&
    getCanInstallationDownloadUpdates(state, id) &&
    getIsInstallationConnectedToNonCellularNetwork(state, id)
  );
}

/**
 * Null both when there is no detailed status and when the status names no battery; in either case
 * no update is possible.
 */
export function getInstallationBatteryStatus(state: RootState, id: InstallationId): BatteryStatus | null {
  return getLatestDetailedStatus(state, id)?.battery ?? null;
}

export function getInstallationBatteryStateOfChargeAsPercent(
  state: RootState,
  id: InstallationId,
): number | null {
  return getChargeAsWholePercent(getInstallationBatteryStatus(state, id));
}

/**
 * Both conditions have to hold. A refurbished camera of the same model falls under the ordinary
 * minimum, so at a charge of 0.49 it passes where a new one fails.
 */
export function getDoesInstallationHaveLimitedCapacityBattery(state: RootState, id: InstallationId): boolean {
  const installation = getInstallation(state, id);
  return (
    installation?.deviceCondition === DeviceCondition.New &&
    installation.installationModelSummary?.installationModelId === MD2_INSTALLATION_MODEL_ID
  );
}

/** From 0 to 1. */
export function getInstallationStateOfChargeRequiredToUpdate(state: RootState, id: InstallationId): number {
  return getDoesInstallationHaveLimitedCapacityBattery(state, id)
    ? KIVO_LIMITED_BATTERY_STATE_OF_CHARGE_TO_UPDATE_MINIMUM
    : KIVO_BATTERY_STATE_OF_CHARGE_TO_UPDATE_MINIMUM;
}

/**
 * The minimum itself is enough: 0.15 passes for an ordinary camera.
 */
export function getIsInstallationBatteryStateOfChargeAbleToUpdate(
  state: RootState,
  id: InstallationId,
): boolean {
  return hasCharge(
    getInstallationBatteryStatus(state, id),
    getInstallationStateOfChargeRequiredToUpdate(state, id),
  );
}

/**
 * Asked apart from the charge, because even a full battery doesn't do without the cable.
 */
export function getIsInstallationPluggedIntoUsbCPower(state: RootState, id: InstallationId): boolean {
  return DevicePowerUtilities.isDevicePluggedIn(getInstallationBatteryStatus(state, id));
}

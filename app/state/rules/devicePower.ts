import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { type BatteryStatus, DeviceBatteryState, PowerSource } from '@/app/state/records/BatteryStatus';
import { round } from './round';
import { toWholePercent } from './toWholePercent';

const { t } = OstrelI18n;

type MaybeBattery = BatteryStatus | null | undefined;

export type TimeRemaining = { hours: number; minutes: number };

export const MAX_EST_TIME_REMAINING: TimeRemaining = { hours: 10, minutes: 0 };
export const MIN_EST_TIME_REMAINING: TimeRemaining = { hours: 0, minutes: 0 };

/** What a portable camera's report of its battery means to the user. */
export const DevicePowerUtilities = {
  isDevicePluggedIn(battery: MaybeBattery): boolean {
    return battery?.powerSource === PowerSource.UsbC;
  },

  getBatteryChargePercentage(stateOfCharge: BatteryStatus['stateOfCharge']): string {
    if (!isCharge(stateOfCharge)) return t('cameras.invalidCharge');
    return `${round(stateOfCharge * 100)}${t('recordingCrud.percentSign')}`;
  },

  getDeviceBatteryState(battery: MaybeBattery): DeviceBatteryState {
    if (!battery || !isCharge(battery.stateOfCharge)) return DeviceBatteryState.Unknown;
    return DevicePowerUtilities.isDevicePluggedIn(battery)
      ? getStateWhileCharging(battery.stateOfCharge)
      : getStateOnBattery(battery.stateOfCharge);
  },

  /** For recording, on the present charge. Null when the camera doesn't tell. */
  getEstimatedTimeRemaining(battery: MaybeBattery): TimeRemaining | null {
    const seconds = battery?.timeToEmptyDuringRecording ?? null;
    if (seconds === null) return null;
    if (seconds <= 0) return MIN_EST_TIME_REMAINING;
    const hours = Math.floor(seconds / 3600);
    if (hours >= MAX_EST_TIME_REMAINING.hours) return MAX_EST_TIME_REMAINING;
    return { hours, minutes: Math.floor((seconds % 3600) / 60) };
  },
};

/** For texts that mustn't promise too much: rounded down. Null when the charge is unknown. */
export function getChargeAsWholePercent(battery: MaybeBattery): number | null {
  // A camera that answers can't have a charge of 0.
  return battery?.stateOfCharge ? toWholePercent(battery.stateOfCharge) : null;
}

/** Whether the battery holds at least this fraction of a full one. A camera without a battery doesn't. */
export function hasCharge(battery: MaybeBattery, minimum: number): boolean {
  return (battery?.stateOfCharge ?? 0) >= minimum;
}

function isCharge(stateOfCharge: BatteryStatus['stateOfCharge']): stateOfCharge is number {
  return typeof stateOfCharge === 'number' && stateOfCharge >= 0 && stateOfCharge <= 1;
}

function getStateWhileCharging(charge: number): DeviceBatteryState {
  if (charge > 0.8) return DeviceBatteryState.ChargingFull;
  if (charge > 0.25) return DeviceBatteryState.ChargingHalf;
  return DeviceBatteryState.ChargingLow;
}

function getStateOnBattery(charge: number): DeviceBatteryState {
  if (charge > 0.75) return DeviceBatteryState.Full;
  if (charge > 0.5) return DeviceBatteryState.ThreeQuarters;
  if (charge > 0.25) return DeviceBatteryState.Half;
  if (charge > 0.1) return DeviceBatteryState.Low;
  if (charge > 0) return DeviceBatteryState.CriticallyLow;
  return DeviceBatteryState.Empty;
}

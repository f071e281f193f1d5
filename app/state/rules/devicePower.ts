import { type BatteryStatus, DeviceBatteryState, PowerSource } from '@/app/state/records/BatteryStatus';
import { round } from './round';

type MaybeBattery = BatteryStatus | null | undefined;

export type TimeRemaining = { hours: number; minutes: number };

export const MAX_EST_TIME_REMAINING: TimeRemaining = { hours: 10, minutes: 0 };
export const MIN_EST_TIME_REMAINING: TimeRemaining = { hours: 0, minutes: 0 };

/** What a portable camera's report of its battery means to the user. */
export const DevicePowerUtilities = {
  isDevicePluggedIn({ powerSource }: BatteryStatus): boolean {
    return powerSource === PowerSource.UsbC;
  },

  getBatteryChargePercentage(stateOfCharge: BatteryStatus['stateOfCharge']): string {
    return isCharge(stateOfCharge) ? `${round(stateOfCharge * 100)}%` : 'invalid';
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

/*
 * Tables pin the borders at which a battery report changes what the user reads: the state, the
 * percentage and the recording time left. Rows go straight into `DevicePowerUtilities`, with no
 * store or camera between.
 */
import { DeviceBatteryState, PowerSource } from '@/app/state/records/BatteryStatus';
import { DevicePowerUtilities } from './devicePower';

const { Battery, UsbC } = PowerSource;

// A charge on a border belongs to the lower state, as the code asks for more than 0.75 or 0.8.
// Outside 0 to 1 it is unknown, plugged in or not.
test.each([
  [Battery, 1.2, 'Unknown'],
  [Battery, 1, 'Full'],
  [Battery, 0.76, 'Full'],
  [Battery, 0.75, 'ThreeQuarters'],
  [Battery, 0.5, 'Half'],
  [Battery, 0.25, 'Low'],
  [Battery, 0.1, 'CriticallyLow'],
  [Battery, 0, 'Empty'],
  [Battery, -0.1, 'Unknown'],
  [Battery, null, 'Unknown'],
  [UsbC, 1.5, 'Unknown'],
  [UsbC, 0.9, 'ChargingFull'],
  [UsbC, 0.8, 'ChargingHalf'],
  [UsbC, 0.25, 'ChargingLow'],
  [UsbC, 0, 'ChargingLow'],
])('powered by %d with a charge of %d, the battery is %s', (powerSource, stateOfCharge, state) => {
  const shown = DevicePowerUtilities.getDeviceBatteryState({ powerSource, stateOfCharge });
  expect(DeviceBatteryState[shown]).toBe(state);
});

test.each([
  [1, '100%'],
  [0.456, '46%'],
  [0, '0%'],
  [1.01, 'invalid'],
  [-0.01, 'invalid'],
  [undefined, 'invalid'],
])('a charge of %d reads %s', (stateOfCharge, text) => {
  expect(DevicePowerUtilities.getBatteryChargePercentage(stateOfCharge)).toBe(text);
});

// 7325 seconds are 2 hours and 125 seconds, so 2 minutes; 40,000 would be 11 hours and is capped
// at 10.
test.each([
  [40_000, { hours: 10, minutes: 0 }],
  [35_999, { hours: 9, minutes: 59 }],
  [7325, { hours: 2, minutes: 2 }],
  [59, { hours: 0, minutes: 0 }],
  [-5, { hours: 0, minutes: 0 }],
  [undefined, null],
])('%d seconds of recording are left: %j', (timeToEmptyDuringRecording, remaining) => {
  expect(DevicePowerUtilities.getEstimatedTimeRemaining({ timeToEmptyDuringRecording })).toEqual(remaining);
});

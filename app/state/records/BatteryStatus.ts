export type BatteryStatus = {
  /** From 0 to 1. */
  stateOfCharge?: number | null;
  powerSource?: PowerSource | null;
  /** In seconds. */
  timeToEmptyDuringRecording?: number | null;
};

export enum PowerSource {
  Unknown = 0,
  UsbC = 1,
  Battery = 2,
}

/** How the app shows a camera's charge. */
export enum DeviceBatteryState {
  Unknown = 0,
  Empty = 1,
  CriticallyLow = 2,
  Low = 3,
  Half = 4,
  ThreeQuarters = 5,
  Full = 6,
  ChargingLow = 7,
  ChargingHalf = 8,
  ChargingFull = 9,
}

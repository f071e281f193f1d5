/** The image sensors of a portable camera. */
export enum PositionType {
  Unknown = 'Unknown',
  Left2Sensor = 'Left2Sensor',
  Right2Sensor = 'Right2Sensor',
}

/** A sensor that exists: what maps by sensor are keyed by. */
export type CameraSensor = PositionType.Left2Sensor | PositionType.Right2Sensor;

const orderedPositions: Record<PositionType, number> = {
  // No camera has this position.
  [PositionType.Unknown]: -1,
  [PositionType.Left2Sensor]: 0,
  [PositionType.Right2Sensor]: 1,
};

/** The number by which the camera and the cloud know a sensor. */
export function getOrderedSensorPosition(position: PositionType): number {
  return orderedPositions[position];
}

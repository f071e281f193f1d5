export const PositionType = {
  Unknown: 'Unknown',
  Left2Sensor: 'Left2Sensor',
  Right2Sensor: 'Right2Sensor',
} as const;

/**
 * One head of a camera. The two of a portable camera go by name. A fixed camera may have more, and they go by
 * their ordered position: 0 is the leftmost.
 */
export type PositionType = (typeof PositionType)[keyof typeof PositionType] | number;

/** An image sensor of a portable camera: what maps by sensor are keyed by. */
export type CameraSensor = typeof PositionType.Left2Sensor | typeof PositionType.Right2Sensor;

const orderedPositions = {
  // No camera has this position.
  [PositionType.Unknown]: -1,
  [PositionType.Left2Sensor]: 0,
  [PositionType.Right2Sensor]: 1,
};

/** The number by which the camera and the cloud know a head. */
export function getOrderedSensorPosition(position: PositionType): number {
  return typeof position === 'number' ? position : orderedPositions[position];
}

// What the heads of a fixed camera look at, by their number.

/** The middle of the field. One or two heads see it together. */
export function getCenterSensorPositions(numberOfSensors: number): PositionType[] {
  const positions = Array.from({ length: numberOfSensors }, (_, position) => position);
  return numberOfSensors > 2 ? positions.slice(1, -1) : positions;
}

/** The left end of the field. */
export function getLeftSensorPosition(_numberOfSensors: number): PositionType {
  return 0;
}

/** The right end of the field. */
export function getRightSensorPosition(numberOfSensors: number): PositionType {
  return Math.max(0, numberOfSensors - 1);
}

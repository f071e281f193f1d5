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

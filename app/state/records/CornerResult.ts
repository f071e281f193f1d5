import type { PanoWorldPointType } from './PanoWorldPointType';
import type { CameraSensor } from './PositionType';

/** Where the user left a corner of the field on the image of one sensor. */
export type CornerResult = {
  queueItem: CornerQueueItem;
  queueItemResult: MarkerResult;
};

export type CornerQueueItem = {
  pointType: PanoWorldPointType;
  sensor: CameraSensor;
};

/** All points are fractions of the image. */
export type MarkerResult = {
  point: { x: number; y: number };
  /** Where the marker started less where it ended, summed over all visits; from -1 to 1. */
  delta: { x: number; y: number };
  origin: MarkerOrigin;
};

/** What the marker started from: the usual place of the corner, or one that the camera detected. */
export type MarkerOrigin = 'default' | 'lineDetected';

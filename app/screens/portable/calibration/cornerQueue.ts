import type { CornerQueueItem, CornerResult } from '@/app/state/records/CornerResult';
import type { KivoPointMapping } from '@/app/state/records/KivoPointMapping';
import { PanoWorldPointType } from '@/app/state/records/PanoWorldPointType';
import { type CameraSensor, PositionType } from '@/app/state/records/PositionType';

const { TopLeft, TopRight, BottomLeft, BottomRight } = PanoWorldPointType;
const { Left2Sensor, Right2Sensor } = PositionType;

export type CornerQueue = readonly [CornerQueueItem, ...CornerQueueItem[]];

/** The corners in the order in which they are asked for: along the pitch's edge, from the near left. */
export const baseQueue: CornerQueue = [
  { pointType: BottomLeft, sensor: Left2Sensor },
  { pointType: TopLeft, sensor: Left2Sensor },
  { pointType: TopRight, sensor: Right2Sensor },
  { pointType: BottomRight, sensor: Right2Sensor },
];

/** How the header names the corner. One that is asked for again keeps its number. */
export function titleOfCorner({ pointType }: CornerQueueItem) {
  const isFar = pointType === TopLeft || pointType === TopRight;
  const index = baseQueue.findIndex(corner => corner.pointType === pointType);
  return { corner: isFar ? 'far' : 'near', currentStep: index + 1, totalSteps: baseQueue.length } as const;
}

/** Those whose pin nobody has moved from the usual place. A place that the camera has found is trusted. */
export function findInaccurateCorners(results: readonly CornerResult[]): CornerQueueItem[] {
  return results
    .filter(({ queueItemResult: { origin, delta } }) => origin === 'default' && !delta.x && !delta.y)
    .map(({ queueItem }) => queueItem);
}

export function pointsOfSensor(results: readonly CornerResult[], sensor: CameraSensor): KivoPointMapping[] {
  return baseQueue.flatMap(({ pointType, sensor: itsSensor }) => {
    const result = results.find(({ queueItem }) => queueItem.pointType === pointType);
    return itsSensor === sensor && result ? [{ pointType, point: result.queueItemResult.point }] : [];
  });
}

import type { CornerQueueItem, CornerResult, MarkerResult } from '@/app/state/records/CornerResult';
import type { KivoPointMapping, PointMappingsBySensor } from '@/app/state/records/KivoPointMapping';
import { PanoWorldPointType } from '@/app/state/records/PanoWorldPointType';
import { PositionType } from '@/app/state/records/PositionType';
import {
  DEFAULT_POINT_KIVO_FAR_LEFT,
  DEFAULT_POINT_KIVO_FAR_RIGHT,
  DEFAULT_POINT_KIVO_NEAR_LEFT,
  DEFAULT_POINT_KIVO_NEAR_RIGHT,
} from '@/app/state/tables/constants';
import { limit, type Point } from './geometry';

const { TopLeft, TopRight, BottomLeft, BottomRight } = PanoWorldPointType;

/** Where the corners usually are, when the camera stands well. */
const defaultPointMappings: PointMappingsBySensor = {
  [PositionType.Left2Sensor]: [
    { pointType: TopLeft, point: DEFAULT_POINT_KIVO_FAR_LEFT },
    { pointType: BottomLeft, point: DEFAULT_POINT_KIVO_NEAR_LEFT },
  ],
  [PositionType.Right2Sensor]: [
    { pointType: TopRight, point: DEFAULT_POINT_KIVO_FAR_RIGHT },
    { pointType: BottomRight, point: DEFAULT_POINT_KIVO_NEAR_RIGHT },
  ],
};

const middle = { x: 0.5, y: 0.5 };

/** From where a corner's pin is dragged on: its last place, else what the camera has found, else the usual place. */
export function startOfMarker(
  corner: CornerQueueItem,
  results: readonly CornerResult[],
  detectedPoints: readonly KivoPointMapping[],
): MarkerResult {
  const last = results.find(({ queueItem }) => isSameCorner(queueItem, corner));
  if (last) return last.queueItemResult;

  const isOfCorner = ({ pointType }: KivoPointMapping) => pointType === corner.pointType;
  const delta = { x: 0, y: 0 };
  const detected = detectedPoints.find(isOfCorner);
  if (detected) return { point: limitToImage(detected.point), delta, origin: 'lineDetected' };
  const usual = defaultPointMappings[corner.sensor].find(isOfCorner);
  return { point: usual?.point ?? middle, delta, origin: 'default' };
}

export function endOfMarker({ point, delta, origin }: MarkerResult, tip: Point): MarkerResult {
  return {
    point: limitToImage(tip),
    delta: { x: addMovement(delta.x, point.x - tip.x), y: addMovement(delta.y, point.y - tip.y) },
    origin,
  };
}

/** The results in the order in which the corners were first left. */
export function keepResult(results: readonly CornerResult[], result: CornerResult): CornerResult[] {
  const isOfCorner = ({ queueItem }: CornerResult) => isSameCorner(queueItem, result.queueItem);
  if (!results.some(isOfCorner)) return [...results, result];
  return results.map(other => (isOfCorner(other) ? result : other));
}

function isSameCorner(one: CornerQueueItem, other: CornerQueueItem): boolean {
  return one.pointType === other.pointType && one.sensor === other.sensor;
}

function limitToImage({ x, y }: Point): Point {
  return { x: limit(x, 0, 1), y: limit(y, 0, 1) };
}

/** A pin that was brought back counts as not moved, so what rounding leaves over is dropped. */
function addMovement(sum: number, movement: number): number {
  const rounded = Math.round((sum + movement) * 1e9) / 1e9;
  return limit(rounded, -1, 1);
}

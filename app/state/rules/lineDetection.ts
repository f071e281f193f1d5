import type { CornerResult } from '@/app/state/records/CornerResult';
import type { KivoPointMapping } from '@/app/state/records/KivoPointMapping';
import { PanoWorldPointLabel } from '@/app/state/records/PanoWorldPointType';
import type { LineDetectionCamera } from '@/app/state/records/PointDetection';
import { type CameraSensor, PositionType } from '@/app/state/records/PositionType';
import { KIVO_WORLD_POINT_LINE_DETECTION_LABEL } from '@/app/state/tables/constants';

type SensorPoints = { sensor: CameraSensor; pointMappings: KivoPointMapping[] };

/** Smaller movements come from rounding, not from the user. Fractions of the image. */
const leastMovement = 0.0001;

/** What a detection has found on one sensor's image; null for any other image. */
export function cameraPointMappingToLineDetectionSensorPointUpdate({
  imagePath,
  imageTexturePointMappings,
}: LineDetectionCamera): SensorPoints | null {
  const image = /image[01]/.exec(imagePath)?.[0];
  if (!image) return null;
  return {
    sensor: image === 'image0' ? PositionType.Left2Sensor : PositionType.Right2Sensor,
    pointMappings: imageTexturePointMappings.flatMap(({ label, imagePoint: [x, y] }) => {
      const pointType = KIVO_WORLD_POINT_LINE_DETECTION_LABEL[label];
      return pointType ? { pointType, point: { x, y } } : [];
    }),
  };
}

/** Tells a usage event which detected corners the user has kept, and which had to be moved. */
export function lineDetectionFormatter(results: readonly CornerResult[]) {
  const detected = results.filter(({ queueItemResult }) => queueItemResult.origin === 'lineDetected');
  return {
    lineDetected: JSON.stringify(detected.filter(result => !isMoved(result)).map(toName)),
    lineDetectedChanged: JSON.stringify(detected.filter(isMoved).map(toNameWithMovement)),
  };
}

function isMoved({ queueItemResult: { delta } }: CornerResult): boolean {
  return Math.abs(delta.x) >= leastMovement || Math.abs(delta.y) >= leastMovement;
}

function toName({ queueItem: { pointType, sensor } }: CornerResult): string {
  return `${PanoWorldPointLabel[pointType]}[${sensor}]`;
}

function toNameWithMovement(result: CornerResult): string {
  const { x, y } = result.queueItemResult.delta;
  return `${toName(result)}: (dx: ${x}, dy: ${y})`;
}

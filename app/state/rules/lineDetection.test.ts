/*
 * Covers both ends of line detection: reading what was found on an image into a sensor's points,
 * and summing up for a usage event what the user did with them.
 */
import type { MarkerOrigin } from '@/app/state/records/CornerResult';
import { PanoWorldPointType } from '@/app/state/records/PanoWorldPointType';
import { PositionType } from '@/app/state/records/PositionType';
import { cameraPointMappingToLineDetectionSensorPointUpdate, lineDetectionFormatter } from './lineDetection';

// The search takes the first "image0" or "image1" anywhere in the path, so "image12" counts as
// image1. "image2" matches neither, and the null result reads as undefined here.
test.each([
  ['/tmp/image0.jpg', PositionType.Left2Sensor],
  ['/tmp/run-image12-raw.png', PositionType.Right2Sensor],
  ['/tmp/image2.jpg', undefined],
])('what is found on %s belongs to %s', (imagePath, sensor) => {
  const camera = { imagePath, imageTexturePointMappings: [] };
  expect(cameraPointMappingToLineDetectionSensorPointUpdate(camera)?.sensor).toBe(sensor);
});

test('only the landmarks that a calibration knows are taken', () => {
  const update = cameraPointMappingToLineDetectionSensorPointUpdate({
    imagePath: 'image0',
    imageTexturePointMappings: [
      { label: 'middleLineTop', imagePoint: [0.9, 0.2] },
      { label: 'goalPost', imagePoint: [0.1, 0.1] },
    ],
  });
  // 'goalPost' has no entry in the label table and is dropped without an error.
  expect(update?.pointMappings).toEqual([
    { pointType: PanoWorldPointType.TopCenter, point: { x: 0.9, y: 0.2 } },
  ]);
});

test('a usage event tells which detected corners were moved', () => {
  const corner = (pointType: PanoWorldPointType, x: number, y: number, origin: MarkerOrigin) => ({
    queueItem: { pointType, sensor: PositionType.Left2Sensor } as const,
    queueItemResult: { point: { x: 0.5, y: 0.5 }, delta: { x, y }, origin },
  });
  // A corner counts as moved from 0.0001 on in either direction: 0.00009 is kept, -0.0001 is
  // moved. The third is in neither list, despite its large shift, as it wasn't detected.
  const events = lineDetectionFormatter([
    corner(PanoWorldPointType.TopLeft, 0.00005, 0.00009, 'lineDetected'),
    corner(PanoWorldPointType.BottomLeft, 0, -0.0001, 'lineDetected'),
    corner(PanoWorldPointType.TopRight, 0.5, 0.5, 'default'),
  ]);
  expect(events).toEqual({
    lineDetected: '["TopLeft[Left2Sensor]"]',
    lineDetectedChanged: '["BottomLeft[Left2Sensor]: (dx: 0, dy: -0.0001)"]',
  });
});

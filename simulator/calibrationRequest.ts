import { listOf, number, oneOf, record, type ValuesOf, vector } from './fields';
import { Refusal } from './refusal';

const soccer = 6;

/** How a portable camera is calibrated. The cloud and the cameras take the same. */
export const calibrationRequest = {
  cameras: listOf(
    record({
      name: oneOf('image0', 'image1'),
      imageTexturePointMappings: listOf(
        record({ imagePoint: vector(2), weights: vector(2), worldPoint: vector(2) }),
      ),
      focalLength: number,
      tiltShift: vector(2),
      upVector: vector(3),
      positionVector: vector(3),
    }),
  ),
  sportInfo: record({ metricFieldHalfDimensions: vector(2), type: oneOf(soccer) }),
};

/** Refuses what no camera could be calibrated with. */
export function checkCalibration({ cameras }: ValuesOf<typeof calibrationRequest>) {
  if (cameras.map(({ name }) => name).join() !== 'image0,image1') {
    throw new Refusal(400, 'A calibration needs both cameras, the left one first');
  }
  if (cameras.some(({ imageTexturePointMappings }) => imageTexturePointMappings.length === 0)) {
    throw new Refusal(400, 'Each camera needs points');
  }
}

import { Refusal } from './refusal';
import { type Call, isRecord, records } from './server';

/** Refuses what no camera could be calibrated with. The cloud and the cameras take the same. */
export function checkCalibration(call: Call) {
  const cameras = records(call, 'cameras');
  if (cameras.map(({ name }) => name).join() !== 'image0,image1') {
    throw new Refusal(400, 'A calibration needs both cameras, the left one first');
  }
  for (const fields of cameras) {
    const points = records({ ...call, fields }, 'imageTexturePointMappings');
    const isComplete = points.every(
      ({ imagePoint, weights, worldPoint }) =>
        isVector(imagePoint, 2) && isVector(weights, 2) && isVector(worldPoint, 2),
    );
    if (points.length === 0 || !isComplete) throw new Refusal(400, 'A camera needs complete points');
    if (!isVector(fields.positionVector, 3)) throw new Refusal(400, 'A camera needs a position');
  }
  const { sportInfo } = call.fields;
  if (!isRecord(sportInfo) || !isVector(sportInfo.metricFieldHalfDimensions, 2)) {
    throw new Refusal(400, 'A calibration needs the size of the field');
  }
}

/** JSON has no NaN: it arrives as null. */
function isVector(value: unknown, length: number) {
  return Array.isArray(value) && value.length === length && value.every(Number.isFinite);
}

import type { Sport } from './Sport';

/** The body of a portable camera's calibration request. Lengths are in metres. */
export type CalibrationConfig = {
  cameras: CalibrationCamera[];
  sportInfo: {
    metricFieldHalfDimensions: readonly [number, number];
    type: Sport;
  };
};

export type CalibrationCamera = {
  /** "image" and the ordered sensor position. */
  name: string;
  imageTexturePointMappings: ImageTexturePointMapping[];
  focalLength: number;
  tiltShift: readonly [number, number];
  upVector: readonly [number, number, number];
  positionVector: readonly [number, number, number];
};

export type ImageTexturePointMapping = {
  /** Fractions of the image. */
  imagePoint: readonly [number, number];
  weights: readonly [number, number];
  worldPoint: readonly [number, number];
};

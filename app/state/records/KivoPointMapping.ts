import type { PanoWorldPointType } from './PanoWorldPointType';
import type { CameraSensor } from './PositionType';

/** Where a landmark of the field lies on the image of one sensor. */
export type KivoPointMapping = {
  pointType: PanoWorldPointType;
  /** Fractions of the image's width and height, from its top left corner. */
  point: { x: number; y: number };
};

export type PointMappingsBySensor = Record<CameraSensor, KivoPointMapping[]>;

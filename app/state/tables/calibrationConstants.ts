import { PanoWorldPointType } from '@/app/state/records/PanoWorldPointType';

/** The fixed parts of a portable camera's calibration request. Positions are in metres. */

export const DEFAULT_FOCAL_LENGTH = 2.7;
export const DEFAULT_TILT_SHIFT = [0, 0] as const;
export const DEFAULT_UP_VECTOR = [0, 0.5, 0.866] as const;

export const DEFAULT_POSITION_LEFT_SENSOR_METERS = -0.052;
export const DEFAULT_POSITION_RIGHT_SENSOR_METERS = 0.052;
export const DEFAULT_POSITION_DISTANCE_FROM_SIDELINE_METERS = 5;
export const DEFAULT_POSITION_HEIGHT_METERS = 5;

/** The ends of the halfway line: only the camera finds them, and only their x counts. */
export const UNPLOTTABLE_POINTS: readonly PanoWorldPointType[] = [
  PanoWorldPointType.TopCenter,
  PanoWorldPointType.BottomCenter,
];
export const UNPLOTTABLE_POINT_WEIGHTS = [1, 0] as const;
export const DEFAULT_POINT_WEIGHTS = [1, 1] as const;

/** Where the landmarks lie on a field that reaches from -1 to 1, x along its length. */
export const WORLD_POINT_REAL_WORLD_MAPPINGS: Readonly<
  Partial<Record<PanoWorldPointType, { readonly x: number; readonly y: number }>>
> = {
  [PanoWorldPointType.TopLeft]: { x: -1, y: 1 },
  [PanoWorldPointType.TopRight]: { x: 1, y: 1 },
  [PanoWorldPointType.BottomLeft]: { x: -1, y: -1 },
  [PanoWorldPointType.BottomRight]: { x: 1, y: -1 },
  [PanoWorldPointType.TopCenter]: { x: 0, y: 1 },
  [PanoWorldPointType.BottomCenter]: { x: 0, y: -1 },
};

/** The landmarks by the labels that a point detection gives them. */
export const KIVO_WORLD_POINT_LINE_DETECTION_LABEL: Readonly<Record<string, PanoWorldPointType>> = {
  topLeft: PanoWorldPointType.TopLeft,
  topRight: PanoWorldPointType.TopRight,
  bottomLeft: PanoWorldPointType.BottomLeft,
  bottomRight: PanoWorldPointType.BottomRight,
  middleLineTop: PanoWorldPointType.TopCenter,
  middleLineBottom: PanoWorldPointType.BottomCenter,
};

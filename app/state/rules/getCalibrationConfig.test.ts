/*
 * Builds calibration state by sending real actions through the root reducer, then compares the
 * configuration made from it with worked numbers. That way the slice's own defaults, such as the
 * field size, are tested together with the conversion. The cases cover merging plotted and
 * detected points, a smaller field without points, and a landmark that has no place on the field.
 */
import type { AppAction } from '@/app/state/actions';
import {
  CALIBRATION_SET_FIELD_DIMENSIONS,
  CALIBRATION_SET_LINE_DETECTION_POINTS,
  CALIBRATION_SET_SENSOR_IMAGE_POINTS,
  LOGOUT,
} from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import { PanoWorldPointType } from '@/app/state/records/PanoWorldPointType';
import { PitchSize } from '@/app/state/records/PitchSize';
import { type CameraSensor, PositionType } from '@/app/state/records/PositionType';
import { rootReducer } from '@/app/state/rootReducer';
import { FIELD_DIMENSIONS } from '@/app/state/tables/constants';
import { getCalibrationConfig } from './getCalibrationConfig';

const { Left2Sensor, Right2Sensor } = PositionType;
const { BottomLeft, BottomRight, BottomCenter, TopCenter, TopLeft, TopRight, MidfieldTop } =
  PanoWorldPointType;

/**
 * Logging out from an undefined state gives the starting state; the actions are then applied in
 * order, and the calibration slice is handed back.
 */
const after = (...actions: AppAction[]) =>
  actions.reduce<RootState>(rootReducer, rootReducer(undefined, { type: LOGOUT })).calibration;

const at = (x: number, y: number, pointType: PanoWorldPointType) => ({ pointType, point: { x, y } });
type Points = ReturnType<typeof at>[];

const plotted = (sensorPosition: CameraSensor, ...pointMappings: Points): AppAction => ({
  type: CALIBRATION_SET_SENSOR_IMAGE_POINTS,
  payload: { sensorPosition, pointMappings },
});
const detected = (sensor: CameraSensor, ...lineDetectionPoints: Points): AppAction => ({
  type: CALIBRATION_SET_LINE_DETECTION_POINTS,
  payload: { sensor, lineDetectionPoints },
});

test('a camera is told the plotted corners, then the detected ends of the halfway line', () => {
  // The right sensor is plotted first to show that the order of actions doesn't matter: the left
  // one still comes out as image0. Its detected `BottomLeft` at 0.2 must give way to the plotted
  // one at 0.1, while both ends of the halfway line are added after the corners.
  const calibration = after(
    plotted(Right2Sensor, at(0.4, 0.3, TopRight), at(0.8, 0.5, BottomRight)),
    plotted(Left2Sensor, at(0.1, 0.4, BottomLeft), at(0.5, 0.3, TopLeft)),
    detected(Left2Sensor, at(0.9, 0.2, TopCenter), at(0.2, 0.4, BottomLeft), at(0.9, 0.9, BottomCenter)),
  );

  const fixed = { focalLength: 2.7, tiltShift: [0, 0], upVector: [0, 0.5, 0.866] };
  // The starting field is 105 by 68 metres, so corners lie at 52.5 and 34 from its centre. The
  // camera stands 5 metres outside the sideline: -34 - 5 = -39.
  expect(getCalibrationConfig(calibration)).toEqual({
    cameras: [
      {
        name: 'image0',
        imageTexturePointMappings: [
          { imagePoint: [0.1, 0.4], weights: [1, 1], worldPoint: [-52.5, -34] },
          { imagePoint: [0.5, 0.3], weights: [1, 1], worldPoint: [-52.5, 34] },
          { imagePoint: [0.9, 0.2], weights: [1, 0], worldPoint: [0, 34] },
          { imagePoint: [0.9, 0.9], weights: [1, 0], worldPoint: [0, -34] },
        ],
        ...fixed,
        positionVector: [-0.052, -39, 5],
      },
      {
        name: 'image1',
        imageTexturePointMappings: [
          { imagePoint: [0.4, 0.3], weights: [1, 1], worldPoint: [52.5, 34] },
          { imagePoint: [0.8, 0.5], weights: [1, 1], worldPoint: [52.5, -34] },
        ],
        ...fixed,
        positionVector: [0.052, -39, 5],
      },
    ],
    sportInfo: { metricFieldHalfDimensions: [52.5, 34], type: 6 },
  });
  // Merging must not add the detected points to the array held in the state, so still two here,
  // not four.
  expect(calibration.plottedPoints[Left2Sensor]).toHaveLength(2);
});

test('a smaller field moves the camera closer, and both sensors are there without a point', () => {
  const fieldDimensions = FIELD_DIMENSIONS[PitchSize.FiveASide];
  const config = getCalibrationConfig(
    after({ type: CALIBRATION_SET_FIELD_DIMENSIONS, payload: { fieldDimensions } }),
  );
  // Half of the width is 13.75, and 5 metres more put the camera at -18.75.
  expect(config.sportInfo.metricFieldHalfDimensions).toEqual([18.25, 13.75]);
  expect(config.cameras).toMatchObject([
    { name: 'image0', imageTexturePointMappings: [], positionVector: [-0.052, -18.75, 5] },
    { name: 'image1', imageTexturePointMappings: [], positionVector: [0.052, -18.75, 5] },
  ]);
});

test('a landmark that a calibration can’t use is refused', () => {
  const calibration = after(plotted(Left2Sensor, at(0.5, 0.5, MidfieldTop)));
  // The reducer takes the point without complaint; the error comes when the configuration is
  // built, and names the enum's number.
  expect(() => getCalibrationConfig(calibration)).toThrow('Unsupported point type: 47');
});

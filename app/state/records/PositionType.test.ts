/*
 * Checks which heads of a camera with one, two, three or six heads look at the middle and at the
 * two ends of the field.
 */
import { getCenterSensorPositions, getLeftSensorPosition, getRightSensorPosition } from './PositionType';

test.each([
  [1, [0], 0],
  [2, [0, 1], 1],
  [3, [1], 2],
  [6, [1, 2, 3, 4], 5],
])('a camera with %i heads has one that sees each part of the field', (count, centre, right) => {
  expect(getCenterSensorPositions(count)).toEqual(centre);
  expect(getLeftSensorPosition(count)).toBe(0);
  expect(getRightSensorPosition(count)).toBe(right);
});

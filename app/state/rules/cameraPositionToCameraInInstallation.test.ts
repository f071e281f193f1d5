/*
 * Checks how a sensor is matched to a camera of an installation, and when a failed match is
 * reported on the console.
 */
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { PositionType } from '@/app/state/records/PositionType';
import { cameraPositionToCameraInInstallation } from './cameraPositionToCameraInInstallation';

/**
 * The right camera comes first on purpose: a lookup by list index instead of `position` would
 * return the wrong one.
 */
const installation: InstallationRecord = {
  installationId: 'stadium',
  name: 'Stadium',
  schoolId: 'central',
  cameras: [
    { cameraId: 'r', position: 1, name: 'Right' },
    { cameraId: 'l', position: 0, name: 'Left' },
  ],
};

beforeEach(() => {
  jest.spyOn(console, 'warn');
});

test('a sensor finds its camera whatever the order of the list', () => {
  expect(cameraPositionToCameraInInstallation(installation, PositionType.Left2Sensor)?.cameraId).toBe('l');
  expect(cameraPositionToCameraInInstallation(installation, PositionType.Right2Sensor)?.cameraId).toBe('r');
  expect(console.warn).not.toHaveBeenCalled();
});

test('a sensor without a camera is reported; an installation without a list is not', () => {
  // Unknown has the ordered position -1, which neither camera has. The message lists the names in
  // the order of the list, hence Right before Left.
  expect(cameraPositionToCameraInInstallation(installation, PositionType.Unknown)).toBeNull();
  expect(console.warn).toHaveBeenCalledTimes(1);
  expect(console.warn).toHaveBeenCalledWith(
    'Assertion failure: Failed to map position Unknown to a camera in Right,Left',
  );

  const withoutCameras = { ...installation, cameras: null };
  expect(cameraPositionToCameraInInstallation(withoutCameras, PositionType.Left2Sensor)).toBeNull();
  // Still the one warning from above: a missing list returns null before the assertion is reached.
  expect(console.warn).toHaveBeenCalledTimes(1);
});

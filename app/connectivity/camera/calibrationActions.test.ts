/*
 * Runs the calibration actions against simulated servers and checks two things together: what they
 * give back, and which usage events they log on the way. The events tell apart results that look
 * the same to the caller, such as a refusal and an error.
 */
import { installationId, startSession } from '@/app/start/session.fixture';
import { PanoWorldPointType } from '@/app/state/records/PanoWorldPointType';
import { PointDetectionStatus } from '@/app/state/records/PointDetection';
import { PositionType } from '@/app/state/records/PositionType';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import {
  getPointDetection,
  setSensorImagePoints,
  startCalibration,
  startPointDetection,
} from './calibrationActions';

simulateServers();

/**
 * The first two can be used for a calibration; the last one makes it fail.
 */
const { TopLeft, TopRight, MidfieldTop } = PanoWorldPointType;

test.each([
  ['a calibration with points for both sensors is accepted', [TopLeft, TopRight], true, ['Submitted']],
  ['one without any is refused, which is an answer', [], false, ['Submitted']],
  ['a point that no camera is calibrated with fails before it is sent', [MidfieldTop], false, ['Failed']],
])('%s', async (_behaviour, pointTypes, isAccepted, events) => {
  const store = startSession();
  const points = pointTypes.map(pointType => ({ pointType, point: { x: 0.4, y: 0.3 } }));
  // Both sensors get the same points. They must be in the store before the calibration starts,
  // which reads them from there.
  store.dispatch(setSensorImagePoints(PositionType.Left2Sensor, points));
  store.dispatch(setSensorImagePoints(PositionType.Right2Sensor, points));

  expect(await store.dispatch(startCalibration(installationId))).toBe(isAccepted);
  // A refusal and an error both give false. Only the log differs: the third case has no
  // 'Submitted', since it fails before that is logged.
  expect(usageEvents()).toEqual(events.map(func => `${func} Calibration`));
});

test('a point detection is started and followed; one without an id has failed', async () => {
  const store = startSession();
  const detection = await store.dispatch(startPointDetection(installationId));
  expect(detection).toMatchObject({ status: PointDetectionStatus.Running });
  const followed = await store.dispatch(getPointDetection(installationId, detection?.pointDetectionId));
  expect(followed?.pointDetectionId).toBe(detection?.pointDetectionId);
  // Without an id the action still logs 'Continue' before it fails, which makes the last two of
  // the four events below.
  expect(await store.dispatch(getPointDetection(installationId, null))).toBeNull();
  expect(usageEvents()).toEqual([
    'Begin PointDetection',
    'Continue PointDetection',
    'Continue PointDetection',
    'Failed PointDetection',
  ]);
});

test('a camera on its own Wi-Fi gives the points at once when they are asked for', async () => {
  const store = startSession();
  store.joinCamera();
  const detect = (returnPoints?: boolean) =>
    store.dispatch(startPointDetection(installationId, returnPoints));
  // Without `returnPoints` the answer comes before there are points, so its cameras are empty.
  // With it the same call gives both cameras.
  expect((await detect())?.cameras).toEqual([]);
  expect((await detect(true))?.cameras).toHaveLength(2);
});

/**
 * The empty array makes `flatMap` drop records that aren't usage. The others keep the order in
 * which they were logged.
 */
function usageEvents() {
  return phone.nativeLogger.records.flatMap(record =>
    record.kind === 'usage' ? `${record.func} ${record.op}` : [],
  );
}

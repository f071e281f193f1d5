import { HttpError } from '@/app/services/api/HttpError';
import { DeviceTokenService } from '@/app/services/device/deviceToken/DeviceTokenService';
import { installationId, startSession } from '@/app/start/session.fixture';
import type { AppAction } from '@/app/state/actions';
import {
  DISCONNECTED_FROM_DEVICE,
  INSTALLATION_IN_STACK,
  LOGOUT,
  NAVIGATION_STARTED,
} from '@/app/state/actionTypes';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { Journey } from '@/app/state/records/Journey';
import { PositionType } from '@/app/state/records/PositionType';
import { getInstallation } from '@/app/state/selectors/installations';
import { simulateServers } from '@/simulator/simulateServers';
import { updateCameraRawImageDownload } from './cameraActions';
import { getDeviceStatus } from './deviceStatusActions';

const simulator = simulateServers();

afterEach(() => jest.restoreAllMocks());

test('a camera that is not reached is reported to the user and to the caller', async () => {
  const session = startSession();
  session.joinCamera();
  await session.dispatch(getDeviceStatus());
  const { status } = session.getState().cameraStatus;
  simulator.fail(500, '/status');

  await expect(session.dispatch(getDeviceStatus())).rejects.toThrow(HttpError);
  expect(session.getState()).toMatchObject({
    cameraStatus: { status, isLoading: true },
    error: { error: expect.any(String) },
  });
});

test('a camera that lost the time gets it at the first refusal, and answers the next time', async () => {
  const session = startSession();
  session.joinCamera();
  const { camera } = simulator.installation(installationId);
  camera.clockOffsetMs = -40 * 60_000;

  await expect(session.dispatch(getDeviceStatus())).rejects.toThrow(HttpError);
  await session.dispatch(getDeviceStatus());
  expect(session.getState().cameraStatus.status).toMatchObject({ connectionFlow: ConnectionFlow.Local });
});

test('the cloud tells the status, and leaves the token that the camera gave', async () => {
  const session = startSession();
  session.joinCamera();
  await session.dispatch(getDeviceStatus());
  session.dispatch({ type: DISCONNECTED_FROM_DEVICE });

  await session.dispatch(getDeviceStatus());

  const state = session.getState();
  const connectionFlow = ConnectionFlow.Cloud;
  expect(state.cameraStatus).toMatchObject({
    deviceToken: `device-token-of-${installationId}`,
    installationId,
    isLoading: false,
    status: { connectionFlow },
  });
  expect(getInstallation(state, installationId)?.latestStatus).toMatchObject({ connectionFlow });

  // Without an answer, the last status stays.
  simulator.fail(500);
  await session.dispatch(getDeviceStatus());
  expect(session.getState().cameraStatus).toEqual(state.cameraStatus);
});

test.each<[string, AppAction]>([
  ['another camera is open', { type: INSTALLATION_IN_STACK, payload: 'larkmoor-practice-field' }],
  ['the user has logged out', { type: LOGOUT }],
])('what a camera tells late is dropped when %s', async (_event, event) => {
  const session = startSession();
  session.joinCamera();
  const answers = jest.spyOn(DeviceTokenService.prototype, 'get');
  const reading = session.dispatch(getDeviceStatus());
  session.dispatch(event);
  const { cameraStatus, harvo } = session.getState();
  await reading;

  expect(session.getState()).toMatchObject({ cameraStatus, harvo });
  expect(cameraStatus.installationId).toBeNull();
  expect(answers).not.toHaveBeenCalled();
});

test('while a camera is installed, its saved pictures survive a break of the connection', async () => {
  const { session, cameras, leaveAndReturn } = await startWithPicture(Journey.CameraInstall);
  const before = cameras();

  const [away, back] = await leaveAndReturn();
  expect(away).toEqual(before);
  expect(back).toEqual(before);

  const reading = session.dispatch(getDeviceStatus());
  session.dispatch(updateCameraRawImageDownload(PositionType.Right2Sensor, true, 'right.png'));
  await reading;
  expect(cameras()).toMatchObject({
    virtcam0: { imageName: 'left.png' },
    virtcam1: { imageName: 'right.png' },
  });

  const head = simulator.world.installations.find(other => other.installationId === installationId)?.camera
    .heads[0];
  Object.assign(head ?? {}, { cameraId: 'spare' });
  await session.dispatch(getDeviceStatus());
  expect(cameras()?.virtcam0).toEqual({ cameraId: 'spare', position: 0, virtcamName: 'virtcam0' });
});

test('at other times the camera list is what was told last', async () => {
  const { leaveAndReturn } = await startWithPicture(Journey.CameraSetup);

  const [away, back] = await leaveAndReturn();
  expect(away).toBeNull();
  expect(back?.virtcam0).toEqual({
    cameraId: `${installationId}-left`,
    position: 0,
    virtcamName: 'virtcam0',
  });
});

async function startWithPicture(journeyType: Journey) {
  const session = startSession();
  const cameras = () => session.getState().cameraStatus.cameras;
  session.dispatch({ type: NAVIGATION_STARTED, payload: { journeyType } });
  session.joinCamera();
  await session.dispatch(getDeviceStatus());
  session.dispatch(updateCameraRawImageDownload(PositionType.Left2Sensor, true, 'left.png'));
  expect(cameras()?.virtcam0).toMatchObject({ imageName: 'left.png' });

  async function leaveAndReturn() {
    session.dispatch({ type: DISCONNECTED_FROM_DEVICE });
    await session.dispatch(getDeviceStatus());
    const away = cameras();
    session.joinCamera();
    await session.dispatch(getDeviceStatus());
    return [away, cameras()];
  }
  return { session, cameras, leaveAndReturn };
}

/*
 * Runs the live-view actions on a session's store against simulated servers. What they did is read
 * from the viewer credentials in the store, the simulated camera's isPreviewing flag and the
 * records of the native logger. The actions keep the queue of orders and the state at each start
 * in maps outside the store, so a new session doesn't clear them. Each test that stops a camera
 * therefore starts it first.
 */
import { installationId, startSession } from '@/app/start/session.fixture';
import { INSTALLATION_IN_STACK, LOGOUT } from '@/app/state/actionTypes';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import {
  clearWebRtcViewerCredentialsForInstallation,
  fetchWebRtcViewerCredentials,
  startWebRtcViewerSession,
  stopWebRtcViewerSession,
} from './liveViewActions';

const simulator = simulateServers();

test('the keys to the live view are kept until they are dropped, and never logged', async () => {
  const store = startSession();
  const keys = () => store.getState().webRtc.viewerCredentials[installationId];
  await store.dispatch(fetchWebRtcViewerCredentials(installationId));
  const first = keys();
  expect(first?.accessKey).toBe('viewer-of-larkmoor-kivo');

  // The two failures take different ways through reportOutcome: after a 500 the service gives an
  // empty answer, while a reply that isn't JSON makes it throw.
  simulator.fail(500);
  await store.dispatch(fetchWebRtcViewerCredentials(installationId));
  simulator.endFailures();
  simulator.fail('notJson');
  await store.dispatch(fetchWebRtcViewerCredentials(installationId));
  // Compares identity, so a failed fetch may not even put an equal copy in the store.
  expect(keys()).toBe(first);

  // Usage attributes are kept whole, so a key among them would break the comparison. Error records
  // are reduced to their kind and method.
  const logged = phone.nativeLogger.records.map(record =>
    record.kind === 'usage'
      ? [record.func, record.op, record.attributes]
      : [record.kind, record.method, expect.anything()],
  );
  const attributes = { installationId, SessionId: '' };
  // Three fetches give 2 + 3 + 3 records, in this order. Only the one that threw has an error
  // attribute.
  expect(logged).toEqual([
    ['Begin', 'GetWebRtcViewerCredentials', attributes],
    ['Completed', 'GetWebRtcViewerCredentials', attributes],
    ['Begin', 'GetWebRtcViewerCredentials', attributes],
    ['error', 'webrtc.cloud.getViewerCredentials', expect.anything()],
    ['Failed', 'GetWebRtcViewerCredentials', attributes],
    ['Begin', 'GetWebRtcViewerCredentials', attributes],
    ['Failed', 'GetWebRtcViewerCredentials', { ...attributes, error: expect.anything() }],
    ['error', 'fetchWebRtcViewerCredentials', expect.anything()],
  ]);

  store.dispatch(clearWebRtcViewerCredentialsForInstallation(installationId));
  expect(keys()).toBeUndefined();
});

test('the camera sends its live view from start to stop, but not to a phone on its own Wi-Fi', async () => {
  const store = startSession();
  const camera = simulator.world.installations.find(other => other.installationId === installationId)?.camera;
  await store.dispatch(startWebRtcViewerSession(installationId));
  expect(camera?.isPreviewing).toBe(true);
  await store.dispatch(stopWebRtcViewerSession(installationId));
  expect(camera?.isPreviewing).toBe(false);

  store.joinCamera();
  await store.dispatch(startWebRtcViewerSession(installationId));
  expect(camera?.isPreviewing).toBe(false);
  // The Failed event is the last record, so the service refused without throwing: a throw would
  // have added an error record after it.
  expect(phone.nativeLogger.records.at(-1)).toMatchObject({ func: 'Failed', op: 'StartWebRtcViewerSession' });
});

test('a camera that was left stops too, although the phone has joined another one', async () => {
  const store = startSession();
  await store.dispatch(startWebRtcViewerSession(installationId));
  // From here the store describes a phone at another camera. The stop has to use the state that
  // was kept at the start.
  store.dispatch({ type: INSTALLATION_IN_STACK, payload: 'larkmoor-away-kivo' });
  store.joinCamera();
  await store.dispatch(stopWebRtcViewerSession(installationId));
  const camera = simulator.world.installations.find(other => other.installationId === installationId)?.camera;
  expect(camera?.isPreviewing).toBe(false);
});

test('a camera that is left while it is still told to send stops afterwards, also by a log-out', async () => {
  const store = startSession();
  const camera = simulator.world.installations.find(other => other.installationId === installationId)?.camera;
  // Slows down only the start. If the stop didn't wait for it, the stop would arrive first and the
  // camera would go on sending.
  simulator.fail({ slowMs: 50 }, '/start/');
  const started = store.dispatch(startWebRtcViewerSession(installationId));
  // The log-out comes while the start is under way, so the stop can't rely on the session in the
  // store.
  store.dispatch({ type: LOGOUT });
  await store.dispatch(stopWebRtcViewerSession(installationId));
  await started;
  expect(camera?.isPreviewing).toBe(false);
  expect(phone.nativeLogger.records.at(-1)).toMatchObject({
    func: 'Completed',
    op: 'StopWebRtcViewerSession',
  });
});

/*
 * Runs the viewer session against simulated servers and a simulated WebRTC platform, with fake
 * timers for its timeouts. `newSession` records what the listeners hear, `nthAttempt` waits until
 * an attempt has its connection and socket, and `answer` plays the camera's part. The tests then
 * move the clock or change the connection's state, and compare what was heard, sent and logged.
 * Sessions are collected on creation, so that the clean-up can end them all.
 */
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import { AwsWebRtcViewerSession } from './AwsWebRtcViewerSession';
import { simulateWebRtc, stream } from './camera.fixture';

const simulator = simulateServers();
const { connections, sockets } = simulateWebRtc();

const deviceId = 'kivo-7f3a19c2';
const keys = { accessKey: 'viewer', secretKey: 's3cret', sessionToken: 't0ken' };
const credentials = { ...keys, expiresAt: '' };

beforeEach(() => {
  jest.useFakeTimers();
  // The simulated cloud knows these keys for one hour, far longer than the tests move the clock.
  const expiresAt = Date.now() + 3_600_000;
  simulator.world.viewerKeys.push({ ...keys, installationId: 'larkmoor-kivo', expiresAt });
});
afterEach(async () => {
  // `splice(0)` also empties the list, so the next test starts without these sessions.
  await Promise.all(sessions.splice(0).map(session => session.end()));
  // An ended session may leave no timer behind. This has to be counted before the real timers
  // return.
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});

const sessions: AwsWebRtcViewerSession[] = [];

/**
 * All listeners write to one list, so a test can check the order between different events as well.
 */
function newSession() {
  const session = new AwsWebRtcViewerSession('verify-kivo-angle');
  sessions.push(session);
  const heard: unknown[] = [];
  session.addEventListener('firstFrameReceived', () => heard.push('first frame'));
  session.addEventListener('firstFrameTimeout', seconds => heard.push(`no frame for ${seconds} s`));
  session.addEventListener('peerConnectionConnected', () => heard.push('connected'));
  session.addEventListener('peerConnectionDisconnected', () => heard.push('disconnected'));
  session.addEventListener('peerConnectionRemoteMediaStreamAdded', (_stream, id) => heard.push(id));
  session.addEventListener('unableToEstablishConnection', () => heard.push('gave up'));
  return { session, heard };
}

/**
 * The async variant also lets promise callbacks run between the timers, which the session's awaits
 * need.
 */
const wait = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

/** The cloud answers in real time. */
async function nthAttempt(number: number) {
  // It takes a turn or two. A session that is broken would wait for ever.
  for (let turn = 0; sockets.length < number && turn < 1000; turn++) await new Promise(setImmediate);
  // Attempts count from 1, so attempt 2 is at index 1. Only those that got as far as a socket
  // count: one that failed at the cloud's requests leaves no entry.
  const [connection, socket] = [connections[number - 1], sockets[number - 1]];
  if (!connection || !socket) throw new Error('No such attempt');
  return { connection, socket };
}

/** The camera takes up the offer. */
async function answer(number: number) {
  // The offer leaves only after the socket has opened and the local description is set, hence a
  // wait of zero seconds before the answer.
  const { connection, socket } = await nthAttempt(number);
  socket.open();
  await wait(0);
  socket.receive('SDP_ANSWER', { type: 'answer', sdp: 'image0VideoStream image1VideoStream' });
  await wait(0);
  return connection;
}

/**
 * Gives pairs of function and attributes. The session id differs from run to run, and `toEqual`
 * ignores a property that is `undefined`.
 */
const usage = () =>
  phone.nativeLogger.records.flatMap(record =>
    record.kind === 'usage' && record.op === 'WebRtcCalibrationPreview'
      ? [[record.func, { ...record.attributes, SessionId: undefined }]]
      : [],
  );

test('a camera that answers is seen, and both sides know the way to each other', async () => {
  const { session, heard } = newSession();
  await session.initialize(credentials, deviceId);
  const connection = await answer(1);
  const socket = sockets[0];
  socket?.receive('ICE_CANDIDATE', { candidate: 'by the camera' });
  connection.report('icecandidate', { candidate: { candidate: 'by the phone' } });
  // WebRTC reports the end of gathering with a null candidate. It must not be sent, so just one
  // candidate is expected below.
  connection.report('icecandidate', { candidate: null });
  await wait(2);
  connection.become('connected');
  connection.framesReceived = 1;
  // Far beyond the 15 seconds for the first picture, to show that no timeout follows once a frame
  // was seen.
  await wait(60);

  expect(heard).toEqual(['image0VideoStream', 'image1VideoStream', 'connected', 'first frame']);
  expect(
    socket?.sent.map(({ action, messagePayload }) => [action, JSON.parse(atob(messagePayload))]),
  ).toEqual([
    ['SDP_OFFER', { type: 'offer', sdp: 'a picture, please' }],
    ['ICE_CANDIDATE', { candidate: 'by the phone' }],
  ]);
  expect(connection.candidates).toEqual([{ candidate: 'by the camera' }]);
  expect(connection.configuration.iceServers).toEqual([
    { urls: ['stun:stun.kinesisvideo.us-east-1.aws.example:443'] },
    {
      urls: [expect.stringMatching(/^turn:/), expect.stringMatching(/^turns:/)],
      username: expect.any(String),
      credential: expect.any(String),
    },
  ]);
  // Connected after 2 s. Frames are looked for every 0.5 s, so the one that is there from then on
  // is found at 2.5 s.
  expect(usage()).toEqual([
    ['PeerConnectionConnectedTime', { timeToConnected: 2 }],
    ['StreamLoadTime', { timeToFirstFrameSeconds: 2.5 }],
  ]);
});

// The socket opens but no answer comes. The first attempt ends at 15 s, the second at 30 s.
test('a camera that never answers gets a second chance, and each time a viewer of another name', async () => {
  const { session, heard } = newSession();
  await session.initialize(credentials, deviceId);
  sockets[0]?.open();
  await wait(15);
  const { connection } = await nthAttempt(2);
  expect(connections[0]?.connectionState).toBe('closed');
  expect(sockets[0]?.isClosed).toBe(true);
  expect(heard).toEqual([]);
  await wait(15);
  expect(heard).toEqual(['gave up']);
  // The last attempt isn't closed on giving up. That is left to `end`, here in the clean-up.
  expect(connection.connectionState).toBe('new');
  const names = sockets.map(({ url }) => new URL(url).searchParams.get('X-Amz-ClientId'));
  expect(new Set(names).size).toBe(2);
  const timeout = { peerConnectionTime: 'Timeout', timeout: 15, maxAttempts: 2 };
  expect(usage()).toEqual([
    ['PeerConnectionConnectedTime', { ...timeout, attempt: 1, totalTime: 15 }],
    ['PeerConnectionConnectedTime', { ...timeout, attempt: 2, totalTime: 30 }],
  ]);
});

test.each([
  ['refuses', 403],
  ['never answers', 'silent'],
  ['is out of reach', 'offline'],
] as const)('a cloud that %s is asked once more before the session gives up', async (_behaviour, failure) => {
  simulator.fail(failure, 'describeSignalingChannel');
  const { session, heard } = newSession();
  // Not awaited, as a silent cloud would keep it from returning.
  session.initialize(credentials, deviceId);
  // Two attempts of 15 s end at 30 s: at 29 s nothing may be heard yet, at 31 s the session has
  // given up.
  await wait(29);
  expect(heard).toEqual([]);
  await wait(2);
  expect(heard).toEqual(['gave up']);
  expect(connections).toEqual([]);
});

test('on a slow network, the way to the camera isn’t given up half-way', async () => {
  // Three requests of 7 s take 21 s, more than the 15 s of the timer. It starts again with each
  // request, so one attempt is enough.
  simulator.fail({ slowMs: 7000 });
  const { session } = newSession();
  const begun = session.initialize(credentials, deviceId);
  for (let second = 0; sockets.length === 0 && second < 40; second++) {
    await wait(1);
    // The fake clock moves by a second, then real turns let the simulated servers' replies arrive.
    for (let turn = 0; turn < 100; turn++) await new Promise(setImmediate);
  }
  await begun;
  expect([sockets.length, usage()]).toEqual([1, []]);
});

test('a connection without pictures is reported, one that is not there yet gets more time', async () => {
  const { session, heard } = newSession();
  await session.initialize(credentials, deviceId);
  const { connection } = await nthAttempt(1);
  connection.become('connected');
  connection.become('disconnected');
  // At 15 s the connection is down, so the wait for a picture starts again instead of being
  // reported.
  await wait(16);
  expect(heard).toEqual(['connected', 'disconnected']);
  connection.become('connected');
  // The renewed wait ends at 30 s, now with a connection that stands, and is reported once.
  await wait(30);
  expect(heard).toEqual(['connected', 'disconnected', 'connected', 'no frame for 15 s']);
});

test('a connection that fails is made anew once, until the session begins again', async () => {
  const { session, heard } = newSession();
  await session.initialize(credentials, deviceId);
  const { connection } = await nthAttempt(1);
  connection.become('connected');
  connection.become('failed');
  // That the first attempt had been connected doesn't give the session a further one.
  (await nthAttempt(2)).connection.become('failed');
  expect(heard).toEqual(['connected', 'gave up']);

  // Sets the count back to zero, so attempts 3 and 4 are the first and second of the new session.
  await session.reinitialize();
  (await nthAttempt(3)).connection.become('failed');
  (await nthAttempt(4)).connection.become('connected');
  expect(heard).toEqual(['connected', 'gave up', 'connected']);
});

test('nothing of an ended session goes on or is heard of', async () => {
  const { session, heard } = newSession();
  await session.initialize(credentials, deviceId);
  const connection = await answer(1);
  heard.length = 0;
  // The listeners stay, so the silence below comes from the session's own checks and not from
  // missing listeners.
  await session.end({ removeHandlers: false });
  expect([connection.connectionState, sockets[0]?.isClosed]).toEqual(['closed', true]);
  connection.become('failed');
  connection.report('track', { streams: [stream('image0VideoStream')] });
  sockets[0]?.receive('SDP_ANSWER', { type: 'answer', sdp: 'image0VideoStream' });

  // Ended before the cloud has answered.
  const beginning = session.initialize(credentials, deviceId);
  await session.end({ removeHandlers: false });
  await beginning;
  // Looked at before `reinitialize`, which logs an error of its own because `end` has dropped the
  // credentials.
  expect(phone.nativeLogger.records.filter(({ kind }) => kind === 'error')).toEqual([]);
  await session.reinitialize();
  await wait(60);
  expect(heard).toEqual([]);
  expect(connections).toHaveLength(1);
});

test('no log holds what lets others in', async () => {
  const { session } = newSession();
  await session.initialize(credentials, deviceId);
  const { socket, connection } = await nthAttempt(1);
  // A socket's error event carries the signed address. The session may log a message for it, but
  // nothing of the event's other fields.
  socket.dispatchEvent(Object.assign(new Event('error'), { address: socket.url }));
  connection.become('failed');
  await nthAttempt(2);
  await session.initialize({ ...credentials, secretKey: 'wr0ng' }, deviceId);
  const logs = JSON.stringify(phone.nativeLogger.records);
  // These two show that the failures did reach the log. Without them, an empty log would pass too.
  expect(logs).toContain('failed with status 403');
  expect(logs).toContain(':callbacks:error');
  for (const secret of [keys.secretKey, 'wr0ng', keys.sessionToken, 'X-Amz-Signature'])
    expect(logs).not.toContain(secret);
});

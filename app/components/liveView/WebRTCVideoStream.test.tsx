/*
 * Runs the live view against simulated servers and a simulated camera, inside a real stack
 * navigator and store. A test calls `show`, then `connect` to play the camera's side of the call,
 * and sets `framesReceived` before it moves the clock, since a connection alone gives no picture.
 * `connections`, `sockets` and `answered` are shared by these helpers. Later tests break the
 * connection, leave the screen, slow the servers down or let them fail, and look at what is shown,
 * sent and asked for.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { simulateWebRtc } from '@/app/services/liveView/camera.fixture';
import { WebRtcViewerSessionFactory } from '@/app/services/liveView/WebRtcViewerSessionFactory';
import { installationId, startSession } from '@/app/start/session.fixture';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import { WebRTCVideoStream } from './WebRTCVideoStream';

const simulator = simulateServers();
const { connections, sockets } = simulateWebRtc();

const Stack = createStackNavigator();
const navigation = createNavigationContainerRef<{ angle: undefined; corners: undefined }>();
const onVideoFirstFrame = jest.fn();
/**
 * How many sockets `connect` had seen when it last answered. Those from this index on belong to a
 * call that is still waiting.
 */
let answered = 0;
const name = 'verify-kivo-angle';

beforeEach(() => {
  jest.useFakeTimers();
  onVideoFirstFrame.mockReset();
  answered = 0;
});
afterEach(async () => {
  // The camera of the last screen is told to stop.
  await wait(1);
  // Has to follow the wait, which can only advance a fake clock.
  jest.useRealTimers();
});

/**
 * The angle screen comes first in the stack and is therefore in front at once. The store is
 * returned for tests that look at the viewer's keys.
 */
function show() {
  const store = startSession();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="angle">
            {() => (
              <WebRTCVideoStream
                deviceId="kivo-7f3a19c2"
                installationId={installationId}
                name={name}
                testID="pictures"
                onVideoFirstFrame={onVideoFirstFrame}
              />
            )}
          </Stack.Screen>
          <Stack.Screen name="corners" component={View} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return store;
}

/** Servers answer in real time, while the clock of the app stands still. */
const letAnswer = () => act(() => new Promise(setImmediate));

/**
 * Moves the clock first and then gives the servers 50 turns to answer. With 0 seconds no time
 * passes and only answers come in. A timer set during those turns counts from the new time and
 * needs another wait.
 */
async function wait(seconds: number) {
  await act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  for (let turn = 0; turn < 50; turn++) await letAnswer();
}

/** The camera answers the next offer. */
async function connect() {
  // It takes a turn or two. A live view that is broken would wait for ever.
  for (let turn = 0; sockets.length === answered && turn < 1000; turn++) await letAnswer();
  // With one socket answered and two made, the slice holds just the second. Without a new socket
  // it is empty, so an old call can't be answered twice by mistake.
  const [connection, socket] = [connections.at(-1), sockets.slice(answered).at(-1)];
  if (!connection || !socket) throw new Error('Nobody has called the camera');
  answered = sockets.length;
  socket.open();
  await wait(0);
  // These two names are the ones watchCamera maps to left and right. The view needs both streams
  // before it shows either.
  const answer = { type: 'answer', sdp: 'image0VideoStream image1VideoStream' };
  await act(async () => socket.receive('SDP_ANSWER', answer));
  act(() => connection.become('connected'));
  return connection;
}

/**
 * An installation that isn't found gives undefined, which fails a check for false as well as one
 * for true.
 */
const isCameraSending = () =>
  simulator.world.installations.find(other => other.installationId === installationId)?.camera.isPreviewing;
/**
 * The view drops this testID during an interruption, though the pictures stay mounted under the
 * waiting text. False therefore doesn't mean that they are gone.
 */
const hasPicture = () => screen.queryByTestId('pictures') !== null;

test('tells how far it is until both pictures are there', async () => {
  show();
  expect(screen.getByText('Setting up connection')).toBeOnTheScreen();
  const connection = await connect();
  expect(screen.getByText('Loading video preview')).toBeOnTheScreen();
  expect(hasPicture()).toBe(false);
  connection.framesReceived = 1;
  await wait(1);
  expect(hasPicture()).toBe(true);
  expect(onVideoFirstFrame).toHaveBeenCalledTimes(1);
  expect(isCameraSending()).toBe(true);
});

test('a gap shows that it is one, and the same pictures go on after it', async () => {
  show();
  const connection = await connect();
  connection.framesReceived = 1;
  await wait(1);
  act(() => connection.become('disconnected'));
  expect(screen.getByText('Loading video preview')).toBeOnTheScreen();
  act(() => connection.become('connected'));
  expect(hasPicture()).toBe(true);
  // Tracks are stopped when the watching ends, not on a disconnect. A stopped track could not go
  // on after the gap.
  for (const { track } of connection.streams) expect(track.stop).not.toHaveBeenCalled();
});

test('a new connection shows its pictures only once there are some', async () => {
  show();
  const connection = await connect();
  connection.framesReceived = 1;
  await wait(1);
  act(() => connection.become('failed'));
  const next = await connect();
  // Streams that are added set the status to INITIALIZED (4), below VIDEO_LOADED (5), so the text
  // stays until a frame of the new connection arrives.
  expect(screen.getByText('Loading video preview')).toBeOnTheScreen();
  next.framesReceived = 1;
  await wait(1);
  expect(hasPicture()).toBe(true);
});

/**
 * The angle screen stays mounted beneath this one and merely loses focus, so it is the focus that
 * has to end the watching.
 */
const toCorners = () => act(() => navigation.navigate('corners'));
const toAngle = () => act(() => navigation.goBack());
const inState = (state: typeof phone.foreground.state) => () =>
  act(() => {
    phone.foreground.state = state;
  });

test.each([
  ['another screen', toCorners, toAngle],
  ['another app', inState('background'), inState('active')],
])('the camera rests while the user looks at %s', async (_place, leave, comeBack) => {
  const store = show();
  const connection = await connect();
  leave();
  await wait(1);
  expect(isCameraSending()).toBe(false);
  expect(connection.connectionState).toBe('closed');
  // getCredentials takes whatever keys the store holds after a fetch, so old ones must not remain
  // there.
  expect(store.getState().webRtc.viewerCredentials).toEqual({});

  comeBack();
  (await connect()).framesReceived = 1;
  await wait(1);
  expect(hasPicture()).toBe(true);
  expect(isCameraSending()).toBe(true);
});

test('a camera that is left and looked at again is told so in this order', async () => {
  show();
  await connect();
  // The stop request takes 3 seconds. After 2 the new call still waits for it, hence one
  // connection; after 4 the second has been made, and the late stop hasn't silenced the camera.
  const endSlowness = simulator.fail({ slowMs: 3000 }, '/stop/');
  toCorners();
  toAngle();
  await wait(2);
  expect(connections).toHaveLength(1);
  await wait(2);
  endSlowness();
  expect(connections).toHaveLength(2);
  expect(isCameraSending()).toBe(true);
});

test('keys that do not arrive are asked for again, less and less often', async () => {
  const endFailure = simulator.fail(500, 'get-credentials');
  show();
  await wait(0);
  const requests = () =>
    phone.nativeLogger.records.filter(
      record =>
        record.kind === 'usage' && record.op === 'GetWebRtcViewerCredentials' && record.func === 'Begin',
    ).length;
  const counts = [requests()];
  // The pauses double from 1 second, so requests go out at 0, 1, 3 and 7 seconds. The counts are
  // read at 0, 1, 2, 3 and 7, which is why the third equals the second.
  for (const seconds of [1, 1, 1, 4]) {
    await wait(seconds);
    counts.push(requests());
  }
  expect(counts).toEqual([1, 2, 2, 3, 4]);
  endFailure();
  // The pause after the fourth request lasts 8 seconds. The fifth is the first to succeed.
  await wait(8);
  await connect();
  expect(screen.getByText('Loading video preview')).toBeOnTheScreen();
});

test('a camera that is connected and sends nothing is asked anew, and whoever waits for it hears of its end', async () => {
  const gaveUp = jest.fn();
  // The same name gives the same session as the view's. This listener has to survive the restart
  // in between, which ends the session without removing handlers.
  WebRtcViewerSessionFactory.instance().get(name).addEventListener('unableToEstablishConnection', gaveUp);
  show();
  await connect();
  await wait(15);
  // The second set of keys shows that the timeout began a new round. Nobody answers that round's
  // call, as `connect` ran only once.
  expect(simulator.world.viewerKeys).toHaveLength(2);
  await wait(30);
  expect(gaveUp).toHaveBeenCalledTimes(1);
});

/*
 * Runs the signalling client against a simulated socket. `openClient` opens a client and writes
 * each callback into `heard`, so a test can compare the order of events as well as their content.
 * The tests then play the service by `socket.receive` and the socket by `socket.open`, and read
 * what went out from `socket.sent`. Refusals show up as error records of the phone's logger.
 */
import { phone } from '@/platform/phone.web';
import { simulateWebRtc } from './camera.fixture';
import { WebRtcSignalingClient, WebRtcSignalingClientRole } from './WebRtcSignalingClient';

const { sockets } = simulateWebRtc();
beforeEach(() => phone.reset());

const credentials = { accessKey: 'AKID', secretKey: 'secret', sessionToken: 'token', expiresAt: '' };

function openClient(role = WebRtcSignalingClientRole.VIEWER) {
  const client = new WebRtcSignalingClient({
    channelARN: 'arn:channel',
    channelEndpoint: 'wss://channel.example',
    clientId: 'phone',
    credentials,
    region: 'us-east-1',
    role,
  });
  // Rest parameters keep a sender that is undefined, which is why the expected entries end in
  // `undefined`.
  const heard: unknown[][] = [];
  client.callbacks.open = () => heard.push(['open']);
  client.callbacks.close = () => heard.push(['close']);
  client.callbacks.error = () => heard.push(['error']);
  client.callbacks.sdpAnswer = (...facts) => heard.push(['answer', ...facts]);
  client.callbacks.iceCandidate = (...facts) => heard.push(['candidate', ...facts]);
  client.open();
  // The client makes its socket before `open()` returns, so there is nothing to wait for here.
  const socket = sockets[0];
  if (!socket) throw new Error('No connection');
  return { client, socket, heard };
}

const errors = () => phone.nativeLogger.records.filter(({ kind }) => kind === 'error');

test("a candidate waits for its own sender's description", () => {
  const { socket, heard } = openClient();
  const [first, second, third] = ['1', '2', '3'].map(candidate => ({ candidate }));
  const answer = { type: 'answer', sdp: 'ü' };
  // 'B' sends no description in this test, so its candidate stays held back and must not slip out
  // with the camera's answer.
  socket.receive('ICE_CANDIDATE', { candidate: 'other' }, 'B');
  socket.receive('ICE_CANDIDATE', first ?? {});
  socket.receive('ICE_CANDIDATE', second ?? {});
  expect(heard).toEqual([]);
  socket.receive('SDP_ANSWER', answer);
  socket.receive('ICE_CANDIDATE', third ?? {});
  expect(heard).toEqual([
    ['answer', answer, undefined],
    ['candidate', first, undefined],
    ['candidate', second, undefined],
    ['candidate', third, undefined],
  ]);
});

test('what nobody can read changes nothing', () => {
  const { socket, heard } = openClient();
  socket.receive('STATUS_RESPONSE', {});
  expect(errors()).toEqual([]);
  // The three fail at different points: the outer JSON, reading a field of `null`, and the base64
  // of the payload.
  for (const text of ['not JSON', 'null', '{"messageType":"SDP_ANSWER","messagePayload":"%"}']) {
    socket.receiveText(text);
  }
  expect(heard).toEqual([]);
  expect(errors()).toHaveLength(3);
});

test('a viewer sends to the master alone, and only while the channel is open', () => {
  const { client, socket, heard } = openClient();
  client.sendIceCandidate({ candidate: 'early' });
  socket.open();
  client.sendIceCandidate({ candidate: 'ü' });
  client.sendIceCandidate({ candidate: 'to somebody' }, 'B');
  client.close();
  client.sendIceCandidate({ candidate: 'late' });

  expect(socket.sent).toEqual([{ action: 'ICE_CANDIDATE', messagePayload: 'eyJjYW5kaWRhdGUiOiLDvCJ9' }]);
  // One error each for the candidate sent too early, the one with a recipient and the one after
  // the close.
  expect(errors()).toHaveLength(3);
  expect(heard).toEqual([['open'], ['close']]);
  client.open();
  expect(sockets).toHaveLength(2);
});

test('who leaves while the channel opens is no viewer of it afterwards', () => {
  const { client, socket, heard } = openClient();
  client.close();
  // The fake socket ignored the close before it was open, so the client has to repeat it now and
  // keep quiet about the opening.
  socket.open();
  expect(socket.isClosed).toBe(true);
  expect(heard).toEqual([['close']]);
});

test('a master names the viewer it means', () => {
  const { client, socket } = openClient(WebRtcSignalingClientRole.MASTER);
  socket.open();
  client.sendSdpAnswer({ type: 'answer', sdp: '' }, 'B');
  expect(socket.sent).toMatchObject([{ action: 'SDP_ANSWER', recipientClientId: 'B' }]);
});

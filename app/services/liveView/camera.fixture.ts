import { toBase64 } from '@/app/services/api/base64';

/** A stream of the camera, as far as the app looks at it. */
export const stream = (id: string) => {
  const track = { stop: jest.fn() };
  return { id, track, getTracks: () => [track] };
};

/** The phone's end of a connection, of which a test decides what becomes. */
export class FakePeerConnection extends EventTarget {
  connectionState = 'new';
  iceConnectionState = 'new';
  iceGatheringState = 'new';
  signalingState = 'stable';
  localDescription: object | null = null;
  readonly candidates: object[] = [];
  readonly streams: ReturnType<typeof stream>[] = [];
  framesReceived = 0;

  constructor(readonly configuration: RTCConfiguration) {
    super();
    connections.push(this);
  }

  addTransceiver() {}

  async setLocalDescription() {
    this.localDescription = { type: 'offer', sdp: 'a picture, please' };
  }

  /** The answer of this camera is a list of its streams. */
  async setRemoteDescription({ sdp }: { sdp: string }) {
    this.streams.push(...sdp.split(' ').map(stream));
    for (const received of this.streams) this.report('track', { streams: [received] });
  }

  async addIceCandidate(candidate: object) {
    this.candidates.push(candidate);
  }

  getReceivers() {
    const report = { type: 'inbound-rtp', kind: 'video', framesReceived: this.framesReceived };
    return [{ track: {}, getStats: async () => new Map([['picture', report]]) }];
  }

  close() {
    this.connectionState = 'closed';
  }

  become(connectionState: string) {
    this.connectionState = connectionState;
    this.report('connectionstatechange');
  }

  report(type: string, details: object = {}) {
    this.dispatchEvent(Object.assign(new Event(type), details));
  }
}

/** The phone's end of a signalling channel. */
export class FakeWebSocket extends EventTarget {
  readonly sent: { action: string; messagePayload: string; recipientClientId?: string }[] = [];
  isOpen = false;
  isClosed = false;

  constructor(readonly url: string) {
    super();
    sockets.push(this);
  }

  send(text: string) {
    this.sent.push(JSON.parse(text));
  }

  /** As on Android, where nothing happens before the socket is open. */
  close() {
    if (!this.isOpen) return;
    this.isClosed = true;
    this.dispatchEvent(new Event('close'));
  }

  open() {
    this.isOpen = true;
    this.dispatchEvent(new Event('open'));
  }

  receive(messageType: string, content: object, senderClientId?: string) {
    this.receiveText(
      JSON.stringify({ messageType, messagePayload: toBase64(JSON.stringify(content)), senderClientId }),
    );
  }

  receiveText(data: string) {
    this.dispatchEvent(Object.assign(new Event('message'), { data }));
  }
}

const connections: FakePeerConnection[] = [];
const sockets: FakeWebSocket[] = [];

/** Called once at the top of a test file: Node knows neither class. Gives what was made in this test. */
export function simulateWebRtc() {
  beforeEach(() => {
    connections.length = 0;
    sockets.length = 0;
    Object.assign(globalThis, { RTCPeerConnection: FakePeerConnection, WebSocket: FakeWebSocket });
  });
  afterAll(() => {
    Reflect.deleteProperty(globalThis, 'RTCPeerConnection');
    Reflect.deleteProperty(globalThis, 'WebSocket');
  });
  return { connections, sockets };
}

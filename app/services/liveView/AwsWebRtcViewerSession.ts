/*
 * Leads a viewer's WebRTC connection through numbered attempts. An attempt asks the cloud for the
 * channel's ARN, its endpoints and the ICE servers, then creates a signalling client and a peer
 * connection, whose handlers pass offer, answer and candidates between them. Timers watch the
 * connection and the first picture, and a timeout or a failed connection leads to the next attempt
 * while one is left. The fields hold the current attempt's objects, and late callbacks compare
 * their own with them to find out whether they still matter. `initialize` comes first; `end`
 * releases everything, and `reinitialize` does both with the same target.
 */
import { Func } from '@/app/logging/Func';
import { getErrorMessage, logDebug, logError, logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import type { WebRtcViewerCredentials } from '@/app/state/records/WebRtcViewerCredentials';
import { random } from '@/platform/random';
import { webRtc } from '@/platform/webRtc';
import type { IceServer, PeerConnection, VideoStream } from '@/platform/webRtc.types';
import { settings } from '@/settings';
import { KinesisVideoClient } from './KinesisVideoClient';
import { WebRtcSignalingClient, WebRtcSignalingClientRole } from './WebRtcSignalingClient';

const TAG = 'webrtc:aws-viewer-session';
const CALLBACKS_TAG = `${TAG}:signaling-client:callbacks`;
const EVENTS_TAG = `${TAG}:peer-connection:events`;

const DEFAULT_REGION = 'us-east-1';
/**
 * Counts the first attempt too, so 2 means one retry.
 */
const MAX_ATTEMPTS = 2;
/**
 * Runs for each request to the cloud, then once more for the connection itself. With a cloud that
 * stays silent, two attempts take 30 s.
 */
const CONNECTION_TIMEOUT_SECONDS = 15;
/**
 * Runs from the creation of the peer connection, not from the moment it is connected.
 */
const FIRST_FRAME_TIMEOUT_SECONDS = 15;
/**
 * Also the precision of the logged load time: a picture may be noticed up to about half a second
 * late.
 */
const FIRST_FRAME_POLL_MS = 500;

type Listeners = {
  /** The connection stands, but for so many seconds no picture came. */
  firstFrameTimeout: (seconds: number) => void;
  /**
   * At most once in an attempt.
   */
  firstFrameReceived: () => void;
  /** Also after a gap, from which a connection often recovers with the streams that it had. */
  peerConnectionConnected: () => void;
  /**
   * No retry follows from this alone. The connection may recover, or go on to fail.
   */
  peerConnectionDisconnected: () => void;
  /**
   * Comes for `track` and for `addstream`, so where a platform reports both, the same stream may
   * arrive twice.
   */
  peerConnectionRemoteMediaStreamAdded: (stream: VideoStream, remoteStreamId: string) => void;
  /** The session tries no more by itself. */
  unableToEstablishConnection: () => void;
};

export type WebRtcViewerSessionEventType = keyof Listeners;

/**
 * With functions that do nothing, the listeners can be called without checking whether anybody
 * listens.
 */
const silentListeners: Listeners = {
  firstFrameTimeout() {},
  firstFrameReceived() {},
  peerConnectionConnected() {},
  peerConnectionDisconnected() {},
  peerConnectionRemoteMediaStreamAdded() {},
  unableToEstablishConnection() {},
};

type Target = { credentials: WebRtcViewerCredentials; deviceId: string; region: string };

/**
 * Watches a portable camera's two sensors. The cloud brings the camera and the phone together on the camera's
 * signalling channel, then the pictures take the shortest way. Failures end in the log and in the listeners.
 */
export class AwsWebRtcViewerSession {
  /**
   * Grows with each attempt, and `end` alone sets it back. A successful connection doesn't: one
   * that stood in attempt 1 and then fails has a single attempt left.
   */
  private _connectionAttempt = 0;
  /**
   * Also marks the session as in use, see `isInUse`.
   */
  private _credentials: WebRtcViewerCredentials | undefined;
  private _deviceId: string | undefined;
  private _region: string | undefined;

  /** Each attempt has its own, by which a late answer sees that its attempt is over. */
  private _kinesisVideoClient: KinesisVideoClient | undefined;
  private _signalingClient: WebRtcSignalingClient | undefined;
  private _peerConnection: PeerConnection | undefined;
  /**
   * Made anew for each attempt, so that a slow look at the statistics can tell whether its attempt
   * is still the current one.
   */
  private _webrtcStats: { connectionStartTimestamp: number; timeToFirstFrameSeconds?: number } | undefined;

  private _firstFrameReceivedInterval: ReturnType<typeof setInterval> | undefined;
  private _firstFrameReceivedTimeout: ReturnType<typeof setTimeout> | undefined;
  /**
   * One timer for all steps of an attempt: every cloud request starts it again.
   */
  private _peerConnectionConnectedTimeout: ReturnType<typeof setTimeout> | undefined;

  private _listeners: Listeners = silentListeners;

  /**
   * The name serves the logs only.
   */
  constructor(private readonly _name: string) {}

  /**
   * When this resolves, the first attempt has been set up or has failed, and the camera may still
   * be far from connected. Success and failure are told through the listeners, so they should be
   * added before.
   */
  async initialize(credentials: WebRtcViewerCredentials, deviceId: string, region = DEFAULT_REGION) {
    logEvent(Func.Begin, Op.InitializeWebRtcViewerSession, { deviceId, region });
    this._credentials = credentials;
    this._deviceId = deviceId;
    this._region = region;
    await this.beginSession();
    logEvent(Func.Completed, Op.InitializeWebRtcViewerSession, { deviceId, region });
    return this;
  }

  /** From `initialize` to `end`, whatever becomes of its connection. */
  get isInUse() {
    return this._credentials !== undefined;
  }

  /** Begins anew with the same camera, for the same listeners. Keys last for a while only. */
  async reinitialize(freshCredentials?: WebRtcViewerCredentials | null) {
    logEvent(Func.Begin, Op.ReinitializeWebRtcViewerSession, { name: this._name });
    try {
      // Copied before `end`, which clears these fields.
      const { _credentials: credentials, _deviceId: deviceId, _region: region } = this;
      if (!credentials) throw new Error('credentials are not set');
      if (!deviceId) throw new Error('Unable to reinitialize WebRTC session, device id not provided');
      if (!region) throw new Error('Unable to reinitialize WebRTC session, unable to determine region');
      await this.end({ removeHandlers: false });
      // Without fresh keys, `null` or `undefined`, the old ones are used again.
      await this.initialize(freshCredentials ?? credentials, deviceId, region);
      logEvent(Func.Completed, Op.ReinitializeWebRtcViewerSession, { name: this._name });
    } catch (error) {
      // Nothing is thrown to the caller. Without an earlier `initialize`, or after `end`, this is
      // where the call finishes.
      this.logFormattedError(error, 'reinitialize');
      logEvent(Func.Failed, Op.ReinitializeWebRtcViewerSession, {
        name: this._name,
        error: getErrorMessage(error),
      });
    }
  }

  /**
   * Can be called at any time, also twice: an attempt that is already gone leaves nothing to
   * close.
   */
  async end({ removeHandlers } = { removeHandlers: true }) {
    logEvent(Func.Begin, Op.EndWebRtcViewerSession, { name: this._name });
    try {
      this.endAttempt();
      if (removeHandlers) this.removeHandlers();
      // Gives the next session its full number of attempts again.
      this._connectionAttempt = 0;
      this._credentials = undefined;
      this._deviceId = undefined;
      this._region = undefined;
      logEvent(Func.Completed, Op.EndWebRtcViewerSession, { name: this._name });
    } catch (error) {
      this.logFormattedError(error, 'end');
      logEvent(Func.Failed, Op.EndWebRtcViewerSession, { name: this._name, error });
    }
  }

  /** A new listener takes the place of the one that its event had. */
  addEventListener<Type extends WebRtcViewerSessionEventType>(type: Type, listener: Listeners[Type]) {
    // Makes a new object, because `silentListeners` is shared by all sessions and must not change.
    this._listeners = { ...this._listeners, [type]: listener };
  }

  /**
   * `undefined` until an attempt has got its peer connection, and again after it has ended.
   */
  getPeerConnectionState() {
    return this._peerConnection?.connectionState;
  }

  getIceConnectionState() {
    return this._peerConnection?.iceConnectionState;
  }

  getIceGatheringState() {
    return this._peerConnection?.iceGatheringState;
  }

  getSignalingState() {
    return this._peerConnection?.signalingState;
  }

  private async beginSession() {
    try {
      await this.setupConnection();
    } catch (error) {
      // Only logged, since the timer that the last cloud request started is still running and
      // brings the next attempt.
      this.logFormattedError(error, 'beginSession');
    }
  }

  /** One attempt. It stops silently when the session has ended, or tries anew, meanwhile. */
  private async setupConnection() {
    // Comes before `endAttempt`, so that a missing target throws without touching what is there.
    const target = this.findTarget();
    this.endAttempt();
    // Counted before the first request, so an attempt that never gets past the cloud is used up as
    // well.
    this._connectionAttempt += 1;
    const client = new KinesisVideoClient(target);
    // Stored before the first `await`, because `isOver` compares with this field.
    this._kinesisVideoClient = client;
    // A new id for each attempt. The ICE request and the signalling client have to share it.
    const clientId = random.randomUuid();
    const channelARN = await this.getChannelArn(client, target.deviceId);
    // Needed after each request: going on would start the shared timer again, for a session that
    // has ended or for a newer attempt.
    if (this.isOver(client)) return;
    if (!channelARN) throw new Error('unable to get channel ARN');
    const endpoints = await this.getSignalingChannelEndpoints(client, channelARN);
    if (this.isOver(client)) return;
    const webSocketEndpoint = endpoints.get('WSS');
    if (!webSocketEndpoint) throw new Error('unable to get signaling channel endpoint');
    const iceServers = await this.getIceServers(client, channelARN, endpoints.get('HTTPS') ?? '', clientId);
    if (this.isOver(client)) return;

    // From here on nothing is awaited, so no other call can end the attempt between the last check
    // and storing its objects.
    const signalingClient = this.createSignalingClient(target, channelARN, webSocketEndpoint, clientId);
    const peerConnection = webRtc.createPeerConnection(iceServers);
    this._signalingClient = signalingClient;
    this._peerConnection = peerConnection;
    // The logged durations start here and leave out the time that the cloud's requests took.
    this._webrtcStats = { connectionStartTimestamp: performance.now() };
    // The camera gets the full 15 s, however long the cloud needed before.
    this.setupPeerConnectionTimeout();
    this.setupPerformanceChecks();
    // Has to come before opening, since the offer is sent from the `open` callback.
    this.setupHandlers(peerConnection, signalingClient);
    this.openSignalingClient(signalingClient);
  }

  private findTarget(): Target {
    const { _credentials: credentials, _deviceId: deviceId, _region: region } = this;
    if (!credentials) throw new Error('Unable to setup WebRTC session, credentials not provided');
    if (!deviceId) throw new Error('Unable to setup WebRTC session, device id not provided');
    if (!region) throw new Error('Unable to setup WebRTC session, unable to determine region');
    return { credentials, deviceId, region };
  }

  /**
   * `undefined` when the request failed or the reply names no channel. `setupConnection` turns
   * both into an error.
   */
  private async getChannelArn(client: KinesisVideoClient, deviceId: string) {
    const reply = await this.answerOf(client, client.describeSignalingChannel(deviceId), 'getChannelArn');
    return reply?.ChannelInfo?.ChannelARN;
  }

  /** By protocol. */
  private async getSignalingChannelEndpoints(client: KinesisVideoClient, channelARN: string) {
    const request = client.getSignalingChannelEndpoint(channelARN);
    const reply = await this.answerOf(client, request, 'getSignalingChannelEndpoints');
    const endpoints = new Map<string, string>();
    for (const { Protocol, ResourceEndpoint } of reply?.ResourceEndpointList ?? []) {
      // Incomplete entries are left out. If a protocol came twice, the later endpoint would win.
      if (Protocol && ResourceEndpoint) endpoints.set(Protocol, ResourceEndpoint);
    }
    return endpoints;
  }

  /** Without an answer there is still the server that tells the phone its own address. */
  private async getIceServers(
    client: KinesisVideoClient,
    channelARN: string,
    httpsEndpoint: string,
    clientId: string,
  ): Promise<IceServer[]> {
    const request = client.getIceServerConfig(httpsEndpoint, channelARN, clientId);
    const reply = await this.answerOf(client, request, 'getIceServers');
    // Puts the cloud's field names into the form that the peer connection takes. An entry without
    // addresses is dropped.
    const relays = (reply?.IceServerList ?? []).flatMap(({ Uris: urls, Username, Password }) =>
      urls ? [{ urls, username: Username, credential: Password }] : [],
    );
    // The region is read after an `await` and may be gone if the session has ended. The caller
    // then throws the list away.
    return [{ urls: [`stun:stun.kinesisvideo.${this._region}.${settings.awsDomain}:443`] }, ...relays];
  }

  private async answerOf<Reply>(client: KinesisVideoClient, request: Promise<Reply>, method: string) {
    // What fails or hangs on the way to the peer connection has to lead to the next attempt too. Each request has its
    // own time: on a slow network all of them together take longer than a camera that is there.
    this.setupPeerConnectionTimeout();
    // Doesn't reject: a failed request becomes `undefined`, and the caller decides whether the
    // attempt can go on without the reply. After the attempt is over, the failure isn't even
    // logged.
    try {
      return await request;
    } catch (error) {
      if (!this.isOver(client)) logError(`${TAG} error sending command: ${getErrorMessage(error)}`, method);
      return undefined;
    }
  }

  /**
   * Also true after `end`, when the field is empty.
   */
  private isOver(client: KinesisVideoClient) {
    return this._kinesisVideoClient !== client;
  }

  private createSignalingClient(
    { credentials, region }: Target,
    channelARN: string,
    channelEndpoint: string,
    clientId: string,
  ) {
    return new WebRtcSignalingClient({
      channelARN,
      channelEndpoint,
      clientId,
      credentials,
      region,
      role: WebRtcSignalingClientRole.VIEWER,
    });
  }

  private openSignalingClient(signalingClient: WebRtcSignalingClient) {
    logEvent(Func.Begin, Op.OpenWebRtcSignalingClient, { name: this._name });
    signalingClient.open();
    // Says that `open` has returned. Whether the socket is open shows in `callbacks.open`.
    logEvent(Func.Completed, Op.OpenWebRtcSignalingClient, { name: this._name });
  }

  private setupHandlers(peerConnection: PeerConnection, signalingClient: WebRtcSignalingClient) {
    this.setupPeerConnectionEventHandlers(peerConnection, signalingClient);
    this.setupSignalingClientEventHandlers(signalingClient, peerConnection);
  }

  private setupPeerConnectionEventHandlers(
    peerConnection: PeerConnection,
    signalingClient: WebRtcSignalingClient,
  ) {
    // A closed connection still reports what was under way.
    const isCurrent = () => this._peerConnection === peerConnection;

    peerConnection.addEventListener('connectionstatechange', () => {
      if (!isCurrent()) return;
      const state = this.getPeerConnectionState();
      logDebug(`state => ${state}`, `${EVENTS_TAG}:connectionstatechange`);
      if (state === 'connected') this.handlePeerConnectionConnected();
      // A gap is passed on without a new attempt, as WebRTC may recover from it by itself.
      if (state === 'disconnected') this._listeners.peerConnectionDisconnected();
      // A failed connection doesn't come back by itself, so this one goes straight to the next
      // attempt without waiting for the timer.
      if (state === 'failed') this.retryConnection();
    });

    peerConnection.addEventListener('iceconnectionstatechange', () => {
      if (!isCurrent()) return;
      const state = this.getIceConnectionState();
      logDebug(`state => ${state}`, `${EVENTS_TAG}:iceconnectionstatechange`);
      // ICE may pass through both states, and the duration is then logged for each.
      if (state !== 'connected' && state !== 'completed') return;
      this.logDuration(Func.IceConnectionConnectedTime, 'timeToConnected');
    });

    peerConnection.addEventListener('icegatheringstatechange', () => {
      if (!isCurrent()) return;
      const state = this.getIceGatheringState();
      logDebug(`state => ${state}`, `${EVENTS_TAG}:icegatheringstatechange`);
      if (state === 'complete') this.logDuration(Func.IceGatheringCompletedTime, 'timeToComplete');
    });

    peerConnection.addEventListener('icecandidate', ({ candidate }) => {
      // The null candidate that ends the gathering is not for the camera.
      if (isCurrent() && candidate) signalingClient.sendIceCandidate(candidate);
    });

    // A track can come without a stream, and there is nothing to show then.
    peerConnection.addEventListener('track', ({ streams: [stream] }) => {
      if (isCurrent() && stream) this._listeners.peerConnectionRemoteMediaStreamAdded(stream, stream.id);
    });

    // The older event for the same news, which some WebRTC implementations still send.
    peerConnection.addEventListener('addstream', ({ stream }) => {
      if (isCurrent() && stream) this._listeners.peerConnectionRemoteMediaStreamAdded(stream, stream.id);
    });
  }

  private setupSignalingClientEventHandlers(client: WebRtcSignalingClient, peerConnection: PeerConnection) {
    const isCurrent = () => this._signalingClient === client;

    // The viewer makes the offer, and it can't go out before the socket is open.
    client.callbacks.open = async () => {
      if (!isCurrent()) return;
      logDebug('sending SDP offer...', `${CALLBACKS_TAG}:open`);
      try {
        // One for each of the camera's sensors.
        peerConnection.addTransceiver('video', { direction: 'recvonly' });
        peerConnection.addTransceiver('video', { direction: 'recvonly' });
        // Without an argument, this creates the offer itself from the two transceivers.
        await peerConnection.setLocalDescription();
      } catch (error) {
        logError(getErrorMessage(error), `${CALLBACKS_TAG}:open:setLocalDescription`);
      }
      // Checked again, as the attempt may have ended during the `await`. If setting the
      // description failed there is none to send, and the connection timer leads on.
      if (isCurrent() && peerConnection.localDescription)
        client.sendSdpOffer(peerConnection.localDescription);
    };

    client.callbacks.sdpAnswer = async answer => {
      if (!isCurrent() || !answer?.sdp) return;
      logDebug('adding SDP answer...', `${CALLBACKS_TAG}:sdpAnswer`);
      try {
        await peerConnection.setRemoteDescription({ type: 'answer', sdp: answer.sdp });
      } catch (error) {
        logError(getErrorMessage(error), `${CALLBACKS_TAG}:sdpAnswer`);
      }
    };

    client.callbacks.iceCandidate = async candidate => {
      if (!isCurrent()) return;
      try {
        // A candidate that can't be added is logged and no more: another one may still lead to the
        // camera.
        await peerConnection.addIceCandidate(candidate);
      } catch (error) {
        logError(getErrorMessage(error), `${CALLBACKS_TAG}:iceCandidate`);
      }
    };

    client.callbacks.error = error => {
      if (isCurrent()) logError(messageOf(error), `${CALLBACKS_TAG}:error`);
    };

    // Needs no check for the current client, as it only logs. A closed channel starts no retry;
    // the peer connection's state and the timers decide that.
    client.callbacks.close = () => logDebug('disconnected from signaling channel', `${CALLBACKS_TAG}:close`);
  }

  private handlePeerConnectionConnected() {
    // After a gap this is logged again, still counted from the start of the attempt.
    this.logDuration(Func.PeerConnectionConnectedTime, 'timeToConnected');
    clearTimeout(this._peerConnectionConnectedTimeout);
    this._listeners.peerConnectionConnected();
  }

  private setupPeerConnectionTimeout() {
    clearTimeout(this._peerConnectionConnectedTimeout);
    this._peerConnectionConnectedTimeout = setTimeout(() => {
      // While the cloud's requests are under way there is no peer connection. Its state is
      // `undefined` then, which counts as a timeout too.
      if (this.getPeerConnectionState() !== 'connected') this.handlePeerConnectionTimeout();
    }, CONNECTION_TIMEOUT_SECONDS * 1000);
  }

  /**
   * The total is calculated, not measured: 15 × 2 = 30 for the second attempt, even if slow
   * requests made it longer.
   */
  private handlePeerConnectionTimeout() {
    logEvent(Func.PeerConnectionConnectedTime, Op.WebRtcCalibrationPreview, {
      peerConnectionTime: 'Timeout',
      timeout: CONNECTION_TIMEOUT_SECONDS,
      totalTime: CONNECTION_TIMEOUT_SECONDS * this._connectionAttempt,
      attempt: this._connectionAttempt,
      maxAttempts: MAX_ATTEMPTS,
    });
    this.retryConnection();
  }

  /** After the last attempt everything stays as it is: whoever owns the session decides. */
  private async retryConnection() {
    // The first attempt passes with 1 of 2, the second stops here with 2 of 2.
    if (this._connectionAttempt >= MAX_ATTEMPTS) {
      logDebug(`unable to establish connection after ${MAX_ATTEMPTS} attempts`, TAG);
      // A connection that failed before its time was up still has this timer running, which would
      // report the same end twice.
      clearTimeout(this._peerConnectionConnectedTimeout);
      this._listeners.unableToEstablishConnection();
      return;
    }
    logDebug(
      `unable to establish connection, retry attempt ${this._connectionAttempt} of ${MAX_ATTEMPTS}`,
      TAG,
    );
    try {
      // Closes the old attempt itself before it begins the new one.
      await this.setupConnection();
    } catch (error) {
      this.logFormattedError(error, 'retryConnection');
    }
  }

  private setupPerformanceChecks() {
    // Also called from its own timeout, so the former interval has to go first or two would run.
    this.clearIntervals();
    clearTimeout(this._firstFrameReceivedTimeout);
    this._firstFrameReceivedInterval = setInterval(
      () => this.determineFirstFrameReceived(),
      FIRST_FRAME_POLL_MS,
    );
    this._firstFrameReceivedTimeout = setTimeout(() => {
      if (this._webrtcStats?.timeToFirstFrameSeconds !== undefined) return;
      // Without a connection the missing picture says nothing yet, and the wait starts again. Set
      // up at 0 s and connected at 16 s, a session without pictures is reported at 30 s.
      if (this.getPeerConnectionState() === 'connected') this.handleFirstFrameTimeout();
      else this.setupPerformanceChecks();
    }, FIRST_FRAME_TIMEOUT_SECONDS * 1000);
  }

  private async determineFirstFrameReceived() {
    // Kept to compare after the `await`, when the fields may belong to another attempt.
    const [peerConnection, stats] = [this._peerConnection, this._webrtcStats];
    if (!peerConnection || !stats) return;
    // Whatever fails here, the next look comes soon.
    const hasFrame = await hasReceivedFrame(peerConnection).catch(() => false);
    // It may even have been quicker, or the attempt may be over.
    if (!hasFrame || stats.timeToFirstFrameSeconds !== undefined || this._webrtcStats !== stats) return;
    this.clearIntervals();
    stats.timeToFirstFrameSeconds = this.logDuration(Func.StreamLoadTime, 'timeToFirstFrameSeconds');
    this._listeners.firstFrameReceived();
  }

  /**
   * Stops looking but leaves the connection open, so what happens next is up to the listener.
   */
  private handleFirstFrameTimeout() {
    this.clearIntervals();
    logEvent(Func.StreamLoadTime, Op.WebRtcCalibrationPreview, {
      timeToFirstFrameSeconds: 'Timeout',
      timeoutSeconds: FIRST_FRAME_TIMEOUT_SECONDS,
    });
    this._listeners.firstFrameTimeout(FIRST_FRAME_TIMEOUT_SECONDS);
  }

  /** Logs how long the attempt has taken up to now. */
  private logDuration(func: Func, attribute: string) {
    if (!this._webrtcStats) return undefined;
    // `performance.now` isn't moved by changes to the phone's clock, so the difference holds.
    const seconds = (performance.now() - this._webrtcStats.connectionStartTimestamp) / 1000;
    logEvent(func, Op.WebRtcCalibrationPreview, { [attribute]: seconds });
    return seconds;
  }

  /**
   * Used before each attempt and at the end of the session. The listeners, the target and the
   * attempt count are kept, because the next attempt needs them.
   */
  private endAttempt() {
    this.closeSignalingClient();
    this.closePeerConnection();
    this.clearIntervals();
    this.clearTimeouts();
    this._kinesisVideoClient?.destroy();
    // Requests that are still pending find their client replaced, and their results are dropped by
    // `isOver`.
    this._kinesisVideoClient = undefined;
    this._webrtcStats = undefined;
  }

  private closeSignalingClient() {
    const client = this._signalingClient;
    // Emptied before closing, so that events fired by `close` no longer count as current.
    this._signalingClient = undefined;
    client?.close();
  }

  private closePeerConnection() {
    const peerConnection = this._peerConnection;
    // The same order as for the signalling client: a state change caused by closing must not start
    // a retry.
    this._peerConnection = undefined;
    peerConnection?.close();
  }

  private clearIntervals() {
    clearInterval(this._firstFrameReceivedInterval);
  }

  /**
   * Clearing a timer that has fired or was never set does nothing, so no check is needed.
   */
  private clearTimeouts() {
    clearTimeout(this._firstFrameReceivedTimeout);
    clearTimeout(this._peerConnectionConnectedTimeout);
  }

  private removeHandlers() {
    this._listeners = silentListeners;
  }

  private logFormattedError(error: unknown, method: string) {
    logError(`${TAG}, WebRtcViewer experienced an error: ${getErrorMessage(error)}`, method);
  }
}

/** A socket's failure is an event that knows the signed address, which lets anybody in: only its message is safe. */
function messageOf(failure: unknown) {
  // The failure may be an event, an `Error` or any other value. An event without a message gets
  // the fixed text.
  const hasMessage = typeof failure === 'object' && failure !== null && 'message' in failure;
  return hasMessage ? String(failure.message) : 'The signalling channel failed';
}

/**
 * Looks at both sensors' streams at once: one frame on either is enough. No receivers, or
 * statistics without a frame count, mean no picture yet.
 */
async function hasReceivedFrame(peerConnection: PeerConnection) {
  const receivers = peerConnection.getReceivers().filter(({ track }) => track);
  // If one receiver's statistics fail, the whole look fails, which the caller takes as no frame.
  const statistics = await Promise.all(receivers.map(receiver => receiver.getStats()));
  return statistics
    .flatMap(reports => [...reports.values()])
    .some(
      ({ type, kind, framesReceived = 0 }) =>
        type === 'inbound-rtp' && kind === 'video' && framesReceived > 0,
    );
}

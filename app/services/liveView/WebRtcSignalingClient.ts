/*
 * Opens a signed WebSocket to a signalling channel and turns its messages into calls of
 * `callbacks`. `open` leads through `asyncOpen` to a socket whose four listeners drive the ready
 * state; sending is refused unless that state is OPEN. Incoming payloads are base64 around JSON,
 * and candidates are sorted by sender into two maps until that sender's description has come. Once
 * the socket has closed, the same client can be opened again.
 */
import { getErrorMessage, logDebug, logError } from '@/app/logging/logging';
import { toBase64 } from '@/app/services/api/base64';
import type { WebRtcViewerCredentials } from '@/app/state/records/WebRtcViewerCredentials';
import type { IceCandidate, SessionDescription } from '@/platform/webRtc.types';
import { presignAddress } from './awsSignature';

const TAG = 'webrtc:signaling-client';

/**
 * The values travel as they are: as `action` in what is sent and as `messageType` in what is
 * received.
 */
export enum WebRtcSignalingClientMessageType {
  ICE_CANDIDATE = 'ICE_CANDIDATE',
  SDP_ANSWER = 'SDP_ANSWER',
  SDP_OFFER = 'SDP_OFFER',
}

/**
 * The numbers equal those of `WebSocket.readyState`, but the client keeps its own state, which is
 * CONNECTING before a socket exists.
 */
export enum WebRtcSignalingClientReadyState {
  CONNECTING = 0,
  OPEN = 1,
  CLOSING = 2,
  CLOSED = 3,
}

export enum WebRtcSignalingClientRole {
  MASTER = 'MASTER',
  VIEWER = 'VIEWER',
}

export type WebRtcSignalingClientConfig = {
  channelARN: string;
  /** The channel's WebSocket address for this role. */
  channelEndpoint: string;
  /**
   * Left out of the signed address when it is missing or empty.
   */
  clientId?: string;
  /**
   * The whole config is handed to `presignAddress` as its signer, so `credentials` and `region`
   * must keep these names.
   */
  credentials: WebRtcViewerCredentials;
  region: string;
  role: WebRtcSignalingClientRole;
};

/** The sender is absent when the camera, as the channel's master, has sent the message. */
type Callbacks = {
  open?: () => void;
  close?: () => void;
  error?: (error: unknown) => void;
  sdpOffer?: (offer: SessionDescription, senderClientId?: string) => void;
  sdpAnswer?: (answer: SessionDescription, senderClientId?: string) => void;
  iceCandidate?: (candidate: IceCandidate, senderClientId?: string) => void;
};

/**
 * `messagePayload` is base64 around JSON. The type is a promise by the sender: parsing doesn't
 * check it.
 */
type IncomingMessage = { messageType: string; messagePayload: string; senderClientId?: string };

/**
 * Carries the messages by which a camera and its viewer find a way to each other. A candidate that overtakes the
 * description it belongs to is held back until that has arrived.
 */
export class WebRtcSignalingClient {
  /**
   * The key in both maps for messages that name no sender. Callbacks still get the sender as it
   * came, so `undefined` and not this word.
   */
  static readonly DEFAULT_CLIENT_ID = 'MASTER';

  /**
   * Looked up at each event, so a callback may be set or exchanged at any time.
   */
  readonly callbacks: Callbacks = {};

  private _readyState = WebRtcSignalingClientReadyState.CLOSED;
  private _websocket: WebSocket | undefined;
  private readonly _hasReceivedRemoteSDPByClientId = new Map<string, boolean>();
  private readonly _pendingIceCandidatesByClientId = new Map<string, IceCandidate[]>();

  constructor(private readonly _config: WebRtcSignalingClientConfig) {}

  /**
   * Works from CLOSED alone. During CLOSING it is refused too, until the socket has reported its
   * end.
   */
  open() {
    if (this._readyState !== WebRtcSignalingClientReadyState.CLOSED) {
      logError('Client is already open, opening, or closing', `${TAG}.open`);
      return;
    }
    this._readyState = WebRtcSignalingClientReadyState.CONNECTING;
    // A failure to sign the address or to create the socket arrives at the error callback. The
    // state remains CONNECTING then, and `close()` brings it back to CLOSED.
    this.asyncOpen().catch(error => this.callbacks.error?.(error));
  }

  close() {
    if (this._websocket) {
      logDebug('closing session', TAG);
      // Must come before the socket's `close()`. `onOpen` recognises by it that the user has
      // already left, and a close event sent at once would otherwise have its CLOSED overwritten.
      this._readyState = WebRtcSignalingClientReadyState.CLOSING;
      this._websocket.close();
    } else if (this._readyState !== WebRtcSignalingClientReadyState.CLOSED) {
      logDebug('session closed', TAG);
      this.onClose();
    }
  }

  sendSdpOffer(offer: SessionDescription, recipientClientId?: string) {
    this.sendMessage(WebRtcSignalingClientMessageType.SDP_OFFER, offer, recipientClientId);
  }

  sendSdpAnswer(answer: SessionDescription, recipientClientId?: string) {
    this.sendMessage(WebRtcSignalingClientMessageType.SDP_ANSWER, answer, recipientClientId);
  }

  sendIceCandidate(candidate: IceCandidate, recipientClientId?: string) {
    this.sendMessage(WebRtcSignalingClientMessageType.ICE_CANDIDATE, candidate, recipientClientId);
  }

  /**
   * A message that can't go out is logged and dropped: it is not queued, and the caller gets no
   * sign of it.
   */
  sendMessage(action: WebRtcSignalingClientMessageType, payload: object, recipientClientId?: string) {
    if (this._readyState !== WebRtcSignalingClientReadyState.OPEN) {
      logError(
        `${TAG} failed to send message`,
        'could not send message because the connection to the signaling service is not open',
      );
      return;
    }
    if (!this.validateRecipientClientId(recipientClientId)) return;
    const messagePayload = WebRtcSignalingClient.serializeJSONObjectAsBase64String(payload);
    // Without a recipient, JSON leaves the field out.
    this._websocket?.send(JSON.stringify({ action, messagePayload, recipientClientId }));
  }

  /** Viewers speak to the master alone. */
  validateRecipientClientId(recipientClientId?: string): boolean {
    if (this._config.role !== WebRtcSignalingClientRole.VIEWER || !recipientClientId) return true;
    logError(
      `${TAG} failed to validate recipient client id`,
      'unexpected recipient client id, as the viewer, messages must not be sent with a recipient client id',
    );
    return false;
  }

  /**
   * Nothing is awaited, so the socket exists by the time `open()` returns. Being async turns an
   * exception into a rejection that `open()` can catch.
   */
  private async asyncOpen() {
    logDebug('opening session async...', TAG);
    const { channelARN, channelEndpoint, clientId } = this._config;
    const address = presignAddress(this._config, channelEndpoint, {
      'X-Amz-ChannelARN': channelARN,
      ...(clientId && { 'X-Amz-ClientId': clientId }),
    });
    this._websocket = new WebSocket(address);
    // Events of a new socket come after the running code has ended, so none is missed. The
    // listeners are fields and not methods because `cleanupWebSocket` must remove the very same
    // functions.
    this._websocket.addEventListener('close', this.onClose);
    this._websocket.addEventListener('error', this.onError);
    this._websocket.addEventListener('message', this.onMessage);
    this._websocket.addEventListener('open', this.onOpen);
  }

  private readonly onOpen = () => {
    // Android takes no notice of a close that comes before the socket is open.
    if (this._readyState === WebRtcSignalingClientReadyState.CLOSING) return this._websocket?.close();
    this._readyState = WebRtcSignalingClientReadyState.OPEN;
    this.callbacks.open?.();
  };

  private readonly onClose = () => {
    this._readyState = WebRtcSignalingClientReadyState.CLOSED;
    // The state is reset and the socket dropped before the callback runs, so a callback may call
    // `open()` again. In the other order, the cleanup would throw away the new socket.
    this.cleanupWebSocket();
    this.callbacks.close?.();
  };

  /**
   * Leaves the state alone: that changes when the close event follows.
   */
  private readonly onError = (event: Event) => this.callbacks.error?.(event);

  private readonly onMessage = ({ data }: MessageEvent) => {
    if (!data) return;
    let message: IncomingMessage;
    let payload: SessionDescription & IceCandidate;
    // Covers a message that is no object as well: 'null' is valid JSON, and reading its payload
    // throws.
    try {
      message = JSON.parse(data);
      payload = WebRtcSignalingClient.parseJSONObjectFromBase64String(message.messagePayload);
    } catch (error) {
      logError(`${TAG} failed to parse message`, getErrorMessage(error));
      return;
    }
    const { messageType, senderClientId } = message;
    // Other types, such as STATUS_RESPONSE, match no case and are passed over without an error.
    switch (messageType) {
      case WebRtcSignalingClientMessageType.SDP_OFFER:
        this.callbacks.sdpOffer?.(payload, senderClientId);
        // After the callback, so the listener hears the description before the candidates that
        // depend on it.
        this.emitPendingIceCandidates(senderClientId);
        break;
      case WebRtcSignalingClientMessageType.SDP_ANSWER:
        this.callbacks.sdpAnswer?.(payload, senderClientId);
        this.emitPendingIceCandidates(senderClientId);
        break;
      case WebRtcSignalingClientMessageType.ICE_CANDIDATE:
        this.emitOrQueueIceCandidate(payload, senderClientId);
        break;
    }
  };

  private emitOrQueueIceCandidate(candidate: IceCandidate, senderClientId?: string) {
    const sender = senderClientId || WebRtcSignalingClient.DEFAULT_CLIENT_ID;
    if (this._hasReceivedRemoteSDPByClientId.get(sender)) {
      this.callbacks.iceCandidate?.(candidate, senderClientId);
      return;
    }
    const held = this._pendingIceCandidatesByClientId.get(sender) ?? [];
    // Kept in order of arrival. If 1 and 2 come before the answer and 3 after it, the listener
    // hears answer, 1, 2, 3.
    this._pendingIceCandidatesByClientId.set(sender, [...held, candidate]);
  }

  private emitPendingIceCandidates(senderClientId?: string) {
    const sender = senderClientId || WebRtcSignalingClient.DEFAULT_CLIENT_ID;
    this._hasReceivedRemoteSDPByClientId.set(sender, true);
    const held = this._pendingIceCandidatesByClientId.get(sender) ?? [];
    // Emptied before the loop, so a second description from the same sender doesn't deliver these
    // candidates again.
    this._pendingIceCandidatesByClientId.delete(sender);
    for (const candidate of held) this.callbacks.iceCandidate?.(candidate, senderClientId);
  }

  private cleanupWebSocket() {
    this._websocket?.removeEventListener('close', this.onClose);
    this._websocket?.removeEventListener('error', this.onError);
    this._websocket?.removeEventListener('message', this.onMessage);
    this._websocket?.removeEventListener('open', this.onOpen);
    this._websocket = undefined;
  }

  static serializeJSONObjectAsBase64String(content: object): string {
    return toBase64(JSON.stringify(content));
  }

  static parseJSONObjectFromBase64String(text: string) {
    // `atob` gives one character per byte, so 'ü' comes out as the two characters 0xC3 and 0xBC.
    // Only decoding those bytes as UTF-8 makes one letter of them again.
    const bytes = Uint8Array.from(atob(text), character => character.charCodeAt(0));
    return JSON.parse(new TextDecoder().decode(bytes));
  }
}

/** A picture that the other side sends. */
export type VideoStream = { readonly id: string; getTracks(): { stop(): void }[] };

export type IceServer = { urls: string[]; username?: string; credential?: string };

export type SessionDescription = { type: string | null; sdp?: string };
export type IceCandidate = { candidate?: string; sdpMid?: string | null; sdpMLineIndex?: number | null };

/** What a viewer needs of the standard class of this name. */
export type PeerConnection = {
  readonly connectionState: 'new' | 'connecting' | 'connected' | 'disconnected' | 'failed' | 'closed';
  readonly iceConnectionState: string;
  readonly iceGatheringState: string;
  readonly signalingState: string;
  readonly localDescription: SessionDescription | null;
  addTransceiver(kind: 'video', options: { direction: 'recvonly' }): unknown;
  /** Makes the offer too. */
  setLocalDescription(): Promise<void>;
  setRemoteDescription(answer: { type: 'answer'; sdp: string }): Promise<void>;
  addIceCandidate(candidate: IceCandidate): Promise<void>;
  getReceivers(): { readonly track: object | null; getStats(): Promise<Statistics> }[];
  close(): void;

  addEventListener(
    type: 'connectionstatechange' | 'iceconnectionstatechange' | 'icegatheringstatechange',
    listener: () => void,
  ): void;
  /** Without a candidate once all have been found. */
  addEventListener(type: 'icecandidate', listener: (event: { candidate: IceCandidate | null }) => void): void;
  addEventListener(type: 'track', listener: (event: { streams: readonly VideoStream[] }) => void): void;
  /** Reported by browsers only, beside the stream's "track". */
  addEventListener(type: 'addstream', listener: (event: { stream: VideoStream | null }) => void): void;
};

type Statistics = { values(): Iterable<{ type: string; kind?: string; framesReceived?: number }> };

export type WebRtc = {
  createPeerConnection(iceServers: IceServer[]): PeerConnection;
};

export type VideoStreamViewProps = { stream: VideoStream };

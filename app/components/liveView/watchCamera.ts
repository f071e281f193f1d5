import {
  clearWebRtcViewerCredentialsForInstallation,
  fetchWebRtcViewerCredentials,
  startWebRtcViewerSession,
  stopWebRtcViewerSession,
} from '@/app/connectivity';
import { WebRtcViewerSessionFactory } from '@/app/services/liveView/WebRtcViewerSessionFactory';
import type { Dispatch } from '@/app/state/actions';
import type { WebRtcViewerCredentials } from '@/app/state/records/WebRtcViewerCredentials';
import { getWebRtcViewerCredentials } from '@/app/state/selectors/webRtc';
import type { VideoStream } from '@/platform/webRtc.types';

const REGION = 'us-east-1';
const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 30_000;

export enum WebRTCVideoStreamState {
  UNINITIALIZED = 0,
  FETCHING_CREDENTIALS = 1,
  FETCHED_CREDENTIALS = 2,
  INITIALIZING = 3,
  INITIALIZED = 4,
  VIDEO_LOADED = 5,
}

export type LiveView = {
  status: WebRTCVideoStreamState;
  /** The streams are kept meanwhile, because they often go on by themselves. */
  isInterrupted: boolean;
  left?: VideoStream;
  right?: VideoStream;
};

type Watching = {
  deviceId: string;
  installationId: string;
  /** The key of the session. */
  name: string;
  dispatch: Dispatch;
  onChange: (changes: Partial<LiveView>) => void;
  onFirstFrame: () => void;
  /** The camera is connected and sends nothing. */
  onFirstFrameTimeout: (seconds: number) => void;
};

const sideOfStream: Record<string, 'left' | 'right' | undefined> = {
  image0VideoStream: 'left',
  image1VideoStream: 'right',
};

/** By session. A camera that is called before it was told to stop would cut the new call off. */
const endings = new Map<string, Promise<void>>();

/** Has a portable camera send what its sensors see. Gives the function that ends it. */
export function watchCamera({ deviceId, installationId, name, dispatch, ...watcher }: Watching): () => void {
  const session = WebRtcViewerSessionFactory.instance().get(name);
  const streams = new Set<VideoStream>();
  let hasBegun = false;
  let isOver = false;
  let pause: ReturnType<typeof setTimeout> | undefined;

  async function begin() {
    await endings.get(name);
    if (isOver) return;
    hasBegun = true;
    change({ status: WebRTCVideoStreamState.FETCHING_CREDENTIALS });
    const credentials = await getCredentials();
    if (isOver || !credentials) return;

    change({ status: WebRTCVideoStreamState.INITIALIZING });
    dispatch(startWebRtcViewerSession(installationId));
    await setupWebRtcViewerSession(credentials);
    change({ status: WebRTCVideoStreamState.INITIALIZED });
  }

  /** There is no button to try again, so it asks until it gets them. */
  async function getCredentials() {
    for (let pauseMs = FIRST_PAUSE_MS; !isOver; pauseMs = Math.min(2 * pauseMs, LONGEST_PAUSE_MS)) {
      await dispatch(fetchWebRtcViewerCredentials(installationId));
      const credentials = dispatch((_dispatch, getState) => getWebRtcViewerCredentials(getState()));
      if (credentials) return credentials;
      await new Promise(resolve => {
        pause = setTimeout(resolve, pauseMs);
      });
    }
  }

  /** Some events may come when nobody looks any more: the session has other listeners too, and goes on for them. */
  function setupWebRtcViewerSession(credentials: WebRtcViewerCredentials) {
    session.addEventListener('peerConnectionConnected', () => change({ isInterrupted: false }));
    session.addEventListener('peerConnectionDisconnected', () => change({ isInterrupted: true }));
    session.addEventListener('peerConnectionRemoteMediaStreamAdded', setMediaStream);
    session.addEventListener('firstFrameReceived', handleOnVideoFirstFrame);
    session.addEventListener('firstFrameTimeout', handleOnVideoFirstFrameTimeout);
    return session.initialize(credentials, deviceId, REGION);
  }

  function setMediaStream(stream: VideoStream, remoteStreamId: string) {
    const side = sideOfStream[remoteStreamId];
    if (!side || isOver) return;
    streams.add(stream);
    // A stream that takes the place of a broken one has no picture yet either.
    change({ [side]: stream, status: WebRTCVideoStreamState.INITIALIZED });
  }

  function handleOnVideoFirstFrame() {
    if (isOver) return;
    change({ status: WebRTCVideoStreamState.VIDEO_LOADED });
    watcher.onFirstFrame();
  }

  function handleOnVideoFirstFrameTimeout(seconds: number) {
    if (!isOver) watcher.onFirstFrameTimeout(seconds);
  }

  function change(changes: Partial<LiveView>) {
    if (!isOver) watcher.onChange(changes);
  }

  function clearRemoteStreams() {
    for (const stream of streams) for (const track of stream.getTracks()) track.stop();
  }

  async function resetVideoStream() {
    dispatch(clearWebRtcViewerCredentialsForInstallation(installationId));
    const stopped = dispatch(stopWebRtcViewerSession(installationId));
    // Whoever else listens to the session also wants to hear of its next connection.
    await session.end({ removeHandlers: false });
    await stopped;
  }

  begin();
  return () => {
    isOver = true;
    clearTimeout(pause);
    clearRemoteStreams();
    if (hasBegun) endings.set(name, resetVideoStream());
  };
}

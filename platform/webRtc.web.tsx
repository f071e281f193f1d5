import type { VideoStreamViewProps, WebRtc } from './webRtc.types';

export const webRtc: WebRtc = {
  createPeerConnection: iceServers => new RTCPeerConnection({ iceServers, iceTransportPolicy: 'all' }),
};

/** The whole picture, as large as its parent allows: the corners of a pitch lie near its edges. */
export function VideoStreamView({ stream }: VideoStreamViewProps) {
  return (
    <video
      ref={video => {
        if (video && stream instanceof MediaStream) video.srcObject = stream;
      }}
      // Browsers start a video by themselves only when it makes no sound.
      muted
      autoPlay
      playsInline
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'contain' }}
    />
  );
}

import type { VideoStreamViewProps, WebRtc } from './webRtc.types';

export const webRtc: WebRtc = {
  createPeerConnection: iceServers => new RTCPeerConnection({ iceServers, iceTransportPolicy: 'all' }),
};

/** Fills its parent, and cuts off what has no place there. */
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
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
}

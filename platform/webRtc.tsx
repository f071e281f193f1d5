import { StyleSheet } from 'react-native';
import { MediaStream, RTCPeerConnection, RTCView } from 'react-native-webrtc';
import type { VideoStreamViewProps, WebRtc } from './webRtc.types';

export const webRtc: WebRtc = {
  createPeerConnection(iceServers) {
    // The library changes the records that it is given.
    const ownServers = iceServers.map(server => ({ ...server }));
    return new RTCPeerConnection({ iceServers: ownServers, iceTransportPolicy: 'all' });
  },
};

/** The whole picture, as large as its parent allows: the corners of a pitch lie near its edges. */
export function VideoStreamView({ stream }: VideoStreamViewProps) {
  const address = stream instanceof MediaStream ? stream.toURL() : undefined;
  return <RTCView streamURL={address} objectFit="contain" style={StyleSheet.absoluteFill} />;
}

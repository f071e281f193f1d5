import { phone } from '@/platform/phone.web';
import { fromBase64, toBase64, utf8 } from '@/simulator/camera/bytes';
import { isRecord } from '@/simulator/fields';
import { pictureOf } from '@/simulator/picture';
import type { CameraHead, Installation } from '@/simulator/world/model';

const PICTURE_EVERY_MS = 100;

/** A viewer, as the camera sees it through its signalling channel. */
type Viewer = {
  send(text: string): void;
  addEventListener(type: 'message', listener: (event: { data: unknown }) => void): void;
};

/** Lets a camera take up what a viewer offers, and show what each of its heads sees for as long as it is asked to. */
export function showToViewer(installation: Installation, viewer: Viewer) {
  const connection = new RTCPeerConnection();
  const tell = (messageType: string, content: object) => {
    const messagePayload = toBase64(utf8(JSON.stringify(content)));
    viewer.send(JSON.stringify({ messageType, messagePayload }));
  };
  connection.addEventListener('icecandidate', ({ candidate }) => {
    if (candidate) tell('ICE_CANDIDATE', candidate);
  });

  viewer.addEventListener('message', async ({ data }) => {
    const message = read(data);
    // Nobody keeps messages for a camera that doesn't listen.
    if (!isSending(installation)) return;
    if (message.action === 'SDP_OFFER') {
      await connection.setRemoteDescription({ type: 'offer', sdp: String(message.content.sdp) });
      const sdp = await addPictures(connection, installation);
      tell('SDP_ANSWER', { type: 'answer', sdp });
    } else if (connection.remoteDescription) {
      await connection.addIceCandidate(message.content);
    }
  });
}

/** Gives the answer that announces them. */
async function addPictures(connection: RTCPeerConnection, installation: Installation) {
  const { heads } = installation.camera;
  const films = heads.map(head => ({ head, canvas: document.createElement('canvas') }));
  await Promise.all(films.map(({ head, canvas }) => draw(canvas, installation, head)));
  const streams = films.map(({ canvas }) => canvas.captureStream());
  for (const stream of streams) for (const track of stream.getTracks()) connection.addTrack(track, stream);
  await connection.setLocalDescription();

  const run = async () => {
    while (isSending(installation) && !['failed', 'closed'].includes(connection.connectionState)) {
      await Promise.all(films.map(({ head, canvas }) => draw(canvas, installation, head)));
      await new Promise(resolve => setTimeout(resolve, PICTURE_EVERY_MS));
    }
    connection.close();
  };
  run();

  // No page may choose a stream's id, by which the app knows the sensors apart.
  return streams.reduce(
    (sdp, stream, index) => sdp.replaceAll(stream.id, `image${index}VideoStream`),
    connection.localDescription?.sdp ?? '',
  );
}

async function draw(canvas: HTMLCanvasElement, installation: Installation, head: CameraHead) {
  const picture = await createImageBitmap(await (await pictureOf(installation, head)).blob());
  // Setting a canvas's size empties it, and viewers would see it flicker.
  if (canvas.width !== picture.width) Object.assign(canvas, { width: picture.width, height: picture.height });
  canvas.getContext('2d')?.drawImage(picture, 0, 0);
  picture.close();
}

function isSending({ camera }: Installation) {
  return phone.network.isOnline && camera.isPreviewing && camera.offlineSince === null;
}

function read(data: unknown) {
  const { action, messagePayload, ...others }: Record<string, unknown> = JSON.parse(String(data));
  const content: unknown = JSON.parse(new TextDecoder().decode(fromBase64(String(messagePayload))));
  if (
    !isRecord(content) ||
    (action !== 'SDP_OFFER' && action !== 'ICE_CANDIDATE') ||
    Object.keys(others).length
  ) {
    throw new Error(`A viewer must not send ${data}`);
  }
  return { action, content };
}

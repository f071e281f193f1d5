/*
 * Hands out signed addresses for the pictures of camera heads, takes the uploads and serves them
 * back. The first route stores a permit in world.uploadPermits. The PUT to storage must match that
 * permit and puts the bytes into world.pictures under the pathname. The confirmation looks up the
 * same pathname, so it must come after the upload. The reading routes need no sign-in and draw a
 * picture from the installation when nothing was uploaded.
 */
import { HttpResponse } from 'msw';
import { calibrationPicture } from '@/simulator/calibrationPicture';
import { oneOf, optional, text } from '@/simulator/fields';
import { pictureOf } from '@/simulator/picture';
import { Refusal } from '@/simulator/refusal';
import { anyone, type Call } from '@/simulator/server';
import type { Installation } from '@/simulator/world/model';
import { world } from '@/simulator/world/world';
import { pictureAddress } from './installationRecord';
import { managerOrCamera } from './rules';
import { cloud, storage } from './servers';

/**
 * 15 * 60,000 = 900,000 ms, added to Date.now() when the permit is made.
 */
const PERMIT_LASTS_MS = 15 * 60_000;

/**
 * A number in the JSON body that asks for credentials, but the text "1" in the form that confirms
 * the upload.
 */
const rawVideo = 1;
const pictureOfHead = { cameraId: text, fileExtension: oneOf('jpg') };

export const pictureRoutes = [
  cloud.post(
    '/harvo/installations/:installationId/stream-thumbnails/generate-upload-credentials',
    managerOrCamera,
    { body: { ...pictureOfHead, streamType: oneOf(rawVideo), saveForActivation: oneOf(true) } },
    ({ installation, body }) => {
      // Refuses with 404 when the installation has no such head, before a permit is stored.
      const address = addressOfHead(installation, body.cameraId);
      const signature = crypto.randomUUID();
      // The path is kept without host or query, because uploadPermit compares it with the pathname
      // of the PUT.
      world.uploadPermits.push({
        signature,
        path: new URL(address).pathname,
        expiresAt: Date.now() + PERMIT_LASTS_MS,
      });
      return { preSignedUrl: `${address}?X-Amz-Signature=${signature}` };
    },
  ),

  storage.put(
    '/installations/:installationId/:file',
    uploadPermit,
    { query: { 'X-Amz-Signature': text } },
    async ({ request, path }) => {
      // The path comes from uploadPermit. A later upload to the same path replaces the bytes.
      world.pictures.set(path, await request.arrayBuffer());
    },
  ),

  /** Confirms that the picture of a head was uploaded. */
  cloud.post(
    '/harvo/installations/:installationId/stream-thumbnails',
    managerOrCamera,
    // Sent as a form, where everything is a text.
    { body: { ...pictureOfHead, streamType: oneOf(String(rawVideo)), saveForActivation: oneOf('true') } },
    ({ installation, body: { cameraId } }) => {
      const { pathname } = new URL(addressOfHead(installation, cameraId));
      if (!world.pictures.has(pathname)) throw new Refusal(409, 'No such upload');
      // The Set keeps each id once, so confirming the same head again does not list it twice.
      installation.picturedCameraIds = [...new Set([...installation.picturedCameraIds, cameraId])];
    },
  ),

  /** The still that a head took for the calibration. */
  storage.get(
    '/installations/:installationId/calibration/:cameraId',
    anyone,
    { query: { v: optional(text) } },
    ({ params }) => {
      const installation = world.installations.find(
        ({ installationId }) => installationId === params.installationId,
      );
      const head = installation?.camera.heads.find(({ cameraId }) => cameraId === params.cameraId);
      if (!installation || !head) throw new Refusal(404, 'No such picture');
      return calibrationPicture(installation, head);
    },
  ),

  /** The app adds a "v" of its own to load a picture anew. */
  storage.get(
    '/installations/:installationId/:file',
    anyone,
    { query: { v: optional(text) } },
    ({ request, params }) => {
      // Looked up by pathname alone, so a "v" in the query does not change which picture is found.
      const uploaded = world.pictures.get(new URL(request.url).pathname);
      if (uploaded) return HttpResponse.arrayBuffer(uploaded, { headers: { 'Content-Type': 'image/jpeg' } });
      const installation = world.installations.find(
        ({ installationId }) => installationId === params.installationId,
      );
      if (!installation) throw new Refusal(404, 'No such picture');
      // The head is undefined when the file name fits none of them, and pictureOf is called all
      // the same.
      return pictureOf(
        installation,
        installation.camera.heads.find(({ cameraId }) => params.file === `${cameraId}.jpg`),
      );
    },
  ),
];

/** A signed address allows one upload for a while, with exactly the headers that were signed. */
function uploadPermit({ request }: Call) {
  const { pathname: path, searchParams } = new URL(request.url);
  const sent = searchParams.get('X-Amz-Signature');
  const permit = world.uploadPermits.find(({ signature }) => signature === sent);
  // An unknown signature fails here too: permit?.path is then undefined and differs from the path.
  // That is why permit.expiresAt needs no check of its own.
  if (permit?.path !== path || permit.expiresAt < Date.now())
    throw new Refusal(403, 'Signature does not match');
  // The x-amz-acl header must be there with this value, while a Content-Type must be absent, even
  // a fitting one such as image/jpeg.
  if (request.headers.get('x-amz-acl') !== 'public-read' || request.headers.get('Content-Type')) {
    throw new Refusal(403, 'Headers were not signed');
  }
  return { path };
}

function addressOfHead({ installationId, camera }: Installation, cameraId: string) {
  if (!camera.heads.some(head => head.cameraId === cameraId)) throw new Refusal(404, 'No such camera');
  return pictureAddress(installationId, cameraId);
}

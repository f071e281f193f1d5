import { HttpResponse } from 'msw';
import { pictureOf } from '@/simulator/picture';
import { Refusal } from '@/simulator/refusal';
import { anyone, type Call, text } from '@/simulator/server';
import type { Installation } from '@/simulator/world/model';
import { world } from '@/simulator/world/world';
import { pictureAddress } from './installationRecord';
import { managerOrCamera } from './rules';
import { cloud, storage } from './servers';

const PERMIT_LASTS_MS = 15 * 60_000;

export const pictureRoutes = [
  cloud.post(
    '/harvo/installations/:installationId/stream-thumbnails/generate-upload-credentials',
    managerOrCamera,
    call => {
      const address = addressOfHead(call);
      const signature = crypto.randomUUID();
      world.uploadPermits.push({
        signature,
        path: new URL(address).pathname,
        expiresAt: Date.now() + PERMIT_LASTS_MS,
      });
      return { preSignedUrl: `${address}?X-Amz-Signature=${signature}` };
    },
  ),

  storage.put('/installations/:installationId/:file', uploadPermit, async ({ request, path }) => {
    world.pictures.set(path, await request.arrayBuffer());
    return null;
  }),

  /** Confirms that the picture of a head was uploaded. */
  cloud.post('/harvo/installations/:installationId/stream-thumbnails', managerOrCamera, call => {
    const { installation } = call;
    if (!world.pictures.has(new URL(addressOfHead(call)).pathname)) throw new Refusal(409, 'No such upload');
    installation.picturedCameraIds = [
      ...new Set([...installation.picturedCameraIds, text(call, 'cameraId')]),
    ];
    return null;
  }),

  storage.get('/installations/:installationId/:file', anyone, ({ request, params }) => {
    const uploaded = world.pictures.get(new URL(request.url).pathname);
    if (uploaded) return HttpResponse.arrayBuffer(uploaded, { headers: { 'Content-Type': 'image/jpeg' } });
    const installation = world.installations.find(
      ({ installationId }) => installationId === params.installationId,
    );
    if (!installation) throw new Refusal(404, 'No such picture');
    return pictureOf(
      installation,
      installation.camera.heads.find(({ cameraId }) => params.file === `${cameraId}.jpg`),
    );
  }),
];

/** A signed address allows one upload for a while, with exactly the headers that were signed. */
function uploadPermit({ request, query }: Call) {
  const path = new URL(request.url).pathname;
  const permit = world.uploadPermits.find(({ signature }) => signature === query.get('X-Amz-Signature'));
  if (permit?.path !== path || permit.expiresAt < Date.now())
    throw new Refusal(403, 'Signature does not match');
  if (request.headers.get('x-amz-acl') !== 'public-read' || request.headers.get('Content-Type')) {
    throw new Refusal(403, 'Headers were not signed');
  }
  return { path };
}

function addressOfHead(call: Call & { installation: Installation }) {
  const { installationId, camera } = call.installation;
  const cameraId = text(call, 'cameraId');
  if (!camera.heads.some(head => head.cameraId === cameraId)) throw new Refusal(404, 'No such camera');
  return pictureAddress(installationId, cameraId);
}

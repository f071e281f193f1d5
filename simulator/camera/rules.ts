import { settings } from '@/settings';
import { Refusal } from '@/simulator/refusal';
import { type Call, server } from '@/simulator/server';
import type { Installation } from '@/simulator/world/model';
import { setupStatus } from '@/simulator/world/setupStatus';
import { cameraOnAir } from './cameraOnAir';
import { checkCameraToken } from './cameraToken';

/** Whichever camera the phone has joined; nobody answers there without one. */
export const cameraApi = server([`http://${settings.cameraAddress}:8000`], () => cameraOnAir() !== undefined);

/** Pictures are read without a token. */
export function anyPhone() {
  const installation = cameraOnAir();
  if (!installation) throw new Refusal(404, 'The phone has left the camera');
  return { installation, camera: installation.camera };
}

/** The app with a fresh token for this camera, or a guest while the camera waits to be installed. */
export function signedApp(call: Call) {
  const facts = anyPhone();
  checkTokens(call, facts.installation, Date.now() + facts.camera.clockOffsetMs);
  return facts;
}

/** The same, but for the token's time: a camera with a wrong clock could never be set otherwise. */
export function signedAppIgnoringClock(call: Call) {
  const facts = anyPhone();
  checkTokens(call, facts.installation, null);
  return facts;
}

function checkTokens({ request }: Call, installation: Installation, clockMs: number | null) {
  const deviceToken = request.headers.get('ostrel-device-authtoken');
  if (deviceToken === null || (deviceToken && deviceToken !== installation.camera.deviceToken)) {
    throw new Refusal(422, 'The device token is missing or wrong');
  }
  const authorization = request.headers.get('Authorization');
  if (authorization === null && !(installation.setupStatus & setupStatus.installed)) return;
  if (!authorization?.startsWith('Bearer ')) throw new Refusal(422, 'The token is missing');
  checkCameraToken(authorization.slice('Bearer '.length), installation.installationId, clockMs);
}

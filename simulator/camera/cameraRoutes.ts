/*
 * Answers what the phone asks of the camera itself: its identity, status, heads, clock, pictures
 * and Wi-Fi connections. A guard from the rules runs first and hands over the installation and
 * camera that the phone reaches at that moment. The Wi-Fi routes share refusedNetworks,
 * knownNetworks, wifi and offlineSince on the camera: joining writes them, the check route reads
 * the outcome, and deleting undoes a join. Joining and checking reply through joinReply, so both
 * give the same shape.
 */
import { HttpResponse } from 'msw';
import type { CameraList } from '@/app/state/records/CameraListEntry';
import { calibrationPicture } from '@/simulator/calibrationPicture';
import { optional, text, time, writtenFlag } from '@/simulator/fields';
import { pictureOf } from '@/simulator/picture';
import { Refusal } from '@/simulator/refusal';
import { detailedStatus, lastReport } from '@/simulator/world/cameraReports';
import type { Camera } from '@/simulator/world/model';
import { world } from '@/simulator/world/world';
import { anyPhone, cameraApi, signedApp, signedAppIgnoringClock } from './rules';
import { decryptWifiPassword } from './wifiPassword';

/** The app adds a "v" of its own to load a picture anew. */
const picture = {
  query: { v: optional(text), refresh: optional(writtenFlag), synchronized: optional(writtenFlag) },
};

export const cameraRoutes = [
  cameraApi.get('/is-alive', signedApp, ({ camera }) => withIdentity(camera)),
  cameraApi.get('/complete-install', signedApp, ({ camera }) => withIdentity(camera)),

  cameraApi.get(
    '/status',
    signedApp,
    { query: { refresh: optional(writtenFlag) } },
    ({ installation, query }) => (query.refresh ? detailedStatus(installation) : lastReport(installation)),
  ),

  cameraApi.get(
    '/camera-list',
    signedApp,
    ({ camera }): CameraList =>
      Object.fromEntries(
        camera.heads.map(({ cameraId, position, virtcamName }) => [
          virtcamName,
          { cameraId, position, virtcamName },
        ]),
      ),
  ),

  cameraApi.post('/time', signedAppIgnoringClock, { body: { time } }, ({ camera, body }) => {
    // Keeps the difference instead of the time, so the camera's clock runs on. A time 5 seconds
    // ahead stores 5000, which signedApp adds to Date.now() before it judges a token's times.
    camera.clockOffsetMs = body.time - Date.now();
  }),

  cameraApi.get('/calibration/image', anyPhone, picture, ({ installation }) => pictureOf(installation)),
  cameraApi.get('/pano', anyPhone, picture, ({ installation }) => pictureOf(installation)),

  cameraApi.get(
    '/camera-view/:virtcamName/:type?/:quality?',
    anyPhone,
    picture,
    ({ installation, camera, params, query }) => {
      const head = camera.heads.find(({ virtcamName }) => virtcamName === params.virtcamName);
      if (!head) throw new Refusal(404, 'No such camera');
      // Only the synchronized flag leads to the calibration still; the type and quality in the
      // path have no influence here.
      return query.synchronized ? calibrationPicture(installation, head) : pictureOf(installation, head);
    },
  ),

  cameraApi.get('/wireless-networks', signedApp, () => ({
    data: {
      networks: world.wifiNetworks.map(({ ssid, rate, signal, security }) => ({
        ssid,
        rate,
        signal,
        security,
      })),
    },
  })),

  cameraApi.post(
    '/wireless-connections',
    signedApp,
    { body: { ssid: text, password: optional(text) } },
    call => {
      const { installation, camera, body } = call;
      const { ssid } = body;
      const network = world.wifiNetworks.find(candidate => candidate.ssid === ssid);
      if (!network) return joinReply(10, `Error: No network with SSID '${ssid}' found.`);

      // Three outcomes: undefined when no password was sent, null when decryption failed,
      // otherwise the plain text. Null has to be told apart from undefined, because an open
      // network can be joined without a password.
      const password = body.password
        ? decryptWifiPassword(body.password, installation.installationId)
        : undefined;
      if (password === null) return joinReply(1, 'Error: The password cannot be decrypted.');
      // Forgets an earlier refusal before judging this attempt. Otherwise the check route, which
      // looks at refusals first, would go on reporting a wrong password after a successful join,
      // and repeated failures would list the SSID twice.
      camera.refusedNetworks = camera.refusedNetworks.filter(refused => refused !== ssid);
      // An open network takes whatever was sent. A protected one also refuses a missing password,
      // since undefined differs from its passphrase. The return leaves the current connection and
      // the known networks untouched.
      if (network.passphrase && password !== network.passphrase) {
        camera.refusedNetworks.push(ssid);
        return passwordRefused(ssid);
      }
      // The set keeps an SSID listed once when the camera joins a network it already knows.
      camera.knownNetworks = [...new Set([...camera.knownNetworks, ssid])];
      camera.wifi = ssid;
      // Null means online; requireOnline among the cloud routes and the creation of recordings
      // both go by it.
      camera.offlineSince = null;
      return joinReply(0, 'Connection successfully activated', ssid);
    },
  ),

  cameraApi.get('/wireless-connections-check/:ssid', signedApp, ({ camera, params: { ssid = '' } }) => {
    if (camera.refusedNetworks.includes(ssid)) return passwordRefused(ssid);
    if (camera.wifi !== ssid) return joinReply(10, `Error: '${ssid}' is not an active connection.`);
    return joinReply(0, 'Connection is active', ssid);
  }),

  cameraApi.delete('/wireless-connections/:ssid', signedApp, ({ camera, params: { ssid = '' } }) => {
    if (!camera.knownNetworks.includes(ssid)) throw new Refusal(404, 'No such connection');
    camera.knownNetworks = camera.knownNetworks.filter(known => known !== ssid);
    if (camera.wifi === ssid) {
      camera.wifi = null;
      // Only losing the network in use can cut the camera off, and a cable still keeps it online.
      if (!camera.isEthernetConnected) camera.offlineSince = Date.now();
    }
    return null;
  }),
];

function withIdentity({ deviceToken }: Camera) {
  return HttpResponse.json(null, { headers: { Identity: deviceToken } });
}

/** The camera hands on how its network tool ended and what it printed. */
function joinReply(returnCode: number, line: string, ssid = '') {
  // Zero alone is success: 0 gives status 200, while 1, 4 and 10 give 400 with the same body
  // shape.
  const success = returnCode === 0;
  const data = { ssid, returnCode, output: [line], isTimeout: false };
  return HttpResponse.json({ success, data }, { status: success ? 200 : 400 });
}

function passwordRefused(ssid: string) {
  return joinReply(4, `Passwords or encryption keys are required to access the wireless network '${ssid}'.`);
}

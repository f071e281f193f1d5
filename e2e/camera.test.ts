/*
 * Checks that a simulated camera answers the phone only on the camera's own Wi-Fi. The test asks
 * the simulator at which camera the phone stands, signs a token for that camera, and calls the
 * same address three times: before joining, on the camera's network and back on Home. A request
 * gives either its status or the name of its error, so silence can be compared like an answer.
 */
import { createHmac } from 'node:crypto';
import { exportedApp } from './app';

const { EXPO_PUBLIC_CAMERA_TOKEN_KEY: tokenKey } = process.env;

const app = exportedApp('simulated');
beforeAll(app.start);
afterAll(app.stop);

test('a camera answers only while the phone is on its Wi-Fi', async () => {
  const page = await app.open();
  await page.waitForFunction(() => 'simulator' in globalThis);
  const camera = await page.evaluate(() => {
    const { installations, phoneStandsAt } = globalThis.simulator.world;
    const installation = installations.find(({ installationId }) => installationId === phoneStandsAt);
    if (!installation) throw new Error('The phone stands at no camera.');
    return { id: installation.installationId, ssid: installation.camera.accessPoint };
  });
  const headers = { Authorization: `Bearer ${tokenFor(camera.id)}`, 'ostrel-device-authtoken': '' };

  // Nobody says no where no camera is, so the phone has to stop waiting by itself.
  const isAlive = (patienceMs: number) =>
    page.evaluate(
      ([sent, timeout]) =>
        fetch('http://192.168.4.1:8000/is-alive', {
          headers: sent,
          signal: AbortSignal.timeout(timeout),
        }).then(
          response => response.status,
          error => error.name,
        ),
      [headers, patienceMs] as const,
    );
  const goOnWifi = (ssid: string) =>
    page.evaluate(name => {
      // On its way it would refuse by itself.
      Object.assign(globalThis.phone.wifi, { current: name, leavingMs: 0 });
    }, ssid);

  // Silence is expected here, so a short wait is enough; the call that should succeed gets 20
  // seconds.
  expect(await isAlive(200)).toBe('TimeoutError');
  await goOnWifi(camera.ssid);
  expect(await isAlive(20_000)).toBe(200);
  await goOnWifi('Home');
  expect(await isAlive(200)).toBe('TimeoutError');
});

/** What the app signs for each of its requests to a camera. */
function tokenFor(installationId: string) {
  const part = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
  const now = Math.floor(Date.now() / 1000);
  // JWT times are in whole seconds, and the token expires 30 seconds after it was made.
  const claims = { exp: now + 30, iat: now, iss: 'com.ostrel.veyra', sub: installationId };
  const signed = `${part({ alg: 'HS256', typ: 'JWT' })}.${part(claims)}`;
  // The camera's id is part of the key as well as the subject, so a token made for one camera
  // doesn't match the key of another.
  const key = `${tokenKey}${installationId}`;
  return `${signed}.${createHmac('sha256', key).update(signed).digest('base64url')}`;
}

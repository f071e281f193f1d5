/*
 * Follows the ways into a portable camera, through the cloud or over the camera's own Wi-Fi, and
 * the ways out when something fails or the user leaves early. Each test opens the list, sets up
 * the simulated camera or a failure, enters the camera and lets the installed clock run. Nearly
 * all that follows leads to expectAtHome, because the phone must not be left with the camera's
 * network among its saved ones.
 */
import type { Page } from 'playwright-core';
import { exportedApp } from './app';
import { passTime } from './passTime';
import { savedLogin } from './savedLogin';

/** Longer than any pause or time-out on the way into a camera, and than a lost heartbeat takes to be noticed. */
const WHILE_MS = 30_000;

const app = exportedApp('simulated');
beforeAll(app.start);
afterAll(app.stop);

test('through the cloud, once it has heard of the camera', async () => {
  const page = await openList();
  await page.evaluate(() => {
    // The camera is online, but its status request fails, so the app can't learn of it. After 30
    // seconds it must still be connecting; only when the failures end does the camera open.
    globalThis.simulator.installation('larkmoor-away-kivo').camera.offlineSince = null;
    globalThis.simulator.fail(500, '/status');
  });
  await enter(page);
  await passTime(page, WHILE_MS);
  await page.getByText('Connecting to camera').waitFor();

  await page.evaluate(() => globalThis.simulator.endFailures());
  await passTime(page, WHILE_MS);
  await page.getByTestId('record-tab-view').waitFor();
  await expectAtHome(page);
});

test('on the camera’s own Wi-Fi, at the second attempt', async () => {
  const page = await openList();
  // Fails a request to the camera itself, so the first attempt gets as far as the camera and then
  // breaks off. The phone must be home again before the retry.
  await page.evaluate(() => globalThis.simulator.fail(500, ':8000/camera-list'));
  await enter(page);
  await passTime(page, WHILE_MS);
  await page.getByText('Troubleshoot Connection Issues').waitFor();
  await expectAtHome(page);

  await page.evaluate(() => globalThis.simulator.endFailures());
  await page.getByRole('button', { name: 'Retry Connection' }).click();
  await passTime(page, WHILE_MS);
  await page.getByTestId('record-tab-view').waitFor();
  // Shows that this time the phone really is on the camera's network. It is given back only when
  // the user leaves.
  expect(await page.evaluate(() => globalThis.phone.wifi.current)).toMatch('OSTREL-KIVO');

  await leave(page);
  await expectAtHome(page);
});

// Each row gives a moment, how long to wait before leaving, and what to set up. The set-up
// function is sent to the page and runs there, so it can use only the page's globals and nothing
// from this module.
test.each<[string, number, () => void]>([
  ['before the phone joins', 0, () => {}],
  [
    'while it joins',
    2000,
    () => {
      // Joining takes 5 seconds and the user leaves after 2, so the join is still under way and
      // could end after the user has gone.
      globalThis.phone.wifi.joinDurationMs = 5000;
    },
  ],
  ['while the camera is silent', 2000, () => globalThis.simulator.fail('silent', ':8000')],
])('who leaves %s has their own Wi-Fi back', async (_moment, afterMs, prepare) => {
  const page = await openList();
  await page.evaluate(prepare);
  await enter(page);
  await page.clock.runFor(afterMs);
  await leave(page);
  await expectAtHome(page);
});

test('an iPhone, without a back key, isn’t kept by a camera that never tells its heads', async () => {
  const page = await openList('?os=ios');
  await page.evaluate(() => {
    // The camera answers but names no heads, so connecting can't finish. The header's button must
    // still lead out, as iPhones have no back key to press.
    globalThis.simulator.installation('larkmoor-away-kivo').camera.heads = [];
  });
  await enter(page);
  await passTime(page, WHILE_MS);
  await page.getByText('This may take up to a minute').waitFor();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByText('Larkmoor Gym').waitFor();
  await expectAtHome(page);
});

/** The list of cameras, with one that the cloud hasn't heard of for long. */
async function openList(query = '?os=android&api=33&maker=Samsung') {
  const preferences = { viewedKivoOnboardingAt: 1, viewedKivoNotificationsPrompt: 1 };
  const login = savedLogin('1001', 'session-of-1001', { preferences });
  const page = await app.open(query, async phone => {
    await phone.clock.install();
    await login(phone);
  });
  await page.getByText('Away Game Kivo').waitFor();
  return page;
}

async function enter(page: Page) {
  await page.getByText('Away Game Kivo').click();
  await page.getByText('Connecting to camera').waitFor();
}

async function leave(page: Page) {
  await page.evaluate(() => globalThis.phone.backKey.press());
  await page.getByText('Larkmoor Gym').waitFor();
}

/** Also after a while: nothing that was begun on the way may bring the phone back to the camera. */
async function expectAtHome(page: Page) {
  // The time has to pass before the check. A join or a time-out still pending at this point would
  // otherwise do its work unseen after the test.
  await passTime(page, WHILE_MS);
  expect(await page.evaluate(() => globalThis.phone.wifi.saved)).toEqual(['Home']);
}

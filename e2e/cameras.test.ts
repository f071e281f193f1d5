/*
 * Checks that the list of cameras tells the truth about each camera, both after the app returns
 * from the background and while it is scrolled. The tests change the state of simulated cameras,
 * let the installed clock run, and read the result from the names of the cards. The second test
 * also listens to the page's requests, to see which cameras are asked for heartbeats.
 */
import type { Page } from 'playwright-core';
import { exportedApp } from './app';
import { savedLogin } from './savedLogin';

const HEARTBEATS_EVERY_MS = 4000;
/** By then a camera has sent its next report. */
const REPORTED_AFTER_MS = 15_000;

const app = exportedApp('simulated');
beforeAll(app.start);
afterAll(app.stop);

const card = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

test('an administrator sees which camera needs help, and again after coming back to the app', async () => {
  const page = await app.open('', async phone => {
    await phone.clock.install();
    await savedLogin('1002', 'session-of-1002')(phone);
  });
  await card(page, /^Away Game Kivo .* Connect$/).waitFor();
  const gym = card(page, /^Larkmoor Gym/);
  await gym.getByTestId('camera-picture').waitFor();
  await card(page, 'Quillhaven Main Court Camera Offline').scrollIntoViewIfNeeded();
  await card(page, 'Quillhaven Stadium Camera Errors').scrollIntoViewIfNeeded();

  // Both cameras change only after the app has gone to the background: one gets an error, the
  // other loses its own. What the cards say afterwards is therefore news fetched on the return.
  await page.evaluate(() => {
    const { simulator, phone } = globalThis;
    phone.foreground.state = 'background';
    const code = { statusCode: 201, type: 2, description: 'Left lens not responding', helpText: '' };
    simulator.installation('larkmoor-gym').camera.statusCodes = [code];
    simulator.installation('quillhaven-stadium').camera.statusCodes = [];
  });
  await page.clock.fastForward(REPORTED_AFTER_MS);
  await page.evaluate(() => {
    globalThis.phone.foreground.state = 'active';
  });
  // The pattern is closed at both ends, so it fits only when no "Camera Errors" follows the name
  // any more.
  await card(page, /^Quillhaven Stadium$/)
    .getByTestId('camera-picture')
    .waitFor();
  await card(page, 'Larkmoor Gym Camera Errors').scrollIntoViewIfNeeded();
});

test('the portable cameras on screen tell how they are, wherever the list is scrolled to', async () => {
  const asked = new Set<string | undefined>();
  const page = await app.open('', async phone => {
    await phone.clock.install();
    await savedLogin('1002', 'session-of-1002')(phone);
    phone.on('request', request => {
      if (request.url().includes('/heartbeats/'))
        asked.add(/installations\/([^/]+)/.exec(request.url())?.[1]);
    });
  });
  // Clears the set first, so the answer holds just the cameras asked within these 4 seconds. A
  // camera asked twice counts once, and the set keeps the order of asking, which the expectations
  // compare too.
  const askedNow = async () => {
    asked.clear();
    await page.clock.runFor(HEARTBEATS_EVERY_MS);
    return [...asked];
  };

  await card(page, /^Away Game Kivo/).waitFor();
  expect(await askedNow()).toEqual(['larkmoor-away-kivo', 'quillhaven-new-kivo']);

  await card(page, 'Quillhaven Stadium').scrollIntoViewIfNeeded();
  await card(page, /^Quillhaven Kivo .* Online$/).scrollIntoViewIfNeeded();
  expect(await askedNow()).toEqual(['quillhaven-kivo']);
  await page.evaluate(() => {
    globalThis.simulator.installation('quillhaven-kivo').camera.offlineSince = Date.now();
  });
  // Only lets another 4 seconds pass, so that a heartbeat can bring the news that the camera is
  // offline; the answer isn't needed.
  await askedNow();
  await card(page, /^Quillhaven Kivo .* Connect$/).waitFor();

  await card(page, 'Settings').click();
  await page.getByRole('button', { name: 'Back' }).waitFor();
  expect(await askedNow()).toEqual([]);
});

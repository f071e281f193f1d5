/*
 * Follows a camera without a network as it gets one through the app, with the troubles on the way:
 * a wrong password, an app left in the middle, a Wi-Fi chosen by hand and a lost connection. The
 * journeys start with `openNetworks`, which changes the simulated camera and walks to its list of
 * networks. The page's clock is a fake one, so waits inside the app pass only as the tests let
 * them. The results are read from the screen and from the state of the simulated phone and camera.
 */
import type { Page } from 'playwright-core';
import { exportedApp } from './app';
import { passTime } from './passTime';
import { savedLogin } from './savedLogin';

const CAMERA_WIFI = 'OSTREL-KIVO-7F3A19C2';
/** Longer than it takes until the camera's next report has been heard of. */
const NEXT_REPORT_MS = 50_000;

const app = exportedApp('simulated');
beforeAll(app.start);
afterAll(app.stop);

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const currentWifi = (page: Page) => page.evaluate(() => globalThis.phone.wifi.current);
const cameraNetwork = (page: Page) =>
  page.evaluate(() => globalThis.simulator.installation('larkmoor-kivo').camera.wifi);

test('a camera joins a network at the second password, and leaves it again', async () => {
  const page = await openNetworks();
  await chooseNetwork(page, 'Larkmoor Staff');
  await enterPassword(page, 'chalk-and-chess');
  await page.getByText('The password was incorrect.').waitFor();
  // The page for the password stays open after the refusal, so the network isn't chosen again.
  await enterPassword(page, 'chalk-and-cheese');
  await page.getByText('Larkmoor Kivo has successfully connected to Larkmoor Staff').waitFor();
  // Once the camera has joined, the phone must have left the camera's Wi-Fi for its former one.
  expect(await currentWifi(page)).toBe('Home');

  const block = page.getByTestId('wifi-block');
  await block.getByText('Larkmoor Staff').waitFor();
  await block.click();
  await page.getByRole('radio', { name: 'Larkmoor Staff, Connected' }).click();
  await press(page, 'Disconnect');
  // `exact` matters: without it the name would also match "Larkmoor Staff, Connected", and the
  // test would go on before the camera had left.
  await page.getByRole('radio', { name: 'Larkmoor Staff', exact: true }).waitFor();
  expect(await cameraNetwork(page)).toBeNull();
  await page.getByTestId('connect-device-back-button').click();
  await block.getByText('Not Connected').waitFor();
  // Nothing else leads to this camera now.
  expect(await currentWifi(page)).toBe(CAMERA_WIFI);
});

test('who looks up the password in another app can go on afterwards', async () => {
  const page = await openNetworks();
  await chooseNetwork(page, 'Larkmoor Staff');
  await page.getByText('Enter Wi-Fi Password').waitFor();
  await page.evaluate(() => {
    globalThis.phone.foreground.state = 'background';
  });
  // Waits until the phone has really dropped the camera's Wi-Fi in the background. Otherwise the
  // return would not test that the app connects again.
  await page.waitForFunction(() => globalThis.phone.wifi.current === 'Home');
  await page.evaluate(() => {
    globalThis.phone.foreground.state = 'active';
  });
  await enterPassword(page, 'chalk-and-cheese');
  await page.getByText('has successfully connected').waitFor();
});

test('a phone whose owner has to choose the Wi-Fi by hand reaches the camera then', async () => {
  // The query makes the simulated phone a Google one with Android API 33, where this journey leads
  // through suggested networks.
  const page = await openNetworks('?os=android&api=33&maker=Google');
  await passTimeUntil(page, 'Allow Suggested Networks');
  await press(page, 'Retry Connection');
  await page.getByText('Manually Connect to Kivo Wi-Fi').waitFor();
  expect(await page.evaluate(() => globalThis.phone.wifi.suggested)).toEqual([CAMERA_WIFI]);

  await press(page, 'Device Settings');
  // Plays the owner, who picks the camera's Wi-Fi in the settings of the phone.
  await page.evaluate(name => {
    globalThis.phone.wifi.current = name;
  }, CAMERA_WIFI);
  await press(page, 'Retry Connection');
  await page.getByRole('radio', { name: 'Larkmoor Staff' }).waitFor();
});

test('a phone that drops off while the camera joins finds its way back', async () => {
  const page = await openNetworks('', { isOffline: true });
  await chooseNetwork(page, 'Larkmoor Staff');
  // Sets up the moment of the drop before the password is sent: the camera is already on the
  // network, the answers about its connections are unreadable, and the phone is back on Home with
  // its next join bound to fail. The app has to find out by itself that the camera did connect.
  await page.evaluate(() => {
    const { phone, simulator } = globalThis;
    simulator.fail('notJson', 'wireless-connections');
    const wifi = 'Larkmoor Staff';
    Object.assign(simulator.installation('larkmoor-kivo').camera, { wifi, knownNetworks: [wifi] });
    // The request to join still reaches the camera.
    Object.assign(phone.wifi, { current: 'Home', leavingMs: 0, nextJoins: ['failed'] });
  });
  await enterPassword(page, 'chalk-and-cheese');
  await passTimeUntil(page, "We are checking your camera's connection.");
  await passTimeUntil(page, 'has successfully connected');
});

/** From the list of cameras to the page on which one without a Wi-Fi network finds one. */
async function openNetworks(query = '', { isOffline = false } = {}) {
  const preferences = { viewedKivoOnboardingAt: 1, viewedKivoNotificationsPrompt: 1 };
  const login = savedLogin('1001', 'session-of-1001', { preferences });
  const page = await app.open(query, async phone => {
    // The clock has to be in place before the app loads, or timers that the app starts early would
    // run in real time.
    await phone.clock.install();
    await login(phone);
  });
  const card = page.getByText('Larkmoor Kivo');
  // The card shows that the app is up, so the simulator can be changed after it.
  await card.waitFor();
  await page.evaluate(
    offlineSince => {
      // `offlineSince` is null for a camera that is online; the 1 of `isOffline` is a moment long
      // ago.
      const changes = { wifi: null, knownNetworks: [], offlineSince };
      Object.assign(globalThis.simulator.installation('larkmoor-kivo').camera, changes);
    },
    isOffline ? 1 : null,
  );
  // The app still shows the old state of the camera until the next report comes in.
  await passTime(page, NEXT_REPORT_MS);
  await card.click();
  await page.getByTestId('camera-status-tab').click();
  await page.getByTestId('wifi-block').click();
  return page;
}

/** In steps, because some texts leave again by themselves. */
async function passTimeUntil(page: Page, text: string) {
  // Looks after every simulated second and has no end of its own: if the text doesn't come, the
  // time limit of the test stops it.
  while (!(await page.getByText(text).isVisible())) await page.clock.runFor(1000);
}

async function chooseNetwork(page: Page, name: string) {
  await page.getByRole('radio', { name }).click();
  await press(page, 'Connect Kivo to Wi-Fi Network');
}

/**
 * Needs `chooseNetwork` first. The button has the same name on both pages, and filling the field
 * waits until the second one is there.
 */
async function enterPassword(page: Page, password: string) {
  await page.getByLabel('Password', { exact: true }).fill(password);
  await press(page, 'Connect Kivo to Wi-Fi Network');
}

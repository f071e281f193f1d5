import type { Page } from 'playwright-core';
import { exportedApp } from './app';
import { passTime } from './passTime';
import { savedLogin } from './savedLogin';

/** Longer than the camera takes to find the corners. */
const SEARCH_MS = 10_000;
/** Longer than a calibration and the report of its end take, and than the app waits until it offers another way. */
const WHILE_MS = 35_000;
/** A corner that has just come can't be passed by yet. */
const GLANCE_MS = 500;

const app = exportedApp('simulated');
beforeAll(app.start);
afterAll(app.stop);

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const currentWifi = (page: Page) => page.evaluate(() => globalThis.phone.wifi.current);

test('a camera is calibrated through the cloud', async () => {
  const page = await setUpTripod('Larkmoor Kivo');
  await findCorners(page);
  await passTime(page, SEARCH_MS);
  await press(page, 'Got it');
  await confirmCorners(page);
  expect(await currentWifi(page)).toBe('Home');
});

test('a camera without internet is calibrated on its own Wi-Fi', async () => {
  const page = await setUpTripod('Away Game Kivo');
  await page.getByTestId('dualLiveUpdatingPreview').waitFor();
  await press(page, 'Continue');
  await press(page, 'Got it');
  await confirmCorners(page);
  expect(await currentWifi(page)).toBe('OSTREL-KIVO-C04D8E6B');
});

test('who waits long for the corners may keep waiting, or turn to the camera’s own Wi-Fi', async () => {
  const page = await setUpTripod('Larkmoor Kivo');
  const loseAnswers = () => page.evaluate(() => globalThis.simulator.fail('silent', '/point-detection/'));

  await loseAnswers();
  await findCorners(page);
  await passTime(page, WHILE_MS);
  await page.getByText("Your 'Larkmoor Staff' connection is poor.").waitFor();
  await press(page, 'No, Keep Trying');
  await page.evaluate(() => globalThis.simulator.endFailures());
  await passTime(page, SEARCH_MS);
  await press(page, 'Got it');
  await page.getByRole('button', { name: 'Back' }).click();

  await loseAnswers();
  await findCorners(page);
  await passTime(page, WHILE_MS);
  await press(page, 'Yes, Connect Directly');
  await page.getByText('Secure the Tripod and Raise the Camera').waitFor();
  expect(await currentWifi(page)).toBe('OSTREL-KIVO-7F3A19C2');
});

/** From the list of cameras to the page that shows whether the tripod stands well. */
async function setUpTripod(camera: string) {
  const preferences = { viewedKivoOnboardingAt: 1, viewedKivoNotificationsPrompt: 1 };
  const login = savedLogin('1001', 'session-of-1001', { preferences });
  const page = await app.open('', async phone => {
    await phone.clock.install();
    await login(phone);
  });
  const card = page.getByText(camera);
  await card.waitFor();
  await page.evaluate(() => {
    for (const { camera } of globalThis.simulator.world.installations) camera.calibration = 'NOT_STARTED';
  });
  await card.click();
  await press(page, 'Calibrate Camera');
  await page.getByText('Secure the Tripod and Raise the Camera').waitFor();
  await press(page, 'Continue');
  await page.getByText('Select Pitch Size').waitFor();
  await press(page, 'Continue');
  return page;
}

/** Through the cloud, the camera takes a while for it. */
async function findCorners(page: Page) {
  await page.getByTestId('verify-kivo-angle').waitFor();
  await pressAndSend(page, 'Continue', /point-detection$/);
}

async function confirmCorners(page: Page) {
  for (const corner of ['Near Corner (1/4)', 'Far Corner (2/4)', 'Far Corner (3/4)']) {
    await page.getByText(corner).waitFor();
    await page.clock.runFor(GLANCE_MS);
    await press(page, 'Next');
  }
  await page.getByText('Near Corner (4/4)').waitFor();
  await page.clock.runFor(GLANCE_MS);
  await pressAndSend(page, 'Next', /calibration$/);
  await passTime(page, WHILE_MS);
  await page.getByText('Camera Ready').waitFor();
}

/** Nothing on screen tells when the request was accepted, and the app gives it up when time passes before. */
async function pressAndSend(page: Page, button: string, address: RegExp) {
  const answer = page.waitForResponse(address);
  await press(page, button);
  await answer;
}

/*
 * Takes a simulated camera through a software update and checks its three endings: completed,
 * rolled back, and completed while the app was in the background. Every test begins with
 * startUpdate, which returns a page that already waits for the update's end. From there the test
 * itself pushes the camera from stage to stage, because the simulator is told when to move on. The
 * page runs on an installed clock, so minutes pass at once, and the saved Wi-Fi networks are
 * checked along the way.
 */
import type { Page } from 'playwright-core';
import type { UpdateStage } from '@/simulator/world/model';
import { exportedApp } from './app';
import { passTime } from './passTime';
import { savedLogin } from './savedLogin';

const MINUTE_MS = 60_000;
/** Longer than it takes until the camera's next report has been heard of. */
const NEXT_REPORT_MS = 50_000;

const app = exportedApp('simulated');
beforeAll(app.start);
afterAll(app.stop);

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

test('an update succeeds while the camera restarts, and the phone stays off its Wi-Fi', async () => {
  const page = await startUpdate();
  await moveTo(page, 'Started');
  await moveTo(page, 'Restarting');
  await page.getByText('Camera is Updating').waitFor();
  await moveTo(page, 'Completed');
  await page.getByText('Thank you for updating your camera.').waitFor();
  await press(page, 'Close');
  await page.getByText('Larkmoor Gym').waitFor();
});

test('an update that the camera undoes is told as failed', async () => {
  const page = await startUpdate();
  await moveTo(page, 'Started');
  await moveTo(page, 'Restarting');
  await moveTo(page, 'Rollback');
  await page.getByText('Unable to Update Kivo').waitFor();
  await press(page, 'Try Again');
  await page.getByText('Larkmoor Gym').waitFor();
});

test('who comes back after 12 minutes finds the update complete', async () => {
  const page = await startUpdate();
  await moveTo(page, 'Started');
  await moveTo(page, 'Restarting');
  await page.evaluate(() => {
    globalThis.phone.foreground.state = 'background';
  });
  await page.clock.fastForward(11 * MINUTE_MS);
  // The update ends 11 minutes in, while the app is in the background; with the last minute that
  // makes 12. So the app can tell of the end only once it is active again.
  await page.evaluate(() => globalThis.simulator.moveUpdateTo('larkmoor-kivo', 'Completed'));
  await page.clock.fastForward(MINUTE_MS);
  await page.evaluate(() => {
    globalThis.phone.foreground.state = 'active';
  });
  await page.getByText('Thank you for updating your camera.').waitFor();
  await expectOffCameraWifi(page);
});

/** From the list of cameras to the page that waits for the update's end. */
async function startUpdate() {
  const preferences = { viewedKivoOnboardingAt: 1, viewedKivoNotificationsPrompt: 1 };
  const login = savedLogin('1001', 'session-of-1001', { preferences });
  const page = await app.open('', async phone => {
    // Must come before the app loads, or its timers would run on the real clock and fastForward
    // would not reach them.
    await phone.clock.install();
    await login(phone);
    await phone.addInitScript(() => {
      let simulator: typeof globalThis.simulator;
      // This script runs before the app's own, when there is no simulator yet. The setter catches
      // the moment it is assigned and sets the newest version before others can read the simulator
      // from the global.
      Object.defineProperty(globalThis, 'simulator', {
        get: () => simulator,
        set(made: typeof globalThis.simulator) {
          simulator = made;
          made.world.newestCameraSoftware = '99.0.0-ostrel1';
        },
      });
    });
  });
  // The camera that is away has one too, further up.
  await page.getByRole('button', { name: 'Update', exact: true }).nth(1).click();
  await page.getByText('Upload in progress').waitFor();
  await page.evaluate(() => {
    globalThis.simulator.recording('soccer-training').percentUploaded = 100;
  });
  await press(page, 'Update Software');
  await page.getByText('Camera is Updating').waitFor();
  // The text on screen doesn't prove that the simulated camera has an update yet, and the tests
  // move that update as soon as this returns.
  await page.waitForFunction(() => globalThis.simulator.installation('larkmoor-kivo').camera.update);
  return page;
}

async function moveTo(page: Page, next: UpdateStage) {
  await page.evaluate(stage => globalThis.simulator.moveUpdateTo('larkmoor-kivo', stage), next);
  await passTime(page, NEXT_REPORT_MS);
  await expectOffCameraWifi(page);
}

async function expectOffCameraWifi(page: Page) {
  expect(await page.evaluate(() => globalThis.phone.wifi.saved)).toEqual(['Home']);
}

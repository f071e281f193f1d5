/*
 * Follows a camera's record tab from the first calibration to a finished recording, on a whole and
 * on half a screen. The page's clock is a fake one that `openKivo` installs, so the test itself
 * must pass the time in which the app hears from the camera. Changes to the simulated world
 * therefore come first, then `passTime`, then the look at the screen.
 */
import type { Page } from 'playwright-core';
import { exportedApp } from './app';
import { passTime } from './passTime';
import { savedLogin } from './savedLogin';

/** Longer than it takes until the camera's next report has been heard of. */
const NEXT_REPORT_MS = 50_000;

const app = exportedApp('simulated');
beforeAll(app.start);
afterAll(app.stop);

/**
 * `exact` asks for the whole name, so that "Stop" or "Start Recording" doesn't also find a button
 * with a longer one.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

test.each([
  ['a whole screen', 844],
  // Where another app has the other half.
  ['half a screen', 392],
])('with %s a camera is calibrated, records, and keeps what it has recorded', async (_size, height) => {
  // Comes back with the list of recordings still failing, which is why a progress bar is awaited
  // before the failures are ended.
  const page = await openKivo(height);
  const recordTab = page.getByTestId('record-tab-view');
  await recordTab.getByRole('progressbar').waitFor();
  await page.evaluate(() => globalThis.simulator.endFailures());

  await press(page, 'Calibrate Camera');
  await page.getByText('Secure the Tripod and Raise the Camera').waitFor();
  await page.getByTestId('BackButton').click();
  await page.evaluate(() => {
    globalThis.simulator.installation('larkmoor-kivo').camera.calibration = 'FINISHED';
  });
  // Makes 50 steps of one second each. Without them the app would go on showing the camera as it
  // was before the change above.
  await passTime(page, NEXT_REPORT_MS);

  // What is planned comes first, until somebody deletes it.
  await recordTab.getByText('Final', { exact: true }).waitFor();
  await page.evaluate(() => {
    const { world } = globalThis.simulator;
    world.recordings = world.recordings.filter(({ publishEventId }) => publishEventId !== 'soccer-final');
  });

  await press(page, 'Start Recording');
  await press(page, 'Start New Recording');
  await recordTab.getByText('Larkmoor Kivo Recording').waitFor();
  await passTime(page, NEXT_REPORT_MS);
  await press(page, 'Stop');
  // The button in the dialog has the same name as the one that opened it, so the search is limited
  // to the dialog.
  await page.getByRole('alertdialog').getByRole('button', { name: 'Stop' }).click();
  await page.getByRole('button', { name: 'Start Recording' }).waitFor();

  await page.getByTestId('recordings-tab').click();
  await page.getByTestId('publishevent-list').getByText('Larkmoor Kivo Recording').waitFor();
});

/** Its home before the first calibration, while the cloud doesn't tell what is planned. */
async function openKivo(height: number) {
  const preferences = { viewedKivoOnboardingAt: 1, viewedKivoNotificationsPrompt: 1 };
  const login = savedLogin('1001', 'session-of-1001', { preferences });
  // The clock has to be installed before the app sets its timers, or `passTime` wouldn't move
  // them.
  const prepare = async (phone: Page) => {
    await phone.clock.install();
    await login(phone);
  };
  const page = await app.open('?insets=android', prepare, { viewport: { width: 360, height } });
  const card = page.getByText('Larkmoor Kivo');
  await card.waitFor();
  // Done between the list of cameras and the tap on the card, so that the camera's home meets both
  // conditions from its first moment.
  await page.evaluate(() => {
    globalThis.simulator.installation('larkmoor-kivo').camera.calibration = 'NOT_STARTED';
    globalThis.simulator.fail(500, 'publish-events');
  });
  await card.click();
  return page;
}

/*
 * Takes the installation of an outdoor camera from its first page to its last, once as a guest and
 * once as an installer on Android who is logged in. Both journeys press buttons by name and wait
 * for a text of the page that should follow, while `page.evaluate` changes the simulated phone and
 * cloud behind the screen. The tests share one exported app, but each opens a page of its own.
 */
import type { Page } from 'playwright-core';
import { exportedApp } from './app';
import { savedLogin } from './savedLogin';

const app = exportedApp('simulated');
beforeAll(app.start);
afterAll(app.stop);

test('a guest installs an outdoor camera, also when the pictures first fail to arrive', async () => {
  const page = await app.open();
  await press(page, 'Install a Camera');
  await press(page, 'Outdoor Camera');
  await press(page, 'Get Started');
  await goThrough(page, [
    'Install the Mounting Plate',
    'Install the Camera',
    'Activate the Camera',
    'Stay next to the camera',
  ]);

  // The first time the installer refuses the phone's question.
  await page.evaluate(() => {
    // One entry stands for one refusal: the first join is dismissed, and the retry below is
    // expected to get through.
    globalThis.phone.wifi.nextJoins = ['dismissed'];
  });
  await press(page, 'Connect to Wi-Fi');
  await page.getByText('Camera Connection Error').waitFor();
  await press(page, 'Retry Connection');
  await page.getByText('Prepare to Adjust the Camera').waitFor();
  await goThrough(page, [
    'Loosen the knob',
    'Are the field lines visible?',
    'Can you see the near sideline?',
    'Is the camera’s view blocked?',
    'near or far corner blocked',
    'near or far corner blocked',
    'Confirm Camera Setup',
  ]);

  // `all()` doesn't wait for boxes to appear. It can be called here because `goThrough` has
  // already waited for the page that holds them.
  for (const statement of await page.getByRole('checkbox').all()) await statement.click();
  // Has to come before the press, so that the request for the credentials meets the failure. It is
  // ended again before "Try Again".
  await page.evaluate(() => globalThis.simulator.fail(500, 'generate-upload-credentials'));
  await press(page, 'Complete Setup');
  await page.getByText('Unable to Finalize Installation').waitFor();
  await page.evaluate(() => globalThis.simulator.endFailures());
  await press(page, 'Try Again');
  await page.getByText('Ostrel Has Been Notified').waitFor();
  expect(await page.evaluate(() => globalThis.phone.wifi.current)).toBe('Home');
  await press(page, 'Close');
  await page.getByText('Log in to Ostrel').waitFor();
});

test('an installer whose camera’s Wi-Fi is lost half-way is never stuck', async () => {
  const page = await app.open('?os=android', savedLogin('1004', 'session-of-1004'));
  await page.getByText('Practice Field').click();
  await press(page, 'Get Started');
  for (let step = 0; step < 4; step++) await press(page, 'Continue');
  await press(page, 'Connect to Wi-Fi');
  await page.getByText('Prepare to Adjust the Camera').waitFor();

  await page.evaluate(() => {
    globalThis.phone.wifi.isOn = false;
  });
  await press(page, 'Device Settings');
  await page.evaluate(() => {
    globalThis.phone.wifi.isOn = true;
  });
  await press(page, 'Retry');
  await page.getByText('Prepare to Adjust the Camera').waitFor();

  // From the adjustment, Back leads to step 4, and from there out of the installation altogether.
  // The phone must then have left the camera's Wi-Fi.
  await press(page, 'Back');
  await page.getByText('Step 4 of 5').waitFor();
  await press(page, 'Back');
  await page.getByText('Practice Field').waitFor();
  expect(await page.evaluate(() => globalThis.phone.wifi.current)).toBe('Home');
});

const press = (page: Page, name: string) => page.getByRole('button', { name }).click();

/** Each press of "Continue" leads to the next of these pages. */
async function goThrough(page: Page, texts: readonly string[]) {
  for (const text of texts) {
    await press(page, 'Continue');
    // The page is searched with a straight apostrophe, so "camera’s" in a list above is looked for
    // as "camera's". `last()` picks one element where several match, which `waitFor` would
    // otherwise reject.
    await page.getByText(text.replaceAll('’', "'")).last().waitFor();
  }
}

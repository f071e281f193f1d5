/*
 * Takes a new camera from its card in the list through the steps of its setup: welcome,
 * notifications, name, teams and YouTube. Twice the simulated cloud is made to fail before a save,
 * and the test expects a message and then success at the second press. At the end it reads the
 * simulator, to see that the entries arrived and not only that the pages went by.
 */
import type { Page } from 'playwright-core';
import { exportedApp } from './app';
import { savedLogin } from './savedLogin';

/**
 * Two bits of the setup status, 40 together. They are added with `|=`, so bits already set stay: 1
 * would become 41.
 */
const INSTALLED = 8 | 32;

const app = exportedApp('simulated');
beforeAll(app.start);
afterAll(app.stop);

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
/**
 * `void` drops what `fail` returns, so nothing has to be carried from the page to the test.
 */
const fail = (page: Page, request: string) =>
  page.evaluate(text => void globalThis.simulator.fail(500, text), request);
const endFailures = (page: Page) => page.evaluate(() => globalThis.simulator.endFailures());

test('a new camera is set up from the welcome to its home, though the cloud fails on the way', async () => {
  const walkthroughs = { '1002': { getting_started: true, practice_mode: true, camera_controls: true } };
  const page = await app.open('', savedLogin('1002', 'session-of-1002', { walkthroughs }));
  const newCamera = page.getByRole('button', { name: /^New Outdoor Camera/ });
  // Also waits for the card, so the list has loaded before the camera is changed below.
  await newCamera.scrollIntoViewIfNeeded();
  await page.evaluate(installed => {
    const field = globalThis.simulator.installation('quillhaven-lacrosse-field');
    field.setupStatus |= installed;
    field.camera.offlineSince = null;
  }, INSTALLED);
  await newCamera.click();
  await page.getByText('Welcome, Maren').waitFor();
  await press(page, 'Get Started');
  await press(page, 'Turn On Notifications');
  await press(page, 'Continue');

  await fail(page, '/name');
  await page.getByRole('textbox', { name: 'Camera Name' }).fill('North Field');
  await press(page, 'Save');
  await page.getByText('Unable to save changes, please try again.').waitFor();
  await endFailures(page);
  // The name isn't typed again: the form has to keep it through the failure, as the check at the
  // end shows.
  await press(page, 'Save');

  await fail(page, '/initialize');
  await page.getByRole('checkbox', { name: 'Varsity Boys Soccer' }).click();
  await press(page, 'Save');
  await page.getByText('There was a problem saving your changes.').waitFor();
  await endFailures(page);
  await press(page, 'Save');

  await press(page, 'Connect Youtube Account');
  await press(page, 'Continue');
  await page.getByText('You successfully connected your YouTube account!').waitFor();
  await press(page, 'Continue');
  await press(page, 'New Recording');
  expect(
    await page.evaluate(() =>
      structuredClone(globalThis.simulator.installation('quillhaven-lacrosse-field')),
    ),
  ).toMatchObject({ name: 'North Field', whitelistedTeamIds: ['7203'] });
});

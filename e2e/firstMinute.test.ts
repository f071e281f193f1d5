/*
 * Walks through what a new user meets first: failed and successful log-ins, a guest's way to
 * installing a camera, and the walkthrough of a first camera. The tests press what the user would
 * press and wait for the texts that should follow. Faults are switched on in the simulator or the
 * simulated phone and off again before the next step. What must outlast the visit is checked by a
 * reload or in the page's local storage.
 */
import type { Page } from 'playwright-core';
import { exportedApp } from './app';
import { savedLogin } from './savedLogin';

const app = exportedApp('simulated');
beforeAll(app.start);
afterAll(app.stop);

test('a coach hears why a log-in failed, gets in, and is still in after a restart', async () => {
  const page = await app.open('?automated&skipWalkthroughs');
  await page.getByText('Log in to Ostrel').click();

  // Lacks the "-1001" of the password that works below, so this is the refusal of wrong details,
  // unlike the server error that follows.
  await logIn(page, 'kick-off');
  await page.getByText("We didn't recognize that email and/or password.").waitFor();

  // The password is right this time and only the server fails, so the message must be the general
  // one. The failure has to end before the last log-in, or that would fail too.
  await page.evaluate(() => globalThis.simulator.fail(500, '/authenticate'));
  await logIn(page, 'kick-off-1001');
  await page.getByText('An unknown error occurred please try again.').waitFor();
  await page.evaluate(() => globalThis.simulator.endFailures());

  await page.evaluate(() => {
    globalThis.phone.network.isOnline = false;
  });
  await page.getByText('You need to connect to the Internet to Log In.').waitFor();
  // The message alone isn't enough: while the phone is offline, the log-in can't even be tried.
  expect(await loginButton(page).isDisabled()).toBe(true);
  await page.evaluate(() => {
    globalThis.phone.network.isOnline = true;
  });

  await logIn(page, 'kick-off-1001');
  await page.getByText('Larkmoor Stadium').waitFor();
  // Drops all that the page held in memory. The list can come back without a log-in only if the
  // session was stored.
  await page.reload();

  await page.getByText('Larkmoor Stadium').click();
  await page.getByTestId('installation-settings-button').click();
  await page.getByText('Log Out').waitFor();
  // Two steps back, first out of the settings and then out of the camera. The names only say which
  // screen is left.
  for (const _screen of ['settings', 'camera']) await goBack(page);
  await page.getByText('Larkmoor Gym').waitFor();
});

test('a guest chooses a camera to install, and the headers lead back to the start', async () => {
  const page = await app.open();
  // Where the second tap lands stands a camera that nobody has chosen.
  await page.getByText('Install a Camera').dblclick();
  await page.getByText('Outdoor Camera').click();
  await page.getByText('Get ready to install the camera').waitFor();

  await goBack(page);
  await page.getByText('Choose a Camera To Install').waitFor();
  await goBack(page);
  await page.getByText('Log in to Ostrel').waitFor();
});

test('the first camera opens with a walkthrough, and who has finished it is remembered', async () => {
  const page = await app.open('', savedLogin('1001', 'session-of-1001'));
  await page.getByText('Larkmoor Stadium').click();
  const buttons = [
    'get-started-button',
    'schedule-continue-button',
    'on-the-fly-continue-button',
    'livestream-to-ostreltv-continue-button',
  ];
  // One after the other, as each button belongs to a page that appears only after the one before.
  for (const button of buttons) await page.getByTestId(button).click();
  await page.getByText('Larkmoor TV').waitFor();
  await page.getByRole('button', { name: 'Continue' }).click();
  const lastButtons = [
    'synced-team-schedules-done-button',
    'notifications-button',
    'start-using-ostrel-veyra-button',
  ];
  for (const button of lastButtons) await page.getByTestId(button).click();
  await page.getByRole('button', { name: 'Settings' }).waitFor();

  // Storing may lag behind the screen, so this asks again until the entry is there. Walkthroughs
  // are kept per user, hence the key '1001'.
  await page.waitForFunction(() => {
    const { slices } = JSON.parse(localStorage.getItem('root') ?? '{}');
    return slices.walkthroughs?.['1001']?.getting_started;
  });
});

const loginButton = (page: Page) => page.getByTestId('OstrelAuth_Login');

async function logIn(page: Page, password: string) {
  // Fill replaces what a field holds, so logging in again after a failed attempt needs no
  // clearing.
  await page.getByLabel('Email Input').fill('coach@larkmoor.example');
  await page.getByLabel('Password Input').fill(password);
  await loginButton(page).click();
}

/** Covered screens stay in the page, but only what is on show has a role. */
const goBack = (page: Page) => page.getByRole('button', { name: 'Back' }).click();

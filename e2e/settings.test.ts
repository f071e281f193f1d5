/*
 * Changes a camera's settings, looks at linked accounts and logs out, partly while the cloud
 * fails. Most tests enter through the gym's settings, and the last one goes straight to the user's
 * settings from another camera. Results that the app saves or undoes in the background are polled
 * in the simulated world or phone, as the screen may move on before they are there.
 */
import type { Page } from 'playwright-core';
import { exportedApp } from './app';
import { savedLogin } from './savedLogin';

const app = exportedApp('simulated');
beforeAll(app.start);
afterAll(app.stop);

async function openSettingsOfGym(userId: string) {
  const viewed = { getting_started: true, practice_mode: true, camera_controls: true };
  // The walkthroughs are stored under the user's id, so the key is computed and fits whichever
  // user the test asks for.
  const login = savedLogin(userId, `session-of-${userId}`, { walkthroughs: { [userId]: viewed } });
  const page = await app.open('', login);
  await page.getByText('Larkmoor Gym').click();
  await page.getByTestId('installation-settings-button').click();
  return page;
}

test('a coach renames a camera and takes a team off its schedule', async () => {
  const page = await openSettingsOfGym('1001');

  await page.getByTestId('camera-name-button').click();
  await page.getByLabel('Camera Name').fill('Main Hall');
  await press(page, 'Done');
  await page.getByTestId('synced-team-schedules-button').click();
  await page.getByText('Varsity Boys Basketball').last().click();
  await goBack(page);
  // Name and teams are saved by separate pages, so the poll waits until both have arrived at the
  // simulated cloud.
  await page.waitForFunction(() => {
    const { name, whitelistedTeamIds } = globalThis.simulator.installation('larkmoor-gym');
    return name === 'Main Hall' && !whitelistedTeamIds.includes('7103');
  });

  await page.getByTestId('network-information-button').click();
  await page.getByTestId('ethernet-mac-info').getByText('02:00:00:00:01:01').waitFor();
  // The first Back leads from the network page to the settings, the second to the camera, where
  // the new name must show.
  for (const _screen of ['network', 'settings']) await goBack(page);
  await page.getByText('Main Hall').last().waitFor();
});

test('teams that could not be saved are told of as such, and not to whoever logs in next', async () => {
  const page = await openSettingsOfGym('1001');
  await page.getByTestId('synced-team-schedules-button').click();
  await page.getByText('Varsity Boys Basketball').last().click();
  // Set after the team was tapped but before going back, which is when the failed saving is
  // reported. `void` drops the result, so that nothing has to be carried from the page to the
  // test.
  await page.evaluate(() => void globalThis.simulator.fail(500, '/update-whitelisted-teams'));
  await goBack(page);
  const message = page.getByRole('alert').filter({ hasText: 'There was a problem saving your changes.' });
  await message.waitFor();

  await press(page, 'Log Out');
  await page.getByText('Log in to Ostrel').waitFor();
  // `count()` looks once and doesn't wait, so the log-in screen has to be there first. The locator
  // searches anew and finds no message left over from the previous user.
  expect(await message.count()).toBe(0);
});

test('an administrator of two schools sees whose accounts are linked', async () => {
  const page = await openSettingsOfGym('1002');
  await page.getByTestId('ostrelTVSettings').click();
  await press(page, 'Quillhaven Prep');
  await page.getByText('Quillhaven TV').waitFor();
});

test('a log-out takes the phone off a camera’s Wi-Fi, also when nothing answers any more', async () => {
  const preferences = { viewedKivoOnboardingAt: 1, viewedKivoNotificationsPrompt: 1 };
  const page = await app.open('', savedLogin('1001', 'session-of-1001', { preferences }));
  await page.getByText('Away Game Kivo').click();
  // It is enough that the tab is in the document, even if it can't be seen.
  await page.getByTestId('record-tab-view').waitFor({ state: 'attached' });
  await page.evaluate(() => globalThis.navigate('settings/user', { installationId: 'larkmoor-away-kivo' }));
  await page.getByTestId('device-id').waitFor();
  // With a text, `toMatch` looks for a part, so the network's name may go on after it. This also
  // proves that there is a Wi-Fi to leave.
  expect(await page.evaluate(() => globalThis.phone.wifi.current)).toMatch('OSTREL-KIVO');
  expect(await page.getByRole('button', { name: 'YouTube Live' }).isDisabled()).toBe(true);

  // From here on no request succeeds, so the log-out must neither wait for the cloud nor keep the
  // phone on the camera's network.
  await page.evaluate(() => globalThis.simulator.fail('offline'));
  await press(page, 'Log Out');
  await page.getByText('Log in to Ostrel').waitFor();
  await page.waitForFunction(() => globalThis.phone.wifi.current === 'Home');
});

const press = (page: Page, name: string) => page.getByRole('button', { name }).click();
/**
 * Takes the last of several Back buttons, as a plain click would fail if more than one matched.
 */
const goBack = (page: Page) => page.getByRole('button', { name: 'Back' }).last().click();

import type { Page } from 'playwright-core';
import { exportedApp } from './app';
import { savedLogin } from './savedLogin';

const app = exportedApp('simulated');
beforeAll(app.start);
afterAll(app.stop);

test('a coach renames a camera and takes a team off its schedule', async () => {
  const walkthroughs = { '1001': { getting_started: true, practice_mode: true, camera_controls: true } };
  const page = await app.open('', savedLogin('1001', 'session-of-1001', { walkthroughs }));
  await page.getByText('Larkmoor Gym').click();
  await page.getByTestId('installation-settings-button').click();

  await page.getByTestId('camera-name-button').click();
  await page.getByLabel('Camera Name').fill('Main Hall');
  await press(page, 'Done');
  await page.getByTestId('synced-team-schedules-button').click();
  await page.getByText('Varsity Boys Basketball').last().click();
  await goBack(page);
  await page.waitForFunction(() => {
    const { name, whitelistedTeamIds } = globalThis.simulator.installation('larkmoor-gym');
    return name === 'Main Hall' && !whitelistedTeamIds.includes('7103');
  });

  await page.getByTestId('network-information-button').click();
  await page.getByTestId('ethernet-mac-info').getByText('02:00:00:00:01:01').waitFor();
  for (const _screen of ['network', 'settings']) await goBack(page);
  await page.getByText('Main Hall').last().waitFor();
});

test('an administrator of two schools sees whose accounts are linked', async () => {
  const walkthroughs = { '1002': { getting_started: true, practice_mode: true, camera_controls: true } };
  const page = await app.open('', savedLogin('1002', 'session-of-1002', { walkthroughs }));
  await page.getByText('Larkmoor Gym').click();
  await page.getByTestId('installation-settings-button').click();
  await page.getByTestId('ostrelTVSettings').click();
  await press(page, 'Quillhaven Prep');
  await page.getByText('Quillhaven TV').waitFor();
});

test('a log-out takes the phone off a camera’s Wi-Fi, also without the internet', async () => {
  const page = await app.open('', savedLogin('1001', 'session-of-1001'));
  await page.getByText('Practice Field').click();
  await press(page, 'Get Started');
  for (let step = 0; step < 4; step++) await press(page, 'Continue');
  await press(page, 'Connect to Wi-Fi');
  await page.getByText('Prepare to Adjust the Camera').waitFor();
  await page.evaluate(() => {
    globalThis.navigate('settings/user', { installationId: 'larkmoor-practice-field' });
    globalThis.simulator.fail('offline');
  });

  await page.getByText('Please connect to an available network').waitFor();
  expect(await page.getByRole('button', { name: 'YouTube Live' }).isDisabled()).toBe(true);
  await press(page, 'Log Out');
  await page.getByText('Log in to Ostrel').waitFor();
  await page.waitForFunction(() => globalThis.phone.wifi.current === 'Home');
});

const press = (page: Page, name: string) => page.getByRole('button', { name }).click();
const goBack = (page: Page) => page.getByRole('button', { name: 'Back' }).last().click();

/*
 * Opens the error pages for a failed Wi-Fi join directly, as a guest on Android, and checks that
 * each offers a way out. What the app hands to the phone is read from the simulated opener's list.
 */
import type { Page } from 'playwright-core';
import type { RouteName } from '@/app/state/navigation/routes';
import { exportedApp } from './app';

const app = exportedApp('simulated');
beforeAll(app.start);
afterAll(app.stop);

/** What a guest sees when the phone's join has failed. */
async function openError(route: RouteName): Promise<Page> {
  const page = await app.open('?os=android');
  // The app must be running before `navigate` can be called in the page.
  await page.getByRole('button', { name: 'Log In' }).waitFor();
  await page.evaluate(name => globalThis.navigate(name), route);
  return page;
}

const button = (page: Page, name: string) => page.getByRole('button', { name });

test('who has refused the location finds the setting, and then retries', async () => {
  const page = await openError('tabbed_installation/location_services_android_error');
  await button(page, 'Go to Phone Settings').click();
  await page.getByRole('link', { name: 'Go to Phone Settings' }).click();
  const opened = await page.evaluate(() => globalThis.phone.opener.opened);
  // The button and the link share a name and lead to the same setting, so two taps leave two equal
  // entries.
  expect(opened).toEqual(['settings:location', 'settings:location']);

  await button(page, 'Retry Connection').click();
  // `hidden` is also fulfilled when the button has left the document, so this waits until the
  // retry has led away from the error.
  await button(page, 'Retry Connection').waitFor({ state: 'hidden' });
});

test('who has dismissed the join can call for help, and then tries again', async () => {
  const page = await openError('installation/install/wifi_unable_to_connect');
  await page.getByRole('button', { name: 'Help' }).click();
  const opened = await page.evaluate(() => globalThis.phone.opener.opened);
  expect(opened).toEqual([expect.stringMatching(/^tel/)]);

  await button(page, 'Try Again').click();
  await button(page, 'Try Again').waitFor({ state: 'hidden' });
});

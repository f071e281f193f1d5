/*
 * Opens the app with a saved log-in, sends it to the background, reloads the page and checks that
 * it asks the same server with the same token again. What the app has stored is then read from
 * `localStorage`.
 */
import { exportedApp } from './app';
import { savedLogin } from './savedLogin';

const app = exportedApp('simulated');
beforeAll(app.start);
afterAll(app.stop);

test('log-in, server and preferences outlive a restart, and the secrets lie apart from them', async () => {
  const server = 'https://app.vorn.example/';
  const asked: string[] = [];
  const page = await app.open('', async phone => {
    // Listens before the log-in is put in place, so that the very first request for the
    // authorization is counted too.
    phone.on('request', request => {
      if (request.url().includes('/authorizations/')) asked.push(request.url());
    });
    await savedLogin('1001', 'session-of-1001', {
      system: { baseUrl: server, recentUrls: [server], veyraSsid: 'OSTREL-VEYRA' },
      preferences: { viewedKivoOnboardingAt: 1766000000000 },
    })(phone);
  });
  const title = page.getByText('Larkmoor Gym');
  await title.waitFor();

  // Leaving the app makes it save whatever it still has to.
  await page.evaluate(() => {
    globalThis.phone.foreground.state = 'background';
  });
  // The saved log-in isn't written a second time, since `root` exists by now. The app has to
  // manage with what it holds itself.
  await page.reload();
  await title.waitFor();

  // One request from the first start and one from the second, both to the saved server.
  expect(asked).toEqual(Array(2).fill(`${server}api/v2/authorizations/session-of-1001`));
  const saved = await page.evaluate(() => localStorage.getItem('root') ?? '');
  expect(JSON.parse(saved).slices).toMatchObject({
    auth: { user: { userId: '1001' } },
    system: { baseUrl: server },
    preferences: { viewedKivoOnboardingAt: 1766000000000 },
  });
  expect(saved).not.toContain('session-of-1001');
  expect(saved).not.toContain('cold-hands-2026');
});

/*
 * Runs the web export without the simulator and plays the cloud through Playwright's routes, to
 * see what the app asks and what it does with a saved log-in. The status, 200 or 401, decides both
 * the screen and what stays in `localStorage`.
 */
import { exportedApp } from './app';
import { savedLogin } from './savedLogin';

const app = exportedApp('web');
beforeAll(app.start);
afterAll(app.stop);

test.each([
  ['keeps a log-in that the cloud accepts', 200],
  ['forgets a log-in that the cloud refuses', 401],
])('the released app asks the configured cloud, and %s', async (_behaviour, status) => {
  const asked: { url: string; token?: string }[] = [];
  const page = await app.open('', async phone => {
    await savedLogin('1001', 'saved-token')(phone);
    await phone.route('https://www.ostrel.example/**', async route => {
      const request = route.request();
      const headers = { 'Access-Control-Allow-Origin': '*', 'Access-Control-Allow-Headers': '*' };
      // The browser's preflight is answered but not noted down, so that `asked[0]` is a request of
      // the app itself.
      if (request.method() === 'OPTIONS') return route.fulfill({ headers });
      asked.push({ url: request.url(), token: request.headers()['ostrel-authtoken'] });
      return route.fulfill({ status, headers, json: [] });
    });
  });
  const isKept = status === 200;
  await page.getByText(isKept ? 'No Cameras Found' : 'Log in to Ostrel').waitFor();

  expect(asked[0]).toEqual({
    url: 'https://www.ostrel.example/api/v2/authorizations/saved-token',
    token: 'saved-token',
  });
  // Polled, because the token may be removed a little after the screen has changed. With 401 it
  // waits until the entry is gone.
  await page.waitForFunction(kept => Boolean(localStorage.getItem('secure.login-token')) === kept, isKept);
  expect(await page.evaluate(() => 'simulator' in globalThis)).toBe(false);
  const { slices } = JSON.parse(await page.evaluate(() => localStorage.getItem('root') ?? '{}'));
  expect(Boolean(slices.auth.user)).toBe(isKept);
});

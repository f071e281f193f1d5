/*
 * Checks on three screen sizes that the log-in title lies within the width and that the page can't
 * be scrolled sideways.
 */
import { exportedApp } from './app';

const app = exportedApp('simulated');
beforeAll(app.start);
afterAll(app.stop);

test.each([
  ['a phone', { width: 390, height: 844 }],
  ['a small phone', { width: 320, height: 568 }],
  ['a desktop', { width: 1440, height: 900 }],
])('the first screen fits on %s', async (_device, viewport) => {
  const page = await app.open('', undefined, { viewport });
  const title = page.getByText('Log in to Ostrel');
  await title.waitFor();

  const box = await title.boundingBox();
  // Without a box, `x` is `undefined` and the check fails, so the zeros below can't hide a missing
  // title.
  expect(box?.x).toBeGreaterThanOrEqual(0);
  expect((box?.x ?? 0) + (box?.width ?? 0)).toBeLessThanOrEqual(viewport.width);
  expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(viewport.width);
});

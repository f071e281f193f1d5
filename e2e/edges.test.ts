import type { Page } from 'playwright-core';
import { WalkthroughKey } from '@/app/state/records/WalkthroughKey';
import { exportedApp } from './app';
import { savedLogin } from './savedLogin';

const ANDROID = '?os=android&insets=android';
const STATUS_BAR = 24;
const NAVIGATION_BAR = 48;
const smallPhone = { viewport: { width: 360, height: 640 } };

const app = exportedApp('simulated');
beforeAll(app.start);
afterAll(app.stop);

test('on a small phone the log-in is done from the keyboard, and its button stays in view', async () => {
  const page = await app.open(ANDROID, undefined, smallPhone);
  await page.getByText('Log in to Ostrel').click();
  const email = page.getByLabel('Email Input');
  await email.fill('coach@larkmoor.example');

  // What the keyboard leaves.
  await page.setViewportSize({ width: 360, height: 360 });
  await email.press('Enter');
  await page.keyboard.type('kick-off-1001');
  expect(await placeOf(page, 'OstrelAuth_Login')).toMatchObject({ isClear: true });
  await page.keyboard.press('Enter');
  await page.getByText('Larkmoor Stadium').waitFor();
});

test('messages keep clear of the phone’s own bars and of the header', async () => {
  const page = await app.open(`${ANDROID}&gallery=Above all screens`, undefined, smallPhone);
  const body = page.getByTestId('toast-body');
  await page.getByText('Top', { exact: true }).first().click();
  await body.waitFor();
  expect((await placeOf(page, 'toast-body')).top).toBeGreaterThan(STATUS_BAR + 56);

  await page.getByText('Bottom', { exact: true }).last().click();
  await body.getByText('Tap “Join” when prompted.').waitFor();
  expect(await placeOf(page, 'toast-body')).toMatchObject({ isClear: true });
});

test.each([
  ['a small phone', smallPhone],
  ['the smallest phone', { viewport: { width: 320, height: 568 } }],
])('on %s the pictures of a tour leave room for all of its text', async (_phone, options) => {
  const page = await app.open(ANDROID, savedLogin('1001', 'session-of-1001'), options);
  await page.getByText('Larkmoor Stadium').waitFor();
  await page.evaluate(
    walkthrough => globalThis.navigate('walkthrough', { walkthrough }),
    WalkthroughKey.GettingStarted,
  );
  for (const [button, lastWords] of [
    ['get-started-button', 'get started with Ostrel Veyra.'],
    ['schedule-continue-button', 'check the schedule in the Ostrel Veyra app.'],
    ['on-the-fly-continue-button', 'the video goes to your Ostrel library.'],
    ['livestream-to-ostreltv-continue-button', 'broadcast software for more options.'],
  ] as const) {
    const { top, isClear } = await placeOf(page, button);
    const text = await page.getByText(lastWords).boundingBox();
    expect((text?.y ?? 0) + (text?.height ?? Number.POSITIVE_INFINITY)).toBeLessThanOrEqual(top);
    expect(isClear).toBe(true);
    await page.getByTestId(button).click();
  }
});

test('a film plays, and starts again', async () => {
  const page = await app.open('?gallery=Video');
  const film = page.locator('video').first();
  const seconds = () => film.evaluate((video: HTMLVideoElement) => video.currentTime);
  await page.getByRole('button', { name: 'Play', exact: true }).first().click();
  await page.waitForFunction(() => (document.querySelector('video')?.currentTime ?? 0) > 0.5);

  await page.getByRole('button', { name: 'Pause' }).first().click();
  expect(await film.evaluate((video: HTMLVideoElement) => video.paused)).toBe(true);
  expect(await seconds()).toBeGreaterThan(0.5);
  await page.getByRole('button', { name: 'Replay' }).first().click();
  expect(await seconds()).toBe(0);
});

/** Where something has come to rest, and whether the phone's bars leave it free. */
async function placeOf(page: Page, testId: string) {
  const element = await page.getByTestId(testId).elementHandle();
  await element?.waitForElementState('stable');
  const box = await element?.boundingBox();
  if (!box) throw new Error(`Nothing shows "${testId}".`);
  const height = page.viewportSize()?.height ?? 0;
  const isClear = box.y >= STATUS_BAR && box.y + box.height <= height - NAVIGATION_BAR;
  return { top: box.y, isClear };
}

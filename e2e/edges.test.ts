/*
 * Checks that what has to be read or pressed stays within reach at the edges of small, folding and
 * shrinking screens, and that a film plays. Most tests open the app as an Android phone with
 * system bars, bring one screen to the state in question and then measure boxes on the page.
 * placeOf does the measuring once an element has stopped moving. Where a box may be missing, the
 * fallback value is chosen so that the comparison fails.
 */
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
  // Types into whatever has the focus. The password arrives in its field only if Enter in the
  // email field has moved the focus there.
  await page.keyboard.type('kick-off-1001');
  // The height is now 360, so the button has to end at 360 - 48 = 312 or higher.
  expect(await placeOf(page, 'OstrelAuth_Login')).toMatchObject({ isClear: true });
  await page.keyboard.press('Enter');
  await page.getByText('Larkmoor Stadium').waitFor();
});

test('on a small phone the start of a recording comes into view when it can be chosen', async () => {
  const page = await openGym();
  await page.getByRole('button', { name: 'New Recording' }).click();
  await page.getByText('Game', { exact: true }).click();
  await page.getByText('Opponent', { exact: true }).waitFor();
  await page.getByRole('switch', { name: 'Start Now' }).click();
  // Waits instead of measuring once, as the page may still be scrolling. Until both elements exist
  // the result is undefined, which counts as not yet.
  await page.waitForFunction(() => {
    const [start, button] = ['date-picker', 'add-button'].map(id =>
      document.querySelector(`[data-testid="${id}"]`)?.getBoundingClientRect(),
    );
    return start && button && start.bottom <= button.top;
  });
});

test('on a small phone the button for a new recording leaves those of a running one free', async () => {
  const page = await openGym();
  const share = await page.getByTestId('share-restream-button').boundingBox();
  const add = await page.getByTestId('record-button').boundingBox();
  // The share button has to end to the left of where the record button begins. Without a share
  // button the sum is infinite, without a record button the limit is 0, and either way the test
  // fails.
  expect((share?.x ?? 0) + (share?.width ?? Number.POSITIVE_INFINITY)).toBeLessThan(add?.x ?? 0);
});

test('messages keep clear of the phone’s own bars and of the header', async () => {
  const page = await app.open(`${ANDROID}&gallery=Above all screens`, undefined, smallPhone);
  const body = page.getByTestId('toast-body');
  await page.getByText('Top', { exact: true }).first().click();
  await body.waitFor();
  // The top must lie below 24 + 56 = 80.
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
  // Goes straight to the tour, since the way through a camera isn't what is measured here.
  await page.evaluate(
    walkthrough => globalThis.navigate('walkthrough', { walkthrough }),
    WalkthroughKey.GettingStarted,
  );
  // The order matters: each button is measured on its own page and then pressed to reach the next
  // one.
  for (const [button, lastWords] of [
    ['get-started-button', 'get started with Ostrel Veyra.'],
    ['schedule-continue-button', 'check the schedule in the Ostrel Veyra app.'],
    ['on-the-fly-continue-button', 'the video goes to your Ostrel library.'],
    ['livestream-to-ostreltv-continue-button', 'broadcast software for more options.'],
  ] as const) {
    const { top, isClear } = await placeOf(page, button);
    const text = await page.getByText(lastWords).boundingBox();
    // The last words must end at or above the top of the button. Text that can't be found counts
    // as infinitely low and fails.
    expect((text?.y ?? 0) + (text?.height ?? Number.POSITIVE_INFINITY)).toBeLessThanOrEqual(top);
    expect(isClear).toBe(true);
    expect(await isInsideParents(page, button)).toBe(true);
    await page.getByTestId(button).click();
  }
});

test('a phone that unfolds has room for two cameras in a row', async () => {
  const page = await app.open('', savedLogin('1001', 'session-of-1001'), smallPhone);
  // Cards in one column share the same x, cards in a row don't. With fewer than two cards the
  // function returns something falsy, so it waits for both before it compares, whichever layout is
  // expected.
  const areInRow = (expected: boolean) =>
    page.waitForFunction(isRow => {
      const [first, second] = document.querySelectorAll('[data-testid$="installation-card"]');
      return (
        first && second && (first.getBoundingClientRect().x !== second.getBoundingClientRect().x) === isRow
      );
    }, expected);
  await areInRow(false);
  await page.setViewportSize({ width: 680, height: 640 });
  await areInRow(true);
});

test('a question whose text is too long for the screen still has its buttons', async () => {
  const page = await app.open('?gallery=Alert', undefined, { viewport: { width: 360, height: 392 } });
  await page.getByRole('button', { name: 'Öffnen' }).first().click();
  const answer = page.getByRole('button', { name: 'Ohne Überprüfung fortfahren' });
  await answer.waitFor();
  // Much less than it needs, as with very large text.
  await page.setViewportSize({ width: 360, height: 100 });
  // A wheel turns what lies under the pointer, so the pointer first goes to the middle of the 360
  // by 100 screen.
  await page.mouse.move(180, 50);
  await page.mouse.wheel(0, 500);
  // The button's handle is passed in, so the same element is watched until its lower edge has
  // scrolled into the window.
  await page.waitForFunction(
    button => button && button.getBoundingClientRect().bottom <= innerHeight,
    await answer.elementHandle(),
  );
});

test('a film plays, and starts again', async () => {
  const page = await app.open('?gallery=Video');
  const film = page.locator('video').first();
  // Asks the film anew at every call: once to see that it got past half a second, then after each
  // press on Replay to see whether it is back at 0.
  const seconds = () => film.evaluate((video: HTMLVideoElement) => video.currentTime);
  await page.getByRole('button', { name: 'Play', exact: true }).first().click();
  await page.waitForFunction(() => (document.querySelector('video')?.currentTime ?? 0) > 0.5);

  await page.getByRole('button', { name: 'Pause' }).first().click();
  await page.waitForFunction(() => document.querySelector('video')?.paused);
  expect(await seconds()).toBeGreaterThan(0.5);
  // The controls fade away by themselves, and who then presses only brings them back.
  do await page.getByRole('button', { name: 'Replay' }).first().click();
  while ((await seconds()) > 0);
});

/** Where something has come to rest, and whether the phone's bars leave it free. */
/** The home of a fixed camera on which a game is running. */
async function openGym() {
  // Marks these walkthroughs as seen by user 1001, so that none of them stands in front of the
  // camera's home.
  const walkthroughs = { '1001': { getting_started: true, practice_mode: true, camera_controls: true } };
  const page = await app.open(ANDROID, savedLogin('1001', 'session-of-1001', { walkthroughs }), smallPhone);
  await page.getByText('Larkmoor Gym').click();
  return page;
}

async function placeOf(page: Page, testId: string) {
  const element = await page.getByTestId(testId).elementHandle();
  // Playwright calls an element stable when its box stays the same for two animation frames.
  // Measured earlier, something that slides in would give a place on its way.
  await element?.waitForElementState('stable');
  const box = await element?.boundingBox();
  if (!box) throw new Error(`Nothing shows "${testId}".`);
  const height = page.viewportSize()?.height ?? 0;
  // On a screen 640 high, a box is clear if it begins at 24 or lower and ends at 592 or higher up.
  // Touching a bar's edge is still allowed.
  const isClear = box.y >= STATUS_BAR && box.y + box.height <= height - NAVIGATION_BAR;
  return { top: box.y, isClear };
}

/** Android lets a page scroll only where it lies in the boxes of all that is around it. */
const isInsideParents = (page: Page, testId: string) =>
  page.getByTestId(testId).evaluate(element => {
    // Only the sides are compared, all the way up to the root. One narrower ancestor is enough to
    // fail, even if the direct parent is wide enough.
    const { left, right } = element.getBoundingClientRect();
    let parent = element.parentElement;
    while (parent) {
      const box = parent.getBoundingClientRect();
      if (left < box.left || right > box.right) return false;
      parent = parent.parentElement;
    }
    return true;
  });

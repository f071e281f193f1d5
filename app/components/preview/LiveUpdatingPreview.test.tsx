/*
 * Checks how LiveUpdatingPreview turns one still-picture address into frames that follow each
 * other, on a fake clock with a fixed start. Frame addresses end in the clock's milliseconds, so
 * the tests can predict them and tell frames apart. Load and error events fired on the images play
 * the camera, and a spy on fetch plays the server that is asked for a picture's age. Steps go
 * through showPreview and after, which let pending promises settle before the next check.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { LiveUpdatingPreview, type LiveUpdatingPreviewProps } from './LiveUpdatingPreview';

const sourceUrl = 'https://camera.example/still?quality=50';
const start = Date.parse('2026-05-01T18:00:00Z');
/**
 * Never settles, so only a time limit can end a request that gets it.
 */
const noAnswer = new Promise<never>(() => {});

const fetchPicture = jest.spyOn(globalThis, 'fetch');

beforeEach(() => {
  jest.useFakeTimers({ now: start });
  // Also drops the replies that a test has set, which clearing the calls alone would keep.
  fetchPicture.mockReset();
});

test('a frame stays on show until the next one has loaded over it', async () => {
  const onLoad = jest.fn();
  await showPreview({ onLoad });
  const first = frame('current-url');
  expect(first).toBe(`${sourceUrl}&v=${start}`);
  expect(fetchPicture).not.toHaveBeenCalled();
  expect(isSpinning()).toBe(true);

  // Without this pause the next frame would get the same time in its address as the first.
  await after(300);
  fireEvent(screen.getByTestId('current-url'), 'load');
  expect(onLoad).toHaveBeenCalledTimes(1);
  expect(isSpinning()).toBe(false);
  expect(frame('previous-url')).toBe(first);
  expect(frame('current-url')).toBe(`${sourceUrl}&v=${start + 300}`);
});

test('with an interval the next frame waits for it', async () => {
  const onLoad = jest.fn();
  await showPreview({ onLoad, intervalInMs: 1000 });
  const first = frame('current-url');

  await after(300);
  fireEvent(screen.getByTestId('current-url'), 'load');
  expect(onLoad).toHaveBeenCalledTimes(1);
  // The load at 300 starts the interval, so the next frame is due at 1300. Until then the loaded
  // frame stays the current one and there is no previous one.
  await after(999);
  expect([frame('previous-url'), frame('current-url')]).toEqual([null, first]);
  await after(1);
  expect(frame('previous-url')).toBe(first);
  expect(frame('current-url')).not.toBe(first);
});

test('a camera that fails is asked less and less, until it answers', async () => {
  await showPreview({ sourceUrl });
  await after(300);
  fireEvent(screen.getByTestId('current-url'), 'load');
  // The wait doubles with each failure in a row, from 1000 * 2 ** 0 ms on. The seventh would be 64
  // seconds, but the limit holds it at 32.
  for (const seconds of [1, 2, 4, 8, 16, 32, 32]) {
    fireEvent(screen.getByTestId('current-url'), 'error');
    await expectNextFrameAfter(seconds);
  }

  // A load sets the count of failures back to zero, so the error after it waits one second again.
  await after(300);
  fireEvent(screen.getByTestId('current-url'), 'load');
  fireEvent(screen.getByTestId('current-url'), 'error');
  await expectNextFrameAfter(1);
  expect(frame('previous-url')).not.toBeNull();
});

test('a camera that keeps silent counts as failing, and a late answer still counts', async () => {
  await showPreview({ sourceUrl });
  await after(15_000);
  await expectNextFrameAfter(1);
  await after(15_000);
  await expectNextFrameAfter(2);

  const late = frame('current-url');
  // The third frame has run out of time at 15 seconds, but its back-off of 4 seconds isn't over.
  // It is still the current frame, so its load is accepted.
  await after(16_000);
  fireEvent(screen.getByTestId('current-url'), 'load');
  expect(frame('previous-url')).toBe(late);
});

describe('a preview that needs a picture newer than a calibration', () => {
  const calibratedAt = new Date(start);
  // A picture exactly as old as the calibration counts as old. HTTP dates have whole seconds, and
  // so does the start time, so nothing is lost in the conversion.
  const oldPicture = () => picture({ 'Last-Modified': calibratedAt.toUTCString() });

  test('asks for one at every interval', async () => {
    fetchPicture.mockImplementation(async () => oldPicture());
    await showPreview({ loadIfModifiedAfter: calibratedAt, intervalInMs: 500 });
    await after(1000);
    // One check at once, then one at 500 and one at 1000, each with an address of its own.
    expect(fetchPicture).toHaveBeenCalledTimes(3);
    expect(new Set(fetchPicture.mock.calls.map(([url]) => url)).size).toBe(3);
    expect(frame('current-url')).toBeNull();
    expect(isSpinning()).toBe(true);

    fetchPicture.mockResolvedValue(picture({ 'Last-Modified': new Date(start + 1000).toUTCString() }));
    await after(500);
    expect(frame('current-url')).toBe(`${sourceUrl}&v=${start + 1500}`);
    await after(5000);
    // The fourth check, at 1500, found the newer picture and ended the asking.
    expect(fetchPicture).toHaveBeenCalledTimes(4);
  });

  // Without the header the parsed date is NaN, and no comparison with NaN is true, so the picture
  // doesn't count as old. A 404 doesn't either, whatever its date.
  test.each([
    ['tells no age', picture({})],
    ['has none', picture({ 'Last-Modified': calibratedAt.toUTCString() }, 404)],
  ])('leaves it to the picture when the server %s', async (_case, reply) => {
    fetchPicture.mockResolvedValue(reply);
    await showPreview({ loadIfModifiedAfter: calibratedAt.toISOString() });
    expect(frame('current-url')).not.toBeNull();
  });

  test('loads the picture a little later when the server can’t be reached', async () => {
    fetchPicture.mockRejectedValue(new TypeError('Network request failed'));
    await showPreview({ loadIfModifiedAfter: calibratedAt });
    // The failed check counts as a first failure. After its back-off the frame is requested
    // directly, without a second check, so fetch is called once.
    await expectNextFrameAfter(1);
    expect(fetchPicture).toHaveBeenCalledTimes(1);
  });

  test('doesn’t ask a silent camera again before it gives up', async () => {
    fetchPicture.mockReturnValue(noAnswer);
    await showPreview({ loadIfModifiedAfter: calibratedAt });
    // The interval goes on ticking every second, but a check returns early while a request is
    // pending.
    await after(15_000);
    await expectNextFrameAfter(1);
    expect(fetchPicture).toHaveBeenCalledTimes(1);
  });

  test('asks again after somebody left while the server couldn’t be reached', async () => {
    fetchPicture.mockRejectedValueOnce(new TypeError('Network request failed'));
    const preview = await showPreview({ loadIfModifiedAfter: calibratedAt });
    await preview.change({ isViewActive: false });
    // The back-off timer is cleared while nobody looks, so nothing happens in these five seconds.
    // Coming back without any frame leads to a new check.
    await after(5000);
    expect(fetchPicture).toHaveBeenCalledTimes(1);

    fetchPicture.mockResolvedValue(picture({}));
    await preview.change({ isViewActive: true });
    expect(frame('current-url')).not.toBeNull();
  });

  test('stops asking when it is gone', async () => {
    fetchPicture.mockImplementation(async () => oldPicture());
    await showPreview({ loadIfModifiedAfter: calibratedAt });
    // Unmounting runs the effect's cleanup, which stops the interval and aborts a pending request.
    screen.unmount();
    await after(5000);
    expect(fetchPicture).toHaveBeenCalledTimes(1);
  });
});

test('starts anew when somebody comes back', async () => {
  const onReset = jest.fn();
  const preview = await showPreview({ onReset });
  await after(300);
  fireEvent(screen.getByTestId('current-url'), 'load');
  for (const seconds of [1, 2, 4, 8]) {
    fireEvent(screen.getByTestId('current-url'), 'error');
    await expectNextFrameAfter(seconds);
  }
  const last = frame('current-url');
  // The fifth failure in a row, which would mean a wait of 16 seconds. The one second at the end
  // shows that coming back clears the count.
  fireEvent(screen.getByTestId('current-url'), 'error');

  await preview.change({ isViewActive: false });
  expect([frame('previous-url'), frame('current-url')]).toEqual([null, null]);
  await after(5000);
  expect(onReset).not.toHaveBeenCalled();

  await preview.change({ isViewActive: true });
  expect(onReset).toHaveBeenCalledTimes(1);
  // The last address is loaded again, but the earlier picture is dropped, so the spinner returns
  // instead of a stale view.
  expect([frame('previous-url'), frame('current-url')]).toEqual([null, last]);
  expect(isSpinning()).toBe(true);
  fireEvent(screen.getByTestId('current-url'), 'error');
  await expectNextFrameAfter(1);
});

test('waits for its address, and goes on when the address comes back', async () => {
  const preview = await showPreview({ sourceUrl: '' });
  expect(frame('current-url')).toBeNull();
  expect(isSpinning()).toBe(true);

  await preview.change({ sourceUrl });
  const first = frame('current-url');
  expect(first).toMatch(sourceUrl);

  await preview.change({ sourceUrl: '' });
  await after(300);
  fireEvent(screen.getByTestId('current-url'), 'load');
  // The loaded frame moves to the previous place though no next one can be requested, so the user
  // keeps seeing it.
  expect([frame('previous-url'), frame('current-url')]).toEqual([first, null]);

  await preview.change({ sourceUrl });
  expect([frame('previous-url'), frame('current-url')]).toEqual([first, `${sourceUrl}&v=${start + 300}`]);
});

/**
 * Renders with defaults that the given props override. Changes add up: each call of change builds
 * on the props left by the one before. Waiting 0 ms lets an age check that has its answer already
 * reach the screen.
 */
async function showPreview(given: Partial<LiveUpdatingPreviewProps>) {
  let props = { sourceUrl, isViewActive: true, dimensionsStyle: { width: 400, height: 300 }, ...given };
  render(<LiveUpdatingPreview {...props} />);
  await after(0);
  return {
    async change(changed: Partial<LiveUpdatingPreviewProps>) {
      props = { ...props, ...changed };
      screen.rerender(<LiveUpdatingPreview {...props} />);
      await after(0);
    },
  };
}

/**
 * The async variant lets promise callbacks run between timers, and act applies the state updates
 * they cause before the test goes on.
 */
function after(ms: number) {
  return act(() => jest.advanceTimersByTimeAsync(ms));
}

/**
 * Pins the moment to the millisecond: no change at 1 ms before, a change at the full time. It also
 * works from no frame at all, where the address is null.
 */
async function expectNextFrameAfter(seconds: number) {
  const last = frame('current-url');
  await after(seconds * 1000 - 1);
  expect(frame('current-url')).toBe(last);
  await after(1);
  expect(frame('current-url')).not.toBe(last);
}

function frame(testID: 'current-url' | 'previous-url'): string | null {
  return screen.queryByTestId(testID)?.props.source.uri ?? null;
}

function isSpinning() {
  return screen.queryByTestId('loading-indicator') !== null;
}

function picture(headers: Record<string, string>, status = 200) {
  return new Response(null, { status, headers });
}

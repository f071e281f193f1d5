/*
 * Measures the list of cameras with 200 entries: how long frames take while it scrolls on a slowed
 * processor, and how many components are drawn again by a poll without news. The web build runs
 * against a cloud played inside the page, where playCloud replaces fetch and answers from fixed
 * data. For the second measure, countDrawing poses as React's developer tools. Results are printed
 * rather than judged; the expectations only make sure that something was measured at all.
 */
import { fullySetUp } from '@/simulator/world/setupStatus';
import { exportedApp } from './app';
import { savedLogin } from './savedLogin';

declare global {
  /** How many components were drawn in the list of cameras, and how often a camera was asked how it is. */
  var counts: { drawn: number; polled: number };
}

const SLOWDOWN = 4;
const LONG_FRAME_MS = 50;
const POLLED_EVERY_MS = 4000;

/**
 * The picture is part of the address itself, so the thumbnails need no server.
 */
const DOT =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8BQDwAEhQGAhKmMIQAAAABJRU5ErkJggg==';

/** Indoor, outdoor and portable cameras by turns, all of them well. */
const installations = Array.from({ length: 200 }, (_, index) => ({
  installationId: `installation-${index}`,
  name: `Camera ${index}`,
  deviceId: `device-${index}`,
  schoolId: '501',
  setupStatus: fullySetUp,
  installationModelSummary: { series: [400, 100, 200][index % 3] },
  cameras: [{ cameraId: 'head', position: 0, name: 'Head' }],
  streamThumbnails: [{ streamType: 1, cameraId: 'head', url: DOT }],
  latestStatus: {
    createdAt: new Date().toISOString(),
    basicStatus: 1,
    detailedStatus: { version: '12.13.0', canPingOstrel: true },
  },
}));

/** By the last word of the address. */
const answers: Record<string, object> = {
  'get-installations-for-user': installations,
  'get-teams-for-user-installations': [
    { teamId: '7101', teamName: 'Soccer', sportId: 6, school: { schoolId: '501', shortName: 'Larkmoor' } },
  ],
  'get-teams-for-user': [{ teamId: '7101', userRoles: ['Coach'] }],
  latest: { lastHeartbeat: new Date().toISOString(), isOnline: true },
};

const app = exportedApp('web');
beforeAll(app.start);
afterAll(app.stop);

async function openList(prepare?: () => void) {
  const page = await app.open('', async phone => {
    await savedLogin('1001', 'saved-token')(phone);
    await phone.addInitScript(playCloud, answers);
    // Init scripts run before the app's own, which matters here: React looks for its developer
    // tools while it loads.
    if (prepare) await phone.addInitScript(prepare);
  });
  await page.getByText('Camera 0', { exact: true }).waitFor();
  return page;
}

test('how smoothly an old phone scrolls the list of 200 cameras', async () => {
  const page = await openList();
  const processor = await page.context().newCDPSession(page);
  // Slows the processor only once the list is there, so loading isn't throttled. The second that
  // follows lets the page settle before frames are timed.
  await processor.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.waitForTimeout(1000);

  const frames = await page.evaluate(scrollDown);
  // A list that stands still would look best of all.
  expect((await page.getByText('Camera 0', { exact: true }).boundingBox())?.y).toBeLessThan(-10_000);
  const longFrames = frames.filter(duration => duration > LONG_FRAME_MS).length;
  print('200 cameras scroll, longest frame', `${Math.max(...frames).toFixed(0)} ms`);
  print(`200 cameras scroll, frames over ${LONG_FRAME_MS} ms`, `${longFrames} of ${frames.length}`);
});

test('what is drawn again when a poll brings nothing new', async () => {
  const page = await openList(countDrawing);
  const counts = () => page.evaluate(() => globalThis.counts);
  // Proves that the counting works. If the hook had not taken hold, the count would stay at 0 and
  // the result below would look perfect.
  expect((await counts()).drawn).toBeGreaterThan(100);

  // Starts between two polls. Counted from a poll at 0, the first reading falls at 6 seconds and
  // the second at 14, so the polls at 8 and 12 lie well inside.
  await page.waitForTimeout(POLLED_EVERY_MS * 1.5);
  const before = await counts();
  await page.waitForTimeout(POLLED_EVERY_MS * 2);
  const after = await counts();
  // Without a poll in between, the number of components drawn would say nothing.
  expect(after.polled).toBeGreaterThan(before.polled);
  print('components drawn by a poll without news', `${after.drawn - before.drawn}`);
});

function print(what: string, result: string) {
  process.stdout.write(`${what.padEnd(42)}${result.padStart(12)}\n`);
}

// These run in the page, the first two before the app.

function playCloud(known: typeof answers) {
  globalThis.counts = { drawn: 0, polled: 0 };
  const { fetch } = window;
  window.fetch = async (...asked) => {
    // Fetch takes a string, a URL or a Request. Building a Request turns all of them into one
    // absolute address.
    const { url } = new Request(...asked);
    // The app's own files still come from its server; everything else is answered here and never
    // reaches the network.
    if (url.startsWith(location.origin)) return fetch(...asked);
    const name = url.split('/').at(-1) ?? '';
    if (name === 'latest') globalThis.counts.polled += 1;
    // An address without a prepared answer gets an empty list.
    return Response.json(known[name] ?? []);
  };
}

/** React tells its developer tools after each change which components it has drawn, and so it does here. */
function countDrawing() {
  type Fiber = {
    flags: number;
    memoizedProps: Record<string, unknown> | null;
    alternate: Fiber | null;
    child: Fiber | null;
    sibling: Fiber | null;
  };
  const DRAWN = 1;

  function visit(fiber: Fiber, isInList: boolean) {
    if (isInList && fiber.flags & DRAWN) globalThis.counts.drawn += 1;
    // React keeps two versions of each fiber. If both have the same first child, nothing below was
    // drawn in this change, and the flags there are left over from an earlier one, so counting
    // them would be wrong. On the first drawing there is no other version, and the whole tree is
    // visited.
    if (fiber.alternate?.child === fiber.child) return;
    const isList = fiber.memoizedProps?.['data-testid'] === 'available-installation-list-scroll-view';
    // The list counts only for what lies below it, at any depth; the scroll view itself isn't
    // counted as part of it.
    for (let child = fiber.child; child; child = child.sibling) visit(child, isInList || isList);
  }
  Object.assign(globalThis, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      // React keeps this number as the renderer's id and reports its changes only to a hook that
      // has accepted it.
      inject: () => 1,
      onCommitFiberRoot: (_renderer: number, root: { current: Fiber }) => visit(root.current, false),
      onCommitFiberUnmount() {},
    },
  });
}

/** Faster than anybody reads. Gives how long each frame took. */
async function scrollDown() {
  const POINTS_PER_MS = 2;
  const TAKES_MS = 10_000;
  const list = document.querySelector('[data-testid="available-installation-list-scroll-view"]');
  const nextFrame = () => new Promise<number>(resolve => requestAnimationFrame(resolve));
  const frames: number[] = [];
  const begin = await nextFrame();
  for (let last = begin; last < begin + TAKES_MS; ) {
    // The position follows the time and not the number of frames: 250 ms after the start it is
    // 500. Slow frames therefore make bigger jumps, but the list covers the same distance in the
    // same time.
    if (list) list.scrollTop = (last - begin) * POINTS_PER_MS;
    const now = await nextFrame();
    // The time between two frames, so work that holds up the page shows as one long entry.
    frames.push(now - last);
    last = now;
  }
  return frames;
}

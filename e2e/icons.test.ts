import { type Browser, chromium, type Page } from 'playwright-core';
import type { createIcon } from '@/sylvo/components/icons/createIcon';
import measures from '@/sylvo/drawing/measures.json';

type Drawing = Parameters<typeof createIcon>[0];
type Measure = {
  /** Where it isn't the name under which the icon is published. */
  title?: string;
  box: number;
  size?: string;
  layers: number;
  fills?: string[];
  x: number[];
  y: number[];
};

const TOLERANCE = 0.25;

// The icons as the app publishes them, but as plain drawings that a page paints without the app.
jest.mock('@/sylvo/components/icons/createIcon', () => ({ createIcon: (drawing: Drawing) => drawing }));
const icons = jest.requireActual<Record<string, Drawing>>('@/sylvo/components/icons');
const expected: [string, Measure][] = Object.values(measures).flatMap(family => Object.entries(family));

let browser: Browser;
let page: Page;

beforeAll(async () => {
  browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium' });
  page = await browser.newPage();
});

afterAll(() => browser?.close());

test('every published icon has its measures, and the other way round', () => {
  expect(Object.keys(icons).sort()).toEqual(expected.map(([name]) => name).sort());
});

test.each(expected)('%s is drawn to its measures', async (published, measure) => {
  const icon = icons[published];
  if (!icon) throw new Error('Not published');
  const { name, viewBox = '0 0 32 32', size, layers } = icon;
  const { box, x, y } = measure;

  expect({ title: name, viewBox, size, fills: layers.map(({ fill = 'currentColor' }) => fill) }).toEqual({
    title: measure.title ?? published,
    viewBox: `0 0 ${box} ${box}`,
    size: measure.size,
    fills: measure.fills ?? Array(measure.layers).fill('currentColor'),
  });

  const { crossing, extent } = await page.evaluate(paint, { layers: layers.map(({ d }) => d), box });
  expect(crossing).toEqual([]);
  const isTrue = [...x, ...y].every((edge, index) => Math.abs(edge - (extent[index] ?? 0)) <= TOLERANCE);
  // Says by how much it is off.
  if (!isTrue) expect({ x: extent.slice(0, 2), y: extent.slice(2) }).toEqual({ x, y });
});

/**
 * Runs in the page: paints the layers, with room around the box for what strays out of it, and finds their
 * extent and the outlines that cross, where the even-odd rule would leave a hole that nobody meant.
 */
function paint({ layers, box }: { layers: string[]; box: number }) {
  const PIXELS_PER_UNIT = 10;
  const MARGIN = 2;
  const VISIBLE = 32;
  const SOLID = 128;
  // Outlines that merely touch share the pixels of a hair's breadth.
  const CROSSING_PIXELS = 8;

  const side = (box + 2 * MARGIN) * PIXELS_PER_UNIT;
  const canvas = new OffscreenCanvas(side, side);
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (!context) throw new Error('The browser has no canvas.');
  context.scale(PIXELS_PER_UNIT, PIXELS_PER_UNIT);
  context.translate(MARGIN, MARGIN);

  function opacities(outlines: string, rule: CanvasFillRule) {
    context?.clearRect(-MARGIN, -MARGIN, side, side);
    context?.fill(new Path2D(outlines), rule);
    const colors = context?.getImageData(0, 0, side, side).data ?? [];
    const found = new Uint8Array(side * side);
    for (let index = 0; index < found.length; index += 1) found[index] = colors[index * 4 + 3] ?? 0;
    return found;
  }

  /** How many pixels only the first covers, only the second, and both. */
  function compare(one: Uint8Array, other: Uint8Array) {
    const counts = { none: 0, first: 0, second: 0, both: 0 };
    for (let index = 0; index < one.length; index += 1) {
      const isFirst = (one[index] ?? 0) >= SOLID;
      const isSecond = (other[index] ?? 0) >= SOLID;
      counts[isFirst ? (isSecond ? 'both' : 'first') : isSecond ? 'second' : 'none'] += 1;
    }
    return counts;
  }

  const crossing: string[] = [];
  let [left, right, top, bottom] = [side, 0, side, 0];
  for (const layer of layers) {
    const outlines = layer.split(/(?=M)/).map(text => ({ text, area: opacities(text, 'nonzero') }));
    outlines.forEach(({ text, area }, index) => {
      if (compare(area, opacities(text, 'evenodd')).first > CROSSING_PIXELS) crossing.push(`itself: ${text}`);
      for (const other of outlines.slice(0, index)) {
        const { first, second, both } = compare(area, other.area);
        if (Math.min(first, second, both) > CROSSING_PIXELS) crossing.push(`${other.text} and ${text}`);
      }
    });

    opacities(layer, 'evenodd').forEach((opacity, index) => {
      if (opacity < VISIBLE) return;
      const [x, y] = [index % side, Math.floor(index / side)];
      left = Math.min(left, x);
      right = Math.max(right, x + 1);
      top = Math.min(top, y);
      bottom = Math.max(bottom, y + 1);
    });
  }
  return { crossing, extent: [left, right, top, bottom].map(edge => edge / PIXELS_PER_UNIT - MARGIN) };
}

/*
 * Paints a pitch as one camera head sees it and answers with a PNG. Each pixel is one byte, an
 * index into the palette. Corners are fractions of the picture until they are turned into pixels
 * for drawing. Later paint covers earlier, so grass comes first, then lines, then flags.
 */
import { HttpResponse } from 'msw';
import { pitchSeenBy } from './picture';
import { encodePng } from './png';
import type { CameraHead, Installation } from './world/model';

const WIDTH = 1920;
const HEIGHT = 1440;
const HORIZON = 0.3;

const palette = [0x94b2cc, 0x3e7c42, 0x468a4a, 0xf5f5f0, 0xfa8228];
const colour = { sky: 0, grass: 1, mownGrass: 2, line: 3, flag: 4 };

type Point = { x: number; y: number };

/** The still on which the corners of the pitch are placed, fine enough to be magnified. Flags stand at the corners. */
export async function calibrationPicture({ camera }: Installation, head: CameraHead) {
  const [farLeft, farRight, nearRight, nearLeft] = pitchSeenBy(head, camera);
  // A new array holds zeros, the index of sky, so the rows above the horizon need no painting.
  const pixels = new Uint8Array(WIDTH * HEIGHT);
  // Row 1008 gives 6 / 0.48 = 12.5, floored to an even 12, so it is mown; the bottom row gives an
  // odd 7. The added 0.08 keeps the divisor above zero at the horizon.
  for (let row = Math.round(HEIGHT * HORIZON); row < HEIGHT; row++) {
    // Nearer stripes look broader.
    const isMown = Math.floor(6 / (row / HEIGHT - HORIZON + 0.08)) % 2 === 0;
    pixels.fill(isMown ? colour.mownGrass : colour.grass, row * WIDTH, (row + 1) * WIDTH);
  }

  drawLine(pixels, farLeft, farRight);
  drawLine(pixels, farRight, nearRight);
  drawLine(pixels, nearRight, nearLeft);
  drawLine(pixels, nearLeft, farLeft);
  for (const corner of [farLeft, farRight, nearRight, nearLeft]) {
    if (corner.x > 0 && corner.x < 1) drawFlag(pixels, corner);
  }

  return HttpResponse.arrayBuffer(await encodePng(WIDTH, palette, pixels), {
    headers: { 'Content-Type': 'image/png', 'Cache-Control': 'no-store' },
  });
}

function drawLine(pixels: Uint8Array, from: Point, to: Point) {
  for (let step = 0; step <= WIDTH; step++) {
    const part = step / WIDTH;
    const y = from.y + (to.y - from.y) * part;
    // Thickness grows with y to suggest nearness: 3 pixels halfway down, 6 at the bottom.
    drawBox(pixels, from.x + (to.x - from.x) * part, y, { width: 6 * y, height: 6 * y, paint: colour.line });
  }
}

function drawFlag(pixels: Uint8Array, { x, y }: Point) {
  const height = 130 * y;
  // The height is in pixels and y a fraction, hence the division; the pole then ends at the
  // corner.
  const top = y - height / HEIGHT;
  drawBox(pixels, x, top, { width: 3, height, paint: colour.line });
  drawBox(pixels, x, top, { width: height / 2, height: height / 3, paint: colour.flag });
}

/** The place is given in fractions of the picture, the size in pixels. */
function drawBox(
  pixels: Uint8Array,
  x: number,
  y: number,
  { width, height, paint }: { width: number; height: number; paint: number },
) {
  const left = Math.round(x * WIDTH);
  // The rows lie end to end in one array, so without this limit a box at the right edge would run
  // on into the next row.
  const right = Math.min(WIDTH, Math.round(left + width));
  const top = Math.round(y * HEIGHT);
  for (let row = top; row < Math.min(HEIGHT, top + height); row++) {
    pixels.fill(paint, row * WIDTH + left, row * WIDTH + right);
  }
}

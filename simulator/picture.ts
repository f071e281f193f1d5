import { HttpResponse } from 'msw';
import { encodePng } from './png';
import type { Camera, CameraHead, Installation } from './world/model';

const WIDTH = 480;
const HEIGHT = 360;
const HORIZON = 0.3;
const BALL_CROSSES_IN_MS = 6_000;

const palettes = {
  indoor: [0x70685e, 0xbe8c58, 0xf5f5f0, 0xfa8228],
  outdoor: [0x94b2cc, 0x3e7c42, 0xf5f5f0, 0xfa8228],
};
const colour = { background: 0, ground: 1, line: 2, ball: 3 };

/** Fractions of the picture's width and height. */
type Point = { x: number; y: number };

/** Its corners, from the far left one clockwise. */
type Pitch = [Point, Point, Point, Point];

const wholePitch: Pitch = [
  { x: 0.25, y: 0.35 },
  { x: 0.75, y: 0.35 },
  { x: 0.95, y: 0.85 },
  { x: 0.05, y: 0.85 },
];

/**
 * What one camera head sees right now, or all of them together: a pitch, and a ball that rolls by. As many lamps
 * hang above as the head counts from the left.
 */
export async function pictureOf({ series, camera }: Installation, head?: CameraHead) {
  const [farLeft, farRight, nearRight, nearLeft] = pitchSeenBy(head, camera);
  const ball = { x: (Date.now() / BALL_CROSSES_IN_MS) % 1, y: 0.42 };

  const pixels = new Uint8Array(WIDTH * HEIGHT).fill(colour.ground);
  pixels.fill(colour.background, 0, WIDTH * HEIGHT * HORIZON);
  drawLine(pixels, farLeft, farRight);
  drawLine(pixels, farRight, nearRight);
  drawLine(pixels, nearRight, nearLeft);
  drawLine(pixels, nearLeft, farLeft);
  drawSquare(pixels, ball, 12, colour.ball);
  for (let lamp = 0; head && lamp <= head.position; lamp++) {
    drawSquare(pixels, { x: 0.1 + 0.15 * lamp, y: 0.1 }, 16, colour.line);
  }

  const png = await encodePng(WIDTH, series < 200 ? palettes.indoor : palettes.outdoor, pixels);
  return HttpResponse.arrayBuffer(png, {
    headers: {
      'Content-Type': 'image/png',
      'Cache-Control': 'no-store',
      'Last-Modified': new Date().toUTCString(),
    },
  });
}

/** A corner that the head doesn't see lies at the picture's edge. */
export function pitchSeenBy(head: CameraHead | undefined, { heads }: Camera): Pitch {
  if (!head || heads.length === 1) return wholePitch;
  const { position } = head;
  const seesLeftEnd = position === 0;
  const seesRightEnd = position === heads.length - 1;
  return [
    { x: seesLeftEnd ? 0.45 : 0, y: 0.35 },
    { x: seesRightEnd ? 0.55 : 1, y: 0.35 },
    seesRightEnd ? { x: 0.85, y: 0.5 } : { x: 1, y: 0.9 },
    seesLeftEnd ? { x: 0.15, y: 0.5 } : { x: 0, y: 0.9 },
  ];
}

function drawLine(pixels: Uint8Array, from: Point, to: Point) {
  for (let step = 0; step <= WIDTH; step++) {
    const part = step / WIDTH;
    const point = { x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part };
    drawSquare(pixels, point, 3, colour.line);
  }
}

function drawSquare(pixels: Uint8Array, { x, y }: Point, size: number, paint: number) {
  const left = Math.min(WIDTH - size, Math.round(x * WIDTH));
  const top = Math.min(HEIGHT - size, Math.round(y * HEIGHT));
  for (let row = top; row < top + size; row++) {
    pixels.fill(paint, row * WIDTH + left, row * WIDTH + left + size);
  }
}

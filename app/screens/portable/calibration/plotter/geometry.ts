export type Point = { x: number; y: number };
export type Size = { width: number; height: number };

/** Where the top left corner of the image lies in the viewport, and how many times it is magnified. */
export type ImageView = Point & { zoom: number };

/** Two fingers on the viewport. */
export type Grip = { middle: Point; span: number };

/** How far the pin reaches from its tip. */
export const MarkerBounds = { top: 0, right: 36, bottom: 102, left: 36 };

/** At most so much stays empty between an edge of the image and that of the viewport. */
const WIDEST_MARGIN = 120;

/** The whole image, as large as the viewport allows. */
export function fitImage(image: Size, viewport: Size): Size {
  const scale = Math.min(viewport.width / image.width, viewport.height / image.height);
  return { width: image.width * scale, height: image.height * scale };
}

// The rest also runs on the thread that follows the fingers. There a function has to stand below those it calls.

export function limit(value: number, least: number, most: number): number {
  'worklet';
  return Math.min(Math.max(value, least), most);
}

function limitEdge(edge: number, length: number, room: number): number {
  'worklet';
  const atNearMargin = WIDEST_MARGIN;
  const atFarMargin = room - WIDEST_MARGIN - length;
  return limit(edge, Math.min(atNearMargin, atFarMargin), Math.max(atNearMargin, atFarMargin));
}

/** Keeps the image in the viewport, but for its margins. */
export function limitView({ x, y, zoom }: ImageView, image: Size, viewport: Size): ImageView {
  'worklet';
  return {
    x: limitEdge(x, image.width * zoom, viewport.width),
    y: limitEdge(y, image.height * zoom, viewport.height),
    zoom,
  };
}

/** Brings a point of the image, given in fractions of it, to the middle as far as the margins allow. */
export function centreOn({ x, y }: Point, zoom: number, image: Size, viewport: Size): ImageView {
  'worklet';
  const view = {
    x: viewport.width / 2 - x * image.width * zoom,
    y: viewport.height / 2 - y * image.height * zoom,
    zoom,
  };
  return limitView(view, image, viewport);
}

export function gripOf([one, other]: readonly Point[]): Grip | null {
  'worklet';
  if (!one || !other) return null;
  return {
    middle: { x: (one.x + other.x) / 2, y: (one.y + other.y) / 2 },
    span: Math.hypot(one.x - other.x, one.y - other.y),
  };
}

/** What was between the fingers stays there. */
export function followGrip(view: ImageView, before: Grip, now: Grip, maximumZoom: number): ImageView {
  'worklet';
  const zoom = limit((view.zoom * now.span) / Math.max(before.span, 1), 1, maximumZoom);
  const growth = zoom / view.zoom;
  return {
    x: now.middle.x - (before.middle.x - view.x) * growth,
    y: now.middle.y - (before.middle.y - view.y) * growth,
    zoom,
  };
}

/** Where the pin's tip, given in fractions of the image, lies in the viewport. */
export function placeOfTip(tip: Point, view: ImageView, image: Size): Point {
  'worklet';
  return {
    x: view.x + tip.x * image.width * view.zoom,
    y: view.y + tip.y * image.height * view.zoom,
  };
}

export function isOnPin(touch: Point, placeOfTip: Point): boolean {
  'worklet';
  const x = touch.x - placeOfTip.x;
  const y = touch.y - placeOfTip.y;
  const { top, right, bottom, left } = MarkerBounds;
  return x >= -left && x <= right && y >= -top && y <= bottom;
}

/** The tip moves as far on the screen as the finger does, and never leaves the image. */
export function dragTip(tip: Point, movement: Point, zoom: number, image: Size): Point {
  'worklet';
  return {
    x: limit(tip.x + movement.x / (image.width * zoom), 0, 1),
    y: limit(tip.y + movement.y / (image.height * zoom), 0, 1),
  };
}

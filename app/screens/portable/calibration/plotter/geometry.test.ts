/*
 * Checks the arithmetic of the plotter without rendering anything: fitting, centring, limiting,
 * pinching, dragging, touching the pin and scaling about an anchor. Most tables share one upright
 * viewport and one wide image, so the expected numbers can be worked out by hand.
 */
import { centreOn, dragTip, fitImage, followGrip, gripOf, isOnPin, limitView, placeOfTip } from './geometry';
import { withAnchorPoint } from './withAnchorPoint';

/**
 * The limits expected below all lie 120 inside these edges: 120 and 280 across, 120 and 480 down.
 */
const viewport = { width: 400, height: 600 };
const image = { width: 400, height: 225 };

test.each([
  ['a wide image is as wide as the viewport', { width: 1920, height: 1080 }, { width: 400, height: 225 }],
  ['a high one is as high', { width: 1000, height: 3000 }, { width: 200, height: 600 }],
  ['one of the same proportions fills it', { width: 800, height: 1200 }, viewport],
])('%s', (_behaviour, natural, fitted) => {
  expect(fitImage(natural, viewport)).toEqual(fitted);
});

test.each([
  ['a corner in the middle of the image is shown in the middle', { x: 0.5, y: 0.5 }, { x: 200, y: 300 }],
  ['so is one near its edge, if the margin allows it', { x: 0.16, y: 0.454 }, { x: 200, y: 300 }],
  ['the left edge stays near that of the screen', { x: 0, y: 0.5 }, { x: 120, y: 300 }],
  ['and so do the others', { x: 1, y: 1 }, { x: 280, y: 480 }],
])('%s', (_behaviour, corner, place) => {
  // At zoom 5 the image is 2000 by 1125. The corner at 0.16 lies 320 from its left edge, so a
  // shift of -120 brings it to 200. The corner at 0 would need a shift of 200, but gets 120.
  const { x, y } = placeOfTip(corner, centreOn(corner, 5, image, viewport), image);
  expect([x, y]).toEqual([expect.closeTo(place.x), expect.closeTo(place.y)]);
});

// At zoom 4 the image is 1600 by 900. Its left edge may go no further right than 120, and its
// lower edge no higher than 480, which makes y 480 - 900 = -420.
test.each([
  [
    'an image smaller than the viewport stays inside',
    { x: -300, y: 0, zoom: 1 },
    { x: -120, y: 120, zoom: 1 },
  ],
  [
    'a magnified one leaves no more than a margin',
    { x: 500, y: -900, zoom: 4 },
    { x: 120, y: -420, zoom: 4 },
  ],
  ['one within its limits stays', { x: -50, y: 100, zoom: 2 }, { x: -50, y: 100, zoom: 2 }],
])('%s', (_behaviour, wanted, allowed) => {
  expect(limitView(wanted, image, viewport)).toEqual(allowed);
});

test.each([
  ['wander together', [100, 300], [300, 300], 2],
  ['spread', [50, 200], [350, 400], 3.61],
  ['spread further than the image can grow', [0, 0], [400, 600], 4],
  ['close', [190, 290], [210, 310], 1],
])('what is between two fingers stays there while they %s', (_movement, one, other, zoom) => {
  const toPoint = ([x = 0, y = 0]: number[]) => ({ x, y });
  // The fingers begin 200 apart. Spread to 300 across and 200 down they are about 360.6 apart, and
  // 2 * 360.6 / 200 gives 3.61. The widest pair would give 7.21 and is held at 4, the closest 0.28
  // and is held at 1.
  const before = gripOf([
    { x: 100, y: 200 },
    { x: 300, y: 200 },
  ]);
  const now = gripOf([toPoint(one), toPoint(other)]);
  if (!before || !now) throw new Error('Two fingers');
  const view = { x: -100, y: 50, zoom: 2 };
  // The point under the middle of the fingers, in fractions of the image, which measures 800 by
  // 450 at zoom 2. Here it is 300 / 800 and 150 / 450.
  const between = { x: (before.middle.x - view.x) / 800, y: (before.middle.y - view.y) / 450 };

  const next = followGrip(view, before, now, 4);
  expect(next.zoom).toBeCloseTo(zoom, 2);
  const { x, y } = placeOfTip(between, next, image);
  expect([x, y]).toEqual([expect.closeTo(now.middle.x), expect.closeTo(now.middle.y)]);
});

test('the tip follows the finger at any zoom, up to the edge of the image', () => {
  // A movement is divided by the magnified size: 40 / 800 adds 0.05, and -45 / 450 takes away 0.1.
  expect(dragTip({ x: 0.5, y: 0.5 }, { x: 40, y: -45 }, 2, image)).toEqual({ x: 0.55, y: 0.4 });
  expect(dragTip({ x: 0.5, y: 0.5 }, { x: 900, y: -900 }, 2, image)).toEqual({ x: 1, y: 0 });
});

test('the pin is held by its whole length, and not by what is above its tip', () => {
  // The tip is at 300 and the pin hangs 102 below it, so 101 still hits while 110 and -5 miss.
  const touches = [0, 66, 101, -5, 110].map(y => isOnPin({ x: 210, y: 300 + y }, { x: 200, y: 300 }));
  expect(touches).toEqual([true, true, true, false, false]);
});

const scale = { scale: 0.2 };
test.each([
  ['the centre changes nothing', { x: 0.5, y: 0.5 }, [scale]],
  ['the middle of the top edge', { x: 0.5, y: 0 }, [{ translateY: -51 }, scale, { translateY: 51 }]],
  [
    'a corner',
    { x: 1, y: 0 },
    [{ translateY: -51 }, { translateX: 36 }, scale, { translateX: -36 }, { translateY: 51 }],
  ],
])('a transform acts about an anchor: %s', (_anchor, anchor, transform) => {
  // Half of 72 by 102 is 36 by 51, the way from the centre to the corner. The list acts from its
  // end: the anchor is moved to the centre, scaled there and moved back. The exact comparison also
  // shows that an axis without an offset gets no translation.
  expect(withAnchorPoint({ transform: [scale] }, anchor, { width: 72, height: 102 })).toEqual({ transform });
});

/*
 * Draws sports balls as an outline with seams. Seams may run past the ball, since `overlap` clips
 * them to a shape slightly smaller than its outline. Long balls are drawn lying, then raised by 45
 * degrees and shifted or fitted into place. Some balls derive from others: the softball is the
 * baseball turned by 90, the netball the volleyball turned by 60 with one more seam, so a change
 * to one alters both.
 */
import {
  arc,
  area,
  curve,
  cut,
  disc,
  edge,
  ellipse,
  fit,
  flip,
  join,
  line,
  mirror,
  move,
  onCircle,
  overlap,
  polygon,
  rectangle,
  ring,
  turn,
  wave,
} from './shapes.mjs';

// Round balls: a frame, and seams that run from ring to ring

const frame = ring(16, 16, 13, 11.375);
/**
 * The clip radius of 12.2 lies between the frame's 11.375 and 13, so seams end inside the ring:
 * they touch it without showing beyond it.
 */
const framed = (...seams) => join(frame, overlap(join(seams), disc(16, 16, 12.2)));

/**
 * Each stitch is a V with its tip on the seam at radius 11. For 229 it goes from 218 at radius 9
 * to the tip and back to 221 at radius 13.
 */
const stitches = [197, 213, 229, 245, 261].map(angle =>
  line([onCircle(27, 5, 9, angle - 11), onCircle(27, 5, 11, angle), onCircle(27, 5, 13, angle - 8)], 1),
);
const stitchedSeam = join(line(arc(27, 5, 11, 165, 285), 1), stitches);
const baseball = framed(stitchedSeam, turn(stitchedSeam, 180));

const basketball = framed(
  line('M17 2C21.4 8 21.4 24 17 30', 1.1),
  line('M2 18C9 14.4 23 13.6 30 17.4', 1.1),
  line('M4 8.4C9 8.6 11.6 11.6 16.6 11.2C21.4 10.8 22.6 7.4 27.6 6.6', 1.1),
  line('M4 25C8 24.6 11.6 20.4 17.4 20.2C22 20 24.4 22.6 28.6 22.8', 1.1),
);

/** Three groups of parallel panels that meet at a point: each arm from there is a part of a circle. */
function panels(x, y, width = 3.9) {
  const bend = 14;
  // Each centre is 14 away from x, y, so the three circles all pass through the meeting point,
  // where each arc starts.
  const arms = [20, 140, 260].map(angle => ({ angle, centre: onCircle(x, y, bend, angle + 90) }));
  return arms.map(({ angle, centre }, index) => {
    const next = arms[(index + 1) % 3].centre;
    const sector = cut(disc(...centre, bend), disc(...next, bend));
    // Rings around the next arm's centre keep an even distance from that arm. With a width of 3.9
    // the first spans 17.4 to 18.4; the sector keeps the part between two arms.
    const parallels = [width, 2 * width].map(gap => ring(...next, bend + gap + 0.5, bend + gap - 0.5));
    return [line(arc(...centre, bend, angle - 90, angle), 1), parallels.map(seam => overlap(sector, seam))];
  });
}
const volleyball = framed(panels(16.8, 15.8, 3.35));

const sliver = curve([onCircle(16, 16, 9.7, 100), onCircle(16, 16, 10, 117), onCircle(16, 16, 12.2, 140)]);
const netball = join(turn(volleyball, 60), overlap(line(sliver, 1), disc(16, 16, 12.2)));

/** An open pentagon in the middle; solid ones lie against three of its sides. */
function soccerPanels() {
  const at = (radius, angle) => onCircle(16, 16, radius, angle);
  const middle = [315, 27, 99, 171, 243].map(angle => at(5.2, angle));
  // These angles lie halfway between corners of the middle pentagon: 351 between 315 and 27. The
  // inner corners, 36 to either side, thus point the same way as the pentagon's.
  const solids = [351, 135, 279].map(angle =>
    polygon([
      at(5.7, angle - 36),
      at(5.7, angle + 36),
      at(9, angle + 27),
      at(10.1, angle),
      at(9, angle - 27),
    ]),
  );
  const seams = [
    [at(8, 16), at(13, 26)],
    [at(8, 110), at(13, 100)],
    [at(8, 160), at(13, 170)],
    [at(8, 254), at(13, 244)],
  ];
  return [line(area(middle), 1), solids, seams.map(seam => line(seam, 1))];
}

// A ball in the water

const waterline = wave(-1.6, 21.8, 1.8, 4.4, 8);
/**
 * The area reaches beyond the drawing at the sides and below, so cutting it from the panels leaves
 * the wave as their lower limit.
 */
const water = area(`${waterline}L34 40L-2 40Z`);
const waterPoloBall = join(
  ring(16, 16.45, 12.5, 10.9),
  overlap(cut(join(panels(16.6, 15.6)), water), disc(16, 16.45, 11.6)),
  overlap(line(waterline, 1.5), rectangle(3, 0, 26, 32)),
);

// Long balls, drawn lying and then raised to the upper right

const raise = shape => turn(shape, -45);
const oval = (halfLength, halfWidth) => ellipse(16, 16, halfLength, halfWidth);
const lowerSeam = line('M0 16C6 21.6 26 21.6 32 16', 1.1);
const lace = join(
  line('M9.6 13L22.4 13', 1.1),
  [10.5, 12.6, 14.7, 16.8, 18.9, 21].map(x => rectangle(x - 0.25, 11.2, 1, 3.6)),
);

const ovalBall = join(edge(oval(14.8, 9.7), 1.5), overlap(lowerSeam, oval(14, 9)));
const australianFootball = move(raise(join(ovalBall, lace)), -0.5, 0.5);

const patch = (halfLength, halfWidth) => ellipse(16, 11.8, halfLength, halfWidth);
const upperSeam = cut(overlap(flip(lowerSeam), oval(14, 9)), patch(3.5, 1.5));
const rugbyBall = move(raise(join(ovalBall, upperSeam, edge(patch(4, 2), 1.1))), -0.5, -0.5);

/** An oval with pointed ends. */
function lens(halfLength, halfWidth) {
  // One quarter is drawn around 0, 0 because both reflections use that axis; the whole is moved to
  // 16, 16 afterwards.
  const quarter = area(`M${-halfLength} 0C${7 - halfLength} -6.2 -9 ${-halfWidth} 0 ${-halfWidth}L0 0Z`);
  const upperHalf = join(quarter, mirror(quarter, 0));
  return move(join(upperHalf, flip(upperHalf, 0)), 16, 16);
}
const bands = join(line('M5.4 6C7.4 12 7.4 20 5.4 26', 2.8), line('M26.6 6C24.8 12 24.8 20 26.6 26', 1.5));
const footballSeam = overlap(lowerSeam, rectangle(6.5, 0, 19, 32));
const football = join(edge(lens(17.5, 8.9), 1.5), overlap(join(footballSeam, bands), lens(16.4, 8.2)), lace);

export const balls = {
  IconAustralianFootball: australianFootball,
  IconBaseball: baseball,
  IconBasketball: basketball,
  IconFootball: fit(raise(football), [3, 28], [4, 28.75]),
  IconNetball: netball,
  IconRugby: rugbyBall,
  IconSoccer: framed(soccerPanels()),
  IconSoftball: turn(baseball, 90),
  IconVolleyball: volleyball,
  IconWaterPolo: waterPoloBall,
};

// The two outlines beside a line, from which `line` in shapes.mjs makes an area.
import paper from 'paper/dist/paper-core.js';

/** A curve is followed in pieces that turn no further than this: the width then stays true to 0.01. */
const PIECE_DEGREES = 40;
const PIECES_OF_TAPERING = 4;
const CORNER_DEGREES = 1;

/** The outlines half a width to the right and to the left of the path, both running its way. */
export function sidesOf(path, width, corners) {
  const pieces = piecesOf(path, width);
  return [1, -1].map(side => {
    const outline = new paper.Path();
    const joints = pieces.map((piece, index) => {
      const isLast = index === pieces.length - 1;
      return isLast && !path.closed ? undefined : jointBetween(piece, pieces[isLast ? 0 : index + 1], side);
    });
    outline.moveTo(joints.at(-1)?.inner ?? beside(pieces[0].start, side).point);
    pieces.forEach((piece, index) => {
      follow(outline, piece, side, joints[index]?.inner);
      turnCorner(outline, joints[index], corners);
    });
    outline.closed = path.closed;
    return outline;
  });
}

/** Leads from the end of `band` to the point where the other side begins. */
export function addEnd(band, { point }, ends) {
  const from = band.lastSegment.point;
  if (ends !== 'round' || from.isClose(point, 1e-6)) return;
  const across = point.subtract(from).divide(2);
  band.arcTo(from.add(across).add(across.rotate(90)), point);
}

function piecesOf(path, width) {
  const widths = [width].flat();
  const widthAt = offset => interpolate(widths, offset / path.length);
  let passed = 0;
  return path.curves
    .filter(curve => curve.length > 1e-6)
    .flatMap(curve => {
      const count = pieceCount(curve, widths.length > 1);
      const pieces = Array.from({ length: count }, (_, index) => {
        const [from, to] = [index / count, (index + 1) / count];
        const ends = [from, to].map(time => {
          const offset = passed + curve.getPartLength(0, time);
          const slope = (widthAt(offset + 0.01) - widthAt(offset - 0.01)) / 0.02;
          return {
            point: curve.getPointAtTime(time),
            tangent: curve.getTangentAtTime(time),
            half: widthAt(offset) / 2,
            slope: slope / 2,
          };
        });
        return { start: ends[0], end: ends[1], isStraight: curve.isStraight() && widths.length === 1 };
      });
      passed += curve.length;
      return pieces;
    });
}

function pieceCount(curve, isTapering) {
  const times = Array.from({ length: 9 }, (_, index) => index / 8);
  const tangents = times.map(time => curve.getTangentAtTime(time));
  const turned = tangents
    .slice(1)
    .reduce((sum, tangent, index) => sum + angleBetween(tangents[index], tangent), 0);
  return Math.max(isTapering ? PIECES_OF_TAPERING : 1, Math.ceil(turned / PIECE_DEGREES));
}

/** A value between evenly spread ones, on a smooth curve through them. */
function interpolate(values, share) {
  if (values.length === 1) return values[0];
  const at = Math.min(Math.max(share, 0), 1) * (values.length - 1);
  const index = Math.min(Math.floor(at), values.length - 2);
  const [from, to] = [values[index], values[index + 1]];
  const before = values[index - 1] ?? 2 * from - to;
  const after = values[index + 2] ?? 2 * to - from;
  const t = at - index;
  const bend = (to - before) / 2;
  const endBend = (after - from) / 2;
  return Math.max(
    0,
    from * (2 * t ** 3 - 3 * t ** 2 + 1) +
      bend * (t ** 3 - 2 * t ** 2 + t) +
      to * (3 * t ** 2 - 2 * t ** 3) +
      endBend * (t ** 3 - t ** 2),
  );
}

function follow(outline, piece, side, end = beside(piece.end, side).point) {
  if (piece.isStraight) {
    lineTo(outline, end);
    return;
  }
  const from = beside(piece.start, side);
  const to = beside(piece.end, side);
  const chord = to.point.getDistance(from.point);
  const turned = (angleBetween(from.direction, to.direction) * Math.PI) / 180;
  const reach = turned > 1e-3 ? ((2 / 3) * Math.tan(turned / 4) * chord) / Math.sin(turned / 2) : chord / 3;
  outline.cubicCurveTo(
    from.point.add(from.direction.multiply(reach)),
    to.point.subtract(to.direction.multiply(reach)),
    to.point,
  );
}

function turnCorner(outline, joint, corners) {
  if (!joint || joint.inner) return;
  if (joint.isFold) lineTo(outline, joint.pivot);
  else if (corners === 'round') outline.arcTo(joint.crown, joint.next);
  else lineTo(outline, joint.tip);
  lineTo(outline, joint.next);
}

function lineTo(outline, point) {
  if (!outline.lastSegment.point.isClose(point, 1e-6)) outline.lineTo(point);
}

function beside({ point, tangent, half, slope }, side) {
  const normal = tangent.rotate(90 * side);
  return {
    point: point.add(normal.multiply(half)),
    direction: tangent.add(normal.multiply(slope)).normalize(),
  };
}

/** What happens on one side of the line where two of its pieces meet at an angle. */
function jointBetween(before, after, side) {
  const into = before.end.tangent;
  const out = after.start.tangent;
  const turned = into.getDirectedAngle(out);
  if (Math.abs(turned) < CORNER_DEGREES) return undefined;

  const { point: pivot, half } = after.start;
  const outwards = into.subtract(out).normalize();
  const tip = outwards.multiply(half / Math.cos((turned * Math.PI) / 360));
  const isInside = Math.sign(turned) === side;
  // Two straight sides simply meet. A curved one runs on to the line's own corner, and the fold that this
  // leaves lies inside the line.
  if (isInside && before.isStraight && after.isStraight) return { inner: pivot.subtract(tip) };
  return {
    isFold: isInside,
    pivot,
    tip: pivot.add(tip),
    crown: pivot.add(outwards.multiply(half)),
    next: beside(after.start, side).point,
  };
}

function angleBetween(one, other) {
  return Math.abs(one.getDirectedAngle(other));
}

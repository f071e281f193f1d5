import paper from 'paper/dist/paper-core.js';

/** Where an outline turns by more than this, it has a corner. */
const CORNER_DEGREES = 8;

/** The path with its corners replaced by arcs; `radiusAt` gets a corner's index and how far it turns. */
export function rounded(path, radiusAt) {
  const { curves } = path;
  const corners = curves.map((after, index) => {
    const before = curves.at(index - 1);
    const into = before.getTangentAtTime(1);
    const out = after.getTangentAtTime(0);
    const turned = into.getDirectedAngle(out);
    const isCorner = Math.abs(turned) > CORNER_DEGREES;
    const radius = isCorner ? radiusAt(index, turned) : 0;
    const half = Math.tan((Math.abs(turned) * Math.PI) / 360);
    // Two roundings share a side that is too short for both.
    const reach = radius ? Math.min(radius * half, before.length * 0.499, after.length * 0.499) : 0;
    const handle = reach ? (4 / 3) * Math.tan((Math.abs(turned) * Math.PI) / 720) * (reach / half) : 0;
    return { into, out, reach, handle };
  });

  const segments = [];
  curves.forEach((whole, index) => {
    const start = corners[index];
    const end = corners[(index + 1) % corners.length];
    const from = start.reach ? whole.getTimeAt(start.reach) : 0;
    const to = end.reach ? whole.getTimeAt(whole.length - end.reach) : 1;
    const part = whole.getPart(from, to);
    const isStraight = whole.isStraight();
    const out = isStraight ? new paper.Point(0, 0) : part.handle1;
    const into = isStraight ? new paper.Point(0, 0) : part.handle2;
    if (start.reach || segments.length === 0) {
      segments.push(new paper.Segment(part.point1, start.out.multiply(-start.handle), out));
    } else {
      segments.at(-1).handleOut = out;
    }
    segments.push(new paper.Segment(part.point2, into, end.into.multiply(end.handle)));
  });
  // The last point is the first one again, unless the first corner has an arc.
  if (corners[0].reach === 0) segments[0].handleIn = segments.pop().handleIn;
  return new paper.Path({ segments, closed: true });
}

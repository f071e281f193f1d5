// Shapes from which the icons are drawn. A shape is an area; every function gives a new shape and leaves
// those that it is given as they were.
// Coordinates are in units of the icon's box, y growing downwards. Points are written as in SVG, '4,6 28,6',
// or as a list of [x, y]. Angles are in degrees, clockwise, 0 being 12 o'clock.
import paper from 'paper/dist/paper-core.js';
import { rounded } from './corners.mjs';
import { addEnd, sidesOf } from './sides.mjs';

paper.setup(new paper.Size(32, 32));
paper.settings.insertItems = false;

const CENTRE = 16;
const TOO_SMALL = 0.01;

// Areas

export function rectangle(x, y, width, height, radius = 0) {
  return polygon(
    [
      [x, y],
      [x + width, y],
      [x + width, y + height],
      [x, y + height],
    ],
    radius,
  );
}

export function disc(x, y, radius) {
  return new paper.Path.Circle([x, y], radius);
}

export function ellipse(x, y, radiusX, radiusY, angle = 0) {
  return turn(new paper.Path.Ellipse({ center: [x, y], radius: [radiusX, radiusY] }), angle, x, y);
}

export function ring(x, y, outerRadius, innerRadius) {
  return cut(disc(x, y, outerRadius), disc(x, y, innerRadius));
}

/** A polygon with rounded corners. A point with a third number has a radius of its own. */
export function polygon(points, radius = 0) {
  const corners = pointsOf(points);
  const path = new paper.Path({ segments: corners.map(([x, y]) => [x, y]), closed: true });
  return rounded(path, index => corners[index][2] ?? radius);
}

/** The area inside a line, which is given as for `line`. */
export function area(outline) {
  const path = pathOf(outline);
  path.closed = true;
  return path;
}

/** An arrow that points right: its shaft begins at `left`, and its tip lies at `right`. */
export function arrow([left, right], y, shaftWidth, [headLength, headWidth], radius = 0) {
  const neck = right - headLength;
  const upperHalf = [
    [left, y - shaftWidth / 2],
    [neck, y - shaftWidth / 2, 0],
    [neck, y - headWidth / 2],
  ];
  const lowerHalf = upperHalf.map(([x, top, ...own]) => [x, 2 * y - top, ...own]).reverse();
  return polygon([...upperHalf, [right, y], ...lowerHalf], radius);
}

/** A star with five tips, one of them pointing up. */
export function star(x, y, outerRadius, innerRadius, cornerRadius = 0) {
  const corners = Array.from({ length: 10 }, (_, index) =>
    onCircle(x, y, index % 2 ? innerRadius : outerRadius, index * 36),
  );
  return polygon(corners, cornerRadius);
}

// Lines, which `line` turns into areas

/** A smooth line through the points. */
export function curve(points, { closed = false } = {}) {
  const path = new paper.Path({ segments: pointsOf(points), closed });
  path.smooth({ type: 'continuous' });
  return path;
}

/** A part of a circle, clockwise if `to` is larger than `from`. */
export function arc(x, y, radius, from, to) {
  const pieces = Math.ceil(Math.abs(to - from) / 90);
  const step = (to - from) / pieces;
  const handle = (4 / 3) * Math.tan((step * Math.PI) / 720) * radius;
  const segments = Array.from({ length: pieces + 1 }, (_, index) => {
    const angle = from + index * step;
    const forwards = new paper.Point(onCircle(0, 0, handle, angle + 90));
    return new paper.Segment(onCircle(x, y, radius, angle), forwards.multiply(-1), forwards);
  });
  return new paper.Path({ segments });
}

/** SVG path text of a wavy line: from a crest at x, y through troughs and crests `length` apart. */
export function wave(x, y, height, length, count) {
  const steps = Array.from({ length: count }, (_, index) => {
    const [from, to] = index % 2 ? [y + height, y] : [y, y + height];
    const start = x + index * length;
    return `C${start + length * 0.36} ${from} ${start + length * 0.64} ${to} ${start + length} ${to}`;
  });
  return `M${x} ${y}${steps.join('')}`;
}

export function onCircle(x, y, radius, angle) {
  const radians = (angle * Math.PI) / 180;
  return [x + radius * Math.sin(radians), y - radius * Math.cos(radians)];
}

/**
 * The area of a line of some width. The line is given by points, SVG path text, or what `curve` and `arc`
 * give. Several widths are spread evenly along it. Ends are 'flat' or 'round', corners 'sharp' or 'round'.
 */
export function line(spine, width, { ends = 'flat', corners = 'sharp' } = {}) {
  const path = pathOf(spine);
  const [right, left] = sidesOf(path, width, corners);
  if (path.closed) {
    const loops = [right, left].flatMap(outline => loopsClearOf(path, outline, width / 2));
    const [outermost, ...openings] = loops.sort((one, other) => sizeOf(other) - sizeOf(one));
    return cut(outermost, openings);
  }
  left.reverse();
  const band = new paper.Path({ segments: right.segments });
  addEnd(band, left.firstSegment, ends);
  band.join(left);
  addEnd(band, right.firstSegment, ends);
  band.closed = true;
  return band.unite();
}

// Areas from areas

/** One area from several; where they overlap, no outline is left. */
export function join(...shapes) {
  return shapes.flat(Infinity).reduce((whole, shape) => whole.unite(shape));
}

export function cut(shape, ...holes) {
  return holes.flat(Infinity).reduce((rest, hole) => rest.subtract(hole), shape);
}

/** What two areas share. */
export function overlap(shape, other) {
  return shape.intersect(other);
}

/** The area with its openings filled. */
export function solid(shape) {
  return join(pathsOf(shape));
}

/** The parts of an area to the left and to the right of a straight line, as seen on the way along it. */
export function split(shape, points) {
  const [from, to] = pointsOf(points).map(point => new paper.Point(point));
  const along = to.subtract(from).normalize(100);
  const left = along.rotate(-90);
  const [start, end] = [from.subtract(along), to.add(along)];
  const leftSide = new paper.Path({ segments: [start, end, end.add(left), start.add(left)], closed: true });
  return [overlap(shape, leftSide), cut(shape, leftSide)];
}

/** Only the edge of an area, as wide as given: an outline drawing of it that is no larger than itself. */
export function edge(shape, width) {
  return overlap(shape, join(pathsOf(shape).map(path => line(path, width * 2))));
}

/** The area and some room around it: what is cut from a neighbour that shall stay clear of it. */
export function grow(shape, room) {
  return join(
    shape,
    pathsOf(shape).map(path => line(path, room * 2, { corners: 'round' })),
  );
}

export function move(shape, right, down) {
  return changed(shape, copy => copy.translate([right, down]));
}

export function turn(shape, angle, x = CENTRE, y = CENTRE) {
  return changed(shape, copy => copy.rotate(angle, [x, y]));
}

export function scale(shape, factor, x = CENTRE, y = CENTRE) {
  return changed(shape, copy => copy.scale(factor, [x, y]));
}

/** Left becomes right. */
export function mirror(shape, x = CENTRE) {
  return changed(shape, copy => copy.scale(-1, 1, [x, 0]));
}

/** Top becomes bottom. */
export function flip(shape, y = CENTRE) {
  return changed(shape, copy => copy.scale(1, -1, [0, y]));
}

/** Stretches the area into an extent: the last touch for a drawing that is a few tenths off. */
export function fit(shape, [left, right], [top, bottom]) {
  return changed(shape, copy => {
    copy.fitBounds(new paper.Rectangle([0, 0], [right - left, bottom - top]));
    const { width, height } = copy.bounds;
    copy.scale((right - left) / width, (bottom - top) / height);
    copy.translate([left - copy.bounds.left, top - copy.bounds.top]);
  });
}

/** Rounds the corners that stand out by `outer`, and those that reach in by `inner`. */
export function soften(shape, outer, inner = 0) {
  const copy = changed(shape, whole => whole.reorient(true, true));
  const paths = pathsOf(copy).map(path => rounded(path, (_index, turned) => (turned > 0 ? outer : inner)));
  return new paper.CompoundPath({ children: paths });
}

// How it is done

function changed(shape, change) {
  const copy = shape.clone({ insert: false });
  change(copy);
  return copy;
}

function pathsOf(shape) {
  // Copies, because a path that still belongs to a compound one makes its neighbours part of every operation.
  const children = shape instanceof paper.CompoundPath ? shape.children : [shape];
  return children.map(path => path.clone({ insert: false }));
}

function pointsOf(points) {
  if (typeof points !== 'string') return points;
  return points.split(/\s+/).map(point => point.split(',').map(Number));
}

function pathOf(spine) {
  if (spine instanceof paper.Path) return spine.clone({ insert: false });
  const isPathText = typeof spine === 'string' && spine.startsWith('M');
  return isPathText ? new paper.Path(spine) : new paper.Path({ segments: pointsOf(spine) });
}

const sizeOf = path => Math.abs(path.area);

/** An outline crosses itself where a line bends more than its width allows; those loops lie within the line. */
function loopsClearOf(path, outline, distance) {
  const isClear = ({ point }) => path.getNearestPoint(point).getDistance(point) > distance - 0.02;
  return pathsOf(outline.resolveCrossings()).filter(
    loop => sizeOf(loop) > TOO_SMALL && loop.segments.every(isClear),
  );
}

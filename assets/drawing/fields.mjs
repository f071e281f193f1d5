// Fields of play as a camera at the halfway line sees them.
//
// A field is given by its middle `x`, the heights `near` and `far` of its two side lines, and their lengths. Points on
// it are pairs: along the field, -1 being its left end and 1 its right one, and across it, 0 being the near side line
// and 1 the far one.
import { colours } from './colours.mjs';
import { area, disc, ellipse, line, rectangle } from './svg.mjs';

const { grass, ink, lawn, orange, plank, slate, steel, timber, turf, white, wood } = colours;

/** How far the ground goes on behind the lines. */
const MARGIN = 0.1;

export function pitch(frame) {
  const view = perspective(frame);
  const lines = [
    view.path(...corners([-1, 1], [0, 1])),
    view.path([0, 0], [0, 1]),
    view.arc([0, 0.5], [0.174, 0.135]),
    ...[-1, 1].flatMap(end => [
      view.path([end, 0.2], [end * 0.686, 0.2], [end * 0.686, 0.8], [end, 0.8]),
      view.path([end, 0.365], [end * 0.895, 0.365], [end * 0.895, 0.635], [end, 0.635]),
    ]),
  ];
  const drawing = [
    board(view, frame, { light: grass, dark: lawn, side: turf, stripes: 11 }),
    line(lines.join(''), frame.lineWidth ?? 1.6, white),
    ...[-1, 1].map(end => goal(view, end, frame.nearWidth * 0.034)),
  ];
  return { ...view, drawing: drawing.join('') };
}

export function court(frame) {
  const view = perspective(frame);
  const keys = [-1, 1].map(end => view.path(...corners([end, end * 0.595], [0.34, 0.66])));
  const lines = [
    view.path(...corners([-1, 1], [0, 1])),
    view.path([0, 0], [0, 1]),
    view.arc([0, 0.5], [0.126, 0.118]),
    ...keys,
    view.arc([-0.595, 0.5], [0.126, 0.118], [-90, 90]),
    view.arc([0.595, 0.5], [0.126, 0.118], [90, 270]),
    // The lines from which a basket counts three
    ...[-1, 1].flatMap(end => [
      view.arc([end * 0.89, 0.5], [end * -0.472, 0.443], [-78, 78]),
      ...[0.067, 0.933].map(v => view.path([end, v], [end * 0.79, v])),
    ]),
  ];
  const drawing = [
    board(view, frame, { light: wood, dark: plank, side: timber, stripes: 15 }),
    area(keys.join(''), `${orange}8c`),
    line(lines.join(''), frame.lineWidth ?? 1.6, white),
    ...[-1, 1].map(end => basket(view, end, frame.nearWidth / 300)),
  ];
  return { ...view, drawing: drawing.join('') };
}

/** Players from afar, each given by place and shirt. Those in front hide those behind them. */
export function players({ at }, size, all) {
  return all
    .toSorted(([, one], [, other]) => other - one)
    .map(([u, v, shirt]) => player(...at(u, v), size, shirt))
    .join('');
}

function player(x, y, size, shirt) {
  const leg = left => rectangle(x + left * size, y - size * 0.44, size * 0.12, size * 0.44, size * 0.06, ink);
  return [
    ellipse(x, y, size * 0.34, size * 0.1, `${ink}2e`),
    leg(-0.15),
    leg(0.03),
    rectangle(x - size * 0.2, y - size * 0.82, size * 0.4, size * 0.48, size * 0.15, shirt),
    disc(x, y - size * 0.96, size * 0.15, colours.skin),
  ].join('');
}

function perspective({ x, near, far, nearWidth, farWidth }) {
  const ratio = farWidth / nearWidth;
  const horizon = (far - ratio * near) / (1 - ratio);
  const at = (u, v) => {
    const scale = 1 / (1 + (1 / ratio - 1) * v);
    return [round(x + (u * nearWidth * scale) / 2), round(horizon + (near - horizon) * scale)];
  };
  const path = (...points) => `M${points.map(([u, v]) => at(u, v).join(' ')).join('L')}`;
  const arc = ([u, v], [radiusU, radiusV], [from, to] = [0, 360]) => {
    const steps = Math.ceil((to - from) / 6);
    const points = Array.from({ length: steps + 1 }, (_, step) => {
      const angle = ((from + ((to - from) * step) / steps) * Math.PI) / 180;
      return [u + radiusU * Math.cos(angle), v + radiusV * Math.sin(angle)];
    });
    return path(...points);
  };
  return { at, path, arc };
}

const round = value => Math.round(value * 10) / 10;

const corners = ([left, right], [near, far]) => [
  [left, near],
  [right, near],
  [right, far],
  [left, far],
  [left, near],
];

/** The ground in stripes. A little thickness lets it stand free on white. */
function board(view, { thickness = 7 }, { light, dark, side, stripes }) {
  const across = [-MARGIN, 1 + MARGIN * 0.9];
  const outline = view.path(...corners([-1 - MARGIN, 1 + MARGIN], across));
  const stripeWidth = (2 + 2 * MARGIN) / stripes;
  const darkStripes = Array.from({ length: Math.floor(stripes / 2) }, (_, index) => {
    const left = -1 - MARGIN + (2 * index + 1) * stripeWidth;
    return view.path(...corners([left, left + stripeWidth], across));
  });
  const roundedBoard = fill => area(outline, fill) + line(`${outline}Z`, 8, fill);
  return [
    thickness > 0 ? `<g transform="translate(0 ${thickness})">${roundedBoard(side)}</g>` : '',
    roundedBoard(light),
    area(darkStripes.join(''), dark),
  ].join('');
}

function goal({ at }, end, height) {
  const [near, far] = [at(end, 0.38), at(end, 0.62)];
  const above = ([x, y]) => `${x} ${round(y - height)}`;
  const frame = `M${near.join(' ')}L${above(near)}L${above(far)}L${far.join(' ')}`;
  return area(frame, `${white}73`) + line(frame, 1.8, white);
}

function basket({ at }, end, unit) {
  const [x, y] = at(end * 1.04, 0.5);
  const top = y - 40 * unit;
  const backboard = x - end * 8 * unit;
  const upright = `M${backboard} ${top - 8 * unit}V${top + 8 * unit}`;
  return [
    line(`M${x} ${y}V${top + 8 * unit}L${backboard} ${top + 4 * unit}`, 3 * unit, slate),
    line(upright, 3.4 * unit, white),
    line(upright, 1.4 * unit, steel),
    line(`M${backboard - end * 2 * unit} ${top + 5 * unit}h${-end * 9 * unit}`, 2 * unit, colours.critical),
  ].join('');
}

// The strokes of every picture, as SVG text. `place` puts a drawing made around its own origin somewhere.
import { textOf } from '../../sylvo/drawing/pathText.mjs';

export function rectangle(x, y, width, height, radius, fill) {
  return `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
}

export function disc(x, y, radius, fill) {
  return `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;
}

export function ellipse(x, y, radiusX, radiusY, fill) {
  return `<ellipse cx="${x}" cy="${y}" rx="${radiusX}" ry="${radiusY}" fill="${fill}"/>`;
}

export function area(path, fill) {
  return `<path d="${path}" fill="${fill}" fill-rule="evenodd"/>`;
}

export function line(path, width, colour) {
  return `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
}

export function place(drawing, x, y, { scale = 1, turn = 0 } = {}) {
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${drawing}</g>`;
}

/** Shows of a drawing what lies in a rounded rectangle. */
export function inside(x, y, width, height, radius, drawing) {
  const id = ['clip', x, y, width, height, radius].join('_');
  return `<clipPath id="${id}">${rectangle(x, y, width, height, radius, '#000')}</clipPath>
<g clip-path="url(#${id})">${drawing}</g>`;
}

/** An icon of the design system with one colour, centred at x, y. */
export function glyph(icon, x, y, size, fill) {
  const { box = 32, layers = [icon].flat() } = 'layers' in icon ? icon : {};
  const path = layers.map(layer => textOf('shape' in layer ? layer.shape : layer)).join('');
  return place(area(path, fill), x - size / 2, y - size / 2, { scale: size / box });
}

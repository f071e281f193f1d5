/** A page that shows icons to the eye: large with the extent that they should fill, and at their three sizes. */
export function sheetOf(drawings, measures) {
  return `<!doctype html>
<meta charset="utf-8">
<style>
  body { margin: 8px; display: grid; grid-template-columns: repeat(4, 300px); gap: 8px; font: 12px sans-serif }
  figure { margin: 0; display: flex; flex-wrap: wrap; align-items: center; gap: 8px; color: #3a4d5f }
  figcaption { width: 100% }
  .large { background: repeating-conic-gradient(#fff 0 25%, #e4e9ee 0 50%) 0 0 / 14px 14px }
  .small { display: grid; gap: 10px; justify-items: center }
  .dark { background: #45515e; color: #fff; border-radius: 50%; padding: 9px; display: flex }
</style>
${drawings.map(drawing => figure(drawing, measures[drawing.name])).join('\n')}
`;
}

/**
 * An icon without an entry in `measures` passes undefined to `svg`, whose default turns it into
 * empty text, so the icon shows without a dashed frame.
 */
function figure(drawing, measure) {
  const sizes = [32, 24, 16].map(size => svg(drawing, size)).join('');
  return `<figure><figcaption>${drawing.name}</figcaption>
<div class="large">${svg(drawing, 224, measure && extent(measure))}</div>
<div class="small">${sizes}<div class="dark">${svg(drawing, 24)}</div></div></figure>`;
}

/**
 * Layers are painted in their order, and one without a fill takes the text colour around it, which
 * is white in the dark circle. The evenodd rule keeps openings empty whichever way their outlines
 * run.
 */
function svg({ box, layers }, size, more = '') {
  const paths = layers.map(({ d, fill = 'currentColor', fillOpacity = 1, opacity = 1 }) => {
    return `<path d="${d}" fill="${fill}" fill-opacity="${fillOpacity}" opacity="${opacity}"/>`;
  });
  return `<svg width="${size}" height="${size}" viewBox="0 0 ${box} ${box}" fill-rule="evenodd">${paths.join('')}${more}</svg>`;
}

/**
 * Stroke and dashes are shares of the box, so they look alike for every box: at 224 pixels, `box /
 * 200` gives a line of 1.12 pixels.
 */
function extent({ x: [left, right], y: [top, bottom], box }) {
  return `<rect x="${left}" y="${top}" width="${right - left}" height="${bottom - top}" fill="none"
    stroke="#e81c00" stroke-width="${box / 200}" stroke-dasharray="${box / 64}"/>`;
}

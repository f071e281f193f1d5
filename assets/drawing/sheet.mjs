/** A page that shows pictures to the eye, on the ground that they will stand on. */
export function sheetOf(pictures) {
  const figures = Object.entries(pictures).map(([name, { width, height, drawing, ground = '#fff' }]) => {
    return `<figure><figcaption>${name}, ${width} × ${height}</figcaption>
<svg width="${width}" viewBox="0 0 ${width} ${height}" style="background: ${ground}">${drawing}</svg></figure>`;
  });
  return `<!doctype html>
<meta charset="utf-8">
<style>
  body { margin: 12px; display: flex; flex-wrap: wrap; gap: 12px; background: #dce1e6; font: 12px sans-serif }
  figure { margin: 0 }
  svg { display: block; margin-top: 4px; max-width: 430px }
</style>
${figures.join('\n')}`;
}

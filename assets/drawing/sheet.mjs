/** A page that shows pictures to the eye, on the ground that they will stand on. */
export function sheetOf(pictures) {
  const figures = Object.entries(pictures)
    .flatMap(stillsOf)
    .map(([name, { width, height, drawing, ground = '#fff' }]) => {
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

/** A film is shown as it stands at six moments. */
function stillsOf([name, picture]) {
  const { seconds, drawing } = picture;
  if (!seconds) return [[name, picture]];
  return [1, 3, 5, 7, 9, 11].map(part => {
    const second = (seconds * part) / 12;
    return [`${name}, ${second.toFixed(1)} s`, { ...picture, drawing: drawing(second) }];
  });
}

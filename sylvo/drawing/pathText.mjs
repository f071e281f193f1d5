const TOO_SMALL = 0.01;

/** The outlines of a shape as SVG path text with absolute M, L, C and Z. */
export function textOf(shape) {
  const outlines = shape.children ?? [shape];
  return outlines
    .filter(outline => Math.abs(outline.area) > TOO_SMALL)
    .map(outlineText)
    .join('');
}

function outlineText({ curves }) {
  const start = pointText(curves[0].point1);
  let at = start;
  const steps = curves.map((curve, index) => {
    const to = pointText(curve.point2);
    const isStraight = curve.isStraight();
    // Cutting and joining leaves pieces behind that are shorter than a rounded coordinate can tell.
    if (to === at && (isStraight || curve.length < 3 * TOO_SMALL)) return '';
    at = to;
    if (!isStraight) {
      const handles = [curve.point1.add(curve.handle1), curve.point2.add(curve.handle2)];
      return `C${handles.map(pointText).join(' ')} ${to}`;
    }
    const isClosedByZ = index === curves.length - 1 && to === start;
    return isClosedByZ ? '' : `L${to}`;
  });
  return `M${start}${steps.join('')}Z`;
}

function pointText({ x, y }) {
  return `${hundredths(x)} ${hundredths(y)}`;
}

function hundredths(value) {
  // Adding 0 turns -0 into 0.
  return Number(value.toFixed(2)) + 0;
}

import type { ViewStyle } from 'react-native';
import type { Point, Size } from './geometry';

/**
 * Lets a transform act about a point of the box instead of its centre. The anchor is given in fractions of the
 * box's size.
 */
export function withAnchorPoint(
  style: Pick<ViewStyle, 'transform'>,
  anchor: Point,
  size: Size | undefined,
): Pick<ViewStyle, 'transform'> {
  'worklet';
  const { transform } = style;
  if (!size || size.width <= 0 || size.height <= 0) return style;
  if (!transform || typeof transform === 'string') return style;

  const x = size.width * (anchor.x - 0.5);
  const y = size.height * (anchor.y - 0.5);
  const steps = [...transform];
  if (x !== 0) {
    steps.unshift({ translateX: x });
    steps.push({ translateX: -x });
  }
  if (y !== 0) {
    steps.unshift({ translateY: y });
    steps.push({ translateY: -y });
  }
  return { transform: steps };
}

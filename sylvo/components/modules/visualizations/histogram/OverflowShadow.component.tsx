/*
 * Draws a shadow that is strongest at one side and fades out towards the other. A gradient fills a
 * mask, and the mask is laid over a plain rectangle in the theme's shadow colour.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Defs, LinearGradient, Mask, Rect, Stop, Svg } from 'react-native-svg';
import { useColors } from '@/sylvo/components/theme/theme';
import { useId } from '@/sylvo/components/utilities/useId';

type OverflowShadowProps = {
  /** The side beyond which there is more. */
  direction: 'left' | 'right';
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
};

export default function OverflowShadow({ direction, width, height, style }: OverflowShadowProps) {
  const { overflowShadow } = useColors();
  // Fill and mask find their target by id, so gradient and mask each need one of their own.
  const gradientId = useId('overflowShadow');
  const maskId = useId('overflowShadow');
  // For left the gradient runs from x 0 to 1, for right from 1 to 0, so the opaque stop lies at
  // the named side.
  const isLeft = direction === 'left';
  return (
    <Svg width={width} height={height} style={style}>
      <Defs>
        <LinearGradient id={gradientId} x1={isLeft ? 0 : 1} x2={isLeft ? 1 : 0} y1={0} y2={0}>
          <Stop offset={0} stopColor="#fff" stopOpacity={1} />
          <Stop offset={1} stopColor="#fff" stopOpacity={0} />
        </LinearGradient>
        <Mask id={maskId}>
          <Rect width={width} height={height} fill={`url(#${gradientId})`} />
        </Mask>
      </Defs>
      {/* In the gradient itself phones would drop the colour's own transparency. */}
      <Rect width={width} height={height} fill={overflowShadow} mask={`url(#${maskId})`} />
    </Svg>
  );
}

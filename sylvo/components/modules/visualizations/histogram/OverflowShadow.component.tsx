import type { StyleProp, ViewStyle } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';
import { useId } from '@/sylvo/components/utilities/useId';

type OverflowShadowProps = {
  /** The side beyond which there is more. */
  direction: 'left' | 'right';
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
};

export default function OverflowShadow({ direction, width, height, style }: OverflowShadowProps) {
  const gradient = useId('overflowShadow');
  const isLeft = direction === 'left';
  return (
    <Svg width={width} height={height} style={style}>
      <Defs>
        <LinearGradient id={gradient} x1={isLeft ? 0 : 1} x2={isLeft ? 1 : 0} y1={0} y2={0}>
          <Stop offset={0} stopColor="#000" stopOpacity={0.3} />
          <Stop offset={1} stopColor="#000" stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Rect width={width} height={height} fill={`url(#${gradient})`} />
    </Svg>
  );
}

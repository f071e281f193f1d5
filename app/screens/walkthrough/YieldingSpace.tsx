import { View } from 'react-native';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';

/** Of what stands in a column, this shrinks before anything else does. */
export const yielding = { flexShrink: 100_000 };

/** Empty, and lower where the screen is. */
export function YieldingSpace({ height }: { height: number }) {
  return <View style={[yielding, { height, minHeight: SylvoSpace.half }]} />;
}

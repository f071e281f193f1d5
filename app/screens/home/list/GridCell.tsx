import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';

const WIDTH_FOR_TWO = 600;

/** A folding phone is a tablet while it is open, and a tablet that shares its screen with another app isn't. */
export const useColumns = () => (useWindowDimensions().width >= WIDTH_FOR_TWO ? 2 : 1);

/** Holds one card of a row. */
export function GridCell({ children }: { children: ReactNode }) {
  return <View style={{ width: `${100 / useColumns()}%` }}>{children}</View>;
}

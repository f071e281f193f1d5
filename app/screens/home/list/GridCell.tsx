import type { ReactNode } from 'react';
import { View } from 'react-native';
import { os } from '@/platform/os';

export const getColumns = () => (os.isTablet ? 2 : 1);

/** Holds one card of a row. */
export function GridCell({ children }: { children: ReactNode }) {
  return <View style={{ width: `${100 / getColumns()}%` }}>{children}</View>;
}

import { StyleSheet, View } from 'react-native';
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { useIsUnderWay } from './useIsUnderWay';

type RowSeparatorProps = { above: PublishEvent; below: PublishEvent };

/** The line between two recordings. One that is under way stands out without it. */
export function RowSeparator({ above, below }: RowSeparatorProps) {
  const isAboveUnderWay = useIsUnderWay(above);
  const isBelowUnderWay = useIsUnderWay(below);
  return <View style={[styles.line, !isAboveUnderWay && !isBelowUnderWay && styles.visible]} />;
}

const styles = StyleSheet.create({
  line: { height: 1, marginLeft: SylvoSpace.one },
  visible: { backgroundColor: ColorsDark.bgLevel1Accent },
});

import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { useColors } from '@/sylvo/components/theme/theme';

type DetailRowProps = {
  title: string;
  valueComponent: ReactElement;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

export function DetailRow({ title, valueComponent, testID = 'detailRowTestID', style }: DetailRowProps) {
  const { bgLevel0, contentNonessential } = useColors();
  return (
    <View testID={testID} style={[styles.row, { backgroundColor: bgLevel0 }, style]}>
      <Text style={[styles.title, { color: contentNonessential }]}>{title}</Text>
      {valueComponent}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SylvoSpace.half,
    width: '100%',
    minHeight: 50,
    paddingHorizontal: SylvoSpace.one,
  },
  title: { flexShrink: 1, fontSize: 17 },
});

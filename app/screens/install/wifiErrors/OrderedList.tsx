/*
 * Draws texts as a list numbered from 1, one row for each.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';

/**
 * Each text is also the key of its row, so no two may be the same.
 */
type OrderedListProps = { items: readonly string[]; style?: StyleProp<ViewStyle> };

export function OrderedList({ items, style }: OrderedListProps) {
  return (
    <View style={style}>
      {items.map((item, index) => (
        <View key={item} style={styles.row}>
          <Text style={styles.number}>{`${index + 1}. `}</Text>
          <Text style={styles.item}>{item}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The fixed width of the number keeps longer texts aligned when they wrap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', width: '100%', marginBottom: SylvoSpace.one },
  number: { width: 20 },
  item: { flex: 1 },
});

import type { ReactElement } from 'react';
import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import SearchInput from '@/sylvo/components/input/SearchInput.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { SylvoStyleSheet, useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';

export type ListItem<Value> = { key: string | number; label: string; value: Value };

export type SearchableListProps<Value> = Omit<FlatListProps<ListItem<Value>>, 'data' | 'renderItem'> & {
  items: readonly ListItem<Value>[];
  /** Gets the whole search text. Finding is up to the caller, who gives the items that are left. */
  onInputChange?: (text: string) => void;
};

type Parts<Value> = {
  dismissButton: ReactElement;
  renderItem: (item: ListItem<Value>) => ReactElement;
};

/** What the select lists have in common: a search over the rows, and a way out. */
export function SearchableList<Value>({
  items,
  onInputChange,
  dismissButton,
  renderItem,
  ...others
}: SearchableListProps<Value> & Parts<Value>) {
  const themed = useSylvoStyles(themedStyles);
  return (
    <SafeAreaView style={[styles.screen, themed.screen]}>
      <View style={[styles.header, themed.header]}>
        <SearchInput onChangeText={onInputChange} />
        {dismissButton}
      </View>
      <FlatList
        data={items}
        keyExtractor={(item, index) => `${item.key}${index}`}
        renderItem={({ item }) => renderItem(item)}
        // Otherwise the first press after a search would only put the keyboard away.
        keyboardShouldPersistTaps="handled"
        {...others}
      />
    </SafeAreaView>
  );
}

const themedStyles = SylvoStyleSheet.create(colors => ({
  screen: { backgroundColor: colors.bgLevel0 },
  header: { backgroundColor: colors.bgLevel0Accent },
}));

const styles = StyleSheet.create({
  screen: { flex: 1, width: '100%' },
  header: { flexDirection: 'row', paddingVertical: SylvoSpace.half, paddingLeft: SylvoSpace.half },
});

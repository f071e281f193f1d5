import { use } from 'react';
import { FlatList, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import ModalPresenter from '@/sylvo/components/modal/ModalPresenter.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { SylvoStyleSheet, useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';

type SelectPickerProps<Value> = {
  isVisible?: boolean;
  items: readonly { key: string | number; label: string; value: Value }[];
  value?: Value;
  /** Called with every choice. The picker stays open until the caller closes it. */
  onValueChange: (value: Value) => void;
  /** The user wants to leave: a press above the panel, or the back key. */
  onDismiss?: () => void;
};

const PANEL_HEIGHT = 215;
const LINE_HEIGHT = 26;

/** A panel of choices at the bottom edge. */
export default function SelectPicker<Value extends string | number>({
  isVisible = false,
  items,
  value,
  onValueChange,
  onDismiss,
}: SelectPickerProps<Value>) {
  const themed = useSylvoStyles(themedStyles);
  const { fontScale } = useWindowDimensions();
  // The panel reaches behind the system's bar at the bottom, its last row must not.
  const bottomInset = use(SafeAreaInsetsContext)?.bottom ?? 0;
  const rowHeight = Math.ceil(LINE_HEIGHT * fontScale) + 2 * SylvoSpace.threeQuarter;
  const chosenIndex = items.findIndex(item => item.value === value);

  return (
    <ModalPresenter isOpen={isVisible} presentation="panel" onLeave={onDismiss}>
      <View style={[styles.panel, themed.panel, { height: PANEL_HEIGHT + bottomInset }]}>
        <FlatList
          accessibilityRole="radiogroup"
          data={items}
          keyExtractor={(item, index) => `${item.key}${index}`}
          getItemLayout={(_, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
          // The row before the choice shows that there is more above.
          initialScrollIndex={Math.max(0, chosenIndex - 1)}
          contentContainerStyle={{ paddingBottom: bottomInset }}
          renderItem={({ item }) => (
            <TouchableOpacity
              accessibilityRole="radio"
              aria-checked={item.value === value}
              onPress={() => onValueChange(item.value)}
            >
              <View style={[styles.row, { height: rowHeight }, item.value === value && themed.chosenRow]}>
                <Text level="large" numberOfLines={1}>
                  {item.label}
                </Text>
              </View>
            </TouchableOpacity>
          )}
        />
      </View>
    </ModalPresenter>
  );
}

const themedStyles = SylvoStyleSheet.create(colors => ({
  panel: { backgroundColor: colors.bgLevel2, borderColor: colors.divider },
  chosenRow: { backgroundColor: colors.selectionBg },
}));

const styles = StyleSheet.create({
  panel: { justifyContent: 'center', borderTopWidth: 1 },
  row: { justifyContent: 'center', paddingHorizontal: SylvoSpace.threeQuarter },
});

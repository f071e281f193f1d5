/*
 * Draws a list of items, flat or in groups, either in full or as a short preview. From the items,
 * the mode and the selection, shownRows works out the rows, and these give the height that the box
 * around them moves to. Presses on items and on the "View All" and "View Less" buttons go to the
 * callbacks; the list looks different only when new props come back.
 */
import { type ReactNode, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import Button from '@/sylvo/components/button/Button.component';
import { withSylvoTiming } from '@/sylvo/components/motion/withSylvoTiming';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import { SylvoStyleSheet, useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';
import { NO_OP } from '@/sylvo/components/utilities/noOp';
import DataListItem, { DATA_LIST_ITEM_HEIGHT } from './DataListItem.component';
import {
  type DataItem,
  type DataItems,
  useAreItemsGrouped,
  useFlattenedItems,
  type ViewMode,
} from './dataItems';
import { PREVIEW_SIZE, type Row, shownRows } from './shownRows';

type DataListProps = {
  items: DataItems;
  /** The list never changes the selection or the view mode: it reports the wish. */
  selectedLabels?: readonly string[];
  onToggleItem?: (label: string) => void;
  /**
   * Only 'expanded' makes a difference here: 'collapsed' and 'preview' draw the same short list.
   */
  viewMode?: ViewMode;
  onViewModeChange?: (viewMode: ViewMode) => void;
  /** What stands at the end of an item's row. */
  renderItemValue?: (item: DataItem, isSelected: boolean) => ReactNode;
  style?: StyleProp<ViewStyle>;
};

function DataList({
  items,
  selectedLabels = [],
  onToggleItem = NO_OP,
  viewMode = 'collapsed',
  onViewModeChange = NO_OP,
  renderItemValue,
  style,
}: DataListProps) {
  const dividers = useSylvoStyles(dividerStyles);
  const isExpanded = viewMode === 'expanded';
  // Counts the items of all groups, to be compared with the number shown.
  const total = useFlattenedItems(items).length;
  // A flat list is passed on as a single group, so shownRows has just one shape to deal with.
  const rows = shownRows(useAreItemsGrouped(items) ? items : [items], isExpanded, selectedLabels);
  // Dividers are rows as well, but have no label and must not add to the height.
  const shownCount = rows.filter(row => 'label' in row).length;

  const height = shownCount * DATA_LIST_ITEM_HEIGHT;
  // Starts at the full height of the first rows, so only later changes are animated.
  const animatedHeight = useSharedValue(height);
  useEffect(() => {
    animatedHeight.set(withSylvoTiming(height, 'fast'));
  }, [animatedHeight, height]);
  const rowsBox = useAnimatedStyle(() => ({ height: animatedHeight.get() }));

  // The label is the key, the mark of selection and what the callback gets, so it has to be unique
  // across all groups: two items with the same label would be selected together.
  function drawRow(row: Row) {
    if ('divider' in row) return <View key={row.key} style={dividers[row.divider]} />;
    const isSelected = selectedLabels.includes(row.label);
    return (
      <DataListItem
        key={row.label}
        label={row.label}
        value={renderItemValue?.(row, isSelected)}
        isSelected={isSelected}
        onPress={() => onToggleItem(row.label)}
        testID={`ListItem_${row.label}`}
      />
    );
  }

  // "View All" appears only if something is held back. A selected item beyond the preview is shown
  // too, so with five items and the last two selected all five are there and the button is gone.
  // "View Less" needs more rows than a preview holds, and asks for 'preview' rather than
  // 'collapsed', which other components may take as closed.
  return (
    <View style={style}>
      <Animated.View style={[styles.rows, rowsBox]}>{rows.map(drawRow)}</Animated.View>
      {!isExpanded && shownCount < total && (
        <Button
          buttonStyle="minimal"
          buttonType="subtle"
          size="small"
          text="View All"
          testID="List_ViewAllButton"
          onPress={() => onViewModeChange('expanded')}
        />
      )}
      {isExpanded && shownCount > PREVIEW_SIZE && (
        <Button
          buttonStyle="minimal"
          buttonType="subtle"
          size="small"
          text="View Less"
          testID="List_ViewLessButton"
          onPress={() => onViewModeChange('preview')}
        />
      )}
    </View>
  );
}

export default withSpace(DataList);

// The lines take no room of their own: the height of the rows is that of the items.
const dividerStyles = SylvoStyleSheet.create(colors => ({
  fold: {
    marginTop: -1,
    marginHorizontal: SylvoSpace.half,
    borderWidth: 0.5,
    borderStyle: 'dashed',
    borderRadius: 1,
    borderColor: colors.bgLevel2Accent,
  },
  group: {
    marginTop: -1,
    marginHorizontal: SylvoSpace.half,
    borderTopWidth: 1,
    borderTopColor: colors.bgLevel2Accent,
  },
}));

const styles = StyleSheet.create({
  // While the height changes, rows must not lie over the buttons.
  rows: { overflow: 'hidden' },
});

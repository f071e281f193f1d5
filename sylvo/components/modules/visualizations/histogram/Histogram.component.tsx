/*
 * Draws a row of bars in two modes: narrow, where the items share the width, and scrollable, where
 * each is 40 wide. A press reports the label and, in narrow mode, also asks the caller to switch.
 * When isScrollable comes back true, an effect animates the shared item width, and once that has
 * finished the row scrolls to the pressed bar. Scroll events then tell the bookends whether more
 * lies beyond them.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { DataItem } from '@/sylvo/components/modules/visualizations/data-list/dataItems';
import { withSylvoTiming } from '@/sylvo/components/motion/withSylvoTiming';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import { NO_OP } from '@/sylvo/components/utilities/noOp';
import Bookend from './Bookend.component';
import { barHeightsOf, useBarWidth } from './barSizes';
import HistogramItem from './HistogramItem.component';

type HistogramProps = {
  items: readonly DataItem[];
  selectedLabels?: readonly string[];
  onToggleItem?: (label: string) => void;
  /** Each item is wide enough for a thumb, and the row scrolls. Otherwise the items share the width. */
  isScrollable?: boolean;
  /** A bar was pressed while the items were narrow. */
  toggleIsScrollable?: () => void;
  /** Only these labels show. Without a list all do. */
  labelsToDisplay?: readonly string[];
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const HIGHEST_BAR = 40;
/**
 * The scroll target is reckoned from this width too, so the items must really have it by the time
 * the row scrolls.
 */
const ITEM_WIDTH_SCROLLABLE = 40;
/** So close to an end the row counts as scrolled to it. */
const END_TOLERANCE = 4;

function Histogram({
  items,
  selectedLabels = [],
  onToggleItem = NO_OP,
  isScrollable = false,
  toggleIsScrollable = NO_OP,
  labelsToDisplay,
  style,
  testID,
}: HistogramProps) {
  const barWidth = useBarWidth(items.length);
  const barHeights = barHeightsOf(items, HIGHEST_BAR);
  // One shared value for all items, so they widen in step without a render for each frame.
  const itemWidth = useSharedValue(barWidth);
  const row = useRef<ScrollView>(null);
  // Refs, not state: the row's width and the last press are read only when scrolling, and need no
  // render of their own.
  const rowWidth = useRef(0);
  const lastPressedIndex = useRef(0);
  const [isAtStart, setIsAtStart] = useState(true);
  const [isAtEnd, setIsAtEnd] = useState(false);

  // An effect event, so it sees the current isScrollable without being a dependency of the effect.
  const scrollToLastPressed = useEffectEvent(() => {
    // For index 2 the middle is 2.5 * 40 = 100. In a row 100 wide the target is 100 - 50 = 50,
    // which centres the bar.
    const middle = (lastPressedIndex.current + 0.5) * ITEM_WIDTH_SCROLLABLE;
    row.current?.scrollTo({ x: isScrollable ? middle - rowWidth.current / 2 : 0 });
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another number of items moves the pressed one.
  useEffect(() => {
    // Scrolling waits for the end of the motion, as until then the content is too short to reach
    // the target. A motion cut off by a newer one reports false and does not scroll.
    itemWidth.set(
      withSylvoTiming(isScrollable ? ITEM_WIDTH_SCROLLABLE : barWidth, 'fast', isFinished => {
        'worklet';
        // The callback runs on the UI thread, and the ref can only be used on the RN one.
        if (isFinished) scheduleOnRN(scrollToLastPressed);
      }),
    );
  }, [itemWidth, isScrollable, barWidth, items.length]);

  function press(label: string, index: number) {
    onToggleItem(label);
    // Kept in scrollable mode too, though no scroll follows there until the width or the number of
    // items changes.
    lastPressedIndex.current = index;
    if (!isScrollable) toggleIsScrollable();
  }

  function noteEnds({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    setIsAtStart(contentOffset.x < END_TOLERANCE);
    setIsAtEnd(layoutMeasurement.width + contentOffset.x > contentSize.width - END_TOLERANCE);
  }

  return (
    <View testID={testID}>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        bounces={false}
        scrollEventThrottle={16}
        onScroll={noteEnds}
        onLayout={event => {
          rowWidth.current = event.nativeEvent.layout.width;
        }}
        contentContainerStyle={[style, styles.row]}
      >
        {items.map(({ label, count }, index) => (
          <HistogramItem
            key={label}
            label={label}
            value={count}
            barHeight={barHeights[index]}
            barWidth={barWidth}
            width={itemWidth}
            isSelected={selectedLabels.includes(label)}
            hideLabel={labelsToDisplay && !labelsToDisplay.includes(label)}
            onPress={() => press(label, index)}
            testID={label}
          />
        ))}
      </ScrollView>
      {isScrollable && (
        <>
          <Bookend side="left" isMoreBeyond={!isAtStart} />
          <Bookend side="right" isMoreBeyond={!isAtEnd} />
        </>
      )}
    </View>
  );
}

export default withSpace(Histogram);

/**
 * Grows to the full width when the items are narrower than the row. It comes after the caller's
 * style, so these values win.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexGrow: 1, justifyContent: 'space-evenly', height: 103 },
});

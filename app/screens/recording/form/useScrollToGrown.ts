import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { SAVE_BUTTON_SPACE } from './SaveButton';

/**
 * A block of a form can get another row when something in it is pressed. On a small phone that row may lie below the
 * edge, as if nothing had happened, and then the list scrolls to the end of the block.
 */
export function useScrollToGrown() {
  const ref = useRef<ScrollView>(null);
  const inView = useRef({ top: 0, height: 0 });
  const blockHeight = useRef(Number.POSITIVE_INFINITY);

  return {
    list: {
      ref,
      scrollEventThrottle: 16,
      onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        inView.current.top = nativeEvent.contentOffset.y;
      },
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        inView.current.height = nativeEvent.layout.height;
      },
    },
    /** The block has to stand in the list itself, from whose beginning its place then counts. */
    onBlockLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      // So a browser reports a screen that lies under another one.
      if (layout.height === 0) return;
      const hasGrown = layout.height > blockHeight.current;
      blockHeight.current = layout.height;
      // Above a keyboard the list may be lower than the block, whose first rows come first then.
      const top = Math.min(layout.y, layout.y + layout.height + SAVE_BUTTON_SPACE - inView.current.height);
      if (hasGrown && top > inView.current.top) ref.current?.scrollTo({ y: top });
    },
  };
}

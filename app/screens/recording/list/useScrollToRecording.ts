import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { SectionList } from 'react-native';
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import type { DaySection } from './getOrderedPublishEventData';

/** Some 500 recordings on a phone. With thousands of them drawn, an old one would run out of memory. */
const drawingOn = { windowSize: 200, maxToRenderPerBatch: 50 };

/** Scrolls to a recording once, as soon as the list has it. What it gives belongs to the list. */
export function useScrollToRecording(
  sections: readonly DaySection[],
  publishEventId: string | null | undefined,
) {
  const ref = useRef<SectionList<PublishEvent, DaySection>>(null);
  const hasScrolled = useRef(false);
  const [contentHeight, setContentHeight] = useState(0);
  /** The list only scrolls to what it has drawn, and draws no further than it must. */
  const [isDrawingOn, setIsDrawingOn] = useState(false);

  const scroll = useEffectEvent(() => {
    if (hasScrolled.current || !publishEventId || !ref.current) return;
    const place = findPlace(sections, publishEventId);
    if (!place) return;
    hasScrolled.current = true;
    ref.current.scrollToLocation({ ...place, viewPosition: 1, viewOffset: -21, animated: !isDrawingOn });
    // The list has refused by now, if it does.
    setIsDrawingOn(!hasScrolled.current);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them may have brought the recording.
  useEffect(() => {
    // The list learns the heights of new rows only after its own.
    const timer = setTimeout(() => scroll(), 0);
    return () => clearTimeout(timer);
  }, [sections, publishEventId, contentHeight]);

  return {
    ref,
    ...(isDrawingOn && drawingOn),
    onContentSizeChange(_width: number, height: number) {
      if (publishEventId && !hasScrolled.current) setContentHeight(height);
    },
    onScrollToIndexFailed() {
      hasScrolled.current = false;
    },
    /** Nobody wants to be pulled away from what they scroll to themselves. */
    onScrollBeginDrag() {
      if (!isDrawingOn) return;
      hasScrolled.current = true;
      setIsDrawingOn(false);
    },
  };
}

/** A section's day stands in front of its recordings, and counts as well. */
function findPlace(sections: readonly DaySection[], publishEventId: string) {
  for (const [sectionIndex, { data }] of sections.entries()) {
    const position = data.findIndex(publishEvent => publishEvent.publishEventId === publishEventId);
    if (position >= 0) return { sectionIndex, itemIndex: position + 1 };
  }
  return undefined;
}

/*
 * Shows a foldable group of cards under a header with a title and a count. On each render the
 * children are flattened and split into featured cards, which show whenever the group is unfolded,
 * and others, marked hidden or empty, which wait behind buttons. Three pieces of state decide what
 * is drawn: whether the group is unfolded, whether the others were asked for, and whether the
 * empty ones were. A shared value follows the first of these and moves the chevron and the bottom
 * margin.
 */
import { Children, isValidElement, type ReactNode, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import Button from '@/sylvo/components/button/Button.component';
import { IconUIExpandCollapseDown } from '@/sylvo/components/icons/interface/IconUIExpandCollapseDown';
import { ACTIVE_OPACITY } from '@/sylvo/components/motion/activeOpacity';
import { withSylvoTiming } from '@/sylvo/components/motion/withSylvoTiming';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Subhead from '@/sylvo/components/text/Subhead.component';
import { cardGroupText } from '@/sylvo/components/texts/texts';
import { removeFragments } from '@/sylvo/components/utilities/children';

type CardGroupProps = {
  /**
   * Serves only to build the test IDs of the group, its header and its buttons.
   */
  id?: string;
  headerTitle?: string;
  /** The cards. One with `isHidden` waits behind "More", one with `isEmpty` behind a button of its own. */
  children?: ReactNode;
  /**
   * Read on the first render only; later the header decides.
   */
  defaultCollapsed?: boolean;
  /** Shows the hidden cards at once, for good. */
  showHidden?: boolean;
};

/** What the group reads of a card. */
type CardMarks = { isHidden?: boolean; isEmpty?: boolean };

export default function ReCardGroup({
  id = '',
  headerTitle = '',
  children,
  defaultCollapsed = false,
  showHidden = false,
}: CardGroupProps) {
  const [isExpanded, setIsExpanded] = useState(!defaultCollapsed);
  // Starts from showHidden, so if that prop is turned off later the others stay open, but can then
  // be put away.
  const [isMoreAskedFor, setIsMoreAskedFor] = useState(showHidden);
  const [areEmptyShown, setAreEmptyShown] = useState(false);
  // Starts at the end that fits the state, so nothing moves when the group first appears.
  const openness = useSharedValue(isExpanded ? 1 : 0);

  // toArray drops null and booleans and gives each element a key, which the cards need once they
  // are drawn as separate lists.
  const cards = Children.toArray(removeFragments(children));
  // Both lists keep the order of the children. A child that isn't an element, such as a string,
  // has no marks and counts as featured.
  const featured = cards.filter(card => !isHidden(card) && !isEmpty(card));
  const others = cards.filter(card => isHidden(card) || isEmpty(card));
  // The header counts all cards but these, so it includes hidden ones that aren't on the screen:
  // with two plain cards, one hidden and two empty, it says 3.
  const emptyCount = cards.filter(isEmpty).length;

  // Without featured cards the others open by themselves, or the group would offer nothing but a
  // "More" button.
  const areOthersOpen = showHidden || isMoreAskedFor || featured.length === 0;
  const canShowMore = !areOthersOpen && others.length > 0;
  // Without featured cards only the empty ones can be taken away again.
  const canShowFewer =
    !showHidden &&
    areOthersOpen &&
    others.length > 0 &&
    (featured.length > 0 || (areEmptyShown && emptyCount > 0));
  const testID = `CardGroup_${id}`;

  // The cards come and go at once with isExpanded; only the chevron and the margin take time.
  function toggleGroup() {
    openness.set(withSylvoTiming(isExpanded ? 0 : 1, 'fast'));
    setIsExpanded(!isExpanded);
  }

  // Serves both "More" and "Fewer". The empty cards go back behind their button either way, so
  // opening the others again starts without them. In a group without featured cards this reset is
  // the only visible effect.
  function toggleOthers() {
    setIsMoreAskedFor(!isMoreAskedFor);
    setAreEmptyShown(false);
  }

  const chevron = useAnimatedStyle(() => ({ transform: [{ rotate: `${openness.get() * 180}deg` }] }));
  const content = useAnimatedStyle(() => ({ marginBottom: openness.get() * SylvoSpace.threeQuarter }));

  return (
    <View testID={testID} style={styles.group}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isExpanded}
        testID={`${testID}_Header`}
        activeOpacity={ACTIVE_OPACITY}
        onPress={toggleGroup}
        hitSlop={SylvoSpace.half}
        style={styles.header}
      >
        <Subhead level="subtle" style={styles.title}>
          {headerTitle}
        </Subhead>
        <Subhead level="subtle" style={styles.count}>
          {cardGroupText('numberOfCards', { count: cards.length - emptyCount })}
        </Subhead>
        <Animated.View style={chevron}>
          <IconUIExpandCollapseDown />
        </Animated.View>
      </TouchableOpacity>
      <Animated.View style={content}>
        {isExpanded && (
          <>
            {featured}
            {canShowMore && (
              <SectionButton
                text={cardGroupText('moreCards', { groupName: headerTitle })}
                testID={`${testID}_ExpandHiddenSectionButton`}
                onPress={toggleOthers}
              />
            )}
            {canShowFewer && (
              <SectionButton
                text={cardGroupText('fewerCards', { groupName: headerTitle })}
                testID={`${testID}_CollapseHiddenSectionButton`}
                onPress={toggleOthers}
              />
            )}
            {areOthersOpen && others.filter(card => areEmptyShown || !isEmpty(card))}
            {areOthersOpen && !areEmptyShown && emptyCount > 0 && (
              <SectionButton
                text={cardGroupText('cardsWithNoData', { count: emptyCount })}
                testID={`${testID}_ExpandEmptySectionButton`}
                onPress={() => setAreEmptyShown(true)}
              />
            )}
          </>
        )}
      </Animated.View>
    </View>
  );
}

/**
 * Looks at the props of the element as the parent wrote it, so a mark that a component sets
 * further inside is not seen.
 */
function isHidden(card: ReactNode): boolean {
  return isValidElement<CardMarks>(card) && Boolean(card.props.isHidden);
}

function isEmpty(card: ReactNode): boolean {
  return isValidElement<CardMarks>(card) && Boolean(card.props.isEmpty);
}

function SectionButton(props: { text: string; testID: string; onPress: () => void }) {
  return <Button buttonStyle="minimal" buttonType="subtle" size="small" {...props} />;
}

const styles = StyleSheet.create({
  group: { borderRadius: 2, paddingTop: SylvoSpace.half, paddingBottom: SylvoSpace.oneAndQuarter },
  header: { flexDirection: 'row', alignItems: 'center', paddingBottom: SylvoSpace.threeQuarter },
  title: { flex: 1 },
  count: { paddingRight: SylvoSpace.quarter },
});

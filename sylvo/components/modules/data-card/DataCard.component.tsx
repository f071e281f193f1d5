/*
 * Draws a card with a header line and content that is there only while the card is open. The card
 * doesn't hold the mode: viewMode comes from the owner, and a press on the title is merely passed
 * on, so it stays as it is until the owner sends another mode. A change of mode adds or removes
 * the children at once, while the margin below them moves to its new value.
 */
import { type ReactNode, useEffect } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import type { ViewMode } from '@/sylvo/components/modules/visualizations/data-list/dataItems';
import { withSylvoTiming } from '@/sylvo/components/motion/withSylvoTiming';
import { SylvoSpace, SylvoTouchTargetSize } from '@/sylvo/components/spacing/spacing';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import Text from '@/sylvo/components/text/Text.component';
import { SylvoStyleSheet, useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';

type DataCardProps = {
  /** Every mode but 'collapsed' opens the card. */
  viewMode?: ViewMode;
  headerTitle?: ReactNode;
  /**
   * Without it the title is plain text: it can't be pressed, and no button role or expanded state
   * is announced.
   */
  onHeaderTitlePress?: () => void;
  /** At the end of the header line. */
  headerControls?: ReactNode;
  id?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

function DataCard({
  viewMode = 'collapsed',
  headerTitle,
  onHeaderTitlePress,
  headerControls,
  id = '',
  style,
  children,
}: DataCardProps) {
  const colors = useSylvoStyles(cardColors);
  const isOpen = viewMode !== 'collapsed';
  const bottomMargin = isOpen ? SylvoSpace.threeQuarter : 0;
  // Begins at the margin of the first mode, so a card that starts open doesn't move into place.
  const animatedMargin = useSharedValue<number>(bottomMargin);

  // Runs after the first render too, where the target equals the current value and nothing visibly
  // changes.
  useEffect(() => {
    animatedMargin.set(withSylvoTiming(bottomMargin, 'fast'));
  }, [animatedMargin, bottomMargin]);

  const content = useAnimatedStyle(() => ({ marginBottom: animatedMargin.get() }));

  // The card's own styles come after style and win, so a caller can't change its background, side
  // paddings or bottom margin this way. Closing unmounts the children, and whatever state they
  // hold is lost.
  return (
    <View testID={`DataCard_${id}`} style={[style, styles.card, colors.card]}>
      <View style={styles.header}>
        <Pressable
          accessibilityRole={onHeaderTitlePress && 'button'}
          aria-expanded={onHeaderTitlePress && isOpen}
          disabled={!onHeaderTitlePress}
          onPress={onHeaderTitlePress}
          style={styles.title}
        >
          <Text>{headerTitle}</Text>
        </Pressable>
        {headerControls}
      </View>
      <Animated.View style={[styles.content, content]}>{isOpen && children}</Animated.View>
    </View>
  );
}

export default withSpace(DataCard);

const cardColors = SylvoStyleSheet.create(colors => ({ card: { backgroundColor: colors.bgLevel2 } }));

/**
 * The title stretches over the whole height of the header, so the area to press is at least as
 * high as a touch target.
 */
const styles = StyleSheet.create({
  card: {
    marginBottom: SylvoSpace.quarter,
    paddingRight: SylvoSpace.quarter,
    paddingLeft: SylvoSpace.threeQuarter,
    borderRadius: 2,
  },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: SylvoTouchTargetSize.default },
  title: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  content: { paddingRight: SylvoSpace.half },
});

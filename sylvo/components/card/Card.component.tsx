/*
 * Lays out a card: media, header and body in one content area, and below it an optional row of
 * buttons behind a divider. The caller's style goes to the outer frame, while the remaining
 * properties and the press handler go to the content area, so pressing the footer doesn't press
 * the card. Media escapes the padding of the content through negative margins, which ties several
 * styles here to the same spacing value.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';
import Button, { type ButtonProps } from '@/sylvo/components/button/Button.component';
import Divider from '@/sylvo/components/divider/Divider.component';
import { ACTIVE_OPACITY } from '@/sylvo/components/motion/activeOpacity';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import { SylvoStyleSheet, useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';
import CardMedia from './CardMedia.component';

type CardProps = TouchableOpacityProps & {
  children?: ReactNode;
  /** Fills the top of the card from edge to edge. */
  media?: ReactNode;
  /**
   * Like the media, it gets no wrapper and no margin when it is missing. The body's wrapper is
   * there even without children.
   */
  header?: ReactNode;
  /** Buttons in a row at the bottom, the first one left. */
  footer?: readonly (ButtonProps & { text: string })[];
  /** From edge to edge of its parent, without round corners. */
  isFullWidth?: boolean;
};

/**
 * Footer buttons are minimal and secondary unless an action says otherwise, as its properties are
 * spread last. Their texts serve as React keys, so no two in one card may be the same.
 */
function Card({
  children,
  media,
  header,
  footer,
  isFullWidth = false,
  onPress,
  style,
  testID,
  ...others
}: CardProps) {
  const colors = useSylvoStyles(frameColors);
  // Gives `game-header` for a card with the `testID` `game`, and undefined without one, so the
  // sections of an unnamed card stay unnamed.
  const idOf = (section: string) => testID && `${testID}-${section}`;

  // A card that gains or loses its `onPress` changes the type of this element. React then mounts
  // the content anew, and state held inside it is lost.
  const Content = onPress ? TouchableOpacity : View;

  // The frame's own styles follow the caller's, so border and background can't be overridden, but
  // margins can be set.
  return (
    <View style={[style, styles.frame, colors.frame, isFullWidth && styles.fullWidth]}>
      {/* One stop for screen readers. The footer's buttons stand beside it: inside they couldn't be reached. */}
      <Content
        accessibilityRole={onPress && 'button'}
        {...others}
        activeOpacity={ACTIVE_OPACITY}
        onPress={onPress}
        testID={testID}
        style={[styles.content, footer && styles.contentAboveFooter]}
      >
        {media && (
          <CardMedia testID={idOf('media')} style={styles.media}>
            {media}
          </CardMedia>
        )}
        {header && (
          <View testID={idOf('header')} style={styles.header}>
            {header}
          </View>
        )}
        <View testID={idOf('body')}>{children}</View>
      </Content>
      {footer && (
        <View testID={idOf('footer')} style={styles.footer}>
          <Divider color="level0-accent" />
          <View style={styles.actions}>
            {footer.map(action => (
              <Button
                key={action.text}
                buttonType="secondary"
                buttonStyle="minimal"
                style={styles.action}
                {...action}
              />
            ))}
          </View>
        </View>
      )}
    </View>
  );
}

export default withSpace(Card);

const frameColors = SylvoStyleSheet.create(colors => ({
  frame: { backgroundColor: colors.bgLevel0, borderColor: colors.bgLevel0Accent },
}));

/**
 * The top margin of `media` takes back exactly the padding of `content`; change one and the other
 * has to follow. `overflow` clips the media to the round corners. Above a footer the content drops
 * its bottom padding, because the footer brings the same distance as its margin.
 */
const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderRadius: 4, overflow: 'hidden' },
  fullWidth: { borderRadius: 0, width: '100%' },
  content: { padding: SylvoSpace.one },
  contentAboveFooter: { paddingBottom: 0 },
  media: { marginTop: -SylvoSpace.one, marginBottom: SylvoSpace.half },
  header: { marginBottom: SylvoSpace.half },
  footer: {
    marginTop: SylvoSpace.one,
    paddingTop: SylvoSpace.quarter,
    paddingHorizontal: SylvoSpace.one,
    paddingBottom: SylvoSpace.half,
  },
  // Labels too long for one line get lines of their own.
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around' },
  action: { maxWidth: '100%' },
});

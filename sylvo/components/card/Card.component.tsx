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
  header?: ReactNode;
  /** Buttons in a row at the bottom, the first one left. */
  footer?: readonly (ButtonProps & { text: string })[];
  /** From edge to edge of its parent, without round corners. */
  isFullWidth?: boolean;
};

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
  const idOf = (section: string) => testID && `${testID}-${section}`;

  return (
    <TouchableOpacity
      // A screen reader takes a pressable card as a whole, and then couldn't reach the buttons in it.
      accessible={Boolean(onPress) && !footer?.length}
      accessibilityRole={onPress && 'button'}
      {...others}
      disabled={false}
      activeOpacity={onPress ? ACTIVE_OPACITY : 1}
      onPress={onPress}
      testID={testID}
      style={[
        style,
        styles.frame,
        colors.frame,
        footer && styles.frameWithFooter,
        isFullWidth && styles.fullWidth,
      ]}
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
    </TouchableOpacity>
  );
}

export default withSpace(Card);

const frameColors = SylvoStyleSheet.create(colors => ({
  frame: { backgroundColor: colors.bgLevel0, borderColor: colors.bgLevel0Accent },
}));

const styles = StyleSheet.create({
  frame: { padding: SylvoSpace.one, borderWidth: 1, borderRadius: 4, overflow: 'hidden' },
  frameWithFooter: { paddingBottom: SylvoSpace.half },
  fullWidth: { borderRadius: 0, width: '100%' },
  media: { marginTop: -SylvoSpace.one, marginBottom: SylvoSpace.half },
  header: { marginBottom: SylvoSpace.half },
  footer: { marginTop: SylvoSpace.one, paddingTop: SylvoSpace.quarter },
  // Labels too long for one line get lines of their own.
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around' },
  action: { maxWidth: '100%' },
});

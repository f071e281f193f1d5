/*
 * Draws a box with a coloured strip, a body of header, text and actions, and a close button.
 * Whether it is visible is its own state: the cross switches that off and then calls the owner,
 * while an action's press leaves it alone. The type picks both the icon and the strip colour, and
 * isTight decides between one running text and two separate ones.
 */
import { type ReactElement, useState } from 'react';
import { Text as PlainText, StyleSheet, TouchableOpacity, View, type ViewProps } from 'react-native';
import Button from '@/sylvo/components/button/Button.component';
import { IconUIDismissSmall } from '@/sylvo/components/icons/interface/IconUIDismissSmall';
import UtilityIcon, { type UtilityName } from '@/sylvo/components/icons/UtilityIcon.component';
import { ACTIVE_OPACITY } from '@/sylvo/components/motion/activeOpacity';
import { SylvoSpace, SylvoTouchTargetSize } from '@/sylvo/components/spacing/spacing';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import Text from '@/sylvo/components/text/Text.component';
import { controlText } from '@/sylvo/components/texts/texts';
import { SylvoStyleSheet, useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';

/**
 * The whole object is spread onto a Button. Its text also serves as the React key, so the actions
 * of one notice need different texts.
 */
type NoticeAction = { text: string; onPress?: () => void; testID?: string; accessibilityLabel?: string };

type NoticeProps = ViewProps & {
  type?: UtilityName;
  header?: string;
  /** The text runs on behind the header, in place of a paragraph of its own. */
  isTight?: boolean;
  /**
   * An element is placed inside a Text in both layouts, so it must be one that can be nested in
   * text.
   */
  text?: string | ReactElement;
  actions?: readonly NoticeAction[];
  /** Called after the notice has hidden itself. */
  onDismiss?: () => void;
};

/** Once closed it stays away until it is mounted anew. */
function Notice({
  type = 'information',
  header = '',
  isTight = true,
  text = '',
  actions = [],
  onDismiss,
  style,
  testID,
  ...others
}: NoticeProps) {
  const [isShown, setIsShown] = useState(true);
  const strips = useSylvoStyles(stripColors);
  const themed = useSylvoStyles(themedStyles);
  // Has to stay below the hooks: React expects the same hooks at every render, also once the
  // notice is hidden.
  if (!isShown) return null;

  function dismiss() {
    // React batches updates made in a press, so this asks for the hiding, and onDismiss runs
    // before the notice is actually drawn away.
    setIsShown(false);
    onDismiss?.();
  }

  // Tight, one Text holds both parts, and the space after the header parts them: "Neu" and
  // "Live-Übertragung" read "Neu Live-Übertragung". Otherwise the header, if there is one, and the
  // text get a Text each. Boolean() matters because an empty header would otherwise put a bare
  // string into a View, which React Native rejects. The ids of the inner parts derive from testID
  // and stay unset without it. The own style comes after the caller's, so its vertical margins and
  // row direction win.
  return (
    <View {...others} testID={testID} style={[style, styles.notice]}>
      <View style={[styles.strip, strips[type]]}>
        <UtilityIcon utilityName={type} color="white" />
      </View>
      <View style={[styles.content, themed.content, isTight && styles.tightContent]}>
        {(isTight || Boolean(header)) && (
          <Text level="small" isTight={isTight} testID={testID && `${testID}-text`}>
            {Boolean(header) && (
              <PlainText style={[themed.header, isTight && styles.tightLine]}>{header} </PlainText>
            )}
            {isTight && <PlainText style={styles.tightLine}>{text}</PlainText>}
          </Text>
        )}
        {!isTight && (
          <Text level="small" testID={testID && `${testID}-tight-text`}>
            {text}
          </Text>
        )}
        {actions.map(action => (
          <View key={action.text} style={styles.action}>
            <Button {...action} buttonType="subtle" size="small" />
          </View>
        ))}
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={controlText('dismiss')}
        testID={testID && `${testID}-dismiss`}
        activeOpacity={ACTIVE_OPACITY}
        onPress={dismiss}
        style={styles.close}
      >
        <IconUIDismissSmall color="subtle" />
      </TouchableOpacity>
    </View>
  );
}

export default withSpace(Notice);

/**
 * Looked up by type, so each utility name needs an entry here. The colours depend on the theme,
 * which is why the component gets them through a hook.
 */
const stripColors = SylvoStyleSheet.create(colors => ({
  information: { backgroundColor: colors.utilityInformation },
  confirmation: { backgroundColor: colors.utilityConfirmation },
  warning: { backgroundColor: colors.utilityWarning },
  critical: { backgroundColor: colors.utilityCritical },
}));

const themedStyles = SylvoStyleSheet.create(colors => ({
  content: { backgroundColor: colors.bgLevel0, borderColor: colors.divider },
  header: { color: colors.contentContrast, fontWeight: 'bold', fontSize: 14 },
}));

/**
 * The content has no left border because the strip closes that side, and its wide right padding
 * leaves room where the absolutely placed close button lies. In the tight layout tightContent
 * comes later in the style array and replaces the smaller vertical padding.
 */
const styles = StyleSheet.create({
  notice: { flexDirection: 'row', marginTop: SylvoSpace.one, marginBottom: SylvoSpace.one },
  strip: {
    maxWidth: SylvoTouchTargetSize.UNSAFE_minimum,
    padding: SylvoSpace.half,
    justifyContent: 'center',
    borderTopLeftRadius: 4,
    borderBottomLeftRadius: 4,
  },
  content: {
    justifyContent: 'center',
    flex: 1,
    paddingVertical: SylvoSpace.quarter,
    paddingLeft: SylvoSpace.half,
    paddingRight: SylvoSpace.oneAndHalf,
    borderWidth: 1,
    borderLeftWidth: 0,
    borderTopRightRadius: 4,
    borderBottomRightRadius: 4,
  },
  tightContent: { paddingVertical: SylvoSpace.half },
  tightLine: { lineHeight: 16 },
  action: { flexDirection: 'row', paddingTop: SylvoSpace.half },
  close: {
    position: 'absolute',
    top: SylvoSpace.quarter,
    // As far as the edge of the screen: beyond it, a browser would let the whole page slide sideways.
    right: -SylvoSpace.one,
    width: SylvoTouchTargetSize.default - SylvoSpace.half,
    height: SylvoTouchTargetSize.default,
    // The touch area reaches out of the notice and covers no text. The cross stands inside, by the first line.
    alignItems: 'flex-start',
    paddingTop: 6,
  },
});

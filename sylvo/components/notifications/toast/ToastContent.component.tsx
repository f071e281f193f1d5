/*
 * Draws the card of a toast: a coloured strip with an icon, the text, an optional action button
 * and a close button. It knows neither time nor movement, which belong to the toast component
 * around it. Its colours come straight from the light palette, and the export holds everything
 * inside to the light environment to match.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { os } from '@/platform/os';
import Button from '@/sylvo/components/button/Button.component';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { IconUIDismissSmall } from '@/sylvo/components/icons/interface/IconUIDismissSmall';
import UtilityIcon, { type UtilityName } from '@/sylvo/components/icons/UtilityIcon.component';
import { ACTIVE_OPACITY } from '@/sylvo/components/motion/activeOpacity';
import { SylvoSpace, SylvoTouchTargetSize } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { controlText } from '@/sylvo/components/texts/texts';
import { withEnvironment } from '@/sylvo/components/theme/theme';

export type ToastAction = { text: string; onPress: () => void };

export type ToastContentProps = {
  type?: UtilityName;
  text?: string;
  /** Its press leaves the toast on screen. A critical toast can't do without. */
  action?: ToastAction;
  style?: StyleProp<ViewStyle>;
  /**
   * Called right at the press of the close button. The toast components pass their own slide here
   * and call their owner's onDismiss after it.
   */
  onDismiss?: () => void;
  testID?: string;
  accessibilityLabel?: string;
};

function ToastContent({
  type = 'information',
  text,
  action,
  style,
  onDismiss,
  testID,
  accessibilityLabel,
}: ToastContentProps) {
  // A critical toast has no time limit, as getToastDurationMillis gives -1 for it. The check runs
  // while rendering, so ToastMessenger.show returns normally and the error comes up when the toast
  // is drawn.
  if (type === 'critical' && !action) {
    throw new Error('Critical Toast must implement actionTitle and onActionPress');
  }

  // The strip is hidden from screen readers, since its icon is no content of its own. The caller's
  // style comes after the card's and so can override it.
  return (
    <View
      accessibilityRole="alert"
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      style={[styles.card, style]}
    >
      <View aria-hidden style={[styles.strip, stripColors[type]]}>
        <UtilityIcon utilityName={type} size="large" color="white" />
      </View>
      <View style={styles.message}>
        <Text level="small" color="subtle">
          {text}
        </Text>
        {action && (
          <View style={styles.action}>
            <Button text={action.text} buttonType="subtle" size="small" onPress={action.onPress} />
          </View>
        )}
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={controlText('dismiss')}
        accessibilityHint={controlText('dismissAlert')}
        activeOpacity={ACTIVE_OPACITY}
        onPress={onDismiss}
        style={styles.close}
      >
        <IconUIDismissSmall color="subtle" />
      </TouchableOpacity>
    </View>
  );
}

/**
 * The card's background is light in every theme. Without the fixed environment the text, the
 * button and the cross would take the colours of a dark theme and could be hard to see on it.
 */
export default withEnvironment(ToastContent, 'light');

/**
 * Plain styles are enough here, as these colours don't follow the theme. The keys are the utility
 * types, looked up by stripColors[type].
 */
const stripColors = StyleSheet.create({
  information: { backgroundColor: ColorsLight.utilityInformation },
  confirmation: { backgroundColor: ColorsLight.utilityConfirmation },
  warning: { backgroundColor: ColorsLight.utilityWarning },
  critical: { backgroundColor: ColorsLight.utilityCritical },
});

/**
 * Android draws its shadow from elevation, the other platforms get a boxShadow. The strip repeats
 * the card's corner radius because the card doesn't clip its content; clipping it instead would
 * also cut off the part of the close button that reaches over the edge.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    width: '100%',
    marginRight: SylvoSpace.one,
    marginBottom: SylvoSpace.one,
    borderRadius: 4,
    backgroundColor: ColorsLight.bgLevel0,
    ...(os.name === 'android' ? { elevation: 2 } : { boxShadow: '0px 2px 2px rgba(0, 0, 0, 0.5)' }),
  },
  strip: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: SylvoSpace.half,
    borderTopLeftRadius: 4,
    borderBottomLeftRadius: 4,
  },
  message: { flex: 1, justifyContent: 'center', margin: SylvoSpace.one },
  action: { paddingTop: SylvoSpace.half },
  // Reaches over the card's edge, so that the small cross in its corner is easy to hit.
  close: {
    position: 'absolute',
    top: SylvoSpace.quarter,
    right: -SylvoSpace.oneAndQuarter,
    width: SylvoTouchTargetSize.UNSAFE_minimum,
    height: SylvoTouchTargetSize.UNSAFE_minimum,
  },
});

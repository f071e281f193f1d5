/*
 * Draws a button whose colours, height and text size come from tables, picked by `environment`,
 * `type` and `size`. The touch props and the visible body are built once and then wrapped in the
 * press component of the platform, with a ripple on Android and a fading touchable elsewhere. The
 * tables stand below the component, which works because it reads them only when it renders, after
 * the module has loaded.
 */
import {
  ActivityIndicator,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { os } from '@/platform/os';
import Colors from '@/sylvo/components/colors/Colors';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import type { Environment } from '@/sylvo/components/theme/theme';

type OstrelButtonProps = {
  title?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** Shows a spinner, and takes no presses. */
  isLoading?: boolean;
  environment?: Environment;
  type?: keyof typeof lightLooks;
  size?: keyof typeof heights;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A button with a palette of its own, from before the design system. */
export function OstrelButton({
  title = 'Default Title',
  onPress,
  disabled = false,
  isLoading = false,
  environment = 'light',
  type = 'default',
  size = 'default',
  containerStyle,
  testID,
}: OstrelButtonProps) {
  const looks = environment === 'dark' ? darkLooks : lightLooks;
  // The types rule out an unknown name, but if one arrived at run time, destructuring undefined
  // would throw. The default look takes its place.
  const { label, enabled, disabled: dimmed } = looks[type] ?? looks.default;
  // `as const` keeps the role a literal, since a plain string would be too wide for the type that
  // both touch components expect.
  const touch = {
    accessibilityRole: 'button',
    'aria-busy': isLoading,
    disabled: disabled || isLoading,
    // The small size alone is too low for a thumb.
    hitSlop: 4,
    onPress,
    testID,
  } as const;

  // Only `disabled` picks the dimmed look. A busy button keeps its full colour, with the spinner
  // in the colour of the label.
  const body = (
    <View style={[styles.body, heights[size] ?? heights.default, disabled ? dimmed : enabled]}>
      {isLoading && <ActivityIndicator size="small" color={label} style={styles.spinner} />}
      <Text style={[styles.label, labels[size] ?? labels.default, { color: label }]}>{title}</Text>
    </View>
  );

  // `containerStyle` goes to a wrapper here and straight to the touchable below, so on both paths
  // it styles the outermost element.
  if (os.name === 'android') {
    return (
      <View style={containerStyle}>
        {/* Behind the coloured body nobody would see the ripple. */}
        <Pressable {...touch} android_ripple={{ foreground: true }}>
          {body}
        </Pressable>
      </View>
    );
  }
  return (
    <TouchableOpacity {...touch} style={containerStyle}>
      {body}
    </TouchableOpacity>
  );
}

type Look = { label: string; enabled: ViewStyle; disabled: ViewStyle };

/**
 * Without a third argument the disabled body keeps the enabled colour, and the opacity fades it to
 * a fifth together with its label. `text` passes no colour at all, so it has no background in
 * either state.
 */
function look(label: string, backgroundColor?: string, disabledBackground = backgroundColor): Look {
  return {
    label,
    enabled: { backgroundColor },
    disabled: { backgroundColor: disabledBackground, opacity: 0.2 },
  };
}

/**
 * The default look is written out because it fades its background alone: white at 0.3 leaves the
 * label at full strength, which `look` can't do.
 */
const lightLooks = {
  default: {
    label: '#FF3500',
    enabled: { backgroundColor: 'white' },
    disabled: { backgroundColor: 'rgba(255,255,255,0.3)' },
  },
  primary: look(Colors.buttonLabelWhite, Colors.buttonPrimary),
  secondary: look(Colors.buttonLabelWhite, Colors.leButtonStandardSecondaryBg, Colors.buttonPrimary),
  subtle: look(Colors.leButtonStandardSubtleLabel, Colors.leButtonStandardSubtleBg),
  text: look(Colors.leContentSubtle),
  confirm: look(Colors.buttonLabelWhite, Colors.buttonConfirm),
  destroy: look(Colors.leButtonStandardSubtleLabel, Colors.buttonDestroy),
};

/**
 * Starts from the light table, so `default`, `primary` and `confirm` are the same in both
 * environments and a change to them above shows here too.
 */
const darkLooks: typeof lightLooks = {
  ...lightLooks,
  secondary: look(Colors.buttonLabelWhite, Colors.deButtonStandardSecondaryBg),
  subtle: look(Colors.deButtonStandardSubtleLabel, Colors.deButtonStandardSubtleBg),
  text: look(Colors.deButtonStandardSubtleLabel),
  destroy: look(Colors.buttonLabelWhite, Colors.buttonDestroy),
};

const styles = StyleSheet.create({
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: SylvoSpace.quarter,
    borderRadius: 4,
  },
  spinner: { marginLeft: SylvoSpace.one },
  label: { flexShrink: 1, fontWeight: '700', textAlign: 'center' },
});

/**
 * These are minimum heights, so a title that wraps makes the button grow. With the hit slop of 4
 * on each side, 36 asks for a touch height of 44.
 */
const heights = StyleSheet.create({
  default: { minHeight: 56 },
  medium: { minHeight: 48 },
  small: { minHeight: 36 },
  /** For a few in a row, which share its width. */
  narrow: { minHeight: 36 },
});

/**
 * `size` is a key of `heights` but picks from this table too, so a new size needs an entry in
 * both.
 */
const labels = StyleSheet.create({
  default: { fontSize: 18, marginHorizontal: 18 },
  medium: { fontSize: 16, marginHorizontal: 14 },
  small: { fontSize: 14, marginHorizontal: 14 },
  narrow: { fontSize: 14, marginHorizontal: SylvoSpace.quarter },
});

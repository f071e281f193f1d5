/*
 * Draws a short text as a button for the right end of a header, styled after the platform.
 * CallSupportNavButton is built on it.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { type Environments, fontWeight, squareDefaultHitSlop } from '@/app/components/AppStyles';
import { os } from '@/platform/os';
import Colors from '@/sylvo/components/colors/Colors';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';

/**
 * Taken from the keys of Environments, so an environment added there is accepted here and must
 * also get a colour below.
 */
export type HeaderButtonEnvironment = keyof typeof Environments;

type RightHeaderTextButtonProps = {
  title: string;
  /** Nothing is drawn without it. */
  visible?: boolean;
  /**
   * Absent: the text is black.
   */
  env?: HeaderButtonEnvironment;
  fontSize?: number;
  /**
   * Takes no presses and is drawn very faint.
   */
  disabled?: boolean;
  testID?: string;
  onPress?: () => void;
};

export function RightHeaderTextButton({
  title,
  visible = false,
  env,
  fontSize = 14,
  disabled = false,
  testID = 'rightHeaderTextButtonTestID',
  onPress,
}: RightHeaderTextButtonProps) {
  if (!visible) return null;
  // The title "Help" stays as it is in semibold on iOS, and becomes "HELP" in medium weight
  // elsewhere. Tests that look for the text depend on this.
  const isIos = os.name === 'ios';
  return (
    <TouchableOpacity
      testID={testID}
      accessibilityRole="button"
      hitSlop={squareDefaultHitSlop}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, disabled && styles.disabled]}
    >
      <Text
        style={{
          fontSize,
          fontWeight: isIos ? fontWeight.semibold : fontWeight.medium,
          color: env ? colors[env] : 'black',
        }}
      >
        {isIos ? title : title.toUpperCase()}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * The check with satisfies makes a missing or unknown environment a type error, so the lookup by
 * env finds a colour for each of them.
 */
const colors = {
  light: Colors.leContentSubtle,
  dark: Colors.deContentSubtle,
  action: Colors.utilityAction,
  orange: 'white',
} satisfies Record<HeaderButtonEnvironment, string>;

const styles = StyleSheet.create({
  // With the area around it, high enough for a thumb.
  button: { minHeight: SylvoSpace.oneAndHalf, justifyContent: 'center', marginRight: SylvoSpace.one },
  disabled: { opacity: 0.1 },
});

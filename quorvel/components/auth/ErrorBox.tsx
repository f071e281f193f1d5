/*
 * Shows an error message beside an icon and, unless told not to, also speaks it. The text carries
 * the alert role, while the box around it has the label for log-in errors.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { speech } from '@/platform/speech';
import { logInLabel } from '@/quorvel/components/texts/texts';
import { IconHelp } from '@/sylvo/components/icons/application/IconHelp';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';

type ErrorBoxProps = {
  message: string;
  /** Whether people who hear the screen are told as well. */
  isSpoken?: boolean;
  testID: string;
};

export function ErrorBox({ message, isSpoken = true, testID }: ErrorBoxProps) {
  // Speaks after the first drawing and again when the message changes or isSpoken turns true.
  // Drawing the same message anew stays silent; a box that is removed and shown again speaks
  // again.
  useEffect(() => {
    if (isSpoken) speech.speak(message);
  }, [message, isSpoken]);

  return (
    <View testID={testID} accessibilityLabel={logInLabel('error')} style={styles.box}>
      <IconHelp size="large" color="contrast" />
      <Text accessibilityRole="alert" color="contrast" style={styles.message}>
        {message}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SylvoSpace.half,
    padding: SylvoSpace.threeQuarter,
    borderRadius: 4,
    backgroundColor: 'rgba(0, 0, 0, 0.21)',
  },
  message: { flex: 1 },
});

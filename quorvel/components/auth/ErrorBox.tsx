import { StyleSheet, View } from 'react-native';
import { logInLabel } from '@/quorvel/components/texts/texts';
import { IconHelp } from '@/sylvo/components/icons/application/IconHelp';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';

type ErrorBoxProps = { message: string; testID: string };

export function ErrorBox({ message, testID }: ErrorBoxProps) {
  return (
    <View testID={testID} accessibilityLabel={logInLabel('error')} style={styles.box}>
      <IconHelp size="large" color="contrast" />
      <Text
        accessibilityRole="alert"
        accessibilityLiveRegion="polite"
        color="contrast"
        style={styles.message}
      >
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

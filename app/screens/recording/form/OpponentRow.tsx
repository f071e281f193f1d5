/*
 * Draws a pressable row with a title above a smaller subtitle, and leaves what a press means to
 * its caller.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { useColors } from '@/sylvo/components/theme/theme';

type OpponentRowProps = {
  title: string;
  subtitle: string;
  /**
   * Called without the press event, so a handler can't come to depend on it.
   */
  onPress: () => void;
  /**
   * Set on both the outer view and the title text, so a test can find the row or read its title by
   * it.
   */
  testID: string;
  buttonTestID?: string;
};

/** An opponent to choose, and what tells it from others of its name. */
export function OpponentRow({ title, subtitle, onPress, testID, buttonTestID }: OpponentRowProps) {
  const { bgLevel0 } = useColors();
  return (
    <View testID={testID}>
      <TouchableOpacity
        accessibilityRole="button"
        testID={buttonTestID}
        onPress={() => onPress()}
        style={[styles.row, { backgroundColor: bgLevel0 }]}
      >
        <Text color="contrast" testID={testID}>
          {title}
        </Text>
        <Text level="small" color="subtle">
          {subtitle}
        </Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: SylvoSpace.half, paddingHorizontal: SylvoSpace.one },
});

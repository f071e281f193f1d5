/*
 * Draws instructions as a numbered list and makes a phrase tappable in each row that an entry of
 * actionText points to.
 */
import { StyleSheet, View } from 'react-native';
import { fontWeight } from '@/app/components/AppStyles';
import { LinkedText } from '@/app/screens/install/LinkedText';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import type { LinkedPhrase } from './createLinkedActionText';

type NumberedInstructionsProps = { instructions: readonly string[]; actionText?: readonly LinkedPhrase[] };

/** What to do, one thing after the other. */
export function NumberedInstructions({ instructions, actionText }: NumberedInstructionsProps) {
  return (
    <View style={styles.list}>
      {instructions.map((instruction, position) => {
        // The index counts from zero, the number on the screen from one: an entry with index 2
        // belongs to the row numbered 3. Only the first entry for a row is used, and an index past
        // the end matches no row.
        const link = actionText?.find(({ index }) => index === position);
        // The instruction serves as the row's key, so the texts within one list have to differ.
        return (
          <View key={instruction} style={styles.row}>
            <Text level="small" color="subtle" style={styles.number}>
              {position + 1}
            </Text>
            <View style={styles.instruction}>
              {link ? (
                <LinkedText level="small" text={instruction} phrase={link.text} onPress={link.onPress} />
              ) : (
                <Text level="small">{instruction}</Text>
              )}
            </View>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { width: '100%', marginTop: 18, gap: 18 },
  row: { flexDirection: 'row' },
  number: { marginRight: SylvoSpace.one, fontWeight: fontWeight.semibold },
  instruction: { flex: 1 },
});

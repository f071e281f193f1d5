/*
 * Draws a section's subtitle as small, subtle text, set in from the sides by the same space as the
 * title's band, so that both line up.
 */
import { StyleSheet } from 'react-native';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';

/** Explains a section, below its title. */
export function SectionSubHeader({ subtitle }: { subtitle: string }) {
  return (
    <Text level="small" color="subtle" style={styles.subtitle}>
      {subtitle}
    </Text>
  );
}

const styles = StyleSheet.create({
  subtitle: { marginHorizontal: SylvoSpace.one, marginBottom: SylvoSpace.half },
});

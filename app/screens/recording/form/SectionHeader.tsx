/*
 * Draws a section's title as small, subtle text at the bottom of a band at least 44 high.
 */
import { StyleSheet, View } from 'react-native';
import { fontWeight } from '@/app/components/AppStyles';
import { os } from '@/platform/os';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';

/** The title of a list's section. A single blank keeps its place empty, no title takes none. */
export function SectionHeader({ title }: { title?: string }) {
  // A title of ' ' is truthy and gets past this check. Below, its trimmed text is empty, so the
  // band stands without being announced as a header.
  if (!title) return null;
  return (
    <View style={styles.band}>
      <Text
        accessibilityRole={title.trim() ? 'header' : undefined}
        level="small"
        color="subtle"
        style={styles.title}
      >
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    minHeight: 44,
    justifyContent: 'flex-end',
    paddingHorizontal: SylvoSpace.one,
    paddingBottom: SylvoSpace.quarter,
  },
  title: { fontWeight: os.name === 'ios' ? fontWeight.semibold : fontWeight.bold },
});

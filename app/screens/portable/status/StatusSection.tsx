import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { fontWeight } from '@/app/components/AppStyles';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';

/** A heading, and the blocks that belong to it. */
export const StatusSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { width: '100%' },
  title: {
    marginLeft: SylvoSpace.one,
    paddingTop: SylvoSpace.one,
    paddingBottom: 6,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: fontWeight.bold,
    color: ColorsDark.contentSubtle,
  },
});

import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { fontWeight } from '@/app/components/AppStyles';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';

export type Section = {
  title: string;
  /** In the order in which they show. Blocks that aren't visible aren't mounted either. */
  data: { element: ReactElement<{ testID: string }>; visible?: boolean }[];
};

/** Blocks below the headings to which they belong. */
export const StatusSection = ({ sections }: { sections: Section[] }) =>
  sections.map(({ title, data }) => (
    <View key={title} style={styles.section}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {data.map(
        ({ element, visible = true }) =>
          visible && <StatusItem key={element.props.testID}>{element}</StatusItem>,
      )}
    </View>
  ));

const StatusItem = ({ children }: { children: ReactNode }) => <View style={styles.item}>{children}</View>;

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
  item: {
    width: '100%',
    // The next item covers the rule of a block that draws nothing.
    marginTop: -1,
    borderTopWidth: 1,
    borderTopColor: ColorsDark.bgLevel0Accent,
    backgroundColor: ColorsDark.bgLevel0,
  },
});

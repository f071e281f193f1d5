/*
 * Wraps a tab's content in the dark theme, between the status toolbar and a thin strip that marks
 * the tab. The strip has one segment for each entry of homeTabNames and colours the one equal to
 * `tab`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppStyles } from '@/app/components/AppStyles';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { type HomeTabs, homeTabNames } from './homeTabs';
import { StatusToolbar } from './StatusToolbar';

type TabLayoutProps = { tab: keyof HomeTabs; testID?: string; children?: ReactNode };

/** What the tabs of a portable camera's home share: the camera's state above, and below where the tab stands. */
export function TabLayout({ tab, testID, children }: TabLayoutProps) {
  return (
    <EnvironmentProvider envOverride="dark">
      <View testID={testID} style={styles.tab}>
        <StatusToolbar />
        <View style={AppStyles.fitParentV}>{children}</View>
        <View style={styles.indicator}>
          {homeTabNames.map(name => (
            <View key={name} style={[styles.segment, name === tab && styles.ownSegment]} />
          ))}
        </View>
      </View>
    </EnvironmentProvider>
  );
}

/**
 * Segments share the width equally, so with three names each is a third wide. They line up with
 * the tab bar only while homeTabNames keeps the order of its tabs.
 */
const styles = StyleSheet.create({
  tab: { flex: 1, backgroundColor: ColorsDark.bgLevel1 },
  indicator: {
    flexDirection: 'row',
    height: 5,
    borderTopWidth: 1,
    borderTopColor: ColorsDark.bgLevel1Accent,
    backgroundColor: ColorsDark.bgLevel1,
  },
  segment: { flex: 1 },
  ownSegment: { backgroundColor: ColorsDark.contentDefault },
});

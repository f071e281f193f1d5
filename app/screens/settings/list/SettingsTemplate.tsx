import type { ReactNode } from 'react';
import { Image, Text as PlainText, SectionList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppStyles } from '@/app/components/AppStyles';
import { SectionListItemSeparator } from '@/app/components/list/SectionListItemSeparator';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { SettingsRow } from './SettingsRow';
import type { SettingsItem, SettingsSection } from './settingsItem';

/** Draws a page of settings from sections that its screen builds anew at every draw. */
export function SettingsTemplate({ sections }: { sections: readonly SettingsSection[] }) {
  return (
    <EnvironmentProvider envOverride="light">
      <OstrelStatusBar contentType="transparent" />
      <View style={styles.page}>
        <SectionList<SettingsItem, SettingsSection>
          testID="settings-page-scroll-view"
          sections={sections}
          keyExtractor={(item, index) => item.key ?? String(index)}
          stickySectionHeadersEnabled={false}
          // Headers and footers count too.
          initialNumToRender={20 + 2 * sections.length}
          keyboardShouldPersistTaps="handled"
          renderSectionHeader={({ section }) => <SectionTop {...section} />}
          renderItem={({ item }) => <SettingsRow item={item} />}
          renderSectionFooter={({ section }) => <SectionEnd {...section} />}
          ListFooterComponent={<BottomInset />}
          contentContainerStyle={AppStyles.readableWidth}
        />
      </View>
    </EnvironmentProvider>
  );
}

function SectionTop({ title, titleIcon, titleIconTint, description, testID }: SettingsSection) {
  return (
    <View testID={testID} style={styles.top}>
      {title ? (
        <View style={styles.titleRow}>
          {titleIcon && (
            <Image
              source={titleIcon}
              tintColor={titleIconTint ?? ColorsLight.contentSubtle}
              style={styles.titleIcon}
            />
          )}
          <Text accessibilityRole="header" level="small" style={styles.title}>
            {title}
          </Text>
        </View>
      ) : null}
      {description ? <Explanation>{description}</Explanation> : null}
    </View>
  );
}

function SectionEnd({ footer, hideSeparator }: SettingsSection) {
  if (footer) return <Explanation>{footer}</Explanation>;
  return hideSeparator ? null : <SectionListItemSeparator />;
}

const Explanation = ({ children }: { children: ReactNode }) => (
  <View style={styles.explanation}>
    <PlainText style={styles.explanationText}>{children}</PlainText>
  </View>
);

const BottomInset = () => <View style={{ height: useSafeAreaInsets().bottom }} />;

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: 20, backgroundColor: ColorsLight.bgLevel1 },
  top: { paddingTop: 24, paddingBottom: 6 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 7, paddingHorizontal: SylvoSpace.one },
  titleIcon: { width: 20, height: 20, resizeMode: 'contain' },
  title: { flexShrink: 1, fontWeight: 'bold' },
  explanation: { paddingVertical: 13, paddingLeft: SylvoSpace.one, paddingRight: 35 },
  explanationText: { fontSize: 14, lineHeight: 18, color: ColorsLight.contentSubtle },
});

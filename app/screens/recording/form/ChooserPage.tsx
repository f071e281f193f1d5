import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppStyles } from '@/app/components/AppStyles';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

/** The light page behind a list from which one thing is chosen for a form. */
export function ChooserPage({ children }: { children: ReactNode }) {
  return (
    <EnvironmentProvider envOverride="light">
      <OstrelStatusBar contentType="transparent" />
      <View style={[AppStyles.fitParentV, styles.page]}>
        <SafeAreaView edges={['bottom']} style={AppStyles.safeArea}>
          {children}
        </SafeAreaView>
      </View>
    </EnvironmentProvider>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: SylvoSpace.oneAndQuarter, backgroundColor: ColorsLight.bgLevel1 },
});

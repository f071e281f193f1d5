/*
 * Shows the name of the current installation as a header's title. The name comes from the store,
 * so the title follows when it changes there. A long one may take two lines and shrink to 70% of
 * its size.
 */
import { HeaderTitle } from '@react-navigation/elements';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { getCurrentInstallationName } from '@/app/state/selectors/currentInstallation';
import { ColorsDark, ColorsLight } from '@/sylvo/components/colors/palettes';
import type { Environment } from '@/sylvo/components/theme/theme';

export function InstallationName({ envOverride = 'dark' }: { envOverride?: Environment }) {
  // The general name stands in for null or undefined only; an empty name would be shown as it is.
  const name = useAppSelector(getCurrentInstallationName) ?? OstrelI18n.t('recordingCrud.veyraCamera');
  return (
    <View style={styles.row}>
      <HeaderTitle
        numberOfLines={2}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
        style={[styles.name, nameColors[envOverride]]}
      >
        {name}
      </HeaderTitle>
    </View>
  );
}

/**
 * The keys are the values of `Environment`, which lets `envOverride` pick the colour directly.
 */
const nameColors = StyleSheet.create({
  dark: { color: ColorsDark.contentContrast },
  light: { color: ColorsLight.contentContrast },
});

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  name: { flexShrink: 1, textAlign: 'center' },
});

/*
 * Draws a centred spinner with a headline below it for each given line, inside a forced light
 * theme. The lines are their own React keys, so a caller must not pass the same text twice.
 */
import { StyleSheet, View } from 'react-native';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Spinner from '@/sylvo/components/spinner/Spinner.component';
import Headline from '@/sylvo/components/text/Headline.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

/** Says what the installer waits for. Nothing can be pressed. */
export const WaitingPage = ({ lines }: { lines: readonly string[] }) => (
  <EnvironmentProvider envOverride="light">
    <OstrelStatusBar contentType="transparent" />
    <View style={styles.page}>
      <View style={styles.column}>
        <Spinner />
        {lines.map(line => (
          <Headline key={line} level="3" alignment="center">
            {line}
          </Headline>
        ))}
      </View>
    </View>
  </EnvironmentProvider>
);

/**
 * The background comes straight from the light palette to match envOverride above; change both
 * together, or the texts may lose their contrast.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: ColorsLight.bgLevel0 },
  column: { width: '85%', alignItems: 'center', gap: SylvoSpace.oneAndHalf },
});

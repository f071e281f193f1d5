import { StyleSheet, View } from 'react-native';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Spinner from '@/sylvo/components/spinner/Spinner.component';
import Subhead from '@/sylvo/components/text/Subhead.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

/** Waits for a portable camera. Without a text it is about to move on. */
export const ConnectingPage = ({ text }: { text?: string }) => (
  <EnvironmentProvider envOverride="dark">
    <OstrelStatusBar contentType="dark" />
    <View style={styles.page}>
      {text && (
        <>
          <Spinner size="large" color="white" />
          <Subhead alignment="center" aria-live="polite">
            {text}
          </Subhead>
        </>
      )}
    </View>
  </EnvironmentProvider>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SylvoSpace.two,
    padding: 20,
    backgroundColor: ColorsDark.bgLevel1,
  },
});

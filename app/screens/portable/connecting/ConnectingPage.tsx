/*
 * Draws a spinner above a line of text in the middle of a dark page, and passes the text to
 * useSpokenChanges. Spinner and text come and go together, while the back button depends on
 * onLeave alone, so a page with neither prop is an empty dark surface.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSpokenChanges } from '@/app/components/hooks/useSpoken';
import { BackButton } from '@/app/components/navigationButtons/BackButton';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Spinner from '@/sylvo/components/spinner/Spinner.component';
import Subhead from '@/sylvo/components/text/Subhead.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

type ConnectingPageProps = {
  /** Without one, the page is about to move on. */
  text?: string;
  /** For a page without a header: puts a back button into the corner. */
  onLeave?: () => void;
};

/** Waits for a portable camera. */
export function ConnectingPage({ text, onLeave }: ConnectingPageProps) {
  // Stands outside the condition below, as a hook must run on each render, and so also receives
  // undefined.
  useSpokenChanges(text);
  return (
    <EnvironmentProvider envOverride="dark">
      <OstrelStatusBar contentType="dark" />
      <View style={styles.page}>
        {text && (
          <>
            <Spinner size="large" color="white" />
            <Subhead alignment="center">{text}</Subhead>
          </>
        )}
        {onLeave && (
          <SafeAreaView edges={['top', 'left']} style={styles.back}>
            <BackButton onPress={onLeave} />
          </SafeAreaView>
        )}
      </View>
    </EnvironmentProvider>
  );
}

/**
 * The back button is positioned absolutely, so the spinner and text don't shift when it appears
 * during the wait.
 */
const styles = StyleSheet.create({
  back: { position: 'absolute', top: 0, left: 0 },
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

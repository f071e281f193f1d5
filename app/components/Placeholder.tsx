import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import actionBackground from '@/assets/action-background.jpg';
import Colors from '@/sylvo/components/colors/Colors';
import Spinner from '@/sylvo/components/spinner/Spinner.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { AppStyles } from './AppStyles';
import { useTimeout } from './hooks/useTimeout';

/** A usual start is over by then, and a spinner would only flash up. */
const PATIENCE_MS = 1000;

/** The dark picture that stays on screen from the start of the app until there is something to show. */
export function Placeholder() {
  const [isSlow, setIsSlow] = useState(false);
  useTimeout(() => setIsSlow(true), PATIENCE_MS);

  return (
    <View style={[AppStyles.fitParentV, AppStyles.centerContent, styles.dark]}>
      <OstrelStatusBar />
      <Image source={actionBackground} style={AppStyles.backgroundImage} />
      {isSlow && (
        <EnvironmentProvider envOverride="dark">
          <Spinner />
        </EnvironmentProvider>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ dark: { backgroundColor: Colors.deBgLevel0Accent } });

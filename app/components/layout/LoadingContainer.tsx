import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Colors from '@/sylvo/components/colors/Colors';
import Spinner from '@/sylvo/components/spinner/Spinner.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

export const DARK = 'dark';
export const LIGHT = 'light';

type LoadingContainerProps = {
  children?: ReactNode;
  loading?: boolean;
  /** The background while loading. */
  mode?: typeof DARK | typeof LIGHT;
  testID?: string;
};

/** While it loads, a spinner takes the place of the children. They are built anew afterwards. */
export function LoadingContainer({ children, loading = false, mode, testID }: LoadingContainerProps) {
  return (
    <View testID={testID} style={styles.container}>
      {loading ? (
        // The spinner's colour has to suit the cover, not the screen around it.
        <EnvironmentProvider envOverride={mode === DARK ? 'dark' : 'light'}>
          <View style={[StyleSheet.absoluteFill, styles.cover, mode && covers[mode]]}>
            <Spinner />
          </View>
        </EnvironmentProvider>
      ) : (
        children
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: '100%', height: '100%' },
  cover: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.leBgLevel0,
  },
});

const covers = StyleSheet.create({
  [DARK]: { backgroundColor: Colors.deBgLevel1 },
  [LIGHT]: { backgroundColor: Colors.leBgLevel1 },
});

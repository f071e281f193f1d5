import type { StackNavigationOptions } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import type { AppRoutes } from '@/app/state/navigation/routes';
import { WalkthroughKey } from '@/app/state/records/WalkthroughKey';
import Colors from '@/sylvo/components/colors/Colors';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { CameraControls } from './CameraControls';
import { GettingStarted } from './GettingStarted';
import { PracticeMode } from './PracticeMode';

type WalkthroughProps = ScreenProps<typeof AppRoutes.WALKTHROUGH>;

/** Explains the camera in a few pages. The route says which walkthrough it is. */
export function WalkthroughComponent({ route }: WalkthroughProps) {
  return (
    <EnvironmentProvider envOverride="light">
      <SafeAreaView style={styles.screen}>{walkthroughOf(route.params.walkthrough)}</SafeAreaView>
    </EnvironmentProvider>
  );
}

export function WalkthroughScreenOptions({ route }: WalkthroughProps): StackNavigationOptions {
  return { headerShown: false, gestureEnabled: !route.params.hideNavBackFromWalkthrough };
}

function walkthroughOf(key?: WalkthroughKey) {
  switch (key) {
    case WalkthroughKey.GettingStarted:
      return <GettingStarted />;
    case WalkthroughKey.PracticeMode:
      return <PracticeMode />;
    case WalkthroughKey.CameraControls:
      return <CameraControls />;
    default:
      return null;
  }
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.leBgLevel0 } });

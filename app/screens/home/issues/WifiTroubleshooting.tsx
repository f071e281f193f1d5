/*
 * Puts the Offline content on a full screen of its own, with the light theme forced on it and a
 * transparent status bar above, and supplies the header options with a back button.
 */
import { useHeaderHeight } from '@react-navigation/elements';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CreateHeader, HeaderLeftType } from '@/app/components/header/CreateHeader';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { Op } from '@/app/logging/Op';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { Offline } from './Offline';

/** For a camera that is being installed and can't be reached over its own Wi-Fi. */
export const WifiTroubleshooting = withNavigationEvents(function WifiTroubleshooting() {
  // The header's height already includes the status bar, so the safe area below adds only the
  // bottom edge; adding the top one as well would count that strip twice.
  const paddingTop = useHeaderHeight();
  return (
    <EnvironmentProvider envOverride="light">
      <OstrelStatusBar contentType="transparent" />
      <SafeAreaView edges={['bottom']} style={[styles.screen, { paddingTop }]}>
        <Offline op={Op.CameraWifiOffline} installAttempt />
      </SafeAreaView>
    </EnvironmentProvider>
  );
});

export const WifiTroubleshootingOptions = () =>
  CreateHeader({ headerLeftConfig: { type: HeaderLeftType.BackButton } });

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: ColorsLight.bgLevel0 } });

import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CameraName } from '@/app/components/header/CameraName';
import { HelpNavButton } from '@/app/components/navigationButtons/HelpNavButton';
import { HeaderStyles } from '@/app/components/screen/HeaderStyles';
import { isAndroid13PixelDevice } from '@/app/connectivity';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

/** The dark bar of the set-up's first steps. No swipe leads back: it would be a slip of the thumb. */
export const portableSetupHeader = (backButton: ReactNode, helpUrl: string): StackNavigationOptions => ({
  headerTransparent: false,
  headerStyle: HeaderStyles.deHeader,
  headerLeft: () => <EnvironmentProvider envOverride="dark">{backButton}</EnvironmentProvider>,
  headerTitle: () => (
    <EnvironmentProvider envOverride="dark">
      <CameraName />
    </EnvironmentProvider>
  ),
  headerRight: () => <HeaderHelpButton url={helpUrl} />,
  gestureEnabled: false,
  gestureResponseDistance: -1,
});

/** On these phones the way to the help page would lead off the camera's Wi-Fi, and they don't come back by themselves. */
const HeaderHelpButton = ({ url }: { url: string }) =>
  isAndroid13PixelDevice() ? (
    <View style={HeaderStyles.emptyRightButton} />
  ) : (
    <EnvironmentProvider envOverride="dark">
      <HelpNavButton url={url} />
    </EnvironmentProvider>
  );

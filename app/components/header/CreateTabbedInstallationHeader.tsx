import type { StackNavigationOptions } from '@react-navigation/stack';
import { TabbedBackButton } from '@/app/components/navigationButtons/TabbedBackButton';
import { TabbedSettingsButton } from '@/app/components/navigationButtons/TabbedSettingsButton';
import { HeaderStyles } from '@/app/components/screen/HeaderStyles';
import type { Environment } from '@/sylvo/components/theme/theme';
import { commonHeaderOptions } from './commonHeaderOptions';
import { InstallationName } from './InstallationName';

type TabbedInstallationHeaderOptions = { envOverride?: Environment; showSettings?: boolean };

/** For the portable camera's screens. Its back button takes the phone off the camera's Wi-Fi. */
export function CreateTabbedInstallationHeader({
  envOverride = 'dark',
  showSettings = true,
}: TabbedInstallationHeaderOptions = {}): StackNavigationOptions {
  return {
    ...commonHeaderOptions,
    headerStyle: envOverride === 'dark' ? HeaderStyles.deHeader : HeaderStyles.leHeader,
    headerTitle: () => <InstallationName envOverride={envOverride} />,
    headerLeft: () => <TabbedBackButton envOverride={envOverride} />,
    headerRight: () => showSettings && <TabbedSettingsButton envOverride={envOverride} />,
    // A swipe would leave the screen without leaving the Wi-Fi.
    gestureEnabled: false,
  };
}

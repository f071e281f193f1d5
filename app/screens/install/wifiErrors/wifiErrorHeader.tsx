import type { StackNavigationOptions } from '@react-navigation/stack';
import { CreateTabbedInstallationHeader } from '@/app/components/header/CreateTabbedInstallationHeader';
import { BackButton } from '@/app/components/navigationButtons/BackButton';
import { HeaderStyles } from '@/app/components/screen/HeaderStyles';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

/** A light bar with nothing but the way back. */
export const wifiErrorHeader = (): StackNavigationOptions => ({
  ...CreateTabbedInstallationHeader({ envOverride: 'light' }),
  // The pages keep clear of it by themselves.
  headerTransparent: true,
  headerStyle: HeaderStyles.leHeader,
  headerTitle: () => null,
  headerLeft: () => (
    <EnvironmentProvider envOverride="light">
      <BackButton />
    </EnvironmentProvider>
  ),
  headerRight: () => null,
});

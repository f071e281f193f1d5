/*
 * Builds the navigation header of the camera's Wi-Fi page: a back button that can be hidden, a
 * help link and no title. It starts from the common options and overrides them, so the order of
 * the entries matters. The colours are fixed to the light palette, whatever the theme.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { commonHeaderOptions } from '@/app/components/header/commonHeaderOptions';
import { BackButton } from '@/app/components/navigationButtons/BackButton';
import { HelpNavButton } from '@/app/components/navigationButtons/HelpNavButton';
import { KIVO_CONNECT_CAMERA_TO_WIFI_HELP_URL } from '@/app/state/tables/helpLinks';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

type HeaderConfig = { onBack: () => void; isBackHidden?: boolean };

/** Only the handler leads away from the page: a swipe would leave it without leaving the camera's Wi-Fi. */
export const CreateHeader = ({ onBack, isBackHidden = false }: HeaderConfig): StackNavigationOptions => ({
  ...commonHeaderOptions,
  // Renders nothing where the stack would otherwise put a title.
  headerTitle: () => null,
  // The page's layout keeps clear of it.
  headerTransparent: true,
  headerStyle: styles.lightModeHeader,
  // When hidden this gives false, which React draws as nothing. The provider keeps the button
  // readable on the light background.
  headerLeft: () =>
    !isBackHidden && (
      <EnvironmentProvider envOverride="light">
        <BackButton testID="connect-device-back-button" onPress={onBack} />
      </EnvironmentProvider>
    ),
  headerRight: () => (
    <EnvironmentProvider envOverride="light">
      <HelpNavButton url={KIVO_CONNECT_CAMERA_TO_WIFI_HELP_URL} />
    </EnvironmentProvider>
  ),
  gestureEnabled: false,
});

/**
 * Elevation removes the shadow on Android, shadowColor the one on iOS.
 */
const styles = StyleSheet.create({
  lightModeHeader: {
    backgroundColor: ColorsLight.bgLevel0,
    borderBottomColor: 'transparent',
    elevation: 0,
    shadowColor: 'transparent',
  },
});

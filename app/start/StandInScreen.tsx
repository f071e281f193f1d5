/*
 * Draws one generic page for whatever route it is registered under. The route's name is the title
 * and also selects the buttons in Exits, so one component can serve many routes. The buttons lead
 * to an installation, the settings or a walkthrough, or log the user out. The header is configured
 * apart from the page, by the navigation state alone.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { CreateHeader, HeaderLeftType } from '@/app/components/header/CreateHeader';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { beginCameraSetup, logout } from '@/app/connectivity';
import { navigateToInstallation } from '@/app/state/navigation/navigateToInstallation';
import { openRoute } from '@/app/state/navigation/openRoute';
import { AppRoutes, InstallationRoutes, SettingsRoutes } from '@/app/state/navigation/routes';
import { WalkthroughKey } from '@/app/state/records/WalkthroughKey';
import { getAvailableInstallationsForUser } from '@/app/state/selectors/userInstallations';
import Button from '@/sylvo/components/button/Button.component';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

/** Says which screen belongs here, and leads on to those that exist. */
export const StandInScreen = withNavigationEvents(({ navigation, route }: ScreenProps) => (
  <EnvironmentProvider envOverride="light">
    <OstrelStatusBar contentType="transparent" />
    <View style={styles.page}>
      <Headline level="3" alignment="center">
        {route.name}
      </Headline>
      <Text alignment="center">This screen is not part of the app yet.</Text>
      <Exits navigation={navigation} route={route} />
    </View>
  </EnvironmentProvider>
));

/**
 * On a screen with nothing to go back to, canGoBack is false and the header gets no left button,
 * which would lead nowhere.
 */
export function StandInScreenOptions({ navigation }: ScreenProps): StackNavigationOptions {
  return CreateHeader({
    headerLeftConfig: navigation.canGoBack() ? { type: HeaderLeftType.BackButton } : undefined,
  });
}

/**
 * The hooks run before the switch, so their order is the same for every route. Moving the selector
 * into the one case that uses its result would break React's rules for hooks.
 */
function Exits({ navigation, route }: ScreenProps) {
  const dispatch = useAppDispatch();
  const installations = useAppSelector(getAvailableInstallationsForUser);
  const openSettings = () => openRoute(navigation, SettingsRoutes.USER_SETTINGS);

  switch (route.name) {
    case AppRoutes.HOME:
      return (
        <>
          {installations.map(installation => (
            <Button
              key={installation.installationId}
              text={installation.name ?? ''}
              onPress={() => {
                // The setup is dispatched before the navigation, so it has begun when the
                // installation's screen opens. Its result is not awaited, and the screen opens
                // however the setup ends.
                dispatch(beginCameraSetup(installation.installationId));
                navigateToInstallation(installation);
              }}
            />
          ))}
          <Button text="Settings" buttonType="subtle" onPress={openSettings} />
        </>
      );
    case InstallationRoutes.HOME:
      return <Button text="Settings" onPress={openSettings} />;
    // The log-out button doesn't navigate. TopStack chooses the screens by whether someone is
    // logged in, and exchanges them when that changes.
    case SettingsRoutes.USER_SETTINGS:
      // A value added to WalkthroughKey gets its button here without further change. Each value
      // serves as React key, label and route parameter, so the values must be distinct.
      return (
        <>
          {Object.values(WalkthroughKey).map(walkthrough => (
            <Button
              key={walkthrough}
              text={walkthrough}
              buttonType="subtle"
              onPress={() => openRoute(navigation, AppRoutes.WALKTHROUGH, { walkthrough })}
            />
          ))}
          <Button text="Log Out" buttonType="destroy" onPress={() => dispatch(logout())} />
        </>
      );
    // Any other route shows its name and the notice without buttons.
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    gap: 16,
    padding: 32,
    backgroundColor: ColorsLight.bgLevel0,
  },
});

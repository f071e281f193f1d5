/*
 * Shows the home of one camera and decides what opens in front of it. The camera comes from the
 * store by the id in the route, while `useInstallationData` refreshes it and calls `openWhatIsDue`
 * when there is something to decide on. The issues page can be opened from there, by a turn of
 * `hasIssues` and by a press on the banner, and all three go through `openIssues`. The setup
 * status picks the body: nothing yet, the wait for activation, or picture and recordings.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';
import { AppStyles } from '@/app/components/AppStyles';
import { commonHeaderOptions } from '@/app/components/header/commonHeaderOptions';
import { InstallationName } from '@/app/components/header/InstallationName';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { SettingsButton } from '@/app/components/navigationButtons/SettingsButton';
import { TabbedBackButton } from '@/app/components/navigationButtons/TabbedBackButton';
import { HeaderStyles } from '@/app/components/screen/HeaderStyles';
import { OrientationPreference } from '@/app/components/screen/OrientationPreference';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { useOnTurn } from '@/app/screens/home/issues/useOnTurn';
import { closeRoute } from '@/app/state/navigation/closeRoute';
import { openRoute } from '@/app/state/navigation/openRoute';
import { AppRoutes, InstallationIssuesRoutes, type InstallationRoutes } from '@/app/state/navigation/routes';
import type { RootState } from '@/app/state/RootState';
import { SetupStatus } from '@/app/state/records/InstallationRecord';
import { WalkthroughKey } from '@/app/state/records/WalkthroughKey';
import { isOutdoor } from '@/app/state/rules/installationKind';
import {
  doesInstallationHaveSetupStatus,
  isInstallationAwaitingActivation,
} from '@/app/state/rules/setupStage';
import { getInstallation, installationHasIssues } from '@/app/state/selectors/installations';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { AwaitingActivation } from './AwaitingActivation';
import { getUserWalkthroughViewed } from './getUserWalkthroughViewed';
import { InstallationContent } from './InstallationContent';
import { StatusHeaderHOC } from './StatusHeaderHOC';
import { useErrorToast } from './useErrorToast';
import { useInstallationData } from './useInstallationData';

type HomeProps = ScreenProps<typeof InstallationRoutes.HOME>;

/** The home of a fixed camera. */
export const Installation = withNavigationEvents(({ route }: HomeProps) => (
  // A notification can open another camera in this same screen.
  <InstallationHome key={route.params.installationId} {...route.params} />
));
// Belongs on the wrapped component, since that is the one exported as the screen.
Installation.orientationPreference = OrientationPreference.Portrait;

/**
 * The navigator draws the header outside the screen, so the dark environment of `InstallationHome`
 * doesn't reach it. Title and buttons each have to ask for it themselves.
 */
export const InstallationOptions = (): StackNavigationOptions => ({
  ...commonHeaderOptions,
  headerStyle: HeaderStyles.deHeader,
  headerTitle: () => <InstallationName envOverride="dark" />,
  headerLeft: () => <InstallationBackButton />,
  headerRight: () => (
    <EnvironmentProvider envOverride="dark">
      <View testID="installation-settings-button">
        <SettingsButton />
      </View>
    </EnvironmentProvider>
  ),
});

/** After an installation the phone may still be on the camera's Wi-Fi, so a fixed one is left like any other. */
const InstallationBackButton = () => <TabbedBackButton envOverride="dark" />;

/** They explain the camera one at a time, on as many visits. */
const walkthroughs = [
  WalkthroughKey.GettingStarted,
  WalkthroughKey.PracticeMode,
  WalkthroughKey.CameraControls,
];

/**
 * Mounted anew for each id because of the `key` above, so loading state and effects never carry
 * over from one camera to another.
 */
function InstallationHome({ installationId, scrollToPublishEventId }: HomeProps['route']['params']) {
  const { getState } = useStore<RootState>();
  const navigation = useNavigation();
  const installation = useAppSelector(state => getInstallation(state, installationId));
  const hasIssues = useAppSelector(state => installationHasIssues(state, installationId));

  function openIssues() {
    const { ISSUES_HOME } = InstallationIssuesRoutes;
    // The page gets its way back as a parameter. It closes by the name of its route, through the
    // navigation of this home.
    const onBack = () => closeRoute(navigation, ISSUES_HOME);
    openRoute(navigation, ISSUES_HOME, { installationId, onBack });
  }

  // Opens one thing at most, in order of urgency: issues first, then the first tour not yet
  // viewed. Without a loaded camera, or before its cameras are configured, no tour opens.
  function openWhatIsDue() {
    // Read at the time of the call. The values from the last render may be older than the answer
    // that led here.
    const state = getState();
    const loaded = getInstallation(state, installationId);
    if (!loaded) return;
    if (installationHasIssues(state, installationId)) {
      openIssues();
      return;
    }
    if (!doesInstallationHaveSetupStatus(loaded, SetupStatus.CamerasConfigured)) return;
    // The order of the list decides. If `GettingStarted` is viewed and the other two are not, this
    // finds `PracticeMode`, and `CameraControls` has to wait for another visit.
    const walkthrough = walkthroughs.find(key => !getUserWalkthroughViewed(state, key));
    if (!walkthrough) return;
    openRoute(navigation, AppRoutes.WALKTHROUGH, { walkthrough, hideNavBackFromWalkthrough: true });
  }

  // The second argument says whether the store already holds the camera. `isLoaded` is something
  // else: an installation can be shown from the store before its state has been confirmed.
  const isLoaded = useInstallationData(installationId, installation !== null, openWhatIsDue);
  useErrorToast(installationId);
  // Issues can also arise long after the first answer. Without the check for focus, they would
  // open over whatever the user is doing on another screen.
  useOnTurn(hasIssues, true, () => {
    if (navigation.isFocused()) openIssues();
  });

  // Until the camera is known and initialized, only the dark ground is visible.
  const isInitialized = doesInstallationHaveSetupStatus(installation, SetupStatus.Initialized);
  // The banner comes after the body so that it is drawn over it, and waits for `isLoaded` so that
  // it doesn't announce an outdated state.
  return (
    <EnvironmentProvider envOverride="dark">
      <OstrelStatusBar />
      <SafeAreaView edges={['bottom']} style={styles.screen}>
        {installation && isInitialized && (
          <View style={AppStyles.fitParentV}>
            {isInstallationAwaitingActivation(installation) ? (
              <AwaitingActivation isHealthy={!hasIssues} isOutdoor={isOutdoor(installation)} />
            ) : (
              <InstallationContent
                installation={installation}
                isLoaded={isLoaded}
                scrollToPublishEventId={scrollToPublishEventId}
              />
            )}
            {isLoaded && (
              <StatusHeaderHOC installation={installation} onPress={openIssues} style={styles.banner} />
            )}
          </View>
        )}
      </SafeAreaView>
    </EnvironmentProvider>
  );
}

/**
 * The banner is taken out of the layout and covers the top of the body, so nothing moves when it
 * appears. A body with content at the very top has to leave room for it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorsDark.bgLevel0 },
  banner: {
    position: 'absolute',
    top: 0,
    width: '100%',
    // Some banners have no ground of their own, and would be lost on a bright picture.
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});

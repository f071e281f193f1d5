/*
 * Shows the advice that belongs to the troubleshooting state in the route's parameters. The
 * installation is looked up in the store by its id and passed on to the chosen page, which also
 * has to cope with its absence. Meanwhile useOnTurn watches whether the camera is lost, and closes
 * this route once it no longer is.
 */
import { useNavigation } from '@react-navigation/native';
import { CreateHeader, HeaderLeftType } from '@/app/components/header/CreateHeader';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { closeRoute } from '@/app/state/navigation/closeRoute';
import { InstallationIssuesRoutes } from '@/app/state/navigation/routes';
import { TroubleshootingState } from '@/app/state/records/TroubleshootingState';
import { getInstallation, isInstallationLost } from '@/app/state/selectors/installations';
import { NoLights, RedLights, YellowLights, YellowLightsInstallOverWifi } from './lightAdvice';
import { useOnTurn } from './useOnTurn';

const { ISSUES_TROUBLESHOOTING } = InstallationIssuesRoutes;

/** The advice for the light that the user sees. It closes by itself when the camera is back. */
export const Troubleshooting = withNavigationEvents(function Troubleshooting({
  navigation,
  route,
}: ScreenProps<typeof ISSUES_TROUBLESHOOTING>) {
  const { troubleshootingState, installationId } = route.params;
  const stack = useNavigation();
  const installation = useAppSelector(state => getInstallation(state, installationId));
  // An installation that isn't found makes this null, not false, so that its absence isn't
  // mistaken for a camera that is back.
  const isLost = useAppSelector(state => installation && isInstallationLost(state, installation));
  // Only a direct change from true to false closes the page. One opened while the camera is
  // reachable stays open, and so does one that goes true, null, false, because the last comparison
  // starts from null.
  useOnTurn(isLost, false, () => closeRoute(stack, ISSUES_TROUBLESHOOTING));

  switch (troubleshootingState) {
    case TroubleshootingState.noLights:
      return <NoLights installation={installation} />;
    case TroubleshootingState.yellowLights:
      return <YellowLights installation={installation} />;
    case TroubleshootingState.redLights:
      return <RedLights installation={installation} />;
    case TroubleshootingState.yellowLightsInstallOverWifi:
      // Together with the question about the light, to where the connection was tried.
      return (
        <YellowLightsInstallOverWifi installation={installation} onPrimaryAction={() => navigation.pop(2)} />
      );
    default:
      return null;
  }
});

export const TroubleshootingOptions = () =>
  CreateHeader({ headerLeftConfig: { type: HeaderLeftType.BackButton } });

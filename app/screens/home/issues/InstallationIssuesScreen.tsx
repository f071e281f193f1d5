/*
 * Shows the issues page of one camera and leaves it again once the issues are gone. The route's
 * parameters supply the camera's id and the onBack callback, which the header button, the back key
 * and the end of the issues share as the way out. The body reads the camera from the state and
 * shows either the offline advice or the list of status codes.
 */
import { useHeaderHeight } from '@react-navigation/elements';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppStyles } from '@/app/components/AppStyles';
import {
  CreateHeader,
  HeaderLeftType,
  HeaderRightType,
  HeaderTitleType,
} from '@/app/components/header/CreateHeader';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useBackKey } from '@/app/components/hooks/useBackKey';
import { OrientationPreference } from '@/app/components/screen/OrientationPreference';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { Op } from '@/app/logging/Op';
import type { InstallationIssuesRoutes } from '@/app/state/navigation/routes';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { doesInstallationHaveErrors, doesInstallationHaveWarnings } from '@/app/state/rules/statusCodes';
import {
  getInstallation,
  installationHasIssues,
  isInstallationLost,
} from '@/app/state/selectors/installations';
import {
  VEYRA_DIAGNOSE_YOUR_ISSUE_INDOORS_HELP_URL,
  VEYRA_DIAGNOSE_YOUR_ISSUE_OUTDOORS_HELP_URL,
} from '@/app/state/tables/helpLinks';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { NetworkIssues } from './NetworkIssues';
import { Offline } from './Offline';
import { useOnTurn } from './useOnTurn';

type IssuesProps = ScreenProps<typeof InstallationIssuesRoutes.ISSUES_HOME>;

/** Says what is wrong with a fixed camera, for as long as something is. */
export const InstallationIssuesScreen = withNavigationEvents(({ route }: IssuesProps) => (
  // The issues of another camera can open in this same screen.
  <Issues key={route.params.installationId} {...route.params} />
));
InstallationIssuesScreen.orientationPreference = OrientationPreference.Portrait;

/**
 * A function of the route because the title needs the camera's id and the cancel button needs the
 * same onBack that the body uses. The help button gets both an indoor and an outdoor address,
 * since the kind of camera isn't looked up here.
 */
export const InstallationIssuesScreenOptions = ({ route }: IssuesProps) =>
  CreateHeader({
    headerTitleConfig: {
      type: HeaderTitleType.CameraStatus,
      installationId: route.params.installationId,
    },
    headerLeftConfig: { type: HeaderLeftType.CancelButton, onPress: route.params.onBack },
    headerRightConfig: {
      type: HeaderRightType.HelpButton,
      url: {
        indoor: VEYRA_DIAGNOSE_YOUR_ISSUE_INDOORS_HELP_URL,
        outdoor: VEYRA_DIAGNOSE_YOUR_ISSUE_OUTDOORS_HELP_URL,
      },
      op: Op.InstallInstallStep,
    },
  });

/**
 * Keyed by the camera's id above, so another camera gets a new instance. State kept further down,
 * such as the codes that NetworkIssues has collected, doesn't carry over from one camera to the
 * next.
 */
function Issues({ installationId, onBack }: IssuesProps['route']['params']) {
  const installation = useAppSelector(state => getInstallation(state, installationId));
  const hasIssues = useAppSelector(state => installationHasIssues(state, installationId));
  // Leaves the page when hasIssues becomes false. As onBack is optional, nothing is called if the
  // route came without it.
  useOnTurn(hasIssues, false, () => onBack?.());
  useBackKey(() => onBack?.());

  // While the state holds no record for the id, the page stays blank under its header instead of
  // failing.
  return (
    <EnvironmentProvider envOverride="light">
      <OstrelStatusBar contentType="transparent" />
      <SafeAreaView edges={['bottom']} style={styles.screen}>
        {installation && <InstallationIssuesComponent installation={installation} />}
      </SafeAreaView>
    </EnvironmentProvider>
  );
}

/**
 * Takes the record itself rather than an id, so it can be shown without the route and the leaving
 * logic around it.
 */
export function InstallationIssuesComponent({ installation }: { installation: InstallationRecord }) {
  // Moves the content down by the header's height, so that it starts below the header instead of
  // under it.
  const paddingTop = useHeaderHeight();
  const isLost = useAppSelector(state => isInstallationLost(state, installation));
  // Either kind of code is enough to show the list.
  const hasCodes = doesInstallationHaveErrors(installation) || doesInstallationHaveWarnings(installation);
  // Being lost outranks the codes: a camera that is offline and has an error code shows only the
  // offline advice, since its codes come from an earlier report. With neither condition the view
  // is empty.
  return (
    <View style={[AppStyles.fitParentV, { paddingTop }]}>
      {isLost && <Offline installation={installation} op={Op.CameraOffline} />}
      {!isLost && hasCodes && <NetworkIssues installation={installation} />}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: ColorsLight.bgLevel0 } });

import {
  connectToWifi,
  disconnectFromWifi,
  getJoinErrorScreen,
  setInstallationName,
  startPollingInstallationHeartbeat,
  startPollingVeyraWifiConnection,
  stopPollingInstallationHeartbeat,
} from '@/app/connectivity';
import { FlowDiagnosticsFactory } from '@/app/logging/FlowDiagnosticsFactory';
import { Func } from '@/app/logging/Func';
import { getErrorMessage, logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import type { AsyncAction } from '@/app/state/actions';
import { FormattedAttributesBuilder } from '@/app/state/FormattedAttributesBuilder';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { type RouteName, TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { rememberCamera, rememberLogin } from '@/app/state/stillWanted';
import { random } from '@/platform/random';

type ErrorScreen = NonNullable<ReturnType<typeof getJoinErrorScreen>>;

type Renaming = {
  installation: InstallationRecord;
  name: string;
  /** The phone leaves the camera's own Wi-Fi, which may have no internet, and comes back afterwards. */
  isOnCameraWifi: boolean;
  onDone: (isSaved: boolean) => void;
};

const diagnostics = FlowDiagnosticsFactory.get(Op.ConnectingToCamera, 'SetCameraName');

export function renameCamera({
  installation,
  name,
  isOnCameraWifi,
  onDone,
}: Renaming): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const isSameLogin = rememberLogin(getState);
    const isSameCamera = rememberCamera(getState);
    const subscriberId = random.randomUuid();
    let isSaved = name === installation.name;
    if (!isSaved) {
      // If the phone stays there, the name may reach the cloud all the same.
      if (isOnCameraWifi) {
        // An offline camera would make the phone join it again before the name is saved.
        dispatch(startPollingInstallationHeartbeat(subscriberId, false));
        await dispatch(disconnectFromWifi());
      }
      const attributes = new FormattedAttributesBuilder().installation(installation).submittedName(name);
      logEvent(Func.Submitted, Op.NameVenue, attributes.format());
      const onSuccess = () => {
        isSaved = true;
      };
      await dispatch(setInstallationName(installation.installationId, name, { onSuccess }));
    }
    const isComingBack = isOnCameraWifi && isSameCamera();
    const errorScreen = isComingBack ? (await dispatch(joinAgain())).errorScreen : undefined;
    dispatch(stopPollingInstallationHeartbeat(subscriberId));
    // The form closes with a log-out, too.
    if (isSameLogin()) onDone(isSaved);
    // Last, to stand on top of whatever that has opened.
    if (errorScreen && isSameCamera()) dispatch(openErrorScreen(errorScreen));
  };
}

function joinAgain(): AsyncAction<Promise<{ isJoined: boolean; errorScreen?: ErrorScreen }>> {
  return async dispatch => {
    let isJoined = false;
    let errorScreen: ErrorScreen | undefined;
    diagnostics.begin();
    await dispatch(
      connectToWifi({
        onSuccess() {
          isJoined = true;
          diagnostics.end('Success');
          dispatch(startPollingVeyraWifiConnection());
        },
        onError(error) {
          errorScreen = getJoinErrorScreen(error);
          if (errorScreen) diagnostics.end(errorScreen.reason);
          else diagnostics.end('Error', getErrorMessage(error));
        },
      }),
    );
    return { isJoined, errorScreen };
  };
}

/** Its retry joins the camera, and closes the screen once the phone is there. */
function openErrorScreen({ route }: ErrorScreen): AsyncAction {
  return dispatch => {
    async function onRetryConnection() {
      const { isJoined, errorScreen: nextScreen } = await dispatch(joinAgain());
      if (!isJoined && !nextScreen) return;
      // The retry may come from the help page on top. Whoever has left both needs neither.
      closeIfInFront(TabbedInstallationRoutes.ADDITIONAL_NETWORK_HELP);
      if (closeIfInFront(route) && nextScreen) dispatch(openErrorScreen(nextScreen));
    }

    NavigationService.navigate(route, { onRetryConnection });
  };
}

function closeIfInFront(route: RouteName): boolean {
  const isInFront = NavigationService.navigatorRef.getCurrentRoute()?.name === route;
  if (isInFront) NavigationService.back();
  return isInFront;
}

/*
 * Takes the phone onto a portable camera's Wi-Fi, waits until the camera has listed its heads, and
 * then enters it. The steps don't call one another: nextStep derives the current one from focus
 * and store, an effect starts its action, and what that action changes in the store brings the
 * next. Actions that may finish late get an isWanted function, which turns false when the step
 * changes or the screen is no longer in front, so that an old answer can't navigate. Failures
 * replace this page by an error screen, and a canceled join goes back.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useBackKey } from '@/app/components/hooks/useBackKey';
import { useHeartbeat } from '@/app/components/hooks/useHeartbeat';
import { usePolling } from '@/app/components/hooks/usePolling';
import { useTimeout } from '@/app/components/hooks/useTimeout';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import {
  connectToWifi,
  disconnectFromWifi,
  type ErrorScreen,
  forgetOtherCamera,
  getDeviceStatus,
  getJoinErrorScreen,
  isKeptFromCamera,
  leaveCamera,
  resetCameraStatus,
  setCameraClock,
  setInstallationOutOfStack,
  setOriginalConnectionFlow,
  startPollingCameraStatus,
  startPollingVeyraWifiConnection,
  stopPollingCameraStatus,
  taskWithRetries,
  waitForPhoneQuestion,
} from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { FlowDiagnosticsFactory } from '@/app/logging/FlowDiagnosticsFactory';
import { getErrorMessage } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { KivoCalibrationRoutes, TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { hasCamerasSelector } from '@/app/state/selectors/cameraStatus';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { ConnectingPage } from './ConnectingPage';
import { enterCamera } from './enterCamera';

const PAUSE_BEFORE_JOIN_MS = 500;
/**
 * Serves two waits: one for the text, counted from the join, and one for the back button, which
 * doesn't depend on the join.
 */
const LONG_RUNNING_MS = 10_000;

const { HOME, LOCAL_NETWORK_ERROR, KIVO_CONNECTION_ERROR } = TabbedInstallationRoutes;
const { SETUP_TRIPOD } = KivoCalibrationRoutes;
const diagnostics = FlowDiagnosticsFactory.get(Op.ConnectingToCamera, 'LocalConnecting');

/** Puts the phone on a portable camera's own Wi-Fi. */
export const TabbedInstallationLocalConnecting = withNavigationEvents(
  ({ navigation, route }: ScreenProps<typeof TabbedInstallationRoutes.LOCAL_CONNECTING>) => {
    const dispatch = useAppDispatch();
    const isFocused = useIsFocused();
    const currentId = useAppSelector(getCurrentInstallationId);
    const isJoined = useAppSelector(AppConnectivitySelectors.connectedToLocalDevice);
    const hasCameras = useAppSelector(hasCamerasSelector);
    const [isLongRunning, setIsLongRunning] = useState(false);
    const [hasWaitedLong, setHasWaitedLong] = useState(false);
    const texts = useI18n({
      connecting: 'tabbedInstallation.connecting.connectingToCamera',
      longRunning: 'tabbedInstallation.connecting.connectingToCameraLongRunning',
    });
    const { installationId, entryPoint } = route.params;
    // Two nulls don't count as a match. Until the store holds the installation that the route
    // names, nextStep won't join.
    const isCurrent = installationId !== null && installationId === currentId;
    /** Whoever turns back leaves the camera, unless its home is open below. */
    const isOnlyPage = () => entryPoint && navigation.getState().routes.every(({ name }) => name !== HOME);

    // The first answer may lack the heads.
    usePolling(startPollingCameraStatus, stopPollingCameraStatus);
    // In front, this screen joins the camera itself and tells what went wrong. A second join would tell it again.
    useHeartbeat(true, !isFocused);
    // Null holds the timer back until the phone has joined, so time spent on the join itself
    // doesn't bring up the longer text.
    useTimeout(() => setIsLongRunning(true), isJoined ? LONG_RUNNING_MS : null);
    useTimeout(() => setHasWaitedLong(true), LONG_RUNNING_MS);

    // Hands the route's params on to the error screen, and takes this page out of the stack, so
    // that going back doesn't start another join.
    function showError(errorScreen: ErrorScreen['route'] | typeof KIVO_CONNECTION_ERROR) {
      navigation.replace(errorScreen, { localConnectingParams: route.params });
    }

    // There is no callback for success. The store tells of it through isJoined, which turns the
    // step into 'askCamera' or 'moveOn'.
    const join = useEffectEvent((isWanted: () => boolean) => {
      diagnostics.begin();
      dispatch(
        connectToWifi({
          onCanceled() {
            if (!isWanted()) return;
            diagnostics.end('UserCanceledLocalConnection');
            if (isOnlyPage()) dispatch(setInstallationOutOfStack(installationId));
            navigation.goBack();
          },
          onError(error) {
            if (!isWanted()) return;
            const screen = getJoinErrorScreen(error);
            if (screen) diagnostics.end(screen.reason);
            else diagnostics.end('Error', getErrorMessage(error));
            // An error for which getJoinErrorScreen has no screen ends at the general one, and the
            // diagnostics then get its message instead of a reason.
            showError(screen?.route ?? KIVO_CONNECTION_ERROR);
          },
        }),
      );
    });

    // The answer isn't used here: the step changes when hasCameras turns true, whether this
    // question or the polling brought the heads.
    const askCamera = useEffectEvent(async (isWanted: () => boolean) => {
      await dispatch(setCameraClock());
      await taskWithRetries({
        async task() {
          // What was sent before the answer hasn't arrived.
          if (await waitForPhoneQuestion()) await dispatch(setCameraClock());
          // If the step is over by now, the question is left out and the task ends without an
          // error from it.
          if (isWanted()) await dispatch(getDeviceStatus());
        },
        // isKeptFromCamera is awaited before giveUp, whose first act is to drop the Wi-Fi.
        // isWanted is asked after that wait, as the user may have left in the meantime.
        async onFailure(error) {
          const isKept = await dispatch(isKeptFromCamera(error));
          if (isWanted()) giveUp(error, isKept);
        },
      });
    });

    // Dropping the Wi-Fi can turn the step back into 'join'. No new join follows, because this
    // page is replaced in the same call and the timer asks isWanted before it joins.
    const giveUp = useEffectEvent((error: unknown, isKept: boolean) => {
      dispatch(disconnectFromWifi());
      if (isKept) {
        diagnostics.end('LocalNetworkErrorIOS');
        showError(LOCAL_NETWORK_ERROR);
      } else {
        const fallback = 'An unknown error occurred getCameraData in LocalConnecting.';
        diagnostics.end('Error', getErrorMessage(error, fallback));
        showError(KIVO_CONNECTION_ERROR);
      }
    });

    const moveOn = useEffectEvent(() => {
      diagnostics.end('Success');
      dispatch(startPollingVeyraWifiConnection());
      // If the heads are already listed when the phone has joined, askCamera never ran, so the
      // clock is set here as well.
      dispatch(setCameraClock());
      enterCamera(navigation, route.params);
      // The camera's home may have been open before. A calibration keeps the way by which the camera was entered.
      const isCalibrating = navigation.getState().routes.some(({ name }) => name === SETUP_TRIPOD);
      if (!isCalibrating) dispatch(setOriginalConnectionFlow(ConnectionFlow.Local));
    });

    const step = nextStep({ isFocused, isCurrent, isJoined, hasCameras });
    // Runs when the step changes, not on each render, so a join or a question isn't started twice
    // for the same step.
    useEffect(() => {
      let isOver = false;
      // A screen on its way out may still be there, but it is no longer in front.
      const isWanted = () => !isOver && navigation.isFocused();
      let timer: ReturnType<typeof setTimeout> | undefined;
      if (step === 'join') {
        dispatch(forgetOtherCamera());
        // Also the same camera's: it has to list its heads anew, as the proof that it answers.
        dispatch(resetCameraStatus());
        // Time to read what happens before the phone asks.
        timer = setTimeout(() => isWanted() && join(isWanted), PAUSE_BEFORE_JOIN_MS);
      } else if (step === 'askCamera') askCamera(isWanted);
      else if (step === 'moveOn') moveOn();
      // Also runs between two steps, not just at the end. The flag silences callbacks that are
      // still to come, and clearTimeout stops a join that hasn't begun; without a timer it does
      // nothing.
      return () => {
        isOver = true;
        clearTimeout(timer);
      };
    }, [step, navigation, dispatch]);

    // May run in the middle of a join or a question. Once the screen has lost focus, isWanted is
    // false and their late results are ignored.
    function leave() {
      dispatch(leaveCamera(isOnlyPage() ? installationId : null));
      navigation.goBack();
    }
    // A second press may come before the screen is gone.
    useBackKey(() => navigation.isFocused() && leave());

    return (
      <ConnectingPage
        text={isLongRunning ? texts.longRunning : texts.connecting}
        // There is no header, and an iPhone has no back key.
        onLeave={hasWaitedLong && step !== 'moveOn' ? leave : undefined}
      />
    );
  },
);

/**
 * A swipe back would go past leave(), and the camera would not be left, so the gesture is off.
 */
export const LocalConnectingOptions = { headerShown: false, gestureEnabled: false };

type Progress = { isFocused: boolean; isCurrent: boolean; isJoined: boolean; hasCameras: boolean };

/**
 * A first visit usually runs from 'join' through 'askCamera' to 'moveOn'. Losing the Wi-Fi leads
 * back to 'join' if the installation is still the current one. Out of focus the step is null, so a
 * return to the front counts as a change and starts the effect's action again.
 */
function nextStep({ isFocused, isCurrent, isJoined, hasCameras }: Progress) {
  if (!isFocused) return null;
  if (!isJoined) return isCurrent ? 'join' : null;
  return hasCameras ? 'moveOn' : 'askCamera';
}

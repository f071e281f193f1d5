/*
 * Shows a loading bar and a line of text while the camera calibrates, and leaves by itself when
 * the result is known. Camera statuses are polled as long as useCalibrationOutcome gives null; its
 * 'finished' or 'failed' then goes through an effect to the function that useLeave builds. A
 * failure leads straight to the failed screen. A success first closes the time measurements of the
 * set-up and logs them, and then opens the installation.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { AppStyles } from '@/app/components/AppStyles';
import { CreateTabbedInstallationHeader } from '@/app/components/header/CreateTabbedInstallationHeader';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useGoOn } from '@/app/components/hooks/useGoOn';
import { useIsViewActive } from '@/app/components/hooks/useIsViewActive';
import { usePolling } from '@/app/components/hooks/usePolling';
import { useSpokenChanges } from '@/app/components/hooks/useSpoken';
import { useTimeout } from '@/app/components/hooks/useTimeout';
import { JourneyComponentValidator } from '@/app/components/screen/JourneyComponentValidator';
import { OrientationPreference } from '@/app/components/screen/OrientationPreference';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { TimedLoadingBar } from '@/app/components/TimedLoadingBar';
import { setLastCalibrated, startPollingCameraStatus, stopPollingCameraStatus } from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { navigateToInstallation } from '@/app/state/navigation/navigateToInstallation';
import { InstallationInstallRoutes, TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import type { RootState } from '@/app/state/RootState';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { getCurrentInstallation } from '@/app/state/selectors/currentInstallation';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Subhead from '@/sylvo/components/text/Subhead.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { SetupContext, SetupStepType } from './SetupContext';
import { useCalibrationOutcome } from './useCalibrationOutcome';
import { useStepTime } from './useStepTime';

/**
 * Sets the pace of the loading bar and nothing else. A calibration that takes 70 seconds outlasts
 * it, since only the outcome ends the wait.
 */
const EXPECTED_SECONDS = 50;
const ALMOST_FINISHED_AFTER_MS = 20_000;

/**
 * Its HOME route is taken only when no installation is known; otherwise the step serves for
 * validation and for reporting that the screen was left.
 */
const successStep: JourneyStepProps = {
  op: Op.CalibrationInProgress,
  navigateNext: TabbedInstallationRoutes.HOME,
  needsJourneyValidation: false,
};
const failureStep: JourneyStepProps = {
  op: Op.CalibrationInProgress,
  navigateNext: InstallationInstallRoutes.INSTALL_CAMERA_CALIBRATION_FAILED,
  needsJourneyValidation: false,
};

function Screen() {
  const isViewActive = useIsViewActive();
  const outcome = useCalibrationOutcome(isViewActive);
  // Turns true once, 20 seconds after the opening, and isn't set back while the screen is mounted.
  const [isAlmostFinished, setIsAlmostFinished] = useState(false);
  const { text } = useI18n(
    {
      text: isAlmostFinished ? 'calibration.inProgress.almostFinished' : 'calibration.inProgress.upToAMinute',
    },
    [isAlmostFinished],
  );
  // useLeave returns a new function at each render. As an effect event it can be called from the
  // effect below without being a dependency, so a mere re-render doesn't leave a second time.
  const leave = useEffectEvent(useLeave());

  useSpokenChanges(text);
  // Any outcome, good or bad, ends the polling.
  usePolling(startPollingCameraStatus, stopPollingCameraStatus, outcome === null);
  useTimeout(() => setIsAlmostFinished(true), ALMOST_FINISHED_AFTER_MS);
  useStepTime(SetupStepType.CalibrationInProgress);
  // A screen that lies above, such as one that a notification opened, isn't taken away.
  useEffect(() => {
    // An outcome that arrives while another screen lies above is kept: the effect runs again when
    // isViewActive turns true, and leaves then.
    if (outcome && isViewActive) leave(outcome);
  }, [outcome, isViewActive]);

  return (
    <JourneyComponentValidator componentJourneyProps={successStep}>
      <EnvironmentProvider envOverride="dark">
        <View style={styles.screen}>
          <View style={[AppStyles.readableWidth, styles.content]}>
            <TimedLoadingBar expectedLoadingSeconds={EXPECTED_SECONDS} finished={outcome === 'finished'} />
            <Subhead alignment="center">{text}</Subhead>
          </View>
        </View>
      </EnvironmentProvider>
    </JourneyComponentValidator>
  );
}

/** The wait while the camera works out where the pitch is. */
export const CalibrationInProgress = withNavigationEvents(Screen);
CalibrationInProgress.orientationPreference = OrientationPreference.Portrait;

export const CalibrationInProgressOptions = () => ({
  ...CreateTabbedInstallationHeader(),
  // These nulls stand after the spread so that they replace what the shared header would put
  // there; neither side of the header offers a way out of the wait.
  headerLeft: () => null,
  headerRight: () => null,
  gestureResponseDistance: -1,
});

function useLeave() {
  const dispatch = useAppDispatch();
  // The state is read at the moment of leaving instead of through selectors, so the screen doesn't
  // re-render for values it needs only once.
  const { getState } = useStore<RootState>();
  const goOn = useGoOn();

  return (outcome: 'finished' | 'failed') => {
    // Returns before anything is logged or ended, so a failure leaves the SetupKivo step open and
    // its time runs on into the next try.
    if (outcome === 'failed') return goOn(failureStep);

    const state = getState();
    const installation = getCurrentInstallation(state);
    logEvent(Func.Completed, Op.Calibration);
    // The day is kept only for a set-up that began over the cloud, also when the phone has joined
    // the camera since.
    if (installation && AppConnectivitySelectors.originalConnectionFlow(state) === ConnectionFlow.Cloud) {
      dispatch(setLastCalibrated(installation.installationId, new Date()));
    }
    // Both steps have to end before cumulate(), which leaves out open ones. A SetupKivo begun at
    // 1,000 ms and ended at 61,000 is reported with a dur of 60,000.
    SetupContext.end(SetupStepType.CalibrationInProgress);
    SetupContext.end(SetupStepType.SetupKivo);
    logEvent(Func.Completed, Op.KivoSetupTime, {
      timings: JSON.stringify(SetupContext.cumulate()),
      installationId: installation?.installationId,
      connectionFlow: AppConnectivitySelectors.connectedToLocalDevice(state) ? 'local' : 'cloud',
    });
    if (!installation) return goOn(successStep);
    // This way out doesn't pass through goOn, so the end of the step is reported here, before the
    // navigation is dispatched.
    NavigationService.navigationStartedAndLogDismissEvent(successStep);
    dispatch(navigateToInstallation(installation, { resetStack: true }));
  };
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'center',
    padding: SylvoSpace.one,
    backgroundColor: ColorsDark.bgLevel0,
  },
  content: { gap: SylvoSpace.half },
});

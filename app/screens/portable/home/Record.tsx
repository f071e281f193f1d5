/*
 * Shows one of four things below the camera picture: the list of open recordings, a spinner, a
 * request to calibrate, or the block that starts a recording. The choice rests on the calibration
 * status, on whether the recordings have loaded and on which of them are scheduled or running.
 * Polling keeps the recordings fresh, while the hooks at the end settle the calibration status,
 * load the livestreaming accounts and look at the external battery. They take isViewActive, so a
 * tab out of sight asks for nothing and opens nothing.
 */
import type { BottomTabNavigationOptions, BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { AppStyles } from '@/app/components/AppStyles';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useIsViewActive } from '@/app/components/hooks/useIsViewActive';
import { usePolling } from '@/app/components/hooks/usePolling';
import {
  askForCalibrationStatus,
  createNewRecording,
  fetchLivestreamingAccountList,
  forgetCalibrationStatus,
  showFailure,
  startPollingPublishEvents,
  stopPollingPublishEvents,
} from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { Func } from '@/app/logging/Func';
import { getErrorMessage, logError, logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { PublishEventListWrapper } from '@/app/screens/recording/list/PublishEventListWrapper';
import { openRoute } from '@/app/state/navigation/openRoute';
import { ModalRoutes, TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import type { RootState } from '@/app/state/RootState';
import { CalibrationStatus } from '@/app/state/records/CalibrationStatus';
import { DevicePowerUtilities } from '@/app/state/rules/devicePower';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { getSettledCalibrationStatus, getUseCloudCalibration } from '@/app/state/selectors/calibration';
import { getLatestBatteryStatus } from '@/app/state/selectors/cameraBattery';
import { getIsRecordingNow } from '@/app/state/selectors/cameraRecording';
import { getIsCameraStatusRecent } from '@/app/state/selectors/cameraStatus';
import { getCurrentInstallation } from '@/app/state/selectors/currentInstallation';
import {
  getInProgressPublishEventsSelector,
  getScheduledOrInProgressPublishEventsSelector,
  hasLoadedPublishEventsSelector,
} from '@/app/state/selectors/publishEvents';
import { getHasTeamForInstallation } from '@/app/state/selectors/teams';
import { getDoesInstallationHaveLimitedCapacityBattery } from '@/app/state/selectors/updateReadiness';
import { IconRecord } from '@/sylvo/components/icons/application/IconRecord';
import Spinner from '@/sylvo/components/spinner/Spinner.component';
import { CalibrateBlock, ReadyToRecordBlock } from './actionBlocks';
import type { HomeTabs } from './homeTabs';
import { RecordPreview } from './RecordPreview';
import { TabIcon } from './TabIcon';
import { TabLayout } from './TabLayout';

const POLLING_INTERVAL_MS = 1500;

/** Where a recording is begun, once the camera knows the pitch. */
export function Record({ navigation, route }: BottomTabScreenProps<HomeTabs, 'Record'>) {
  const dispatch = useAppDispatch();
  const isViewActive = useIsViewActive();
  const installation = useAppSelector(getCurrentInstallation);
  const installationId = installation?.installationId ?? null;
  const isCloudCalibration = useAppSelector(getUseCloudCalibration);
  // Has three outcomes: null while it isn't known yet, which the start block shows as loading,
  // then true or false.
  const hasTeam = useAppSelector(state => getHasTeamForInstallation(state, installationId));
  const preferredTeamId = useAppSelector(({ newRecording }) => newRecording.selectedTeamId);
  // Scheduled recordings count here too, while `running` holds just those in progress. One game
  // planned for tonight gives one entry here and none in `running`.
  const open = useAppSelector(state => getScheduledOrInProgressPublishEventsSelector(state, installation));
  const running = useAppSelector(state => getInProgressPublishEventsSelector(state, installation));
  const isCameraRecording = useAppSelector(state => getIsRecordingNow(state, installation));
  const hasLoaded = useAppSelector(state => hasLoadedPublishEventsSelector(state, installationId));
  const calibrationStatus = useCalibrationStatus(isViewActive);
  const isCalibrated = calibrationStatus === CalibrationStatus.Finished;

  // This callback is new on each render, which does no harm: the hook reads it through an effect
  // event and not as a dependency.
  useExternalBatteryCheck(isViewActive, () =>
    openRoute(navigation, ModalRoutes.EXTERNAL_BATTERY_CONNECTION_CHECK),
  );
  usePolling(
    id => startPollingPublishEvents(id, POLLING_INTERVAL_MS),
    stopPollingPublishEvents,
    isViewActive,
  );
  useAccountList(isViewActive);

  function startRecording() {
    // Both routes below work on a chosen camera, so without one the press does nothing.
    if (!installationId) return;
    // Notifications also lead people here who could not open the camera from the list.
    if (!hasTeam) {
      // A team that is still unknown (null) ends here as well as a missing one, so no recording is
      // created before the answer is there.
      showFailure(OstrelI18n.t('installation.list.unavailableMessage'));
      return;
    }
    dispatch(createNewRecording(installationId, preferredTeamId));
    openRoute(navigation, ModalRoutes.NEW_RECORDING);
  }

  // Serves both blocks. From CalibrateBlock it is a first calibration, which is why the click is
  // logged as Recalibrate only when a finished one exists.
  function recalibrate() {
    if (isCalibrated) logEvent(Func.Clicked, Op.Recalibrate);
    const params = { shouldNavigateToSetupTripodScreen: true };
    if (isCloudCalibration) {
      openRoute(navigation, TabbedInstallationRoutes.CLOUD_CONNECTING, { ...params, hasUpdate: false });
    } else {
      openRoute(navigation, TabbedInstallationRoutes.LOCAL_CONNECTING, {
        ...params,
        entryPoint: false,
        installationId,
      });
    }
  }

  function renderAction() {
    // Both answers are needed before anything is offered. With a finished calibration but
    // recordings not yet loaded, the start button would flash up and then give way to a game that
    // was already scheduled.
    const isKnown = calibrationStatus !== CalibrationStatus.Unknown && hasLoaded;
    // A running recording is listed at once, even while the calibration is unknown or unfinished.
    // Scheduled ones alone have to wait: with one planned game and nothing running, the list
    // appears only after isKnown and isCalibrated are both true. The list then gets `open`, so
    // planned games stand beside the running one.
    if (running.length > 0 || (isKnown && isCalibrated && open.length > 0)) {
      return (
        <PublishEventListWrapper
          installation={installation}
          publishEvents={open}
          scrollToPublishEventId={route.params?.scrollToPublishEventId}
        />
      );
    }
    if (!isKnown) {
      return (
        <View style={AppStyles.centerContent}>
          <Spinner />
        </View>
      );
    }
    // Nothing is running here and the status is known. If calibrated, nothing is scheduled either,
    // so a new recording can be offered; any other known status leads to calibration.
    return isCalibrated ? renderStartRecording() : renderNeedToCalibrate();
  }

  function renderStartRecording() {
    return (
      <ReadyToRecordBlock
        isLoading={hasTeam === null}
        isRecording={isCameraRecording}
        onStart={startRecording}
        onRecalibrate={recalibrate}
      />
    );
  }

  function renderNeedToCalibrate() {
    return <CalibrateBlock isRecording={isCameraRecording} onCalibrate={recalibrate} />;
  }

  // The preview section stays in place without a finished calibration, but is empty. RecordPreview
  // hears of the running recordings only while the camera itself is reported to record.
  return (
    <TabLayout tab="Record" testID="record-tab-view">
      <View testID="record-tab-preview-section">
        {installation && isCalibrated && (
          <RecordPreview installation={installation} running={isCameraRecording ? running : []} />
        )}
      </View>
      <View testID="record-tab-action-section" style={styles.action}>
        {renderAction()}
      </View>
    </TabLayout>
  );
}

/**
 * A function, so the label is translated when the options are asked for and not when the module
 * loads. That also lets it use RecordIcon, a const declared further down.
 */
export const RecordOptions = (): BottomTabNavigationOptions => ({
  tabBarIcon: RecordIcon,
  tabBarLabel: OstrelI18n.t('tabbedInstallation.tabs.record'),
  tabBarButtonTestID: 'record-tab',
});

const RecordIcon = ({ focused }: { focused: boolean }) => <TabIcon icon={IconRecord} focused={focused} />;

/** As the camera last told it. Only on its own Wi-Fi it can also be asked. */
function useCalibrationStatus(isViewActive: boolean): CalibrationStatus {
  const dispatch = useAppDispatch();
  // Read at the moment the effect runs. A selector for how recent the status is would bring
  // needless renders.
  const { getState } = useStore<RootState>();
  const reported = useAppSelector(getSettledCalibrationStatus);
  const isOnCameraWifi = useAppSelector(AppConnectivitySelectors.connectedToLocalDevice);
  // Kept apart from the store, so a known status outlasts a moment in which the store reports
  // Unknown.
  const [status, setStatus] = useState(CalibrationStatus.Unknown);
  const isReported = reported !== CalibrationStatus.Unknown;

  // While the phone was in a pocket, the camera may have been carried to another pitch.
  const forgetOld = useEffectEvent(() => {
    // A recent status can still be believed. Otherwise both copies have to go: clearing the store
    // alone would leave the old value in `status`, since Unknown is never copied over from there.
    if (getIsCameraStatusRecent(getState())) return;
    dispatch(forgetCalibrationStatus());
    setStatus(CalibrationStatus.Unknown);
  });
  // Runs when the tab comes to the front, not when the store changes. Once the store then reports
  // Unknown, isReported turns false and the effect further down may ask the camera anew.
  useEffect(() => {
    if (isViewActive) forgetOld();
  }, [isViewActive]);

  // Set while rendering, so React renders again before the outdated status reaches the screen. The
  // comparison ends the loop: after Unknown has become Finished, the next pass finds both equal.
  if (isViewActive && isReported && reported !== status) setStatus(reported);

  useEffect(() => {
    if (!isViewActive || isReported || !isOnCameraWifi) return;
    // Belongs to this one request. If the store reports a status while the question is still out,
    // isReported changes, the cleanup runs and the late answer is dropped instead of replacing the
    // newer one. A failure is logged either way and leaves `status` as it was.
    let isWanted = true;
    dispatch(askForCalibrationStatus()).then(
      answer => isWanted && setStatus(answer),
      error => logError(getErrorMessage(error), 'loadCalibrationResult'),
    );
    return () => {
      isWanted = false;
    };
  }, [isViewActive, isReported, isOnCameraWifi, dispatch]);
  return status;
}

/** Loads the livestreaming accounts once for each time that the phone is off the camera's Wi-Fi. */
function useAccountList(isViewActive: boolean) {
  const dispatch = useAppDispatch();
  const isOnCameraWifi = useAppSelector(AppConnectivitySelectors.connectedToLocalDevice);
  // A ref, because changing it must not cause a render.
  const hasAsked = useRef(false);
  useEffect(() => {
    // Joining the camera's Wi-Fi arms the hook again, even with the tab out of sight. After
    // leaving it, the first moment in front loads the list; switching tabs after that doesn't load
    // it again.
    if (isOnCameraWifi) hasAsked.current = false;
    // Not behind an update, for which the phone has just left the camera: without internet yet, it would complain.
    else if (isViewActive && !hasAsked.current) {
      // Set before the answer is there, so a failed load isn't repeated until the phone has been
      // on the camera's Wi-Fi again.
      hasAsked.current = true;
      dispatch(fetchLivestreamingAccountList());
    }
  }, [isViewActive, isOnCameraWifi, dispatch]);
}

/** A camera that lives on its external battery is looked at once, while the tab is in front. */
function useExternalBatteryCheck(isViewActive: boolean, openCheck: () => void) {
  const installationId = useAppSelector(getCurrentInstallation)?.installationId;
  const needsExternalBattery = useAppSelector(state =>
    getDoesInstallationHaveLimitedCapacityBattery(state, installationId),
  );
  const battery = useAppSelector(getLatestBatteryStatus);
  const isDecided = useRef(false);
  const decide = useEffectEvent(() => {
    // Decided also when the battery is plugged in: pulling it out later doesn't open the check
    // while this screen stays mounted.
    isDecided.current = true;
    if (!DevicePowerUtilities.isDevicePluggedIn(battery)) openCheck();
  });
  // The effect depends on this and not on `battery`, so it doesn't run again for every change of
  // charge. `decide` still sees the latest value.
  const isKnown = battery !== null;
  useEffect(() => {
    if (isViewActive && needsExternalBattery && isKnown && !isDecided.current) decide();
  }, [isViewActive, needsExternalBattery, isKnown]);
}

const styles = StyleSheet.create({ action: { flex: 1, justifyContent: 'center' } });

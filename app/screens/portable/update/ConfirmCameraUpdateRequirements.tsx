/*
 * Shows whether the camera is ready for an update and opens the way to it. Polling runs while the
 * view is active, and selectors give one verdict for the main button and a flag for each row; rows
 * wait until their facts are known or the camera has been silent too long. A first update leaves
 * out the recording rows and the polling of publish events, and has a heartbeat instead. The next
 * page is reached by the main button or by a callback handed to the flow that connects the camera
 * to a network.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CreateCameraUpdateHeader } from '@/app/components/header/CreateCameraUpdateHeader';
import { HeaderLeftType } from '@/app/components/header/CreateHeader';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useGoOn } from '@/app/components/hooks/useGoOn';
import { useHeartbeat } from '@/app/components/hooks/useHeartbeat';
import { useIsViewActive } from '@/app/components/hooks/useIsViewActive';
import { usePolling } from '@/app/components/hooks/usePolling';
import { useTimeout } from '@/app/components/hooks/useTimeout';
import { OrientationPreference } from '@/app/components/screen/OrientationPreference';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import {
  forgetOtherCamera,
  startPollingCameraStatus,
  startPollingPublishEvents,
  stopPollingCameraStatus,
  stopPollingPublishEvents,
} from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { Op } from '@/app/logging/Op';
import { useConnectToNetwork } from '@/app/screens/portable/home/useConnectToNetwork';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { openRoute } from '@/app/state/navigation/openRoute';
import { InstallationUpdateRoutes } from '@/app/state/navigation/routes';
import { toWholePercent } from '@/app/state/rules/toWholePercent';
import {
  getCameraBatteryStateOfChargeAsPercent,
  getIsCameraBatteryStateOfChargeAbleToUpdate,
  getIsCameraPluggedIntoUsbCPower,
} from '@/app/state/selectors/cameraBattery';
import { hasStatusSelector } from '@/app/state/selectors/cameraStatus';
import { getIsCameraNetworkConnectionReadyForUpdate } from '@/app/state/selectors/cameraUpdateReadiness';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { getLatestDeviceVersion } from '@/app/state/selectors/deviceVersion';
import { getInstallationStateOfChargeRequiredToUpdate } from '@/app/state/selectors/updateReadiness';
import Button from '@/sylvo/components/button/Button.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Spinner from '@/sylvo/components/spinner/Spinner.component';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';
import { CanUpdateCheck } from './CanUpdateCheck';
import { UpdatePage } from './UpdatePage';
import {
  getAreRecordingsKnown,
  getHasWaitingUploads,
  getIsRecordingOrDue,
  getMayUpdateStart,
} from './updateRequirements';

/**
 * Shared by both pollings. Three full intervals (9 seconds) fit into the longest silence of 10
 * seconds, so one lost answer doesn't yet end the wait.
 */
const POLLING_INTERVAL_MS = 3000;
/** A camera that isn't online tells nothing, and may need help to get there. */
const LONGEST_SILENCE_MS = 10_000;

const { UPDATE_CAMERA_IS_UPDATING, UPDATE_CONFIRM_CAMERA_UPDATE_REQUIREMENTS } = InstallationUpdateRoutes;

export const ConfirmCameraUpdateRequirementsOptions = () =>
  CreateCameraUpdateHeader({ headerLeftConfig: { type: HeaderLeftType.BackButton } });

/** Lists what an update of a portable camera's software needs, and lets it start once all is there. */
export const ConfirmCameraUpdateRequirements = withNavigationEvents(
  ({ navigation, route }: ScreenProps<typeof UPDATE_CONFIRM_CAMERA_UPDATE_REQUIREMENTS>) => {
    // Missing parameters count as a later update, which has the longer list with the recording
    // rows.
    const isFirstUpdate = route.params?.isFirstUpdate ?? false;
    const dispatch = useAppDispatch();
    const goOn = useGoOn();
    const isViewActive = useIsViewActive();
    // The main button goes by this selector and not by the rows. A new requirement has to go into
    // getMayUpdateStart as well as into a row, or button and list would disagree.
    const mayStart = useAppSelector(state => getMayUpdateStart(state, isFirstUpdate));
    const isNetworkReady = useAppSelector(getIsCameraNetworkConnectionReadyForUpdate);
    // Until they are known, neither a green row nor a red one would be true.
    const [isSilent, setIsSilent] = useState(false);
    useTimeout(() => setIsSilent(true), LONGEST_SILENCE_MS);
    // Once the silence has lasted too long, the camera counts as known even without a status, so
    // its rows and the Wi-Fi button can show. isSilent doesn't go back to false; a status that
    // comes later changes the rows in place.
    const isCameraKnown = useAppSelector(hasStatusSelector) || isSilent;
    // Not affected by isSilent: as long as this is false, the spinner stays, even below the rows
    // of a camera that counts as known.
    const areRecordingsKnown = useAppSelector(state => getAreRecordingsKnown(state, isFirstUpdate));
    const texts = useI18n({
      details: 'update.confirmCameraUpdateRequirementsDetails',
      update: 'update.updateSoftwareButton',
      connect: 'update.connectCameraToWifiButton',
    });

    useEffect(() => {
      dispatch(forgetOtherCamera());
    }, [dispatch]);
    // Below a later update the screens of the camera do this. Here nobody else notices that it has come online.
    useHeartbeat(isFirstUpdate && isViewActive, false);
    usePolling(
      id => startPollingCameraStatus(id, POLLING_INTERVAL_MS),
      stopPollingCameraStatus,
      isViewActive,
    );
    // Has the same condition on isFirstUpdate as RecordingChecks below; the two should change
    // together.
    usePolling(
      id => startPollingPublishEvents(id, POLLING_INTERVAL_MS),
      stopPollingPublishEvents,
      isViewActive && !isFirstUpdate,
    );

    const step: JourneyStepProps = {
      op: Op.CameraUpdateConfirmRequirements,
      navigateNext: UPDATE_CAMERA_IS_UPDATING,
      navigationParams: { isFirstUpdate },
      needsJourneyValidation: false,
    };

    // Same target and same parameter as in step. If one changes, the other has to follow, or the
    // two ways into the update would differ.
    const update = () => openRoute(navigation, UPDATE_CAMERA_IS_UPDATING, { isFirstUpdate });
    // Worked out on each render, not when the button is pressed: the hook gets undefined while a
    // requirement is missing, and the callback from the render in which mayStart turns true.
    const connectToWifi = useConnectToNetwork('the update requirements', mayStart ? update : undefined);

    // The Wi-Fi button waits for isCameraKnown, because before that isNetworkReady may be false
    // merely for lack of a status. The spinner stays while either group of facts is missing: with
    // the camera known but not the recordings, three rows stand above it.
    return (
      <UpdatePage
        step={step}
        primaryButton={
          <Button
            size="large"
            testID="update-software-button"
            text={texts.update}
            isDisabled={!mayStart}
            onPress={() => goOn(step)}
          />
        }
        secondaryButton={
          isCameraKnown &&
          !isNetworkReady && (
            <Button
              size="large"
              buttonStyle="minimal"
              buttonType="subtle"
              testID="update-connect-camera-wifi-button"
              text={texts.connect}
              onPress={connectToWifi}
            />
          )
        }
      >
        <Title isFirstUpdate={isFirstUpdate} />
        <Text alignment="center" style={styles.details}>
          {texts.details}
        </Text>
        <View style={styles.checks}>
          {!isFirstUpdate && areRecordingsKnown && <RecordingChecks />}
          {isCameraKnown && <CameraChecks isNetworkReady={isNetworkReady} />}
          {!(isCameraKnown && areRecordingsKnown) && <Spinner />}
        </View>
      </UpdatePage>
    );
  },
);
ConfirmCameraUpdateRequirements.orientationPreference = OrientationPreference.Portrait;

function Title({ isFirstUpdate }: { isFirstUpdate: boolean }) {
  const newSoftwareVersion = useAppSelector(state => getLatestDeviceVersion(state)?.full) ?? '';
  // The second argument lists the values that go into the texts, as in CameraChecks. A new value
  // in a text has to be added there too.
  const { first, later } = useI18n(
    {
      first: 'update.connectCameraToUpdateTitle',
      later: ['update.newSoftwareVersionTitle', { newSoftwareVersion }],
    },
    [newSoftwareVersion],
  );
  return (
    <Headline level="3" alignment="center" style={styles.title}>
      {isFirstUpdate ? first : later}
    </Headline>
  );
}

/**
 * Has no display for facts that aren't known yet; the page mounts it only once areRecordingsKnown
 * is true, and only for a later update.
 */
function RecordingChecks() {
  const isRecordingOrDue = useAppSelector(getIsRecordingOrDue);
  const hasWaitingUploads = useAppSelector(getHasWaitingUploads);
  const texts = useI18n({
    finishedRecording: 'update.statusChecks.finishedRecording',
    recordingInProgress: 'update.statusChecks.recordingInProgress',
    finishedUploading: 'update.statusChecks.finishedUploading',
    uploadInProgress: 'update.statusChecks.uploadInProgress',
  });
  // Both flags name an obstacle, so they are negated: hasWaitingUploads being true gives canUpdate
  // false and the text for an upload in progress.
  return (
    <>
      <CanUpdateCheck
        canUpdate={!isRecordingOrDue}
        canUpdateText={texts.finishedRecording}
        cannotUpdateText={texts.recordingInProgress}
      />
      <CanUpdateCheck
        canUpdate={!hasWaitingUploads}
        canUpdateText={texts.finishedUploading}
        cannotUpdateText={texts.uploadInProgress}
      />
    </>
  );
}

/**
 * The page passes isNetworkReady in because its Wi-Fi button depends on it as well. Row and button
 * thus go by the same value.
 */
function CameraChecks({ isNetworkReady }: { isNetworkReady: boolean }) {
  const isPluggedIn = useAppSelector(getIsCameraPluggedIntoUsbCPower);
  const isCharged = useAppSelector(getIsCameraBatteryStateOfChargeAbleToUpdate);
  const charge = useAppSelector(getCameraBatteryStateOfChargeAsPercent);
  // Takes the ID and the charge from the same state within one selector, so the two can't belong
  // to different moments.
  const requiredCharge = useAppSelector(state =>
    getInstallationStateOfChargeRequiredToUpdate(state, getCurrentInstallationId(state)),
  );
  // For display only, in both battery texts. Whether the charge is enough is decided by isCharged,
  // not by a comparison with this figure.
  const percent = toWholePercent(requiredCharge);
  const texts = useI18n(
    {
      cameraIsConnected: 'update.statusChecks.cameraIsConnected',
      cameraNotConnected: 'update.statusChecks.cameraNotConnected',
      pluggedIn: 'update.statusChecks.cameraBatteryPluggedIn',
      notPluggedIn: 'update.statusChecks.cameraBatteryNotPluggedIn',
      charged: ['update.statusChecks.cameraBatteryMin', { percent }],
      low: ['update.statusChecks.cameraBatteryLow', { percent }],
      currentCharge: ['update.statusChecks.cameraBatteryCurrentCharge', { percent: charge ?? 0 }],
    },
    [percent, charge],
  );
  // The current charge stands below the battery row only when the row is unmet and the charge is
  // truthy, so the 0 put into the text for a missing charge doesn't show. With 50 percent required
  // and a charge of 32, an unmet row names 50 and the line below it 32.
  return (
    <>
      <CanUpdateCheck
        canUpdate={isNetworkReady}
        canUpdateText={texts.cameraIsConnected}
        cannotUpdateText={texts.cameraNotConnected}
      />
      <CanUpdateCheck
        canUpdate={isPluggedIn}
        canUpdateText={texts.pluggedIn}
        cannotUpdateText={texts.notPluggedIn}
      />
      <CanUpdateCheck
        canUpdate={isCharged}
        canUpdateText={texts.charged}
        cannotUpdateText={texts.low}
        cannotUpdateSecondaryText={charge ? texts.currentCharge : undefined}
      />
    </>
  );
}

/**
 * Centring the checks matters for the spinner; the rows span the full width by their own style.
 */
const styles = StyleSheet.create({
  title: { marginTop: SylvoSpace.one },
  details: { marginVertical: SylvoSpace.one },
  checks: { width: '100%', alignItems: 'center' },
});

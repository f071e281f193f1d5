/*
 * Shows the camera's picture in landscape, as live video in the cloud flow and as still pictures
 * otherwise, and starts the point detection from a button. When the detection ends, the journey
 * goes on to the next step. Opening the screen clears the screenshots, points and timings of an
 * earlier run, and closing it clears the points and timings again. A failed live session or a slow
 * detection raises one shared prompt, whose answers lead to reset or keepTrying. The effects run
 * in the order in which they are declared, so the clearing comes before the timing of the pictures
 * begins.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';
import { AppStyles, fontWeight } from '@/app/components/AppStyles';
import { CreateHeader, HeaderLeftType, HeaderTitleType } from '@/app/components/header/CreateHeader';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useGoOn } from '@/app/components/hooks/useGoOn';
import { useInterval } from '@/app/components/hooks/useInterval';
import { useIsViewActive } from '@/app/components/hooks/useIsViewActive';
import { usePolling } from '@/app/components/hooks/usePolling';
import { WebRTCVideoStream } from '@/app/components/liveView/WebRTCVideoStream';
import DualLiveUpdatingPreview from '@/app/components/preview/DualLiveUpdatingPreview';
import { JourneyComponentValidator } from '@/app/components/screen/JourneyComponentValidator';
import { OrientationPreference } from '@/app/components/screen/OrientationPreference';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import {
  clearSyncedScreenshots,
  fetchWebRtcViewerCredentials,
  resetLineDetectionPoints,
  startPollingCameraStatus,
  startWebRtcViewerSession,
  stopPollingCameraStatus,
} from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { Op } from '@/app/logging/Op';
import {
  WebRtcViewerSessionFactory,
  WebRtcViewerSessionKey,
} from '@/app/services/liveView/WebRtcViewerSessionFactory';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';
import type { RootState } from '@/app/state/RootState';
import { PositionType } from '@/app/state/records/PositionType';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { getUseCloudCalibration } from '@/app/state/selectors/calibration';
import { getStaticJPGImageUrl } from '@/app/state/selectors/cameraImages';
import { hasCamerasSelector } from '@/app/state/selectors/cameraStatus';
import { getCurrentInstallation } from '@/app/state/selectors/currentInstallation';
import { getWebRtcViewerCredentials } from '@/app/state/selectors/webRtc';
import { keepAwake } from '@/platform/keepAwake';
import Button from '@/sylvo/components/button/Button.component';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { ChooseConnectionFlowPrompt } from './ChooseConnectionFlowPrompt';
import { SetupContext, SetupStepType } from './SetupContext';
import { usePointDetection } from './usePointDetection';
import { useStepTime } from './useStepTime';

/**
 * The period of an interval and not a single deadline: a prompt that was answered after 30 s can
 * come back at 60 s if the detection is still running.
 */
const SLOW_DETECTION_MS = 30_000;
/**
 * One key fetches the session, names the video stream and marks the keep-awake request, so turnOn
 * and turnOff have to use the same one.
 */
const SESSION = WebRtcViewerSessionKey.VerifyKivoAngle;

const step: JourneyStepProps = {
  op: Op.VerifyKivoAngle,
  navigateNext: InstallationInstallRoutes.INSTALL_CAMERA_CALIBRATION_KIVO,
  needsJourneyValidation: false,
};

/** The user turns the tripod until all corners of the pitch are in the picture. Then the camera looks for its lines. */
export const VerifyKivoAngle = withNavigationEvents(() => {
  const dispatch = useAppDispatch();
  // restartLiveView needs the store itself, because the credentials arrive while it waits and a
  // value selected during render would be the old one.
  const { getState } = useStore<RootState>();
  const goOn = useGoOn();
  const isViewActive = useIsViewActive();
  const installation = useAppSelector(getCurrentInstallation);
  const isOnCameraWifi = useAppSelector(AppConnectivitySelectors.connectedToLocalDevice);
  const isCloud = useAppSelector(getUseCloudCalibration);
  // The initialiser's result is kept for as long as the screen is mounted, so the listener and
  // restartLiveView work on the same session object.
  const [session] = useState(() => WebRtcViewerSessionFactory.instance().get(SESSION));
  const [isPromptOpen, setIsPromptOpen] = useState(false);
  // A ref, because the flag is read in a callback and has no part in what is drawn. Setting it
  // causes no render.
  const isPreviewLoaded = useRef(false);
  const texts = useI18n({
    prompt: 'calibration.kivoAngle.default.prompt',
    goOn: 'calibration.kivoAngle.default.primaryAction',
  });
  const installationId = installation?.installationId;

  // The hook reports back through callbacks: an end closes the prompt before the journey moves on,
  // and a failed start closes it while the user stays here. Its isDetecting flag pauses the video,
  // locks the button and runs the slow-detection interval.
  const detection = usePointDetection({
    installationId,
    isCloud,
    isViewActive,
    onEnd() {
      setIsPromptOpen(false);
      goOn(step);
    },
    onStartFailed: () => setIsPromptOpen(false),
  });
  const { isDetecting } = detection;

  async function restartLiveView() {
    // Otherwise it isn't on show, and will start by itself.
    if (!installationId || !session.isInUse) return;
    // Not awaited yet, so that the credentials are fetched while the session is starting. Both
    // have to be done before reinitialize.
    const started = dispatch(startWebRtcViewerSession(installationId));
    await dispatch(fetchWebRtcViewerCredentials(installationId));
    await started;
    await session.reinitialize(getWebRtcViewerCredentials(getState()));
  }

  // Brings the screen back to its state on opening. It also closes the prompt, so a caller that
  // wants the prompt open has to open it afterwards. SetupContext is reset first, so that
  // SetupKivo begins in the new run.
  function reset() {
    detection.forget();
    setIsPromptOpen(false);
    dispatch(clearSyncedScreenshots());
    dispatch(resetLineDetectionPoints());
    SetupContext.reset();
    SetupContext.begin(SetupStepType.SetupKivo);
  }

  // The answer to stay with the cloud means two things. During a detection it merely closes the
  // prompt and lets the detection go on. Otherwise everything is cleared and the live view is
  // started again.
  function keepTrying() {
    if (isDetecting) return setIsPromptOpen(false);
    // Then it was the live view that had given up.
    reset();
    restartLiveView();
  }

  // An effect event sees the values of the latest render without being a dependency, so the
  // listener needn't be registered again whenever something changes.
  const onWebRtcSessionError = useEffectEvent(() => {
    reset();
    // Has to follow reset, which sets the same state to false. Both updates fall into one batch,
    // and the last one wins.
    setIsPromptOpen(true);
  });
  const open = useEffectEvent(() => {
    reset();
    keepAwake.turnOn(SESSION);
  });
  // Runs on unmount, and not when another screen merely covers this one. The synced screenshots
  // aren't cleared here, but by reset on the next opening.
  const close = useEffectEvent(() => {
    dispatch(resetLineDetectionPoints());
    SetupContext.reset();
    keepAwake.turnOff(SESSION);
  });
  // Declared before the effect that begins VerifyAngle_ImageLoad. In the other order, the reset of
  // SetupContext on opening would come after that step had begun.
  useEffect(() => {
    open();
    return () => close();
  }, []);

  useStepTime(SetupStepType.VerifyAngle);
  // Runs on opening and each time the view becomes active again, so the loading time is measured
  // anew for each visit. While the view is inactive nothing begins.
  useEffect(() => {
    if (!isViewActive) return;
    // The pictures load anew, also after the app was in the background.
    isPreviewLoaded.current = false;
    SetupContext.begin(SetupStepType.VerifyAngle_ImageLoad);
  }, [isViewActive]);

  useEffect(() => {
    // The camera's own Wi-Fi needs no session, and its end drops all who listen.
    if (isOnCameraWifi) {
      // When the phone leaves the camera's Wi-Fi, the effect runs again and registers the listener
      // that was dropped here.
      session.end();
      return;
    }
    session.addEventListener('unableToEstablishConnection', () => onWebRtcSessionError());
    return () => session.addEventListener('unableToEstablishConnection', () => {});
  }, [isOnCameraWifi, session]);

  // A detection that takes long asks again and again whether the direct way would be better.
  useInterval(() => isViewActive && setIsPromptOpen(true), isDetecting ? SLOW_DETECTION_MS : null);

  // Shared by both kinds of preview: the video ends the step with its first frame, the stills with
  // their first pair.
  const endImageLoad = () => SetupContext.end(SetupStepType.VerifyAngle_ImageLoad);
  function liveViewLoaded() {
    endImageLoad();
    // It may have come back by itself while the question was open.
    setIsPromptOpen(false);
  }
  /** Each later pair of pictures comes here too. */
  function stillsLoaded() {
    // Without this, each later pair would end the loading step again. The effect above clears the
    // flag when the view becomes active.
    if (isPreviewLoaded.current) return;
    isPreviewLoaded.current = true;
    endImageLoad();
  }

  // The prompt's state is combined with isViewActive, so a prompt raised in the background waits
  // until the user is back. On the camera's Wi-Fi it isn't rendered at all. The disabled button
  // keeps a second detection from being started while one is running.
  return (
    <JourneyComponentValidator componentJourneyProps={step}>
      <EnvironmentProvider envOverride="dark">
        <OstrelStatusBar contentType="dark" />
        {/* The phone lies on its side here, with its buttons or its camera at the ends of the page. */}
        <SafeAreaView
          edges={['bottom', 'left', 'right']}
          testID="parent-view"
          style={[AppStyles.fitParentV, styles.page]}
        >
          {!isOnCameraWifi && (
            <ChooseConnectionFlowPrompt
              isOpen={isPromptOpen && isViewActive}
              onCloudConnection={keepTrying}
              onLocalConnection={reset}
            />
          )}
          <View style={styles.preview}>
            {isCloud ? (
              <WebRTCVideoStream
                deviceId={installation?.deviceId}
                installationId={installationId}
                name={SESSION}
                isPaused={isDetecting}
                testID={SESSION}
                onVideoFirstFrame={liveViewLoaded}
              />
            ) : (
              <StillPreview onLoad={stillsLoaded} />
            )}
          </View>
          <View style={styles.bar}>
            <Text level="small" style={styles.prompt}>
              {texts.prompt}
            </Text>
            <Button
              size="medium"
              testID="continue-button"
              text={texts.goOn}
              status={isDetecting ? 'spinning' : undefined}
              isDisabled={isDetecting}
              staysReadable
              onPress={detection.start}
              style={styles.button}
            />
          </View>
        </SafeAreaView>
      </EnvironmentProvider>
    </JourneyComponentValidator>
  );
});
// Set on what withNavigationEvents returns, since that is the component others import.
VerifyKivoAngle.orientationPreference = OrientationPreference.Landscape;

/**
 * With the swipe turned off, a drag across the picture can't leave the screen by accident. The
 * header's back button still does.
 */
export const VerifyKivoAngleOptions = () => ({
  ...CreateHeader({
    environment: 'dark',
    transparent: false,
    headerTitleConfig: { type: HeaderTitleType.CameraName },
    headerLeftConfig: { type: HeaderLeftType.BackButton },
    styleOverride: { height: 60 },
  }),
  gestureEnabled: false,
  gestureResponseDistance: -1,
});

/** What the camera itself shows while the phone is on its Wi-Fi. */
function StillPreview({ onLoad }: { onLoad: () => void }) {
  // Each address is selected by itself, so a change of one sensor's picture gives the preview a
  // new source for that side alone.
  const left = useAppSelector(state => getStaticJPGImageUrl(state, PositionType.Left2Sensor));
  const right = useAppSelector(state => getStaticJPGImageUrl(state, PositionType.Right2Sensor));
  const isOnCameraWifi = useAppSelector(AppConnectivitySelectors.connectedToLocalDevice);
  // As soon as the heads are known this turns true, and the condition for polling below no longer
  // holds.
  const hasCameras = useAppSelector(hasCamerasSelector);
  // Zero until the first layout. The preview then gets the measured width and height as fixed
  // numbers, with flex 0 so that it doesn't stretch beyond them.
  const [size, setSize] = useState({ width: 0, height: 0 });
  // A phone that has come here through the cloud, and joins the camera now, doesn't know its heads yet.
  usePolling(startPollingCameraStatus, stopPollingCameraStatus, isOnCameraWifi && !hasCameras);
  return (
    <View
      style={[StyleSheet.absoluteFill, AppStyles.centerContent]}
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
    >
      <DualLiveUpdatingPreview
        testID="dualLiveUpdatingPreview"
        leftSourceUrl={left}
        rightSourceUrl={right}
        dimensionsStyle={{ ...size, flex: 0, flexBasis: size.height }}
        isLandscape
        onLoad={onLoad}
      />
    </View>
  );
}

/**
 * The preview takes the height that the bar leaves, and in the bar the prompt takes the width that
 * the button leaves.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: ColorsDark.baseBlack },
  preview: { flex: 1, width: '100%', backgroundColor: ColorsDark.bgLevel0 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SylvoSpace.half,
    padding: SylvoSpace.threeQuarter,
    paddingBottom: SylvoSpace.half,
    backgroundColor: ColorsDark.baseBlack,
  },
  prompt: { flex: 1, fontWeight: fontWeight.medium },
  button: { minWidth: 135 },
});

import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppStyles, fontWeight } from '@/app/components/AppStyles';
import { CreateHeader, HeaderLeftType, HeaderTitleType } from '@/app/components/header/CreateHeader';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useGoOn } from '@/app/components/hooks/useGoOn';
import { useIsViewActive } from '@/app/components/hooks/useIsViewActive';
import { useTimeout } from '@/app/components/hooks/useTimeout';
import { WebRTCVideoStream } from '@/app/components/liveView/WebRTCVideoStream';
import DualLiveUpdatingPreview from '@/app/components/preview/DualLiveUpdatingPreview';
import { JourneyComponentValidator } from '@/app/components/screen/JourneyComponentValidator';
import { OrientationPreference } from '@/app/components/screen/OrientationPreference';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import {
  clearSyncedScreenshots,
  resetLineDetectionPoints,
  startWebRtcViewerSession,
} from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { Op } from '@/app/logging/Op';
import {
  WebRtcViewerSessionFactory,
  WebRtcViewerSessionKey,
} from '@/app/services/liveView/WebRtcViewerSessionFactory';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';
import { PositionType } from '@/app/state/records/PositionType';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { getUseCloudCalibration } from '@/app/state/selectors/calibration';
import { getStaticJPGImageUrl } from '@/app/state/selectors/cameraImages';
import { getCurrentInstallation } from '@/app/state/selectors/currentInstallation';
import { keepAwake } from '@/platform/keepAwake';
import Button from '@/sylvo/components/button/Button.component';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { ChooseConnectionFlowPrompt } from './ChooseConnectionFlowPrompt';
import { SetupContext, SetupStepType } from './SetupContext';
import { usePointDetection } from './usePointDetection';

const SLOW_DETECTION_MS = 30_000;
const SESSION = WebRtcViewerSessionKey.VerifyKivoAngle;

const step: JourneyStepProps = {
  op: Op.VerifyKivoAngle,
  navigateNext: InstallationInstallRoutes.INSTALL_CAMERA_CALIBRATION_KIVO,
  needsJourneyValidation: false,
};

/** The user turns the tripod until all corners of the pitch are in the picture. Then the camera looks for its lines. */
export const VerifyKivoAngle = withNavigationEvents(() => {
  const dispatch = useAppDispatch();
  const goOn = useGoOn();
  const isViewActive = useIsViewActive();
  const installation = useAppSelector(getCurrentInstallation);
  const isOnCameraWifi = useAppSelector(AppConnectivitySelectors.connectedToLocalDevice);
  const isCloud = useAppSelector(getUseCloudCalibration);
  const [session] = useState(() => WebRtcViewerSessionFactory.instance().get(SESSION));
  const [isPromptOpen, setIsPromptOpen] = useState(false);
  const [promptDelayMs, setPromptDelayMs] = useState<number | null>(null);
  const [hasLiveViewFailed, setHasLiveViewFailed] = useState(false);
  const texts = useI18n({
    prompt: 'calibration.kivoAngle.default.prompt',
    goOn: 'calibration.kivoAngle.default.primaryAction',
  });
  const installationId = installation?.installationId;

  const detection = usePointDetection({
    installationId,
    isCloud,
    isViewActive,
    onEnd() {
      SetupContext.end(SetupStepType.VerifyAngle_LineDetection);
      goOn(step);
    },
    onStartFailed() {
      // It was stopped for the detection.
      if (isCloud) restartLiveView();
    },
  });
  const { isDetecting } = detection;

  function startDetection() {
    SetupContext.begin(SetupStepType.VerifyAngle_LineDetection);
    return detection.start();
  }

  async function restartLiveView() {
    if (!installationId) return;
    setHasLiveViewFailed(false);
    await dispatch(startWebRtcViewerSession(installationId));
    await session.reinitialize();
  }

  function reset() {
    detection.forget();
    setPromptDelayMs(null);
    setIsPromptOpen(false);
    setHasLiveViewFailed(false);
    dispatch(clearSyncedScreenshots());
    dispatch(resetLineDetectionPoints());
    SetupContext.reset();
    SetupContext.begin(SetupStepType.SetupKivo);
  }

  function keepTrying() {
    if (isDetecting) {
      setPromptDelayMs(SLOW_DETECTION_MS);
      setIsPromptOpen(false);
    } else {
      const hasFailed = hasLiveViewFailed;
      reset();
      if (hasFailed) restartLiveView();
    }
  }

  const liveViewFailed = useEffectEvent(() => {
    // The camera ends the live view itself to look for the lines, and that must go on.
    if (!isDetecting) {
      reset();
      setIsPromptOpen(true);
    }
    setHasLiveViewFailed(true);
  });
  const open = useEffectEvent(() => {
    reset();
    keepAwake.turnOn(SESSION);
    session.addEventListener('unableToEstablishConnection', () => liveViewFailed());
  });
  const close = useEffectEvent(() => {
    dispatch(resetLineDetectionPoints());
    SetupContext.reset();
    keepAwake.turnOff(SESSION);
    session.addEventListener('unableToEstablishConnection', () => {});
  });
  useEffect(() => {
    open();
    return () => close();
  }, []);

  useEffect(() => {
    if (!isViewActive) return;
    SetupContext.begin(SetupStepType.VerifyAngle);
    SetupContext.begin(SetupStepType.VerifyAngle_ImageLoad);
    return () => SetupContext.end(SetupStepType.VerifyAngle);
  }, [isViewActive]);

  useEffect(() => {
    if (isOnCameraWifi) session.end();
  }, [isOnCameraWifi, session]);

  // A detection that takes long asks again and again whether the direct way would be better.
  const isWaiting = isViewActive && isDetecting;
  if (isWaiting && promptDelayMs === null && !isPromptOpen) setPromptDelayMs(SLOW_DETECTION_MS);
  if (!isDetecting && promptDelayMs !== null) setPromptDelayMs(null);
  useTimeout(() => {
    setPromptDelayMs(null);
    if (isViewActive) setIsPromptOpen(true);
  }, promptDelayMs);

  const pictureShown = () => SetupContext.end(SetupStepType.VerifyAngle_ImageLoad);
  return (
    <JourneyComponentValidator componentJourneyProps={step}>
      <EnvironmentProvider envOverride="dark">
        <OstrelStatusBar contentType="dark" />
        <SafeAreaView edges={['bottom']} testID="parent-view" style={[AppStyles.fitParentV, styles.page]}>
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
                testID={SESSION}
                onVideoFirstFrame={pictureShown}
              />
            ) : (
              <StillPreview onLoad={pictureShown} />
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
              onPress={startDetection}
              style={styles.button}
            />
          </View>
        </SafeAreaView>
      </EnvironmentProvider>
    </JourneyComponentValidator>
  );
});
VerifyKivoAngle.orientationPreference = OrientationPreference.Landscape;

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
  const left = useAppSelector(state => getStaticJPGImageUrl(state, PositionType.Left2Sensor));
  const right = useAppSelector(state => getStaticJPGImageUrl(state, PositionType.Right2Sensor));
  const [size, setSize] = useState({ width: 0, height: 0 });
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

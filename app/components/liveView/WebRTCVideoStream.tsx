import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppStyles } from '@/app/components/AppStyles';
import { useAppBackgroundState } from '@/app/components/hooks/useAppBackgroundState';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useSpokenChanges } from '@/app/components/hooks/useSpoken';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { logInfo } from '@/app/logging/logging';
import { VideoStreamView } from '@/platform/webRtc';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import Spinner from '@/sylvo/components/spinner/Spinner.component';
import Text from '@/sylvo/components/text/Text.component';
import { type LiveView, WebRTCVideoStreamState, watchCamera } from './watchCamera';

type WebRTCVideoStreamProps = {
  /** The view waits for an id that isn't known yet. */
  deviceId?: string | null;
  installationId?: string;
  /** The key of the viewer session, over which others may watch too. */
  name: string;
  /** The camera has something else to do, and must not be asked for pictures. */
  isPaused?: boolean;
  /** Called again after each interruption that needed a new connection. */
  onVideoFirstFrame?: () => void;
  testID?: string;
};

const noView: LiveView = { status: WebRTCVideoStreamState.UNINITIALIZED, isInterrupted: false };

/**
 * Shows what a portable camera's two sensors see, through the cloud, for as long as its screen is in front. Fills
 * its parent.
 */
export function WebRTCVideoStream(props: WebRTCVideoStreamProps) {
  const { status, isInterrupted, left, right } = useLiveView(props);
  const hasPictures = left && right && status >= WebRTCVideoStreamState.VIDEO_LOADED;
  const waitText = OstrelI18n.t(props.isPaused ? 'installationInstall.waitAFewMoments' : statusTexts[status]);
  useSpokenChanges((!hasPictures || isInterrupted) && waitText);

  const wait = (
    <View style={[StyleSheet.absoluteFill, AppStyles.centerContent, styles.wait]}>
      <Spinner />
      <Text>{waitText}</Text>
    </View>
  );
  if (!hasPictures) return wait;
  return (
    <>
      <View testID={isInterrupted ? undefined : props.testID} style={[StyleSheet.absoluteFill, styles.row]}>
        <View style={styles.video}>
          <VideoStreamView stream={left} />
        </View>
        <View style={styles.gap} />
        <View style={styles.video}>
          <VideoStreamView stream={right} />
        </View>
      </View>
      {/* Pictures that were taken away would be empty for seconds after their return. */}
      {isInterrupted && wait}
    </>
  );
}

function useLiveView(props: WebRTCVideoStreamProps) {
  const { deviceId, installationId, name, isPaused, onVideoFirstFrame } = props;
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isInBackground = useAppBackgroundState() === 'background';
  const isWatched = isFocused && !isInBackground && !isPaused;
  const [view, setView] = useState(noView);
  const [round, setRound] = useState(1);
  const reportFirstFrame = useEffectEvent(() => onVideoFirstFrame?.());

  // biome-ignore lint/correctness/useExhaustiveDependencies: each round starts over, with new keys.
  useEffect(() => {
    if (!isWatched || !installationId || !deviceId) return;
    const end = watchCamera({
      deviceId,
      installationId,
      name,
      dispatch,
      onChange: changes => setView(current => ({ ...current, ...changes })),
      onFirstFrame: () => reportFirstFrame(),
      onFirstFrameTimeout(seconds) {
        const reason = `re-initializing WebRTC session due to timeout (length=${seconds}) detected.`;
        logInfo(reason, 'webrtc-video-stream');
        setRound(last => last + 1);
      },
    });
    return () => {
      end();
      setView(noView);
    };
  }, [isWatched, deviceId, installationId, name, dispatch, round]);

  return view;
}

const statusTexts = {
  [WebRTCVideoStreamState.UNINITIALIZED]: 'calibration.kivoAngle.settingUpConnection',
  [WebRTCVideoStreamState.FETCHING_CREDENTIALS]: 'calibration.kivoAngle.settingUpConnection',
  [WebRTCVideoStreamState.FETCHED_CREDENTIALS]: 'calibration.kivoAngle.settingUpConnection',
  [WebRTCVideoStreamState.INITIALIZING]: 'calibration.kivoAngle.connectingToCamera',
  [WebRTCVideoStreamState.INITIALIZED]: 'calibration.kivoAngle.loadingVideoPreview',
  [WebRTCVideoStreamState.VIDEO_LOADED]: 'calibration.kivoAngle.loadingVideoPreview',
} as const;

const styles = StyleSheet.create({
  wait: { backgroundColor: ColorsDark.bgLevel0 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  // The pictures' own shape: as high as there is room, unless they are too wide for that.
  video: { flexShrink: 1, height: '100%', aspectRatio: 4 / 3 },
  gap: { width: '2%' },
});

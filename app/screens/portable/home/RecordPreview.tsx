import { use } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { InstallationPreview } from '@/app/screens/recording/list/InstallationPreview';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import { StreamType } from '@/app/state/records/StreamType';
import { getThumbnail } from '@/app/state/rules/getThumbnail';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { getLastCalibrated } from '@/app/state/selectors/calibration';
import { getRtmpPreviewEnabled } from '@/app/state/selectors/featurePrivileges';
import { CameraEndpoint } from '@/app/state/tables/cameraEndpoints';
import portableCamera from '@/assets/md1-front.png';
import { QuorvelConstants } from '@/quorvel/QuorvelConstants';

const RELOAD_INTERVAL_MS = 1000;
/** On a tablet that lies on its side a wider picture would hide the buttons below. */
const MAX_WIDTH_PER_WINDOW_HEIGHT = 0.75;
const HEIGHT_OF_BARS = 178;
/** Below the picture, at the usual size of text. */
const HEIGHT_OF_ACTIONS = 182;
/** A phone that shares its screen with another app has no room for more than the buttons. */
const MIN_HEIGHT = 80;

type RecordPreviewProps = { installation: InstallationRecord; running: readonly PublishEvent[] };

/** What a calibrated camera sees, or what it looks like while no picture can be had. */
export function RecordPreview({ installation, running }: RecordPreviewProps) {
  const isOnCameraWifi = useAppSelector(AppConnectivitySelectors.connectedToLocalDevice);
  const { height, fontScale } = useWindowDimensions();
  const { top = 0, bottom = 0 } = use(SafeAreaInsetsContext) ?? {};
  const room = height - top - bottom - HEIGHT_OF_BARS - HEIGHT_OF_ACTIONS * fontScale;
  const isRtmpAllowed = useAppSelector(getRtmpPreviewEnabled);
  const lastCalibrated = useAppSelector(state => getLastCalibrated(state, installation.installationId));
  const isTacticalRecorded = running.some(({ streams }) =>
    streams?.some(({ streamType }) => streamType === StreamType.Tactical),
  );

  function findSource() {
    if (!isOnCameraWifi) return getThumbnail(installation, StreamType.ZoomedInPanoramic)?.url;
    const canPlayStream = isTacticalRecorded && isRtmpAllowed && !QuorvelConstants.isRunningOnQuorvelClient;
    return canPlayStream
      ? CameraEndpoint.CAMERA_RTMP_TACTICAL
      : CameraEndpoint.CAMERA_FETCH_FRESH_CALIBRATION_IMAGE_URL;
  }

  if (room < MIN_HEIGHT) return null;
  const url = findSource();
  const maxWidth = Math.min(height * MAX_WIDTH_PER_WINDOW_HEIGHT, (room * 16) / 9);
  return (
    <View style={[styles.frame, { maxWidth }]}>
      {url ? (
        <InstallationPreview
          fillFrame
          url={url}
          intervalInMs={RELOAD_INTERVAL_MS}
          loadIfModifiedAfter={lastCalibrated}
          startTime={running[0]?.startTime}
        />
      ) : (
        <View style={styles.productBox}>
          <Image source={portableCamera} style={styles.product} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'center', width: '100%' },
  // As high as what the camera sees: on a small phone the buttons below would otherwise be out of sight.
  productBox: { width: '100%', aspectRatio: 16 / 9, paddingVertical: '10%' },
  product: { width: '100%', height: '100%', resizeMode: 'contain' },
});

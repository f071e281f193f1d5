import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import LiveUpdatingPreview from '@/app/components/preview/LiveUpdatingPreview';
import Colors from '@/sylvo/components/colors/Colors';
import { PreviewTimer } from './PreviewTimer';
import { RtmpPlayer } from './RtmpPlayer';

type InstallationPreviewProps = {
  /** A picture as data, a live stream over RTMP, or a still picture that is loaded again and again. */
  url?: string | null;
  /** Crops a still picture to fill the box. */
  fillFrame?: boolean;
  /** The pause before a still picture is loaded again. */
  intervalInMs?: number;
  /** The first still picture has to be newer. */
  loadIfModifiedAfter?: Date | string | null;
  /** When the recording under way began. */
  startTime?: Date | string | null;
};

/** What a camera sees, as wide as its parent. */
export function InstallationPreview({ startTime, ...source }: InstallationPreviewProps) {
  const [width, setWidth] = useState(0);
  const dimensions = { width, height: width * (9 / 16) };
  return (
    <View
      testID="live-preview-kivo"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.box}
    >
      <View style={dimensions}>
        <Picture {...source} dimensions={dimensions} />
      </View>
      {startTime && (
        <View pointerEvents="none" style={[styles.overlay, dimensions]}>
          <PreviewTimer startTime={startTime} />
        </View>
      )}
    </View>
  );
}

type PictureProps = Omit<InstallationPreviewProps, 'startTime'> & {
  dimensions: { width: number; height: number };
};

function Picture({ url, fillFrame, intervalInMs, loadIfModifiedAfter, dimensions }: PictureProps) {
  if (!url) return null;
  if (url.startsWith('data:')) return <Image source={{ uri: url }} style={dimensions} />;
  if (url.startsWith('rtmp:')) return <RtmpPlayer key={url} url={url} dimensions={dimensions} />;
  return (
    <LiveUpdatingPreview
      sourceUrl={url}
      dimensionsStyle={dimensions}
      fillFrame={fillFrame}
      intervalInMs={intervalInMs}
      loadIfModifiedAfter={loadIfModifiedAfter}
    />
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', backgroundColor: Colors.baseBlack },
  overlay: {
    position: 'absolute',
    top: 0,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 10,
  },
});

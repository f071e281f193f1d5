import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type ViewStyle } from 'react-native';
import { withViewState } from '@/app/components/screen/withViewState';
import Colors from '@/sylvo/components/colors/Colors';
import Spinner from '@/sylvo/components/spinner/Spinner.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { type LiveSource, useLiveFrames } from './useLiveFrames';

export type PreviewBox = ViewStyle & { width: number; height: number };

export type LiveUpdatingPreviewProps = LiveSource & {
  dimensionsStyle: PreviewBox;
  /** The picture is 4:3, and as high as the box unless that cuts it off. The box is centred in its space. */
  isLandscape?: boolean;
  /** Which half of a pair this is. Its picture lies at the gap between them. */
  position?: 'left' | 'right';
  /** Crops the picture to fill its space. */
  fillFrame?: boolean;
  testID?: string;
  /** Drawn over the picture. */
  children?: ReactNode;
};

/** Shows what a camera sees now, by loading its still picture again and again. */
export function LiveUpdatingPreview(props: LiveUpdatingPreviewProps) {
  const { dimensionsStyle, isLandscape, position, fillFrame, isViewActive, testID, children } = props;
  const { width, height } = dimensionsStyle;
  const { prevUrl, imageUrl, hasLoaded, frameLoaded, frameFailed } = useLiveFrames(props);
  const frames = [
    { testID: 'previous-url', url: prevUrl },
    { testID: 'current-url', url: imageUrl },
  ].filter(({ url }) => isViewActive && url);
  const side = position ? sideAtGap[position] : 'center';
  const seenWidth = position ? width / 2 : width;
  // On a tablet's squarer screen the outer corners of the pitch would be cut off.
  const pictureWidth = isLandscape ? Math.min((height * 4) / 3, seenWidth) : width;

  return (
    <View testID={testID} style={[styles.box, { width, height }, isLandscape && styles.centered]}>
      {frames.map(frame => (
        // A frame that has loaded keeps its view, and its handlers too: Android loads a picture anew without them.
        <Image
          key={frame.url}
          testID={frame.testID}
          source={{ uri: frame.url }}
          onLoad={() => frameLoaded(frame.url)}
          onError={() => frameFailed(frame.url)}
          fadeDuration={0}
          resizeMode={fillFrame ? 'cover' : 'contain'}
          style={[styles.layer, { width: pictureWidth, height, alignSelf: side }]}
        />
      ))}
      {!hasLoaded && width > 0 && (
        <View
          style={[
            styles.layer,
            styles.spinnerArea,
            { width: seenWidth, height, alignSelf: side, alignItems: side },
          ]}
        >
          <EnvironmentProvider envOverride="dark">
            <Spinner testID="loading-indicator" />
          </EnvironmentProvider>
        </View>
      )}
      {children}
    </View>
  );
}

export default withViewState(LiveUpdatingPreview);

const sideAtGap = { left: 'flex-end', right: 'flex-start' } as const;

const styles = StyleSheet.create({
  box: { backgroundColor: Colors.baseBlack },
  centered: { margin: 'auto' },
  layer: { position: 'absolute', top: 0 },
  spinnerArea: { justifyContent: 'center' },
});

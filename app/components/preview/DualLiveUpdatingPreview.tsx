/*
 * Sets two LiveUpdatingPreviews side by side in a box as wide as one of them, so that only their
 * inner parts show, and turns their separate loads into one signal per pair. Each half adds its
 * side to loadedSides; the second distinct side empties the set and calls onLoad. Going out of
 * view empties it too, so a pair never mixes pictures from before and after.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ViewState, withViewState } from '@/app/components/screen/withViewState';
import Colors from '@/sylvo/components/colors/Colors';
import { LiveUpdatingPreview, type PreviewBox } from './LiveUpdatingPreview';

const GAP = 8;

export type DualLiveUpdatingPreviewProps = ViewState & {
  leftSourceUrl?: string;
  rightSourceUrl?: string;
  dimensionsStyle: PreviewBox;
  isLandscape?: boolean;
  /** Called once for each pair of new pictures. */
  onLoad?: () => void;
  /** Called when nobody sees the preview any more, and when it starts anew. */
  onReset?: () => void;
  testID?: string;
  /** Drawn over the pictures. */
  children?: ReactNode;
};

/** Shows where the pictures of a camera's two sensors meet. */
export function DualLiveUpdatingPreview(props: DualLiveUpdatingPreviewProps) {
  const { leftSourceUrl, rightSourceUrl, isViewActive, onLoad, onReset, testID, children } = props;
  const { dimensionsStyle, isLandscape } = props;
  const { width, height } = dimensionsStyle;
  const loadedSides = useRef(new Set<'left' | 'right'>());

  // An effect event sees the latest onReset, so a new callback from the parent doesn't run the
  // effect below again. That effect also runs on mount, so a preview that starts out of view calls
  // onReset at once.
  const reset = useEffectEvent(() => {
    loadedSides.current.clear();
    onReset?.();
  });
  useEffect(() => {
    if (!isViewActive) reset();
  }, [isViewActive]);

  // Has to stay below the hooks, which React needs in the same order at every render.
  if (!leftSourceUrl || !rightSourceUrl) return null;

  const sideLoaded = (side: 'left' | 'right') => {
    loadedSides.current.add(side);
    if (loadedSides.current.size < 2) return;
    loadedSides.current.clear();
    onLoad?.();
  };
  const half = { dimensionsStyle, isLandscape, isViewActive, onReset };

  // The row is centred and cut off by the box. With a width of 400 it is 808 wide and starts at
  // -204, so the gap covers 196 to 204 and each half shows 196.
  return (
    <View testID={testID} style={[styles.box, { width, height }]}>
      <View style={[styles.row, { width: width + GAP + width }]}>
        <LiveUpdatingPreview
          {...half}
          testID="leftLiveUpdatingPreview"
          position="left"
          sourceUrl={leftSourceUrl}
          onLoad={() => sideLoaded('left')}
        />
        <View style={{ width: GAP, height }} />
        <LiveUpdatingPreview
          {...half}
          testID="rightLiveUpdatingPreview"
          position="right"
          sourceUrl={rightSourceUrl}
          onLoad={() => sideLoaded('right')}
        />
      </View>
      {children}
    </View>
  );
}

export default withViewState(DualLiveUpdatingPreview);

const styles = StyleSheet.create({
  box: { backgroundColor: Colors.baseBlack, overflow: 'hidden', alignItems: 'center' },
  row: { position: 'absolute', top: 0, flexDirection: 'row' },
});

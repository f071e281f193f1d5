/*
 * Shows the image for one corner of the queue at a time and collects where the user leaves the
 * pin. The parent chooses the corner through activeIndex and works through the handle. It has to
 * call saveCurrentMarkerPosition before it changes the index, because the change puts the pin at
 * the next corner's start. The tip and the view are shared values, so that gestures can move them
 * without a render.
 */
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnUI } from 'react-native-worklets';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import type { CornerQueue } from '@/app/screens/portable/calibration/cornerQueue';
import type { CornerResult } from '@/app/state/records/CornerResult';
import { getLineDetectionPointsForSensor } from '@/app/state/selectors/calibration';
import { getSensorImageUris } from '@/app/state/selectors/cameraImages';
import { DEFAULT_POINT_ZOOM_IN_SCALE } from '@/app/state/tables/constants';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { centreOn, fitImage, type Size } from './geometry';
import { endOfMarker, keepResult, startOfMarker } from './markerResult';
import { SensorImage } from './SensorImage';

export type CalibratorHandle = {
  /** One for each corner that was left, in the order in which they first were. */
  results(): readonly CornerResult[];
  saveCurrentMarkerPosition(): void;
};

type CalibratorProps = {
  ref: Ref<CalibratorHandle>;
  queue: CornerQueue;
  activeIndex: number;
};

const noSize: Size = { width: 0, height: 0 };

/** Lets the user place the corners of the pitch on the camera's images, one after the other. */
export function Calibrator({ ref, queue, activeIndex }: CalibratorProps) {
  // An index beyond the end falls back to the first corner, which exists because a CornerQueue has
  // at least one item.
  const corner = queue[activeIndex] ?? queue[0];
  const images = useAppSelector(state => getSensorImageUris(state, queue));
  const detectedPoints = useAppSelector(state => getLineDetectionPointsForSensor(state, corner.sensor));
  const [results, setResults] = useState<readonly CornerResult[]>([]);
  // Holds the same list as the state, but changes at once. A parent that saves and then asks for
  // results in the same breath gets the new one too.
  const latestResults = useRef(results);
  const start = startOfMarker(corner, results, detectedPoints);

  const [viewport, setViewport] = useState(noSize);
  const [pictureSize, setPictureSize] = useState(noSize);
  // Until a picture has reported its size, the viewport stands in. Then 1920 by 1080 in a viewport
  // of 400 by 600 gives 400 by 225.
  const imageSize = pictureSize.width > 0 ? fitImage(pictureSize, viewport) : viewport;
  const tip = useSharedValue(start.point);
  const view = useSharedValue({ x: 0, y: 0, zoom: DEFAULT_POINT_ZOOM_IN_SCALE });

  // Reads the start without depending on it. Otherwise points detected late would pull away a pin
  // that the user has already moved.
  const putPinAtStart = useEffectEvent(() => tip.set(start.point));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same corner may be asked for twice in a row.
  useEffect(() => {
    putPinAtStart();
  }, [activeIndex]);

  const showPin = useEffectEvent(() =>
    // On the thread of the gestures, which has just been told where the pin is.
    scheduleOnUI(() => {
      'worklet';
      view.set(centreOn(tip.get(), DEFAULT_POINT_ZOOM_IN_SCALE, imageSize, viewport));
    }),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: each corner, and each other size, is shown anew.
  useEffect(() => {
    // Comes after putPinAtStart, so the view is centred on the new corner and not on the last one.
    showPin();
  }, [activeIndex, imageSize.width, imageSize.height, viewport.width, viewport.height]);

  // Without a dependency list the handle is made anew after each render, so corner and start are
  // those on show.
  useImperativeHandle(ref, () => ({
    results: () => latestResults.current,
    saveCurrentMarkerPosition() {
      const result = { queueItem: corner, queueItemResult: endOfMarker(start, tip.get()) };
      latestResults.current = keepResult(latestResults.current, result);
      setResults(latestResults.current);
    },
  }));

  return (
    <EnvironmentProvider envOverride="dark">
      <View
        testID="calibrator"
        style={styles.viewport}
        onLayout={({ nativeEvent }) => setViewport(nativeEvent.layout)}
      >
        <SensorImage
          sensor={corner.sensor}
          images={images}
          tip={tip}
          view={view}
          imageSize={imageSize}
          viewport={viewport}
          onSize={setPictureSize}
        />
      </View>
    </EnvironmentProvider>
  );
}

const styles = StyleSheet.create({
  viewport: { flex: 1, overflow: 'hidden', backgroundColor: ColorsDark.bgLevel0 },
});

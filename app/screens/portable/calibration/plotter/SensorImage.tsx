/*
 * Stacks the stills of both sensors under the gestures and covers them with a spinner until each
 * has loaded once. Both stay mounted, so going to a corner on the other sensor changes their order
 * and loads nothing. A separate prompt watches the same loading flag and offers another connection
 * when it takes long.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { AppStyles } from '@/app/components/AppStyles';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useIsViewActive } from '@/app/components/hooks/useIsViewActive';
import { useTimeout } from '@/app/components/hooks/useTimeout';
import { logError, logInfo } from '@/app/logging/logging';
import { ChooseConnectionFlowPrompt } from '@/app/screens/portable/calibration/ChooseConnectionFlowPrompt';
import { SetupContext, SetupStepType } from '@/app/screens/portable/calibration/SetupContext';
import { type CameraSensor, PositionType } from '@/app/state/records/PositionType';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import Spinner from '@/sylvo/components/spinner/Spinner.component';
import { GestureHandlers } from './GestureHandlers';
import type { ImageView, Point, Size } from './geometry';
import { Image } from './Image';

const SLOW_AFTER_MS = 15_000;
const sensors = [PositionType.Left2Sensor, PositionType.Right2Sensor] as const;

type SensorImageProps = {
  /** Whose image is on show. The other one stays loaded beneath it. */
  sensor: CameraSensor;
  images: Readonly<Record<CameraSensor, string>>;
  tip: SharedValue<Point>;
  view: SharedValue<ImageView>;
  imageSize: Size;
  viewport: Size;
  /** How large the images really are. */
  onSize: (size: Size) => void;
};

export function SensorImage({ sensor, images, onSize, ...surface }: SensorImageProps) {
  const [loaded, setLoaded] = useState<readonly CameraSensor[]>([]);
  // Both images count, not just the one on show. A sensor is never taken off the list, so the
  // overlay doesn't come back once it has gone.
  const isLoading = !sensors.every(other => loaded.includes(other));

  function keepLoaded(size: Size, position: CameraSensor) {
    SetupContext.end(SetupStepType.CalibrateKivo_ImageLoad);
    logInfo(`Loaded image for ${position}`, 'SensorImage', { imageUri: withoutQueries(images[position]) });
    // Either image reports here, and the size that comes last holds for both.
    onSize(size);
    // The position is taken out before it is added, so an image that loads again isn't listed
    // twice. The update works on the latest list, because both images may arrive before the next
    // render.
    setLoaded(others => [...others.filter(other => other !== position), position]);
  }

  // The image on show gets 2 and the other one its index, 0 or 1, so it lies on top whichever
  // sensor it is.
  return (
    <>
      <GestureHandlers {...surface}>
        {sensors.map((position, index) => (
          <Image
            key={position}
            position={position}
            uri={images[position]}
            zIndex={position === sensor ? sensors.length : index}
            onLoadStart={() => SetupContext.begin(SetupStepType.CalibrateKivo_ImageLoad)}
            onLoad={keepLoaded}
            onError={message => logError(withoutQueries(message), 'SensorImage')}
          />
        ))}
      </GestureHandlers>
      {isLoading && (
        <View
          testID="images-loading"
          style={[StyleSheet.absoluteFill, AppStyles.centerContent, styles.overlay]}
        >
          <Spinner />
        </View>
      )}
      <SlowImagePrompt isLoading={isLoading} />
    </>
  );
}

/** Offers the camera's own Wi-Fi for as long as the images don't come through the cloud. */
function SlowImagePrompt({ isLoading }: { isLoading: boolean }) {
  const isOnCameraWifi = useAppSelector(AppConnectivitySelectors.connectedToLocalDevice);
  const isViewActive = useIsViewActive();
  const [isOpen, setIsOpen] = useState(false);
  const isWaiting = isLoading && isViewActive && !isOnCameraWifi;
  // Closing the prompt while the images are still missing starts another full 15 s. Leaving the
  // view or joining the camera's Wi-Fi stops the count.
  useTimeout(() => setIsOpen(true), isWaiting && !isOpen ? SLOW_AFTER_MS : null);

  // Stands after the hooks, which have to run in the same order on each render.
  if (isOnCameraWifi) return null;
  const close = () => setIsOpen(false);
  // isLoading is asked here as well, so an open prompt goes away by itself when the images arrive.
  return (
    <ChooseConnectionFlowPrompt
      isOpen={isOpen && isLoading && isViewActive}
      onLocalConnection={close}
      onCloudConnection={close}
      onCancelLocalConnection={close}
    />
  );
}

/** Some addresses carry the permission to read the picture. */
function withoutQueries(text: string): string {
  // Cuts from each question mark to the next white space, so the rest of a message stays:
  // "a.jpg?v=1 failed" becomes "a.jpg failed".
  return text.replace(/\?\S*/g, '');
}

const styles = StyleSheet.create({ overlay: { backgroundColor: ColorsDark.bgLevel0 } });

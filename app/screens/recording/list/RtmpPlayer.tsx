import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsViewActive } from '@/app/components/hooks/useIsViewActive';
import { os } from '@/platform/os';
import { RtmpStream } from '@/platform/rtmpPlayer';
import Spinner from '@/sylvo/components/spinner/Spinner.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

type RtmpPlayerProps = {
  /** Give another stream another key. */
  url: string;
  dimensions: { width: number; height: number };
};

/** A camera's live picture while it records. */
export function RtmpPlayer({ url, dimensions }: RtmpPlayerProps) {
  const { width } = dimensions;
  const isViewActive = useIsViewActive();
  const [isWaiting, setIsWaiting] = useState(false);

  const [lastWidth, setLastWidth] = useState(0);
  if (width !== lastWidth) {
    setLastWidth(width);
    // On iOS the player shows by itself that it begins.
    setIsWaiting(os.name === 'android' && width > 0);
  }
  // A stream that nobody sees is let go, and begins anew.
  const [wasViewActive, setWasViewActive] = useState(isViewActive);
  if (isViewActive !== wasViewActive) {
    setWasViewActive(isViewActive);
    setIsWaiting(true);
  }

  const wait = () => setIsWaiting(true);
  return (
    <View style={dimensions}>
      {isViewActive && width > 0 && (
        <RtmpStream
          address={url}
          onPlaying={() => setIsWaiting(false)}
          onPaused={wait}
          onStopped={wait}
          onEnded={wait}
          style={dimensions}
        />
      )}
      {isWaiting && (
        <View style={[StyleSheet.absoluteFill, styles.center]}>
          <EnvironmentProvider envOverride="dark">
            <Spinner testID="loading-indicator" />
          </EnvironmentProvider>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ center: { alignItems: 'center', justifyContent: 'center' } });

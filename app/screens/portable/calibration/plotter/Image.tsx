import { useState } from 'react';
import { Image as Picture, StyleSheet } from 'react-native';
import { useTimeout } from '@/app/components/hooks/useTimeout';
import type { CameraSensor } from '@/app/state/records/PositionType';
import { addQueryParams } from '@/app/state/urls';
import { pictureSizeOf } from '@/platform/pictureSize';
import { random } from '@/platform/random';
import type { Size } from './geometry';

const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 32_000;
/** Android waits without end for a camera that has fallen silent. A slow picture gets twice the time each time. */
const FIRST_PATIENCE_MS = 30_000;

type ImageProps = {
  position: CameraSensor;
  uri: string;
  zIndex: number;
  onLoadStart: () => void;
  /** Gets the picture's size in its file. */
  onLoad: (size: Size, position: CameraSensor) => void;
  onError: (message: string) => void;
};

/** The still of one sensor, which fills its parent. It is asked for until it has come. */
export function Image({ position, uri, zIndex, onLoadStart, onLoad, onError }: ImageProps) {
  const [{ id, step, failures }, setAttempt] = useState(firstAttempt);

  const delaysMs = {
    loading: FIRST_PATIENCE_MS * 2 ** failures,
    failed: Math.min(FIRST_PAUSE_MS * 2 ** (failures - 1), LONGEST_PAUSE_MS),
    loaded: null,
  };
  useTimeout(
    () => {
      const isSilent = step === 'loading';
      setAttempt({ id: random.randomUuid(), step: 'loading', failures: isSilent ? failures + 1 : failures });
    },
    uri ? delaysMs[step] : null,
  );

  if (!uri) return null;
  // Each attempt has an address of its own, or a cache would answer with the failure.
  const address = addQueryParams(uri, { v: id });
  return (
    <Picture
      testID={`sensor-image-${position}`}
      source={{ uri: address }}
      resizeMode="contain"
      fadeDuration={0}
      style={[StyleSheet.absoluteFill, { zIndex }]}
      onLoadStart={onLoadStart}
      onLoad={async event => {
        setAttempt({ id, step: 'loaded', failures: 0 });
        onLoad(await pictureSizeOf(event, address), position);
      }}
      onError={({ nativeEvent }) => {
        setAttempt({ id, step: 'failed', failures: failures + 1 });
        onError(String(nativeEvent.error));
      }}
    />
  );
}

type Attempt = { id: string; step: 'loading' | 'failed' | 'loaded'; failures: number };

const firstAttempt = (): Attempt => ({ id: random.randomUuid(), step: 'loading', failures: 0 });

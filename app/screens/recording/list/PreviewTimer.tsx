/*
 * Shows how long ago a start time was, as a small label. The text is worked out afresh from the
 * start time on every tick instead of adding to a counter, so a late tick causes no lasting error.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { fontWeight } from '@/app/components/AppStyles';
import { useInterval } from '@/app/components/hooks/useInterval';
import { getFormattedElapsedTime } from '@/app/state/rules/elapsedTime';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';

/**
 * Shorter than a second, so that a slightly late tick doesn't make a display in seconds jump by
 * two.
 */
const UPDATE_INTERVAL_MS = 500;

/** Counts the time since a recording began. */
export function PreviewTimer({ startTime }: { startTime: Date | string }) {
  // Worked out while first drawing, so the label isn't empty until the first tick.
  const [elapsed, setElapsed] = useState(() => getFormattedElapsedTime(startTime));
  useInterval(() => setElapsed(getFormattedElapsedTime(startTime)), UPDATE_INTERVAL_MS);
  return (
    <View style={styles.label}>
      <Text style={styles.time}>{elapsed}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  label: {
    paddingVertical: SylvoSpace.eighth,
    paddingHorizontal: SylvoSpace.half,
    borderRadius: 2,
    backgroundColor: ColorsDark.bgLevel1Accent,
  },
  time: {
    fontSize: 14,
    fontWeight: fontWeight.semibold,
    // The label keeps its width while the digits change.
    fontVariant: ['tabular-nums'],
    color: ColorsDark.contentContrast,
  },
});

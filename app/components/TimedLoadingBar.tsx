/*
 * Animates the width of a bar from 0 to 100 percent in two phases that share one animated value.
 * While the work runs, the value eases out over the expected time. When finished turns true, the
 * effect's cleanup stops that animation, and a short one starts from wherever the value stands.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { useSylvoTheme } from '@/sylvo/components/theme/theme';

const COMPLETION_MS = 500;

type TimedLoadingBarProps = { expectedLoadingSeconds: number; finished: boolean; testID?: string };

/** Fills over the time that the work is expected to take, slower and slower, and at once when it is done. */
export function TimedLoadingBar({ expectedLoadingSeconds, finished, testID }: TimedLoadingBarProps) {
  const { colors } = useSylvoTheme();
  // Kept in state, so that a new render goes on with the same value instead of starting from 0.
  const [percentage] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // Easing out is fast at first: with 10 expected seconds the bar stands at 75 percent after 5,
    // since 1 - 0.5² = 0.75. If the work ends then, the last 25 percent take COMPLETION_MS. The
    // native driver can't animate a width.
    const animation = Animated.timing(percentage, {
      toValue: 100,
      duration: finished ? COMPLETION_MS : expectedLoadingSeconds * 1000,
      easing: finished ? Easing.cubic : Easing.out(Easing.quad),
      useNativeDriver: false,
    });
    animation.start();
    return () => animation.stop();
  }, [percentage, finished, expectedLoadingSeconds]);

  const width = percentage.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] });
  return (
    <View testID={testID} style={styles.row}>
      <View style={[styles.track, { backgroundColor: colors.bgLevel2Accent }]}>
        <Animated.View style={[styles.fill, { width, backgroundColor: colors.contentDefault }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  track: { flex: 1, height: SylvoSpace.threeQuarter, borderRadius: 8, overflow: 'hidden' },
  fill: { height: '100%' },
});

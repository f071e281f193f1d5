/*
 * Draws a row of dots that shows how far the user has come in a series of steps. A screen reader
 * meets the row as one image, read as "2/5" for the second of five steps, not dot by dot.
 */
import { StyleSheet, View } from 'react-native';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';

type PagerDotsProps = { currentStep: number; totalSteps: number };

/** One dot for each step, the current one filled. Steps count from 1. */
export function PagerDotsComponent({ currentStep, totalSteps }: PagerDotsProps) {
  // Three steps give [1, 2, 3], which compare with `currentStep` as they are. A `currentStep` of 0
  // or 4 would then leave all three dots hollow.
  const steps = Array.from({ length: totalSteps }, (_, index) => index + 1);
  return (
    <View accessible role="img" aria-label={`${currentStep}/${totalSteps}`} style={styles.row}>
      {steps.map(step => (
        <View key={step} style={[styles.dot, step === currentStep ? styles.current : styles.other]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', margin: SylvoSpace.one },
  dot: {
    width: SylvoSpace.half,
    height: SylvoSpace.half,
    margin: SylvoSpace.eighth,
    borderRadius: SylvoSpace.quarter,
  },
  current: { backgroundColor: ColorsLight.contentNonessential },
  other: { borderWidth: 1, borderColor: ColorsLight.contentNonessential },
});

/*
 * Frames one group of examples in the gallery: a small label above, the examples stacked or in a
 * wrapping row below.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';

type SampleProps = {
  /** What there is to see. */
  label: string;
  /** Side by side, each as wide as its content. */
  isRow?: boolean;
  children: ReactNode;
};

/**
 * When isRow is false the style list holds `false`, which React Native skips. The gap comes from
 * `examples` and so applies to both layouts.
 */
export function Sample({ label, isRow = false, children }: SampleProps) {
  return (
    <View style={styles.sample}>
      <Text level="micro" color="subtle">
        {label}
      </Text>
      <View style={[styles.examples, isRow && styles.row]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  sample: { marginBottom: SylvoSpace.one },
  examples: { gap: SylvoSpace.half, marginTop: SylvoSpace.quarter },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});

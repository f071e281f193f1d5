/*
 * Puts a centred headline above details that are either text or a ready-made element, in a
 * full-width column whose margins `style` can override because it comes last.
 */
import { isValidElement, type ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';

type InstructionsProps = {
  title?: string;
  /**
   * Only a valid element is rendered as it stands, with its own alignment. Everything else, a
   * missing value too, goes into a centred Text.
   */
  details?: string | ReactElement;
  style?: StyleProp<ViewStyle>;
};

/** What a step asks for, at the top of its page. */
export function Instructions({ title, details, style }: InstructionsProps) {
  return (
    <View style={[styles.container, style]}>
      <Headline level="3" alignment="center" style={styles.title}>
        {title}
      </Headline>
      {isValidElement(details) ? details : <Text alignment="center">{details}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: '100%', alignItems: 'center', marginTop: SylvoSpace.one, marginBottom: 36 },
  title: { marginHorizontal: 44, marginBottom: 40 },
});

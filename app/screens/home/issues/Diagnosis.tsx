/*
 * Stacks a critical icon, a centred headline and, if there is one, a message; the caller can
 * adjust the column through containerStyle.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconCritical } from '@/sylvo/components/icons/utility/IconCritical';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';

type DiagnosisProps = { title: string; message?: string; containerStyle?: StyleProp<ViewStyle> };

/** Says at the top of a page what is wrong. */
export function Diagnosis({ title, message, containerStyle }: DiagnosisProps) {
  // The caller's style comes last and so wins over the column's own.
  return (
    <View style={[styles.column, containerStyle]}>
      <IconCritical size="large" color="critical" />
      <Headline level="3" alignment="center">
        {title}
      </Headline>
      {message && (
        <Text alignment="center" style={styles.message}>
          {message}
        </Text>
      )}
    </View>
  );
}

/**
 * The column's gap already puts SylvoSpace.half above the message, so the margin adds only what is
 * missing: 18 in all between headline and message.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: SylvoSpace.half },
  message: { marginTop: 18 - SylvoSpace.half },
});

/*
 * Draws a message with an icon before it, where the row's type picks one kind that serves as the
 * icon's name, the icon's colour and the text's colour at once.
 */
import { StyleSheet, View } from 'react-native';
import UtilityIcon from '@/sylvo/components/icons/UtilityIcon.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import {
  ERROR_TEXT_OPTION,
  INFORMATION_TEXT_OPTION,
  LIVE_STREAM_CONNECT_SUBTITLE,
  WARNING_TEXT_OPTION,
} from './optionItem';

/**
 * The keys are also the types that the props accept, so an entry added here widens
 * `TextOptionRowProps` too.
 */
const kinds = {
  [ERROR_TEXT_OPTION]: 'critical',
  [INFORMATION_TEXT_OPTION]: 'information',
  [LIVE_STREAM_CONNECT_SUBTITLE]: 'warning',
  [WARNING_TEXT_OPTION]: 'warning',
} as const;

type TextOptionRowProps = { type: keyof typeof kinds; text: string; testID?: string };

export function TextOptionRow({ type, text, testID }: TextOptionRowProps) {
  const kind = kinds[type];
  // A connect subtitle looks like a warning except for this: it gets no space above and so sits
  // closer to the row before it.
  return (
    <View testID={testID} style={[styles.row, type !== LIVE_STREAM_CONNECT_SUBTITLE && styles.spaceAbove]}>
      <UtilityIcon utilityName={kind} size="small" color={kind} />
      <Text level="micro" color={kind} style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginHorizontal: SylvoSpace.one, marginBottom: SylvoSpace.half },
  spaceAbove: { marginTop: SylvoSpace.half },
  text: { flex: 1, marginLeft: SylvoSpace.half, marginRight: SylvoSpace.two },
});

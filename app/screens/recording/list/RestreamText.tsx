import { Image, StyleSheet, Text, View } from 'react-native';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import type { Restream } from '@/app/state/records/Restream';
import { liveStreamPlatformStringName } from '@/app/state/rules/livestreamAccounts';
import criticalIcon from '@/assets/icon-critical.png';
import streamingIcon from '@/assets/icon-streaming.png';
import { ColorsDark, ColorsLight } from '@/sylvo/components/colors/palettes';

type RestreamTextProps = { isRecording: boolean; restream: Restream; accountName?: string | null };

/** Where a recording streams to. */
export function RestreamText(props: RestreamTextProps) {
  const description = restreamDescriptionText(props);
  if (!description) return null;
  const tint = props.isRecording ? ColorsDark.utilityConfirmation : ColorsLight.divider;
  return (
    <View style={[styles.row, styles.description]}>
      <Image source={streamingIcon} tintColor={tint} style={styles.streaming} />
      <Text style={styles.text}>{description}</Text>
    </View>
  );
}

export function restreamDescriptionText({
  restream,
  isRecording,
  accountName,
}: RestreamTextProps): string | null {
  const name = accountName || liveStreamPlatformStringName(restream.platform);
  if (!name) return null;
  return OstrelI18n.t(isRecording ? 'recordingCrud.streamingOn' : 'recordingCrud.willStreamOn') + name;
}

/** Why a recording won't stream, or not yet. */
export function RestreamNeedsActionText({ text }: { text: string }) {
  const { error } = useI18n({ error: 'recordingCrud.error:' });
  return (
    <View style={[styles.row, styles.needsAction]}>
      <Image source={criticalIcon} tintColor={ColorsDark.utilityCritical} style={styles.critical} />
      <Text style={[styles.text, styles.problem]}>
        {error}
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1, fontSize: 12, lineHeight: 16, color: ColorsDark.contentSubtle },
  description: { marginTop: 6 },
  streaming: { marginRight: 6 },
  needsAction: { marginTop: -1 },
  critical: { width: 24, height: 24, marginLeft: -3, marginRight: 4 },
  problem: { marginTop: 5, color: ColorsDark.utilityCriticalText },
});

import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import type { Restream } from '@/app/state/records/Restream';
import { RestreamDestinationState, type RestreamDetail } from '@/app/state/records/RestreamDetail';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { RestreamNeedsActionText, RestreamText } from './RestreamText';

type RestreamLineProps = {
  restream: Restream;
  restreamDetail: RestreamDetail | null;
  accountName?: string | null;
  isRecording: boolean;
  livestreamValid: boolean;
  livestreamLoading: boolean;
};

const { t } = OstrelI18n;

/** Where a recording streams to, or why it doesn't. */
export function RestreamLine({
  restream,
  restreamDetail,
  accountName,
  isRecording,
  livestreamValid,
  livestreamLoading,
}: RestreamLineProps) {
  if (livestreamLoading) {
    return (
      <View testID="restream-text-loading" style={styles.loading}>
        <ActivityIndicator size="small" color={ColorsDark.contentSubtle} />
      </View>
    );
  }
  if (restreamDetail?.destinationState === RestreamDestinationState.Blocked) {
    return <RestreamNeedsActionText text={t('recordingCrud.waitForYoutube')} />;
  }
  if (!livestreamValid) return <RestreamNeedsActionText text={t('recordingCrud.unableToStream')} />;
  return <RestreamText isRecording={isRecording} restream={restream} accountName={accountName} />;
}

const styles = StyleSheet.create({
  loading: { flexDirection: 'row', alignItems: 'center', height: 20 },
});

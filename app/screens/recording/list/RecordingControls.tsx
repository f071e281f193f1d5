import { StyleSheet, View } from 'react-native';
import { OstrelButton } from '@/app/components/info/OstrelButton';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Spinner from '@/sylvo/components/spinner/Spinner.component';
import type { useRecordingControls } from './useRecordingControls';

type RecordingControlsProps = ReturnType<typeof useRecordingControls> & {
  /** The user may change the recording. */
  isManaged: boolean;
  /** Where the livestream can be watched, if it can. */
  watchUrl: string | null;
};

const { t } = OstrelI18n;
const look = { type: 'subtle', size: 'small', environment: 'dark' } as const;

export function RecordingControls({ isManaged, watchUrl, ...controls }: RecordingControlsProps) {
  const { isBusy, running, isSharing, offerExtensions, askToStop, share } = controls;
  if (!isManaged && !watchUrl) return null;
  return (
    <View style={styles.controls}>
      {isManaged && (
        <>
          <View style={styles.button}>
            <OstrelButton
              {...look}
              testID="extend-button"
              title={t('recordingCrud.extend')}
              disabled={isBusy}
              onPress={offerExtensions}
            />
            {running === 'extend' && <Running />}
          </View>
          <View style={styles.button}>
            <OstrelButton
              {...look}
              testID="stop-button"
              title={t('recordingCrud.stop')}
              disabled={isBusy}
              onPress={askToStop}
            />
            {running === 'stop' && <Running />}
          </View>
        </>
      )}
      {watchUrl && (
        <OstrelButton
          {...look}
          testID="share-restream-button"
          title={t('recordingCrud.share')}
          disabled={isBusy || isSharing}
          onPress={() => share(watchUrl)}
          containerStyle={styles.button}
        />
      )}
    </View>
  );
}

/** Over the button, because three in a row have no room for a spinner beside the text. */
const Running = () => (
  <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.running]}>
    <Spinner size="small" color="white" />
  </View>
);

const styles = StyleSheet.create({
  controls: {
    flexDirection: 'row',
    gap: SylvoSpace.one,
    width: '100%',
    maxWidth: 560,
    paddingHorizontal: SylvoSpace.one,
    paddingBottom: SylvoSpace.threeQuarter,
  },
  button: { flex: 1 },
  running: { alignItems: 'center', justifyContent: 'center' },
});

import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { defaultHitSlop } from '@/app/components/AppStyles';
import { OstrelButton } from '@/app/components/info/OstrelButton';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { SylvoSpace, SylvoTouchTargetSize } from '@/sylvo/components/spacing/spacing';
import Spinner from '@/sylvo/components/spinner/Spinner.component';
import type { useRecordingControls } from './useRecordingControls';

type RecordingControlsProps = ReturnType<typeof useRecordingControls> & {
  /** The user may change the recording. */
  isManaged: boolean;
  /** Where the livestream can be watched, if it can. */
  watchUrl: string | null;
};

const { t } = OstrelI18n;

export function RecordingControls({ isManaged, watchUrl, ...controls }: RecordingControlsProps) {
  const { work, isSharing, offerExtensions, askToStop, share } = controls;
  const isBusy = work !== null;
  if (!isManaged && !watchUrl) return null;
  return (
    <View style={styles.controls}>
      {isManaged && (
        <>
          <Control
            testID="extend-button"
            title={t('recordingCrud.extend')}
            disabled={isBusy}
            isAtWork={work === 'extend'}
            onPress={offerExtensions}
          />
          <Control
            testID="stop-button"
            title={t('recordingCrud.stop')}
            disabled={isBusy}
            isAtWork={work === 'stop'}
            onPress={askToStop}
          />
        </>
      )}
      {watchUrl && (
        <Control
          testID="share-restream-button"
          title={t('recordingCrud.share')}
          disabled={isBusy || isSharing}
          onPress={() => share(watchUrl)}
        />
      )}
    </View>
  );
}

type ControlProps = ComponentProps<typeof OstrelButton> & { isAtWork?: boolean };

const Control = ({ isAtWork = false, ...button }: ControlProps) => (
  <View style={styles.button}>
    <OstrelButton type="subtle" size="narrow" environment="dark" {...button} />
    {/* Three in a row have no room for the button's own spinner, which stands beside the text. */}
    {isAtWork && (
      <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.spinner]}>
        <Spinner size="small" color="white" />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  controls: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: SylvoSpace.threeQuarter,
    maxWidth: 560,
    // On a fixed camera's home the record button floats over this end, and takes touches that just miss it.
    marginRight: SylvoTouchTargetSize.default + defaultHitSlop,
    paddingHorizontal: SylvoSpace.one,
    paddingBottom: SylvoSpace.threeQuarter,
  },
  // Never narrower than its text, which grows with the phone's own text size.
  button: { flexGrow: 1, maxWidth: '100%' },
  spinner: { alignItems: 'center', justifyContent: 'center' },
});

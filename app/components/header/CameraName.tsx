/*
 * Draws the current camera's name in the middle of a header, and follows the store when the name
 * changes.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { getCurrentInstallation } from '@/app/state/selectors/currentInstallation';
import Subhead from '@/sylvo/components/text/Subhead.component';

export function CameraName() {
  // The translated fallback stands in while there is no installation or it has no name. An empty
  // name is not replaced.
  const name =
    useAppSelector(state => getCurrentInstallation(state)?.name) ?? OstrelI18n.t('recordingCrud.veyraCamera');
  return (
    <View style={styles.row}>
      <Subhead
        alignment="center"
        numberOfLines={2}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
        style={styles.name}
      >
        {name}
      </Subhead>
    </View>
  );
}

/**
 * Shrinking keeps a long name within the row, where it can wrap.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  name: { flexShrink: 1 },
});

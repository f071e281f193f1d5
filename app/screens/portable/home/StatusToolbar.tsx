import { StyleSheet, View } from 'react-native';
import { useIsViewActive } from '@/app/components/hooks/useIsViewActive';
import { usePolling } from '@/app/components/hooks/usePolling';
import { startPollingCameraStatus, stopPollingCameraStatus } from '@/app/connectivity';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { DotIndicator } from './DotIndicator';
import { NetworkConnectivityIndicator } from './NetworkConnectivityIndicator';
import { PowerStatusIndicator } from './PowerStatusIndicator';

const POLLING_INTERVAL_MS = 3000;

/** Tells at a glance whether the camera can record now, and keeps the news of it fresh while it is seen. */
export function StatusToolbar() {
  usePolling(
    id => startPollingCameraStatus(id, POLLING_INTERVAL_MS),
    stopPollingCameraStatus,
    useIsViewActive(),
  );

  return (
    <View testID="status-toolbar" style={styles.toolbar}>
      <View style={styles.left}>
        <DotIndicator />
      </View>
      <View style={styles.right}>
        <NetworkConnectivityIndicator />
        <PowerStatusIndicator />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  toolbar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    height: 47,
    paddingHorizontal: 10,
    backgroundColor: ColorsDark.baseBlack,
  },
  left: { flex: 1 },
  right: { flexDirection: 'row', alignItems: 'center' },
});

/*
 * Lays out the camera's indicators in a bar of fixed height, with the dot on the left and network
 * and power on the right. It hands them no props, so they find their data themselves.
 */
import { StyleSheet, View } from 'react-native';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { DotIndicator } from './DotIndicator';
import { NetworkConnectivityIndicator } from './NetworkConnectivityIndicator';
import { PowerStatusIndicator } from './PowerStatusIndicator';

/** Tells at a glance whether the camera can record now. */
export function StatusToolbar() {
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

/**
 * The left part takes all the width that is left over, which pushes the right group to the edge.
 */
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

/*
 * Turns the kind of connection in the store into one icon for the camera's status row. The kind is
 * looked up in a table of components, and each of them puts a translated label on its icon and
 * wraps it in a shared accessible box. The row itself is there from the start and stays empty
 * until the camera has told its status.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useI18n } from '@/app/i18n/useI18n';
import { CurrentDeviceNetworkConnectivity } from '@/app/state/records/CurrentDeviceNetworkConnectivity';
import { getCurrentDeviceNetworkConnectivity } from '@/app/state/selectors/cameraNetwork';
import { hasStatusSelector } from '@/app/state/selectors/cameraStatus';
import { Icon4G } from '@/sylvo/components/icons/device/Icon4G';
import { IconEthernet } from '@/sylvo/components/icons/device/IconEthernet';
import { IconWiFi } from '@/sylvo/components/icons/device/IconWiFi';
import { IconWiFiDisconnected } from '@/sylvo/components/icons/device/IconWiFiDisconnected';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

/**
 * How the camera reaches the internet, once it has told. Cellular access that isn't paid for is none: videos don't go
 * that way.
 */
export function NetworkConnectivityIndicator() {
  // Keeps a camera that hasn't reported yet from being shown as one without a connection.
  const isKnown = useAppSelector(hasStatusSelector);
  // A kind without an entry in the table falls back to the disconnected icon. In this function the
  // name Indicator means the chosen component and hides the wrapper of the same name further down.
  const Indicator =
    indicators[useAppSelector(getCurrentDeviceNetworkConnectivity)] ?? NoConnectivityIndicator;
  return (
    <EnvironmentProvider envOverride="dark">
      <View testID="network-connectivity-view" style={styles.row}>
        {isKnown && <Indicator />}
      </View>
    </EnvironmentProvider>
  );
}

export function EthernetConnectivityIndicator() {
  const { name } = useI18n({
    name: 'cameraStatus.sections.networkConnection.blocks.ethernet.labels.connected',
  });
  return (
    <Indicator testID="ethernet-connectivity-indicator">
      <IconEthernet color="subtle" size="large" accessibilityLabel={name} />
    </Indicator>
  );
}

export function WirelessConnectivityIndicator() {
  const { name } = useI18n({ name: 'cameraStatus.sections.networkConnection.blocks.wifi.labels.connected' });
  return (
    <Indicator testID="wireless-connectivity-indicator">
      <IconWiFi color="subtle" accessibilityLabel={name} />
    </Indicator>
  );
}

export function CellularConnectivityIndicator() {
  const { name } = useI18n({
    name: 'cameraStatus.sections.networkConnection.blocks.cellular.labels.connected',
  });
  return (
    <Indicator testID="cellular-connectivity-indicator">
      <Icon4G color="subtle" accessibilityLabel={name} />
    </Indicator>
  );
}

/**
 * Stands for three cases: no connection, cellular access that isn't paid for, and a kind that the
 * table doesn't list.
 */
export function NoConnectivityIndicator() {
  const { name } = useI18n({
    name: 'cameraStatus.sections.networkConnection.blocks.wifi.fallbackTextGeneric',
  });
  return (
    <Indicator testID="no-connectivity-indicator">
      <IconWiFiDisconnected color="subtle" accessibilityLabel={name} />
    </Indicator>
  );
}

const Indicator = ({ testID, children }: { testID: string; children: ReactNode }) => (
  // VoiceOver passes over the label of an icon that stands alone.
  <View accessible testID={testID} style={[styles.row, styles.gap]}>
    {children}
  </View>
);

/**
 * Declared below the component that reads it, which works because the lookup happens at rendering,
 * after the module has loaded. For example, PaidCellular gives the 4G icon, while FreeCellular
 * gives the same one as NoConnection.
 */
const indicators = {
  [CurrentDeviceNetworkConnectivity.Ethernet]: EthernetConnectivityIndicator,
  [CurrentDeviceNetworkConnectivity.Wireless]: WirelessConnectivityIndicator,
  [CurrentDeviceNetworkConnectivity.PaidCellular]: CellularConnectivityIndicator,
  [CurrentDeviceNetworkConnectivity.FreeCellular]: NoConnectivityIndicator,
  [CurrentDeviceNetworkConnectivity.NoConnection]: NoConnectivityIndicator,
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  gap: { marginRight: SylvoSpace.half },
});

/*
 * Shows the ways by which the camera can be connected, one row each for cable, Wi-Fi and mobile
 * data, and a notice on what the present connection means. The blocks read the store through
 * selectors, so a caller passes nothing but a test ID. Each row compares the same connectivity
 * value with its own kind, and as that is a single value, at most one row is marked as in use. The
 * notice switches on this value too and so agrees with the mark.
 */
import { Image, StyleSheet, TouchableOpacity } from 'react-native';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useI18n } from '@/app/i18n/useI18n';
import { useConnectToNetwork } from '@/app/screens/portable/home/useConnectToNetwork';
import { CurrentDeviceNetworkConnectivity } from '@/app/state/records/CurrentDeviceNetworkConnectivity';
import {
  getCanPingOstrel,
  getCurrentDeviceNetworkConnectivity,
  hasPaidForCellularAccess,
} from '@/app/state/selectors/cameraNetwork';
import {
  isCellularNetworkInterfaceConnected,
  isDeviceCellularCapable,
} from '@/app/state/selectors/cameraNetworkInterfaces';
import { getIsWifiConnected, getWifiSsid } from '@/app/state/selectors/cameraWirelessConnections';
import iconChevronRight from '@/assets/icon-chevron-right.png';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { Icon4G } from '@/sylvo/components/icons/device/Icon4G';
import { IconEthernet } from '@/sylvo/components/icons/device/IconEthernet';
import { IconWiFi } from '@/sylvo/components/icons/device/IconWiFi';
import { IconWiFiDisconnected } from '@/sylvo/components/icons/device/IconWiFiDisconnected';
import { IconWarning } from '@/sylvo/components/icons/utility/IconWarning';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { NoticeBlock, RowBlock } from './blocks';

type BlockProps = { testID?: string };

/**
 * Being connected and being in use are two things. If the value is Ethernet while the camera has
 * also joined a Wi-Fi network, EthernetBlock gets true and WifiBlock false, although the Wi-Fi row
 * can still show the network's name.
 */
const useIsInUse = (connectivity: CurrentDeviceNetworkConnectivity) =>
  useAppSelector(getCurrentDeviceNetworkConnectivity) === connectivity;

/**
 * Doesn't look whether a cable is plugged in. Its one label is the one for the connected state, so
 * whoever mounts the block decides when it shows.
 */
export function EthernetBlock({ testID }: BlockProps) {
  const isInUse = useIsInUse(CurrentDeviceNetworkConnectivity.Ethernet);
  const { label } = useI18n({
    label: 'cameraStatus.sections.networkConnection.blocks.ethernet.labels.connected',
  });
  return (
    <RowBlock
      testID={testID}
      label={label}
      value={<IconEthernet color="subtle" size="large" />}
      isInUse={isInUse}
    />
  );
}

/** Leads to the page on which the camera joins and leaves Wi-Fi networks. */
export function WifiBlock({ testID }: BlockProps) {
  const isInUse = useIsInUse(CurrentDeviceNetworkConnectivity.Wireless);
  const isOnline = useAppSelector(getCanPingOstrel);
  const isWifiConnected = useAppSelector(getIsWifiConnected);
  const ssid = useAppSelector(getWifiSsid);
  const connectToNetwork = useConnectToNetwork('camera status');
  const { connected, noWifi, notConnected } = useI18n({
    connected: 'cameraStatus.sections.networkConnection.blocks.wifi.labels.connected',
    noWifi: 'cameraStatus.sections.networkConnection.blocks.wifi.fallbackText',
    notConnected: 'cameraStatus.sections.networkConnection.blocks.wifi.fallbackTextGeneric',
  });

  // Two flags give three cases. Online and on Wi-Fi shows the connected label with the network's
  // name; online without Wi-Fi shows noWifi; not online shows notConnected, whatever
  // isWifiConnected says. The last two share the disconnected icon and show no name.
  const onlineLabel = isWifiConnected ? connected : noWifi;
  // The whole row is the button. The test ID goes to the touchable and not to the row, so a test
  // that finds the block can press it.
  return (
    <TouchableOpacity testID={testID} accessibilityRole="button" onPress={connectToNetwork}>
      <RowBlock
        label={isOnline ? onlineLabel : notConnected}
        value={
          <>
            {isOnline && isWifiConnected ? (
              <>
                <IconWiFi color="subtle" />
                <Text isTight color="subtle" style={styles.ssid}>
                  {ssid}
                </Text>
              </>
            ) : (
              <IconWiFiDisconnected color="subtle" />
            )}
            <Image source={iconChevronRight} style={styles.chevron} />
          </>
        }
        isInUse={isInUse}
      />
    </TouchableOpacity>
  );
}

/** Only for those who pay for the camera's mobile data: all others can't use it. */
export function CellularBlock({ testID }: BlockProps) {
  const isInUse = useIsInUse(CurrentDeviceNetworkConnectivity.PaidCellular);
  const isCapable = useAppSelector(isDeviceCellularCapable);
  const isPaidFor = useAppSelector(hasPaidForCellularAccess);
  const isConnected = useAppSelector(isCellularNetworkInterfaceConnected);
  const { connected, disconnected } = useI18n({
    connected: 'cameraStatus.sections.networkConnection.blocks.cellular.labels.connected',
    disconnected: 'cameraStatus.sections.networkConnection.blocks.cellular.labels.disconnected',
  });
  // Has to stay below the hooks: React needs the same hooks in the same order on each render, and
  // both flags can change while the block is mounted.
  if (!isCapable || !isPaidFor) return null;
  return (
    <RowBlock
      testID={testID}
      label={isConnected ? connected : disconnected}
      value={<Icon4G color="subtle" />}
      isInUse={isInUse}
    />
  );
}

/** What the camera's connection means for livestreams and uploads. */
export function ConnectionInfoBlock({ testID }: BlockProps) {
  const connectivity = useAppSelector(getCurrentDeviceNetworkConnectivity);
  const { noConnection, cellular } = useI18n({
    noConnection: 'cameraStatus.sections.networkConnection.blocks.connectionInfo.text.noConnection',
    cellular: 'cameraStatus.sections.networkConnection.blocks.cellular.labels.information',
  });
  // Whatever isn't named in a case falls to the default and reads as no connection, so a new kind
  // of connectivity needs a case of its own. Paid mobile data keeps the warning icon but has its
  // own text.
  switch (connectivity) {
    case CurrentDeviceNetworkConnectivity.Ethernet:
    case CurrentDeviceNetworkConnectivity.Wireless:
      return <NoticeBlock testID={testID} color="subtle" text="" />;
    case CurrentDeviceNetworkConnectivity.PaidCellular:
      return <NoticeBlock testID={testID} icon={IconWarning} color="subtle" text={cellular} />;
    default:
      return <NoticeBlock testID={testID} icon={IconWarning} color="subtle" text={noConnection} />;
  }
}

/**
 * The network's name shrinks so that the icon and the chevron keep their size. The tint recolours
 * the opaque pixels of the image.
 */
const styles = StyleSheet.create({
  ssid: { flexShrink: 1, marginLeft: SylvoSpace.quarter },
  chevron: { tintColor: ColorsDark.contentSubtle },
});

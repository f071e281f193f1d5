import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { ScrollView, View } from 'react-native';
import { AppStyles } from '@/app/components/AppStyles';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useIsViewActive } from '@/app/components/hooks/useIsViewActive';
import { usePolling } from '@/app/components/hooks/usePolling';
import { startPollingCameraStatus, stopPollingCameraStatus } from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import { TabIcon } from '@/app/screens/portable/home/TabIcon';
import { TabLayout } from '@/app/screens/portable/home/TabLayout';
import { DeviceBatteryState } from '@/app/state/records/BatteryStatus';
import { CurrentDeviceNetworkConnectivity } from '@/app/state/records/CurrentDeviceNetworkConnectivity';
import { DevicePowerUtilities } from '@/app/state/rules/devicePower';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { getBatteryStatus } from '@/app/state/selectors/cameraBattery';
import { getCurrentDeviceNetworkConnectivity } from '@/app/state/selectors/cameraNetwork';
import {
  deviceHasWifiInterface,
  isCellularNetworkInterfaceConnected,
  isDeviceCellularCapable,
} from '@/app/state/selectors/cameraNetworkInterfaces';
import { getCamOSVersionSupportsKivoWifi } from '@/app/state/selectors/cameraSoftware';
import { getCurrentInstallation, getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { getDoesInstallationHaveLimitedCapacityBattery } from '@/app/state/selectors/updateReadiness';
import { IconReports } from '@/sylvo/components/icons/application/IconReports';
import Spinner from '@/sylvo/components/spinner/Spinner.component';
import { ConnectionQualityBlock } from './ConnectionQualityBlock';
import { CellularBlock, ConnectionInfoBlock, EthernetBlock, WifiBlock } from './networkBlocks';
import {
  BatteryBlock,
  LowBatteryBlock,
  PleasePlugInExternalBatteryBlock,
  RecordingTimeBlock,
  StorageBlock,
} from './powerBlocks';
import { StatusSection } from './StatusSection';

const POLLING_INTERVAL_MS = 3000;

export const CameraStatusOptions = (): BottomTabNavigationOptions => ({
  tabBarIcon: ({ focused }) => <TabIcon icon={IconReports} focused={focused} />,
  tabBarLabel: OstrelI18n.t('tabbedInstallation.tabs.cameraStatus'),
  tabBarButtonTestID: 'camera-status-tab',
});

/** The tab that tells of a portable camera's battery, storage and network. */
export function CameraStatus() {
  const hasInstallation = useAppSelector(state => getCurrentInstallation(state) !== null);
  usePolling(
    id => startPollingCameraStatus(id, POLLING_INTERVAL_MS, true),
    stopPollingCameraStatus,
    useIsViewActive(),
  );

  return (
    <TabLayout tab="CameraStatus">
      {hasInstallation ? (
        // Small phones don't hold all of it.
        <ScrollView alwaysBounceVertical={false}>
          <Performance />
          <NetworkConnection />
        </ScrollView>
      ) : (
        <View style={[AppStyles.fitParentV, AppStyles.centerContent]}>
          <Spinner />
        </View>
      )}
    </TabLayout>
  );
}

function Performance() {
  const battery = useAppSelector(getBatteryStatus);
  const needsExternalBattery = useAppSelector(state =>
    getDoesInstallationHaveLimitedCapacityBattery(state, getCurrentInstallationId(state)),
  );
  const { title } = useI18n({ title: 'cameraStatus.sections.performance.title' });

  const isOnBattery = battery !== null && !DevicePowerUtilities.isDevicePluggedIn(battery);
  const batteryState = DevicePowerUtilities.getDeviceBatteryState(battery);
  const isLow = batteryState === DeviceBatteryState.Low || batteryState === DeviceBatteryState.CriticallyLow;
  return (
    <StatusSection title={title}>
      {isOnBattery && !needsExternalBattery && <RecordingTimeBlock testID="recording-time-block" />}
      {battery && <BatteryBlock testID="battery-block" />}
      <StorageBlock testID="storage-block" />
      {isOnBattery && needsExternalBattery && (
        <PleasePlugInExternalBatteryBlock testID="please-plug-in-external-battery-block" />
      )}
      {isLow && !needsExternalBattery && (
        <LowBatteryBlock testID="low-battery-block" deviceBatteryState={batteryState} />
      )}
    </StatusSection>
  );
}

/** The connection in use comes first. */
function NetworkConnection() {
  const connectivity = useAppSelector(getCurrentDeviceNetworkConnectivity);
  const supportsWifi = useAppSelector(getCamOSVersionSupportsKivoWifi);
  const hasWifiInterface = useAppSelector(deviceHasWifiInterface);
  const isCellularCapable = useAppSelector(isDeviceCellularCapable);
  const isCellularConnected = useAppSelector(isCellularNetworkInterfaceConnected);
  const isOnCameraWifi = useAppSelector(AppConnectivitySelectors.connectedToLocalDevice);
  const { title } = useI18n({ title: 'cameraStatus.sections.networkConnection.title' });

  const canJoinWifi = supportsWifi && hasWifiInterface;
  if (!canJoinWifi && !isCellularCapable) return null;

  const isOnEthernet = connectivity === CurrentDeviceNetworkConnectivity.Ethernet;
  const isOnWifi = connectivity === CurrentDeviceNetworkConnectivity.Wireless;
  const isOnPaidCellular = connectivity === CurrentDeviceNetworkConnectivity.PaidCellular;
  const quality = !isOnCameraWifi && <ConnectionQualityBlock testID="connection-quality-block" />;
  return (
    <StatusSection title={title}>
      {isOnEthernet && <EthernetBlock testID="ethernet-block" />}
      {isOnEthernet && quality}
      {canJoinWifi && <WifiBlock testID="wifi-block" />}
      {isOnWifi && quality}
      {(!isOnPaidCellular || isCellularConnected) && <CellularBlock testID="cellular-block" />}
      <ConnectionInfoBlock testID="connection-info-block" />
    </StatusSection>
  );
}

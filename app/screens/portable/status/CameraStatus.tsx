/*
 * Shows the state of the current camera in one or two sections and keeps it fresh by polling while
 * the tab is in view. Two hooks turn values from the store into sections: usePerformance for power
 * and storage, useNetworkConnection for the network. They decide the order of the blocks and
 * whether each may show, and StatusSection renders the result. The blocks are given little more
 * than a test id, so this code is about arrangement and not about their contents.
 */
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
import { type Section, StatusSection } from './StatusSection';

const POLLING_INTERVAL_MS = 3000;

export const CameraStatusOptions = (): BottomTabNavigationOptions => ({
  tabBarIcon: ReportsIcon,
  tabBarLabel: OstrelI18n.t('tabbedInstallation.tabs.cameraStatus'),
  tabBarButtonTestID: 'camera-status-tab',
});

const ReportsIcon = ({ focused }: { focused: boolean }) => <TabIcon icon={IconReports} focused={focused} />;

/** The tab that tells of a portable camera's battery, storage and network. */
export function CameraStatus() {
  // Reduced to a boolean, so a new installation record alone doesn't render the tab again. Until
  // there is an installation the spinner stands in for the sections.
  const hasInstallation = useAppSelector(state => getCurrentInstallation(state) !== null);
  // The last argument ties the polling to the tab being in view, and the id comes from the hook
  // itself.
  usePolling(
    id => startPollingCameraStatus(id, POLLING_INTERVAL_MS, true),
    stopPollingCameraStatus,
    useIsViewActive(),
  );
  const performance = usePerformance();
  const network = useNetworkConnection();

  return (
    <TabLayout tab="CameraStatus">
      {hasInstallation ? (
        // Small phones don't hold all of it.
        <ScrollView alwaysBounceVertical={false}>
          <StatusSection sections={network ? [performance, network] : [performance]} />
        </ScrollView>
      ) : (
        <View style={[AppStyles.fitParentV, AppStyles.centerContent]}>
          <Spinner />
        </View>
      )}
    </TabLayout>
  );
}

/**
 * Entries without a visible flag are shown. On battery at a charge of 0.2, an ordinary camera gets
 * recording time, battery, storage and low battery; one that needs an external battery gets
 * battery, storage and the request to plug in.
 */
function usePerformance(): Section {
  const battery = useAppSelector(getBatteryStatus);
  const needsExternalBattery = useAppSelector(state =>
    getDoesInstallationHaveLimitedCapacityBattery(state, getCurrentInstallationId(state)),
  );
  const { title } = useI18n({ title: 'cameraStatus.sections.performance.title' });

  // A battery that hasn't been reported is null and counts neither as plugged in nor as on
  // battery. A camera that has told nothing yet thus shows storage alone.
  const isOnBattery = battery !== null && !DevicePowerUtilities.isDevicePluggedIn(battery);
  const batteryState = DevicePowerUtilities.getDeviceBatteryState(battery);
  // The plug isn't checked here. The tests expect no low battery block at a charge of 0.1 on
  // USB-C, which relies on getDeviceBatteryState taking the power source into account.
  const isLow = batteryState === DeviceBatteryState.Low || batteryState === DeviceBatteryState.CriticallyLow;
  return {
    title,
    data: [
      {
        element: <RecordingTimeBlock testID="recording-time-block" />,
        visible: isOnBattery && !needsExternalBattery,
      },
      { element: <BatteryBlock testID="battery-block" />, visible: battery !== null },
      { element: <StorageBlock testID="storage-block" /> },
      {
        element: <PleasePlugInExternalBatteryBlock testID="please-plug-in-external-battery-block" />,
        visible: isOnBattery && needsExternalBattery,
      },
      {
        element: <LowBatteryBlock testID="low-battery-block" deviceBatteryState={batteryState} />,
        visible: isLow && !needsExternalBattery,
      },
    ],
  };
}

/** The connection in use comes first. */
function useNetworkConnection(): Section | null {
  // All hooks have to run before the early return below, since React needs the same hooks in the
  // same order on each render.
  const connectivity = useAppSelector(getCurrentDeviceNetworkConnectivity);
  const supportsWifi = useAppSelector(getCamOSVersionSupportsKivoWifi);
  const hasWifiInterface = useAppSelector(deviceHasWifiInterface);
  const isCellularCapable = useAppSelector(isDeviceCellularCapable);
  const isCellularConnected = useAppSelector(isCellularNetworkInterfaceConnected);
  const isOnCameraWifi = useAppSelector(AppConnectivitySelectors.connectedToLocalDevice);
  const { title } = useI18n({ title: 'cameraStatus.sections.networkConnection.title' });

  const canJoinWifi = supportsWifi && hasWifiInterface;
  // Null drops the whole section with its title. A camera without usable Wi-Fi still gets one if
  // it is capable of mobile data; its Wi-Fi block is then hidden by canJoinWifi.
  if (!canJoinWifi && !isCellularCapable) return null;

  const ethernet = { element: <EthernetBlock testID="ethernet-block" /> };
  // The rating has to be fetched from the cloud, and it is hidden while the phone is connected to
  // the camera itself.
  const quality = {
    element: <ConnectionQualityBlock testID="connection-quality-block" />,
    visible: !isOnCameraWifi,
  };
  const wifi = { element: <WifiBlock testID="wifi-block" />, visible: canJoinWifi };
  // No flag is set here. The tests expect no cellular block for a camera on Wi-Fi even though the
  // entry is in its list, so the block itself must render nothing when it has nothing to tell.
  const cellular = { element: <CellularBlock testID="cellular-block" /> };
  const info = { element: <ConnectionInfoBlock testID="connection-info-block" /> };
  // Each case lists its blocks in display order. On a cable that is ethernet, quality, Wi-Fi,
  // cellular, info; on Wi-Fi the ethernet entry falls away. The quality block belongs to these two
  // cases and is absent from the others.
  switch (connectivity) {
    case CurrentDeviceNetworkConnectivity.Ethernet:
      return { title, data: [ethernet, quality, wifi, cellular, info] };
    case CurrentDeviceNetworkConnectivity.Wireless:
      return { title, data: [wifi, quality, cellular, info] };
    case CurrentDeviceNetworkConnectivity.PaidCellular:
      // Wi-Fi stays in front here although mobile data is in use. The copy adds a flag to the
      // cellular entry, which hides it while its interface isn't connected.
      return { title, data: [wifi, { ...cellular, visible: isCellularConnected }, info] };
    default:
      return { title, data: [wifi, cellular, info] };
  }
}

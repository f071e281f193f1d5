/*
 * Shows what the camera's search for networks has come to: waiting, a list to choose from, or a
 * message that there is nothing. The workflow state comes from the parent, while the networks, the
 * camera's connection and the choice are read from the store. A press on a row goes up through
 * onSelect, the parent stores the choice, and the rows then draw themselves anew from it. Nothing
 * is joined here; that takes the button below the list.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useI18n } from '@/app/i18n/useI18n';
import { ConnectDeviceToNetworkWorkflowState as WorkflowState } from '@/app/state/records/ConnectDeviceToNetworkWorkflowState';
import type { NetworkDto } from '@/app/state/records/NetworkDto';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { getCurrentWifiConnection } from '@/app/state/selectors/cameraWirelessConnections';
import { IconWiFi } from '@/sylvo/components/icons/device/IconWiFi';
import { IconWiFiWarning } from '@/sylvo/components/icons/device/IconWiFiWarning';
import { IconRestricted } from '@/sylvo/components/icons/emoji/IconRestricted';
import { IconInformation } from '@/sylvo/components/icons/utility/IconInformation';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';
import { isNetworkConnected, maySelect, sortWifiNetworks } from './networkList';
import { WifiLayoutWithBottomButton } from './WifiLayoutWithBottomButton';
import { Message, Waiting, type WorkflowViewProps } from './workflowViews';

type SelectNetwork = (network: NetworkDto) => void;

type NetworkListViewProps = WorkflowViewProps & { onSelect: SelectNetwork; workflowState: WorkflowState };

/**
 * ConnectAppToDeviceSuccess belongs here because the search is about to start: without it, a
 * missing list would briefly show as "no networks". The parent has another view for the first two
 * states.
 */
const searchingStates = [
  WorkflowState.Initializing,
  WorkflowState.ConnectAppToDevice,
  WorkflowState.ConnectAppToDeviceSuccess,
  WorkflowState.FetchingNetworksAvailableToDevice,
];

/** The networks that the camera sees. */
export function NetworkListView({ onSelect, workflowState, ...props }: NetworkListViewProps) {
  const networks = useAppSelector(AppConnectivitySelectors.availableNetworks);
  const current = useAppSelector(getCurrentWifiConnection);
  // With "Home" and "Cafe" in the list and the camera on "Cafe", the order becomes Cafe, Home. If
  // it is on "Attic", which the list lacks, the result is Attic, Home, Cafe. A null or empty list
  // stays empty, even when the camera is on a network.
  const sorted = sortWifiNetworks(networks, current);
  // After a failed search, networks that are still in the store are not offered.
  const hasFailed = workflowState === WorkflowState.FetchingNetworksAvailableToDeviceFailed;
  const hasNetworks = sorted.length > 0 && !hasFailed;

  function renderMainPart() {
    // Comes before the look at the list, so that rows of an earlier search can't be pressed while
    // a new one runs.
    if (searchingStates.includes(workflowState)) return <FetchingNetworks />;
    return hasNetworks ? <NetworkList networks={sorted} onSelect={onSelect} /> : <NoNetworks />;
  }

  return (
    <WifiLayoutWithBottomButton {...props}>
      {hasNetworks && <CallToAction />}
      {renderMainPart()}
    </WifiLayoutWithBottomButton>
  );
}

function CallToAction() {
  const { header, details } = useI18n({ header: 'connection.connectHeader', details: 'connection.cta' });
  return (
    <View style={styles.callToAction}>
      <Headline level="3" alignment="center">
        {header}
      </Headline>
      <Text alignment="center">{details}</Text>
    </View>
  );
}

function FetchingNetworks() {
  const { text } = useI18n({ text: 'connection.searching' });
  return <Waiting testID="retrieving-networks-view" text={text} />;
}

/**
 * Stands for an empty result and for a failed search alike; in both cases the parent supplies the
 * button to try again.
 */
function NoNetworks() {
  const { title, details } = useI18n({
    title: 'connection.noNetworks',
    details: 'connection.noNetworksDetails',
  });
  return (
    <Message
      testID="no-networks-view"
      headerIcon={<IconWiFiWarning color="warning" />}
      headerText={title}
      descriptionText={details}
    />
  );
}

function NetworkList({ networks, onSelect }: { networks: NetworkDto[]; onSelect: SelectNetwork }) {
  // The choice is compared by name, so access points that share one are all marked together.
  const selected = useAppSelector(AppConnectivitySelectors.selectedNetwork);
  const current = useAppSelector(getCurrentWifiConnection);
  // While the camera is on "Home", only rows named "Home" can be pressed; with no connection, each
  // row can.
  return (
    <View testID="network-list-view" style={styles.list}>
      {networks.map((network, index) => (
        <NetworkListItem
          // Many access points can share a name.
          // biome-ignore lint/suspicious/noArrayIndexKey: see above
          key={`${network.ssid} ${index}`}
          network={network}
          onSelect={onSelect}
          isSelectable={maySelect(network, current)}
          isSelected={network.ssid === selected?.ssid}
          isConnected={isNetworkConnected(network, current)}
        />
      ))}
    </View>
  );
}

type NetworkListItemProps = {
  network: NetworkDto;
  onSelect: SelectNetwork;
  /**
   * False also dims the row, not just blocks the press.
   */
  isSelectable: boolean;
  isSelected: boolean;
  isConnected: boolean;
};

function NetworkListItem({ network, onSelect, isSelectable, isSelected, isConnected }: NetworkListItemProps) {
  const { connected } = useI18n({ connected: 'connection.networkConnectedText' });
  const color = isSelected ? 'action' : 'default';
  const connectedColor = isSelected ? 'action' : 'information';
  // Both must hold for the lock to show; a secure network that isn't WPA has none.
  const isLocked = network.isSecure() && network.isWPA();
  // The label replaces the texts inside for a screen reader, so it has to carry the connected note
  // as well: "Home" becomes "Home, " and that note.
  return (
    <View testID="multiselect-list-item">
      <Pressable
        role="radio"
        aria-checked={isSelected}
        aria-label={isConnected ? `${network.ssid}, ${connected}` : network.ssid}
        disabled={!isSelectable}
        onPress={() => onSelect(network)}
        style={[styles.row, !isSelectable && styles.disabled]}
      >
        <IconWiFi color={color} />
        <View style={styles.name}>
          <Text color={color}>{network.ssid}</Text>
          {isConnected && (
            <View testID="network-connected-view" style={styles.connected}>
              <IconInformation size="small" color={connectedColor} />
              <Text level="micro" color={connectedColor}>
                {connected}
              </Text>
            </View>
          )}
        </View>
        {isLocked && (
          <View testID="multiselect-list-item-security">
            <IconRestricted color={color} />
          </View>
        )}
      </Pressable>
    </View>
  );
}

/**
 * The name takes the free width, which pushes the lock to the end of the row.
 */
const styles = StyleSheet.create({
  callToAction: { gap: SylvoSpace.half, paddingVertical: SylvoSpace.one },
  list: { width: '100%' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, gap: SylvoSpace.one },
  disabled: { opacity: 0.4 },
  name: { flex: 1 },
  connected: { flexDirection: 'row', alignItems: 'center', gap: SylvoSpace.quarter },
});

/*
 * Shows the Wi-Fi page of a camera as a state machine: the workflow state in the store picks both
 * the view and the one button below it. Presses mostly just set the next state; useNetworkFlow
 * watches it and does the work that is due, such as joining the camera, searching or checking the
 * chosen network. The hook also calls connect, because the typed password is held in this
 * component's own state.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useState } from 'react';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import {
  connectDeviceToNetwork,
  disconnectDeviceFromNetwork,
  setAvailableNetworkList,
  setConnectingDeviceToNetworkWorkflowState,
  setSelectedNetwork,
} from '@/app/connectivity';
import type { ConnectDeviceToNetworkRoutes } from '@/app/state/navigation/routes';
import { ConnectDeviceToNetworkWorkflowState as WorkflowState } from '@/app/state/records/ConnectDeviceToNetworkWorkflowState';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { getCurrentWifiConnection } from '@/app/state/selectors/cameraWirelessConnections';
import {
  ConnectDeviceButton,
  ContinueButton,
  DisconnectButton,
  ReconnectAppToDeviceButton,
  TryAgainButton,
} from './actionButtons';
import { CreateHeader } from './CreateHeader';
import { NetworkListView } from './NetworkListView';
import { isInvalidPassword } from './networkList';
import { PasswordView } from './PasswordView';
import { useNetworkFlow } from './useNetworkFlow';
import {
  ConnectingAppToDeviceView,
  ConnectingDeviceToNetworkView,
  DisconnectedFromDeviceErrorView,
  GenericNetworkErrorView,
  GoBackView,
} from './workflowViews';

type Props = ScreenProps<typeof ConnectDeviceToNetworkRoutes.CONNECT>;

/** Puts a portable camera on a Wi-Fi network, so that it can upload, or takes it off. */
export const ConnectDeviceToNetwork = withNavigationEvents(({ navigation, route }: Props) => {
  const dispatch = useAppDispatch();
  const workflowState = useAppSelector(AppConnectivitySelectors.connectDeviceToNetworkWorkflowState);
  const networks = useAppSelector(AppConnectivitySelectors.availableNetworks);
  const selectedNetwork = useAppSelector(AppConnectivitySelectors.selectedNetwork);
  const current = useAppSelector(getCurrentWifiConnection);
  // Undefined until something is typed and again after an attempt; isInvalidPassword counts that
  // as length 0.
  const [password, setPassword] = useState<string>();
  const [isMasked, setIsMasked] = useState(true);
  const goTo = (state: WorkflowState) => dispatch(setConnectingDeviceToNetworkWorkflowState(state));

  // Drops the password only after the attempt, so a refused one leaves an empty field and a
  // disabled button until 8 characters are typed. The hook calls this for open and saved networks,
  // which need no typed password.
  async function connect() {
    await dispatch(connectDeviceToNetwork(password));
    setPassword(undefined);
  }

  useNetworkFlow({ navigation, route, connect });

  // List and choice are emptied first, so that nothing old shows during the new search.
  // ConnectAppToDeviceSuccess makes useNetworkFlow fetch again without another join of the phone.
  function searchAgain() {
    dispatch(setAvailableNetworkList(null));
    dispatch(setSelectedNetwork(null));
    goTo(WorkflowState.ConnectAppToDeviceSuccess);
  }

  function changePassword(typed: string) {
    setPassword(typed);
    // The first edit after a refusal returns to plain entry, which removes the error while the
    // same PasswordView stays up.
    if (workflowState === WorkflowState.ConnectDeviceToNetworkInvalidPasswordError) {
      goTo(WorkflowState.GetNetworkCredentials);
    }
  }

  function renderButton() {
    // Null means that no list has come yet and doesn't count as empty: null?.length is undefined,
    // not 0.
    const isNetworkMissing = networks?.length === 0;
    switch (workflowState) {
      case WorkflowState.AppDisconnectedFromDevice:
        return <ReconnectAppToDeviceButton onPress={() => goTo(WorkflowState.ConnectAppToDevice)} />;
      case WorkflowState.ConnectAppToDevice:
      // Who is leaving must not take the camera off the network that it has just joined.
      case WorkflowState.ConnectDeviceToNetworkSuccess:
      case WorkflowState.AppDisconnectingFromDevice:
        return <ContinueButton isEnabled={false} onPress={() => {}} />;
      case WorkflowState.GetNetworkCredentials:
      case WorkflowState.ConnectDeviceToNetworkInvalidPasswordError:
        return <ConnectDeviceButton isEnabled={!isInvalidPassword(password)} onPress={connect} />;
      case WorkflowState.FetchingNetworksAvailableToDeviceFailed:
        return <TryAgainButton onPress={searchAgain} />;
      // With at least one network the case leaves the switch, and the code below chooses between
      // Disconnect and Continue.
      case WorkflowState.FetchingNetworksAvailableToDeviceSuccess:
        if (isNetworkMissing) return <TryAgainButton onPress={searchAgain} />;
    }
    const isDisconnecting = workflowState === WorkflowState.DisconnectDeviceFromNetwork;
    const currentSsid = current?.ssid;
    // Without the check of currentSsid, having neither a choice nor a connection would match, as
    // undefined equals undefined. If the camera is on "Home" and "Home" is chosen, the button is
    // Disconnect.
    if (isDisconnecting || (currentSsid && selectedNetwork?.ssid === currentSsid)) {
      const disconnect = () => currentSsid && dispatch(disconnectDeviceFromNetwork(currentSsid));
      return <DisconnectButton isEnabled={!isDisconnecting} onPress={disconnect} />;
    }
    const isSearching = workflowState === WorkflowState.FetchingNetworksAvailableToDevice;
    // The next state lets the hook decide whether to join at once or ask for a password. After a
    // failed join, the same press tries the chosen network again.
    return (
      <ContinueButton
        isEnabled={selectedNetwork !== null && !isSearching}
        onPress={() => goTo(WorkflowState.CheckingForSavedConnection)}
      />
    );
  }

  const onBackPress = () => {
    route.params.onBack();
  };
  const view = { onBackPress, primaryButton: renderButton() };

  switch (workflowState) {
    case WorkflowState.Initializing:
    case WorkflowState.ConnectAppToDevice:
      return <ConnectingAppToDeviceView {...view} />;
    case WorkflowState.ConnectAppToDeviceFailed:
    case WorkflowState.AppDisconnectedFromDevice:
      return <DisconnectedFromDeviceErrorView {...view} />;
    // The button is left out on purpose: for these states renderButton can give Continue, and a
    // press would start the check again while the camera is joining.
    case WorkflowState.CheckingForSavedConnection:
    case WorkflowState.ConnectDeviceToNetwork:
      return <ConnectingDeviceToNetworkView onBackPress={onBackPress} />;
    case WorkflowState.GetNetworkCredentials:
    case WorkflowState.ConnectDeviceToNetworkInvalidPasswordError:
      return (
        <PasswordView
          {...view}
          password={password}
          isMasked={isMasked}
          isWrong={workflowState === WorkflowState.ConnectDeviceToNetworkInvalidPasswordError}
          onChange={changePassword}
          onEyePress={() => setIsMasked(!isMasked)}
        />
      );
    case WorkflowState.ConnectDeviceToNetworkFailed:
      return <GenericNetworkErrorView {...view} selectedNetwork={selectedNetwork} />;
    case WorkflowState.ConnectDeviceToNetworkSuccess:
    case WorkflowState.AppDisconnectingFromDevice:
      return <GoBackView {...view} />;
    default:
      return (
        <NetworkListView
          {...view}
          workflowState={workflowState}
          onSelect={network => dispatch(setSelectedNetwork(network))}
        />
      );
  }
});

/**
 * Back stays hidden until showBack is set, which useNetworkFlow does when the phone's attempt to
 * join the camera is over.
 */
export const ConnectDeviceToNetworkOptions = ({ route }: Props): StackNavigationOptions =>
  CreateHeader({ onBack: () => route.params.onBack(), isBackHidden: !route.params.showBack });

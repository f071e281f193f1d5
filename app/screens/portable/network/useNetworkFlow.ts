import { StackActions, useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useHeartbeat } from '@/app/components/hooks/useHeartbeat';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { Toast } from '@/app/components/Toast';
import {
  connectToWifi,
  disconnectFromCameraWifi,
  disconnectFromWifi,
  type ErrorScreen,
  getAvailableNetworks,
  getDeviceStatus,
  getJoinErrorScreen,
  isKeptFromCamera,
  resetConnectingDeviceToNetworkWorkflowState,
  setAvailableNetworks,
  setConnectingDeviceToNetworkWorkflowState,
  startPollingVeyraWifiConnection,
  taskWithRetries,
  waitForPhoneQuestion,
} from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { FlowDiagnosticsFactory } from '@/app/logging/FlowDiagnosticsFactory';
import { Func } from '@/app/logging/Func';
import { getErrorMessage, logError, logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { replaceRoute } from '@/app/state/navigation/replaceRoute';
import { ConnectDeviceToNetworkRoutes, TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import type { RootState } from '@/app/state/RootState';
import { ConnectDeviceToNetworkWorkflowState as WorkflowState } from '@/app/state/records/ConnectDeviceToNetworkWorkflowState';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import {
  getCurrentWifiConnection,
  tryGetTargetWifiConnection,
} from '@/app/state/selectors/cameraWirelessConnections';
import { getCurrentInstallation } from '@/app/state/selectors/currentInstallation';
import { rememberCamera } from '@/app/state/stillWanted';
import { DEFAULT_MAX_RETRY_ATTEMPTS, DEFAULT_RETRY_INTERVAL_MS } from '@/app/state/tables/constants';

const FETCH_ATTEMPTS = 45;

const { CONNECT } = ConnectDeviceToNetworkRoutes;
const { ADDITIONAL_NETWORK_HELP, KIVO_CONNECTION_ERROR, LOCAL_NETWORK_ERROR } = TabbedInstallationRoutes;

/** They end without a word when the workflow is somewhere else. */
const cameraChanges = [WorkflowState.ConnectDeviceToNetwork, WorkflowState.DisconnectDeviceFromNetwork];

const joinDiagnostics = FlowDiagnosticsFactory.get(Op.ConnectingToCamera, 'ConnectDeviceToNetwork');
const fetchDiagnostics = FlowDiagnosticsFactory.get(
  Op.FetchingKivoWirelessNetworks,
  'ConnectDeviceToNetwork',
);

type FlowOptions = ScreenProps<typeof CONNECT> & { connect: () => void };

/**
 * Takes the step that is due in each state of the workflow: the phone joins the camera, the camera looks for
 * networks, the one that was chosen is checked, and a camera that is on it is left. Whoever closes the page
 * ends what is under way.
 */
export function useNetworkFlow({ navigation, route: { key, params }, connect }: FlowOptions): void {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const isFocused = useIsFocused();
  const workflowState = useAppSelector(AppConnectivitySelectors.connectDeviceToNetworkWorkflowState);
  const isJoining = useRef(false);
  /** The phone is on the camera's Wi-Fi for this page alone. */
  const hasJoined = useRef(false);
  const isOpen = () => navigation.getState().routes.some(route => route.key === key);
  const isStillIn = (state: WorkflowState) =>
    isOpen() && AppConnectivitySelectors.connectDeviceToNetworkWorkflowState(getState()) === state;
  const goTo = (state: WorkflowState) => dispatch(setConnectingDeviceToNetworkWorkflowState(state));

  // An offline camera would make the phone join it again, and close this page if that fails.
  useHeartbeat(true, false);

  const endLeftWork = useEffectEvent(() => {
    if (isOpen()) return;
    const state = getState();
    if (isJoining.current && !AppConnectivitySelectors.connectedToLocalDevice(state)) {
      dispatch(disconnectFromCameraWifi());
    }
    if (cameraChanges.includes(AppConnectivitySelectors.connectDeviceToNetworkWorkflowState(state))) {
      dispatch(resetConnectingDeviceToNetworkWorkflowState());
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a closed page loses the focus long before it is gone
  useEffect(() => () => endLeftWork(), [isFocused]);

  /** By then this page is gone, and an error page stands in its place. */
  function onRetryConnection() {
    const { navigatorRef } = NavigationService;
    goTo(WorkflowState.ConnectAppToDevice);
    if (navigatorRef.getCurrentRoute()?.name === ADDITIONAL_NETWORK_HELP) NavigationService.back();
    const { onBack, onWifiConnected } = params;
    navigatorRef.dispatch(StackActions.replace(CONNECT, { onBack, onWifiConnected }));
  }

  const replaceWith = (errorScreen: ErrorScreen['route'] | typeof KIVO_CONNECTION_ERROR) =>
    replaceRoute(navigation, key, errorScreen, { onRetryConnection });

  async function initiateConnectionToDevice() {
    if (isJoining.current) return;
    isJoining.current = true;
    const wasOnCamera = AppConnectivitySelectors.connectedToLocalDevice(getState());
    joinDiagnostics.begin();
    logEvent(Func.Begin, Op.ForceLocalConnectionToCamera);
    /** Gives whether somebody still waits for the phone. */
    const end = (result: string, details?: string) => {
      // Before the page gives way to an error page, which may need the network that the phone has been told of.
      isJoining.current = false;
      joinDiagnostics.end(result, details);
      return isStillIn(WorkflowState.ConnectAppToDevice);
    };
    function handleConnectionSuccess() {
      const isWanted = end('Success');
      if (!wasOnCamera) hasJoined.current = true;
      logEvent(Func.Completed, Op.ForceLocalConnectionToCamera);
      if (!isWanted) return;
      // It brings the phone back when the camera changes networks, or an iPhone was locked.
      dispatch(startPollingVeyraWifiConnection());
      goTo(WorkflowState.ConnectAppToDeviceSuccess);
    }
    function handleConnectionCanceled() {
      const isWanted = end('Canceled');
      logEvent(Func.Failed, Op.ForceLocalConnectionToCamera);
      if (!isWanted) return;
      goTo(WorkflowState.ConnectAppToDeviceFailed);
      params.onBack();
    }
    function handleConnectionError(error: unknown) {
      logError(`Forcing direct connection to camera failed. ${error}`, 'forceLocalConnection');
      const screen = getJoinErrorScreen(error);
      const isWanted = screen ? end(screen.reason) : end('Error', getErrorMessage(error));
      if (!isWanted) return;
      replaceWith(screen?.route ?? KIVO_CONNECTION_ERROR);
      goTo(WorkflowState.ConnectAppToDeviceFailed);
    }
    await dispatch(
      connectToWifi({
        onSuccess: handleConnectionSuccess,
        onCanceled: handleConnectionCanceled,
        onError: handleConnectionError,
      }),
    );
    isJoining.current = false;
    if (isOpen() && navigation.isFocused()) navigation.setParams({ showBack: true });
  }

  async function fetchAvailableNetworks() {
    const isSameCamera = rememberCamera(getState);
    const isWanted = () => isSameCamera() && isStillIn(WorkflowState.FetchingNetworksAvailableToDevice);
    fetchDiagnostics.begin();
    logEvent(Func.Begin, Op.FetchingKivoWirelessNetworks);
    goTo(WorkflowState.FetchingNetworksAvailableToDevice);

    let hasFailed = false;
    let isAllowed = true;
    const networks = await taskWithRetries({
      async task() {
        await waitForPhoneQuestion();
        try {
          return await dispatch(getAvailableNetworks());
        } catch (error) {
          isAllowed = !(await dispatch(isKeptFromCamera(error)));
          throw error;
        }
      },
      options: {
        retries: FETCH_ATTEMPTS,
        retryDelay: DEFAULT_RETRY_INTERVAL_MS,
        // An iPhone that has yet to show its question refuses as well.
        retryOn: attempt => isWanted() && attempt < (isAllowed ? FETCH_ATTEMPTS : DEFAULT_MAX_RETRY_ATTEMPTS),
      },
      onFailure(error) {
        hasFailed = true;
        if (!isWanted()) return;
        logFailure(
          isAllowed
            ? getErrorMessage(error, 'An unknown error occurred while fetching wireless networks.')
            : 'LocalNetworkErrorIOS',
        );
        // Who closes the error page has no other way off a camera that doesn't answer.
        if (hasJoined.current) dispatch(disconnectFromWifi());
        replaceWith(isAllowed ? KIVO_CONNECTION_ERROR : LOCAL_NETWORK_ERROR);
      },
    });
    if (hasFailed || !isWanted()) return;

    fetchDiagnostics.end('Success');
    logEvent(Func.Completed, Op.FetchingKivoWirelessNetworks);
    // Without a list from a phone that has lost the camera, another search would fail too.
    if (!networks && !AppConnectivitySelectors.connectedToLocalDevice(getState())) {
      goTo(WorkflowState.AppDisconnectedFromDevice);
      return;
    }
    dispatch(setAvailableNetworks(networks));
    // For the network that the camera is on. The list stands without it, too.
    await dispatch(getDeviceStatus(true)).catch(() => {});
  }

  async function checkSelectedNetwork() {
    const network = AppConnectivitySelectors.selectedNetwork(getState());
    if (!network) return;
    if (!network.isSecure()) return connect();
    dispatch(getDeviceStatus(true)).catch(error =>
      logError(
        getErrorMessage(error, 'An unknown error occurred while checking network security.'),
        'checkNetworkSecurityAndProceed',
      ),
    );
    // The camera knows the password of a network that it has saved.
    if (tryGetTargetWifiConnection(getState())) connect();
    else goTo(WorkflowState.GetNetworkCredentials);
  }

  function exit() {
    const state = getState();
    goTo(WorkflowState.AppDisconnectingFromDevice);
    if (params.onWifiConnected) params.onWifiConnected();
    else params.onBack();
    showSuccessfulConnectionToast(state);
  }

  const takeStep = useEffectEvent(() => {
    switch (workflowState) {
      case WorkflowState.Initializing:
        return goTo(WorkflowState.ConnectAppToDevice);
      case WorkflowState.ConnectAppToDevice:
        return initiateConnectionToDevice();
      case WorkflowState.ConnectAppToDeviceSuccess:
        return fetchAvailableNetworks();
      case WorkflowState.CheckingForSavedConnection:
        return checkSelectedNetwork();
      case WorkflowState.ConnectDeviceToNetworkSuccess:
        return exit();
      case WorkflowState.AppDisconnectedFromDevice:
        // Or whoever goes back now would be brought to the camera's Wi-Fi again.
        if (hasJoined.current) dispatch(disconnectFromWifi());
        return;
      case WorkflowState.DisconnectDeviceFromNetworkSuccess:
        return goTo(WorkflowState.FetchingNetworksAvailableToDeviceSuccess);
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each state has its step
  useEffect(() => {
    if (isFocused) takeStep();
  }, [isFocused, workflowState]);
}

function showSuccessfulConnectionToast(state: RootState) {
  const installationName = getCurrentInstallation(state)?.name ?? OstrelI18n.t('words.veyraCamera');
  const networkName = getCurrentWifiConnection(state)?.ssid ?? OstrelI18n.t('words.wifiNetwork');
  Toast.show({
    text: OstrelI18n.t('connection.toastConnectionSuccessMessage', { installationName, networkName }),
    position: 'top',
    mode: 'success',
  });
}

function logFailure(message: string) {
  logEvent(Func.Failed, Op.FetchingKivoWirelessNetworks);
  logError(message, 'fetchAvailableNetworks');
  fetchDiagnostics.end('Error', message);
}

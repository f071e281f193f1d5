/*
 * Asks whether to leave the slow way through the cloud for a direct connection to the camera. A
 * yes tells the parent, marks a switch as pending and opens the local connecting screen; a no only
 * calls onCloudConnection. While a switch is pending, the connection state in the store decides
 * how it ends: once no connecting is under way, a phone that isn't connected makes the prompt call
 * onCancelLocalConnection. The question names the camera's present connection, which
 * useConnectionType works out.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useI18n } from '@/app/i18n/useI18n';
import { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { openRoute } from '@/app/state/navigation/openRoute';
import { TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import { CurrentDeviceNetworkConnectivity } from '@/app/state/records/CurrentDeviceNetworkConnectivity';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { getCurrentDeviceNetworkConnectivity } from '@/app/state/selectors/cameraNetwork';
import { getWifiSsid } from '@/app/state/selectors/cameraWirelessConnections';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import Alert from '@/sylvo/components/alert/Alert.component';

type ChooseConnectionFlowPromptProps = {
  /**
   * Belongs to the parent: the prompt hands it on to Alert and never changes it, so the parent has
   * to react to the callbacks.
   */
  isOpen: boolean;
  /** "Yes, Connect Directly" */
  onLocalConnection?: () => void;
  /** "No, Keep Trying" */
  onCloudConnection?: () => void;
  /** The direct connection that the user asked for has come to nothing. */
  onCancelLocalConnection?: () => void;
};

/** Offers the camera's own Wi-Fi when the way through the cloud is too slow. Only an answer closes it. */
export function ChooseConnectionFlowPrompt({
  isOpen,
  onLocalConnection,
  onCloudConnection,
  onCancelLocalConnection,
}: ChooseConnectionFlowPromptProps) {
  const navigation = useNavigation();
  const installationId = useAppSelector(getCurrentInstallationId);
  const isConnecting = useAppSelector(AppConnectivitySelectors.connectingToLocalDevice);
  const isConnected = useAppSelector(AppConnectivitySelectors.connectedToLocalDevice);
  // True from the user's yes until the attempt has been judged; without it, a phone that simply
  // isn't connecting would look like a failed switch.
  const [isSwitchingToLocal, setIsSwitchingToLocal] = useState(false);
  const connectionType = useConnectionType();
  const texts = useI18n(
    {
      question: ['calibration.poorNetworkPerformance.takingTooLong', { connectionType }],
      yes: 'calibration.poorNetworkPerformance.connectDirectly',
      no: 'calibration.poorNetworkPerformance.continueWaiting',
    },
    [connectionType],
  );

  // As an effect event it sees isConnected as of the latest render, without that value setting off
  // the effect. Clearing the flag first makes each attempt count once. Success needs no callback
  // here.
  const judge = useEffectEvent(() => {
    setIsSwitchingToLocal(false);
    if (!isConnected) onCancelLocalConnection?.();
  });
  useEffect(() => {
    if (isSwitchingToLocal && !isConnecting) judge();
  }, [isSwitchingToLocal, isConnecting]);

  function connectDirectly() {
    // Without an installation there is nothing to connect to, so the press is neither logged nor
    // passed to the parent.
    if (!installationId) return;
    const attributes = { installationId };
    logEvent(Func.Begin, Op.SwitchToLocalCalibration, attributes);
    try {
      // The parent hears of the switch before the route opens. If its callback throws, the flag
      // stays false, no route opens and the error is logged as a failure.
      onLocalConnection?.();
      setIsSwitchingToLocal(true);
      logEvent(Func.Completed, Op.SwitchToLocalCalibration, attributes);
      openRoute(navigation, TabbedInstallationRoutes.LOCAL_CONNECTING, {
        entryPoint: false,
        installationId,
        shouldNavigateToSetupTripodScreen: true,
      });
    } catch (error) {
      logEvent(Func.Failed, Op.SwitchToLocalCalibration, { ...attributes, error });
    }
  }

  return (
    <Alert
      isOpen={isOpen}
      text={texts.question}
      actions={[
        { text: texts.yes, buttonType: 'primary', onPress: connectDirectly },
        { text: texts.no, buttonType: 'secondary', onPress: onCloudConnection },
      ]}
    />
  );
}

/** What the camera uses to reach the cloud, as the question names it. */
function useConnectionType(): string {
  const connectivity = useAppSelector(getCurrentDeviceNetworkConnectivity);
  const ssid = useAppSelector(getWifiSsid);
  const { ethernet, cellular } = useI18n({
    ethernet: 'connection.networkTypes.ethernet',
    cellular: 'connection.networkTypes.4G',
  });
  // The network's own name is put in quotes: Wireless with the SSID Pitch gives 'Pitch'. An SSID
  // is ignored while the camera uses another kind of connection.
  if (ssid && connectivity === CurrentDeviceNetworkConnectivity.Wireless) return `'${ssid}'`;
  return connectivity === CurrentDeviceNetworkConnectivity.Ethernet ? ethernet : cellular;
}

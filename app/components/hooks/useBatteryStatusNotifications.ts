import { useEffect, useRef } from 'react';
import { Toast } from '@/app/components/Toast';
import { startPollingCameraStatus, stopPollingCameraStatus } from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { ModalRoutes } from '@/app/state/navigation/routes';
import { DeviceBatteryState } from '@/app/state/records/BatteryStatus';
import { DevicePowerUtilities } from '@/app/state/rules/devicePower';
import { toWholePercent } from '@/app/state/rules/toWholePercent';
import { getLatestBatteryStatus } from '@/app/state/selectors/cameraBattery';
import { getIsRecordingNow } from '@/app/state/selectors/cameraRecording';
import { getCurrentInstallation, getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { getDoesInstallationHaveLimitedCapacityBattery } from '@/app/state/selectors/updateReadiness';
import { useAppSelector } from './useAppSelector';
import { usePolling } from './usePolling';

type Power = { isPluggedIn: boolean; isRunningOut: boolean };

/**
 * Follows the power of the portable camera that the user works with. A camera that lives on its external
 * battery gets a notice when that is plugged in or out, any other when it is about to run empty while recording.
 */
export function useBatteryStatusNotifications(subscriberId: string, enabled = true): void {
  const battery = useAppSelector(getLatestBatteryStatus);
  const needsExternalBattery = useAppSelector(state =>
    getDoesInstallationHaveLimitedCapacityBattery(state, getCurrentInstallationId(state)),
  );
  const isRecordingNow = useAppSelector(state => getIsRecordingNow(state, getCurrentInstallation(state)));
  const lastPower = useRef<Power | null>(null);
  const closeToast = useRef<() => void>(undefined);

  // Some stay until they are closed, and would follow the user to other cameras, or to the log-in.
  useEffect(() => () => closeToast.current?.(), []);

  usePolling(
    () => startPollingCameraStatus(subscriberId),
    () => stopPollingCameraStatus(subscriberId),
    enabled,
  );

  useEffect(() => {
    if (!enabled) return;
    const previous = lastPower.current;
    const power = battery && {
      isPluggedIn: DevicePowerUtilities.isDevicePluggedIn(battery),
      // Also when the recording begins, or is heard of, after the report of the battery.
      isRunningOut:
        isRecordingNow &&
        DevicePowerUtilities.getDeviceBatteryState(battery) === DeviceBatteryState.CriticallyLow,
    };
    lastPower.current = power;
    if (!power) return;

    if (needsExternalBattery) {
      if (previous && previous.isPluggedIn !== power.isPluggedIn) {
        closeToast.current = showExternalBatteryToast(power.isPluggedIn);
      }
      return;
    }
    if (power.isRunningOut && !previous?.isRunningOut) {
      closeToast.current = showLowBatteryToast(battery.stateOfCharge ?? 0);
    }
  }, [enabled, battery, needsExternalBattery, isRecordingNow]);
}

function showExternalBatteryToast(isPluggedIn: boolean) {
  if (isPluggedIn) {
    return Toast.show({
      text: OstrelI18n.t('tabbedInstallation.batteryStatusNotifications.connected'),
      position: 'top',
      mode: 'success',
      testID: 'external-battery-connected-toast',
    });
  }
  return Toast.show({
    text: OstrelI18n.t('tabbedInstallation.batteryStatusNotifications.disconnected'),
    testID: 'external-battery-disconnected-toast',
    ...criticalToast(),
  });
}

function showLowBatteryToast(stateOfCharge: number) {
  return Toast.show({
    title: OstrelI18n.t('tabbedInstallation.batteryStatusNotifications.lowBatteryTitle', {
      percent: toWholePercent(stateOfCharge),
    }),
    text: OstrelI18n.t('tabbedInstallation.batteryStatusNotifications.lowBatteryText'),
    testID: 'low-battery-toast',
    ...criticalToast(),
  });
}

/** Stays until it is closed, and leads to the help with the external battery. */
function criticalToast() {
  return {
    position: 'top',
    mode: 'critical',
    duration: 0,
    buttonText: OstrelI18n.t('tabbedInstallation.batteryStatusNotifications.learnMoreButton'),
    onButtonPress: () => NavigationService.navigate(ModalRoutes.EXTERNAL_BATTERY_CONNECTION_CHECK),
  } as const;
}

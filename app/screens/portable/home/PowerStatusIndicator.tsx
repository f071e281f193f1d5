/*
 * Shows the camera's battery in the status row, in one of two forms. A camera with a battery of
 * limited capacity gets an icon for whether it is plugged in; others get the charge in percent and
 * an icon. Both forms take the same battery record and leave its reading to DevicePowerUtilities,
 * and a table maps the resulting state to colour and icon. The surrounding box is rendered even
 * when there is no battery status to put in it.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useI18n } from '@/app/i18n/useI18n';
import { type BatteryStatus, DeviceBatteryState } from '@/app/state/records/BatteryStatus';
import { DevicePowerUtilities } from '@/app/state/rules/devicePower';
import { getBatteryStatus } from '@/app/state/selectors/cameraBattery';
import { getInstallationIdFromState } from '@/app/state/selectors/currentInstallation';
import { getDoesInstallationHaveLimitedCapacityBattery } from '@/app/state/selectors/updateReadiness';
import type { createIcon } from '@/sylvo/components/icons/createIcon';
import { IconBattery0 } from '@/sylvo/components/icons/device/IconBattery0';
import { IconBattery0Charge } from '@/sylvo/components/icons/device/IconBattery0Charge';
import { IconBattery25 } from '@/sylvo/components/icons/device/IconBattery25';
import { IconBattery50 } from '@/sylvo/components/icons/device/IconBattery50';
import { IconBattery50Charge } from '@/sylvo/components/icons/device/IconBattery50Charge';
import { IconBattery75 } from '@/sylvo/components/icons/device/IconBattery75';
import { IconBattery100 } from '@/sylvo/components/icons/device/IconBattery100';
import { IconBattery100Charge } from '@/sylvo/components/icons/device/IconBattery100Charge';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

/** How much charge the camera has, and whether it gets any. */
export function PowerStatusIndicator() {
  const battery = useAppSelector(getBatteryStatus);
  // Asked for the installation that is current in the same state, so the answer follows when
  // another camera is opened.
  const needsExternalBattery = useAppSelector(state =>
    getDoesInstallationHaveLimitedCapacityBattery(state, getInstallationIdFromState(state)),
  );
  // Both components take the same props, so the choice can be made here once and rendered in one
  // place.
  const Indicator = needsExternalBattery ? LimitedCapacityBattery : Battery;
  return (
    <EnvironmentProvider envOverride="dark">
      <View testID="status-toolbar" style={styles.indicator}>
        {battery && <Indicator battery={battery} />}
      </View>
    </EnvironmentProvider>
  );
}

type BatteryProps = { battery: BatteryStatus };
/**
 * The icon is optional because an unknown state has none. The charge text is then shown alone.
 */
type BatteryLook = {
  color: 'subtle' | 'confirmation' | 'warning' | 'critical';
  Icon?: ReturnType<typeof createIcon>;
};

export function Battery({ battery }: BatteryProps) {
  // One lookup decides the colour of both the text and the icon, so the two can't disagree.
  const { color, Icon } = looks[DevicePowerUtilities.getDeviceBatteryState(battery)];
  const { onBattery, pluggedIn } = useI18n({
    onBattery: 'cameraStatus.sections.performance.blocks.battery.label',
    pluggedIn: 'update.statusChecks.cameraBatteryPluggedIn',
  });
  // The label tells just whether the camera is plugged in. How full it is comes from the text
  // before it, which is read along with it.
  const name = DevicePowerUtilities.isDevicePluggedIn(battery) ? pluggedIn : onBattery;
  return (
    // VoiceOver reads the charge and the icon's label as one. Alone, it would pass over the icon.
    <View accessible style={styles.row}>
      <Text color={color} alignment="center" style={styles.charge}>
        {DevicePowerUtilities.getBatteryChargePercentage(battery.stateOfCharge)}
      </Text>
      {Icon && <Icon color={color} size="large" accessibilityLabel={name} />}
    </View>
  );
}

/** One that is too small to record on: all that counts is whether the external one is plugged in. */
export function LimitedCapacityBattery({ battery }: BatteryProps) {
  const { pluggedIn, missing } = useI18n({
    pluggedIn: 'tabbedInstallation.externalBatteryConnectionCheck.statusChecks.cameraBatteryPluggedIn',
    missing: 'cameraStatus.sections.performance.blocks.pleasePlugInExternalBattery.message',
  });
  // Has to come before the check below, which knows two outcomes: an unknown state would be shown
  // as plugged in or as missing its battery.
  if (DevicePowerUtilities.getDeviceBatteryState(battery) === DeviceBatteryState.Unknown) return null;
  return (
    <View accessible>
      {DevicePowerUtilities.isDevicePluggedIn(battery) ? (
        <IconBattery0Charge color="confirmation" size="large" accessibilityLabel={pluggedIn} />
      ) : (
        <IconBattery0 color="critical" size="large" accessibilityLabel={missing} />
      )}
    </View>
  );
}

/**
 * The Record type makes the compiler ask for an entry when a state is added. Low and CriticallyLow
 * share the quarter-full icon and differ by colour, warning against critical; Empty is critical
 * too, but with the empty icon. While charging, a full battery alone gets the confirmation colour.
 */
const looks: Record<DeviceBatteryState, BatteryLook> = {
  [DeviceBatteryState.ChargingFull]: { color: 'confirmation', Icon: IconBattery100Charge },
  [DeviceBatteryState.ChargingHalf]: { color: 'subtle', Icon: IconBattery50Charge },
  [DeviceBatteryState.ChargingLow]: { color: 'subtle', Icon: IconBattery0Charge },
  [DeviceBatteryState.Full]: { color: 'subtle', Icon: IconBattery100 },
  [DeviceBatteryState.ThreeQuarters]: { color: 'subtle', Icon: IconBattery75 },
  [DeviceBatteryState.Half]: { color: 'subtle', Icon: IconBattery50 },
  [DeviceBatteryState.Low]: { color: 'warning', Icon: IconBattery25 },
  [DeviceBatteryState.CriticallyLow]: { color: 'critical', Icon: IconBattery25 },
  [DeviceBatteryState.Empty]: { color: 'critical', Icon: IconBattery0 },
  [DeviceBatteryState.Unknown]: { color: 'subtle' },
};

/**
 * The margin belongs to the charge, so the limited form, which shows an icon alone, gets no gap.
 */
const styles = StyleSheet.create({
  indicator: { justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  charge: { marginRight: SylvoSpace.quarter },
});

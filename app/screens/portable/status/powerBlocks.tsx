/*
 * Shows how long the camera can go on: rows for battery, remaining recording time and storage, and
 * notices about low power. The rows for time and storage read the store and fall back to a
 * translated text when there is no value. The notices read no store state and rely on the caller
 * to mount them at the right moment.
 */
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useI18n } from '@/app/i18n/useI18n';
import { PowerStatusIndicator } from '@/app/screens/portable/home/PowerStatusIndicator';
import { DeviceBatteryState } from '@/app/state/records/BatteryStatus';
import { DevicePowerUtilities } from '@/app/state/rules/devicePower';
import { getBatteryStatus } from '@/app/state/selectors/cameraBattery';
import { getStorageString } from '@/app/state/selectors/cameraStorage';
import { IconCritical } from '@/sylvo/components/icons/utility/IconCritical';
import { IconWarning } from '@/sylvo/components/icons/utility/IconWarning';
import Text from '@/sylvo/components/text/Text.component';
import { NoticeBlock, RowBlock } from './blocks';

type BlockProps = { testID?: string };

export function BatteryBlock({ testID }: BlockProps) {
  const { label } = useI18n({ label: 'cameraStatus.sections.performance.blocks.battery.label' });
  return <RowBlock testID={testID} label={label} value={<PowerStatusIndicator />} />;
}

export function RecordingTimeBlock({ testID }: BlockProps) {
  const battery = useAppSelector(getBatteryStatus);
  const { label, unknown, hr, min } = useI18n({
    label: 'cameraStatus.sections.performance.blocks.recordingTime.label',
    unknown: 'cameraStatus.sections.performance.blocks.recordingTime.fallbackText',
    hr: 'cameraStatus.sections.performance.blocks.recordingTime.units.hours',
    min: 'cameraStatus.sections.performance.blocks.recordingTime.units.minutes',
  });
  // A missing estimate leads to the unknown text. An estimate of 0 hours and 0 minutes is still an
  // object, thus truthy, and shows as 0 minutes.
  const time = DevicePowerUtilities.getEstimatedTimeRemaining(battery);
  // Hours are left out when there are none. With the units "h" and "min", 2 hours and 5 minutes
  // give "2h 5min", and 0 hours and 45 minutes give "45min". The space belongs to the hours, so
  // none is left at the front.
  const text = time ? `${time.hours > 0 ? `${time.hours}${hr} ` : ''}${time.minutes}${min}` : unknown;
  return <RowBlock testID={testID} label={label} value={<ValueText>{text}</ValueText>} />;
}

export function StorageBlock({ testID }: BlockProps) {
  const storage = useAppSelector(getStorageString);
  const { label, unknown } = useI18n({
    label: 'cameraStatus.sections.performance.blocks.storage.label',
    unknown: 'cameraStatus.sections.performance.blocks.storage.fallbackText',
  });
  // Only null and undefined give way to the fallback; any string is shown as it is.
  return <RowBlock testID={testID} label={label} value={<ValueText>{storage ?? unknown}</ValueText>} />;
}

type LowBatteryBlockProps = BlockProps & { deviceBatteryState: DeviceBatteryState };

export function LowBatteryBlock({ testID, deviceBatteryState }: LowBatteryBlockProps) {
  const { now, soon } = useI18n({
    now: 'cameraStatus.sections.performance.blocks.lowBattery.criticalMessage',
    soon: 'cameraStatus.sections.performance.blocks.lowBattery.warningMessage',
  });
  // Every state but CriticallyLow gets the milder notice, even one that isn't low, so the caller
  // must mount this for low states only.
  return deviceBatteryState === DeviceBatteryState.CriticallyLow ? (
    <NoticeBlock testID={testID} icon={IconCritical} color="critical" text={now} />
  ) : (
    <NoticeBlock testID={testID} icon={IconWarning} color="warning" text={soon} />
  );
}

/**
 * Has no condition of its own: it shows the critical notice as long as it is mounted.
 */
export function PleasePlugInExternalBatteryBlock({ testID }: BlockProps) {
  const { text } = useI18n({
    text: 'cameraStatus.sections.performance.blocks.pleasePlugInExternalBattery.message',
  });
  return <NoticeBlock testID={testID} icon={IconCritical} color="critical" text={text} />;
}

/**
 * Aligned to the right so that a value which wraps still keeps to the edge of the row.
 */
const ValueText = ({ children }: { children: string }) => (
  <Text isTight color="subtle" alignment="right">
    {children}
  </Text>
);

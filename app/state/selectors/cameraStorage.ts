import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import type { RootState } from '@/app/state/RootState';
import { round } from '@/app/state/rules/round';
import { getDetailedCameraStatus } from './cameraStatus';

const { t } = OstrelI18n;

/** How full the camera is: "3.0 of 59 GB (5%) Used". */
export function getStorageString(state: RootState): string | null {
  const { diskCapacityGb, diskUsedGb } = getDetailedCameraStatus(state) ?? {};
  if (typeof diskCapacityGb !== 'number' || typeof diskUsedGb !== 'number') return null;
  const used = round(diskUsedGb, 1);
  const capacity = round(diskCapacityGb);
  // There is no percentage of nothing.
  if (used < 0 || capacity <= 0) return null;
  // Whole numbers divide exactly: 9.2 / 16 * 100 is 57.49999999999999, which would be rounded down.
  const percentage = round(round(used * 100) / capacity);
  const usedText = used.toFixed(1).replace('.', t('cameras.decimalPoint'));
  return t('cameras.storage', { used: usedText, capacity, percentage });
}

export function getSystemStorageString(state: RootState): string | null {
  const storage = getStorageString(state);
  return storage && t('cameras.systemStorage', { storage });
}

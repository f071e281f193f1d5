import { CreateHeader, HeaderLeftType } from '@/app/components/header/CreateHeader';

export function CalibrationInProgress() {
  return null;
}

export const CalibrationInProgressOptions = () =>
  CreateHeader({ headerLeftConfig: { type: HeaderLeftType.BackButton } });

import { CreateHeader, HeaderLeftType } from '@/app/components/header/CreateHeader';

export function CalibrationFailed() {
  return null;
}

export const CalibrationFailedOptions = () =>
  CreateHeader({ headerLeftConfig: { type: HeaderLeftType.BackButton } });

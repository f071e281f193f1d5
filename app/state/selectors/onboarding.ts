import { AppEnv } from '@/app/state/AppEnv';
import type { RootState } from '@/app/state/RootState';

/** Whether the one-time screens of a portable camera have been seen on this phone. */

export function hasViewedCalibrationInstructions({ preferences }: RootState): boolean {
  return preferences.viewedCalibrationInstructionsAt !== 0;
}

export function hasViewedKivoOnboarding({ preferences }: RootState): boolean {
  return isOnboardingSkipped() || preferences.viewedKivoOnboardingAt !== 0;
}

export function hasViewedKivoNotificationsPrompt({ preferences }: RootState): boolean {
  return isOnboardingSkipped() || preferences.viewedKivoNotificationsPrompt !== 0;
}

function isOnboardingSkipped(): boolean {
  return AppEnv.isAutomatedTest && AppEnv.skipOnboarding;
}

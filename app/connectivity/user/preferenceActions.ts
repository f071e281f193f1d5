import type { AppAction } from '@/app/state/actions';
import {
  PREFERENCES_VIEWED_CALIBRATION_INSTRUCTIONS,
  PREFERENCES_VIEWED_KIVO_NOTIFICATIONS_PROMPT,
  PREFERENCES_VIEWED_KIVO_ONBOARDING,
} from '@/app/state/actionTypes';

/** Screens that are shown only once are remembered by the time at which they were seen. */

export const viewedKivoOnboarding = (): AppAction => ({
  type: PREFERENCES_VIEWED_KIVO_ONBOARDING,
  payload: { viewedAt: Date.now() },
});

export const viewedKivoNotificationsPrompt = (): AppAction => ({
  type: PREFERENCES_VIEWED_KIVO_NOTIFICATIONS_PROMPT,
  payload: { viewedAt: Date.now() },
});

export const setViewedCalibrationInstructions = (): AppAction => ({
  type: PREFERENCES_VIEWED_CALIBRATION_INSTRUCTIONS,
  payload: { viewedAt: Date.now() },
});

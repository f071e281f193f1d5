import type { AppAction } from '@/app/state/actions';
import {
  PREFERENCES_VIEWED_CALIBRATION_INSTRUCTIONS,
  PREFERENCES_VIEWED_KIVO_NOTIFICATIONS_PROMPT,
  PREFERENCES_VIEWED_KIVO_ONBOARDING,
} from '@/app/state/actionTypes';

/** Screens that are shown only once are remembered by the time at which they were seen; 0 shows them again. */

export const viewedKivoOnboarding = (viewedAt = Date.now()): AppAction => ({
  type: PREFERENCES_VIEWED_KIVO_ONBOARDING,
  payload: { viewedAt },
});

export const viewedKivoNotificationsPrompt = (viewedAt = Date.now()): AppAction => ({
  type: PREFERENCES_VIEWED_KIVO_NOTIFICATIONS_PROMPT,
  payload: { viewedAt },
});

export const setViewedCalibrationInstructions = (): AppAction => ({
  type: PREFERENCES_VIEWED_CALIBRATION_INSTRUCTIONS,
  payload: { viewedAt: Date.now() },
});

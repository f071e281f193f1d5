/*
 * Reducer that remembers when one-time screens were viewed, with a separate action for each
 * screen. The time arrives in the payload, which keeps the reducer free of the clock.
 */
import type { AppAction } from '@/app/state/actions';
import {
  PREFERENCES_VIEWED_CALIBRATION_INSTRUCTIONS,
  PREFERENCES_VIEWED_KIVO_NOTIFICATIONS_PROMPT,
  PREFERENCES_VIEWED_KIVO_ONBOARDING,
} from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';

/** What outlives the app and a log-out. */
export type PreferencesState = {
  // When one-time screens were seen, in milliseconds since 1970; 0 for never.
  viewedCalibrationInstructionsAt: number;
  viewedKivoOnboardingAt: number;
  /**
   * Also a time, not a flag, though its name lacks the `At` of the other two.
   */
  viewedKivoNotificationsPrompt: number;
};

export const INITIAL_STATE: PreferencesState = {
  viewedCalibrationInstructionsAt: 0,
  viewedKivoOnboardingAt: 0,
  viewedKivoNotificationsPrompt: 0,
};

export function preferences(state = INITIAL_STATE, action: AppAction): PreferencesState {
  switch (action.type) {
    case PREFERENCES_VIEWED_CALIBRATION_INSTRUCTIONS:
      // Another viewing overwrites the time: 0, then 1000, then 2000 leaves 2000.
      return changeFields(state, { viewedCalibrationInstructionsAt: action.payload.viewedAt });
    case PREFERENCES_VIEWED_KIVO_ONBOARDING:
      return changeFields(state, { viewedKivoOnboardingAt: action.payload.viewedAt });
    case PREFERENCES_VIEWED_KIVO_NOTIFICATIONS_PROMPT:
      return changeFields(state, { viewedKivoNotificationsPrompt: action.payload.viewedAt });
    default:
      return state;
  }
}

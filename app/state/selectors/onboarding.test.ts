/*
 * Checks which one-time screens count as seen, from the stored preferences and the flags of the
 * environment.
 */
import { AppEnv } from '@/app/state/AppEnv';
import { LOGOUT, PREFERENCES_VIEWED_KIVO_ONBOARDING } from '@/app/state/actionTypes';
import { rootReducer } from '@/app/state/rootReducer';
import {
  hasViewedCalibrationInstructions,
  hasViewedKivoNotificationsPrompt,
  hasViewedKivoOnboarding,
} from './onboarding';

/**
 * A copy, because the tests change the shared AppEnv object in place; a mere reference would
 * change with it and restore nothing.
 */
const initialEnv = { ...AppEnv };
afterEach(() => Object.assign(AppEnv, initialEnv));

const unseen = rootReducer(undefined, { type: LOGOUT });

test.each([
  [true, true, true],
  [false, true, false],
  [true, false, false],
])('automated run: %s, skipping the onboarding: %s', (isAutomatedTest, skipOnboarding, isSeen) => {
  Object.assign(AppEnv, { isAutomatedTest, skipOnboarding });
  expect(hasViewedKivoOnboarding(unseen)).toBe(isSeen);
  expect(hasViewedKivoNotificationsPrompt(unseen)).toBe(isSeen);
  // The calibration instructions ignore both flags, so they stay unseen even in the first row.
  expect(hasViewedCalibrationInstructions(unseen)).toBe(false);
});

test('each screen is remembered by itself', () => {
  const state = rootReducer(unseen, { type: PREFERENCES_VIEWED_KIVO_ONBOARDING, payload: { viewedAt: 1 } });
  expect(hasViewedKivoOnboarding(state)).toBe(true);
  expect(hasViewedKivoNotificationsPrompt(state)).toBe(false);
});

/*
 * Asks for the push registration again at an interval while it is missing and the app is in front.
 * The hook reads both conditions on each render and hands the interval either a delay or null.
 */
import { useAppBackgroundState } from '@/app/components/hooks/useAppBackgroundState';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useInterval } from '@/app/components/hooks/useInterval';
import { refreshNotifications } from '@/app/connectivity';
import type { RootState } from '@/app/state/RootState';
import { AppBackgroundState } from '@/app/state/records/AppBackgroundState';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { isAuthApiAvailableInJourney } from '@/app/state/selectors/journeys';
import { getARN, isPermissionGranted } from '@/app/state/selectors/notifications';

const REGISTER_AGAIN_EVERY_MS = 30_000;

/** One lost answer, and no notification would come, though the settings say that they are on. */
export function usePushRegistration(): void {
  // The result of the dispatch is dropped with `void`; success shows only through the state, when
  // `getIsRegistrationMissing` turns false.
  const dispatch = useAppDispatch();
  const isInFront = useAppBackgroundState() === AppBackgroundState.ACTIVE;
  const isMissing = useAppSelector(getIsRegistrationMissing);
  useInterval(
    () => void dispatch(refreshNotifications()),
    isInFront && isMissing ? REGISTER_AGAIN_EVERY_MS : null,
  );
}

/**
 * All four conditions must hold. Only `undefined` counts as a missing ARN, and while the phone is
 * connected to a camera no registration is due.
 */
function getIsRegistrationMissing(state: RootState): boolean {
  return (
    isPermissionGranted(state) &&
    getARN(state) === undefined &&
    isAuthApiAvailableInJourney(state) &&
    !AppConnectivitySelectors.connectedToLocalDevice(state)
  );
}

import type { RootState } from '@/app/state/RootState';
import type { UserDataPart } from '@/app/state/slices/userData';
import { AppConnectivitySelectors } from './appConnectivity';
import { isAuthApiAvailableInJourney } from './journeys';

/** What is missing while nobody asks for it. */
export function getDueUserData({ userData }: RootState): readonly UserDataPart[] {
  return userData.missing.filter(part => !userData.loading.includes(part));
}

/** Whether anything is due, and the cloud in reach and allowed to be asked. */
export function getIsUserDataDue(state: RootState): boolean {
  return (
    getDueUserData(state).length > 0 &&
    isAuthApiAvailableInJourney(state) &&
    !AppConnectivitySelectors.connectedToLocalDevice(state)
  );
}

import { useAppBackgroundState } from '@/app/components/hooks/useAppBackgroundState';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useInterval } from '@/app/components/hooks/useInterval';
import { loadMissingUserData } from '@/app/connectivity';
import { AppBackgroundState } from '@/app/state/records/AppBackgroundState';
import { getIsUserDataDue } from '@/app/state/selectors/userData';

const LOAD_AGAIN_EVERY_MS = 10_000;

/** Whichever screen is open: nothing else notices that the cloud is back, and one lost answer would last for hours. */
export function useMissingUserData(): void {
  const dispatch = useAppDispatch();
  const isInFront = useAppBackgroundState() === AppBackgroundState.ACTIVE;
  const isDue = useAppSelector(getIsUserDataDue);
  useInterval(() => void dispatch(loadMissingUserData()), isInFront && isDue ? LOAD_AGAIN_EVERY_MS : null);
}

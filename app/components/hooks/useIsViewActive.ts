import { useIsFocused } from '@react-navigation/native';
import { AppBackgroundState } from '@/app/state/records/AppBackgroundState';
import { useAppBackgroundState } from './useAppBackgroundState';

/** Whether anybody sees the screen: it is in front, and so is the app. */
export function useIsViewActive(): boolean {
  const isFocused = useIsFocused();
  return useAppBackgroundState() === AppBackgroundState.ACTIVE && isFocused;
}

import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { SetupContext, type SetupStepType } from './SetupContext';

/** Counts the time for which the screen is in front as time spent on this step. */
export function useStepTime(step: SetupStepType): void {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    SetupContext.begin(step);
    return () => SetupContext.end(step);
  }, [isFocused, step]);
}

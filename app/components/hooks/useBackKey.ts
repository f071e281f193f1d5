import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { backKey } from '@/platform/backKey';

/** Takes Android's back key for as long as the screen is in front. */
export function useBackKey(onPress: () => void): void {
  const isFocused = useIsFocused();
  const press = useEffectEvent(onPress);
  useEffect(() => {
    if (!isFocused) return;
    return backKey.subscribe(() => {
      press();
      return true;
    });
  }, [isFocused]);
}

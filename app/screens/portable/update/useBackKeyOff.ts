import { useBackKey } from '@/app/components/hooks/useBackKey';

/** Android's back key does nothing meanwhile: only the screen's own buttons lead on. */
export function useBackKeyOff(): void {
  useBackKey(() => {});
}

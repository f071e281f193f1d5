import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { Toast } from '@/app/components/Toast';
import { dismissError } from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';

/** Tells of everything that fails in front of the user, until the cloud answers again or they close it or leave. */
export function useErrorToast(installationId: string): void {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const error = useAppSelector(state => state.error);
  const { text } = useI18n({ text: 'installation.publishEventList.toastErrorMessage' });

  const closeToast = useRef<() => void>(undefined);
  const toldError = useRef(error);
  const tell = useEffectEvent(() => {
    // A failure from before belongs to another screen.
    if (toldError.current === error) return;
    toldError.current = error;
    // Over another screen it would lie on that one's buttons. The next load tells it again.
    if (!error.error || !isFocused) return;
    closeToast.current = Toast.show({
      text,
      position: 'bottom',
      mode: 'critical',
      duration: 0,
      onClose: () => dispatch(dismissError()),
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new record stands for a new failure.
  useEffect(() => tell(), [error]);

  const checkedAt = useAppSelector(({ harvo }) => harvo.checkedAt[installationId]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new time stands for a load that succeeded.
  useEffect(() => () => closeToast.current?.(), [checkedAt, isFocused]);
}

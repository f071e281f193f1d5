import { type ReactNode, useSyncExternalStore } from 'react';
import type { Persistor } from '@/app/state/persistence/persistor';

type PersistenceGateProps = { persistor: Persistor; children: ReactNode };

/** Shows nothing until the saved state is back, so that no screen ever sees the state before. */
export function PersistenceGate({ persistor, children }: PersistenceGateProps) {
  const isRestored = useSyncExternalStore(persistor.subscribe, persistor.isRestored);
  return isRestored ? children : null;
}

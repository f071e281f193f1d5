import { applyMiddleware, legacy_createStore as createStore, type Store } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { thunk } from 'redux-thunk';
import { backgroundLoops } from '@/app/connectivity/loops/backgroundLoops';
import type { Dispatch } from '@/app/state/actions';
import {
  type Persistor,
  type RestorableAction,
  restorable,
  startPersistence,
} from '@/app/state/persistence/persistor';
import type { RootState } from '@/app/state/RootState';
import { rootReducer } from '@/app/state/rootReducer';

export type AppStore = Store<RootState, RestorableAction> & { dispatch: Dispatch };

/** The app calls it once, while its script loads. */
export function createAppStore(): { store: AppStore; persistor: Persistor } {
  const loops = createSagaMiddleware();
  // Asynchronous actions come first: they are run there, and the loops see only plain ones.
  const store = createStore(restorable(rootReducer), applyMiddleware(thunk, loops));
  const persistor = startPersistence(store);
  for (const loop of backgroundLoops) loops.run(loop);
  return { store, persistor };
}

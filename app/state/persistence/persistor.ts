import type { Reducer, Store } from 'redux';
import type { AppAction } from '@/app/state/actions';
import type { RootState } from '@/app/state/RootState';
import { foreground } from '@/platform/foreground';
import { rootPersistConfig, type SavedSlices } from './savedEntry';
import { createSliceStorage } from './sliceStorage';

/** Tells when the saved state is back, in the form that React's `useSyncExternalStore` takes. */
export type Persistor = {
  isRestored: () => boolean;
  subscribe: (listener: () => void) => () => void;
};

const SAVED_STATE_RESTORED = 'saved_state_restored';
type SavedStateRestored = { type: typeof SAVED_STATE_RESTORED; payload: RootState };
export type RestorableAction = AppAction | SavedStateRestored;

/** Lets the persistor put the restored state into the store. */
export function restorable(
  reducer: (state: RootState | undefined, action: AppAction) => RootState,
): Reducer<RootState, RestorableAction> {
  return (state, action) => (action.type === SAVED_STATE_RESTORED ? action.payload : reducer(state, action));
}

/** Begins to restore the saved slices. Once they are back, every change of them is saved. */
export function startPersistence(store: Store<RootState, RestorableAction>): Persistor {
  const initial = store.getState();
  const storage = createSliceStorage(initial);
  const listeners = new Set<() => void>();
  let latest = initial;
  let isRestored = false;

  restore();

  return {
    isRestored: () => isRestored,
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };

  async function restore() {
    const saved = await storage.read();
    noticeChanges();
    store.dispatch({ type: SAVED_STATE_RESTORED, payload: addSaved(latest, saved, initial) });
    latest = store.getState();

    // One write begins after the other has ended, so that an older state never replaces a newer one.
    let writing = Promise.resolve();
    const save = () => {
      writing = writing.then(() => storage.write(latest));
    };
    save();
    store.subscribe(() => {
      if (noticeChanges()) save();
    });
    // After a log-out nothing more may change, and what could not be written would bring the user back.
    foreground.subscribe(save);

    isRestored = true;
    for (const listener of listeners) listener();
  }

  function noticeChanges(): boolean {
    const state = store.getState();
    const changed = rootPersistConfig.slices.filter(slice => state[slice] !== latest[slice]);
    changed.forEach(storage.noticeChange);
    latest = state;
    return changed.length > 0;
  }
}

/** What has changed while the phone was reading goes before what was saved, field by field. */
function addSaved(state: RootState, saved: Partial<SavedSlices>, initial: RootState): RootState {
  const changed = rootPersistConfig.slices.filter(slice => state[slice] !== initial[slice]);
  const merged = changed.map(slice => {
    const changes = Object.entries(state[slice]).filter(
      ([field, value]) => value !== Reflect.get(initial[slice], field),
    );
    return [slice, { ...state[slice], ...saved[slice], ...Object.fromEntries(changes) }];
  });
  return { ...state, ...saved, ...Object.fromEntries(merged) };
}

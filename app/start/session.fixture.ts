/*
 * Sets up a Redux store for tests with the app's root reducer, thunks and sagas, but without
 * persistence or running loops. A middleware records the plain actions while the store is brought
 * to a logged-in state with one installation, and the record is then emptied. Tests start the
 * loops they need through `runLoop`. `joinCamera` also writes to the imported `phone` object,
 * which sessions in the same test file share.
 */
import { applyMiddleware, legacy_createStore as createStore, type Middleware } from 'redux';
import createSagaMiddleware, { type Saga } from 'redux-saga';
import { thunk } from 'redux-thunk';
import { BaseAPI } from '@/app/services/api/BaseAPI';
import type { AppAction, Dispatch } from '@/app/state/actions';
import * as actionTypes from '@/app/state/actionTypes';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { rootReducer } from '@/app/state/rootReducer';
import { phone } from '@/platform/phone.web';

export const installationId = 'larkmoor-kivo';

/** A coach who works with a portable camera, over the cloud until the phone joins the camera. */
export function startSession() {
  const dispatched: AppAction[] = [];
  // Its place in the chain matters: after `thunk`, so no functions are recorded, and before
  // `loops`, so an action is noted before a saga reacts to it.
  const record: Middleware = () => next => action => {
    dispatched.push(action as AppAction);
    return next(action);
  };
  const loops = createSagaMiddleware();
  const store = createStore(rootReducer, applyMiddleware(thunk, record, loops));
  const dispatch: Dispatch = store.dispatch;
  const latestStatus = {
    installationId,
    createdAt: new Date().toISOString(),
    connectionFlow: ConnectionFlow.Cloud,
  };
  // The installation is loaded before its id goes on the stack, so the id has a record to point
  // to.
  const actions: AppAction[] = [
    { type: actionTypes.LOGIN_SUCCESS, payload: { userId: '1001', token: 'session-of-1001' } },
    {
      type: actionTypes.HARVO_INSTALLATION_LOADED,
      payload: {
        installationId,
        name: 'Larkmoor Kivo',
        schoolId: '501',
        installationModelSummary: { series: 400 },
        latestStatus,
      },
    },
    { type: actionTypes.INSTALLATION_IN_STACK, payload: installationId },
  ];
  for (const action of actions) store.dispatch(action);
  BaseAPI.registerStore(store, () => ({ type: actionTypes.LOGOUT }));
  // Emptied in place, because `record` keeps pushing to this same array and the test gets it too.
  dispatched.length = 0;

  return {
    ...store,
    dispatch,
    /** The plain actions since the session began, in their order. */
    dispatched,
    /** Cancel what it gives, or Jest never ends. */
    runLoop: (loop: Saga<[]>) => loops.run(loop),
    // The phone changes network before the action goes out, so whatever reacts to the action finds
    // the camera's network.
    joinCamera() {
      const ssid = 'OSTREL-KIVO-7F3A19C2';
      Object.assign(phone.wifi, { current: ssid, ssidForRequests: ssid, saved: ['Home', ssid] });
      store.dispatch({ type: actionTypes.CONNECTED_TO_DEVICE });
    },
  };
}

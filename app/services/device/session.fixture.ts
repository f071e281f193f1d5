/*
 * Gives tests a Redux store with the app's own reducer, already logged in and with one
 * installation loaded and selected.
 */
import { legacy_createStore as createStore } from 'redux';
import { BaseAPI } from '@/app/services/api/BaseAPI';
import type { AppAction } from '@/app/state/actions';
import * as actionTypes from '@/app/state/actionTypes';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { rootReducer } from '@/app/state/rootReducer';
import { phone } from '@/platform/phone.web';

export const installationId = 'larkmoor-kivo';

/** A coach who works with a portable camera, over the cloud until the phone joins the camera. */
export function startSession() {
  const store = createStore(rootReducer);
  // Taken at the call, so under fake timers it follows the test's clock.
  const latestStatus = {
    installationId,
    createdAt: new Date().toISOString(),
    connectionFlow: ConnectionFlow.Cloud,
  };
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
  // The order counts: the user logs in first, and the installation is loaded before its id goes
  // into the stack.
  for (const action of actions) store.dispatch(action);
  BaseAPI.registerStore(store, () => ({ type: actionTypes.LOGOUT }));

  return {
    ...store,
    joinCamera() {
      // The network changes before the dispatch, so whatever reacts to the action already finds
      // the phone on the camera's Wi-Fi.
      phone.wifi.current = 'OSTREL-KIVO-7F3A19C2';
      store.dispatch({ type: actionTypes.CONNECTED_TO_DEVICE });
    },
  };
}

/*
 * Reducer with a single action, which puts a newly loaded status history in the place of the one
 * held.
 */
import type { AppAction } from '@/app/state/actions';
import { INSTALLATION_SET_STATUS_HISTORY } from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';
import type { DeviceStatus } from '@/app/state/records/DeviceStatus';

export type InstallationStatusHistoryState = {
  /** The latest statuses, newest first, by installation id; only of the installation loaded last. */
  installationStatusHistory: Record<string, DeviceStatus[]>;
};

const initialState: InstallationStatusHistoryState = { installationStatusHistory: {} };

export function installationStatusHistory(
  state = initialState,
  action: AppAction,
): InstallationStatusHistoryState {
  switch (action.type) {
    case INSTALLATION_SET_STATUS_HISTORY:
      // The payload is the whole map and isn't merged: with A held, a payload for B leaves only B.
      return changeFields(state, { installationStatusHistory: action.payload });
    default:
      return state;
  }
}

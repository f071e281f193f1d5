/*
 * Holds one version record, null until the first report arrives. Each report takes the place of
 * the one before, and this reducer has no case that clears it.
 */
import type { AppAction } from '@/app/state/actions';
import { DEVICE_VERSION_LATEST } from '@/app/state/actionTypes';
import { changeFields } from '@/app/state/changeFields';
import type { DetailedVersion } from '@/app/state/records/DetailedVersion';

export type DeviceVersionState = {
  /** The newest published camera software. */
  latest: DetailedVersion | null;
};

const initialState: DeviceVersionState = { latest: null };

export function deviceVersion(state = initialState, action: AppAction): DeviceVersionState {
  switch (action.type) {
    case DEVICE_VERSION_LATEST:
      return changeFields(state, { latest: action.payload.version });
    default:
      return state;
  }
}

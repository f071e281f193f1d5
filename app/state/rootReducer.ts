/*
 * Joins the slices into the single reducer of the app's state. Each action reaches every slice,
 * and each slice gets only its own part of the state. When no slice returns a new value, the
 * previous state object itself is returned, so a slice must hand back its old record if nothing
 * has changed.
 */
import { combineReducers } from 'redux';
import type { AppAction } from './actions';
import { appConnectivity } from './slices/appConnectivity';
import { appVersion } from './slices/appVersion';
import { auth } from './slices/auth';
import { calibration } from './slices/calibration';
import { cameraStatus } from './slices/cameraStatus';
import { deviceVersion } from './slices/deviceVersion';
import { editRecording } from './slices/editRecording';
import { error } from './slices/error';
import { harvo } from './slices/harvo';
import { heartbeat } from './slices/heartbeat';
import { installation } from './slices/installation';
import { installationStatusHistory } from './slices/installationStatusHistory';
import { liveStreaming } from './slices/liveStreaming';
import { navigationStatus } from './slices/navigationStatus';
import { networkTest } from './slices/networkTest';
import { newRecording } from './slices/newRecording';
import { notifications } from './slices/notifications';
import { preferences } from './slices/preferences';
import { restreams } from './slices/restreams';
import { search } from './slices/search';
import { system } from './slices/system';
import { teams } from './slices/teams';
import { termsAcceptance } from './slices/termsAcceptance';
import { userData } from './slices/userData';
import { walkthroughs } from './slices/walkthroughs';
import { webRtc } from './slices/webRtc';

/**
 * The names become the keys of the state, so renaming one breaks whatever reads the old key.
 * `combineReducers` throws if a slice returns undefined, which is why each needs an initial value.
 */
const combined = combineReducers({
  appConnectivity,
  appVersion,
  auth,
  harvo,
  calibration,
  cameraStatus,
  deviceVersion,
  editRecording,
  error,
  heartbeat,
  installation,
  installationStatusHistory,
  liveStreaming,
  navigationStatus,
  networkTest,
  newRecording,
  notifications,
  preferences,
  restreams,
  search,
  system,
  teams,
  termsAcceptance,
  userData,
  walkthroughs,
  webRtc,
});

/**
 * Derived from the slices, so adding one extends the type as well.
 */
type State = ReturnType<typeof combined>;

/**
 * Limits callers to the app's own actions. An undefined state builds the initial one.
 */
export function rootReducer(state: State | undefined, action: AppAction): State {
  return combined(state, action);
}

import type { Saga } from 'redux-saga';
import { cameraStatusPollingSagaWatcher } from './cameraStatusLoop';
import { heartbeatSagaWatcher } from './heartbeatLoop';
import { installationDataSagaWatcher } from './installationDataLoop';
import { installationPublishEventPollingSagaWatcher } from './publishEventsLoop';
import { statusHistoryPollingSagaWatcher } from './statusHistoryLoop';
import { veyraWifiConnectionSagaWatcher } from './wifiWatchdog';

/** The store starts them once, in this order. Each then waits for its own start action. */
export const backgroundLoops: readonly Saga<[]>[] = [
  veyraWifiConnectionSagaWatcher,
  installationDataSagaWatcher,
  heartbeatSagaWatcher,
  cameraStatusPollingSagaWatcher,
  installationPublishEventPollingSagaWatcher,
  statusHistoryPollingSagaWatcher,
];

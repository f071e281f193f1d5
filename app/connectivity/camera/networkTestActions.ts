/*
 * Loads the latest network test of the current camera into the store. Loading is marked first,
 * then the service is asked, and the result is stored only if the camera is still the same. A
 * separate action ends the loading, so that a test that still runs can be shown while it is asked
 * for again.
 */
import { getErrorMessage, logError } from '@/app/logging/logging';
import { ConnectionQualityService } from '@/app/services/device/connectionQuality/ConnectionQualityService';
import type { AppAction, AsyncAction } from '@/app/state/actions';
import {
  NETWORK_TESTS_LATEST_LOADED,
  NETWORK_TESTS_LATEST_LOADING,
  NETWORK_TESTS_RESET,
  NETWORK_TESTS_SET_LATEST,
} from '@/app/state/actionTypes';
import { type NetworkTest, NetworkTestStatus } from '@/app/state/records/NetworkTest';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { rememberCamera } from '@/app/state/stillWanted';

const connectionQualityService = new ConnectionQualityService();

export const resetNetworkTests = (): AppAction => ({ type: NETWORK_TESTS_RESET });

/**
 * Asks for the latest test of the current camera's network. It goes on loading, and wants to be asked for again, while
 * the test runs and after a failure.
 */
export function getLatestNetworkTest(): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    dispatch({ type: NETWORK_TESTS_LATEST_LOADING });
    const state = getState();
    const installationId = getCurrentInstallationId(state);
    if (!installationId) return;

    // Has to be taken before the request, as it is what the camera is compared with afterwards.
    const isSameCamera = rememberCamera(getState);
    let test: NetworkTest | null;
    try {
      test = await connectionQualityService.getLatestTestResult(state, installationId);
    } catch (error) {
      logError(getErrorMessage(error), 'getLatestNetworkTest');
      return;
    }
    // A late answer about another camera would otherwise replace the present one's test.
    if (!isSameCamera()) return;
    dispatch({ type: NETWORK_TESTS_SET_LATEST, payload: test });
    // No test at all also ends the loading, since there is nothing to wait for.
    if (!test || hasEnded(test)) dispatch({ type: NETWORK_TESTS_LATEST_LOADED });
  };
}

function hasEnded({ status }: NetworkTest): boolean {
  return status === NetworkTestStatus.Finished || status === NetworkTestStatus.Failed;
}

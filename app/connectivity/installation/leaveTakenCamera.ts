import { StackActions } from '@react-navigation/native';
import { leaveLastCameraWifi } from '@/app/connectivity/camera/joinCamera';
import { leaveCamera } from '@/app/connectivity/camera/leaveCamera';
import type { AsyncAction } from '@/app/state/actions';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { SettingsRoutes } from '@/app/state/navigation/routes';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { getInstallation } from '@/app/state/selectors/installations';
import { isAuthApiAvailableInJourney } from '@/app/state/selectors/journeys';
import { rememberCamera } from '@/app/state/stillWanted';
import { loadInstallation } from './installationDataActions';

/**
 * For when the user's cameras have been loaded. One that was taken from their school is no longer among them, and
 * its pages would stay empty: whatever is open of it, the user gets back to the list. A load that failed takes no
 * camera away.
 */
export function leaveTakenCamera(): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const installationId = getCurrentInstallationId(getState());
    const isSameCamera = rememberCamera(getState);
    // Who installs a fixed camera may have no right to see it.
    const isMissing = () =>
      !getInstallation(getState(), installationId) && isAuthApiAvailableInJourney(getState());
    if (!installationId || !isMissing()) return;

    // The list may be older than the camera.
    await dispatch(loadInstallation(installationId));
    if (!isSameCamera() || !isMissing()) return;
    closePages();
    await dispatch(leaveCamera(installationId));
    // A portable camera's network is called like the camera, which the app no longer knows.
    await leaveLastCameraWifi();
  };
}

function closePages() {
  const { navigatorRef } = NavigationService;
  const stack = navigatorRef.isReady() ? navigatorRef.getRootState() : undefined;
  if (!stack) return;
  // Support signs in as another user on a page that tells how it went. That one stays, above the list.
  const isSupport = stack.routes.at(-1)?.name === SettingsRoutes.SYS_ADMIN_SETTINGS;
  const pages = stack.routes.slice(1, isSupport ? -1 : undefined);
  const source = pages.at(-1)?.key;
  if (source) navigatorRef.dispatch({ ...StackActions.pop(pages.length), source, target: stack.key });
}

import { leaveCamera } from '@/app/connectivity/camera/leaveCamera';
import { setInstallationInStack } from '@/app/connectivity/installation/installationActions';
import { logError } from '@/app/logging/logging';
import type { AsyncAction } from '@/app/state/actions';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import {
  AppRoutes,
  InstallationRoutes,
  SlideFromRightModalRoutes,
  TabbedInstallationRoutes,
} from '@/app/state/navigation/routes';
import type { RootState } from '@/app/state/RootState';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import { isKivo } from '@/app/state/rules/installationKind';
import { getKey } from '@/app/state/rules/publishEvents';
import {
  getCurrentInstallationId,
  getInstallationIdFromState,
} from '@/app/state/selectors/currentInstallation';
import { getInstallation } from '@/app/state/selectors/installations';
import { getPublishEvent } from '@/app/state/selectors/publishEvents';
import { showEditRecording } from './recordingFormActions';
import { getPublishEventsForInstallation, loadOverlaps } from './recordingLoadActions';

/** Where push notifications about recordings and batteries lead. What goes wrong there is only logged. */

export function overlappingEventFromNotification(
  installationId: string,
  publishEventKey: string | undefined,
): AsyncAction<Promise<void>> {
  return followLink(
    installationId,
    'overlappingEventsErrorNotification',
    (installation, previousId) => async (dispatch, getState) => {
      await dispatch(getPublishEventsForInstallation(installationId));
      await dispatch(loadOverlaps([publishEventKey]));
      const publishEvent = findPublishEvent(getState(), publishEventKey);
      if (previousId !== installationId) resetToHome(installation);
      await dispatch(openEditScreen(installationId, publishEvent));
    },
  );
}

export function upcomingEventRestreamInvalidFromNotification(
  installationId: string,
  publishEventKey: string | undefined,
): AsyncAction<Promise<void>> {
  return followLink(
    installationId,
    'upcomingRestreamErrorNotification',
    (installation, previousId) => async (dispatch, getState) => {
      await dispatch(getPublishEventsForInstallation(installationId, publishEventKey));
      const publishEvent = findPublishEvent(getState(), publishEventKey);
      if (!previousId) NavigationService.navigate(homeOf(installation), { installationId });
      else if (previousId !== installationId) resetToHome(installation);
      await dispatch(openEditScreen(installationId, publishEvent));
    },
  );
}

export function internalBatteryFromNotification(installationId: string): AsyncAction<Promise<void>> {
  return openInstallation(installationId, 'internalBatteryErrorNotification');
}

export function lowBatteryFromNotification(installationId: string): AsyncAction<Promise<void>> {
  return openInstallation(installationId, 'lowBatteryErrorNotification');
}

function openInstallation(installationId: string, errorMethod: string): AsyncAction<Promise<void>> {
  return followLink(installationId, errorMethod, (installation, previousId) => async () => {
    if (previousId !== installationId) resetToHome(installation);
  });
}

/** Makes the installation the current one, then opens what the link is about. */
function followLink(
  installationId: string,
  errorMethod: string,
  open: (installation: InstallationRecord, previousId: string | null) => AsyncAction<Promise<void>>,
): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const installation = getInstallation(getState(), installationId);
    if (!installation) return;
    try {
      const previousId = getCurrentInstallationId(getState());
      if (previousId !== installationId) {
        await dispatch(leaveCamera());
        dispatch(setInstallationInStack(installationId));
      }
      await dispatch(open(installation, previousId));
    } catch (error) {
      logError(String(error), errorMethod);
    }
  };
}

function resetToHome(installation: InstallationRecord) {
  const { installationId } = installation;
  NavigationService.reset(1, [
    { routeName: AppRoutes.HOME },
    { routeName: homeOf(installation), params: { installationId } },
  ]);
}

function homeOf(installation: InstallationRecord) {
  return isKivo(installation) ? TabbedInstallationRoutes.HOME : InstallationRoutes.HOME;
}

function findPublishEvent(state: RootState, publishEventKey: string | undefined): PublishEvent {
  const publishEvent = getPublishEvent(state, publishEventKey);
  if (!publishEvent) throw new Error('Could not find publish event data');
  return publishEvent;
}

function openEditScreen(installationId: string, publishEvent: PublishEvent): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    // The form needs an open installation. This one may still be in its set-up, or the home list, which showed
    // up while the recording was loading, has closed it.
    if (getInstallationIdFromState(getState()) !== installationId) {
      dispatch(setInstallationInStack(installationId));
    }
    const filled = dispatch(showEditRecording(publishEvent));
    NavigationService.navigate(SlideFromRightModalRoutes.EDIT_RECORDING, {
      installationId,
      publishEventKey: getKey(publishEvent),
    });
    await filled;
  };
}

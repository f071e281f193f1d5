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
import { rememberCamera } from '@/app/state/stillWanted';
import { showEditRecording } from './editRecordingActions';
import { getPublishEventsForInstallation } from './recordingLoadActions';

/** Where push notifications about recordings and batteries lead. What goes wrong there is only logged. */

type Link = {
  installationId: string;
  errorMethod: string;
  /** Brings the recording that the link is about, if it is about one. */
  loadRecording?: AsyncAction<Promise<PublishEvent>>;
  /** Never called while the installation is the current one. */
  openHome?: (installation: InstallationRecord, previousId: string | null) => void;
};

export function overlappingEventFromNotification(
  installationId: string,
  publishEventKey: string | undefined,
): AsyncAction<Promise<void>> {
  return followLink({
    installationId,
    errorMethod: 'overlappingEventsErrorNotification',
    async loadRecording(dispatch, getState) {
      await dispatch(getPublishEventsForInstallation(installationId));
      return findPublishEvent(getState(), publishEventKey);
    },
  });
}

export function upcomingEventRestreamInvalidFromNotification(
  installationId: string,
  publishEventKey: string | undefined,
): AsyncAction<Promise<void>> {
  return followLink({
    installationId,
    errorMethod: 'upcomingRestreamErrorNotification',
    async loadRecording(dispatch, getState) {
      await dispatch(getPublishEventsForInstallation(installationId, publishEventKey));
      return findPublishEvent(getState(), publishEventKey);
    },
    openHome(installation, previousId) {
      if (previousId) resetToHome(installation);
      else NavigationService.navigate(homeOf(installation), { installationId });
    },
  });
}

export function internalBatteryFromNotification(installationId: string): AsyncAction<Promise<void>> {
  return followLink({ installationId, errorMethod: 'internalBatteryErrorNotification' });
}

export function lowBatteryFromNotification(installationId: string): AsyncAction<Promise<void>> {
  return followLink({ installationId, errorMethod: 'lowBatteryErrorNotification' });
}

/**
 * Who is at another camera goes on there until all is loaded. Who has turned to yet another one by then, or has logged
 * out, stays there. Without the recording, the camera's home opens alone and loads by itself.
 */
function followLink({
  installationId,
  errorMethod,
  loadRecording,
  openHome = resetToHome,
}: Link): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const installation = getInstallation(getState(), installationId);
    if (!installation) return;
    const previousId = getCurrentInstallationId(getState());
    const logFailure = (error: unknown) => logError(String(error), errorMethod);
    /** In one go, so that no page of one camera is ever open while another one is current. */
    const open = () => {
      dispatch(setInstallationInStack(installationId));
      openHome(installation, previousId);
    };
    try {
      // On the list of cameras nobody is taken from one, and the camera's home shows that it loads.
      if (!previousId) open();
      const isWanted = rememberCamera(getState);
      const recording = loadRecording && (await dispatch(loadRecording).catch(logFailure));
      const isOpen = !previousId || previousId === installationId;
      if (!isOpen && isWanted()) await dispatch(leaveCamera());
      if (!isWanted()) return;
      if (!isOpen) open();
      if (recording) await dispatch(openEditScreen(installationId, recording));
    } catch (error) {
      logFailure(error);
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
    // The form needs an open installation, and this one may still be in its set-up.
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

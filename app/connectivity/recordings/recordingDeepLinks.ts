import { leaveCamera } from '@/app/connectivity/camera/leaveCamera';
import { setInstallationInStack } from '@/app/connectivity/installation/installationActions';
import { taskWithRetries } from '@/app/connectivity/taskWithRetries';
import { loadUserData } from '@/app/connectivity/user/userDataActions';
import { logError } from '@/app/logging/logging';
import type { AsyncAction, GetState } from '@/app/state/actions';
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
import { askToDiscardChanges } from './askToDiscardChanges';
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

/** Of two that were tapped, the later one counts. */
let latestLink = 0;

/**
 * Who is at another camera goes on there until all is loaded. Who has turned to yet another one by then, has begun to
 * fill a form, or has logged out, stays there. Without the recording, the camera's home opens alone and loads by itself.
 */
function followLink({
  installationId,
  errorMethod,
  loadRecording,
  openHome = resetToHome,
}: Link): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    if (!installationId) return;
    latestLink += 1;
    const link = latestLink;
    const installation =
      getInstallation(getState(), installationId) ?? (await dispatch(loadMissingCamera(installationId)));
    if (!installation || link !== latestLink) return;
    const previousId = getCurrentInstallationId(getState());
    const logFailure = (error: unknown) => logError(String(error), errorMethod);
    /** In one go, so that no page of one camera is ever open while another one is current. */
    const open = () => {
      dispatch(setInstallationInStack(installationId));
      openHome(installation, previousId);
    };
    try {
      // Before the camera is the current one, so that the cloud is asked: the camera itself may be out of reach.
      const loading = loadRecording && dispatch(loadRecording).catch(logFailure);
      // On the list of cameras nobody is taken from one, and the camera's home shows that it loads.
      if (!previousId) open();
      const isSameCamera = rememberCamera(getState);
      const isFilling = rememberForms(getState);
      const isWanted = () => link === latestLink && isSameCamera() && !isFilling();
      const recording = await loading;
      const isOpen = !previousId || previousId === installationId;
      const isFormReplaced = isWanted() && (!isOpen || recording);
      if (isFormReplaced && !(await askToDiscardChanges())) return;
      if (!isOpen && isWanted()) await dispatch(leaveCamera());
      if (!isWanted()) return;
      if (!isOpen) open();
      if (recording) await dispatch(openEditScreen(installationId, recording));
    } catch (error) {
      logFailure(error);
    }
  };
}

/** The list of cameras may have failed to load when the app was started, or be older than this one. */
function loadMissingCamera(installationId: string): AsyncAction<Promise<InstallationRecord | null>> {
  return async (dispatch, getState) => {
    const find = () => getInstallation(getState(), installationId);
    const isSameCamera = rememberCamera(getState);
    await taskWithRetries({
      async task() {
        if (!isSameCamera()) return;
        await dispatch(loadUserData());
        if (!find() && getState().userData.missing.includes('installations'))
          throw new Error('The cameras could not be loaded.');
      },
      onFailure: error => logError(String(error), 'loadMissingCamera'),
    });
    return isSameCamera() ? find() : null;
  };
}

/** Whether a recording's form is open that wasn't yet when this was called. */
function rememberForms(getState: GetState): () => boolean {
  const before = getState();
  return () => {
    const { newRecording, editRecording } = getState();
    const isNew = newRecording.formNumber !== before.newRecording.formNumber;
    const isOther = editRecording.formNumber !== before.editRecording.formNumber;
    return (
      (isNew && newRecording.installationId !== null) || (isOther && editRecording.publishEventKey !== null)
    );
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

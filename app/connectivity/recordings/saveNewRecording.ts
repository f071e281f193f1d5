/*
 * Turns the new-recording form into a publish event in the cloud and tells the user how it went.
 * `saveNewRecording` reads the state once and builds the whole request from that snapshot, so
 * edits made while the cloud is busy don't mix into it. After the wait it goes by fresh state:
 * whether the login, the form and the current installation are still the same decides on the
 * toast, the store update and the closing of the form. `requireOpponent` can refuse before the
 * save begins, and an exception from `createPublishEvent` leads to the single failure path.
 */
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { Func } from '@/app/logging/Func';
import { getErrorMessage, logError, logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { PublishEventService } from '@/app/services/device/publishEvent/PublishEventService';
import { StreamsUtil } from '@/app/services/device/publishEvent/StreamsUtil';
import type { AsyncAction } from '@/app/state/actions';
import {
  NEW_RECORDING_SAVE,
  NEW_RECORDING_SAVE_FAILURE,
  NEW_RECORDING_SAVE_SUCCESS,
  NEW_RECORDING_SHOW_OPPONENT_REQUIRED,
} from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { LivestreamAccount } from '@/app/state/records/LivestreamAccount';
import { type PublishEvent, PublishEventType } from '@/app/state/records/PublishEvent';
import type { RecordingStream } from '@/app/state/records/RecordingStream';
import type { Restream } from '@/app/state/records/Restream';
import { isKivo } from '@/app/state/rules/installationKind';
import { getRecordingTimes } from '@/app/state/rules/recordingTimes';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { getInstallation } from '@/app/state/selectors/installations';
import { getLivestreamAccountForAuthenticationId } from '@/app/state/selectors/livestreamAccounts';
import { getIsLivestreamingAvailable, getIsLivestreamingRefused } from '@/app/state/selectors/livestreaming';
import { getLogBuilder } from '@/app/state/selectors/recordingForms';
import { getIsLoggedIn } from '@/app/state/selectors/session';
import { getTeam } from '@/app/state/selectors/teams';
import { rememberLogin, rememberNewRecording } from '@/app/state/stillWanted';
import { outdateRecordingLoads } from './recordingLoadActions';
import {
  showFailure,
  showMissingOpponent,
  showSuccess,
  showSuccessElsewhere,
  showUnsaved,
} from './recordingToasts';
import { refuseWithoutSeason } from './scheduleEntryActions';

const publishEventService = new PublishEventService();
const { t } = OstrelI18n;

export function saveNewRecording(onDone: () => void): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    const { installationId, saving, selectedLivestreamAccountId, selectedTeamId } = state.newRecording;
    // `saving` keeps a second tap from creating the recording twice. These cases end silently,
    // without a toast and without `onDone`.
    if (!installationId || !selectedTeamId || !getIsLoggedIn(state) || saving) return;
    const installation = getInstallation(state, installationId);
    // Both checks precede `NEW_RECORDING_SAVE`, so a refused form has no save to take back.
    if (!dispatch(requireOpponent()) || !installation) return;

    // Both must be taken before the first `await`: afterwards they tell whether the login and the
    // form are still those that the save began with.
    const isSameLogin = rememberLogin(getState);
    const isFormOpen = rememberNewRecording(getState);
    // Null also when an account was chosen but can't be used or found. The id from the form tells
    // these cases apart from no choice at all when the toast is picked below.
    const account = canLivestream(state)
      ? getLivestreamAccountForAuthenticationId(state, selectedLivestreamAccountId)
      : null;
    dispatch({ type: NEW_RECORDING_SAVE });
    let newPublishEvent: PublishEvent;
    try {
      newPublishEvent = await createPublishEvent(state, installation, account);
    } catch (error) {
      logError(getErrorMessage(error), 'saveNewRecording');
      if (isFormOpen()) dispatch({ type: NEW_RECORDING_SAVE_FAILURE });
      // Who has left the form believes that the game will be recorded.
      else if (isSameLogin()) showUnsaved();
      return;
    }
    // The recording exists in the cloud by now, but a different login must neither see a toast
    // about it nor get it into its store.
    if (!isSameLogin()) return;

    outdateRecordingLoads();
    // Asks the state anew, as the user may have gone to another camera during the request.
    if (installationId !== getCurrentInstallationId(getState())) {
      const text = t('recordingCrud.eventAdded', { installationName: installation.name ?? '' });
      dispatch(showSuccessElsewhere(text, installation, newPublishEvent));
    } else if (selectedLivestreamAccountId && !account) {
      showFailure(t('recordingCrud.newRecordingNotLivestreamed'));
    } else {
      showSuccess(t('recordingCrud.newRecordingCreated'));
    }
    // Also dispatched when the form has been left, since the new event belongs in the store either
    // way. Only `onDone` depends on the form.
    dispatch({ type: NEW_RECORDING_SAVE_SUCCESS, payload: { newPublishEvent, installationId } });
    if (isFormOpen()) onDone();
    logEvent(Func.Added, Op.NewRecording, getLogBuilder(state).format());
  };
}

/**
 * Only a portable camera records a game without an opponent, or without a season to schedule it in. Tells the user what
 * is missing, and gives false.
 */
export function requireOpponent(): AsyncAction<boolean> {
  return (dispatch, getState) => {
    const state = getState();
    const { installationId, publishEventType, selectedOpponent, selectedTeamId } = state.newRecording;
    const isGame = publishEventType === PublishEventType.Game;
    if (!isGame || isKivo(getInstallation(state, installationId))) return true;
    const team = getTeam(state, selectedTeamId);
    // A team that isn't found passes here and makes `createPublishEvent` throw later. A game
    // lacking both season and opponent is refused for the season alone.
    if (team && !team.currentSeason) {
      dispatch(refuseWithoutSeason());
      return false;
    }
    if (selectedOpponent) return true;
    dispatch({ type: NEW_RECORDING_SHOW_OPPONENT_REQUIRED });
    // The form may be scrolled far from the row that tells it.
    showMissingOpponent();
    return false;
  };
}

/**
 * The livestream may have been chosen before the phone joined the camera's own Wi-Fi, or for a game when the form is
 * about a practice by now.
 */
function canLivestream(state: RootState): boolean {
  return (
    getIsLivestreamingAvailable(state) &&
    !getIsLivestreamingRefused(state, state.newRecording.publishEventType)
  );
}

async function createPublishEvent(
  state: RootState,
  installation: InstallationRecord,
  account: LivestreamAccount | null,
): Promise<PublishEvent> {
  const form = state.newRecording;
  const team = getTeam(state, form.selectedTeamId);
  if (!team) throw new Error('No team selected, cannot create recording!');
  const created = await publishEventService.createPublishEvent(state, {
    ...getRecordingTimes(form.startDateTime, form.lengthInMinutes),
    installationId: installation.installationId,
    publishEventType: form.publishEventType,
    publishEventName: form.publishEventName,
    streams: StreamsUtil.getSelectedStreams(form.recordingStreams),
    installationCameras: null,
    restreams: getRestreamsForSaveNewRecording(account, form.recordingStreams),
    opponent: form.selectedOpponent,
    team,
    livestreamAccount: account,
    isRtmpWanted: isKivo(installation),
  });
  // An empty answer becomes an exception, so that the caller handles it like a failed request.
  if (!created) throw new Error('Save new recording request failed');
  return { ...created, team };
}

/**
 * With two angles of which one has `shouldRestream`, the result is one restream with that angle's
 * `streamType` and `cameraId`. With angles but none marked it is empty, unlike the case of no
 * angles at all, which gives the bare destination.
 */
function getRestreamsForSaveNewRecording(
  account: LivestreamAccount | null,
  recordingStreams: readonly RecordingStream[],
): Restream[] {
  if (!account) return [];
  const destination = { platform: account.platform, authenticationId: account.id };
  // Without a choice of streams, the cloud chooses.
  if (recordingStreams.length === 0) return [destination];
  return recordingStreams
    .filter(({ shouldRestream }) => shouldRestream)
    .map(({ streamType, cameraId }) => ({ ...destination, streamType, cameraId }));
}

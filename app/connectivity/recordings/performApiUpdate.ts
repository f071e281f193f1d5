import { PublishEventService } from '@/app/services/device/publishEvent/PublishEventService';
import type { PublishEventChange } from '@/app/services/device/publishEvent/PublishEventStrategy';
import { StreamsUtil } from '@/app/services/device/publishEvent/StreamsUtil';
import type { RootState } from '@/app/state/RootState';
import type { LiveStreamPlatforms } from '@/app/state/records/LivestreamAccount';
import { type PublishEvent, PublishEventType } from '@/app/state/records/PublishEvent';
import { RestreamStatus } from '@/app/state/records/Restream';
import type { Team } from '@/app/state/records/Team';
import { getStartDate, hasStarted, isRecording } from '@/app/state/rules/publishEvents';
import { getRecordingTimes } from '@/app/state/rules/recordingTimes';
import { activeRestreamsForEvent } from '@/app/state/rules/restreams';
import { getInstallationIdFromState } from '@/app/state/selectors/currentInstallation';
import { getInstallation } from '@/app/state/selectors/installations';
import {
  getLivestreamAccountForAuthenticationId,
  getLivestreamAccounts,
} from '@/app/state/selectors/livestreamAccounts';
import { getIsLivestreamingAllowed } from '@/app/state/selectors/livestreaming';
import { getTeam } from '@/app/state/selectors/teams';
import type { EditRecordingState } from '@/app/state/slices/editRecording';
import { findLivestreamed, type RestreamChange, shouldUpdateRestreamDataForEvent } from './restreamChange';

const publishEventService = new PublishEventService();

/** Stores what has been changed. */
type Keep = (changed: PublishEvent) => void;

type Update = {
  state: RootState;
  recording: PublishEvent;
  form: EditRecordingState;
  team: Team | null;
  installationId: string;
  /** Null for no livestream. */
  accountId: string | null;
  /** ISO 8601, like the stop. */
  startTime: string;
  stopTime: string;
  isUnderWay: boolean;
};

/**
 * Makes a recording as the edit form has it, and gives it back. Fails when any part of that fails; `keep` has heard
 * of the rest by then.
 */
export async function performApiUpdate(
  state: RootState,
  recording: PublishEvent,
  keep: Keep,
): Promise<PublishEvent> {
  const form = state.editRecording;
  const { installationId, recordingStreams, startDateTime, lengthInMinutes } = form;
  if (!installationId || !getInstallation(state, installationId)) {
    throw new Error('unable to determine installation');
  }
  const team = getTeam(state, form.selectedTeamId);
  const destination = findDestination(state, recording, team);
  const accountId = destination?.authenticationId ?? null;
  const update: Update = {
    state,
    recording,
    form,
    team,
    installationId,
    accountId,
    ...getRecordingTimes(startDateTime, lengthInMinutes, hasStarted(getStartDate(recording))),
    // It may have begun while the form was open.
    isUnderWay: form.isRecording || isRecording(recording),
  };
  const change = shouldUpdateRestreamDataForEvent(
    recording.restreams ?? [],
    destination?.platform ?? null,
    accountId,
    recordingStreams,
  );
  if (change && update.isUnderWay) return changeRunningLivestream(update, change, keep);

  // Only the cloud livestreams, and it knows nothing of offline events.
  const reply = await sendUpdate(update, change ? { offlineEventId: null, restreams: change.restreams } : {});
  const updated = change ? { ...reply, restreams: change.restreams } : reply;
  keep(updated);
  return updated;
}

/**
 * Where the form wants the livestream to go. An account is gone when its school's accounts are loaded without it.
 * While they aren't, as with a weak signal at the field, a livestream stays where it is. It also stays while the
 * camera's connection allows none, but no other one begins then.
 */
function findDestination(
  state: RootState,
  recording: PublishEvent,
  team: Team | null,
): { authenticationId: string; platform: LiveStreamPlatforms } | null {
  const { selectedLivestreamAccountId: accountId, publishEventType } = state.editRecording;
  if (!accountId) return null;
  const current = activeRestreamsForEvent(recording).find(
    ({ authenticationId }) => authenticationId === accountId,
  );
  if (!current && !getIsLivestreamingAllowed(state, publishEventType)) return null;
  const account = getLivestreamAccountForAuthenticationId(state, accountId);
  if (account) return { authenticationId: accountId, platform: account.platform };
  const isGone = getLivestreamAccounts(state).some(({ schoolId }) => schoolId === team?.school?.schoolId);
  if (isGone) return null;
  if (!current) throw new Error('unable to determine the livestream account');
  return current;
}

/** Only while a recording runs does a livestream stop and start by requests of its own. */
async function changeRunningLivestream(
  update: Update,
  change: RestreamChange,
  keep: Keep,
): Promise<PublishEvent> {
  const { state, recording, form, stopTime } = update;
  const { publishEventId, restreams } = recording;
  if (!publishEventId) throw requestError(update);
  let current = recording;

  const isRenamed = form.publishEventName !== (recording.publishEventName ?? '');
  if (isRenamed || Date.parse(stopTime) !== Date.parse(recording.stopTime)) {
    const reply = await sendUpdate(update, { offlineEventId: null, startTime: undefined });
    current = { ...reply, restreams };
    keep(current);
  }

  const former = restreams?.[change.formerIndex];
  const wanted = change.restreams[change.startIndex];
  // One that never began has no id to stop it with, and can only be replaced.
  if (former && (former.harvoRestreamId || !wanted)) {
    const isStopped =
      former.harvoRestreamId &&
      (await publishEventService.stopRestream(state, publishEventId, former.harvoRestreamId));
    if (!isStopped) throw requestError(update);
    const stopped = { ...former, lastKnownStatus: RestreamStatus.Stopped };
    current = { ...current, restreams: restreams.map(other => (other === former ? stopped : other)) };
    keep(current);
  }

  current = { ...current, restreams: change.restreams };
  if (wanted) {
    const reply = await publishEventService.startRestream(state, publishEventId, wanted);
    if (!reply) throw requestError(update);
    const { harvoRestreamId = null } = reply;
    const started = { ...wanted, harvoRestreamId, lastKnownStatus: RestreamStatus.Uninitialized };
    current.restreams = change.restreams.map(other => (other === wanted ? started : other));
  }
  keep(current);
  return current;
}

/** The details are for a recording that belongs to no game. */
async function sendUpdate(update: Update, details: Partial<PublishEventChange>): Promise<PublishEvent> {
  const { state, recording, form, team, startTime, stopTime, isUnderWay } = update;
  const { publishEventId, offlineEventId, gameId } = recording;
  const { publishEventName, publishEventType, recordingStreams, selectedOpponent } = form;
  // Another camera has lenses of its own.
  const isMoved = update.installationId !== getInstallationIdFromState(state);
  const restreams = recording.restreams?.filter(({ cameraId }) => !(isMoved && cameraId)) ?? [];
  const isBecomingGame = publishEventType !== PublishEventType.Practice && selectedOpponent !== null;

  let reply: PublishEvent | null;
  if (gameId) {
    reply = await publishEventService.updateScheduleEntry(state, {
      ...toGame(update),
      scheduleEntryId: gameId,
      publishEventId,
      // An empty list would say that there are no angles; they just haven't arrived.
      recordingStreams: recordingStreams.length > 0 ? recordingStreams : null,
      livestreamed: findLivestreamed(restreams, recordingStreams),
    });
  } else if (isBecomingGame && !isUnderWay) {
    reply = await replaceWithGame(update);
  } else {
    reply = await publishEventService.updatePublishEvent(state, {
      publishEventId,
      offlineEventId,
      startTime,
      stopTime,
      publishEventName,
      ...details,
    });
  }
  if (!reply) throw requestError(update);
  return { ...reply, team: reply.team ?? team };
}

/** No recording can join the schedule later on: the new game makes one of its own. */
async function replaceWithGame(update: Update): Promise<PublishEvent | null> {
  const { state, recording, form, accountId } = update;
  const created = await publishEventService.upsertScheduleEntry(state, {
    ...toGame(update),
    scheduleEntryId: null,
    publishEventId: null,
    recordingStreams: StreamsUtil.getSelectedStreams(form.recordingStreams),
    livestreamed: accountId ? findLivestreamed(recording.restreams ?? [], form.recordingStreams) : null,
  });
  if (created && recording.publishEventId) {
    await publishEventService.deletePublishEvent(state, recording.publishEventId);
  }
  return created;
}

function toGame({ recording, form, team, installationId, accountId, startTime, stopTime }: Update) {
  if (!team?.currentSeason) throw new Error('unable to determine current season id');
  const { publishEventName, selectedOpponent } = form;
  return {
    teamId: recording.teamId,
    seasonId: team.currentSeason.seasonId,
    installationId,
    livestreamAccountId: accountId,
    publishEventName,
    startTime,
    stopTime,
    opponentName: selectedOpponent?.teamSchoolName || selectedOpponent?.teamName || null,
    opponentTeamId: selectedOpponent?.teamId || null,
    former: recording.game,
  };
}

function requestError({ isUnderWay }: Update): Error {
  return new Error(
    `RecordingActions.performApiUpdate request to update recording (isRecording=${isUnderWay}) failed`,
  );
}

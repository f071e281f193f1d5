import { PublishEventService } from '@/app/services/device/publishEvent/PublishEventService';
import type { PublishEventChange } from '@/app/services/device/publishEvent/PublishEventStrategy';
import { StreamsUtil } from '@/app/services/device/publishEvent/StreamsUtil';
import type { RootState } from '@/app/state/RootState';
import type { LiveStreamPlatforms } from '@/app/state/records/LivestreamAccount';
import { type PublishEvent, PublishEventType } from '@/app/state/records/PublishEvent';
import { RestreamStatus } from '@/app/state/records/Restream';
import type { Team } from '@/app/state/records/Team';
import { isAccountUnlinked } from '@/app/state/rules/livestreamAccounts';
import {
  getIsGame,
  getStartDate,
  getStopDate,
  hasStarted,
  isFutureEvent,
  isPastEvent,
  isRecording,
} from '@/app/state/rules/publishEvents';
import { getRecordingTimes } from '@/app/state/rules/recordingTimes';
import { activeRestreamsForEvent } from '@/app/state/rules/restreams';
import { getInstallation } from '@/app/state/selectors/installations';
import {
  getLivestreamAccountForAuthenticationId,
  getLivestreamAccounts,
} from '@/app/state/selectors/livestreamAccounts';
import { getIsLivestreamingRefused } from '@/app/state/selectors/livestreaming';
import { getTeam } from '@/app/state/selectors/teams';
import { type EditRecordingState, readPublishEvent } from '@/app/state/slices/editRecording';
import type { RecordingNow } from './findRecordingNow';
import { findLivestreamed, type RestreamChange, shouldUpdateRestreamDataForEvent } from './restreamChange';

const publishEventService = new PublishEventService();

/** Stores what has been changed. */
type Keep = (changed: PublishEvent) => void;

type Update = RecordingNow & {
  state: RootState;
  form: EditRecordingState;
  team: Team | null;
  /** The camera that is to make the recording. */
  targetId: string;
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
  form: EditRecordingState,
  now: RecordingNow,
  keep: Keep,
): Promise<PublishEvent> {
  const { recording } = now;
  const { installationId: targetId, recordingStreams } = form;
  if (!targetId || !getInstallation(state, targetId)) throw new Error('unable to determine installation');
  if (targetId !== now.installationId && !getIsGame(recording)) throw new Error('only a game can be moved');
  const team = getTeam(state, form.selectedTeamId);
  const destination = findDestination(state, recording, form, team);
  const accountId = destination?.authenticationId ?? null;
  const update: Update = {
    ...now,
    state,
    form,
    team,
    targetId,
    accountId,
    ...getTimes(form, recording),
    // It may have begun while the form was open.
    isUnderWay: form.isRecording || isRecording(recording),
  };
  // There is nothing left to livestream.
  const change = isPastEvent(recording)
    ? null
    : shouldUpdateRestreamDataForEvent(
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

/** What has begun keeps its start. */
function getTimes({ startDateTime, lengthInMinutes }: EditRecordingState, recording: PublishEvent) {
  const start = getStartDate(recording);
  const isUnderWay = hasStarted(start);
  const isMoved = !isUnderWay && startDateTime.getTime() !== start.getTime();
  // The form knows whole minutes only, and a length that it leaves alone keeps its seconds.
  if (!isMoved && lengthInMinutes === readPublishEvent(recording).lengthInMinutes) {
    return { startTime: start.toISOString(), stopTime: getStopDate(recording).toISOString() };
  }
  return getRecordingTimes(isUnderWay ? start : startDateTime, lengthInMinutes, isUnderWay);
}

/**
 * Where the form wants the livestream to go. While the school's accounts aren't loaded, as with a weak signal at the
 * field, a livestream stays where it is. It also stays while it is refused for the recording's type, but no other one
 * begins then.
 */
function findDestination(
  state: RootState,
  recording: PublishEvent,
  form: EditRecordingState,
  team: Team | null,
): { authenticationId: string; platform: LiveStreamPlatforms } | null {
  const { selectedLivestreamAccountId: accountId, publishEventType } = form;
  if (!accountId) return null;
  const current = activeRestreamsForEvent(recording).find(
    ({ authenticationId }) => authenticationId === accountId,
  );
  // Others have begun it since the form was opened, maybe to an account that was linked after the others were loaded.
  if (current && accountId !== state.editRecording.selectedLivestreamAccountId) return current;
  if (!current && getIsLivestreamingRefused(state, publishEventType)) return null;
  const account = getLivestreamAccountForAuthenticationId(state, accountId);
  if (account) return { authenticationId: accountId, platform: account.platform };
  if (isAccountUnlinked(accountId, getLivestreamAccounts(state), team?.school?.schoolId)) return null;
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

  for (const former of change.former) {
    // One that never began has no id to stop it with, and can only be replaced.
    if (!former.harvoRestreamId && change.wanted) continue;
    const isStopped =
      former.harvoRestreamId &&
      (await publishEventService.stopRestream(state, publishEventId, former.harvoRestreamId));
    if (!isStopped) throw requestError(update);
    const stopped = { ...former, lastKnownStatus: RestreamStatus.Stopped };
    current = {
      ...current,
      restreams: current.restreams?.map(other => (other === former ? stopped : other)),
    };
    keep(current);
  }

  const { wanted } = change;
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
  // Another camera has angles of its own. While they aren't loaded, the cloud chooses.
  const isMoved = update.targetId !== update.installationId;
  const restreams = isMoved ? [] : (recording.restreams ?? []);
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

/**
 * No recording can join the schedule later on: the new game makes one of its own. An attempt that failed half-way, or
 * whose answer was lost, has made the game already, and is continued.
 */
async function replaceWithGame(update: Update): Promise<PublishEvent | null> {
  const { state, recording, recordings, form, accountId } = update;
  if (form.error && !recordings) throw new Error('unable to determine what the last attempt has done');
  const game = toGame(update);
  const made = recordings?.find(other => isSameGame(other, game));
  const created = await publishEventService.upsertScheduleEntry(state, {
    ...game,
    former: made?.game,
    scheduleEntryId: made?.gameId,
    publishEventId: made?.publishEventId,
    recordingStreams: StreamsUtil.getSelectedStreams(form.recordingStreams),
    livestreamed: accountId ? findLivestreamed(recording.restreams ?? [], form.recordingStreams) : null,
  });
  const formerId = recording.publishEventId;
  if (!created || !formerId) return created;
  const deleteFormer = () => publishEventService.deletePublishEvent(state, formerId);
  // The game would be recorded twice, and livestreamed twice.
  if (!(await deleteFormer()) && !(await deleteFormer())) throw requestError(update);
  return created;
}

/** A team can't play the same opponent twice at a time. What has begun is never touched. */
function isSameGame(other: PublishEvent, game: ReturnType<typeof toGame>): boolean {
  const { opponentName, opponentTeamId } = other.game ?? {};
  const isSameOpponent = game.opponentTeamId
    ? opponentTeamId === game.opponentTeamId
    : opponentName === game.opponentName;
  return (
    getIsGame(other) &&
    other.teamId === game.teamId &&
    isSameOpponent &&
    isFutureEvent(other) &&
    getStartDate(other) < new Date(game.stopTime) &&
    new Date(game.startTime) < getStopDate(other)
  );
}

function toGame({ recording, form, team, targetId, accountId, startTime, stopTime }: Update) {
  // A game stays in its season, also when the team has begun the next one.
  const seasonId = recording.game?.seasonId ?? team?.currentSeason?.seasonId;
  if (!seasonId) throw new Error('unable to determine current season id');
  const { publishEventName, selectedOpponent } = form;
  return {
    teamId: recording.teamId,
    seasonId,
    installationId: targetId,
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

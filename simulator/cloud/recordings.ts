import type { OverlappingPublishEvent } from '@/app/state/records/OverlappingPublishEvent';
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import { Refusal } from '@/simulator/refusal';
import type { Sent } from '@/simulator/sent';
import type { Call } from '@/simulator/server';
import type { Recording } from '@/simulator/world/model';
import { world } from '@/simulator/world/world';
import { manages, signedIn } from './rules';

const streamStatus = { uploading: 1, uploaded: 2, scheduledOnDevice: 128 };
const restreamStatus = { initialized: 2, started: 3, stopped: 4 };
const destinationState = { initialized: 2, started: 4, stopped: 6 };

/** A user who may change the recording that the address names. */
export function recordingManager(call: Call) {
  return managed(call, ({ publishEventId }) => publishEventId === call.params.publishEventId);
}

/** The same for a recording that belongs to a game of a team's schedule. */
export function scheduleManager(call: Call) {
  return managed(call, ({ game }) => game?.scheduleEntryId === call.params.scheduleEntryId);
}

function managed(call: Call, isAskedFor: (recording: Recording) => boolean) {
  const { user } = signedIn(call);
  const recording = world.recordings.find(isAskedFor);
  const installation = world.installations.find(
    ({ installationId }) => installationId === recording?.installationId,
  );
  if (!recording || !installation) throw new Refusal(404, 'No such recording');
  if (!manages(user, installation)) throw new Refusal(403, 'Not one of your recordings');
  return { user, recording };
}

/** A recording as the cloud sends it. What became of it is told by its streams, not by a status of its own. */
export function publishEvent(recording: Recording): Sent<PublishEvent> {
  const { publishEventId, teamId, publishEventType, publishEventName, game } = recording;
  const team = world.teams.find(candidate => candidate.teamId === teamId);
  return {
    publishEventId,
    teamId,
    team,
    publishEventType,
    publishEventName,
    startTime: new Date(recording.startsAt).toISOString(),
    stopTime: new Date(recording.stopsAt).toISOString(),
    gameId: game?.scheduleEntryId ?? null,
    game: game && { ...game, gameId: game.scheduleEntryId, isHome: true, team },
    streams: recording.streams.map(stream => ({ ...stream, status: streamStatusOf(recording) })),
    restreams: recording.restreams,
  };
}

/** Other teams' recordings on the same camera at the same time. */
export function overlapping({
  publishEventId,
  installationId,
  teamId,
  startsAt,
  stopsAt,
}: Pick<Recording, 'installationId' | 'teamId' | 'startsAt' | 'stopsAt'> & {
  publishEventId?: string | null;
}): OverlappingPublishEvent[] {
  return world.recordings.flatMap(other => {
    const isOverlapping =
      other.installationId === installationId &&
      other.teamId !== teamId &&
      other.publishEventId !== publishEventId &&
      other.startsAt < stopsAt &&
      startsAt < other.stopsAt;
    if (!isOverlapping || !other.publishEventId) return [];
    return {
      id: other.publishEventId,
      team: world.teams.find(team => team.teamId === other.teamId),
      userEnteredStartTime: new Date(other.startsAt).toISOString(),
      userEnteredStopTime: new Date(other.stopsAt).toISOString(),
    };
  });
}

/** Begins at once when the recording is under way. */
export function addRestream(recording: Recording, fields: Record<string, unknown>) {
  const account = world.livestreamAccounts.find(({ id }) => id === fields.authenticationId);
  if (!account) throw new Refusal(400, 'No such livestream account');
  const now = Date.now();
  const isUnderWay = recording.startsAt < now && now < recording.stopsAt;
  const state = isUnderWay ? 'started' : 'initialized';
  const restreamId = crypto.randomUUID();
  const restream = {
    restreamId,
    harvoRestreamId: crypto.randomUUID(),
    authenticationId: account.id,
    platform: account.platform,
    lastKnownStatus: restreamStatus[state],
    cameraId: typeof fields.cameraId === 'string' ? fields.cameraId : null,
    streamType: typeof fields.streamType === 'number' ? fields.streamType : null,
  };
  recording.restreams.push(restream);
  world.restreams.push({
    id: restreamId,
    destinationState: destinationState[state],
    destinationWatchUrl: `https://video.example/watch/${restreamId}`,
  });
  return restream;
}

/** Those that the recording already has go on as they are. */
export function replaceRestreams(recording: Recording, wanted: Record<string, unknown>[]) {
  const current = recording.restreams;
  recording.restreams = [];
  for (const restream of wanted) {
    const kept = current.find(({ harvoRestreamId }) => harvoRestreamId === restream.harvoRestreamId);
    if (kept) recording.restreams.push(kept);
    else addRestream(recording, restream);
  }
}

export function stopRestream(recording: Recording, stoppedId: string | undefined) {
  const restream = recording.restreams.find(({ harvoRestreamId }) => harvoRestreamId === stoppedId);
  if (!restream) throw new Refusal(404, 'No such restream');
  restream.lastKnownStatus = restreamStatus.stopped;
  const detail = world.restreams.find(({ id }) => id === restream.restreamId);
  if (detail) detail.destinationState = destinationState.stopped;
}

export function removeRecording(removed: Recording) {
  world.recordings = world.recordings.filter(recording => recording !== removed);
}

function streamStatusOf({ percentUploaded }: Recording) {
  if (percentUploaded === 0) return streamStatus.scheduledOnDevice;
  return percentUploaded < 100 ? streamStatus.uploading : streamStatus.uploaded;
}

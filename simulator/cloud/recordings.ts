/*
 * Holds what the routes for recordings and for schedules share: finding a recording that the user
 * may change, writing it as an answer, finding overlaps and handling livestreams. A livestream
 * lives in two places, as an entry in recording.restreams and as a detail in world.restreams, and
 * both have to be kept in step. Functions change the objects of the world directly, so callers
 * build their answer with publishEvent after the last change.
 */
import type { OverlappingPublishEvent } from '@/app/state/records/OverlappingPublishEvent';
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import { optional, text, type ValuesOf, wholeNumber } from '@/simulator/fields';
import { Refusal } from '@/simulator/refusal';
import type { Sent } from '@/simulator/sent';
import type { Call } from '@/simulator/server';
import type { Recording } from '@/simulator/world/model';
import { createRestream, markAsStopped, restreamDetail } from '@/simulator/world/restreams';
import { percentUploaded } from '@/simulator/world/uploads';
import { world } from '@/simulator/world/world';
import { manages, signedIn } from './rules';

/** A livestream as the app tells of it. One that it has just made up has no ids yet. */
export const restreamFields = {
  restreamId: optional(text),
  harvoRestreamId: optional(text),
  authenticationId: text,
  platform: wholeNumber,
  lastKnownStatus: optional(wholeNumber),
  cameraId: optional(text),
  streamType: optional(wholeNumber),
};
/**
 * Derived from the fields above, so a field added there is checked in requests and known to the
 * type at once.
 */
type SentRestream = ValuesOf<typeof restreamFields>;

/**
 * The status numbers that streamStatusOf chooses from.
 */
const streamStatus = { uploading: 1, uploaded: 2, error: 64, scheduledOnDevice: 128 };

/** A user who may change the recording that the address names. */
export function recordingManager(call: Call) {
  return managed(call, ({ publishEventId }) => publishEventId === call.params.publishEventId);
}

/** The same for a recording that belongs to a game of a team's schedule. */
export function scheduleManager(call: Call) {
  // A recording without a game yields undefined here and so never matches the id in the address.
  return managed(call, ({ game }) => game?.scheduleEntryId === call.params.scheduleEntryId);
}

/**
 * The order sets the answer: 401 without a valid token, then 404, then 403 when the recording
 * exists but the user does not manage its installation. The result is what the handlers of the
 * routes receive.
 */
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
  // Looked up anew for each answer, and placed both on the recording and inside its game.
  const team = world.teams.find(candidate => candidate.teamId === teamId);
  // Times leave as ISO texts though they are held in milliseconds. All streams get the same
  // status, since it is worked out from the recording as a whole.
  return {
    publishEventId,
    teamId,
    team,
    publishEventType,
    publishEventName,
    startTime: new Date(recording.startsAt).toISOString(),
    stopTime: new Date(recording.stopsAt).toISOString(),
    gameId: game?.scheduleEntryId ?? null,
    game: game && { ...game, gameId: game.scheduleEntryId, team },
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
  /**
   * Absent for a recording that is only proposed. When given, it keeps a recording from
   * overlapping itself.
   */
  publishEventId?: string | null;
}): OverlappingPublishEvent[] {
  return world.recordings.flatMap(other => {
    // Both comparisons are strict, so recordings that merely touch do not overlap: with one from
    // 10:00 to 11:00 and another from 11:00 to 12:00, the start of the second is not before the
    // stop of the first.
    const isOverlapping =
      other.installationId === installationId &&
      other.teamId !== teamId &&
      other.publishEventId !== publishEventId &&
      other.startsAt < stopsAt &&
      startsAt < other.stopsAt;
    // The answer names recordings by id, so one without an id is dropped.
    if (!isOverlapping || !other.publishEventId) return [];
    return {
      id: other.publishEventId,
      team: world.teams.find(team => team.teamId === other.teamId),
      userEnteredStartTime: new Date(other.startsAt).toISOString(),
      userEnteredStopTime: new Date(other.stopsAt).toISOString(),
    };
  });
}

/** The same, but for the recordings of teams that share the sport and the school. */
export function overlappingOthers(recording: Recording) {
  // Only teams that match in both sport and school are left out; another sport at the same school
  // still counts. Two teams without a school count as having the same one.
  const own = world.teams.find(({ teamId }) => teamId === recording.teamId);
  return overlapping(recording).filter(
    ({ team }) => team?.sportId !== own?.sportId || team?.school?.schoolId !== own?.school?.schoolId,
  );
}

type Livestream = Pick<SentRestream, 'authenticationId' | 'cameraId' | 'streamType'> & { platform?: number };

/** Begins at once when the recording is under way. */
export function addRestream(
  recording: Recording,
  { authenticationId, platform, cameraId, streamType }: Livestream,
) {
  // The platform is compared only when it was sent. Without it the account's own is taken, as for
  // games of a schedule.
  const account = world.livestreamAccounts.find(({ id }) => id === authenticationId);
  if (!account || (platform ?? account.platform) !== account.platform)
    throw new Refusal(400, 'No such livestream account');
  const now = Date.now();
  const isUnderWay = recording.startsAt < now && now < recording.stopsAt;
  const restream = createRestream(account, isUnderWay ? 'running' : 'planned', { cameraId, streamType });
  // The entry goes to the recording and its detail to the world, where stopRestream later finds it
  // by restreamId.
  recording.restreams.push(restream);
  world.restreams.push(restreamDetail(restream));
  return restream;
}

/** Those that the recording already has go on as they are. */
export function replaceRestreams(recording: Recording, wanted: SentRestream[]) {
  // The old list is set aside and the recording gets an empty one, because addRestream appends to
  // recording.restreams itself. The result follows the order of the wanted list.
  const current = recording.restreams;
  recording.restreams = [];
  for (const restream of wanted) {
    // With A and B present and A and a new one wanted, the stored A is kept, B drops out of the
    // list and the new one is added. Other fields sent for A are ignored.
    const kept = current.find(({ harvoRestreamId }) => harvoRestreamId === restream.harvoRestreamId);
    if (kept) recording.restreams.push(kept);
    else addRestream(recording, restream);
  }
}

export function stopRestream(recording: Recording, stoppedId: string | undefined) {
  const restream = recording.restreams.find(({ harvoRestreamId }) => harvoRestreamId === stoppedId);
  if (!restream) throw new Refusal(404, 'No such restream');
  // Must come before restreamDetail is called below, so that the detail is made from the stopped
  // state.
  markAsStopped(restream);
  const detail = world.restreams.find(({ id }) => id === restream.restreamId);
  if (detail) Object.assign(detail, restreamDetail(restream));
}

export function removeRecording(removed: Recording) {
  // Compares the objects themselves, so it does not depend on ids.
  world.recordings = world.recordings.filter(recording => recording !== removed);
}

/**
 * A failure outranks any progress. Otherwise 0 percent gives 128, 40 gives 1 and 100 gives 2.
 */
function streamStatusOf(recording: Recording) {
  if (recording.hasFailed) return streamStatus.error;
  const percentage = percentUploaded(recording);
  if (percentage === 0) return streamStatus.scheduledOnDevice;
  return percentage < 100 ? streamStatus.uploading : streamStatus.uploaded;
}

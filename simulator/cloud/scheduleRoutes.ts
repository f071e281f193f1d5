/*
 * Creates, changes and deletes the games of a team's schedule together with their recordings. A
 * game has no list of its own: it is stored in the game field of its recording, and
 * scheduleManager finds the recording through it. The body carries the game and, in
 * publishEventUpsert, the wishes for the recording and its livestream. toGame and installationOf
 * check these before anything is stored, and publishEvent writes the answer.
 */
import {
  flag,
  listOf,
  oneOf,
  optional,
  record,
  text,
  textOrEmpty,
  time,
  type ValuesOf,
  wholeNumber,
} from '@/simulator/fields';
import { addRecording, offeredStream, tactical, times, toStream } from '@/simulator/newRecording';
import { Refusal } from '@/simulator/refusal';
import type { Person, Recording, ScheduleEntry } from '@/simulator/world/model';
import { world } from '@/simulator/world/world';
import { addRestream, publishEvent, removeRecording, scheduleManager } from './recordings';
import { manages, signedIn } from './rules';
import { cloud } from './servers';

/**
 * Only the values are used, as the numbers that a request may send for gameType.
 */
const gameTypes = { regularSeason: 0, postSeason: 1, camp: 2, scrimmage: 3, tournament: 4, coach: 5 };
/**
 * Given to every recording that is created with a game.
 */
const publishEventType = 1;

/**
 * The livestream fields count only together with livestreamAuthenticationId; without it,
 * livestream ignores the other two.
 */
const upsert = {
  livestreamAuthenticationId: optional(text),
  livestreamCameraId: optional(text),
  livestreamType: optional(wholeNumber),
  publishEventName: textOrEmpty,
  recordingStreams: optional(listOf(offeredStream)),
  selectedInstallationId: text,
  skipValidation: oneOf(true),
  startTime: time,
  stopTime: time,
};

/**
 * time and timeUtc must be equal to each other and to the startTime of the recording, which toGame
 * checks.
 */
const entry = {
  teamId: text,
  seasonId: text,
  gameType: oneOf(...Object.values(gameTypes)),
  isHome: flag,
  opponent: optional(text),
  opponentId: optional(text),
  source: oneOf('veyra-app'),
  time,
  timeUtc: time,
};

/** Games in the schedules of teams, each with its recording. */
export const scheduleRoutes = [
  cloud.post(
    '/schedules/scheduleEntry',
    signedIn,
    { body: { ...entry, publishEventUpsert: record(upsert) } },
    ({ user, body }) => {
      const { publishEventUpsert: wanted, teamId } = body;
      const installationId = installationOf(wanted, user);
      // Made before addRecording, so that a wrong season or time is refused without leaving a
      // recording behind.
      const game = { scheduleEntryId: crypto.randomUUID(), ...toGame(body) };
      const recording = addRecording(
        installationId,
        { ...wanted, teamId, publishEventType },
        recordedStreams(wanted),
      );
      // Set before publishEvent is called, since the answer takes gameId and game from here.
      recording.game = game;
      livestream(recording, wanted);
      return publishEvent(recording);
    },
  ),

  cloud.put(
    '/schedules/scheduleEntry/:scheduleEntryId',
    scheduleManager,
    { body: { ...entry, publishEventUpsert: record({ ...upsert, publishEventId: text }) } },
    ({ user, recording, params, body }) => {
      const { publishEventUpsert: wanted } = body;
      // The address names the game and the body its recording, and the two must belong together.
      if (wanted.publishEventId !== recording.publishEventId) {
        throw new Refusal(400, 'Not the recording of this game');
      }
      // Read before Object.assign moves the start, because the question is whether the old start
      // had passed. It is also true for a recording that is already over.
      const wasUnderWay = recording.startsAt < Date.now();
      const installationId = installationOf(wanted, user);
      const streams = recordedStreams(wanted);
      // Used when the body chooses no streams. On the same installation the recording keeps those
      // it has; after a move to another it falls back to the tactical one.
      const unchosenStreams = installationId === recording.installationId ? recording.streams : [tactical];
      // Passes the former game along so that its season is still accepted. The game keeps its id
      // from the address, which scheduleManager has already matched.
      const game = { scheduleEntryId: params.scheduleEntryId ?? '', ...toGame(body, recording.game) };
      Object.assign(recording, times(wanted.startTime, wanted.stopTime), {
        installationId,
        publishEventName: wanted.publishEventName,
        game,
        streams: streams.length > 0 ? streams : unchosenStreams,
      });
      // A livestream under way is stopped by a request of its own.
      if (!wasUnderWay) {
        // Emptied first because livestream only ever adds. Without this, each change of the game
        // would add one more. When no account is sent, the list stays empty.
        recording.restreams = [];
        livestream(recording, wanted);
      }
      // The answer tells neither where the game is played nor of what kind it is.
      const { gameType: _gameType, isHome: _isHome, ...updatedGame } = game;
      return { publishEvent: publishEvent(recording), updatedGame };
    },
  ),

  /** What goes with a game when it is deleted. */
  cloud.get(
    '/schedules/scheduleEntry/:scheduleEntryId/canDeleteInfo',
    scheduleManager,
    { query: { teamId: text, seasonId: text } },
    ({ recording, query }) => {
      requireEntryOf(recording, query);
      // Recording is always named, Livestream only when the recording has at least one.
      return { associatedData: ['Recording', ...(recording.restreams.length > 0 ? ['Livestream'] : [])] };
    },
  ),

  cloud.post(
    '/schedules/scheduleEntry/:scheduleEntryId/delete',
    scheduleManager,
    { body: { teamId: text, seasonId: text } },
    ({ recording, body }) => {
      // Must pass before the removal, so a wrong team or season deletes nothing.
      requireEntryOf(recording, body);
      removeRecording(recording);
    },
  ),
];

/**
 * The team is compared with that of the recording and the season with that of its game. A
 * recording without a game is refused.
 */
function requireEntryOf({ teamId, game }: Recording, asked: { teamId: string; seasonId: string }) {
  if (asked.teamId !== teamId || asked.seasonId !== game?.seasonId) {
    throw new Refusal(404, 'No such entry in the schedule of this season');
  }
}

/** A game that is changed may stay in a season that is over. */
function toGame(
  body: ValuesOf<typeof entry> & { publishEventUpsert: ValuesOf<typeof upsert> },
  former: ScheduleEntry | null = null,
) {
  const { teamId, seasonId, gameType, isHome, opponent, opponentId, publishEventUpsert } = body;
  const team = world.teams.find(candidate => candidate.teamId === teamId);
  // A new game has no former one, so only the current season of the team will do.
  if (seasonId !== team?.currentSeason?.seasonId && seasonId !== former?.seasonId) {
    throw new Refusal(400, 'Not a season of this team');
  }
  if (body.time !== publishEventUpsert.startTime || body.timeUtc !== body.time) {
    throw new Refusal(400, 'A game must begin with its recording');
  }
  // Has no id yet: the callers add a new one or the one from the address.
  const game: Omit<ScheduleEntry, 'scheduleEntryId'> = {
    seasonId,
    gameType,
    isHome,
    opponentName: opponent,
    opponentTeamId: opponentId,
  };
  return game;
}

function installationOf({ selectedInstallationId }: ValuesOf<typeof upsert>, user: Person) {
  const installation = world.installations.find(
    ({ installationId }) => installationId === selectedInstallationId,
  );
  // An unknown installation and one that the user does not manage get the same answer.
  if (!installation || !manages(user, installation)) throw new Refusal(403, 'Not your installation');
  return selectedInstallationId;
}

/** The body may list all streams that the camera offers. */
function recordedStreams({ recordingStreams }: ValuesOf<typeof upsert>) {
  // A missing list counts as empty. Of three offered streams with one marked shouldRecord, only
  // that one is kept.
  return (recordingStreams ?? []).filter(({ shouldRecord }) => shouldRecord).map(toStream);
}

function livestream(recording: Recording, wanted: ValuesOf<typeof upsert>) {
  const { livestreamAuthenticationId: authenticationId, livestreamCameraId, livestreamType } = wanted;
  // Without an account there is nothing to stream to, so the recording stays as it is.
  if (!authenticationId) return;
  // No platform is passed, so addRestream takes that of the account.
  addRestream(recording, { authenticationId, cameraId: livestreamCameraId, streamType: livestreamType });
}

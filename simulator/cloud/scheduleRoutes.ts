import { addRecording, newTimes, toStreams } from '@/simulator/newRecording';
import { Refusal } from '@/simulator/refusal';
import { type Call, isRecord, records, text, time } from '@/simulator/server';
import type { Person, Recording } from '@/simulator/world/model';
import { world } from '@/simulator/world/world';
import { addRestream, publishEvent, removeRecording, scheduleManager } from './recordings';
import { manages, signedIn } from './rules';
import { cloud } from './servers';

const game = 1;

/** Games in the schedules of teams, each with its recording. */
export const scheduleRoutes = [
  cloud.post('/schedules/scheduleEntry', signedIn, call => {
    const entry = readEntry(call);
    const upsert = readRecording(call);
    const streams = recordedStreams(upsert);
    const fields = { ...upsert.fields, teamId: call.fields.teamId, publishEventType: game, streams };
    const recording = addRecording({ ...upsert, fields }, upsert.installationId);
    recording.game = { scheduleEntryId: crypto.randomUUID(), ...entry };
    livestream(recording, upsert.fields);
    return publishEvent(recording);
  }),

  cloud.put('/schedules/scheduleEntry/:scheduleEntryId', scheduleManager, call => {
    const { recording, params } = call;
    const upsert = readRecording(call);
    if (text(upsert, 'publishEventId') !== recording.publishEventId) {
      throw new Refusal(400, 'Not the recording of this game');
    }
    const wasUnderWay = recording.startsAt < Date.now();
    const streams = toStreams(recordedStreams(upsert));
    const updatedGame = { scheduleEntryId: params.scheduleEntryId ?? '', ...readEntry(call) };
    Object.assign(recording, newTimes(upsert), {
      installationId: upsert.installationId,
      publishEventName: text(upsert, 'publishEventName'),
      game: updatedGame,
      streams: streams.length > 0 ? streams : recording.streams,
    });
    // A livestream under way is stopped by a request of its own.
    if (!wasUnderWay) {
      recording.restreams = [];
      livestream(recording, upsert.fields);
    }
    return { publishEvent: publishEvent(recording), updatedGame };
  }),

  cloud.post('/schedules/scheduleEntry/:scheduleEntryId/delete', scheduleManager, call => {
    const { recording } = call;
    if (text(call, 'teamId') !== recording.teamId || text(call, 'seasonId') !== recording.game?.seasonId) {
      throw new Refusal(404, 'No such entry in the schedule of this season');
    }
    removeRecording(recording);
  }),
];

function readEntry(call: Call) {
  const { opponent, opponentId, gameType, isHome, source } = call.fields;
  const seasonId = text(call, 'seasonId');
  const team = world.teams.find(({ teamId }) => teamId === text(call, 'teamId'));
  if (team?.currentSeason?.seasonId !== seasonId) throw new Refusal(400, 'Not a season of this team');
  time(call, 'time');
  time(call, 'timeUtc');
  if (gameType !== 0 || isHome !== true || source !== 'veyra-app') throw new Refusal(400, 'Unknown game');
  return {
    seasonId,
    opponentName: typeof opponent === 'string' ? opponent : null,
    opponentTeamId: typeof opponentId === 'string' ? opponentId : null,
  };
}

/** The part of the body that tells of the recording. */
function readRecording({ user, ...call }: Call & { user: Person }) {
  const { publishEventUpsert } = call.fields;
  if (!isRecord(publishEventUpsert)) throw new Refusal(400, '"publishEventUpsert" must be a record');
  const upsert = { ...call, fields: publishEventUpsert };
  const installationId = text(upsert, 'selectedInstallationId');
  const installation = world.installations.find(candidate => candidate.installationId === installationId);
  if (!installation || !manages(user, installation)) throw new Refusal(403, 'Not your installation');
  return { ...upsert, installationId };
}

/** The body may list all streams that the camera offers. */
function recordedStreams(upsert: Call) {
  return records(upsert, 'recordingStreams').filter(({ shouldRecord }) => shouldRecord);
}

function livestream(recording: Recording, fields: Record<string, unknown>) {
  const { livestreamAuthenticationId: authenticationId, livestreamCameraId, livestreamType } = fields;
  if (!authenticationId) return;
  addRestream(recording, { authenticationId, cameraId: livestreamCameraId, streamType: livestreamType });
}

import { flag, number, oneOf, optional, record, text, textOrEmpty, time, type ValuesOf } from './fields';
import { Refusal } from './refusal';
import type { Recording } from './world/model';
import { world } from './world/world';

const game = 1;
const practice = 2;
/** What a camera records when nobody has chosen an angle. */
export const tactical = { streamType: 3, cameraId: null, includeRtmp: false };

export const proposedRecording = {
  startTime: time,
  stopTime: time,
  teamId: text,
  publishEventType: oneOf(game, practice),
};

/** The cloud and the cameras take the same. */
export const newRecording = { ...proposedRecording, publishEventName: textOrEmpty };

/** An angle that the cloud has offered for a recording, with the app's choices. */
export const offeredStream = record({
  cameraId: optional(text),
  name: text,
  streamType: number,
  isDefaultStream: flag,
  isRequired: flag,
  includeRtmp: flag,
  includeScoreboard: flag,
  shouldRecord: flag,
  shouldRestream: flag,
});

type Stream = Recording['streams'][number];

export function addRecording(
  installationId: string,
  { startTime, stopTime, teamId, ...told }: ValuesOf<typeof newRecording>,
  streams: Stream[],
): Recording {
  if (!world.teams.some(team => team.teamId === teamId)) throw new Refusal(400, 'No such team');
  const recording: Recording = {
    publishEventId: crypto.randomUUID(),
    offlineEventId: null,
    installationId,
    ...times(startTime, stopTime),
    teamId,
    publishEventType: told.publishEventType,
    publishEventName: told.publishEventName,
    percentUploaded: 0,
    hasFailed: false,
    streams: streams.length > 0 ? streams.map(toStream) : [tactical],
    restreams: [],
    game: null,
  };
  world.recordings.push(recording);
  return recording;
}

export function toStream({ streamType, cameraId, includeRtmp }: Stream): Stream {
  return { streamType, cameraId, includeRtmp };
}

export function times(startsAt: number, stopsAt: number) {
  if (stopsAt <= startsAt) throw new Refusal(400, 'A recording must stop after its start');
  return { startsAt, stopsAt };
}

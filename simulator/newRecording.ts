import { Refusal } from './refusal';
import { type Call, records, text, time, wholeNumber } from './server';
import type { Recording } from './world/model';
import { world } from './world/world';

const tactical = { streamType: 3, cameraId: null, includeRtmp: false };

/** Keeps what a body tells of a new recording. The cloud and the cameras take the same. */
export function addRecording(call: Call, installationId: string): Recording {
  const teamId = text(call, 'teamId');
  if (!world.teams.some(team => team.teamId === teamId)) throw new Refusal(400, 'No such team');
  const streams = toStreams(records(call, 'streams'));
  const recording: Recording = {
    publishEventId: crypto.randomUUID(),
    offlineEventId: null,
    installationId,
    ...newTimes(call),
    teamId,
    publishEventType: wholeNumber(call, 'publishEventType'),
    publishEventName: text(call, 'publishEventName'),
    percentUploaded: 0,
    streams: streams.length > 0 ? streams : [tactical],
    restreams: [],
    game: null,
  };
  world.recordings.push(recording);
  return recording;
}

export function toStreams(sent: Record<string, unknown>[]): Recording['streams'] {
  return sent.map(({ streamType, cameraId, includeRtmp }) => {
    if (typeof streamType !== 'number') throw new Refusal(400, 'A stream must have a type');
    return {
      streamType,
      cameraId: typeof cameraId === 'string' ? cameraId : null,
      includeRtmp: includeRtmp === true,
    };
  });
}

/** The change of a recording may leave out the start. */
export function newTimes(call: Call, changed?: Recording) {
  const startsAt = changed && !call.fields.startTime ? changed.startsAt : time(call, 'startTime');
  const times = { startsAt, stopsAt: time(call, 'stopTime') };
  if (times.stopsAt <= times.startsAt) throw new Refusal(400, 'A recording must stop after its start');
  return times;
}

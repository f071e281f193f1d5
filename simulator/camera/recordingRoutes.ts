/*
 * Lists, creates and changes the recordings of the camera that the phone has joined. They live in
 * world.recordings, and each handler narrows them to its own installation. A recording goes by one
 * of two ids, so the routes for changing, extending and stopping are built twice, once for each
 * kind, and recordingWith finds the target. Replies pass through publishEvent, which works out the
 * status anew from the clock and the upload progress.
 */
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import {
  type Field,
  flag,
  listOf,
  optional,
  record,
  text,
  textOrEmpty,
  time,
  wholeNumber,
} from '@/simulator/fields';
import { addRecording, newRecording, times } from '@/simulator/newRecording';
import { Refusal } from '@/simulator/refusal';
import type { Sent } from '@/simulator/sent';
import type { Recording } from '@/simulator/world/model';
import { percentUploaded } from '@/simulator/world/uploads';
import { world } from '@/simulator/world/world';
import { cameraApi, signedApp } from './rules';

const MINUTE = 60_000;

/** Handed on to what looks for the picture of the head. */
const coordinates: Field<unknown> = value => value;

const stream = record({
  streamType: wholeNumber,
  includeRtmp: flag,
  cameraId: optional(text),
  name: optional(text),
  coordinates,
});

const newOnCamera = { ...newRecording, sport: wholeNumber, streams: listOf(stream) };

/**
 * One shape serves both kinds of PUT, so both ids are optional here; recordingWith refuses when
 * the one that its route needs is absent.
 */
const change = {
  publishEventId: optional(text),
  offlineEventId: optional(text),
  startTime: optional(time),
  stopTime: time,
  publishEventName: textOrEmpty,
};

/** Recordings that the cloud knows, and those that the camera began while it was cut off. */
export const cameraRecordingRoutes = [
  cameraApi.get('/publish-events', signedApp, ({ installation }) =>
    world.recordings
      .filter(({ installationId }) => installationId === installation.installationId)
      .map(publishEvent),
  ),

  cameraApi.post('/publish-event', signedApp, { body: newOnCamera }, ({ installation, camera, body }) => {
    // The sport must be a whole number to pass the body check, but is dropped here and never
    // reaches addRecording.
    const { streams, sport: _sport, ...told } = body;
    const recording = addRecording(installation.installationId, told, streams);
    // Cut off from the cloud, the camera moves the new id to offlineEventId. The recording is then
    // found through the offline routes and not through the publish ones.
    if (camera.offlineSince !== null) {
      recording.offlineEventId = recording.publishEventId;
      recording.publishEventId = null;
    }
    return publishEvent(recording);
  }),

  ...(['publish', 'offline'] as const).flatMap(kind => [
    cameraApi.put(`/${kind}-events`, signedApp, { body: change }, ({ installation, body }) => {
      const { startTime, stopTime, publishEventName } = body;
      const recording = recordingWith(kind, body[`${kind}EventId`], installation.installationId);
      // A missing startTime keeps the present start, whereas the stop time and the name are
      // replaced each time.
      Object.assign(recording, times(startTime ?? recording.startsAt, stopTime), { publishEventName });
      return publishEvent(recording);
    }),

    cameraApi.post(
      `/${kind}-events/:id/extend`,
      signedApp,
      { body: { minutes: wholeNumber } },
      ({ installation, params, body }) => {
        // Counts from the planned stop, not from now: 15 minutes add 900,000 ms to stopsAt.
        recordingWith(kind, params.id, installation.installationId).stopsAt += body.minutes * MINUTE;
      },
    ),

    cameraApi.post(`/${kind}-events/:id/stop-recording`, signedApp, ({ installation, params }) => {
      // Stopping just moves the end to now, after which statusOf no longer answers "Recording".
      recordingWith(kind, params.id, installation.installationId).stopsAt = Date.now();
    }),
  ]),
];

/**
 * Matches the id of the given kind within one installation, so the id of another camera's
 * recording gives 404. It returns the stored object itself, which is why callers can change the
 * recording by assigning to the result.
 */
function recordingWith(kind: 'publish' | 'offline', id: unknown, installationId: string): Recording {
  const recording = world.recordings.find(
    candidate => candidate.installationId === installationId && candidate[`${kind}EventId`] === id,
  );
  // The test of the id matters as well: null would otherwise match a recording whose id of that
  // kind is null.
  if (!recording || !id) throw new Refusal(404, 'No such recording');
  return recording;
}

function publishEvent(recording: Recording): Sent<PublishEvent> {
  const { publishEventId, offlineEventId, teamId, publishEventType, publishEventName } = recording;
  return {
    publishEventId,
    offlineEventId,
    teamId,
    publishEventType,
    publishEventName,
    startTime: new Date(recording.startsAt).toISOString(),
    stopTime: new Date(recording.stopsAt).toISOString(),
    status: statusOf(recording),
    team: world.teams.find(team => team.teamId === teamId),
    streams: recording.streams,
    restreams: recording.restreams,
  };
}

function statusOf(recording: Recording) {
  const now = Date.now();
  // The order decides: a recording yet to start is "Scheduled" even if marked as failed, and a
  // failed one is "Failed" even before its stop time. After the stop, 0 percent gives "Recorded",
  // 40 "Uploading" and 100 "Uploaded".
  if (now < recording.startsAt) return 'Scheduled';
  if (recording.hasFailed) return 'Failed';
  if (now < recording.stopsAt) return 'Recording';
  const percentage = percentUploaded(recording);
  if (percentage === 0) return 'Recorded';
  return percentage < 100 ? 'Uploading' : 'Uploaded';
}

import type { PublishEvent } from '@/app/state/records/PublishEvent';
import { addRecording, newTimes } from '@/simulator/newRecording';
import { Refusal } from '@/simulator/refusal';
import type { Sent } from '@/simulator/sent';
import { text, wholeNumber } from '@/simulator/server';
import type { Recording } from '@/simulator/world/model';
import { world } from '@/simulator/world/world';
import { cameraApi, signedApp } from './rules';

const MINUTE = 60_000;

/** Recordings that the cloud knows, and those that the camera began while it was cut off. */
export const cameraRecordingRoutes = [
  cameraApi.get('/publish-events', signedApp, ({ installation }) =>
    world.recordings
      .filter(({ installationId }) => installationId === installation.installationId)
      .map(publishEvent),
  ),

  cameraApi.post('/publish-event', signedApp, call => {
    const { installation, camera } = call;
    wholeNumber(call, 'sport');
    const recording = addRecording(call, installation.installationId);
    if (camera.offlineSince !== null) {
      recording.offlineEventId = recording.publishEventId;
      recording.publishEventId = null;
    }
    return publishEvent(recording);
  }),

  ...(['publish', 'offline'] as const).flatMap(kind => [
    cameraApi.put(`/${kind}-events`, signedApp, call => {
      const recording = recordingWith(kind, call.fields[`${kind}EventId`], call.installation.installationId);
      Object.assign(recording, newTimes(call, recording), {
        publishEventName: text(call, 'publishEventName'),
      });
      return publishEvent(recording);
    }),

    cameraApi.post(`/${kind}-events/:id/extend`, signedApp, call => {
      const recording = recordingWith(kind, call.params.id, call.installation.installationId);
      recording.stopsAt += wholeNumber(call, 'minutes') * MINUTE;
    }),

    cameraApi.post(`/${kind}-events/:id/stop-recording`, signedApp, ({ installation, params }) => {
      recordingWith(kind, params.id, installation.installationId).stopsAt = Date.now();
    }),
  ]),
];

function recordingWith(kind: 'publish' | 'offline', id: unknown, installationId: string): Recording {
  const recording = world.recordings.find(
    candidate => candidate.installationId === installationId && candidate[`${kind}EventId`] === id,
  );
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

function statusOf({ startsAt, stopsAt, percentUploaded }: Recording) {
  const now = Date.now();
  if (now < startsAt) return 'Scheduled';
  if (now < stopsAt) return 'Recording';
  if (percentUploaded === 0) return 'Recorded';
  return percentUploaded < 100 ? 'Uploading' : 'Uploaded';
}

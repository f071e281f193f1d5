import { addRecording, newTimes } from '@/simulator/newRecording';
import { Refusal } from '@/simulator/refusal';
import { records, text, wholeNumber } from '@/simulator/server';
import type { Installation, Recording } from '@/simulator/world/model';
import { world } from '@/simulator/world/world';
import {
  addRestream,
  overlapping,
  publishEvent,
  recordingManager,
  removeRecording,
  replaceRestreams,
  stopRestream,
} from './recordings';
import { manager, signedIn } from './rules';
import { cloud } from './servers';

const MINUTE = 60_000;

const streamType = { panoramic: 2, tactical: 3, staticCamera: 7, extraWideTactical: 12 };
const practice = 2;
const soccer = 6;

export const recordingRoutes = [
  cloud.get('/harvo/installations/:installationId/publish-events', manager, ({ installation, query }) => {
    const order = query.get('orderByAscending') === 'true' ? 1 : -1;
    const skip = Number(query.get('skip'));
    return world.recordings
      .filter(
        recording =>
          recording.publishEventId &&
          recording.installationId === installation.installationId &&
          query.get(flagThatIncludes(recording)) === 'true',
      )
      .sort((a, b) => (a.startsAt - b.startsAt) * order)
      .slice(skip, skip + Number(query.get('count')))
      .map(publishEvent)
      .map(({ game, team, ...rest }) => ({
        ...rest,
        game: query.get('includeGameDetails') === 'true' ? game : null,
        team: query.get('includeTeamDetails') === 'true' ? team : null,
      }));
  }),

  cloud.post('/harvo/installations/:installationId/publish-event-for-team', manager, call => {
    const recording = addRecording(call, call.installation.installationId);
    for (const restream of records(call, 'restreams')) addRestream(recording, restream);
    return publishEvent(recording);
  }),

  cloud.post('/harvo/installations/:installationId/overlapping-events', manager, call => {
    wholeNumber(call, 'publishEventType');
    const { installationId } = call.installation;
    return overlapping({ ...newTimes(call), installationId, teamId: text(call, 'teamId') });
  }),

  cloud.get(
    '/harvo/installations/:installationId/get-available-streams-for-recording/:teamId/:publishEventType',
    manager,
    ({ installation, params }) => {
      const team = world.teams.find(({ teamId }) => teamId === params.teamId);
      if (!team) throw new Refusal(404, 'No such team');
      return [
        { streamType: streamType.tactical, name: 'Tactical', isDefaultStream: true, isDefaultRestream: true },
        ...(team.sportId === soccer
          ? [{ streamType: streamType.extraWideTactical, name: 'Extra Wide Tactical' }]
          : []),
        { streamType: streamType.panoramic, name: 'Panoramic' },
        ...(params.publishEventType === String(practice) ? staticViews(installation) : []),
      ].map(stream => ({ ...stream, includeRtmp: false, includeScoreboard: false }));
    },
  ),

  /** Leaves out the recordings that nothing overlaps. */
  cloud.get('/harvo/publish-events/overlapping-publish-events', signedIn, ({ query }) => {
    const ids = query.get('publishEventIds')?.split(',');
    if (!ids) throw new Refusal(400, '"publishEventIds" is missing');
    const found = world.recordings.flatMap(recording => {
      const others = overlapping(recording);
      const isAskedFor = recording.publishEventId && ids.includes(recording.publishEventId);
      return isAskedFor && others.length > 0 ? [[recording.publishEventId, others]] : [];
    });
    return Object.fromEntries(found);
  }),

  cloud.get('/harvo/publish-events/:publishEventId', recordingManager, ({ recording }) =>
    publishEvent(recording),
  ),

  cloud.put('/harvo/publish-events/:publishEventId', recordingManager, call => {
    const { recording } = call;
    Object.assign(recording, newTimes(call, recording), { publishEventName: text(call, 'publishEventName') });
    if (call.fields.restreams) replaceRestreams(recording, records(call, 'restreams'));
    return publishEvent(recording);
  }),

  cloud.delete('/harvo/publish-events/:publishEventId', recordingManager, ({ recording }) =>
    removeRecording(recording),
  ),

  cloud.put('/harvo/publish-events/:publishEventId/extend', recordingManager, call => {
    call.recording.stopsAt += wholeNumber(call, 'minutes') * MINUTE;
  }),

  cloud.post('/harvo/publish-events/:publishEventId/stop-recording', recordingManager, ({ recording }) => {
    recording.stopsAt = Date.now();
  }),

  cloud.get('/harvo/publish-events/:publishEventId/percent-complete', recordingManager, ({ recording }) => ({
    percentComplete: recording.percentUploaded,
  })),

  cloud.post('/harvo/publish-events/:publishEventId/start-restream', recordingManager, call =>
    addRestream(call.recording, call.fields),
  ),

  cloud.post(
    '/harvo/publish-events/:publishEventId/stop-restream/:harvoRestreamId',
    recordingManager,
    ({ recording, params }) => stopRestream(recording, params.harvoRestreamId),
  ),
];

/** The parameter that asks for recordings of this kind. */
function flagThatIncludes({ startsAt, stopsAt, percentUploaded }: Recording) {
  const now = Date.now();
  if (startsAt > now) return 'includeFutureEvents';
  if (stopsAt > now) return 'includeRecordingEvents';
  return percentUploaded > 0 && percentUploaded < 100 ? 'includeUploadingEvents' : 'includePastEvents';
}

function staticViews({ camera }: Installation) {
  return camera.heads.map(({ cameraId, name }) => ({ streamType: streamType.staticCamera, cameraId, name }));
}

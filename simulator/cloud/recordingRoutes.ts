/*
 * Lists, creates, changes, extends, stops and deletes recordings, which the addresses call publish
 * events, and starts and stops their livestreams. The rule of a route runs first and hands its
 * handler the installation or the recording, which handlers then change in place in the world.
 * Most answers are built by publishEvent, so they show the state after the change. The fixed
 * address for overlapping-publish-events stands before the one with :publishEventId, whose pattern
 * would fit it too.
 */
import {
  listOf,
  oneOf,
  optional,
  record,
  text,
  textOrEmpty,
  time,
  wholeNumber,
  writtenFlag,
  writtenNumber,
} from '@/simulator/fields';
import {
  addRecording,
  newRecording,
  offeredStream,
  proposedRecording,
  times,
} from '@/simulator/newRecording';
import { Refusal } from '@/simulator/refusal';
import type { Installation, Recording } from '@/simulator/world/model';
import { percentUploaded } from '@/simulator/world/uploads';
import { world } from '@/simulator/world/world';
import {
  addRestream,
  overlapping,
  overlappingOthers,
  publishEvent,
  recordingManager,
  removeRecording,
  replaceRestreams,
  restreamFields,
  stopRestream,
} from './recordings';
import { manager, signedIn } from './rules';
import { cloud } from './servers';

/**
 * Times of recordings are held in milliseconds, like Date.now().
 */
const MINUTE = 60_000;

/**
 * The numbers by which streams are named in the answers. The static type is shared by all heads,
 * so it needs a cameraId beside it.
 */
const streamType = { panoramic: 2, tactical: 3, staticCamera: 7, extraWideTactical: 12 };
const practice = 2;
const soccer = 6;

/**
 * The four flags for future, recording, uploading and past events are looked up by the names that
 * flagThatIncludes returns, so both places must be renamed together.
 */
const page = {
  count: writtenNumber(1, 100),
  includeFutureEvents: writtenFlag,
  includeGameDetails: writtenFlag,
  includePastEvents: writtenFlag,
  includeRecordingEvents: writtenFlag,
  includeTeamDetails: writtenFlag,
  includeUploadingEvents: writtenFlag,
  installationId: text,
  orderByAscending: writtenFlag,
  skip: writtenNumber(0, 10_000),
};

/**
 * Without startTime the recording keeps its start, and without restreams it keeps its livestreams.
 * An empty list of restreams is not the same as none: it removes them all.
 */
const change = {
  restreams: optional(listOf(record(restreamFields))),
  startTime: optional(time),
  stopTime: time,
  publishEventName: textOrEmpty,
};

export const recordingRoutes = [
  cloud.get(
    '/harvo/installations/:installationId/publish-events',
    manager,
    { query: page },
    ({ installation, query }) => {
      // Multiplies the difference of the start times, so -1 puts the latest first.
      const order = query.orderByAscending ? 1 : -1;
      // The installation is named in the address and again in the query, and the two must agree.
      if (query.installationId !== installation.installationId) throw new Refusal(400, 'Which installation?');
      // filter makes a new array, so sort leaves the order of world.recordings alone. Sorting must
      // come before slice for the pages to fit together: skip 20 with count 10 gives the entries
      // 20 to 29 of the sorted list. Game and team stay in each entry as null when their details
      // were not asked for.
      return world.recordings
        .filter(
          recording =>
            recording.publishEventId &&
            recording.installationId === installation.installationId &&
            query[flagThatIncludes(recording)],
        )
        .sort((a, b) => (a.startsAt - b.startsAt) * order)
        .slice(query.skip, query.skip + query.count)
        .map(publishEvent)
        .map(({ game, team, ...rest }) => ({
          ...rest,
          game: query.includeGameDetails ? game : null,
          team: query.includeTeamDetails ? team : null,
        }));
    },
  ),

  cloud.post(
    '/harvo/installations/:installationId/publish-event-for-team',
    manager,
    { body: { ...newRecording, restreams: listOf(record(restreamFields)), streams: listOf(offeredStream) } },
    ({ installation, body: { restreams, streams, ...told } }) => {
      // The recording must exist first, since addRestream appends to its list and reads its times
      // to decide whether the livestream runs at once.
      const recording = addRecording(installation.installationId, told, streams);
      for (const restream of restreams) addRestream(recording, restream);
      return publishEvent(recording);
    },
  ),

  cloud.post(
    '/harvo/installations/:installationId/overlapping-events',
    manager,
    { body: { ...proposedRecording, ignoreProposedEventPreRecordTime: oneOf(true) } },
    ({ installation: { installationId }, body: { startTime, stopTime, teamId } }) =>
      overlapping({ ...times(startTime, stopTime), installationId, teamId }),
  ),

  cloud.get(
    '/harvo/installations/:installationId/get-available-streams-for-recording/:teamId/:publishEventType',
    manager,
    ({ installation, params }) => {
      const team = world.teams.find(({ teamId }) => teamId === params.teamId);
      if (!team) throw new Refusal(404, 'No such team');
      // Tactical comes first and is the only default. Extra wide is offered to soccer teams only,
      // and static views for practices only. Parameters of an address are texts, hence
      // String(practice).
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
  cloud.get(
    '/harvo/publish-events/overlapping-publish-events',
    signedIn,
    {
      query: {
        excludeSameSchoolSameSport: oneOf('true'),
        includeTeamDetails: oneOf('true'),
        publishEventIds: text,
      },
    },
    ({ query }) => {
      // The ids arrive as one text separated by commas. Up to 100 pass, and 101 are refused.
      const ids = query.publishEventIds.split(',');
      if (ids.length > 100) throw new Refusal(400, 'Too many recordings at once');
      // Builds pairs of id and overlapping recordings, which Object.fromEntries turns into one
      // object keyed by id. An empty array adds no pair, so unknown ids are left out without an
      // error.
      const found = world.recordings.flatMap(recording => {
        const others = overlappingOthers(recording);
        const isAskedFor = recording.publishEventId && ids.includes(recording.publishEventId);
        return isAskedFor && others.length > 0 ? [[recording.publishEventId, others]] : [];
      });
      return Object.fromEntries(found);
    },
  ),

  cloud.get('/harvo/publish-events/:publishEventId', recordingManager, ({ recording }) =>
    publishEvent(recording),
  ),

  cloud.put(
    '/harvo/publish-events/:publishEventId',
    recordingManager,
    { body: change },
    ({ recording, body: { startTime, stopTime, publishEventName, restreams } }) => {
      // Object.assign changes the very object that the world holds, so the new times and name are
      // there for later requests.
      Object.assign(recording, times(startTime ?? recording.startsAt, stopTime), { publishEventName });
      if (restreams) replaceRestreams(recording, restreams);
      return publishEvent(recording);
    },
  ),

  cloud.delete('/harvo/publish-events/:publishEventId', recordingManager, ({ recording }) =>
    removeRecording(recording),
  ),

  cloud.put(
    '/harvo/publish-events/:publishEventId/extend',
    recordingManager,
    { body: { minutes: wholeNumber, extendOverlappingPublishEvents: oneOf(true) } },
    ({ recording, body }) => {
      // Counts from the planned stop, not from now: 15 minutes add 900,000 ms to stopsAt.
      recording.stopsAt += body.minutes * MINUTE;
    },
  ),

  cloud.post('/harvo/publish-events/:publishEventId/stop-recording', recordingManager, ({ recording }) => {
    // With the stop set to now, flagThatIncludes no longer counts the recording as under way but
    // goes by its upload.
    recording.stopsAt = Date.now();
  }),

  cloud.get('/harvo/publish-events/:publishEventId/percent-complete', recordingManager, ({ recording }) => ({
    percentComplete: percentUploaded(recording),
  })),

  cloud.post(
    '/harvo/publish-events/:publishEventId/start-restream',
    recordingManager,
    { body: restreamFields },
    ({ recording, body }) => addRestream(recording, body),
  ),

  cloud.post(
    '/harvo/publish-events/:publishEventId/stop-restream/:harvoRestreamId',
    recordingManager,
    { body: { publishEventId: text } },
    ({ recording, params }) => stopRestream(recording, params.harvoRestreamId),
  ),
];

/** The parameter that asks for recordings of this kind. */
function flagThatIncludes(recording: Recording) {
  // The checks go from future to past, and each relies on the one before. Once the recording is
  // over, the upload decides: 40 percent gives includeUploadingEvents, while both 0 and 100 give
  // includePastEvents.
  const now = Date.now();
  if (recording.startsAt > now) return 'includeFutureEvents';
  if (recording.stopsAt > now) return 'includeRecordingEvents';
  const percentage = percentUploaded(recording);
  return percentage > 0 && percentage < 100 ? 'includeUploadingEvents' : 'includePastEvents';
}

/**
 * One view for each head, all of the same stream type and told apart by cameraId.
 */
function staticViews({ camera }: Installation) {
  return camera.heads.map(({ cameraId, name }) => ({ streamType: streamType.staticCamera, cameraId, name }));
}

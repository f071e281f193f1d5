/*
 * Loads recordings through getPublishEventsForInstallation from a simulated cloud and checks what
 * the store then holds. The simulated world is changed before or between loads, while the store is
 * read through selectors, so a stale entry shows up as a difference between the two. Cases that
 * depend on timing wrap the global fetch: the real request is made first, then something happens
 * before its reply is handed on. Each session starts from an installation that it already knows,
 * because a load for an unknown one ends without a request.
 */
import { installationId, startSession } from '@/app/start/session.fixture';
import { API_ERROR, HARVO_INSTALLATION_LOADED, LOGIN_SUCCESS, LOGOUT } from '@/app/state/actionTypes';
import { getPublishEvent, getPublishEvents } from '@/app/state/selectors/publishEvents';
import { removeRecording } from '@/simulator/cloud/recordings';
import type { Failure } from '@/simulator/failures';
import { simulateServers } from '@/simulator/simulateServers';
import type { Recording } from '@/simulator/world/model';
import { createNewRecording } from './newRecordingActions';
import { openCamera } from './openCamera.fixture';
import { getPublishEventsForInstallation } from './recordingLoadActions';
import { saveNewRecording } from './saveNewRecording';

const simulator = simulateServers();

const stadium = 'larkmoor-stadium';

afterEach(() => jest.restoreAllMocks());

/**
 * Copies the recording 'soccer-final', so whatever the changes leave out, such as team, times or
 * camera, is that of the final. The id is spread in last and can't be overridden by the changes.
 */
function plan(publishEventId: string, changes: Partial<Recording>) {
  const final = simulator.world.recordings.find(recording => recording.publishEventId === 'soccer-final');
  if (final) simulator.world.recordings.push({ ...final, ...changes, publishEventId });
}

/**
 * Starts a session of its own and awaits a first load, so a test begins with a filled list.
 * Further calls of the returned load go to the same session.
 */
async function loadRecordings(id = installationId) {
  const session = startSession();
  const load = (publishEventId?: string) =>
    session.dispatch(getPublishEventsForInstallation(id, publishEventId));
  // Without this the store wouldn't know the stadium, and its load would return before asking the
  // cloud.
  session.dispatch({
    type: HARVO_INSTALLATION_LOADED,
    payload: { installationId: stadium, name: 'Larkmoor Stadium', schoolId: '501' },
  });
  await load();
  return {
    load,
    // Reads the state anew at each call, so one function serves for before and after a reload. It
    // gives undefined while there is no list.
    listed: () => getPublishEvents(session.getState(), id)?.map(({ publishEventId }) => publishEventId),
    session,
  };
}

test('a portable camera shows its newest recordings first, a fixed one what it uploads and what comes next', async () => {
  const minute = 60_000;
  const day = 24 * 60 * minute;
  // It ended a minute ago and is still expected in the stadium's list, while 'last-week', which
  // ended six days ago, is not.
  plan('just-over', {
    installationId: stadium,
    startsAt: Date.now() - 90 * minute,
    stopsAt: Date.now() - minute,
  });
  plan('last-week', {
    installationId: stadium,
    startsAt: Date.now() - 7 * day,
    stopsAt: Date.now() - 6 * day,
  });
  plan('tomorrow', { installationId: stadium });

  expect((await loadRecordings()).listed()).toEqual(['soccer-final', 'soccer-training', 'soccer-semifinal']);
  expect((await loadRecordings(stadium)).listed()).toEqual(['just-over', 'football-practice', 'tomorrow']);
});

describe('a long list', () => {
  const hour = 3_600_000;
  // The recordings start an hour apart and last half an hour, so none overlaps another. From hour
  // 100 on, '0' starts in 100 hours and '249' in 349. From hour -300 on, even '249' ended 50.5
  // hours ago, so all of them are past.
  const planMany = (id: string, firstHour: number) => {
    for (let index = 0; index < 250; index++) {
      const startsAt = Date.now() + (firstHour + index) * hour;
      plan(`${index}`, { installationId: id, startsAt, stopsAt: startsAt + hour / 2, teamId: '7101' });
    }
  };

  test('is loaded whole, also when it shifts between two requests, and each recording knows its overlaps', async () => {
    planMany(stadium, 100);
    // This is when '249' starts (100 + 249), so 'other' overlaps that one recording, for a
    // different team.
    const startsAt = Date.now() + 349 * hour;
    plan('other', { installationId: stadium, startsAt, stopsAt: startsAt + hour, teamId: '7102' });
    const request = globalThis.fetch;
    // The first reply still contains '3', but by the time it is handed on the recording is gone
    // and those behind it have moved up one place for the next request. The real fetch was kept
    // beforehand, or the wrapper would call itself.
    jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...sent) => {
      const reply = await request(...sent);
      removeRecording(simulator.recording('3'));
      return reply;
    });
    const { listed, load, session } = await loadRecordings(stadium);
    // No recording may be listed twice, and the next check wants all 250, also '3', which the
    // first reply had named.
    expect(new Set(listed()).size).toBe(listed()?.length);
    expect(listed()).toEqual(expect.arrayContaining(Array.from({ length: 250 }, (_, index) => `${index}`)));
    expect(getPublishEvent(session.getState(), '249')?.overlappingEvents).toMatchObject([{ id: 'other' }]);

    await load();
    // The 250 planned ones, 'other' and 'football-practice' make 252, less the removed '3'.
    expect(listed()).toHaveLength(251);
  });

  test('of livestreams is asked for in addresses that the cloud takes', async () => {
    planMany(stadium, 100);
    for (const recording of simulator.world.recordings) {
      const restreamId = crypto.randomUUID();
      recording.restreams = [{ authenticationId: 'larkmoor-tv', platform: 1, restreamId }];
      simulator.world.restreams.push({ id: restreamId, destinationState: 4, destinationWatchUrl: null });
    }
    // This spy has no implementation of its own, so requests still go through and are merely
    // recorded.
    const fetch = jest.spyOn(globalThis, 'fetch');
    const { session } = await loadRecordings(stadium);
    expect(session.getState().restreams.allIds).toHaveLength(251);
    const lengths = fetch.mock.calls.map(([request]) => new Request(request).url.length);
    // The 251 ids have 36 characters each, 9036 together, which is too long for one address. In
    // parts of 100 they take 3600 characters plus separators.
    expect(Math.max(...lengths)).toBeLessThan(8000);
  });

  test('of what a portable camera has recorded stays short', async () => {
    planMany(installationId, -300);
    const { listed } = await loadRecordings();
    expect(listed()).toHaveLength(100);
  });
});

test('recordings come with their running livestreams and with what overlaps them', async () => {
  const restream = { authenticationId: 'larkmoor-youtube', platform: 1 };
  // It keeps the camera and the times of the final but belongs to another team, so the two
  // overlap.
  plan('football', {
    teamId: '7102',
    restreams: [
      { ...restream, restreamId: 'running', lastKnownStatus: 3 },
      { ...restream, restreamId: 'stopped', lastKnownStatus: 4 },
    ],
  });
  simulator.world.restreams.push(
    { id: 'running', destinationState: 4, destinationWatchUrl: null },
    { id: 'stopped', destinationState: 6, destinationWatchUrl: null },
  );
  const { session, load } = await loadRecordings();
  const overlaps = () => getPublishEvent(session.getState(), 'soccer-final')?.overlappingEvents;

  expect(session.getState().restreams.allIds).toEqual(['running']);
  expect(overlaps()).toMatchObject([{ id: 'football' }]);
  removeRecording(simulator.recording('football'));
  await load();
  // The cloud's answer leaves out a recording that nothing overlaps, so the load has to fill in an
  // empty list for it, or the removed recording could stay here.
  expect(overlaps()).toEqual([]);
});

test('a list that was asked for before a recording was added does not take it away', async () => {
  const { dispatch, getState } = await openCamera(stadium);
  const request = globalThis.fetch;
  const answered = new Promise<void>(resolve => {
    jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...sent) => {
      const reply = await request(...sent);
      resolve();
      // The reply is held back until the new recording is saved. The constant is declared further
      // down, but this runs after an awaited request, when the lines below have already set it.
      await added;
      return reply;
    });
  });
  const load = dispatch(getPublishEventsForInstallation(stadium));
  const added = answered.then(async () => {
    dispatch(createNewRecording(stadium));
    await dispatch(saveNewRecording(() => {}));
  });
  await load;
  // The held reply knows just the recording from before. The load notices that recordings were
  // changed meanwhile, drops that reply and asks again, which brings both.
  expect(getPublishEvents(getState(), stadium)).toHaveLength(2);
});

test('a load whose user logs out ends, and asks nothing as the next one', async () => {
  const { dispatch, getState } = startSession();
  const fetch = jest.spyOn(globalThis, 'fetch');
  const load = dispatch(getPublishEventsForInstallation(installationId));
  // The load isn't awaited yet, so its first request is on its way when the user changes.
  dispatch({ type: LOGOUT });
  dispatch({ type: LOGIN_SUCCESS, payload: { userId: '1002', token: 'session-of-1002' } });
  await load;
  const tokens = fetch.mock.calls.map(([request]) => new Request(request).headers.get('ostrel-authtoken'));
  // Tokens are read from the state at each request, so one made after the second login would carry
  // the other token.
  expect(new Set(tokens)).toEqual(new Set(['session-of-1001']));
  expect(getPublishEvents(getState(), installationId)).toBeNull();
});

// The columns after the name are the failure, the id when a single recording is loaded, the
// final's name expected in the store, and how many errors the user is told of. An HttpError is
// kept quiet since polling repeats the request, which leaves the page that isn't JSON as the one
// case that is reported.
test.each<[string, Failure | undefined, string | undefined, string | undefined, number]>([
  ['a refused load', 500, undefined, 'Final', 0],
  ['a load without any network', 'offline', undefined, 'Final', 0],
  ['a load that ends at the page of a hotel’s Wi-Fi', 'notJson', undefined, 'Final', 1],
  ['a refused load of one recording', 500, 'soccer-final', 'Final', 0],
  ['a load of one recording', undefined, 'soccer-final', 'Cup final', 0],
])('%s keeps all recordings in the list', async (_which, failure, publishEventId, name, errors) => {
  const { load, listed, session } = await loadRecordings();
  const before = listed();
  // Renamed in the cloud after the first load: 'Cup final' in the store shows that the second load
  // got through, 'Final' that the old data was kept.
  for (const recording of simulator.world.recordings) {
    if (recording.publishEventId === 'soccer-final') recording.publishEventName = 'Cup final';
  }
  if (failure) simulator.fail(failure);
  await load(publishEventId);

  expect(listed()).toEqual(before);
  expect(getPublishEvent(session.getState(), 'soccer-final')?.publishEventName).toBe(name);
  expect(session.dispatched.filter(({ type }) => type === API_ERROR)).toHaveLength(errors);
});

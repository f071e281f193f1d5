/*
 * Sends recordings and schedule entries through PublishEventService to simulated servers, then
 * checks the answers and often also what the simulated world holds afterwards. Every test starts a
 * session of its own and hands that session's state to the calls. Without joinCamera the cloud
 * answers; after it the camera does, and some of the same calls then end differently. Ids made by
 * one call feed the next, so the order of calls within a test matters.
 */
import { installationId, startSession } from '@/app/start/session.fixture';
import { LOGIN_SUCCESS } from '@/app/state/actionTypes';
import type { OpponentTeam } from '@/app/state/records/OpponentTeam';
import { type PublishEvent, PublishEventType } from '@/app/state/records/PublishEvent';
import { RestreamStatus } from '@/app/state/records/Restream';
import { StreamType } from '@/app/state/records/StreamType';
import { AVAILABLE_CAMERA_ANGLES, PossibleCameraAngles } from '@/app/state/tables/constants';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import { PublishEventService } from './PublishEventService';

const simulator = simulateServers();
const service = new PublishEventService();

const { Game, Practice } = PublishEventType;
const northgate: OpponentTeam = { teamName: 'Girls Soccer', teamSchoolName: 'Northgate' };
const startTime = '2030-05-01T18:00:00.000Z';
const stopTime = '2030-05-01T20:00:00.000Z';
const { LEFT_HALF, TACTICAL } = PossibleCameraAngles;

/**
 * Takes the first team and account that the simulated world holds at the time of the call, so
 * their ids are known to the simulated servers. The tactical stream comes before the left half,
 * and the expectations compare streams in that order.
 */
function recordingOf(publishEventType: PublishEventType, opponent: OpponentTeam | null) {
  const [team] = simulator.world.teams;
  const [livestreamAccount] = simulator.world.livestreamAccounts;
  if (!team || !livestreamAccount) throw new Error('The world is empty');
  const { id: authenticationId, platform } = livestreamAccount;
  return {
    installationId,
    startTime,
    stopTime,
    publishEventType,
    publishEventName: 'Derby',
    team,
    streams: [AVAILABLE_CAMERA_ANGLES[TACTICAL], AVAILABLE_CAMERA_ANGLES[LEFT_HALF]],
    restreams: [{ authenticationId, platform, streamType: StreamType.Tactical }],
    opponent,
    livestreamAccount,
    isRtmpWanted: true,
  };
}

const lastRecording = () => simulator.world.recordings.at(-1);

// The last column is the opponent that the recording's game must show. The practice has an
// opponent too, so its row proves that the type decides, not just a missing opponent.
test.each<[string, PublishEventType, OpponentTeam | null, string | undefined]>([
  ['a game with an opponent is entered into the schedule', Game, northgate, 'Northgate'],
  ['a game without an opponent is not', Game, null, undefined],
  ['a practice never is', Practice, northgate, undefined],
])('%s', async (_rule, type, opponent, scheduledOpponent) => {
  const state = startSession().getState();
  const created = await service.createPublishEvent(state, recordingOf(type, opponent));
  expect(created).toMatchObject({ publishEventName: 'Derby', publishEventType: type, status: 'Scheduled' });
  expect(lastRecording()).toMatchObject({
    publishEventId: created?.publishEventId,
    streams: [
      { streamType: StreamType.Tactical, includeRtmp: true },
      { streamType: StreamType.StaticCamera, includeRtmp: false },
    ],
    restreams: [{ authenticationId: 'larkmoor-youtube', streamType: StreamType.Tactical }],
  });
  // The schedule names the opponent by its school, 'Northgate', not by its team name, 'Girls
  // Soccer'. A recording without a game reads as undefined here.
  expect(lastRecording()?.game?.opponentName).toBe(scheduledOpponent);
});

test('a changed game comes back with its new entry in the schedule', async () => {
  const state = startSession().getState();
  const { team, livestreamAccount, streams } = recordingOf(Game, northgate);
  const game = {
    teamId: team.teamId,
    seasonId: team.currentSeason?.seasonId,
    installationId,
    livestreamAccountId: livestreamAccount.id,
    publishEventName: 'Derby',
    startTime,
    stopTime,
    opponentName: 'Northgate',
    opponentTeamId: null,
    publishEventId: 'soccer-final',
  };
  // A null scheduleEntryId asks for a new entry. The final's id goes along, but the entry gets a
  // recording of its own, so the two ids must differ.
  const created = await service.upsertScheduleEntry(state, { ...game, scheduleEntryId: null });
  const scheduleEntryId = created?.gameId ?? '';
  expect(created?.publishEventId).not.toBe('soccer-final');

  const change = {
    ...game,
    publishEventId: created?.publishEventId,
    scheduleEntryId,
    opponentName: 'Southgate',
    recordingStreams: streams,
  };
  expect(await service.updateScheduleEntry(state, change)).toMatchObject({
    publishEventId: created?.publishEventId,
    status: 'Scheduled',
    game: { gameId: scheduleEntryId, opponentName: 'Southgate' },
    restreams: [{ streamType: StreamType.Tactical }],
  });

  // Without a season the service answers false before a strategy is asked, so the entry is still
  // there for the next line to delete. The other order would prove nothing.
  expect(await service.deleteScheduleEntry(state, game.teamId, null, scheduleEntryId)).toBe(false);
  expect(await service.deleteScheduleEntry(state, game.teamId, game.seasonId, scheduleEntryId)).toBe(true);
  expect(await service.getPublishEvent(state, created?.publishEventId ?? '')).toBeNull();
});

test('a recording under way changes its end, its name and its livestream', async () => {
  const state = startSession().getState();
  // Starting 60,000 ms ago and ending in 2030, the recording is under way when it is changed. The
  // start must follow the spread, or the helper's start would replace it.
  const created = await service.createPublishEvent(state, {
    ...recordingOf(Practice, null),
    startTime: new Date(Date.now() - 60_000).toISOString(),
  });
  const publishEventId = created?.publishEventId ?? '';
  const [restream] = created?.restreams ?? [];
  if (!restream) throw new Error('No livestream');

  const change = { publishEventId, offlineEventId: null, stopTime, publishEventName: 'Drill' };
  expect(await service.updatePublishEvent(state, change)).toMatchObject({
    publishEventName: 'Drill',
    startTime: created?.startTime,
    restreams: [restream],
  });

  expect(await service.stopRestream(state, publishEventId, restream.harvoRestreamId ?? '')).toBe(true);
  const started = await service.startRestream(state, publishEventId, { ...restream, harvoRestreamId: null });
  expect(started?.harvoRestreamId).toEqual(expect.any(String));
  // A stopped livestream stays in the list, and the one started from its data is added after it.
  expect(lastRecording()?.restreams.map(({ lastKnownStatus }) => lastKnownStatus)).toEqual([
    RestreamStatus.Stopped,
    RestreamStatus.Started,
  ]);
});

test('the cloud knows which recordings collide', async () => {
  const state = startSession().getState();
  const [, football] = simulator.world.teams;
  if (!football) throw new Error('The world is empty');
  const final = await service.getPublishEvent(state, 'soccer-final');
  if (!final) throw new Error('No final');
  const { startTime, stopTime, publishEventType } = final;
  const clash = { ...recordingOf(Practice, null), startTime, stopTime, team: football };
  const created = await service.createPublishEvent(state, clash);

  const proposed = { teamId: '7101', installationId, startTime, stopTime, publishEventType };
  const overlap = expect.objectContaining({ id: created?.publishEventId });
  expect(await service.checkForOverlappingPublishEvents(state, proposed)).toEqual([overlap]);
  // The training is asked about too but overlaps nothing, so it gets no key rather than an empty
  // list.
  expect(await service.getOverlappingPublishEvents(state, ['soccer-training', 'soccer-final'])).toEqual({
    'soccer-final': [overlap],
  });
});

test('a loaded game tells who plays', async () => {
  const loaded = await service.getAllPublishEvents(startSession().getState(), 'larkmoor-gym');
  expect(loaded.find(({ publishEventId }) => publishEventId === 'basketball-playoff')).toMatchObject({
    team: { teamName: 'Varsity Boys Basketball' },
    game: { opponentName: 'Northgate High' },
    restreams: [{ authenticationId: 'larkmoor-tv' }],
  });
});

test('recordings tell how much of them is uploaded, as far as it can be read', async () => {
  const state = startSession().getState();
  const load = async () => {
    const loaded = await service.getAllPublishEvents(state, installationId, { includePastEvents: true });
    return loaded.map(({ status, percentUploaded }: PublishEvent) => [status, percentUploaded]);
  };
  expect(await load()).toEqual([
    ['Uploaded', 100],
    ['Uploading', 40],
    ['Scheduled', 0],
  ]);
  // Breaks only the answers about upload progress. The recording being uploaded loses its
  // percentage, while 100 and 0 stand without that request, and the load as a whole still
  // succeeds.
  simulator.fail('notJson', '/percent-complete');
  expect(await load()).toEqual([
    ['Uploaded', 100],
    ['Uploading', undefined],
    ['Scheduled', 0],
  ]);
});

test('a load goes on as the user who began it, whoever has logged in since', async () => {
  const { dispatch, getState } = startSession();
  const loading = service.getAllPublishEvents(getState(), installationId, { includePastEvents: true });
  dispatch({ type: LOGIN_SUCCESS, payload: { userId: 'other', token: 'expired' } });
  // The newer state carries the expired token and gets nothing, so the login has taken effect. The
  // 40 below needs a further request during the load, and it still arrives for the first user.
  expect(await service.getPublishEvent(getState(), 'soccer-final')).toBeNull();
  expect((await loading).map(({ percentUploaded }) => percentUploaded)).toEqual([100, 40, 0]);
});

test('the cloud is asked nothing that it can’t answer', async () => {
  const state = startSession().getState();
  // The spy counts calls but still passes them on, so it must be in place before the first one.
  const fetch = jest.spyOn(globalThis, 'fetch');
  const change = { publishEventId: null, offlineEventId: 'a', stopTime, publishEventName: 'Drill' };
  // The cloud has no use for an id that the camera made, so a lone offlineEventId ends without a
  // request.
  expect(await service.extendPublishEvent(state, null, 'a', 30)).toBe(false);
  expect(await service.stopPublishEvent(state, null, 'a')).toBe(false);
  expect(await service.updatePublishEvent(state, change)).toBeNull();
  const game = {
    teamId: '7101',
    seasonId: '7101-season',
    installationId,
    livestreamAccountId: null,
    publishEventName: 'Derby',
    startTime,
    stopTime: '',
    opponentName: 'Northgate',
    opponentTeamId: null,
    publishEventId: 'soccer-final',
    scheduleEntryId: null,
  };
  await expect(service.upsertScheduleEntry(state, game)).rejects.toThrow('A new game needs');
  expect(fetch).not.toHaveBeenCalled();
  fetch.mockRestore();
});

test('a camera without the cloud records, and deletes nothing', async () => {
  const session = startSession();
  session.joinCamera();
  // Read after joinCamera, because the service chooses who answers by the state it is given.
  const state = session.getState();
  const kivo = simulator.world.installations.find(other => other.installationId === installationId);
  if (kivo) kivo.camera.offlineSince = Date.now();

  const created = await service.createPublishEvent(state, recordingOf(Practice, null));
  const offlineEventId = created?.offlineEventId ?? '';
  expect(lastRecording()).toMatchObject({
    publishEventId: null,
    offlineEventId,
    streams: [{ includeRtmp: true }, { includeRtmp: false, cameraId: expect.any(String) }],
  });
  const warnings = phone.nativeLogger.records.filter(({ kind }) => kind === 'warning');
  expect(warnings).toEqual([expect.objectContaining({ method: 'toDto' })]);

  // The camera's own id wins.
  expect(await service.extendPublishEvent(state, 'soccer-final', offlineEventId, 30)).toBe(true);
  // The stop at 20:00 plus 30 minutes gives 20:30. The new recording has moved, although the
  // final's id was passed as well.
  expect(lastRecording()?.stopsAt).toBe(Date.parse('2030-05-01T20:30:00Z'));
  const change = { publishEventId: null, offlineEventId, startTime, stopTime, publishEventName: 'Drill' };
  expect(await service.updatePublishEvent(state, change)).toMatchObject({ publishEventName: 'Drill' });
  await expect(service.stopPublishEvent(state, null, null)).rejects.toThrow('The recording has no id');

  expect(await service.deletePublishEvent(state, 'soccer-final')).toBe(false);
  // All three ids are filled in, so the service's own guard lets the call through and the false
  // comes from the strategy.
  expect(await service.deleteScheduleEntry(state, '7101', '7101-season', 'derby')).toBe(false);
});

test('a slow camera has time to answer what would count twice if it were repeated', async () => {
  const session = startSession();
  session.joinCamera();
  const state = session.getState();
  jest.useFakeTimers();
  simulator.fail({ slowMs: 12_000 });
  // Awaiting here would never end, because the fake clock moves only in the next step.
  const answers = Promise.all([
    service.createPublishEvent(state, recordingOf(Practice, null)),
    service.extendPublishEvent(state, 'soccer-final', null, 30),
  ]);
  // The async form lets promises settle between timers, so steps that wait for an answer can go
  // on. A call given up and sent again could make a second recording, or add 60 minutes instead of
  // 30.
  await jest.advanceTimersByTimeAsync(12_000);
  expect(await answers).toEqual([expect.objectContaining({ publishEventName: 'Derby' }), true]);
  jest.useRealTimers();
});

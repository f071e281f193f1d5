/*
 * Checks what selectors read after sequences of actions have gone through the root reducer. Small
 * creators build the actions, `after` folds them over a logged-out state, and a table of cases
 * compares the outcome by content. The tests after the table deal with statuses and with polls,
 * where the question is mostly one of identity: records that did not change must remain the very
 * same objects.
 */
import type { AppAction } from '@/app/state/actions';
import * as actionTypes from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import type { DeviceStatus } from '@/app/state/records/DeviceStatus';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { OverlappingPublishEvent } from '@/app/state/records/OverlappingPublishEvent';
import { type PublishEvent, PublishEventStatus, PublishEventType } from '@/app/state/records/PublishEvent';
import { rootReducer } from '@/app/state/rootReducer';
import {
  getInstallation,
  getInstallationLoading,
  getSortedInstallations,
} from '@/app/state/selectors/installations';
import { getCurrentInstallationDeviceVersion } from '@/app/state/selectors/installationVersion';
import {
  getCompletedPublishEventsSelector,
  getInProgressPublishEventsSelector,
  getPublishEvent,
  getPublishEvents,
  getRecordedOrUploadingPublishEventsSelector,
  getScheduledOrInProgressPublishEventsSelector,
  hasLoadedPublishEventsSelector,
} from '@/app/state/selectors/publishEvents';

/**
 * Its setup status passes the filter of the list. Cases about the filter override it.
 */
const gym: InstallationRecord = { installationId: 'gym', name: 'Gym', schoolId: 'central', setupStatus: 12 };
const field: InstallationRecord = { ...gym, installationId: 'field', name: 'Field' };
/**
 * Names the gym as the installation it replaces, which makes the reducer put a link on the gym's
 * record.
 */
const newGym: InstallationRecord = {
  ...gym,
  installationId: 'new-gym',
  name: 'New gym',
  replacementForInstallationId: 'gym',
};
const recording = (publishEventId: string, others: Partial<PublishEvent> = {}): PublishEvent => ({
  publishEventId,
  publishEventType: PublishEventType.Game,
  startTime: '2026-05-01T18:00:00Z',
  stopTime: '2026-05-01T20:00:00Z',
  team: { teamId: 'tigers', teamName: 'Tigers' },
  ...others,
});
/**
 * Runs from 19:00 to 21:00, so it shares an hour with a recording that has the default times of
 * 18:00 to 20:00. The reducer does not work this out; it stores the overlaps it is given.
 */
const overlap: OverlappingPublishEvent = {
  id: 'other',
  userEnteredStartTime: '2026-05-01T19:00:00Z',
  userEnteredStopTime: '2026-05-01T21:00:00Z',
};

/**
 * The payload is cloned because the reducer writes links and versions into the records of a list.
 * Without the copy they would end up in the constants above and leak into later cases.
 */
const listed = (...payload: InstallationRecord[]): AppAction => ({
  type: actionTypes.HARVO_INSTALLATIONS_LOADED,
  payload: structuredClone(payload),
});
const reloaded = (payload: InstallationRecord): AppAction => ({
  type: actionTypes.HARVO_INSTALLATION_LOADED,
  payload: structuredClone(payload),
});
/**
 * Cloned so that two equal loads share no object. When a test then finds the same state, it is
 * because the contents were compared.
 */
const recorded = (installationId: string, ...publishEvents: PublishEvent[]): AppAction => ({
  type: actionTypes.HARVO_PUBLISH_EVENTS_LOADED,
  payload: { installationId, publishEvents: structuredClone(publishEvents) },
});
/**
 * Reports the same overlaps under two keys. No case has a recording with the key `unknown`, so
 * this also runs the path that must skip a key without making a recording of it.
 */
const overlapping = (...overlaps: OverlappingPublishEvent[]): AppAction => ({
  type: actionTypes.HARVO_OVERLAPPING_PUBLISH_EVENTS_LOADED,
  payload: { final: overlaps, unknown: overlaps },
});
const saved = (newPublishEvent: PublishEvent): AppAction => ({
  type: actionTypes.NEW_RECORDING_SAVE_SUCCESS,
  payload: { installationId: 'gym', newPublishEvent },
});
const deleted = (publishEventId: string): AppAction => ({
  type: actionTypes.DELETE_RECORDING_SUCCESS,
  payload: { publishEventId },
});
const updated = (payload: PublishEvent): AppAction => ({ type: actionTypes.UPDATE_PUBLISH_EVENT, payload });
const reloading: AppAction = { type: actionTypes.HARVO_INSTALLATION_LOADING, payload: 'gym' };
const reloadFailed: AppAction = { type: actionTypes.HARVO_INSTALLATION_LOADED_FAILED, payload: 'gym' };
const logout: AppAction = { type: actionTypes.LOGOUT };

/**
 * An undefined state makes the reducers start from their initial values, so no case sees what
 * another one left behind.
 */
const after = (...actions: AppAction[]) =>
  actions.reduce<RootState>(rootReducer, rootReducer(undefined, logout));
const idsOf = (publishEvents: readonly PublishEvent[] | null) =>
  publishEvents?.map(({ publishEventId, offlineEventId }) => publishEventId ?? offlineEventId);

const replacedBy = (state: RootState) => getInstallation(state, 'gym')?.replacedBy;
const installationIds = (state: RootState) =>
  getSortedInstallations(state).map(({ installationId }) => installationId);
const gymRecordings = (state: RootState) => idsOf(getPublishEvents(state, 'gym'));

// A row holds the name of the behaviour, the actions in order, what to read from the final state,
// and the expected value.
test.each<[string, AppAction[], (state: RootState) => unknown, unknown]>([
  [
    'the list leaves out installations that are unknown or disabled',
    [
      listed(
        { ...gym, installationId: 'unknown', setupStatus: 0 },
        { ...gym, installationId: 'disabled', setupStatus: 17 },
        { ...gym, installationId: 'silent', setupStatus: undefined },
        field,
      ),
    ],
    installationIds,
    ['field', 'silent'],
  ],
  [
    'the list forgets what it no longer holds',
    [listed(gym, field), listed(field)],
    installationIds,
    ['field'],
  ],
  [
    'an installation loaded on its own is stored even when disabled',
    [reloaded({ ...gym, setupStatus: 16 })],
    installationIds,
    ['gym'],
  ],
  [
    'a reload ends, also without an answer',
    [listed(gym), reloading, reloadFailed],
    state => getInstallationLoading(state, 'gym'),
    false,
  ],
  [
    'loading a replacement links the old camera to it',
    [listed(gym), reloaded(newGym)],
    replacedBy,
    'new-gym',
  ],
  ['the link goes with the replacement', [listed(gym, newGym), listed(gym)], replacedBy, undefined],
  [
    'a status for an installation that was dropped meanwhile changes nothing',
    [
      {
        type: actionTypes.SET_INSTALLATION_LATEST_STATUS,
        payload: { installationId: 'gym', latestStatus: { installationId: 'gym', createdAt: '' } },
      },
    ],
    installationIds,
    [],
  ],
  [
    'recordings keep the order of the load',
    [recorded('gym', recording('b'), recording('a'))],
    gymRecordings,
    ['b', 'a'],
  ],
  [
    'a saved recording comes last',
    [recorded('gym', recording('a')), saved(recording('b'))],
    gymRecordings,
    ['a', 'b'],
  ],
  [
    'a saved recording shows once, even if a poll brought it before the reply',
    [recorded('gym', recording('b'), recording('a')), saved(recording('b'))],
    gymRecordings,
    ['b', 'a'],
  ],
  ['a saved recording starts the list', [saved(recording('a'))], gymRecordings, ['a']],
  [
    'a deleted recording is gone at once',
    [recorded('gym', recording('a'), recording('b')), deleted('a')],
    gymRecordings,
    ['b'],
  ],
  [
    'a recording made offline goes by its offline id',
    [recorded('gym', recording('', { offlineEventId: 'offline' }))],
    state => getPublishEvent(state, 'offline')?.offlineEventId,
    'offline',
  ],
  [
    'a poll keeps the overlaps that were loaded apart from it',
    [recorded('gym', recording('final')), overlapping(overlap), recorded('gym', recording('final'))],
    state => getPublishEvent(state, 'final')?.overlappingEvents,
    [overlap],
  ],
  [
    'a recording loaded on its own keeps them too',
    [recorded('gym', recording('final')), overlapping(overlap), updated(recording('final'))],
    state => getPublishEvent(state, 'final')?.overlappingEvents,
    [overlap],
  ],
  [
    'a recording that was moved has no known overlaps',
    [
      recorded('gym', recording('final')),
      overlapping(overlap),
      updated(recording('final', { stopTime: '2026-05-01T18:30:00Z' })),
    ],
    state => getPublishEvent(state, 'final')?.overlappingEvents,
    undefined,
  ],
  [
    'an overlap that is over disappears',
    [
      recorded('gym', recording('final')),
      overlapping(overlap),
      overlapping(),
      recorded('gym', recording('final')),
    ],
    state => getPublishEvent(state, 'final')?.overlappingEvents,
    [],
  ],
  [
    'no recordings are something else than none loaded',
    [recorded('gym')],
    state =>
      ['gym', 'field'].map(id => [getPublishEvents(state, id), hasLoadedPublishEventsSelector(state, id)]),
    [
      [[], true],
      [null, false],
    ],
  ],
  [
    'a log-out forgets everything',
    [listed(gym), recorded('gym', recording('a')), logout],
    state => [installationIds(state), getPublishEvents(state, 'gym'), getPublishEvent(state, 'a')],
    [[], null, null],
  ],
])('%s', (_behaviour, actions, select, expected) => {
  // Compares by content, since creators such as `listed` send clones and identity would fail for
  // them.
  expect(select(after(...actions))).toEqual(expected);
});

test('recordings are listed by their status', () => {
  // Takes in a missing status as well. Its recording gets the id 'undefined', which none of the
  // expected lists holds: a recording without a status is in no list.
  const statuses = [...Object.values(PublishEventStatus), undefined];
  // The status doubles as the id, so the expected lists below can be read as lists of statuses.
  const state = after(recorded('gym', ...statuses.map(status => recording(`${status}`, { status }))));

  expect(idsOf(getInProgressPublishEventsSelector(state, gym))).toEqual(['Recording']);
  expect(idsOf(getScheduledOrInProgressPublishEventsSelector(state, gym))).toEqual([
    'Scheduled',
    'Recording',
  ]);
  // These two are also among the completed ones below, so adding up both lists would count them
  // twice.
  expect(idsOf(getRecordedOrUploadingPublishEventsSelector(state, gym))).toEqual(['Recorded', 'Uploading']);
  expect(idsOf(getCompletedPublishEventsSelector(state, gym))).toEqual([
    'Recorded',
    'Uploading',
    'Uploaded',
    'Failed',
    'Unknown',
  ]);
  // Without an installation the answer is an empty list, not null.
  expect(getCompletedPublishEventsSelector(state, null)).toEqual([]);
});

test('a status gives its version to the installation and stays itself as the camera’s status holds it', () => {
  const detailedStatus = {
    version: '12.12.0',
    lastCameraOsUpdate: { packages: [{ name: 'ostrel-camera-os', version: '12.12.0' }] },
  };
  const status = { installationId: 'gym', createdAt: '2026-05-01T18:00:00Z', detailedStatus };
  // Taken before the action runs, so a write into the original would show up as a difference at
  // the end.
  const asFetched = structuredClone(status);
  const state = after(listed(gym), {
    type: actionTypes.SET_INSTALLATION_LATEST_STATUS,
    payload: { installationId: 'gym', latestStatus: status },
  });

  // Read through the installation, which shows that '12.12.0' was parsed and stored there and not
  // merely kept as text.
  expect(getCurrentInstallationDeviceVersion(state, 'gym')?.minor).toBe(12);
  expect(status).toEqual(asFetched);
});

describe('a poll', () => {
  // The overlaps come before the recordings, which are loaded without any. In a first round there
  // is no recording yet to take them, so they are skipped; in the second they are stored, and the
  // load that follows must keep them.
  const poll = (percentUploaded: number) => [
    reloaded(gym),
    overlapping(overlap),
    recorded('gym', recording('warm-up'), recording('final', { percentUploaded })),
  ];
  // Two rounds bring the state to rest: the first stores the recordings, the second adds the
  // overlap to 'final'. After one round only, the next equal poll would still change something.
  const polled = after(
    listed(gym, field),
    recorded('field', recording('training')),
    ...poll(50),
    ...poll(50),
  );

  test('that brings nothing new leaves the very same state', () => {
    // Asks for the same root object, so every slice has to hand back its own state, not just the
    // one with the installations.
    expect([listed(gym, field), ...poll(50)].reduce(rootReducer, polled)).toBe(polled);
  });

  test('of the status and one of the data take no turns in changing the camera’s report', () => {
    // The same report in two forms: this one does not say how it came, `status` below does. Their
    // equal `createdAt` is what marks them as one report.
    const report = { installationId: 'gym', createdAt: '2026-05-01T18:00:00Z', basicStatus: 1 };
    const status = { ...report, connectionFlow: ConnectionFlow.Cloud };
    // Sends one status to both slices that hold it, the camera's and the installations'.
    const statusPoll = (latestStatus: DeviceStatus): AppAction[] => [
      { type: actionTypes.CAMERA_FETCHED_STATUS, payload: { installationId: 'gym', status: latestStatus } },
      {
        type: actionTypes.SET_INSTALLATION_LATEST_STATUS,
        payload: { installationId: 'gym', latestStatus },
      },
    ];
    // The report arrives without its connection flow in three ways: as a status, with a single
    // installation and within the list.
    const dataPoll = [
      ...statusPoll(report),
      reloaded({ ...gym, latestStatus: report }),
      listed({ ...gym, latestStatus: report }, field),
    ];
    const state = statusPoll(status).reduce(rootReducer, polled);

    // Each action starts from the same state and not from the last result. In a chain, a load that
    // dropped the connection flow could be hidden by a later one that brings it back.
    for (const action of [...dataPoll, ...statusPoll(status)]) expect(rootReducer(state, action)).toBe(state);
    // One minute later makes it another report. It replaces the held one, and the old connection
    // flow is not carried over to it.
    const newer = { ...report, createdAt: '2026-05-01T18:01:00Z' };
    const renewed = rootReducer(state, reloaded({ ...gym, latestStatus: newer }));
    expect(getInstallation(renewed, 'gym')?.latestStatus).toEqual(newer);
  });

  test('that changes one recording leaves all others, and the lists without it', () => {
    // With 51 instead of 50, 'final' is the only record that differs from the round before.
    const state = poll(51).reduce(rootReducer, polled);

    expect(getPublishEvent(state, 'final')?.percentUploaded).toBe(51);
    expect(getPublishEvent(state, 'warm-up')).toBe(getPublishEvent(polled, 'warm-up'));
    // Compares the list itself and not only its recordings, so a selector that builds a new array
    // whenever some recording changes would fail here.
    expect(getPublishEvents(state, 'field')).toBe(getPublishEvents(polled, 'field'));
    // Recordings have a map of their own, so the progress of an upload must not touch the
    // installations.
    expect(state.harvo.installations).toBe(polled.harvo.installations);
  });

  test('that changes one installation leaves all others', () => {
    // Both installations arrive as fresh clones. The gym has a new name, while the clone of the
    // field must give way to the record already held.
    const state = rootReducer(polled, listed({ ...gym, name: 'Stadium' }, field));

    expect(getInstallation(state, 'gym')?.name).toBe('Stadium');
    expect(getInstallation(state, 'field')).toBe(getInstallation(polled, 'field'));
  });
});

/*
 * Takes one field at a time out of sample records, runs the root reducer on the result and calls
 * the functions that the selector modules export, to find those that throw. An incomplete record
 * gets in by two ways: as the payload of actions reduced from a logged-out state, or as the saved
 * state that a new store restores. `withoutEachField` makes the variants, `readEverything` calls
 * the selectors, and `failuresOf` turns a throw into a line of text. A test gathers these lines
 * and compares them with an empty list at its end, so one run names all the fields that fail.
 */
import { readdirSync } from 'node:fs';
import path from 'node:path';
import { legacy_createStore as createStore } from 'redux';
import { savedState } from '@/platform/savedState';
import type { AppAction } from './actions';
import * as actionTypes from './actionTypes';
import { restorable, startPersistence } from './persistence/persistor';
import type { RootState } from './RootState';
import type { DeviceStatus } from './records/DeviceStatus';
import type { InstallationRecord } from './records/InstallationRecord';
import type { LivestreamAccount } from './records/LivestreamAccount';
import { PositionType } from './records/PositionType';
import { type PublishEvent, PublishEventStatus, PublishEventType } from './records/PublishEvent';
import type { RestreamDetail } from './records/RestreamDetail';
import { Sport } from './records/Sport';
import type { Team } from './records/Team';
import { UserRole } from './records/User';
import { WalkthroughKey } from './records/WalkthroughKey';
import { rootReducer } from './rootReducer';

// A selector that throws turns the screen white that reads it, and what was saved does so at every start anew.

const logout: AppAction = { type: actionTypes.LOGOUT };
/**
 * Each variant of the first test is reduced from this one object. A reducer that changed its state
 * in place would carry one variant over into the next.
 */
const empty = rootReducer(undefined, logout);

/**
 * The ids tie the samples together: 'tigers', 'gym', 'youtube' and 'restream' each recur in
 * several records, so selectors that join records find a partner. Change an id in one place and
 * such a join may come out empty and test nothing.
 */
const team: Team = {
  teamId: 'tigers',
  teamName: 'Tigers',
  sportId: Sport.Soccer,
  school: { schoolId: 'central', name: 'Central High School', shortName: 'Central', organizationType: 0 },
  currentSeason: { seasonId: 'spring' },
  gender: 0,
  teamLevel: 0,
  logoUrl: 'https://logos.example/tigers.png',
};

/**
 * Only fields that are filled in here can be taken away. An optional field that a sample leaves
 * out goes untested, so add new fields of these record types to the samples too.
 */
const status: DeviceStatus = {
  installationId: 'gym',
  createdAt: '2026-05-01T18:00:00Z',
  basicStatus: 1,
  detailedStatus: {
    version: '12.12.0',
    lastCameraOsUpdate: { packages: [{ name: 'ostrel-camera-os', version: '12.12.0' }] },
    isRecording: true,
    battery: { stateOfCharge: 0.5, powerSource: 1, timeToEmptyDuringRecording: 600 },
    diskCapacityGb: 500,
    diskUsedGb: 100,
    canPingOstrel: true,
    defaultNetworkInterface: 1,
    networkInterfacesInformation: [
      { networkInterfaceName: 'eth0', ipAddress: '10.0.0.7', macAddress: 'aa:bb' },
    ],
    wifiSsid: 'School',
    wirelessConnections: [{ ssid: 'School', state: 'activated' }],
    privateIpAddress: '10.0.0.7',
  },
  statusCodes: { 201: { statusCode: 201, type: 2, description: 'No power', helpText: 'Plug it in' } },
};

const installation: InstallationRecord = {
  installationId: 'gym',
  name: 'Gym',
  setupStatus: 4 | 8 | 32,
  installationModelSummary: { installationModelId: 'model', series: 400 },
  providerType: 1,
  deviceCondition: 0,
  deviceId: 'gym-device',
  schoolId: 'central',
  secondarySchoolIds: ['westfield'],
  whitelistedTeamIds: ['tigers'],
  featureFlags: 8,
  isTest: false,
  cameras: [{ cameraId: 'left', position: 0, name: 'Left' }],
  streamThumbnails: [{ streamType: 2, cameraId: 'left', url: 'https://stills.example/left.jpg' }],
  latestStatus: status,
  replacementForInstallationId: 'old-gym',
};

/**
 * `team` stands here twice, directly and inside `game`. A variant lacks a field in just one of the
 * two places, because only the objects on the way to that field are copied.
 */
const recording: PublishEvent = {
  publishEventId: 'final',
  publishEventType: PublishEventType.Game,
  publishEventName: 'Final',
  startTime: '2026-05-01T18:00:00Z',
  stopTime: '2026-05-01T20:00:00Z',
  status: PublishEventStatus.Recording,
  teamId: 'tigers',
  team,
  gameId: 'game',
  game: { gameId: 'game', seasonId: 'spring', team, opponentName: 'Westfield', opponentTeamId: 'lions' },
  streams: [{ streamType: 3, status: 1, internalMicVolume: 0 }],
  restreams: [{ restreamId: 'restream', authenticationId: 'youtube', platform: 1, lastKnownStatus: 3 }],
  percentUploaded: 50,
};

const account: LivestreamAccount = {
  id: 'youtube',
  name: 'Central TV',
  platform: 1,
  schoolId: 'central',
  status: 3,
};
const restream: RestreamDetail = {
  id: 'restream',
  destinationState: 4,
  destinationWatchUrl: 'https://watch.example/final',
};
const role = { teamId: 'tigers', userRoles: [UserRole.Coach] };

/**
 * The keys serve twice: as the kind in the test's title and as the name under which the incomplete
 * record replaces the complete one.
 */
const answers = { team, status, installation, recording, account, restream, role };

/**
 * Login leads, since the actions are applied to a logged-out state. Some records go in by more
 * than one action, such as the installation in a list and then alone, because each action has its
 * own way through the reducers.
 */
const actionsOf = (answer: typeof answers): AppAction[] => {
  // These names hide the samples of the same name above. Inside this function `team` may be
  // incomplete, while `answers.team` is the complete one.
  const { team, status, installation, recording, account, restream, role } = answer;
  return [
    { type: actionTypes.LOGIN_SUCCESS, payload: { userId: 'anna', token: 'anna-token' } },
    { type: actionTypes.LOADED_TEAMS_FOR_USER, payload: [role] },
    { type: actionTypes.LOADED_PRIVILEGES_FOR_USER, payload: { tigers: [12] } },
    // Some are compared with those that lack nothing, from both sides.
    {
      type: actionTypes.LOADED_ALL_TEAMS,
      payload: [{ ...answers.team, teamId: 'lions' }, team, { ...answers.team, teamId: 'bears' }],
    },
    {
      type: actionTypes.HARVO_INSTALLATIONS_LOADED,
      payload: ['field', installation, 'hall'].map(record =>
        typeof record === 'string' ? { ...answers.installation, installationId: record } : record,
      ),
    },
    { type: actionTypes.HARVO_INSTALLATION_LOADED, payload: installation },
    { type: actionTypes.INSTALLATION_IN_STACK, payload: 'gym' },
    { type: actionTypes.CAMERA_FETCHED_STATUS, payload: { installationId: 'gym', status } },
    {
      type: actionTypes.SET_INSTALLATION_LATEST_STATUS,
      payload: { installationId: 'gym', latestStatus: status },
    },
    { type: actionTypes.INSTALLATION_SET_STATUS_HISTORY, payload: { gym: [status] } },
    { type: actionTypes.LOAD_ACCOUNTS_LIVESTREAM, payload: [account] },
    { type: actionTypes.SET_RESTREAMS, payload: [restream] },
    {
      type: actionTypes.HARVO_PUBLISH_EVENTS_LOADED,
      payload: { installationId: 'gym', publishEvents: [recording] },
    },
    { type: actionTypes.UPDATE_PUBLISH_EVENT, payload: recording },
    { type: actionTypes.EDIT_RECORDING_BEGIN, payload: { installationId: 'gym', publishEvent: recording } },
  ];
};

test.each(Object.entries(answers))('the cloud may leave out any field of a %s', (kind, complete) => {
  const failures = withoutEachField(complete).flatMap(([field, incomplete]) => {
    // Cloning gives the variant its own records, which otherwise share their untouched parts with
    // the samples. Unlike a round trip through JSON, `structuredClone` keeps a field whose value
    // is undefined.
    const actions = actionsOf(structuredClone({ ...answers, [kind]: incomplete }));
    // The reducing happens inside the callback, so a reducer that throws is reported like a
    // selector that does.
    return failuresOf(field, () => readEverything(actions.reduce(rootReducer, empty)));
  });
  expect(failures).toEqual([]);
});

test('a saved state may lack any field', async () => {
  // Beside the cloud's answers, these are things that the app itself notes down, so that their
  // fields get into the saved state as well.
  const changes: AppAction[] = [
    ...actionsOf(answers),
    {
      type: actionTypes.PROMPTED_LATEST_APP_VERSION,
      payload: { userId: 'anna', version: { full: '4.0.0', major: 4, minor: 0, patch: 0 } },
    },
    {
      type: actionTypes.WALKTHROUGH_VIEWED,
      payload: { userId: 'anna', walkthrough: WalkthroughKey.GettingStarted },
    },
    { type: actionTypes.ADMIN_SET_BASE_URL, payload: { baseUrl: 'https://test.example/' } },
    { type: actionTypes.ADMIN_SET_VEYRA_SSID, payload: { veyraSsid: 'OWN', veyraPassphrase: 'own-secret' } },
    { type: actionTypes.NOTIFS_REGISTRATION_SUCCESS, payload: { arn: 'phone-1' } },
    {
      type: actionTypes.CALIBRATION_SET_LAST_CALIBRATED,
      payload: { installationId: 'gym', calibratedDate: new Date() },
    },
    {
      type: actionTypes.CALIBRATION_SET_SENSOR_IMAGE_POINTS,
      payload: { sensorPosition: PositionType.Left2Sensor, pointMappings: [] },
    },
  ];
  await restart(changes);
  // Read from the storage and not from the store, so that the fields tried are those that really
  // are saved.
  const complete = JSON.parse((await savedState.read('root')) ?? '');

  const failures: string[] = [];
  for (const [field, incomplete] of withoutEachField(complete)) {
    // The last round may have logged the user out.
    await restart(changes);
    // `JSON.stringify` drops a field that is undefined and keeps one that is null. Of `{ a: 1 }`
    // the variants are thus saved as `{}` and `{"a":null}`.
    await savedState.write('root', JSON.stringify(incomplete));
    const restored = await restart([]);
    // Read twice: as restored, and after a logout and all the changes on top of it, because
    // reducers build on the restored state and may stumble over the gap later.
    failures.push(
      ...failuresOf(field, () => readEverything(restored)),
      ...failuresOf(field, () => readEverything([logout, ...changes].reduce(rootReducer, restored))),
    );
  }
  expect(failures).toEqual([]);
});

/** The state after a start on what the phone has saved. */
async function restart(actions: AppAction[]): Promise<RootState> {
  // A new store stands for a new start of the app.
  const store = createStore(restorable(rootReducer));
  startPersistence(store);
  // The scripted phone answers at once.
  await new Promise(resolve => setImmediate(resolve));
  // Dispatched after the wait, when the saved state has been restored; the second wait lets the
  // saving finish before the caller looks at the storage.
  for (const action of actions) store.dispatch(action);
  await new Promise(resolve => setImmediate(resolve));
  return store.getState();
}

/** Most selectors want no more than an installation's id. */
const otherArguments: Record<string, unknown> = {
  getTeams: ['tigers'],
  getTeam: 'tigers',
  getPublishEvent: 'final',
  getLineDetectionPointsForSensors: [PositionType.Left2Sensor],
  getSensorImageUris: [{ sensor: PositionType.Left2Sensor }],
  getStatusHistoryAfterUpdate: 'gym',
  getInProgressPublishEventsSelector: installation,
  getScheduledOrInProgressPublishEventsSelector: installation,
  getRecordedOrUploadingPublishEventsSelector: installation,
  getCompletedPublishEventsSelector: installation,
};

/**
 * The folder is read when the tests load, so a new selector file is covered without being listed.
 * Test files are skipped, because requiring one would register its tests here.
 */
const selectors = readdirSync(path.join(__dirname, 'selectors'))
  .filter(file => !file.includes('.test.'))
  .flatMap(file => Object.entries<unknown>(jest.requireActual(`./selectors/${file}`)));

function readEverything(state: RootState): void {
  for (const [name, select] of selectors) {
    // Results are thrown away; only a throw counts. Exports that are no functions are passed over,
    // and a selector that takes fewer arguments ignores the rest.
    if (typeof select === 'function') select(state, otherArguments[name] ?? 'gym', new Date(0));
  }
}

function failuresOf(field: string, read: () => void): string[] {
  try {
    read();
    return [];
  } catch (error) {
    // The text names the field by its path, as in "without game.team.teamId: TypeError: …".
    return [`without ${field}: ${error}`];
  }
}

type Incomplete = [missing: string, record: object];

/** The record with one field null or missing, for each of its fields however deep. */
function withoutEachField(record: object, place = ''): Incomplete[] {
  // `{ a: 1, b: { c: 2 } }` gives six variants: `a`, `b` and `b.c`, each once null and once
  // undefined.
  return Object.entries(record).flatMap(([field, value]): Incomplete[] => {
    // Copies this level only. What lies beside the changed field is shared with the original, so a
    // variant must not be changed in place.
    const put = (changed: unknown) =>
      Object.assign(Array.isArray(record) ? [...record] : { ...record }, { [field]: changed });
    const isNested = typeof value === 'object' && value !== null;
    const deeper = isNested ? withoutEachField(value, `${place}${field}.`) : [];
    const inside = deeper.map(([missing, changed]): Incomplete => [missing, put(changed)]);
    // Elements of a list are not taken away themselves, only the fields inside them, with paths
    // such as `cameras.0.name`. A list of strings therefore adds nothing here; the list as a whole
    // is nulled one level up.
    if (Array.isArray(record)) return inside;
    return [[place + field, put(null)], [place + field, put(undefined)], ...inside];
  });
}

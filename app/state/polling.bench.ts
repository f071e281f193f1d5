import type { AppAction } from './actions';
import {
  HARVO_INSTALLATION_LOADED,
  HARVO_INSTALLATIONS_LOADED,
  HARVO_OVERLAPPING_PUBLISH_EVENTS_LOADED,
  HARVO_PUBLISH_EVENTS_LOADED,
  HEARTBEAT_SET_LATEST,
  LOADED_ALL_TEAMS,
  LOADED_TEAMS_FOR_USER,
  LOGIN_SUCCESS,
  LOGOUT,
} from './actionTypes';
import type { RootState } from './RootState';
import { type InstallationRecord, ProviderType, SetupStatus } from './records/InstallationRecord';
import { type PublishEvent, PublishEventStatus, PublishEventType } from './records/PublishEvent';
import { PublishEventStreamStatus } from './records/PublishEventStream';
import { Sport } from './records/Sport';
import { StreamType } from './records/StreamType';
import type { Team } from './records/Team';
import { UserRole } from './records/User';
import { rootReducer } from './rootReducer';
import { getKivoDisplayState } from './selectors/heartbeat';
import {
  getInstallation,
  getSchoolIdsForInstallation,
  installationIsInitialized,
} from './selectors/installations';
import {
  getIsInstallationOnLatestDeviceVersion,
  getIsLatestDeviceVersionNewer,
} from './selectors/installationVersion';
import {
  getLivestreamAccounts,
  getlivestreamAuthenticationIds,
  getYouTubeNeedsAttentionIds,
} from './selectors/livestreamAccounts';
import { getIsLivestreamingAllowed } from './selectors/livestreaming';
import { getPublishEvents } from './selectors/publishEvents';
import { getTeam } from './selectors/teams';
import {
  getAvailableInstallationsForUser,
  getUnavailableInstallationsForUser,
} from './selectors/userInstallations';

const installationCount = 200;
const recordingsEach = 100;
const polled = 100;
const indexes = Array.from({ length: installationCount }, (_, index) => index);

/** Prints how long the store takes for a poll when it is full. Machines differ: compare the ratios. */
test('polling', () => {
  const full = fill();
  const sameAgain = poll(polled);
  const oneChanged = poll(polled, { percentUploaded: 51 });
  const afterNews = reduce(full, oneChanged);
  const afterRename = reduce(full, [
    { type: HARVO_INSTALLATION_LOADED, payload: { ...installation(polled), name: 'Stadium' } },
  ]);
  const afterHeartbeat = reduce(full, [heartbeat(polled)]);
  expect(reduce(full, sameAgain)).toBe(full);
  // What a card or a row reads must be the very same, or it draws itself again.
  expect(countChanges(readCards(full), readCards(afterHeartbeat))).toBe(0);
  expect(countChanges(readRows(full), readRows(afterHeartbeat))).toBe(0);
  expect(getPublishEvents(afterNews, idOf(polled))).not.toBe(getPublishEvents(full, idOf(polled)));

  const copy = measure(() => copyPath(full));
  const rows = {
    'plain copy of the path to one recording': copy,
    'poll that brings nothing new': measure(() => reduce(full, sameAgain)),
    'poll that changes one recording': measure(() => reduce(full, oneChanged)),
    'home list after one recording changed': measure(round => readHomeList(round % 2 ? full : afterNews)),
    'home list after one installation changed': measure(round =>
      readHomeList(round % 2 ? full : afterRename),
    ),
    'cards of the home list after a heartbeat': measure(round =>
      readCards(round % 2 ? full : afterHeartbeat),
    ),
    'rows of a recordings list after a heartbeat': measure(round =>
      readRows(round % 2 ? full : afterHeartbeat),
    ),
  };
  for (const [name, microseconds] of Object.entries(rows)) {
    const ratio = (microseconds / copy).toFixed(3);
    process.stdout.write(
      `${name.padEnd(44)}${microseconds.toFixed(1).padStart(9)} µs${ratio.padStart(9)} x\n`,
    );
  }
});

/** In microseconds: the median of many rounds, so that a pause of the machine doesn't count. */
function measure(run: (round: number) => unknown): number {
  const times = Array.from({ length: 200 }, (_, round) => {
    // React Native's test set-up has a `performance` that counts whole milliseconds.
    const start = process.hrtime.bigint();
    run(round);
    return Number(process.hrtime.bigint() - start) / 1000;
  });
  return times.sort((a, b) => a - b)[100] ?? 0;
}

function copyPath(state: RootState): RootState {
  const { harvo } = state;
  const key = recordingId(polled, 0);
  const publishEvents = { ...harvo.publishEvents, [key]: { ...recording(polled, 0), percentUploaded: 51 } };
  return { ...state, harvo: { ...harvo, publishEvents } };
}

function readHomeList(state: RootState) {
  return [getAvailableInstallationsForUser(state), getUnavailableInstallationsForUser(state)];
}

/** What the cards read with every change of the store. */
function readCards(state: RootState): unknown[] {
  return indexes
    .map(idOf)
    .flatMap(id => [
      getInstallation(state, id),
      getKivoDisplayState(state, id),
      getIsLatestDeviceVersionNewer(state, id),
      getIsInstallationOnLatestDeviceVersion(state, id),
      installationIsInitialized(state, id),
    ]);
}

/** The same of one installation's recordings, as if all of them were on screen. */
function readRows(state: RootState): unknown[] {
  const id = idOf(polled);
  const publishEvents = getPublishEvents(state, id) ?? [];
  const ofRows = publishEvents.flatMap(({ teamId, publishEventType }) => [
    getInstallation(state, id),
    getSchoolIdsForInstallation(state, id),
    getTeam(state, teamId),
    getIsLivestreamingAllowed(state, publishEventType),
  ]);
  return [
    publishEvents,
    getLivestreamAccounts(state),
    getYouTubeNeedsAttentionIds(state),
    getlivestreamAuthenticationIds(state),
    ...ofRows,
  ];
}

function countChanges(before: unknown[], after: unknown[]): number {
  return after.filter((answer, index) => answer !== before[index]).length;
}

function reduce(state: RootState, actions: AppAction[]): RootState {
  return actions.reduce<RootState>(rootReducer, state);
}

/** What a poll of one installation brings; `news` is about its first recording. */
function poll(index: number, news: Partial<PublishEvent> = {}): AppAction[] {
  const publishEvents = recordings(index);
  return [
    { type: HARVO_INSTALLATION_LOADED, payload: installation(index) },
    {
      type: HARVO_OVERLAPPING_PUBLISH_EVENTS_LOADED,
      payload: Object.fromEntries(publishEvents.map(({ publishEventId }) => [publishEventId, []])),
    },
    {
      type: HARVO_PUBLISH_EVENTS_LOADED,
      payload: {
        installationId: idOf(index),
        publishEvents: publishEvents.map((publishEvent, number) =>
          number === 0 ? { ...publishEvent, ...news } : publishEvent,
        ),
      },
    },
  ];
}

function heartbeat(index: number): AppAction {
  const at = new Date(0).toISOString();
  return {
    type: HEARTBEAT_SET_LATEST,
    payload: { installationId: idOf(index), heartbeat: { lastHeartbeat: at, lastChecked: at } },
  };
}

function fill(): RootState {
  const teams = indexes.map(team);
  return reduce(rootReducer(undefined, { type: LOGOUT }), [
    { type: LOGIN_SUCCESS, payload: { userId: 'anna' } },
    {
      type: LOADED_TEAMS_FOR_USER,
      payload: teams.map(({ teamId }) => ({ teamId, userRoles: [UserRole.Coach] })),
    },
    { type: LOADED_ALL_TEAMS, payload: teams },
    { type: HARVO_INSTALLATIONS_LOADED, payload: indexes.map(installation) },
    ...indexes.flatMap(index => poll(index)),
    // Overlaps are taken in only for recordings that are there already.
    ...poll(polled),
  ]);
}

const idOf = (index: number) => `installation-${index}`;
const recordingId = (index: number, number: number) => `recording-${index}-${number}`;

function team(index: number): Team {
  return {
    teamId: `team-${index}`,
    teamName: `Team ${index}`,
    sportId: index % 2 ? Sport.Soccer : Sport.Basketball,
    school: { schoolId: `school-${index}`, shortName: `School ${index}` },
  };
}

/** Every other one is a portable camera. */
function installation(index: number): InstallationRecord {
  return {
    installationId: idOf(index),
    name: `Camera ${index}`,
    schoolId: `school-${index - (index % 3)}`,
    setupStatus: SetupStatus.Initialized | SetupStatus.CamerasConfigured,
    installationModelSummary: { installationModelId: 'model', series: index % 2 ? 450 : 150 },
    providerType: ProviderType.Ostrel,
    cameras: [0, 1].map(position => ({
      cameraId: `camera-${position}`,
      position,
      name: `Camera ${position}`,
    })),
    latestStatus: {
      installationId: idOf(index),
      createdAt: '2026-05-01T12:00:00Z',
      detailedStatus: {
        canPingOstrel: true,
        isRecording: false,
        diskCapacityGb: 500,
        diskUsedGb: 120,
        networkInterfacesInformation: [{ networkInterfaceName: 'eth0', ipAddress: '10.0.0.7' }],
      },
      statusCodes: {},
    },
  };
}

function recordings(index: number): PublishEvent[] {
  return Array.from({ length: recordingsEach }, (_, number) => recording(index, number));
}

function recording(index: number, number: number): PublishEvent {
  const { teamId, ...others } = team(index);
  return {
    publishEventId: recordingId(index, number),
    publishEventType: PublishEventType.Game,
    publishEventName: `Game ${number}`,
    startTime: '2026-05-01T18:00:00Z',
    stopTime: '2026-05-01T20:30:00Z',
    status: PublishEventStatus.Uploading,
    percentUploaded: 50,
    teamId,
    team: { teamId, ...others },
    game: { gameId: `game-${number}`, opponentName: 'Westfield', isHome: true },
    streams: [StreamType.Panoramic, StreamType.Tactical, StreamType.ExtraWideTactical].map(streamType => ({
      streamType,
      status: PublishEventStreamStatus.Uploading,
    })),
    restreams: [],
  };
}

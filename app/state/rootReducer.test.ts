/*
 * Runs lists of actions through the whole root reducer and checks the state that comes out, so the
 * slices are tested as the app combines them. In the first table each row replays its actions from
 * the initial state and reads one part of the result. The second table repeats an action with
 * equal but newly made data and expects the very same state object. The last test covers the
 * opposite case: an error that repeats must become a new object, although its text is equal.
 */
import { phone } from '@/platform/phone.web';
import type { AppAction } from './actions';
import * as actionTypes from './actionTypes';
import type { RootState } from './RootState';
import { Journey } from './records/Journey';
import { PanoWorldPointType } from './records/PanoWorldPointType';
import { PositionType } from './records/PositionType';
import { WalkthroughKey } from './records/WalkthroughKey';
import { rootReducer } from './rootReducer';

const login: AppAction = {
  type: actionTypes.LOGIN_SUCCESS,
  payload: { userId: 'anna', token: 'anna-token' },
};
const logout: AppAction = { type: actionTypes.LOGOUT };
/**
 * Privilege 660 is held on both teams, so the union over the teams has three entries, 12, 660 and
 * 10066, and not four.
 */
const privileges: AppAction = {
  type: actionTypes.LOADED_PRIVILEGES_FOR_USER,
  payload: { tigers: [12, 660], lions: [660, 10066] },
};
/**
 * Has no payload. `after` sends it first, to make each slice return its initial state.
 */
const otherAction: AppAction = { type: actionTypes.LOGIN_WITH_TOKEN };
const version = { full: '3.41.0', major: 3, minor: 41, patch: 0 };
const opened = (payload: string): AppAction => ({ type: actionTypes.INSTALLATION_IN_STACK, payload });
const closed = (payload: string): AppAction => ({ type: actionTypes.INSTALLATION_OUT_OF_STACK, payload });
/**
 * Keys the cameras by their place in the arguments: `listed('left', 'right')` gives left the key
 * and position 0, and right 1.
 */
const listed = (...ids: string[]): AppAction => ({
  type: actionTypes.CAMERA_SET_CAMERAS,
  payload: {
    cameras: Object.fromEntries(ids.map((cameraId, position) => [position, { cameraId, position }])),
  },
});
/**
 * Position 0 is the first camera that `listed` creates, so a list has to be in the state before
 * this action can mark anything.
 */
const downloaded: AppAction = {
  type: actionTypes.CAMERA_RAW_IMAGE_DOWNLOAD,
  payload: { position: 0, isDownloaded: true, imageName: 'left.png' },
};
/**
 * `corner` is declared further down. That works because this function is first called in the
 * tables below, when the constant has its value; the same holds for `viewer` and `credentials`.
 */
const plotted = (sensorPosition: PositionType): AppAction => ({
  type: actionTypes.CALIBRATION_SET_SENSOR_IMAGE_POINTS,
  payload: { sensorPosition, pointMappings: [corner] },
});
const corner = { pointType: PanoWorldPointType.TopLeft, point: { x: 0.5, y: 0.4 } };
const viewer = (installationId: string): AppAction => ({
  type: actionTypes.SET_WEBRTC_VIEWER_CREDENTIALS_FOR_INSTALLATION,
  payload: { installationId, credentials },
});
const credentials = { accessKey: 'a', secretKey: 'b', sessionToken: 'c', expiresAt: '2026-05-01T12:00:00Z' };

/**
 * An undefined state makes each slice supply its initial value; the actions are then applied from
 * left to right. `reduce` also passes an index and the array, which `rootReducer` ignores.
 */
const after = (actions: AppAction[]) =>
  actions.reduce<RootState>(rootReducer, rootReducer(undefined, otherAction));

beforeEach(() => {
  // The last test counts the records in the native log, so nothing that an earlier test wrote may
  // be left there.
  phone.reset();
});

// Each row has a name, the actions, a reader and the value it must give. The order of the actions
// matters: privileges that arrive after the log-out must not bring the user back, and closing
// north after south was opened must not clear south. In the server row the visits are one, two,
// one. The current server is then one, while the recent list starts with two, because the second
// visit to one doesn't move it to the front. In the picture row the second download has to turn
// `isUploaded` back to false.
test.each<[string, AppAction[], (state: RootState) => unknown, unknown]>([
  [
    'a privilege on one team counts for any',
    [login, privileges],
    ({ auth }) => auth.user?.privilegesAnyTeam,
    new Set([12, 660, 10066]),
  ],
  ['a late reply signs nobody in', [login, logout, privileges], ({ auth }) => auth.user, null],
  [
    'a log-in keeps the version that the user was told about',
    [{ type: actionTypes.PROMPTED_LATEST_APP_VERSION, payload: { userId: 'anna', version } }, login],
    ({ appVersion }) => appVersion,
    { anna: version },
  ],
  [
    'a new server is offered first, a known one keeps its place',
    ['https://one.example/', 'https://two.example/', 'https://one.example/'].map(baseUrl => ({
      type: actionTypes.ADMIN_SET_BASE_URL,
      payload: { baseUrl },
    })),
    ({ system }) => [system.baseUrl, ...system.recentUrls.slice(0, 2)],
    ['https://one.example/', 'https://two.example/', 'https://one.example/'],
  ],
  [
    'half a pair of access-point credentials returns to the built-in pair',
    [
      { type: actionTypes.ADMIN_SET_VEYRA_SSID, payload: { veyraSsid: 'OWN', veyraPassphrase: '' } },
      otherAction,
    ],
    ({ system }) => [system.veyraSsid, system.veyraPassphrase],
    ['OSTREL-VEYRA', 'cold-hands-2026'],
  ],
  [
    'a screen that closes late leaves the next installation open',
    [opened('north'), opened('south'), closed('north')],
    ({ installation }) => installation.installationId,
    'south',
  ],
  [
    'the phone counts as connected until it has left the camera',
    [{ type: actionTypes.CONNECTED_TO_DEVICE }, { type: actionTypes.DISCONNECTING_FROM_DEVICE }],
    ({ appConnectivity }) => appConnectivity,
    expect.objectContaining({ connectedToLocalDevice: true, disconnectingFromLocalDevice: true }),
  ],
  [
    'a picture that is taken again has to be uploaded again',
    [
      listed('left'),
      downloaded,
      { type: actionTypes.CAMERA_RAW_IMAGE_UPLOAD, payload: { position: 0, isUploaded: true } },
      downloaded,
    ],
    ({ cameraStatus }) => cameraStatus.cameras?.[0]?.isUploaded,
    false,
  ],
  [
    'a reset forgets the camera',
    [
      listed('left'),
      { type: actionTypes.CAMERA_SET_CONNECTION_ISSUE },
      { type: actionTypes.CAMERA_RESET_DATA },
    ],
    ({ cameraStatus }) => [cameraStatus.cameras, cameraStatus.connectionIssue],
    [null, null],
  ],
  [
    'the points of one sensor stay when the other is plotted',
    [plotted(PositionType.Left2Sensor), plotted(PositionType.Right2Sensor), plotted(PositionType.Unknown)],
    ({ calibration }) => calibration.plottedPoints,
    { Left2Sensor: [corner], Right2Sensor: [corner] },
  ],
  [
    'clearing the viewer of one installation leaves the other',
    [
      viewer('north'),
      viewer('south'),
      {
        type: actionTypes.CLEAR_WEBRTC_VIEWER_CREDENTIALS_FOR_INSTALLATION,
        payload: { installationId: 'north' },
      },
    ],
    ({ webRtc }) => webRtc.viewerCredentials,
    { south: credentials },
  ],
  ['a log-out forgets the viewers', [viewer('north'), logout], ({ webRtc }) => webRtc.viewerCredentials, {}],
  [
    'a registration without an id keeps the one before',
    [
      { type: actionTypes.NOTIFS_REGISTRATION_SUCCESS, payload: { arn: 'phone-1' } },
      { type: actionTypes.NOTIFS_REGISTRATION_SUCCESS, payload: { arn: '' } },
    ],
    ({ notifications }) => notifications.arn,
    'phone-1',
  ],
  [
    'a log-in keeps the walkthroughs that were seen',
    [
      {
        type: actionTypes.WALKTHROUGH_VIEWED,
        payload: { userId: 'anna', walkthrough: WalkthroughKey.PracticeMode },
      },
      login,
    ],
    ({ walkthroughs }) => walkthroughs,
    { anna: { getting_started: false, practice_mode: true } },
  ],
  [
    'a journey gathers parameters and keeps its type',
    [
      {
        type: actionTypes.NAVIGATION_STARTED,
        payload: { journeyType: Journey.CameraSetup, journeyParams: { school: 'central' } },
      },
      {
        type: actionTypes.NAVIGATION_STARTED,
        payload: { toRoute: 'home', journeyParams: { installationId: 'north' } },
      },
    ],
    ({ navigationStatus }) => navigationStatus,
    {
      isNavigating: true,
      toRoute: 'home',
      journeyType: 'CameraSetup',
      journeyParams: { school: 'central', installationId: 'north' },
    },
  ],
  [
    'a reset of the stack clears the parameters, but not where the app was going',
    [
      {
        type: actionTypes.NAVIGATION_STARTED,
        payload: { toRoute: 'home', journeyParams: { installationId: 'north' } },
      },
      { type: actionTypes.NAVIGATION_STACK_RESET, payload: { journeyType: Journey.Unknown } },
    ],
    ({ navigationStatus }) => navigationStatus,
    { isNavigating: false, toRoute: 'home', journeyType: 'Unknown', journeyParams: undefined },
  ],
])('%s', (_behaviour, actions, read, expected) => {
  // `toEqual` compares content and treats an undefined property like a missing one, so the last
  // row also passes if `journeyParams` is absent. Whether a record was kept or rebuilt is left to
  // the next table.
  expect(read(after(actions))).toEqual(expected);
});

// Code that compares state by reference sees a change whenever a slice rebuilds its record, even
// with equal content. These actions may therefore change the state once, but not when they are
// repeated.
test.each<AppAction>([
  otherAction,
  logout,
  privileges,
  { type: actionTypes.LOADED_TEAMS_FOR_USER, payload: [{ teamId: 'tigers', userRoles: [] }] },
  { type: actionTypes.CAMERA_FETCHING_STATUS, payload: { isLoading: false } },
  {
    type: actionTypes.CAMERA_FETCHED_STATUS,
    payload: {
      installationId: 'north',
      status: { installationId: 'north', createdAt: '2026-05-01T12:00:00Z' },
    },
  },
  listed('left', 'right'),
  downloaded,
  { type: actionTypes.NETWORK_TESTS_LATEST_LOADED },
  { type: actionTypes.SET_AVAILABLE_NETWORKS, payload: null },
  { type: actionTypes.SET_TERMS_ACCEPTANCE, payload: [] },
  { type: actionTypes.DISMISS_ERROR },
])('$type with nothing new leaves the state the same record', action => {
  // The log-in and the camera come first, so that the privileges have a user to belong to and the
  // download has a camera at position 0.
  const state = after([login, listed('left'), action]);
  // The clone has the same content but new objects, so a slice passes only if it compares values.
  // A check by reference would see a new payload and store it, and `toBe` would fail.
  expect(rootReducer(state, structuredClone(action))).toBe(state);
});

test('a failure that repeats is a new one, and each is logged', () => {
  const failed: AppAction = { type: actionTypes.API_ERROR, payload: 'No recordings' };
  const first = after([failed]);
  // The very same action object is sent again, so the new error record can't owe its identity to a
  // new payload.
  const second = rootReducer(first, failed);

  expect(second.error).toEqual({ error: 'No recordings' });
  // Equal text in a different object: whoever watches the error by reference notices the second
  // failure too.
  expect(second.error).not.toBe(first.error);
  // One record for each of the two failures; a slice that skipped the repeated one would leave a
  // single record.
  expect(phone.nativeLogger.records).toHaveLength(2);
});

/*
 * Builds states from actions and checks which still each sensor gets, from the camera itself or
 * else from the cloud. Further tests make sure that polls neither produce new result objects nor
 * repeat a warning, and that an installation counts as complete only with a picture for each
 * listed head.
 */
import type { AppAction } from '@/app/state/actions';
import {
  CALIBRATION_SET_SYNCED_SCREENSHOTS,
  CAMERA_FETCHING_STATUS,
  CAMERA_RAW_IMAGE_DOWNLOAD,
  CAMERA_SET_CAMERAS,
  HARVO_INSTALLATION_LOADED,
  INSTALLATION_IN_STACK,
  LOGOUT,
} from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import { type CameraSensor, PositionType } from '@/app/state/records/PositionType';
import { rootReducer } from '@/app/state/rootReducer';
import { areAllRawImagesAvailable } from '@/app/state/rules/rawImages';
import { CameraEndpoint } from '@/app/state/tables/cameraEndpoints';
import { getSensorImageUris, getStaticJPGImageUrl } from './cameraImages';

const { Left2Sensor, Right2Sensor } = PositionType;

const after = (...actions: AppAction[]) =>
  actions.reduce<RootState>(rootReducer, rootReducer(undefined, { type: LOGOUT }));

/** The camera's own list, by position. */
const heads = (...positions: number[]): AppAction => {
  // Key, camera id and picture name have different prefixes, so a selector that picks the wrong
  // one is caught.
  const entries = positions.map(position => [
    `key${position}`,
    { cameraId: `head${position}`, position, virtcamName: `virtcam${position}` },
  ]);
  return { type: CAMERA_SET_CAMERAS, payload: { cameras: Object.fromEntries(entries) } };
};

/**
 * Cameras and screenshots are listed in opposite orders, so pairing them by index and not by
 * cameraId would swap the pictures.
 */
const cloud: AppAction[] = [
  {
    type: HARVO_INSTALLATION_LOADED,
    payload: {
      installationId: 'north',
      name: 'North',
      schoolId: 'central',
      cameras: [
        { cameraId: 'right', position: 1, name: 'Right' },
        { cameraId: 'left', position: 0, name: 'Left' },
      ],
    },
  },
  { type: INSTALLATION_IN_STACK, payload: 'north' },
  {
    type: CALIBRATION_SET_SYNCED_SCREENSHOTS,
    payload: [
      { cameraId: 'left', fileInfo: { url: 'https://files.example/left.jpg' } },
      { cameraId: 'right', fileInfo: { url: 'https://files.example/right.jpg' } },
    ],
  },
];

/**
 * The 50 is the default quality of getStaticJPGImageUrl; changing that default means changing this
 * too.
 */
const still = (name: string) => `${CameraEndpoint.CAMERA_FETCH_IMAGE_URL}/${name}/jpg/50?synchronized=true`;
const corners = (...sensors: CameraSensor[]) => sensors.map(sensor => ({ sensor }));

beforeEach(() => {
  // The spy records the calls and still lets the warnings through to the console.
  jest.spyOn(console, 'warn');
});

// In the first row the cloud has stills as well, yet the camera's win, and asking for the left
// sensor twice does no harm. A sensor that isn't in the queue keeps an empty text, even if the
// camera lists it.
test.each<[string, AppAction[], CameraSensor[], { left: string; right: string }]>([
  [
    'from the camera',
    [...cloud, heads(1, 0)],
    [Left2Sensor, Left2Sensor, Right2Sensor],
    { left: still('virtcam0'), right: still('virtcam1') },
  ],
  [
    'from the cloud when the camera isn’t reached',
    cloud,
    [Right2Sensor, Left2Sensor],
    { left: 'https://files.example/left.jpg', right: 'https://files.example/right.jpg' },
  ],
  ['for the asked sensors alone', [heads(0, 1)], [Right2Sensor], { left: '', right: still('virtcam1') }],
  ['from nowhere', [], [Left2Sensor, Right2Sensor], { left: '', right: '' }],
])('corners are plotted on stills %s', (_source, actions, sensors, { left, right }) => {
  const uris = getSensorImageUris(after(...actions), corners(...sensors));
  expect(uris).toEqual({ [Left2Sensor]: left, [Right2Sensor]: right });
});

test('the stills stay the very same while polls bring nothing new about them', () => {
  const state = after(heads(0, 1));
  const polled = rootReducer(state, { type: CAMERA_FETCHING_STATUS, payload: { isLoading: true } });
  // Without a new state object, the check below could pass without any comparison of contents.
  expect(polled).not.toBe(state);

  const uris = getSensorImageUris(state, corners(Left2Sensor));
  // The queue is a new array on each call too, so the same result can only come from comparing
  // contents.
  expect(getSensorImageUris(polled, corners(Left2Sensor))).toBe(uris);
});

test('every head of a fixed camera has a still', () => {
  const state = after(heads(0, 1, 2));
  // An empty address gives undefined here, so a head without a still fails the comparison below.
  const names = [0, 1, 2].map(position => /virtcam\d/.exec(getStaticJPGImageUrl(state, position))?.[0]);
  expect(names).toEqual(['virtcam0', 'virtcam1', 'virtcam2']);
});

// Position 1 is missing between 0 and 2. Both states hold the same camera list, so the second
// lookup must stay silent.
test('a sensor that the camera doesn’t list is reported, once for all polls', () => {
  const state = after(heads(0, 2));
  const polled = rootReducer(state, { type: CAMERA_FETCHING_STATUS, payload: { isLoading: true } });
  for (const each of [state, polled]) expect(getStaticJPGImageUrl(each, Right2Sensor)).toBe('');
  expect(console.warn).toHaveBeenCalledTimes(1);
  expect(console.warn).toHaveBeenCalledWith(
    'Assertion failure: Failed to map position Right2Sensor to a camera in [0,2]',
  );
});

const downloaded = (position: number): AppAction => ({
  type: CAMERA_RAW_IMAGE_DOWNLOAD,
  payload: { position, isDownloaded: true, imageName: `${position}.png` },
});

// An empty list counts as complete because no head lacks a picture, while a list that is still
// null doesn't.
test.each<[string, AppAction[], boolean]>([
  ['every head’s picture', [heads(0, 1), downloaded(0), downloaded(1)], true],
  ['one picture of two', [heads(0, 1), downloaded(0)], false],
  ['no camera list', [], false],
  ['an empty camera list', [heads()], true],
])('an installation with %s can be finished: %#', (_pictures, actions, isAvailable) => {
  expect(areAllRawImagesAvailable(after(...actions).cameraStatus)).toBe(isAvailable);
});

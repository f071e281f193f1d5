import type { AppAction } from '@/app/state/actions';
import * as actionTypes from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import { LiveStreamPlatforms } from '@/app/state/records/LivestreamAccount';
import { type PublishEvent, PublishEventType } from '@/app/state/records/PublishEvent';
import type { RecordingStream } from '@/app/state/records/RecordingStream';
import { RestreamStatus } from '@/app/state/records/Restream';
import { Sport } from '@/app/state/records/Sport';
import { StreamType } from '@/app/state/records/StreamType';
import { rootReducer } from '@/app/state/rootReducer';
import type { EditRecordingState } from '@/app/state/slices/editRecording';
import type { NewRecordingState } from '@/app/state/slices/newRecording';
import {
  getEditRecordingData,
  getIsCreatingNewRecording,
  getIsEditingRecording,
  getLogBuilder,
  getNewRecordingData,
  getSelectedLivestreamAccountId,
} from './recordingForms';

const start = new Date('2026-05-01T18:00:00Z');
const restream = (authenticationId: string, lastKnownStatus: RestreamStatus) => ({
  authenticationId,
  lastKnownStatus,
  platform: LiveStreamPlatforms.YouTube,
});
const final: PublishEvent = {
  publishEventId: 'final',
  publishEventType: PublishEventType.Game,
  startTime: start.toISOString(),
  stopTime: '2026-05-01T19:29:59Z',
  game: { opponentTeamId: 'westfield', opponentName: 'Westfield' },
  restreams: [restream('old', RestreamStatus.Stopped), restream('school', RestreamStatus.Started)],
};

const installed: AppAction = {
  type: actionTypes.HARVO_INSTALLATION_LOADED,
  payload: { installationId: 'gym', name: 'Gym', schoolId: 'central' },
};
const begun: AppAction = {
  type: actionTypes.NEW_RECORDING_BEGIN,
  payload: {
    installationId: 'gym',
    lengthInMinutes: 60,
    publishEventType: PublishEventType.Practice,
    publishEventName: 'Gym Recording',
    selectedTeamId: 'tigers',
    teams: [],
  },
};
const opened = (publishEvent: PublishEvent): AppAction => ({
  type: actionTypes.EDIT_RECORDING_BEGIN,
  payload: { installationId: 'gym', publishEvent },
});
const streamed = (payload: string): AppAction => ({
  type: actionTypes.NEW_RECORDING_SET_LIVE_STREAM_ACCOUNT,
  payload,
});
const logout: AppAction = { type: actionTypes.LOGOUT };

const after = (...actions: AppAction[]) =>
  actions.reduce<RootState>(rootReducer, rootReducer(undefined, logout));

test.each<[string, AppAction[], Partial<NewRecordingState>]>([
  [
    'an emptied name or length keeps the last one',
    [
      { type: actionTypes.NEW_RECORDING_SET_NAME, payload: '' },
      { type: actionTypes.NEW_RECORDING_SET_LENGTH, payload: 0 },
    ],
    { publishEventName: 'Gym Recording', lengthInMinutes: 60 },
  ],
  [
    'a soccer game takes longer than a practice',
    [
      {
        type: actionTypes.NEW_RECORDING_SET_TYPE,
        payload: { publishEventType: PublishEventType.Game, sportId: Sport.Soccer },
      },
    ],
    { publishEventType: PublishEventType.Game, lengthInMinutes: 150 },
  ],
  [
    'a team of another sport changes the length',
    [
      {
        type: actionTypes.NEW_RECORDING_SET_TEAM,
        payload: { newTeamId: 'lions', publishEventType: PublishEventType.Game, sportId: Sport.Football },
      },
    ],
    { selectedTeamId: 'lions', lengthInMinutes: 180 },
  ],
  [
    'the start can return to now',
    [
      { type: actionTypes.NEW_RECORDING_SET_START_DATE_TIME, payload: start },
      { type: actionTypes.NEW_RECORDING_SET_START_DATE_TIME, payload: null },
    ],
    { startDateTime: null },
  ],
  [
    'a failed save can be tried again',
    [{ type: actionTypes.NEW_RECORDING_SAVE }, { type: actionTypes.NEW_RECORDING_SAVE_FAILURE }],
    { saving: false, error: true },
  ],
])('new recording: %s', (_behaviour, actions, fields) => {
  expect(getNewRecordingData(after(installed, begun, ...actions))).toMatchObject(fields);
});

test.each<[string, AppAction[], Partial<EditRecordingState>]>([
  [
    'the form is filled from the recording',
    [],
    {
      publishEventKey: 'final',
      startDateTime: start,
      lengthInMinutes: 89,
      selectedOpponent: { teamId: 'westfield', teamName: 'Westfield' },
      selectedLivestreamAccountId: 'school',
      isRecording: false,
    },
  ],
  [
    'a stopped livestream is none',
    [opened({ ...final, restreams: [restream('old', RestreamStatus.Stopped)] })],
    { selectedLivestreamAccountId: null },
  ],
  [
    'a recording always has a start',
    [{ type: actionTypes.EDIT_RECORDING_SET_START_DATE_TIME, payload: null }],
    { startDateTime: start },
  ],
  [
    'a title can be erased again where there was none',
    [
      opened({ ...final, publishEventName: null }),
      { type: actionTypes.EDIT_RECORDING_SET_NAME, payload: 'F' },
      { type: actionTypes.EDIT_RECORDING_SET_NAME, payload: '' },
    ],
    { publishEventName: '' },
  ],
  ['closing it empties the form', [{ type: actionTypes.EDIT_RECORDING_CLEAR }], { publishEventKey: null }],
])('edited recording: %s', (_behaviour, actions, fields) => {
  expect(getEditRecordingData(after(opened(final), ...actions))).toMatchObject(fields);
});

test('a closed form leaves its team to the next one', () => {
  const state = after(installed, begun, { type: actionTypes.NEW_RECORDING_CLEAR });

  expect(getIsCreatingNewRecording(state)).toBe(false);
  expect(getNewRecordingData(state)).toBeNull();
  expect(state.newRecording.selectedTeamId).toBe('tigers');
});

test('the forms outlive a log-out, but not their installation', () => {
  const state = after(installed, begun, opened(final), logout);

  expect(getIsEditingRecording(state)).toBe(true);
  expect(getIsCreatingNewRecording(state)).toBe(true);
  expect(getNewRecordingData(state)).toBeNull();
});

test('a form is the very same record while neither it nor the accounts change', () => {
  const state = after(installed, begun);
  const later = rootReducer(state, { type: actionTypes.OPPONENT_SELECTOR_SET_IS_LOADING, payload: true });

  expect(later).not.toBe(state);
  expect(getNewRecordingData(later)).toBe(getNewRecordingData(state));
});

describe('a livestream falls on a recorded angle', () => {
  const angle = (cameraId: string, shouldRecord: boolean, shouldRestream: boolean): RecordingStream => ({
    cameraId,
    name: cameraId,
    streamType: StreamType.StaticCamera,
    isDefaultStream: false,
    isRequired: false,
    includeRtmp: false,
    includeScoreboard: false,
    shouldRecord,
    shouldRestream,
  });

  test.each([
    [
      'it moves to the first',
      [angle('a', true, false), angle('b', false, true), angle('c', true, false)],
      ['a'],
    ],
    ['without any, there is none', [angle('a', false, true)], []],
    ['it stays where it can', [angle('a', true, false), angle('b', true, true)], ['b']],
  ])('%s', (_behaviour, recordingStreams, restreamed) => {
    const state = after(
      installed,
      begun,
      { type: actionTypes.NEW_RECORDING_SET_RECORDING_STREAMS, payload: { recordingStreams } },
      { type: actionTypes.EDIT_RECORDING_SET_RECORDING_STREAMS, payload: { recordingStreams } },
    );
    for (const form of [getNewRecordingData(state), getEditRecordingData(state)]) {
      const chosen = form?.recordingStreams.filter(({ shouldRestream }) => shouldRestream);
      expect(chosen?.map(({ cameraId }) => cameraId)).toEqual(restreamed);
    }
  });
});

test.each<[string, AppAction[], string | null, object]>([
  ['no form', [], null, {}],
  [
    'a new recording',
    [begun, streamed('tv')],
    'tv',
    {
      InstallationId: 'gym',
      TeamId: 'tigers',
      LivestreamAccountId: 'tv',
      PublishEventType: 'Practice',
      LengthInMins: 60,
    },
  ],
  [
    'an edited recording, even above a new one',
    [begun, streamed('tv'), opened(final)],
    'school',
    { PublishEventId: 'final', LivestreamAccountId: 'school', IsRecording: false },
  ],
])('the livestream account and the usage events of %s', (_form, actions, accountId, attributes) => {
  const state = after(...actions);

  expect(getSelectedLivestreamAccountId(state)).toBe(accountId);
  expect(getLogBuilder(state).format()).toEqual(attributes);
});

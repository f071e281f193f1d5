/*
 * Tests the choosers of the recording form: the teams, the opponent search, the recorded angles
 * and the angle to livestream. `startForm` fills a session by dispatching the actions for a
 * camera, its teams and a new recording, and `showScreen` draws a screen upon it. The tests then
 * press or type, and check the session's state, the callbacks or the screens left open. Time is
 * faked throughout, so the search's delay passes only when a test advances it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Toast } from '@/app/components/Toast';
import { RecordingScreens } from '@/app/screens/recording/recordingScreens';
import { installationId, startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import type { AppAction } from '@/app/state/actions';
import {
  EDIT_RECORDING_BEGIN,
  HARVO_INSTALLATION_LOADED,
  LOADED_ALL_TEAMS,
  LOADED_TEAMS_FOR_USER,
  NEW_RECORDING_BEGIN,
  NEW_RECORDING_SET_RECORDING_STREAMS,
} from '@/app/state/actionTypes';
import { ModalRoutes, RecordingDataRoutes, SlideFromRightModalRoutes } from '@/app/state/navigation/routes';
import { PublishEventType } from '@/app/state/records/PublishEvent';
import type { RecordingStream } from '@/app/state/records/RecordingStream';
import { Sport } from '@/app/state/records/Sport';
import { StreamType } from '@/app/state/records/StreamType';
import type { Team } from '@/app/state/records/Team';
import { UserRole } from '@/app/state/records/User';
import { simulateServers } from '@/simulator/simulateServers';
import { LiveStreamAngleGroup } from './LiveStreamAngleGroup';

simulateServers();

// Has to come before a screen is drawn, so that the timers it starts are ones the tests can
// advance.
beforeEach(() => jest.useFakeTimers());
// Puts back what a test has spied on, such as `Toast.show`, before the next one runs.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const team = (
  teamId: string,
  teamName: string,
  sportId: Sport,
  schoolId: string,
  shortName: string,
): Team => ({
  teamId,
  teamName,
  sportId,
  school: { schoolId, shortName },
});
/**
 * Three teams belong to the camera's own school and one to its secondary school. The lower-case
 * 'fernbrook' is expected before 'Larkmoor', which a plain comparison of character codes would
 * turn round.
 */
const teams = [
  team('7101', 'Varsity Girls Soccer', Sport.Soccer, '501', 'Larkmoor'),
  team('7102', 'Football', Sport.Football, '501', 'Larkmoor'),
  team('7103', 'Basketball', Sport.Basketball, '501', 'Larkmoor'),
  team('7201', 'Lacrosse', Sport.Lacrosse, '502', 'fernbrook'),
];

/** A new recording of the girls' soccer team. */
function startForm({ series = 400, recordingStreams = [] as RecordingStream[], coached = '' } = {}) {
  const session = startSession();
  const installation = {
    installationId,
    name: 'Larkmoor',
    schoolId: '501',
    secondarySchoolIds: ['502'],
    // It would record only soccer.
    isTest: true,
    installationModelSummary: { series },
  };
  session.dispatch({ type: HARVO_INSTALLATION_LOADED, payload: installation });
  session.dispatch({ type: LOADED_ALL_TEAMS, payload: teams });
  // With the default '' no id matches and the user is a participant everywhere. With '7102' the
  // user coaches Football alone.
  const roleOn = (teamId: string) => (teamId === coached ? UserRole.Coach : UserRole.Participant);
  session.dispatch({
    type: LOADED_TEAMS_FOR_USER,
    payload: teams.map(({ teamId }) => ({ teamId, userRoles: [roleOn(teamId)] })),
  });
  // The selected team 7101 is the one that the list of teams must show as checked, and whose sport
  // the opponent search follows.
  session.dispatch({
    type: NEW_RECORDING_BEGIN,
    payload: {
      installationId,
      lengthInMinutes: 60,
      publishEventType: PublishEventType.Game,
      publishEventName: 'Larkmoor Recording',
      selectedTeamId: '7101',
      teams,
    },
  });
  session.dispatch({ type: NEW_RECORDING_SET_RECORDING_STREAMS, payload: { recordingStreams } });
  return session;
}

// Lacrosse stays first in each case, because the schools are ordered before their teams. Within
// Larkmoor, series 400 puts soccer ahead of Basketball and Football, while series 100 leaves the
// three by name. Coaching Football lifts it above soccer, but not above the other school.
test.each([
  [
    'a portable camera, soccer first',
    400,
    '',
    ['Lacrosse', 'Varsity Girls Soccer', 'Basketball', 'Football'],
  ],
  ['a fixed camera, by name', 100, '', ['Lacrosse', 'Basketball', 'Football', 'Varsity Girls Soccer']],
  ['any, the own one first', 400, '7102', ['Lacrosse', 'Football', 'Varsity Girls Soccer', 'Basketball']],
])('the teams at %s, school by school', (_camera, series, coached, names) => {
  const session = startForm({ series, coached });
  const { openScreens } = showScreen(session, RecordingScreens(), ModalRoutes.SCHOOL_OPTIONS, {
    isNew: true,
  });
  const options = screen.getAllByRole('radio');
  expect(options).toHaveLength(names.length);
  // A string matches a part of the text, so a row may show more than the team's name.
  for (const [index, name] of names.entries()) expect(options[index]).toHaveTextContent(name);
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Varsity Girls Soccer');

  // One press both stores the team and closes the chooser, which leaves only 'home' open.
  fireEvent.press(screen.getByText('Football'));
  expect(session.getState().newRecording.selectedTeamId).toBe('7102');
  expect(openScreens()).toEqual(['home']);
});

/**
 * Dispatched after `startForm`, this leaves a new and an edited recording in the state at once,
 * each with a team of its own.
 */
function editRecordingOf(teamId: string): AppAction {
  const times = { startTime: '2031-05-04T12:00:00.000Z', stopTime: '2031-05-04T14:00:00.000Z' };
  const publishEvent = { publishEventId: 'final', publishEventType: PublishEventType.Game, teamId, ...times };
  return { type: EDIT_RECORDING_BEGIN, payload: { installationId, publishEvent } };
}

describe('the search for an opponent', () => {
  // Advancing the clock fires the timers that are due. The rounds after it give the promises they
  // started turns to settle, as an answer passes through several of them before it is drawn.
  async function waitFor(ms: number) {
    await act(async () => {
      jest.advanceTimersByTime(ms);
      for (let round = 0; round < 50; round += 1) await new Promise(resolve => setImmediate(resolve));
    });
  }

  // Without a session of its own a test searches for the soccer team. The callbacks are returned
  // so that it can tell which one was called, and with what.
  function openSearch(session = startForm()) {
    const params = {
      onOstrelOpponentPress: jest.fn(),
      onNonOstrelOpponentPress: jest.fn(),
      onBack: jest.fn(),
    };
    const { openScreens } = showScreen(
      session,
      RecordingScreens(),
      RecordingDataRoutes.OPPONENT_SELECTOR,
      params,
    );
    return { ...params, openScreens };
  }
  const type = (text: string) => fireEvent.changeText(screen.getByRole('searchbox'), text);

  // The spinner shows from 'Nor' on, although the search still waits. 'Northgate', typed after 400
  // ms, starts the wait anew: another 400 ms later there is no result yet, and the last 100 ms
  // complete the 500 since the last change.
  test('begins with the third letter, waits for the last one, and gives back what is chosen', async () => {
    const { onOstrelOpponentPress, openScreens } = openSearch();
    type('No');
    expect(screen.queryByText('Results')).toBeNull();
    type('Nor');
    screen.getByTestId('loadingSpinnerTestID');
    await waitFor(400);
    type('Northgate');
    await waitFor(400);
    screen.getByTestId('loadingSpinnerTestID');
    await waitFor(100);
    fireEvent.press(screen.getByText('Varsity Girls Soccer - Elmer, NE'));
    // Comparing the whole list of calls also proves that there was just one.
    expect(onOstrelOpponentPress.mock.calls).toEqual([[expect.objectContaining({ teamId: '8101' })]]);
    expect(openScreens()).toEqual(['home']);
  });

  test('takes a name that nobody knows', async () => {
    const { onNonOstrelOpponentPress } = openSearch();
    type('Elm & Oak');
    await waitFor(500);
    screen.getByText('No Results');
    fireEvent.press(screen.getByText('Add Elm & Oak as a non-Ostrel opponent'));
    // A listed team is given back as an object, but this one as the bare text that was typed.
    expect(onNonOstrelOpponentPress.mock.calls).toEqual([['Elm & Oak']]);
  });

  test('is for the team of the recording that a notification opened above a new one', async () => {
    const session = startForm();
    // Begun last, the edited recording of Football has to win over the new one of soccer, so the
    // results are football teams.
    session.dispatch(editRecordingOf('7102'));
    openSearch(session);
    type('Southgate');
    await waitFor(500);
    screen.getByText('Varsity Football - Tarn, KS');
    expect(screen.queryByText(/Soccer/)).toBeNull();
  });
});

/**
 * The name serves as camera id too, so angles with different names are different cameras. `fields`
 * is spread last and can override any default.
 */
const angle = (
  name: string,
  shouldRecord: boolean,
  fields: Partial<RecordingStream> = {},
): RecordingStream => ({
  name,
  cameraId: name,
  streamType: StreamType.StaticCamera,
  isDefaultStream: false,
  isRequired: false,
  includeRtmp: false,
  includeScoreboard: false,
  shouldRecord,
  shouldRestream: false,
  ...fields,
});

// Switching off One would leave no recorded angle, and switching on Five would make a fifth.
test.each([
  ['One', ['One'], 'At least one recording angle is required.'],
  ['Five', ['One', 'Two', 'Three', 'Four'], 'A maximum of four recording angles is allowed.'],
])('an angle that can’t be changed tells why', (pressed, recorded, reason) => {
  // The empty implementation keeps the toast from being shown while its arguments are recorded.
  const show = jest.spyOn(Toast, 'show').mockImplementation();
  const names = ['One', 'Two', 'Three', 'Four', 'Five'];
  const recordingStreams = names.map(name => angle(name, recorded.includes(name)));
  const session = startForm({ recordingStreams });
  showScreen(session, RecordingScreens(), SlideFromRightModalRoutes.ADJUST_RECORDING_ANGLES);
  fireEvent.press(screen.getByRole('checkbox', { name: pressed }));
  expect(show).toHaveBeenCalledWith(expect.objectContaining({ text: reason }));
  expect(session.getState().newRecording.recordingStreams).toEqual(recordingStreams);
});

// Tactical is livestreamed at first. Unchecking it hands the livestream to Left, the first angle
// still recorded, and pressing Right moves it there.
test('the livestream moves on from an angle that is no longer recorded, and where the user wants it', () => {
  const recordingStreams = [
    angle('Tactical', true, { streamType: StreamType.Tactical, cameraId: null, shouldRestream: true }),
    angle('Left', true),
    angle('Right', true),
  ];
  const session = startForm({ recordingStreams });
  // Reads the state anew at each call. An angle without the livestream yields an empty array,
  // which `flatMap` drops, so a list of one name proves that no second angle is livestreamed.
  const livestreamed = () =>
    session
      .getState()
      .newRecording.recordingStreams.flatMap(stream => (stream.shouldRestream ? stream.name : []));
  showScreen(session, RecordingScreens(), SlideFromRightModalRoutes.ADJUST_RECORDING_ANGLES);
  fireEvent.press(screen.getByRole('checkbox', { name: 'Tactical' }));
  expect(livestreamed()).toEqual(['Left']);
  // The chooser goes before the group is drawn, so that the queries below find only the group's
  // rows.
  screen.unmount();

  render(
    <Provider store={session}>
      <LiveStreamAngleGroup recordingStreams={session.getState().newRecording.recordingStreams} />
    </Provider>,
  );
  // Two, not three: Tactical is no longer recorded and can't be chosen for the livestream.
  expect(screen.getAllByRole('radio')).toHaveLength(2);
  fireEvent.press(screen.getByText('Right'));
  expect(livestreamed()).toEqual(['Right']);
});

import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { Toast } from '@/app/components/Toast';
import {
  createNewRecording,
  setInstallationIdOnEditRecording,
  setLengthOnEditRecording,
  setLivestreamAccountOnEditRecording,
  setLivestreamDisabledOnEditRecording,
  setNameOnEditRecording,
  setOpponentTeamAndNameOnEditRecording,
  setStartDateTimeOnEditRecording,
  showEditRecording,
} from '@/app/connectivity';
import { openCamera, settle as settleRequests } from '@/app/connectivity/recordings/openCamera.fixture';
import { RecordingScreens } from '@/app/screens/recording/recordingScreens';
import { showScreen } from '@/app/start/showScreen.fixture';
import type { AppAction, AsyncAction } from '@/app/state/actions';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { ModalRoutes, SlideFromRightModalRoutes } from '@/app/state/navigation/routes';
import { getPublishEvent } from '@/app/state/selectors/publishEvents';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';

const simulator = simulateServers();
const installationId = 'larkmoor-gym';
const { EDIT_RECORDING } = SlideFromRightModalRoutes;

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const settle = (ms = 1000) => act(() => settleRequests(ms));

type Session = Awaited<ReturnType<typeof openCamera>>;

/** What a tap on a notification or on a recording in the list does. */
function fillForm({ dispatch, getState }: Session, publishEventKey: string) {
  const recording = getPublishEvent(getState(), publishEventKey);
  if (!recording) throw new Error(`There is no recording "${publishEventKey}".`);
  dispatch(showEditRecording(recording));
  return { installationId, publishEventKey };
}

async function openForm(publishEventKey: string) {
  const session = await openCamera(installationId);
  const shown = showScreen(session, RecordingScreens(), EDIT_RECORDING, fillForm(session, publishEventKey));
  await settle();
  return { session, ...shown };
}

const title = () => screen.getByTestId('nameOptionTestID');
const update = () => fireEvent.press(screen.getByTestId('updateRecordingButton'));

/** Presses the back button. When there is something to lose, it asks first. */
function isAskedToDiscard() {
  fireEvent.press(screen.getByTestId('edit-recording-back-button'));
  const isAsked = phone.alert.open.length > 0;
  if (isAsked) phone.alert.press('No');
  return isAsked;
}

test.each<[string, (session: Session) => AppAction | AsyncAction]>([
  ['length', () => setLengthOnEditRecording(30)],
  ['livestream', () => setLivestreamAccountOnEditRecording('larkmoor-tv')],
  [
    'start, even to the same time',
    ({ getState }) => setStartDateTimeOnEditRecording(new Date(getState().editRecording.startDateTime)),
  ],
])('a changed %s can be saved, and isn’t lost without a question', async (_what, change) => {
  const { session } = await openForm('basketball-practice');
  expect(screen.getByTestId('updateRecordingButton')).toBeDisabled();
  act(() => void session.dispatch(change(session) as AppAction));
  expect(screen.getByTestId('updateRecordingButton')).toBeEnabled();
  expect(isAskedToDiscard()).toBe(true);
});

test.each([
  ['a typed name', null],
  ['another team of the same school', '8102'],
])('an opponent can take the place of %s, though the title stays the same', async (_former, formerTeamId) => {
  const recording = simulator.recording('basketball-playoff');
  recording.publishEventName = "Larkmoor High vs Northgate High Boys' Varsity Basketball";
  if (recording.game) recording.game.opponentTeamId = formerTeamId;
  const { session } = await openForm('basketball-playoff');
  const opponent = { teamId: '8103', teamName: 'Varsity Boys Basketball', teamSchoolName: 'Northgate High' };
  act(() => void session.dispatch(setOpponentTeamAndNameOnEditRecording(opponent)));
  expect(session.getState().editRecording.publishEventName).toBe(recording.publishEventName);
  expect(screen.getByTestId('updateRecordingButton')).toBeEnabled();
  expect(isAskedToDiscard()).toBe(true);
});

test('who takes a change back leaves without a question', async () => {
  const { session, openScreens } = await openForm('basketball-practice');
  fireEvent.changeText(title(), 'Open practice');
  fireEvent.changeText(title(), 'Basketball practice');
  for (const id of ['larkmoor-stadium', installationId]) {
    act(() => void session.dispatch(setInstallationIdOnEditRecording(id)));
    await settle();
  }
  expect(isAskedToDiscard()).toBe(false);
  expect(openScreens()).toEqual(['home']);
});

test('who takes a change back after a failed attempt to save it can save that, too', async () => {
  // Otherwise another recording is in its way.
  simulator.world.recordings = [simulator.recording('basketball-practice')];
  const { openScreens } = await openForm('basketball-practice');
  fireEvent.changeText(title(), 'Open practice');
  const endFailure = simulator.fail(500, '/publish-events/');
  update();
  await settle();
  endFailure();
  fireEvent.changeText(title(), 'Basketball practice');
  expect(isAskedToDiscard()).toBe(true);
  update();
  await settle();
  expect(openScreens()).toEqual(['home']);
});

test('what the office changes while the cloud looks for overlaps stays', async () => {
  const recording = simulator.recording('volleyball-practice');
  // Otherwise another recording is in its way.
  simulator.world.recordings = [recording];
  await openForm('volleyball-practice');
  fireEvent.changeText(title(), 'Open practice');
  const endFailure = simulator.fail({ slowMs: 3000 }, 'overlapping-events');
  update();
  await settle();
  endFailure();
  const stopsAt = recording.stopsAt + 30 * 60_000;
  recording.stopsAt = stopsAt;
  await settle(4000);
  expect(recording).toMatchObject({ publishEventName: 'Open practice', stopsAt });
});

test('a notification brings another recording into the open form, or the same one as it is stored', async () => {
  const { session, openScreens } = await openForm('basketball-practice');
  for (const [key, name] of [
    ['basketball-practice', 'Basketball practice'],
    ['volleyball-practice', 'Volleyball practice'],
  ] as const) {
    fireEvent.changeText(title(), 'Open practice');
    act(() => NavigationService.navigate(EDIT_RECORDING, fillForm(session, key)));
    await settle();
    expect(title()).toHaveProp('defaultValue', name);
    expect(screen.getByTestId('updateRecordingButton')).toBeDisabled();
  }
  act(() => NavigationService.back());
  await settle();
  expect(session.getState().editRecording.publishEventKey).toBeNull();
  expect(openScreens()).toEqual(['home']);
});

test.each([
  ['another recording', 'volleyball-practice'],
  ['the same recording', 'basketball-practice'],
])('a form that leaves the screen lets the next one be, of %s', async (_what, next) => {
  const { session } = await openForm('basketball-practice');
  act(() => {
    NavigationService.back();
    fillForm(session, next);
  });
  await settle();
  expect(session.getState().editRecording.publishEventKey).toBe(next);
});

test('what is in the way of a new recording is not asked about above it', async () => {
  const session = await openCamera(installationId);
  session.dispatch(createNewRecording(installationId, '7102'));
  showScreen(session, RecordingScreens(), ModalRoutes.NEW_RECORDING);
  await settle();
  const endFailure = simulator.fail({ slowMs: 3000 }, 'overlapping-events');
  fireEvent.press(screen.getByTestId('add-button'));
  act(() => NavigationService.navigate(EDIT_RECORDING, fillForm(session, 'basketball-practice')));
  await settle(4000);
  expect(screen.queryByText('Overlapping Events')).toBeNull();

  endFailure();
  fireEvent.changeText(title(), 'Open practice');
  update();
  await settle();
  fireEvent.press(screen.getByText('Update Event'));
  await settle();
  expect(simulator.recording('basketball-practice').publishEventName).toBe('Open practice');
  expect(screen.getByTestId('add-button')).toBeEnabled();
});

test('a recording that begins while the phone is in a pocket keeps its start', async () => {
  const { session } = await openForm('volleyball-practice');
  const { startDateTime } = session.getState().editRecording;
  jest.setSystemTime(startDateTime.getTime() + 10 * 60_000);
  for (const state of ['background', 'active'] as const) {
    act(() => {
      phone.foreground.state = state;
    });
  }
  expect(session.getState().editRecording.startDateTime).toBe(startDateTime);
  await settle();
  expect(screen.queryByTestId('date-picker')).toBeNull();
  expect(screen.queryByTestId('delete-recording')).toBeNull();
});

test.each([
  ['a question', 'delete-recording', 'Delete'],
  ['a list of cameras', 'installationSelectorTestID', 'Larkmoor Stadium'],
])('a game that has begun stays where it is, though %s was open before', async (_what, row, answer) => {
  const show = jest.spyOn(Toast, 'show').mockImplementation();
  const { session } = await openForm('basketball-playoff');
  fireEvent.press(within(screen.getByTestId(row)).getByRole('button'));
  await settle();
  const button = screen.getByText(answer);
  jest.setSystemTime(session.getState().editRecording.startDateTime.getTime() + 1000);
  await settle();
  fireEvent.press(button);
  await settle();
  expect(session.getState().editRecording).toMatchObject({ installationId, saving: false });
  expect(simulator.recording('basketball-playoff').installationId).toBe(installationId);
  expect(screen.queryByTestId('delete-recording')).toBeNull();
  expect(show.mock.calls).toMatchObject([[{ text: expect.stringContaining('already started') }]]);
});

test.each<[string, (start: Date) => AppAction | AsyncAction]>([
  ['start', start => setStartDateTimeOnEditRecording(new Date(start.getTime() + 60 * 60_000))],
  ['camera', () => setInstallationIdOnEditRecording('larkmoor-stadium')],
])('a game that begins takes back another %s, and says so', async (_what, change) => {
  const show = jest.spyOn(Toast, 'show').mockImplementation();
  const { session } = await openForm('basketball-playoff');
  const { startDateTime } = session.getState().editRecording;
  act(() => void session.dispatch(change(startDateTime) as AppAction));
  await settle();
  jest.setSystemTime(startDateTime.getTime() + 1000);
  await settle();
  expect(session.getState().editRecording).toMatchObject({ installationId, startDateTime });
  expect(show.mock.calls).toMatchObject([[{ text: expect.stringContaining('already started') }]]);
  expect(screen.getByTestId('updateRecordingButton')).toBeDisabled();
  expect(isAskedToDiscard()).toBe(false);
});

test.each<[string, (start: Date) => AppAction | AsyncAction]>([
  ['time', start => setStartDateTimeOnEditRecording(new Date(start.getTime() + 24 * 60 * 60_000))],
  ['camera', () => setInstallationIdOnEditRecording('larkmoor-stadium')],
])('the warning of an overlap goes when another %s is chosen', async (_what, change) => {
  const { session } = await openForm('volleyball-practice');
  const warning = 'This event overlaps another event.';
  expect(screen.getByText(warning)).toBeOnTheScreen();
  act(() => void session.dispatch(change(session.getState().editRecording.startDateTime) as AppAction));
  await settle();
  expect(screen.queryByText(warning)).toBeNull();
});

test('the warning of an overlap stays for a longer recording, and comes back with the old time', async () => {
  const { session } = await openForm('volleyball-practice');
  const { startDateTime } = session.getState().editRecording;
  const isWarned = () => screen.queryByText('This event overlaps another event.') !== null;
  act(() => void session.dispatch(setLengthOnEditRecording(150)));
  expect(isWarned()).toBe(true);
  for (const hours of [24, 0]) {
    const start = new Date(startDateTime.getTime() + hours * 60 * 60_000);
    act(() => void session.dispatch(setStartDateTimeOnEditRecording(start)));
    expect(isWarned()).toBe(hours === 0);
  }
});

const fixedCameras = ['Larkmoor Gym', 'Larkmoor Stadium', 'Quillhaven Main Court', 'Quillhaven Stadium'];
test.each([
  ['a soccer game', '7101', 'Coach', ['Away Game Kivo', 'Larkmoor Kivo', ...fixedCameras].sort()],
  ['a basketball game', '7103', 'Coach', fixedCameras],
  ['a soccer game of others', '7101', 'Participant', fixedCameras],
])(
  '%s moves to fixed cameras, to portable ones that record its team, and back',
  async (_what, teamId, role, cameras) => {
    const [person] = simulator.world.people;
    // The office knows the cameras of two schools.
    person?.schoolRoles.push({ schoolId: '502', roles: ['Administrator'] });
    for (const teamRole of person?.teamRoles ?? []) teamRole.userRoles = [role];
    simulator.recording('basketball-playoff').teamId = teamId;
    await openForm('basketball-playoff');
    for (const name of [cameras[0], 'Larkmoor Gym']) {
      fireEvent.press(screen.getByTestId('installationSelectorTestID'));
      await settle();
      expect(screen.getAllByRole('radio').map(({ props }) => props.testID)).toEqual(cameras);
      fireEvent.press(screen.getByText(name ?? ''));
      await settle();
    }
    expect(screen.getByTestId('updateRecordingButton')).toBeDisabled();
  },
);

test('a game leaves a portable camera that can’t record its team', async () => {
  const kivo = 'larkmoor-kivo';
  const recording = simulator.recording('basketball-playoff');
  recording.installationId = kivo;
  const session = await openCamera(kivo);
  showScreen(session, RecordingScreens(), EDIT_RECORDING, fillForm(session, 'basketball-playoff'));
  await settle();
  fireEvent.press(screen.getByTestId('installationSelectorTestID'));
  await settle();
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Larkmoor Kivo');
  fireEvent.press(screen.getByText('Larkmoor Gym'));
  await settle();
  update();
  await settle();
  expect(recording.installationId).toBe(installationId);
});

test('a recording that begins by being saved is just told as updated', async () => {
  const show = jest.spyOn(Toast, 'show').mockImplementation();
  const { session } = await openForm('basketball-practice');
  act(() => void session.dispatch(setStartDateTimeOnEditRecording(new Date(Date.now() - 60_000))));
  simulator.fail({ slowMs: 1000 });
  update();
  await settle(5000);
  expect(simulator.recording('basketball-practice').startsAt).toBeLessThanOrEqual(Date.now());
  expect(show.mock.calls).toMatchObject([[{ text: 'Event Updated' }]]);
});

test('the form keeps its place while the accounts for another camera are loaded', async () => {
  await openForm('basketball-playoff');
  const list = screen.getByTestId('recording-scroll-view');
  fireEvent.press(screen.getByText('Camera'));
  fireEvent.press(screen.getByText('Larkmoor Stadium'));
  // A screen reader finds it below the cover.
  expect(screen.getByTestId('updateRecordingButton')).toBeDisabled();
  await settle();
  expect(screen.getByTestId('updateRecordingButton')).toBeEnabled();
  expect(screen.getByTestId('recording-scroll-view')).toBe(list);
});

test.each([
  ['the cloud looks for overlaps', 'overlapping-events', 'Your changes were not saved.'],
  ['the changes are saved', '/publish-events/', 'Event Updated'],
])('who leaves while %s isn’t asked, and is told the outcome', async (_when, slow, outcome) => {
  const show = jest.spyOn(Toast, 'show').mockImplementation();
  // Otherwise another recording is in its way.
  simulator.world.recordings = [simulator.recording('volleyball-practice')];
  const { openScreens } = await openForm('volleyball-practice');
  fireEvent.changeText(title(), 'Open practice');
  simulator.fail({ slowMs: 3000 }, slow);
  update();
  await settle();
  expect(isAskedToDiscard()).toBe(false);
  await settle();
  expect(openScreens()).toEqual(['home']);
  await settle(4000);
  expect(show.mock.calls).toMatchObject([[{ text: outcome }]]);
});

test.each<[string, string[], () => AppAction | AsyncAction]>([
  ['it is switched off', [], setLivestreamDisabledOnEditRecording],
  ['its account was unlinked', ['larkmoor-youtube'], () => setNameOnEditRecording('Derby')],
])('viewers of a running recording keep their livestream until the user agrees: %s', async (...row) => {
  const [, unlinked, change] = row;
  const { world } = simulator;
  world.livestreamAccounts = world.livestreamAccounts.filter(({ id }) => !unlinked.includes(id));
  const { session, openScreens } = await openForm('basketball-rivals');
  act(() => void session.dispatch(change() as AppAction));
  update();
  expect(phone.alert.open).toMatchObject([{ title: 'Stop Streaming' }]);
  phone.alert.press('Cancel');
  await settle();
  expect(openScreens()).toContain(EDIT_RECORDING);

  update();
  act(() => phone.alert.press('Stop'));
  await settle();
  expect(openScreens()).toEqual(['home']);
});

test('a recording that can’t be deleted stays open, and says so', async () => {
  const { openScreens } = await openForm('basketball-playoff');
  fireEvent.press(screen.getByTestId('delete-recording'));
  await settle();
  screen.getByText('• Livestream');
  const endFailure = simulator.fail(500, '/delete');
  fireEvent.press(screen.getByText('Delete'));
  await settle();
  screen.getByText('Unable to save changes, please try again.');

  endFailure();
  fireEvent.press(screen.getByTestId('delete-recording'));
  await settle();
  fireEvent.press(screen.getByText('Delete'));
  await settle();
  expect(openScreens()).toEqual(['home']);
});

test('nothing is deleted without a word about what goes with it, if only the network is bad', async () => {
  const show = jest.spyOn(Toast, 'show').mockImplementation();
  await openForm('basketball-playoff');
  const endFailure = simulator.fail('offline', 'canDeleteInfo');
  fireEvent.press(screen.getByTestId('delete-recording'));
  await settle();
  expect(screen.queryByText('Delete')).toBeNull();
  expect(show.mock.calls).toMatchObject([[{ text: 'Unable to save changes, please try again.' }]]);

  endFailure();
  fireEvent.press(screen.getByTestId('delete-recording'));
  await settle();
  screen.getByText('• Livestream');
});

test('nobody is asked to try a deletion again once the recording has begun', async () => {
  const { session } = await openForm('basketball-practice');
  simulator.fail(500, '/publish-events/');
  fireEvent.press(screen.getByTestId('delete-recording'));
  await settle();
  fireEvent.press(screen.getByText('Delete'));
  await settle();
  screen.getByText('Unable to save changes, please try again.');
  jest.setSystemTime(session.getState().editRecording.startDateTime.getTime() + 1000);
  await settle();
  expect(screen.queryByText('Unable to save changes, please try again.')).toBeNull();
});

test('an answer about a livestream is for the form that asked', async () => {
  const { session, openScreens } = await openForm('basketball-rivals');
  act(() => void session.dispatch(setLivestreamDisabledOnEditRecording()));
  update();
  // A notification about the same recording fills the form as it is stored.
  act(() => NavigationService.navigate(EDIT_RECORDING, fillForm(session, 'basketball-rivals')));
  act(() => phone.alert.press('Stop'));
  await settle();
  expect(openScreens()).toContain(EDIT_RECORDING);
});

test('without a recording there is no form', async () => {
  const session = await openCamera(installationId);
  const params = { installationId, publishEventKey: 'basketball-practice' };
  const { openScreens } = showScreen(session, RecordingScreens(), EDIT_RECORDING, params);
  expect(openScreens()).toEqual(['home']);
});

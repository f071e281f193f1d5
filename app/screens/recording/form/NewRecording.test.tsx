import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { createNewRecording, setTeamOnNewRecording } from '@/app/connectivity';
import { openCamera, settle as settleRequests } from '@/app/connectivity/recordings/openCamera.fixture';
import { RecordingScreens } from '@/app/screens/recording/recordingScreens';
import { showScreen } from '@/app/start/showScreen.fixture';
import { LOGOUT, NEW_RECORDING_SET_OVERLAPS } from '@/app/state/actionTypes';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { ModalRoutes, RecordingDataRoutes, SettingsRoutes } from '@/app/state/navigation/routes';
import { getIsCreatingNewRecording } from '@/app/state/selectors/recordingForms';
import { simulateServers } from '@/simulator/simulateServers';

const simulator = simulateServers();
const installationId = 'larkmoor-gym';
const { NEW_RECORDING } = ModalRoutes;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const settle = (ms = 1000) => act(() => settleRequests(ms));

async function openForm() {
  const session = await openCamera(installationId);
  session.dispatch(createNewRecording(installationId));
  const shown = showScreen(session, RecordingScreens(), NEW_RECORDING);
  await settle();
  return { session, ...shown };
}

const add = () => fireEvent.press(screen.getByTestId('add-button'));
const newRecordings = () =>
  simulator.world.recordings.filter(({ publishEventName }) => publishEventName === 'Larkmoor Gym Recording');

test('while the cloud looks for overlaps no second press counts, and no row opens a page', async () => {
  const { openScreens } = await openForm();
  simulator.fail({ slowMs: 3000 }, 'overlapping-events');
  add();
  add();
  fireEvent.press(screen.getByText('Livestream', { includeHiddenElements: true }));
  expect(openScreens()).toEqual(['home', NEW_RECORDING]);
  await settle(4000);
  expect(newRecordings()).toHaveLength(1);
  expect(openScreens()).toEqual(['home']);
});

test('after a failed save a recording can still start at once', async () => {
  const { session } = await openForm();
  const turnStartNow = (isOn: boolean) =>
    fireEvent(screen.getByTestId('start-now-switch'), 'valueChange', isOn);
  turnStartNow(false);
  simulator.fail(500, 'publish-event-for-team');
  add();
  await settle();
  screen.getByText('Unable to save changes, please try again.');
  turnStartNow(true);
  expect(session.getState().newRecording.startDateTime).toBeNull();
});

test('a recording that is saved while something else is in front closes only its form', async () => {
  const { openScreens } = await openForm();
  simulator.fail({ slowMs: 3000 }, 'publish-event-for-team');
  add();
  await settle();
  act(() => NavigationService.navigate(SettingsRoutes.USER_SETTINGS));
  await settle(4000);
  expect(newRecordings()).toHaveLength(1);
  expect(openScreens()).toEqual(['home', SettingsRoutes.USER_SETTINGS]);
});

test('a form that leaves the screen takes only its own recording with it', async () => {
  const { session } = await openForm();
  act(() => session.dispatch(createNewRecording(installationId, '7102')));
  act(() => NavigationService.back());
  await settle();
  expect(session.getState().newRecording).toMatchObject({ installationId, selectedTeamId: '7102' });
});

test('without a form there is nothing to livestream', async () => {
  showScreen(await openCamera(installationId), RecordingScreens(), NEW_RECORDING);
  await settle();
  expect(within(screen.getByTestId('livestream-selector')).queryByText('None')).toBeNull();
});

test('a log-out ends the form, or the next user would go on with it', async () => {
  const { session } = await openForm();
  act(() => session.dispatch({ type: LOGOUT }));
  screen.unmount();
  expect(getIsCreatingNewRecording(session.getState())).toBe(false);
});

describe('when another team has the camera', () => {
  async function openOverlappingForm() {
    const form = await openForm();
    // Basketball has a game.
    await act(() => form.session.dispatch(setTeamOnNewRecording('7102')));
    add();
    await settle();
    return form;
  }

  test('the question tells when a recording would start that starts at once', async () => {
    const { session } = await openForm();
    const times = { startTime: '', stopTime: '', userEnteredStartTime: '', userEnteredStopTime: '' };
    const payload = [{ id: 'game', ...times }];
    act(() => session.dispatch({ type: NEW_RECORDING_SET_OVERLAPS, payload }));
    jest.setSystemTime(new Date().setHours(15, 7, 20));
    await settle();
    screen.getByText('3:07 p.m. - 4:07 p.m.');
  });

  test('a failed save can be tried again, and asks again', async () => {
    const { openScreens } = await openOverlappingForm();
    const endFailure = simulator.fail(500, 'publish-event-for-team');
    fireEvent.press(screen.getByText('Add New Event'));
    await settle();
    screen.getByText('Unable to save changes, please try again.');

    endFailure();
    add();
    await settle();
    fireEvent.press(screen.getByText('Add New Event'));
    await settle();
    expect(newRecordings()).toHaveLength(1);
    expect(openScreens()).toEqual(['home']);
  });

  test('the question follows the user to the livestream, and saving closes that page as well', async () => {
    const { openScreens } = await openForm();
    simulator.recording('basketball-rivals').teamId = '7104';
    simulator.fail({ slowMs: 3000 }, 'overlapping-events');
    // That page is still on its way in.
    fireEvent.press(screen.getByText('Livestream'));
    fireEvent.press(screen.getByTestId('add-button', { includeHiddenElements: true }));
    expect(openScreens()?.at(-1)).toBe(RecordingDataRoutes.LIVESTREAM_SELECTOR);
    await settle(4000);
    // The form below has a sheet of its own, which a phone would show as well.
    expect(screen.getAllByText('Add New Event', { includeHiddenElements: true })).toHaveLength(1);
    fireEvent.press(screen.getByText('Add New Event'));
    await settle();
    expect(newRecordings()).toHaveLength(1);
    expect(openScreens()).toEqual(['home']);
  });
});

test('a game needs an opponent, after whom the recording is named', async () => {
  await openForm();
  simulator.fail({ slowMs: 3000 }, 'overlapping-events');
  fireEvent.press(screen.getByText('Game'));
  add();
  await settle();
  screen.getByTestId('errorTextTestID');

  fireEvent.press(screen.getByText('Select an opponent'));
  await settle();
  fireEvent.changeText(screen.getByTestId('opponent-search'), 'Elm');
  fireEvent.press(screen.getByTestId('custom-opponent'));
  await settle();
  expect(screen.getByTestId('title-section')).toHaveProp(
    'defaultValue',
    "Larkmoor High vs Elm Boys' Varsity Basketball",
  );
  expect(screen.queryByTestId('errorTextTestID')).toBeNull();
});

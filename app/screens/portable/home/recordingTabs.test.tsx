/*
 * Shows the home of a portable camera against simulated servers and checks what its tabs say and
 * where their buttons lead. openRecordTab puts a camera status and, if given, recordings into the
 * store before it renders, so a test starts from a chosen state and then dispatches actions or
 * presses buttons. Every test unmounts its screen at the end.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Dimensions, Image } from 'react-native';
import { Toast } from '@/app/components/Toast';
import { loadUserData, updateLatestStatus } from '@/app/connectivity';
import { TabbedInstallationCloudScreens } from '@/app/screens/portable/portableScreens';
import { installationId, startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import {
  CAMERA_FETCHED_STATUS,
  DISCONNECTED_FROM_DEVICE,
  HARVO_INSTALLATION_LOADED,
  HARVO_PUBLISH_EVENTS_LOADED,
  LOADED_TEAMS_FOR_USER,
  START_LOADING_LIVESTREAM,
} from '@/app/state/actionTypes';
import { ModalRoutes, TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import { PowerSource } from '@/app/state/records/BatteryStatus';
import { CalibrationStatus } from '@/app/state/records/CalibrationStatus';
import { DeviceCondition } from '@/app/state/records/InstallationRecord';
import { PublishEventStatus, PublishEventType } from '@/app/state/records/PublishEvent';
import { UserRole } from '@/app/state/records/User';
import { getInstallation } from '@/app/state/selectors/installations';
import { MD2_INSTALLATION_MODEL_ID } from '@/app/state/tables/constants';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';

simulateServers();

// Takes back the spies on Toast.show and Date.now. Without this, the clock that one test sets
// ahead would stay ahead in the next.
afterEach(() => jest.restoreAllMocks());

/**
 * Leaving events out isn't the same as an empty list: without it no recordings are ever loaded,
 * while [] says that they were loaded and there are none.
 */
type Scene = { calibration?: CalibrationStatus; events?: PublishEventStatus[] };

/**
 * Dispatches before it renders, so the first picture already has the state of the scene. Gives the
 * members of the session and of showScreen in one object.
 */
function openRecordTab({ calibration = CalibrationStatus.Unknown, events }: Scene) {
  const session = startSession();
  const startTime = new Date().toISOString();
  const status = {
    installationId,
    createdAt: startTime,
    detailedStatus: { portableCalibrationStatus: calibration },
  };
  session.dispatch({ type: CAMERA_FETCHED_STATUS, payload: { installationId, status } });
  if (events) {
    // The index serves as id and as name: [Uploaded, Scheduled] gives "Recording 0", which is
    // uploaded, and "Recording 1", which is planned. All start now and stop an hour later
    // (3_600_000 ms), so only their status sets them apart.
    const publishEvents = events.map((status, index) => ({
      publishEventId: String(index),
      publishEventType: PublishEventType.Practice,
      publishEventName: `Recording ${index}`,
      status,
      startTime,
      stopTime: new Date(Date.now() + 3_600_000).toISOString(),
    }));
    session.dispatch({ type: HARVO_PUBLISH_EVENTS_LOADED, payload: { installationId, publishEvents } });
  }
  return {
    ...session,
    ...showScreen(session, TabbedInstallationCloudScreens(), TabbedInstallationRoutes.HOME),
  };
}

const { Unknown, NotStarted, Finished } = CalibrationStatus;
const { Scheduled, Recording, Uploaded } = PublishEventStatus;

// The first row leaves the calibration Unknown, so the running recording has to win over it. In
// the third, an uploaded recording doesn't count as planned, and the start is offered.
test.each<[string, string, Scene]>([
  ['a recording that runs, whatever the camera tells', 'Recording 0', { events: [Recording] }],
  ['what is planned', 'Recording 0', { calibration: Finished, events: [Scheduled] }],
  ['how to begin', 'Start Recording', { calibration: Finished, events: [Uploaded] }],
  ['the way to the calibration', 'Calibrate to Start a Recording', { calibration: NotStarted, events: [] }],
])('the record tab shows %s', (_case, text, scene) => {
  openRecordTab(scene);
  expect(screen.getByText(text)).toBeOnTheScreen();
  screen.unmount();
});

test('on a small phone the picture makes room for very large text', () => {
  // Kept to be put back before the end, since Dimensions is shared by all tests of the file.
  const window = Dimensions.get('window');
  openRecordTab({ calibration: Finished, events: [] });
  // The height is 640 in both calls and only the font scale differs, so it's the scale of 3 that
  // takes the picture away.
  const setText = (fontScale: number) =>
    act(() => Dimensions.set({ window: { ...window, height: 640, fontScale } }));
  const hasPicture = () =>
    within(screen.getByTestId('record-tab-preview-section')).UNSAFE_queryAllByType(Image).length > 0;
  setText(1);
  expect(hasPicture()).toBe(true);
  setText(3);
  expect(hasPicture()).toBe(false);
  act(() => Dimensions.set({ window }));
  screen.unmount();
});

// The second row has no events, so even a finished calibration isn't enough to offer the start.
test.each<[string, Scene]>([
  ['the calibration is unknown', { calibration: Unknown, events: [] }],
  ['no recordings have been loaded', { calibration: Finished }],
])('nothing can be begun while %s', (_case, scene) => {
  openRecordTab(scene);
  expect(screen.queryByTestId('start-recording-button')).toBeNull();
  expect(screen.queryByTestId('record-tab-calibration-button')).toBeNull();
  screen.unmount();
});

test.each([
  ['Recalibrate', Finished],
  ['Calibrate Camera', NotStarted],
])('while the camera records what only it knows of, "%s" is no choice', (name, calibration) => {
  const { dispatch } = openRecordTab({ calibration, events: [] });
  expect(screen.getByRole('button', { name })).toBeEnabled();
  // This status has isRecording but no calibration. The button is still found by the same name
  // afterwards, so the calibration told earlier has to outlast the update.
  const status = {
    installationId,
    createdAt: new Date().toISOString(),
    detailedStatus: { isRecording: true },
  };
  // void keeps the callback from returning what dispatch gives. If that were a promise, act would
  // have to be awaited.
  act(() => void dispatch(updateLatestStatus(installationId, status)));
  expect(screen.getByRole('button', { name })).toBeDisabled();
  // In the bar at the top, and in place of what the camera would be ready for.
  expect(screen.getAllByText('Camera Recording')).toHaveLength(2);
  screen.unmount();
});

test('a new recording is for the camera at hand', async () => {
  const { dispatch, openScreens } = openRecordTab({ calibration: Finished, events: [] });
  // Until loadUserData is through, it isn't known for whom the user may record, so the button has
  // to wait for the next line.
  expect(screen.getByTestId('start-recording-button')).toBeDisabled();
  await act(() => dispatch(loadUserData()));
  fireEvent.press(screen.getByTestId('start-recording-button'));
  await waitFor(() => expect(openScreens()?.at(-1)).toBe(ModalRoutes.NEW_RECORDING));
  screen.unmount();
});

test('who has no team that the camera records learns why they can’t', async () => {
  const show = jest.spyOn(Toast, 'show');
  const { dispatch, openScreens } = openRecordTab({ calibration: Finished, events: [] });
  await act(() => dispatch(loadUserData()));
  const football = { teamId: '7102', userRoles: [UserRole.Coach] };
  // Comes after loadUserData, so that this single team is the last thing the store hears about the
  // user's teams.
  act(() => void dispatch({ type: LOADED_TEAMS_FOR_USER, payload: [football] }));
  fireEvent.press(screen.getByTestId('start-recording-button'));
  const text = 'Veyra Kivo is only available for select sports.';
  expect(show).toHaveBeenCalledWith(expect.objectContaining({ text }));
  // The toast takes the place of the new recording page, so the home must still be in front.
  expect(openScreens()?.at(-1)).toBe(TabbedInstallationRoutes.HOME);
  screen.unmount();
});

test('after a while in a pocket nothing old is said of the pitch, but that the battery was unplugged', () => {
  const { dispatch, getState } = openRecordTab({ calibration: Finished, events: [] });
  // Reports the same calibration and charge each time, so that two reports differ only in power
  // source and time. The time is taken from Date.now() on purpose: the spy below replaces that
  // function, while a bare new Date() would go on telling the real time.
  const report = (powerSource: PowerSource) => {
    const detailedStatus = {
      portableCalibrationStatus: Finished,
      battery: { stateOfCharge: 0.5, powerSource },
    };
    const status = { installationId, createdAt: new Date(Date.now()).toISOString(), detailedStatus };
    act(() => void dispatch({ type: CAMERA_FETCHED_STATUS, payload: { installationId, status } }));
  };
  const installation = getInstallation(getState(), installationId);
  const needsExternalBattery = {
    deviceCondition: DeviceCondition.New,
    installationModelSummary: { series: 400, installationModelId: MD2_INSTALLATION_MODEL_ID },
  };
  // Spreading undefined raises no error, so a missing camera would otherwise show up only later,
  // as a puzzling failure.
  if (!installation) throw new Error('The session has no camera.');
  act(() => {
    dispatch({ type: HARVO_INSTALLATION_LOADED, payload: { ...installation, ...needsExternalBattery } });
  });
  report(PowerSource.UsbC);
  act(() => {
    phone.foreground.state = 'background';
  });
  // Three minutes in milliseconds. The clock jumps while the phone is in the background, so on its
  // return the first report is three minutes old and the headline that relied on it must be gone.
  const later = Date.now() + 3 * 60_000;
  jest.spyOn(Date, 'now').mockReturnValue(later);
  act(() => {
    phone.foreground.state = 'active';
  });
  expect(screen.queryByText('Your Camera is Ready to Record')).toBeNull();
  // Spied on only now, so that an earlier toast can't satisfy the check. The toast needs the
  // change from UsbC to Battery, so the old power source has to be remembered although the old
  // headline isn't shown.
  const showToast = jest.spyOn(Toast, 'show');
  report(PowerSource.Battery);
  expect(showToast).toHaveBeenCalledWith(
    expect.objectContaining({ testID: 'external-battery-disconnected-toast' }),
  );
  expect(screen.getByText('Your Camera is Ready to Record')).toBeOnTheScreen();
  screen.unmount();
});

test('livestreaming accounts are loaded again each time the phone has left the camera’s Wi-Fi', () => {
  const { dispatch, dispatched, joinCamera } = openRecordTab({});
  // Counts afresh at each call. The count goes 1, 1, 2: opening the home loads the accounts,
  // joining the camera adds nothing, and losing it loads them once more.
  const loads = () => dispatched.filter(({ type }) => type === START_LOADING_LIVESTREAM).length;
  expect(loads()).toBe(1);
  act(joinCamera);
  expect(loads()).toBe(1);
  act(() => dispatch({ type: DISCONNECTED_FROM_DEVICE }));
  expect(loads()).toBe(2);
  screen.unmount();
});

test('recordings that aren’t loaded yet aren’t missing', () => {
  // No events are given, so the empty list must not be announced before the load below brings an
  // empty array.
  const { dispatch } = openRecordTab({});
  fireEvent.press(screen.getByTestId('recordings-tab'));
  expect(screen.queryByText('No Past Recordings')).toBeNull();
  const payload = { installationId, publishEvents: [] };
  act(() => void dispatch({ type: HARVO_PUBLISH_EVENTS_LOADED, payload }));
  expect(screen.getByText('No Past Recordings')).toBeOnTheScreen();
  screen.unmount();
});

test('recordings that are over are in a tab of their own', () => {
  // Index 0 is the uploaded recording. The record tab is in front first and must not have it,
  // while the recordings tab must.
  openRecordTab({ calibration: Finished, events: [Uploaded, Scheduled] });
  expect(screen.queryByText('Recording 0')).toBeNull();
  fireEvent.press(screen.getByTestId('recordings-tab'));
  expect(screen.getByText('Recording 0')).toBeOnTheScreen();
  screen.unmount();
});

/*
 * Walks through the positioning screens against simulated servers and looks at the open screens
 * and at isDownloaded in the store. connect prepares a session and a camera with a chosen number
 * of heads, and showScreen then opens the screen to begin with. The tests cover the whole way to
 * the finished setup, stills that are slow or fail, where a retake leads, and how the number of
 * pictures is worded.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { saveCameras, setOverrideInstallationIsOutdoor } from '@/app/connectivity';
import { InstallScreens } from '@/app/screens/install/installScreens';
import { installationId as openCamera, startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import type { AppAction } from '@/app/state/actions';
import {
  CAMERA_INSTALL_LOG_STEP_UPDATED,
  CONNECTED_TO_DEVICE,
  DISCONNECTED_FROM_DEVICE,
  INSTALLATION_OUT_OF_STACK,
  LOGOUT,
  NAVIGATION_STARTED,
} from '@/app/state/actionTypes';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';
import { FinalizeInstallStep } from '@/app/state/records/FinalizeInstallStep';
import { Journey } from '@/app/state/records/Journey';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import { getNumberOfImagesString } from './CheckPictures';

/**
 * Shared by all tests in this file, which is why connect sets the number of heads anew each time.
 */
const simulator = simulateServers();
const {
  INSTALL_CAMERA_POSITIONING_VERIFY_ANGLE,
  INSTALL_CAMERA_CHECK_PICTURES,
  INSTALL_CAMERA_FINALIZING,
  INSTALL_CONNECT_WIFI,
} = InstallationInstallRoutes;

// The installation would be ended at once.
const { [INSTALL_CAMERA_FINALIZING]: _finalizing, ...screens } = InstallScreens();

// Done here and not at the end of the test that fakes the timers, so that a failure there doesn't
// leave them faked for the next one.
afterEach(() => jest.useRealTimers());

/** A guest on the Wi-Fi of a camera with so many heads. */
function connect(numberOfHeads: number, isOutdoor: boolean) {
  const session = startSession();
  session.dispatch({ type: INSTALLATION_OUT_OF_STACK, payload: openCamera });
  // Turns the session that startSession has set up into that of a guest.
  session.dispatch({ type: LOGOUT });
  session.dispatch({ type: NAVIGATION_STARTED, payload: { journeyType: Journey.CameraInstall } });
  session.dispatch(setOverrideInstallationIsOutdoor(isOutdoor));
  // Has to come before the camera is read, because the access point and the heads put in the store
  // are both taken from it.
  simulator.giveHeads('larkmoor-practice-field', numberOfHeads);
  const { accessPoint, heads } = simulator.installation('larkmoor-practice-field').camera;
  phone.wifi.current = accessPoint;
  // Keyed by virtcamName, one entry for each head.
  session.dispatch(saveCameras(Object.fromEntries(heads.map(head => [head.virtcamName, head]))));
  return session;
}

test.each([
  [1, false],
  [2, true],
  [3, true],
  [6, false],
])('a camera with %d heads has a picture of each in the end', async (numberOfHeads, isOutdoor) => {
  const session = connect(numberOfHeads, isOutdoor);
  const { openScreens } = showScreen(session, screens, INSTALL_CAMERA_POSITIONING_VERIFY_ANGLE);
  // Outdoors: angle, field lines, near sideline, obstructions, left corner, right corner. Indoors
  // the field lines drop out.
  const steps = isOutdoor ? 6 : 5;
  // getByTestId accepts exactly one match, so each press also relies on the step before no longer
  // being found.
  for (let step = 0; step < steps; step++) fireEvent.press(screen.getByTestId('continue-button'));
  expect(openScreens()?.at(-1)).toBe(INSTALL_CAMERA_CHECK_PICTURES);

  const complete = screen.getByRole('button', { name: 'Complete Setup' });
  for (const statement of screen.getAllByRole('checkbox')) fireEvent.press(statement);
  // The steps were pressed through without waiting for the stills, so the button may need a while
  // after the last tick.
  await waitFor(() => expect(complete).toBeEnabled());
  const cameras = Object.values(session.getState().cameraStatus.cameras ?? {});
  // The expected array has one entry per head, so a head missing from the store fails the test
  // just as an unsaved one does.
  expect(cameras.map(({ isDownloaded }) => isDownloaded)).toEqual(Array(numberOfHeads).fill(true));
  fireEvent.press(complete);
  expect(openScreens()?.at(-1)).toBe(INSTALL_CAMERA_FINALIZING);
  // Lets work that the last press has begun settle inside act.
  await act(async () => {});
});

test('a slow picture gets its time, and one that a bad network has lost is fetched again', async () => {
  // Comes before the session is made, so that timers set from then on are under the test's
  // control.
  jest.useFakeTimers();
  const session = connect(2, false);
  session.dispatch({ type: CONNECTED_TO_DEVICE });
  const isSaved = () =>
    Object.values(session.getState().cameraStatus.cameras ?? {}).map(({ isDownloaded }) => isDownloaded);
  // One answer takes 12 seconds, and the other request fails until endFailure is called. The
  // checks fall at 9, 11 and 13 seconds after the presses.
  simulator.fail({ slowMs: 12_000 }, 'virtcam0/jpg/85');
  const endFailure = simulator.fail('offline', 'virtcam1/jpg/85');
  showScreen(session, screens, INSTALL_CAMERA_POSITIONING_VERIFY_ANGLE);
  for (let step = 0; step < 5; step++) fireEvent.press(screen.getByTestId('continue-button'));
  await act(() => jest.advanceTimersByTimeAsync(9000));
  endFailure();
  // At 9 seconds the slow still is not yet due, and the failure has only just ended.
  expect(isSaved()).toEqual([false, false]);
  await act(() => jest.advanceTimersByTimeAsync(2000));
  // By 11 seconds the lost still has been fetched again with nobody pressing anything, while the
  // slow one is still on its way.
  expect(isSaved()).toEqual([false, true]);
  await act(() => jest.advanceTimersByTimeAsync(2000));
  // At 13 seconds the slow one has arrived too, so its request was not given up in the meantime.
  expect(isSaved()).toEqual([true, true]);
});

// Each row holds the end of the test's name, the actions that change the state beforehand, and the
// screen that a retake should open.
test.each([
  ['at once while the phone is on it', [], INSTALL_CAMERA_POSITIONING_VERIFY_ANGLE],
  ['after joining it again when it was lost', [{ type: DISCONNECTED_FROM_DEVICE }], INSTALL_CONNECT_WIFI],
  [
    'after joining it again when a failed end has left it',
    [
      {
        type: CAMERA_INSTALL_LOG_STEP_UPDATED,
        payload: { lastFinalizeStep: FinalizeInstallStep.POSITIONED },
      },
    ],
    INSTALL_CONNECT_WIFI,
  ],
] satisfies [string, AppAction[], string][])(
  'pictures are taken anew on the camera’s Wi-Fi, %s',
  (_when, actions, expected) => {
    const session = connect(2, false);
    session.dispatch({ type: CONNECTED_TO_DEVICE });
    const { openScreens } = showScreen(session, screens, INSTALL_CAMERA_CHECK_PICTURES);
    // Dispatched after the screen is shown, so the button has to go by the state at the time of
    // the press and not by that of the first render.
    act(() => {
      for (const action of actions) session.dispatch(action);
    });
    fireEvent.press(screen.getByText('Retake Images'));
    expect(openScreens()?.at(-1)).toBe(expected);
  },
);

// One, two and four have wordings of their own; six stands for the general one.
test.each([
  [1, 'The image has'],
  [2, 'Both images have'],
  [4, 'All four images have'],
  [6, 'All of the images have'],
])('%d pictures are told as "%s"', (count, text) => {
  expect(getNumberOfImagesString(count)).toBe(text);
});

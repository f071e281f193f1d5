/*
 * Drives the corner placement screen through its real navigation, with simulated servers, fake
 * timers and hand-fired layout, load and gesture events. The open helper prepares the session and
 * shows the screen; loadPictures must follow before corners are placed, as the images have no size
 * until then. From there the tests press the header buttons, drag the pin and read the title, the
 * open screens, the stored points and the log. They cover the review of unplaced corners, double
 * taps, covered screens and pictures that do not arrive.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { saveCameras, setLineDetectionPoints, setViewedCalibrationInstructions } from '@/app/connectivity';
import { KivoInstallAndCalibrateScreens } from '@/app/screens/portable/portableScreens';
import { startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { InstallationInstallRoutes, SlideFromRightModalRoutes } from '@/app/state/navigation/routes';
import type { KivoPointMapping } from '@/app/state/records/KivoPointMapping';
import { PanoWorldPointType } from '@/app/state/records/PanoWorldPointType';
import { type CameraSensor, PositionType } from '@/app/state/records/PositionType';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';

simulateServers();
const { TopLeft, TopRight, BottomLeft, BottomRight } = PanoWorldPointType;
const { Left2Sensor, Right2Sensor } = PositionType;
const sensors = [Left2Sensor, Right2Sensor] as const;

// Timers are faked since the screen ignores quick taps and pictures are retried after seconds. The
// size of 1600 by 1200 gives the 4:3 shape on which the expected coordinates rest.
beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(Image, 'getSize').mockImplementation((_address, done) => done?.(1600, 1200));
});

/**
 * Detected points go to the left sensor alone, so the right one starts without any in each test.
 */
function open(detectedPoints: KivoPointMapping[] = []) {
  const session = startSession();
  const head = (position: number) => ({
    cameraId: `head${position}`,
    position,
    virtcamName: `image${position}`,
  });
  session.dispatch(saveCameras({ image0: head(0), image1: head(1) }));
  // Marks the instructions as seen before the screen is shown, so that the tutorial does not open
  // over it.
  session.dispatch(setViewedCalibrationInstructions());
  session.dispatch(setLineDetectionPoints(Left2Sensor, detectedPoints));
  const { INSTALL_CAMERA_CALIBRATION_KIVO } = InstallationInstallRoutes;
  const shown = showScreen(session, KivoInstallAndCalibrateScreens(), INSTALL_CAMERA_CALIBRATION_KIVO);
  // The images are then 400 wide and 300 high, and five times that when a corner is shown.
  const layout = { x: 0, y: 0, width: 400, height: 600 };
  // Nothing is laid out in a test, so the viewport gets its size by hand.
  fireEvent(screen.getByTestId('calibrator'), 'layout', { nativeEvent: { layout } });
  return { session, ...shown };
}

/**
 * Advances inside act and lets promises run between timers, so that state set by a timer is
 * rendered before the next check.
 */
const after = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const picture = (sensor: CameraSensor) => screen.getByTestId(`sensor-image-${sensor}`);
const isLoading = () => screen.queryByTestId('images-loading') !== null;

/**
 * Both sensors have to report their load. The two short waits let the size and then the corner
 * drawn from it settle.
 */
async function loadPictures() {
  for (const sensor of sensors) fireEvent(picture(sensor), 'load', { nativeEvent: {} });
  await after(0.1);
  // The corner is shown anew now that their size is known.
  await after(0.1);
}

/**
 * Waits as long as the screen's glance time, 500 ms, so that a following press of Next is
 * accepted.
 */
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await after(0.5);
}

/** From the middle of the pin, which hangs below the middle of the viewport. Half the way is gone when it counts as a drag. */
function dragPin(x: number, y: number) {
  // For dragPin(200, -150) the gesture becomes active at (300, 291), halfway, and the translation
  // of (100, -75) counted from there covers the rest.
  const [translationX, translationY] = [x / 2, y / 2];
  fireGestureHandler(getByGestureTestId('drag'), [
    { state: State.BEGAN, x: 200, y: 366 },
    { state: State.ACTIVE, x: 200 + x / 2, y: 366 + y / 2, translationX: 0, translationY: 0 },
    { translationX, translationY },
    { state: State.END, translationX, translationY },
  ]);
}

const title = () => screen.getByText(/Corner \(/).props.children;
/**
 * Keeps the func of each usage record about inaccurate points, in the order logged, and drops
 * other records.
 */
const reviewEvents = () =>
  phone.nativeLogger.records.flatMap(record =>
    record.kind === 'usage' && record.op === 'CalibrationInaccuratePoints' ? [record.func] : [],
  );

test('corners that nobody has placed are asked for again, and the last places count', async () => {
  // The far left corner is detected, and the near left one is dragged below. That leaves the two
  // right corners as those nobody has placed.
  const { session, openScreens } = open([{ pointType: TopLeft, point: { x: 0.4, y: 0.3 } }]);
  await loadPictures();
  const titles = [title()];
  dragPin(200, -150);
  // Three presses walk from corner 1 to corner 4. The fourth, after the loop, finds the queue at
  // its end and brings up the offer.
  for (let corner = 0; corner < 3; corner++) {
    await press('Next');
    titles.push(title());
  }
  await press('Next');
  expect(screen.getByText(/detected that 2 of the pitch corners/)).toBeOnTheScreen();

  // The review appends the two right corners, so the titles go back to 3/4 and 4/4. The far right
  // pin is moved this time, the near right one is left alone.
  await press('Review and Edit Corners');
  titles.push(title());
  dragPin(-200, 0);
  await press('Next');
  titles.push(title());
  await press('Next');
  expect(titles).toEqual([
    'Near Corner (1/4)',
    'Far Corner (2/4)',
    'Far Corner (3/4)',
    'Near Corner (4/4)',
    'Far Corner (3/4)',
    'Near Corner (4/4)',
  ]);
  expect(openScreens()?.at(-1)).toBe(InstallationInstallRoutes.INSTALL_CAMERA_CALIBRATION_IN_PROGRESS);
  // Although the right corners were shown twice, the result holds one point for each, and the
  // detected far left point comes through unchanged.
  expect(session.getState().calibration.plottedPoints).toEqual({
    [Left2Sensor]: [
      { pointType: BottomLeft, point: { x: expect.closeTo(0.26017, 5), y: expect.closeTo(0.35402, 5) } },
      { pointType: TopLeft, point: { x: 0.4, y: 0.3 } },
    ],
    [Right2Sensor]: [
      { pointType: TopRight, point: { x: expect.closeTo(0.35673, 5), y: expect.closeTo(0.30299, 5) } },
      { pointType: BottomRight, point: { x: expect.closeTo(0.84672, 5), y: expect.closeTo(0.55221, 5) } },
    ],
  });
  // Submitted is logged although the near right corner was still not moved: a review is not
  // followed by another offer.
  expect(reviewEvents()).toEqual(['Displayed', 'Dismissed', 'Submitted']);
});

// The second press comes 300 ms after the first and is ignored. After 200 ms more the glance time
// of 500 ms is over, and the third press counts.
test('a second tap on "Next" passes by no corner unseen', async () => {
  open();
  await loadPictures();
  const next = () => fireEvent.press(screen.getByRole('button', { name: 'Next' }));
  next();
  await after(0.3);
  next();
  expect(title()).toBe('Far Corner (2/4)');
  await after(0.2);
  next();
  expect(title()).toBe('Far Corner (3/4)');
});

test('the review can be left out, and back leads out of it', async () => {
  const { session, openScreens } = open();
  await loadPictures();
  for (let corner = 0; corner < 3; corner++) await press('Next');
  // A cold finger may tap twice.
  const next = screen.getByRole('button', { name: 'Next' });
  // The first press fills the list of corners to review. If the second one got through, it would
  // be taken for the end of that review and submit the points.
  fireEvent.press(next);
  fireEvent.press(next);
  await after(0.1);
  await press('Review and Edit Corners');
  expect(title()).toBe('Near Corner (1/4)');
  // Back from the first review corner, at index 4, leads to index 3 and empties the review, which
  // is why the next press can offer it afresh.
  await press('Back');
  expect(title()).toBe('Near Corner (4/4)');
  // A pin that is brought back has not been moved.
  dragPin(20, 11);
  // The two drags cancel out, so the corner still counts as not placed and the offer names 4
  // corners, not 3.
  dragPin(-20, -11);
  await press('Next');
  expect(screen.getByText(/detected that 4 of the pitch corners/)).toBeOnTheScreen();
  await press('Continue Without Review');
  expect(openScreens()).toHaveLength(3);
  // Skipping the review stores the corners that were not moved as well, two for this sensor.
  expect(session.getState().calibration.plottedPoints[Right2Sensor]).toHaveLength(2);
});

test('the review is offered where the corners are, and not above a screen that a notification opened', async () => {
  open();
  await loadPictures();
  for (let corner = 0; corner < 4; corner++) await press('Next');
  // A modal of a covered screen is in front all the same.
  const offer = () => screen.queryByText(/detected that 4 of the pitch/, { includeHiddenElements: true });
  expect(offer()).toBeOnTheScreen();
  const recording = { installationId: 'larkmoor-kivo', publishEventKey: 'soccer-final' };
  // Opens a screen above, as a notification would. The offer has to vanish, yet come back after
  // goBack, since losing focus hides it without ending it.
  act(() => NavigationService.navigate(SlideFromRightModalRoutes.EDIT_RECORDING, recording));
  await after(1);
  expect(offer()).toBeNull();
  act(() => NavigationService.navigatorRef.goBack());
  await after(1);
  expect(offer()).toBeOnTheScreen();
});

// A changed address is the sign of a new request, because the image loads again when its source
// differs.
test('a picture that fails or falls silent is asked for again, less and less often', async () => {
  open();
  const address = () => picture(Left2Sensor).props.source.uri;
  const first = address();
  expect(first).toMatch(/synchronized=true&v=/);
  // With the right picture loaded, the left one alone keeps the loading sign up.
  fireEvent(picture(Right2Sensor), 'load', { nativeEvent: {} });

  // Neither load nor error is reported for the left picture, so silence by itself must lead to a
  // new address within 30 seconds.
  await after(30);
  expect(address()).not.toBe(first);
  // The wait after an error doubles from 2 to 4 seconds. Each is bracketed: the address is the
  // same 0.1 s before the time and another 0.1 s after it.
  for (const seconds of [2, 4]) {
    const last = address();
    fireEvent(picture(Left2Sensor), 'error', { nativeEvent: { error: `No ${last}` } });
    await after(seconds - 0.1);
    expect(address()).toBe(last);
    await after(0.2);
    expect(address()).not.toBe(last);
  }
  expect(isLoading()).toBe(true);
  await loadPictures();
  expect(isLoading()).toBe(false);
  // The error text fired above contains the picture's address, and this word is part of it, so its
  // absence shows that the address stayed out of the log.
  expect(JSON.stringify(phone.nativeLogger.records)).not.toContain('synchronized');
});

/*
 * Checks how DualLiveUpdatingPreview joins the loads of its two halves into one signal, when it
 * forgets them, and how wide it draws the pictures. Load events are fired by hand through
 * signalsAfterLoadOf, which gives the running total of onLoad calls.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { DualLiveUpdatingPreview, type DualLiveUpdatingPreviewProps } from './DualLiveUpdatingPreview';

const onLoad = jest.fn();
const onReset = jest.fn();
const pair: DualLiveUpdatingPreviewProps = {
  leftSourceUrl: 'https://camera.example/left',
  rightSourceUrl: 'https://camera.example/right',
  dimensionsStyle: { width: 400, height: 300 },
  isViewActive: true,
  onLoad,
  onReset,
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

test('tells once of each pair of new pictures', () => {
  render(<DualLiveUpdatingPreview {...pair} />);
  // The second load completes a pair and empties the set. Of the next three, the repeated left
  // counts once, so only the last right completes another pair.
  const signals = (['left', 'right', 'left', 'left', 'right'] as const).map(signalsAfterLoadOf);
  expect(signals).toEqual([0, 1, 1, 1, 2]);
});

test('forgets half a pair when nobody sees it any more', () => {
  render(<DualLiveUpdatingPreview {...pair} />);
  signalsAfterLoadOf('left');
  expect(onReset).not.toHaveBeenCalled();
  screen.rerender(<DualLiveUpdatingPreview {...pair} isViewActive={false} />);
  expect(onReset).toHaveBeenCalledTimes(1);

  screen.rerender(<DualLiveUpdatingPreview {...pair} />);
  expect(signalsAfterLoadOf('right')).toBe(0);
  expect(signalsAfterLoadOf('left')).toBe(1);
});

// The width is the smaller of 4:3 at full height and half the box: 240 * 4 / 3 = 320 is below 422,
// but 640 * 4 / 3 = 853 is above 512.
test.each([
  ['phone', { width: 844, height: 240 }, 320],
  ['tablet', { width: 1024, height: 640 }, 512],
])('in landscape a %s shows both pictures whole', (_device, dimensionsStyle, pictureWidth) => {
  render(<DualLiveUpdatingPreview {...pair} dimensionsStyle={dimensionsStyle} isLandscape />);
  for (const picture of screen.getAllByTestId('current-url')) {
    expect(picture).toHaveStyle({ width: pictureWidth });
  }
});

test('shows nothing without both addresses', () => {
  render(<DualLiveUpdatingPreview {...pair} rightSourceUrl="" />);
  expect(screen.toJSON()).toBeNull();
});

function signalsAfterLoadOf(side: 'left' | 'right') {
  // Frame addresses carry the clock's time, so moving it gives the next frame an address of its
  // own.
  jest.advanceTimersByTime(100);
  const half = within(screen.getByTestId(`${side}LiveUpdatingPreview`));
  fireEvent(half.getByTestId('current-url'), 'load');
  return onLoad.mock.calls.length;
}

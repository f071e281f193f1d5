/*
 * Runs both marks on a fake clock and reads the scales of circle and check partway through a
 * motion. The expected numbers follow from the durations and POP_SCALES in SelectMarkDrawing, so
 * changing those means working the numbers out again.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import LegacySelectMark from './LegacySelectMark.component';
import ReSelectMark from './ReSelectMark.component';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

/** The sizes of the circle and of the check in it. */
function scales() {
  // Only host elements have a string as their type; without that test a part would count once for
  // its component and again for its host. What remains is the circle's scale, then the check's.
  return screen
    .getByTestId('mark')
    .findAll(part => typeof part.type === 'string')
    .map(
      part => ({ ...StyleSheet.flatten(part.props.style), ...getAnimatedStyle(part) }).transform?.[0]?.scale,
    )
    .filter(scale => scale !== undefined);
}

test('on the UI thread it moves when its state changes, not when it is pressed', () => {
  const onPress = jest.fn();
  render(<ReSelectMark testID="mark" selectedState="selected" onPress={onPress} />);
  expect(scales()).toEqual([1, 1]);
  fireEvent.press(screen.getByRole('checkbox', { checked: true }));
  expect(onPress).toHaveBeenCalledTimes(1);
  wait(100);
  expect(scales()).toEqual([1, 1]);

  screen.rerender(<ReSelectMark testID="mark" selectedState="unselected" onPress={onPress} />);
  wait(30);
  // The pop's first step goes from 1 to 0.9 in 50 ms. After 30 ms it has done 60 % of it: 1 - 0.6
  // * 0.1 = 0.94. The check is already gone.
  expect(scales()).toEqual([expect.closeTo(0.94, 2), 0]);
  wait(200);
  expect(scales()).toEqual([1, 0]);
  screen.rerender(<ReSelectMark testID="mark" selectedState="selected" onPress={onPress} />);
  wait(120);
  // After 120 ms the pop is 20 ms into its last step, from 1.2 to 1: 1.2 - 0.4 * 0.2 = 1.12. The
  // check, at 60 % of its time, is past its full size.
  expect(scales()).toEqual([expect.closeTo(1.12, 2), expect.closeTo(1.2, 2)]);
  wait(200);
  expect(scales()).toEqual([1, 1]);
});

test('on the script thread it moves when it is pressed, and reports afterwards', () => {
  const onPress = jest.fn();
  const mark = () => <LegacySelectMark testID="mark" selectedState="unselected" onPress={onPress} />;
  render(mark());
  fireEvent.press(screen.getByRole('checkbox', { checked: false }));
  // The pop is over after 150 ms, but fill and check take 200, and the report waits for the
  // longest.
  wait(150);
  expect(onPress).not.toHaveBeenCalled();
  wait(100);
  expect(onPress.mock.calls).toEqual([[]]);
  expect(scales()).toEqual([1, 1]);
  // The caller didn't accept the press.
  screen.rerender(mark());
  expect(scales()).toEqual([1, 0]);

  fireEvent.press(screen.getByRole('checkbox'));
  wait(50);
  // Drawing again in the middle of a motion replaces the values on show, but the press must still
  // be reported.
  screen.rerender(mark());
  wait(250);
  expect(onPress).toHaveBeenCalledTimes(2);
});

test.each([ReSelectMark, LegacySelectMark])(
  'without a purpose of its own it leaves touches and the word to its row',
  SelectMark => {
    const onPress = jest.fn();
    render(
      <TouchableOpacity accessibilityRole="checkbox" onPress={onPress}>
        <SelectMark testID="mark" selectedState="selected" />
      </TouchableOpacity>,
    );
    fireEvent.press(screen.getByTestId('mark'));
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(screen.getAllByRole('checkbox')).toHaveLength(1);
  },
);

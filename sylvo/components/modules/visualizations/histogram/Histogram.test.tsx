/*
 * Checks the bar sizes, which texts appear, and the way from a press on a narrow bar to the scroll
 * that centres it. The last runs on fake timers, since the scroll waits for the motion to end.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { barHeightsOf, useBarWidth } from './barSizes';
import Histogram from './Histogram.component';

/**
 * The counts are 0, 5 and 10.
 */
const items = ['a', 'b', 'c'].map((label, index) => ({ label, count: index * 5 }));
const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockImplementation();

// Motions wait for immediates as well.
beforeEach(() => jest.useFakeTimers({ doNotFake: [] }));
afterEach(() => jest.useRealTimers());

test('bars are as high as their counts, and narrow when there are many', () => {
  expect(barHeightsOf(items, 40)).toEqual([1, 20, 40]);
  expect(barHeightsOf([{ label: 'a', count: 0 }], 40)).toEqual([1]);
  expect([4, 5, 10, 11].map(useBarWidth)).toEqual([32, 16, 16, 8]);
});

// Zero has no number above its bar, and the hidden b leaves an empty text that the pattern doesn't
// match.
test('leaves out zeros and the labels that should not show', () => {
  render(<Histogram items={items} labelsToDisplay={['a', 'c']} />);
  expect(screen.getAllByText(/./).map(text => text.props.children)).toEqual(['a', 5, 10, 'c']);
});

test('a press on a narrow bar asks for wide ones, which then scroll it to the middle', () => {
  const calls: string[] = [];
  const histogram = (isScrollable: boolean) => (
    <Histogram
      items={items}
      isScrollable={isScrollable}
      onToggleItem={label => calls.push(label)}
      toggleIsScrollable={() => calls.push('widen')}
    />
  );
  render(histogram(false));
  fireEvent(screen.UNSAFE_getByType(ScrollView), 'layout', { nativeEvent: { layout: { width: 100 } } });
  // Lets the motion started by mounting run out, so that its scroll is not mistaken for the one
  // under test.
  act(() => jest.advanceTimersByTime(200));
  fireEvent.press(screen.getByTestId('c'));
  screen.rerender(histogram(true));
  scrollTo.mockClear();
  act(() => jest.advanceTimersByTime(100));
  expect(scrollTo).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(100));
  // Index 2: 2.5 * 40 less half of the 100 set by the layout event.
  expect(scrollTo.mock.calls).toEqual([[{ x: 50 }]]);

  // The row is wide by now, so this press adds no second 'widen'.
  fireEvent.press(screen.getByTestId('b'));
  expect(calls).toEqual(['c', 'widen', 'b']);
});

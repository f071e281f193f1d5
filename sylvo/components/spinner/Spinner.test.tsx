/*
 * Checks both spinners against the same faked clock, so that no test waits.
 */
import { act, render, screen } from '@testing-library/react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import LegacySpinner from './LegacySpinner.component';
import ReSpinner from './ReSpinner.component';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['UI thread', ReSpinner, getAnimatedStyle],
  ['script thread', LegacySpinner, (spinner: ReturnType<typeof screen.getByRole>) => spinner.props.style],
] as const)('moved by the %s, it turns once in 750 ms and has a name', (_thread, Spinner, styleOf) => {
  render(<Spinner size={20} accessibilityLabel="Lädt" />);
  // One full turn and half of the next: 1125 ms give 180 degrees only if the movement repeats. The
  // pattern allows a degree either way.
  act(() => jest.advanceTimersByTime(375 + 750));
  expect(styleOf(screen.getByRole('progressbar', { name: 'Lädt' }))).toMatchObject({
    width: 20,
    transform: [{ rotate: expect.stringMatching(/^1(79|80|81)/) }],
  });
});

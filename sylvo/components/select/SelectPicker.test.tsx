/*
 * Takes a SelectPicker through its whole course on a fake clock: hidden, opened, pressed, asked to
 * close, and closed. In between it checks that choice and visibility change with the props alone,
 * whatever the user does.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import SelectPicker from './SelectPicker.component';

// Tests run as on iOS, which has a wheel of its own in place of the list.
jest.mock('./PickerChoices', () => jest.requireActual('./PickerChoices.tsx'));

const items = [30, 60, 90].map(value => ({ key: value, label: `${value} Minuten`, value }));

// Motions wait for immediates as well.
beforeEach(() => jest.useFakeTimers({ doNotFake: [] }));
afterEach(() => jest.useRealTimers());

test('reports choices and the wish to leave, and changes only when its owner says so', () => {
  const onValueChange = jest.fn();
  const onDismiss = jest.fn();
  const picker = (isVisible: boolean | undefined, value: number) => (
    <SelectPicker
      isVisible={isVisible}
      items={items}
      value={value}
      onValueChange={onValueChange}
      onDismiss={onDismiss}
    />
  );
  // Leaving isVisible out has to mean closed.
  render(picker(undefined, 60));
  expect(screen.queryByRole('radio')).toBeNull();

  screen.rerender(picker(true, 60));
  act(() => jest.advanceTimersByTime(1000));
  // Pressing the row that is already chosen is reported too, so a caller can't take a call as
  // proof of a change.
  fireEvent.press(screen.getByRole('radio', { name: '60 Minuten', checked: true }));
  fireEvent.press(screen.getByRole('radio', { name: '90 Minuten', checked: false }));
  expect(onValueChange.mock.calls).toEqual([[60], [90]]);
  expect(onDismiss).not.toHaveBeenCalled();
  // Still 60 after the press on 90, because the value prop hasn't changed.
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('60 Minuten');

  screen.rerender(picker(true, 90));
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('90 Minuten');
  // Stands for the back key. The panel only passes the wish on, so its rows are still there
  // afterwards.
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('radio', { checked: true })).toBeOnTheScreen();

  screen.rerender(picker(false, 90));
  // Gives the closing motion time to end before the rows are expected to be gone.
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByRole('radio')).toBeNull();
});

/*
 * Drives both list components through what a screen reader sees, by role, name and checked state.
 * The single list gets its choice from the caller, whereas the test for several choices expects a
 * row to change by itself when pressed.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import MultiSelectList from './MultiSelectList.component';
import SelectList from './SelectList.component';

// The same key twice: a list that grew in two places.
const items = [
  { key: 1, label: 'Ostheim', value: 'o' },
  { key: 1, label: 'Westheim', value: 'w' },
];

test('a list reports the search, the choice and the wish to leave', () => {
  const onInputChange = jest.fn();
  const onSelect = jest.fn();
  const onDismiss = jest.fn();
  render(
    <SelectList
      items={items}
      value="w"
      onInputChange={onInputChange}
      onSelect={onSelect}
      onDismiss={onDismiss}
    />,
  );
  fireEvent.changeText(screen.getByRole('searchbox', { name: 'Search' }), 'heim');
  fireEvent.press(screen.getByRole('button', { name: 'Clear' }));
  fireEvent.press(screen.getByRole('radio', { name: 'Ostheim', checked: false }));
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  // Clear reports through the same callback as typing, so the caller needs no second handler to
  // show the whole list again.
  expect(onInputChange.mock.calls).toEqual([['heim'], ['']]);
  expect(onSelect.mock.calls).toEqual([['o', 'Ostheim']]);
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('radio', { name: 'Westheim', checked: true })).toBeOnTheScreen();
});

test('in a list for several choices a row follows its presses, the button the values', () => {
  const onSelect = jest.fn();
  const list = (values?: string[]) => <MultiSelectList items={items} values={values} onSelect={onSelect} />;
  render(list());
  expect(screen.getByRole('button', { name: 'Cancel' })).toBeOnTheScreen();

  const row = screen.getByRole('checkbox', { name: 'Ostheim' });
  fireEvent.press(row);
  expect(row).toBeChecked();
  // New values turn the button from Cancel to Done, yet Westheim stays unchecked although 'w' is
  // now among them: a mounted row doesn't take its state from later values.
  screen.rerender(list(['o', 'w']));
  expect(screen.getByRole('button', { name: 'Done' })).toBeOnTheScreen();
  expect(screen.getByRole('checkbox', { name: 'Westheim' })).not.toBeChecked();

  fireEvent.press(row);
  expect(row).not.toBeChecked();
  // Taking a choice back is reported just like making it, so the caller has to work out which of
  // the two it was.
  expect(onSelect.mock.calls).toEqual([
    ['o', 'Ostheim'],
    ['o', 'Ostheim'],
  ]);
});

/*
 * Checks that SearchInput owns its text, which settings of the caller it keeps, and when it warns.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import SearchInput from './SearchInput.component';

test('keeps its text, reports every change, and can be cleared while it has one', () => {
  const onChangeText = jest.fn();
  const search = (value: string) => (
    <SearchInput testID="search" placeholder="Gegner suchen" value={value} onChangeText={onChangeText} />
  );
  render(search('Ost'));
  const input = screen.getByTestId('search-input');
  // A new value from outside must neither replace the text nor count as a change.
  screen.rerender(search('West'));
  expect(input).toHaveProp('value', 'Ost');

  fireEvent.changeText(input, 'Ostheim');
  expect(input).toHaveProp('value', 'Ostheim');
  fireEvent.press(screen.getByRole('button', { name: 'Clear' }));
  expect(input).toHaveProp('value', '');
  expect(screen.queryByTestId('search-dismiss')).toBeNull();
  // Clearing reports an empty text, just as typing would.
  expect(onChangeText.mock.calls).toEqual([['Ostheim'], ['']]);
  expect(screen.getByRole('searchbox', { name: 'Gegner suchen' })).toBe(input);
});

test("the caller's text settings arrive, but don't turn it into another field", () => {
  // Asks for three things the field refuses, namely another return key, autocorrection and being
  // editable while disabled; only maxLength gets through.
  render(<SearchInput testID="search" maxLength={100} returnKeyType="go" autoCorrect editable isDisabled />);
  expect(screen.getByTestId('search-input').props).toMatchObject({
    maxLength: 100,
    returnKeyType: 'search',
    autoCorrect: false,
    editable: false,
  });
});

test('warns at every draw that uses the deprecated error look', () => {
  // The spy still calls the real console.warn, so the warnings also appear in the test output.
  const warn = jest.spyOn(console, 'warn');
  render(<SearchInput />);
  expect(warn).not.toHaveBeenCalled();
  screen.rerender(<SearchInput hasError />);
  screen.rerender(<SearchInput hasError size="small" />);
  // Two draws with hasError give two warnings, and the first draw without it gave none.
  expect(warn.mock.calls).toEqual([["'hasError' is deprecated"], ["'hasError' is deprecated"]]);
  warn.mockRestore();
});

/*
 * Checks the shared select field through its two users, SingleSelect and LookupMultiSelect: when
 * it answers a press, what a screen reader hears, and which text and colour it shows.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import LookupMultiSelect from './LookupMultiSelect.component';
import SingleSelect from './SingleSelect.component';

test('reports a press, unless it is disabled or read-only', () => {
  const onPress = jest.fn();
  const field = (states: object) => (
    <SingleSelect label="Dauer" value="90 Minuten" onPress={onPress} {...states} />
  );
  render(field({}));
  fireEvent.press(screen.getByRole('button', { name: '90 Minuten', expanded: false }));
  // The one call counted below comes from the press before this loop; both states must leave the
  // button disabled.
  for (const state of ['isDisabled', 'isReadOnly']) {
    screen.rerender(field({ [state]: true }));
    fireEvent.press(screen.getByRole('button', { disabled: true }));
  }
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a screen reader hears the choice behind a name from the caller', () => {
  render(<SingleSelect value="90 Minuten" accessibilityLabel="Aufzeichnungsdauer" />);
  // The caller's name replaces the written text for a screen reader, so the choice has to come
  // through as the accessibility value.
  expect(screen.getByRole('button', { name: 'Aufzeichnungsdauer' })).toHaveAccessibilityValue({
    text: '90 Minuten',
  });
});

// Every row is drawn with hasError, yet the placeholder keeps its subtle colour: only a real
// choice turns critical. An absent list and an empty one have to look the same.
test.each([
  ['nothing', undefined, 'Wählen', ColorsLight.contentSubtle],
  ['an empty list', [], 'Wählen', ColorsLight.contentSubtle],
  ['one choice', ['Ostheim'], 'Ostheim', ColorsLight.utilityCriticalText],
  ['several choices', ['Ostheim', 'Westheim', 'Nordstadt'], 'Ostheim', ColorsLight.utilityCriticalText],
])('a field for several choices shows %s', (_choices, values, text, color) => {
  render(<LookupMultiSelect testID="clubs" placeholder="Wählen" values={values} hasError />);
  expect(screen.getByTestId('clubs-select')).toHaveTextContent(text);
  expect(screen.getByTestId('clubs-select')).toHaveStyle({ color });
  // The count stands in a Text of its own, which is why the choice's text above is 'Ostheim' even
  // with three values.
  expect(screen.queryAllByText('+2 more')).toHaveLength(values?.length === 3 ? 1 : 0);
});

/*
 * Runs checkboxes and radios through the same expectations, since both are built on one option and
 * one group. The groups show that the owner's values and handler count, not those of the single
 * options, and that states reach the options. The last two tests render an option without a group,
 * for its id, its height and its colours.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import Checkbox from '@/sylvo/components/checkbox/Checkbox.component';
import CheckboxGroup from '@/sylvo/components/checkbox/CheckboxGroup.component';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import Radio from '@/sylvo/components/radio/Radio.component';
import RadioGroup from '@/sylvo/components/radio/RadioGroup.component';

const onPress = jest.fn();
// The mock is shared by the whole module. Without this, presses from one test would break the
// check for no calls in another.
beforeEach(() => onPress.mockClear());

/**
 * The fragment makes the group look for options inside it. The handler of the first one must stay
 * silent: its text would turn up as NaN among the reported numbers.
 */
const checkboxes = (
  <>
    <Checkbox label="Taktik" value={2} onPress={() => onPress('not this one')} />
    <Checkbox label="Tor" value={3} isDisabled />
  </>
);
const radios = (
  <>
    <Radio label="Taktik" value="2" />
    <Radio label="Tor" value="3" isDisabled />
  </>
);

test.each<['checkbox' | 'radio', ReactElement]>([
  [
    'checkbox',
    <CheckboxGroup key="" testID="angles" valuesChecked={['1', 2]} onPress={onPress}>
      <Checkbox label="Weitwinkel" value={1} isChecked />
      {checkboxes}
    </CheckboxGroup>,
  ],
  [
    'radio',
    <RadioGroup key="" testID="angles" valueChecked="2" onPress={onPress}>
      <Radio label="Weitwinkel" value="1" isChecked />
      {radios}
    </RadioGroup>,
  ],
])('a group of %s options reports presses and shows what its owner says', (role, group) => {
  render(group);
  // 'Tor' is disabled, so the third press leaves no call and two values remain.
  for (const name of ['Weitwinkel', 'Taktik', 'Tor']) fireEvent.press(screen.getByRole(role, { name }));
  // Radios report '2' and checkboxes 2; turned into numbers, both fit one expectation.
  expect(onPress.mock.calls.map(([value]) => Number(value))).toEqual([1, 2]);
  // The query throws unless exactly one option is checked. So it also shows that the `isChecked`
  // on 'Weitwinkel' is passed over and that '1' doesn't match the value 1.
  expect(screen.getByRole(role, { checked: true })).toBe(screen.getByTestId(`angles-${role}-option-2`));
  expect(screen.getByTestId(`angles-${role}-option-2-label`)).toHaveTextContent('Taktik');
});

test('a group hands its states on to every option', () => {
  const group = (states: object) => (
    <RadioGroup header="Mannschaft" helpText="Fehlt" testID="team" onPress={onPress} {...states}>
      <Radio label="U17" value="u17" />
    </RadioGroup>
  );
  render(group({ isReadOnly: true }));
  fireEvent.press(screen.getByRole('radio', { name: 'U17', disabled: true }));
  // The new element carries only this state, so read-only is gone and the block comes from
  // `isDisabled` alone.
  screen.rerender(group({ isDisabled: true }));
  fireEvent.press(screen.getByRole('radio', { name: 'U17', disabled: true }));
  expect(onPress).not.toHaveBeenCalled();

  screen.rerender(group({ hasError: true, isRequired: true }));
  // The star is nested in the header's text, so the header's id finds both together.
  expect(screen.getByTestId('team-label')).toHaveTextContent('Mannschaft *');
  for (const text of ['team-label', 'team-help-text', 'team-radio-option-u17-label']) {
    expect(screen.getByTestId(text)).toHaveStyle({ color: ColorsLight.utilityCriticalText });
  }
});

test('an option alone is known by its value, and is high enough for a thumb', () => {
  render(<Checkbox label="Taktik" value="tactical" size="xsmall" style={{ minHeight: 10, marginTop: 5 }} />);
  // The least height of 40 beats the caller's 10, while the margin, which the option doesn't set,
  // gets through.
  expect(screen.getByTestId('tactical')).toHaveStyle({ minHeight: 40, marginTop: 5 });
});

test('as a button an option shows its choice by colour, and no error', () => {
  const option = (isChecked: boolean) => (
    <Checkbox displayType="button-minimal" label="Taktik" value="tactical" isChecked={isChecked} hasError />
  );
  // `hasError` is set in both renderings, yet the label takes the colour of the unchecked and then
  // of the checked button.
  render(option(false));
  expect(screen.getByText('Taktik')).toHaveStyle({ color: ColorsLight.buttonMinimalSubtleLabel });
  screen.rerender(option(true));
  expect(screen.getByText('Taktik')).toHaveStyle({ color: ColorsLight.buttonSecondaryLabel });
  expect(screen.getByTestId('tactical')).toHaveStyle({
    backgroundColor: ColorsLight.buttonStandardSecondaryBg,
  });
});

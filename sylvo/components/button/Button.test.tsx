/*
 * Checks the button from outside, by its role, styles and icon, and with it the look that
 * `useButtonLook` works out. Expected colours are taken from the light palette. Most cases go
 * through `draw`, which renders one button and returns its outer element, the one that carries the
 * box styles and takes the presses.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { IconWarning } from '@/sylvo/components/icons/utility/IconWarning';
import Button from './Button.component';

/**
 * Comes with a size and a colour of its own, both of which the button replaces.
 */
const icon = <IconWarning size="large" color="black" testID="icon" />;

/**
 * The given properties are spread last, so a case could even set another `testID`, but the query
 * below would then find nothing.
 */
function draw(properties: ComponentProps<typeof Button>) {
  render(<Button testID="button" {...properties} />);
  return screen.getByTestId('button');
}

test('only being disabled stops a press, work in progress does not', () => {
  const onPress = jest.fn();
  fireEvent.press(draw({ text: 'Start', status: 'spinning', onPress }));
  expect(onPress).toHaveBeenCalledTimes(1);
  // Rendered without the `testID` of `draw`, so the button is looked up by its role from here on.
  screen.rerender(<Button text="Start" status="spinning" isDisabled onPress={onPress} />);
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a disabled button fades, unless its label has to be read', () => {
  expect(draw({ text: 'Start', isDisabled: true })).toHaveStyle({ opacity: 0.2 });
  screen.unmount();
  const button = draw({ text: 'Starting…', isDisabled: true, staysReadable: true });
  // The button's styles set no opacity in this case; the 1 is what `TouchableOpacity` falls back
  // to.
  expect(button).toHaveStyle({ opacity: 1 });
  expect(button).toBeDisabled();
});

test('a screen reader hears what the button is and does', () => {
  draw({ text: 'Start', status: 'spinning', isDisabled: true });
  expect(screen.getByRole('button', { name: 'Start', busy: true, disabled: true })).toBeOnTheScreen();
  // The spinner is hidden by `aria-hidden`, and the busy state of the button speaks for it.
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test("its own look beats the caller's, margins and width aside", () => {
  const style = { backgroundColor: 'red', minHeight: 10, marginTop: 5, width: 200 };
  // The box comes after the caller's style in the list, so its colour and its height of 44 win. It
  // sets neither margin nor width, and those of the caller remain.
  expect(draw({ text: 'Start', style })).toHaveStyle({
    backgroundColor: ColorsLight.buttonPrimary,
    minHeight: 44,
    marginTop: 5,
    width: 200,
  });
});

test.each<[ComponentProps<typeof Button>, { background?: string; label: string; icon: string }]>([
  [
    { buttonType: 'subtle' },
    {
      background: ColorsLight.buttonStandardSubtleBg,
      label: ColorsLight.buttonStandardSubtleLabel,
      icon: ColorsLight.contentDefault,
    },
  ],
  [
    { buttonType: 'cancel' },
    { label: ColorsLight.buttonMinimalCancelLabel, icon: ColorsLight.contentSubtle },
  ],
  [
    { buttonType: 'destroy', buttonStyle: 'minimal' },
    { background: 'transparent', label: ColorsLight.buttonDestroy, icon: ColorsLight.utilityCritical },
  ],
  [
    { buttonStyle: 'minimal', isDisabled: true },
    { background: 'transparent', label: ColorsLight.buttonPrimary, icon: ColorsLight.contentDefault },
  ],
])('colours of %j', (properties, colors) => {
  // A row without `background` expects none: the `cancel` box of a standard button sets no colour.
  expect(draw({ text: 'Start', icon, ...properties })).toHaveStyle({ backgroundColor: colors.background });
  expect(screen.getByText('Start')).toHaveStyle({ color: colors.label });
  // In the last row the icon is `contentDefault` although the type is primary, because a faded
  // minimal button gives up the icon colour of its type. The label keeps its own.
  expect(screen.getByTestId('icon')).toHaveProp('color', colors.icon);
  // The icon asked for `large`, but the button is `medium`, which makes it 24 wide.
  expect(screen.getByTestId('icon')).toHaveStyle({ width: 24 });
});

test.each([
  ['success', 'standard', ColorsLight.buttonConfirm, ColorsLight.buttonLabelWhite, 'IconConfirmation'],
  ['failure', 'minimal', 'transparent', ColorsLight.buttonDestroy, 'IconCritical'],
] as const)(
  '%s takes the place of the icon of a %s button',
  (status, buttonStyle, background, label, title) => {
    // The type is left at primary, so these colours can only come from the status: success borrows
    // those of `confirm`, failure those of `destroy`.
    expect(draw({ text: 'Start', icon, status, buttonStyle })).toHaveStyle({ backgroundColor: background });
    expect(screen.getByText('Start')).toHaveStyle({ color: label });
    expect(screen.queryByTestId('icon')).toBeNull();
    expect(screen.UNSAFE_getByProps({ title })).toBeTruthy();
  },
);

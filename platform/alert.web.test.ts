/*
 * Checks the scripted alert by way of `phone.alert`: leaving an alert either presses the button
 * that stands for it or does nothing, and a button's handler may show another alert. The lists of
 * alerts outlive a single test, so the phone is reset before each one.
 */
import { alert } from './alert.web';
import { phone } from './phone.web';

const no = { text: 'No' };
const yes = { text: 'Yes', style: 'destructive' as const };
const cancel = { text: 'Cancel', style: 'cancel' as const };

beforeEach(() => phone.reset());

test.each([
  ['presses its cancel button', { buttons: [yes, cancel] }, 'Cancel'],
  ['presses its only button', { buttons: [yes] }, 'Yes'],
  ['changes nothing where every button is a choice', { buttons: [no, yes] }, undefined],
  ['changes nothing where a choice is wanted', { buttons: [yes, cancel], isDismissable: false }, undefined],
])('a tap outside an alert %s', (_behaviour, { buttons, ...options }, pressed) => {
  const onPress = jest.fn();
  alert.show({
    title: 'Sure?',
    buttons: buttons.map(button => ({ ...button, onPress: () => onPress(button.text) })),
    ...options,
  });

  phone.alert.dismiss();

  // With `undefined` expected, no handler may have run and the alert must still be open.
  expect(onPress.mock.calls).toEqual(pressed ? [[pressed]] : []);
  expect(phone.alert.open).toHaveLength(pressed ? 0 : 1);
});

test('a button may show the next alert', () => {
  alert.show({
    title: 'Unable To Stop',
    buttons: [{ text: 'Retry', onPress: () => alert.show({ title: 'Again' }) }],
  });

  phone.alert.press('Retry');

  // The pressed alert is closed before its handler runs, so only the new one is open, while
  // `shown` keeps both.
  expect(phone.alert.open.map(({ title }) => title)).toEqual(['Again']);
  expect(phone.alert.shown.map(({ title }) => title)).toEqual(['Unable To Stop', 'Again']);
});

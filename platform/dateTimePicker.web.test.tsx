/*
 * Plays the person's part through `phone.dateTimePicker` and checks who hears of it. A dialog is
 * gone after one answer, whereas the spinner goes on reporting until its page is unmounted.
 */
import { render } from '@testing-library/react-native';
import { DateTimeSpinner, openDateTimeDialog } from './dateTimePicker.web';
import { phone } from './phone.web';

/**
 * Months count from 0, so this is 2 May 2026, 18:30.
 */
const kickOff = new Date(2026, 4, 2, 18, 30);
const later = new Date(2026, 4, 3, 19, 0);

test('Android’s dialog answers once: with the choice, or that there was none', () => {
  const onAnswer = jest.fn();
  const ask = () => openDateTimeDialog({ step: 'date', value: kickOff, onAnswer });
  ask();
  phone.dateTimePicker.pick(later);
  // The pick has already closed the dialog, so there is nothing left to dismiss.
  expect(() => phone.dateTimePicker.dismiss()).toThrow('Nothing asks for a date.');
  ask();
  phone.dateTimePicker.dismiss();
  const takeAway = ask();
  takeAway();
  expect(phone.dateTimePicker.shown).toBeUndefined();
  // Three dialogs were opened but only two answered: the last was taken away, which is not an
  // answer.
  expect(onAnswer.mock.calls).toEqual([[later], [undefined]]);
});

test('iOS’ spinner reports each turn, and stays as long as its page', () => {
  const onChange = jest.fn();
  const page = render(<DateTimeSpinner value={kickOff} minimum={kickOff} onChange={onChange} />);
  expect(phone.dateTimePicker.shown).toMatchObject({ kind: 'spinner', value: kickOff, minimum: kickOff });
  phone.dateTimePicker.pick(later);
  expect(onChange.mock.calls).toEqual([[later]]);
  page.unmount();
  expect(phone.dateTimePicker.shown).toBeUndefined();
});

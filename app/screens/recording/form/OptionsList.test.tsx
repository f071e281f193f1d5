/*
 * Tests OptionsList through what a user does and what the list reports back. Form plays the part
 * of the store: it feeds each reported value back in as a prop and copies its state to a variable
 * that the tests read. The clock is fixed and the phone is a fake whose system, date picker and
 * foreground state the tests control, so expected times can be written out exactly.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Provider } from 'react-redux';
import { startSession } from '@/app/start/session.fixture';
import type { OverlappingPublishEvent } from '@/app/state/records/OverlappingPublishEvent';
import { PublishEventType } from '@/app/state/records/PublishEvent';
import { getPublishEventTypeString, hasStarted } from '@/app/state/rules/publishEvents';
import { phone } from '@/platform/phone.web';
import { OptionsList } from './OptionsList';
import {
  DELETE_RECORDING,
  LENGTH_OPTION,
  NAME_OPTION,
  type OptionItem,
  WARNING_TEXT_OPTION,
} from './optionItem';

/**
 * Months count from zero, so this is 30 April, 8:20:30. The odd seconds show whether a time was
 * cut to the minute or taken as it is.
 */
const now = new Date(2031, 3, 30, 8, 20, 30);

beforeEach(() => {
  // The fake phone is shared by the tests, and one of them switches it to Android; the reset keeps
  // that from reaching the next.
  phone.reset();
  jest.useFakeTimers({ now });
});
afterEach(() => jest.useRealTimers());

type FormProps = {
  name?: string;
  start?: Date | null;
  canEdit?: boolean;
  canStartNow?: boolean;
  overlappingEvents?: OverlappingPublishEvent[];
  /** A row of a section of its own, above the others. */
  firstItem?: OptionItem;
};

/** Keeps what the rows report, as the store does. */
function Form({
  name,
  start = null,
  canEdit = true,
  canStartNow = true,
  overlappingEvents = [],
  firstItem,
}: FormProps) {
  const [form, setForm] = useState({ name: name ?? 'Gym Recording', start, minutes: 60 });
  // Written during render, so after an event it holds what the list has just reported. The
  // variable is declared further down, which works because Form first renders when a test runs.
  reported = form;
  const length: OptionItem = {
    type: LENGTH_OPTION,
    startDateTime: form.start,
    lengthInMinutes: form.minutes,
    canEdit,
    canStartNow,
    overlappingEvents,
  };
  return (
    <Provider store={session}>
      <OptionsList
        sections={[
          ...(firstItem ? [{ data: [firstItem] }] : []),
          { data: [{ type: NAME_OPTION, name: form.name, testID: 'title' }] },
          { data: [length] },
        ]}
        onSetName={newName => setForm({ ...form, name: newName })}
        onSelectStartDateTime={newStart => setForm({ ...form, start: newStart })}
        onSelectLength={minutes => setForm({ ...form, minutes })}
      />
    </Provider>
  );
}

const session = startSession();
let reported: { name: string; start: Date | null; minutes: number };

const turnStartNow = (isOn: boolean) =>
  fireEvent(screen.getByTestId('start-now-switch'), 'valueChange', isOn);
const at = (hours: number, minutes = 0) => new Date(2031, 3, 30, hours, minutes);

// The title goes from 'Gym Recording' to 'G' to empty. Getting 'Gym Recording' back shows that the
// list remembers the opening name and not the last one that wasn't empty.
test('an emptied title becomes the one that the form opened with', () => {
  render(<Form />);
  fireEvent.changeText(screen.getByTestId('title'), 'G');
  expect(reported.name).toBe('G');
  fireEvent.changeText(screen.getByTestId('title'), '');
  expect(reported.name).toBe('Gym Recording');
});

test('a recording starts at once, or at a chosen time, whatever else appears on its form', () => {
  render(<Form />);
  turnStartNow(false);
  // The clock stands at 8:20:30, so the proposed start has lost its seconds.
  expect(reported.start).toEqual(at(8, 20));
  screen.getByText('Apr 30, 2031   8:20 AM');

  // The extra section moves the length row from second to third place. The switch must still work
  // there, and turning it on must clear the chosen time.
  screen.rerender(<Form firstItem={{ type: WARNING_TEXT_OPTION, text: 'No opponent' }} />);
  turnStartNow(true);
  expect(reported.start).toBeNull();
  expect(screen.queryByTestId('date-picker')).toBeNull();
});

// In the first case the row grows to end at 300 + 165 = 465, below a list 400 high; scrolling by
// 165 puts its end at 300, which leaves 100 free beneath it. In a list only 170 high, the row's
// top at 300 is scrolled to instead. In the last case the height drops to 0 and returns to 115,
// which must not count as growth.
test.each<[string, number, number[], { y: number }[]]>([
  ['a row that appears below the edge comes into view', 400, [115, 165], [{ y: 165 }]],
  ['above a keyboard the first rows come first', 170, [115, 165], [{ y: 300 }]],
  ['nothing moves when another screen has covered the form', 170, [115, 0, 115], []],
])('%s', (_behaviour, listHeight, blockHeights, movements) => {
  // Spying again on the same method returns the existing spy, so the calls of an earlier case have
  // to be cleared.
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockClear();
  render(<Form />);
  const layOut = (testID: string, y: number, height: number) =>
    fireEvent(screen.getByTestId(testID), 'layout', {
      nativeEvent: { layout: { x: 0, y, width: 360, height } },
    });
  // The list is laid out first, so that its height is known when the row grows.
  layOut('recording-scroll-view', 0, listHeight);
  for (const height of blockHeights) layOut('recording-length-section', 300, height);
  expect(scrollTo.mock.calls.flat()).toEqual(movements);
});

test('an iPhone reports every turn of its wheels', () => {
  render(<Form start={at(9)} canStartNow={false} />);
  expect(screen.queryByTestId('start-now-switch')).toBeNull();
  fireEvent.press(screen.getByTestId('date-picker'));
  // Two picks follow a single press, so the picker has to stay open after the first. Only the
  // second press on the row closes it.
  for (const hours of [10, 11]) {
    act(() => phone.dateTimePicker.pick(at(hours)));
    expect(reported.start).toEqual(at(hours));
  }
  fireEvent.press(screen.getByTestId('date-picker'));
  expect(phone.dateTimePicker.shown).toBeUndefined();
});

/**
 * Taken when the module loads because the table below is built then, before any beforeEach has
 * run.
 */
const { pick, dismiss } = phone.dateTimePicker;
/**
 * April has no 31st, so setting the day before the month on the old start of 30 April would roll
 * over to 1 May.
 */
const may31 = new Date(2031, 4, 31);

// The start is 9:00 on 30 April. Picking only the day keeps 9:00, and dismissing at once changes
// nothing. Today at 7:00 lies before 8:20:30, so the start becomes the present, seconds included.
test.each<[string, (() => void)[], Date]>([
  ['the day, then the time', [() => pick(may31), () => pick(at(10))], new Date(2031, 4, 31, 10)],
  ['only the day', [() => pick(may31), dismiss], new Date(2031, 4, 31, 9)],
  ['nothing', [dismiss], at(9)],
  ['a time that is over', [() => pick(now), () => pick(at(7))], now],
])('an Android phone asks in two steps: %s', (_chosen, answers, start) => {
  phone.os.name = 'android';
  render(<Form start={at(9)} />);
  fireEvent.press(screen.getByTestId('date-picker'));
  for (const answer of answers) act(() => answer());
  expect(reported.start).toEqual(start);
  expect(phone.dateTimePicker.shown).toBeUndefined();
});

test.each([
  ['is moved to the present when the user comes back', true, at(9, 10)],
  ['stays once the recording runs', false, at(9)],
])('a start that has passed %s', (_what, canEdit, start) => {
  render(<Form start={at(9)} canEdit={canEdit} />);
  // This moves the clock without firing timers, so the change of the foreground state is what the
  // form reacts to.
  jest.setSystemTime(at(9, 10));
  act(() => {
    phone.foreground.state = 'background';
  });
  expect(reported.start).toEqual(start);
});

// The second recording has no team, yet its times must be listed too, hence two matches. The times
// are made from local hours, so the expected text holds in any time zone.
test('the recordings of other teams at the same time are listed', () => {
  const event = {
    userEnteredStartTime: at(15).toISOString(),
    userEnteredStopTime: at(16, 30).toISOString(),
  };
  const school = { schoolId: '1', shortName: 'Larkmoor' };
  const team = { teamId: '1', teamName: 'Football', school };
  render(
    <Form
      overlappingEvents={[
        { ...event, id: 'a', team },
        { ...event, id: 'b' },
      ]}
    />,
  );
  screen.getByText('Larkmoor Football');
  expect(screen.getAllByText('3:00PM - 4:30PM')).toHaveLength(2);
});

// Against the clock of 8:20:30, 9:00 is still to come and 8:00 has passed. The third case also
// starts at 9:00, so only the local connection can be what withholds the button.
test.each([
  ['before its start', true, { startDateTime: at(9), connectedToLocalDevice: false }],
  ['after its start', false, { startDateTime: at(8), connectedToLocalDevice: false }],
  ['on the camera’s Wi-Fi', false, { startDateTime: at(9), connectedToLocalDevice: true }],
])('%s, a recording can be deleted: %s', (_when, isOffered, situation) => {
  const enableDeleteScheduleEntrySheet = jest.fn();
  const item: OptionItem = {
    type: DELETE_RECORDING,
    ...situation,
    publishEventType: PublishEventType.Game,
    hasStarted,
    getPublishEventTypeString,
    enableDeleteScheduleEntrySheet,
  };
  render(<OptionsList sections={[{ data: [item] }]} />);
  const button = screen.queryByText('Delete Game Recording');
  // Where no button is offered there is nothing to press, and the handler must have been called
  // zero times.
  if (button) fireEvent.press(button);
  expect(enableDeleteScheduleEntrySheet).toHaveBeenCalledTimes(isOffered ? 1 : 0);
});

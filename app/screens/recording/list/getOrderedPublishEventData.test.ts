import { type PublishEvent, PublishEventType } from '@/app/state/records/PublishEvent';
import { getOrderedPublishEventData } from './getOrderedPublishEventData';

/** By the phone's own calendar. */
function at(day: number, hour: number): PublishEvent {
  const start = new Date(2026, 2, day, hour);
  const startTime = start.toISOString();
  const publishEventId = `${day}th at ${hour}`;
  return { publishEventId, startTime, stopTime: startTime, publishEventType: PublishEventType.Game };
}

const unordered = [at(11, 0), at(10, 23), at(10, 0), at(10, 9)];

test.each([
  [
    'the earliest first',
    false,
    [
      ['Tuesday, March 10', '10th at 0', '10th at 9', '10th at 23'],
      ['Wednesday, March 11', '11th at 0'],
    ],
  ],
  [
    'the latest first',
    true,
    [
      ['Wednesday, March 11', '11th at 0'],
      ['Tuesday, March 10', '10th at 23', '10th at 9', '10th at 0'],
    ],
  ],
])('recordings stand under the day of their start, %s', (_order, sortDescending, days) => {
  const sections = getOrderedPublishEventData(unordered, sortDescending);
  expect(
    sections?.map(({ title, data }) => [title, ...data.map(({ publishEventId }) => publishEventId)]),
  ).toEqual(days);
});

test('none are not the same as not loaded', () => {
  expect(getOrderedPublishEventData([])).toEqual([]);
  expect(getOrderedPublishEventData(null)).toBeNull();
});

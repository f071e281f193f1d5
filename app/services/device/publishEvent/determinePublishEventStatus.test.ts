/*
 * Checks which status an event ends up with when several would fit. Each row gives times, stream
 * statuses and perhaps a status of its own, builds an event from them and compares the derived
 * status. The rows together pin the order of precedence, so reordering the rules has to show up
 * here.
 */
import { type PublishEvent, PublishEventStatus, PublishEventType } from '@/app/state/records/PublishEvent';
import { PublishEventStreamStatus } from '@/app/state/records/PublishEventStream';
import { StreamType } from '@/app/state/records/StreamType';
import { determinePublishEventStatus } from './determinePublishEventStatus';

/**
 * `Error` gets another name here, so that the global `Error` isn't shadowed.
 */
const { Error: Failed, ScheduledOnDevice, Uploaded, Uploading } = PublishEventStreamStatus;

const past = ['08:00', '10:00'];
const underWay = ['18:00', '20:00'];
const future = ['20:00', '22:00'];

// With the clock held at 19:00 UTC, 08:00–10:00 is over, 18:00–20:00 is running and 20:00–22:00 is
// still to come.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-05-01T19:00:00Z') }));
afterEach(() => jest.useRealTimers());

test.each<[string, string[], number[], PublishEventStatus | null, `${PublishEventStatus}`]>([
  ['a status of its own counts', past, [Failed], PublishEventStatus.Recording, 'Recording'],
  ['but not "Unknown"', future, [], PublishEventStatus.Unknown, 'Scheduled'],
  ['the future comes before a failure', future, [Failed], null, 'Scheduled'],
  ['a failure comes before the recording', underWay, [Failed], null, 'Failed'],
  ['a game goes on with the streams that are left', underWay, [Failed, 0], null, 'Recording'],
  ['the recording comes before its upload', underWay, [Uploading], null, 'Recording'],
  ['an upload under way comes before a finished one', past, [Uploaded, Uploading], null, 'Uploading'],
  ['one stream in the cloud is enough', past, [Uploaded, ScheduledOnDevice], null, 'Uploaded'],
  ['all streams are on the camera', past, [ScheduledOnDevice, ScheduledOnDevice], null, 'Recorded'],
  ['one stream is nowhere', past, [ScheduledOnDevice, 0], null, 'Unknown'],
  ['the times cannot be read', ['', ''], [], null, 'Unknown'],
])('%s', (_rule, [start, stop], streamStatuses, status, derived) => {
  // Empty times give `2026-05-01T:00Z`, which no date parser can read: the last row depends on
  // that.
  const publishEvent: PublishEvent = {
    publishEventType: PublishEventType.Game,
    startTime: `2026-05-01T${start}:00Z`,
    stopTime: `2026-05-01T${stop}:00Z`,
    streams: streamStatuses.map(bits => ({ streamType: StreamType.Tactical, status: bits })),
    status,
  };
  expect(determinePublishEventStatus(publishEvent).status).toBe(derived);
});

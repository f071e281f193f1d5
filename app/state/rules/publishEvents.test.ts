/*
 * Runs a recording through a whole set of yes-or-no rules at once and compares the names of those
 * that hold. A case therefore also proves which rules don't hold. The first table moves a fake
 * clock around the start and stop, the second varies status and streams on the real clock, and the
 * last checks the key.
 */
import { type PublishEvent, PublishEventStatus, PublishEventType } from '@/app/state/records/PublishEvent';
import { PublishEventStreamStatus } from '@/app/state/records/PublishEventStream';
import { StreamType } from '@/app/state/records/StreamType';
import {
  getKey,
  hasFailed,
  isFutureEvent,
  isOnDevice,
  isPastEvent,
  isRecorded,
  isRecording,
  isUploaded,
  isUploading,
} from './publishEvents';

const event: PublishEvent = {
  publishEventId: 'final',
  publishEventType: PublishEventType.Game,
  startTime: '2026-05-01T18:00:00Z',
  stopTime: '2026-05-01T20:00:00Z',
};
/**
 * Called without arguments it gives an empty list of streams, which is not the same as the plain
 * event, whose streams are missing.
 */
const withStreams = (...statuses: number[]): PublishEvent => ({
  ...event,
  streams: statuses.map(status => ({ streamType: StreamType.Tactical, status })),
});

/**
 * The order here is the order in which the expected names must be written.
 */
const tests = {
  isFutureEvent,
  isRecording,
  isPastEvent,
  isOnDevice,
  isUploading,
  isUploaded,
  isRecorded,
  hasFailed,
};
const passed = (publishEvent: PublishEvent) =>
  Object.entries(tests).flatMap(([name, holds]) => (holds(publishEvent) ? name : []));

// The later tables need the real clock back, by which the event is over.
afterEach(() => jest.useRealTimers());

// The comparisons are strict, so at the exact start a recording is neither future nor running, and
// at the exact stop neither running nor past.
test.each([
  ['17:59:59.999', ['isFutureEvent']],
  ['18:00:00', []],
  ['18:00:00.001', ['isRecording']],
  ['20:00:00', []],
  ['20:00:00.001', ['isPastEvent']],
])('at %s a recording from 18:00 to 20:00 passes %j, whatever its status', (time, names) => {
  jest.useFakeTimers({ now: new Date(`2026-05-01T${time}Z`) });
  expect(passed({ ...event, status: PublishEventStatus.Scheduled })).toEqual(names);
});

const { Uploading, Uploaded, Encoded, Error: Failed, ScheduledOnDevice } = PublishEventStreamStatus;

// Stream statuses are bit flags, so one stream can be on the device and uploading at once. On the
// device means that every stream has that flag, which an empty list fulfils; uploading, uploaded
// and failed need just one stream. A recording that is uploading no longer counts as recorded,
// even while all its streams are on the device.
test.each<[string, PublishEvent, string[]]>([
  ['one that the cloud calls recorded', { ...event, status: PublishEventStatus.Recorded }, ['isRecorded']],
  ['one without streams', withStreams(), ['isOnDevice', 'isRecorded']],
  ['one made offline', { ...event, offlineEventId: 'offline' }, ['isOnDevice', 'isRecorded']],
  [
    'one that is partly on the device',
    withStreams(ScheduledOnDevice, ScheduledOnDevice | Uploading),
    ['isOnDevice', 'isUploading'],
  ],
  ['one that has left the device', withStreams(ScheduledOnDevice, Encoded), []],
  ['one of which a stream failed', withStreams(Uploaded | Failed, Encoded), ['isUploaded', 'hasFailed']],
])('of past recordings, %s', (_kind, publishEvent, names) => {
  expect(passed(publishEvent)).toEqual(['isPastEvent', ...names]);
});

// The cloud's id wins over the offline one, and a missing recording has no key.
test.each<[Partial<PublishEvent> | null, string | undefined]>([
  [{ publishEventId: 'final', offlineEventId: 'offline' }, 'final'],
  [{ publishEventId: null, offlineEventId: 'offline' }, 'offline'],
  [null, undefined],
])('the key of %j is %s', (ids, key) => {
  expect(getKey(ids && { ...event, ...ids })).toBe(key);
});

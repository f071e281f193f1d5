/*
 * Checks the address under which broadcast software finds a stream, and when a microphone counts
 * as muted.
 */
import { getBroadcastUrlForStreamName, isAnyVeyraStreamMuted } from './recordedStreams';

test('broadcast software finds a stream by its name, however that is written', () => {
  const url = 'rtmp://192.0.2.10/live/extrawidetactical';
  // The space and the tab are both removed and capitals made small, so both spellings give the
  // same address.
  expect(getBroadcastUrlForStreamName('192.0.2.10', 'Extra Wide\tTactical')).toBe(url);
  expect(getBroadcastUrlForStreamName('192.0.2.10', 'extrawidetactical')).toBe(url);
  expect(getBroadcastUrlForStreamName(null, 'Tactical')).toBeNull();
});

test('only a volume of 0 is muted, not an unknown one', () => {
  const loud = { streamType: 3, internalMicVolume: 80 };
  // The second stream has no volume at all, which is not equal to 0.
  expect(isAnyVeyraStreamMuted([loud, { streamType: 2 }])).toBe(false);
  expect(isAnyVeyraStreamMuted([loud, { streamType: 2, internalMicVolume: 0 }])).toBe(true);
});

/*
 * Checks which streams a portable camera offers for each kind of recording, which of them are
 * chosen by default, and when one is required. The expected lists are compared in order, so moving
 * a stream in StreamsUtil breaks them even if the set stays the same.
 */
import { PublishEventType } from '@/app/state/records/PublishEvent';
import { Sport } from '@/app/state/records/Sport';
import { StreamType } from '@/app/state/records/StreamType';
import { AVAILABLE_CAMERA_ANGLES } from '@/app/state/tables/constants';
import { StreamsUtil } from './StreamsUtil';

const { Game, Practice } = PublishEventType;
const views = ['-Left', '-Right', '+Left Half', '+Right Half'];

/** The camera's software can offer both tacticals; the extra-wide one is the default. */
const [both, one, wide, normal] = [true, false, true, false];

// In the second row both tacticals are supported and the wide one is the default, so Tactical gets
// "-" and Extra Wide Tactical "+". Basketball with the same flags gets Tactical alone, because its
// sport has no extra-wide view.
test.each<[string, PublishEventType, Sport | undefined, boolean, boolean, string[]]>([
  ['soccer game', Game, Sport.Soccer, both, normal, ['+Tactical', '-Extra Wide Tactical']],
  ['soccer game', Game, Sport.Soccer, both, wide, ['-Tactical', '+Extra Wide Tactical']],
  ['soccer game', Game, Sport.Soccer, one, wide, ['+Extra Wide Tactical']],
  ['soccer game', Game, Sport.Soccer, one, normal, ['+Tactical']],
  ['game of an unknown sport', Game, undefined, both, normal, ['+Tactical', '-Extra Wide Tactical']],
  ['basketball game', Game, Sport.Basketball, both, wide, ['+Tactical']],
  ['soccer practice', Practice, Sport.Soccer, both, wide, ['-Tactical', '+Extra Wide Tactical', ...views]],
  ['football practice', Practice, Sport.Football, both, normal, ['+Tactical', ...views]],
])(
  'a %s offers its streams, "+" for the default ones (%#)',
  (_name, type, sport, tacticals, width, names) => {
    // The angles are a table shared by all callers; this text shows whether building the streams
    // has written into it.
    const anglesBefore = JSON.stringify(AVAILABLE_CAMERA_ANGLES);
    const streams = StreamsUtil.getDefaultStreamsForLocalRecordings(type, sport, tacticals, width);
    expect(streams.map(({ name, isDefaultStream }) => `${isDefaultStream ? '+' : '-'}${name}`)).toEqual(
      names,
    );
    // Selection goes by shouldRecord, the expectation by isDefaultStream, so the two flags must
    // agree on each offered stream.
    expect(StreamsUtil.getSelectedStreams(streams)).toEqual(streams.filter(stream => stream.isDefaultStream));
    expect(JSON.stringify(AVAILABLE_CAMERA_ANGLES)).toBe(anglesBefore);
  },
);

test('only a football game needs a stream', () => {
  const [tactical] = StreamsUtil.getSupportedTacticalStreams(Sport.Football, false, false);
  if (tactical?.streamType !== StreamType.Tactical) throw new Error('No tactical stream');
  const team = (sportId: Sport) => ({ teamId: 'a', teamName: 'A', sportId });
  expect(StreamsUtil.streamRequired(tactical, Game, team(Sport.Football))).toBe(true);
  expect(StreamsUtil.streamRequired(tactical, Practice, team(Sport.Football))).toBe(false);
  expect(StreamsUtil.streamRequired(tactical, Game, team(Sport.Soccer))).toBe(false);
  expect(StreamsUtil.streamRequired(tactical, Game, null)).toBe(false);
});

/*
 * Checks the invitation to a livestream for both systems, and what follows when it is sent,
 * dismissed or fails. The simulated phone decides how sharing ends and keeps the usage records and
 * alerts that are compared.
 */
import { startSession } from '@/app/start/session.fixture';
import { type PublishEvent, PublishEventType } from '@/app/state/records/PublishEvent';
import { opener } from '@/platform/opener';
import { phone } from '@/platform/phone.web';
import { generateShareData, shareRestream } from './restreamActions';

const watchUrl = 'https://watch.example/42';
const game: PublishEvent = {
  publishEventId: '42',
  publishEventType: PublishEventType.Game,
  startTime: '2026-05-01T18:00:00.000Z',
  stopTime: '2026-05-01T20:00:00.000Z',
  game: { opponentName: 'Central', isHome: true },
};
const subject = 'vs Central livestreaming';
/**
 * The double space is expected: the translated text before the subject ends with a space, and
 * joining adds another. The same happens on Android between this message and the address.
 */
const message = `Check out  ${subject} now at `;

// The system's name, the usage records and the alerts belong to one shared phone and would
// otherwise reach the next test.
beforeEach(() => phone.reset());

test.each([
  ['ios', { shareContent: { message, url: watchUrl }, shareOptions: { subject } }],
  [
    'android',
    {
      shareContent: { title: subject, message: `${message} ${watchUrl}` },
      shareOptions: { dialogTitle: 'Share your livestream with parents and fans.' },
    },
  ],
] as const)('on %s the invitation names the game and its address', (name, shareData) => {
  phone.os.name = name;
  expect(generateShareData('Gym', game, watchUrl)).toEqual(shareData);
});

test('only an invitation that went out is counted, and one that could not be sent is told', async () => {
  const { dispatch } = startSession();
  const share = () => dispatch(shareRestream(generateShareData('Gym', game, watchUrl), 'gym', game));
  // Other kinds of records, such as logged errors, are left out.
  const counted = () => phone.nativeLogger.records.filter(record => record.kind === 'usage');

  // A dismissed invitation is an answer and not an error, so it is neither counted nor told.
  phone.opener.shareResult = { isShared: false };
  await share();
  expect(counted()).toEqual([]);

  phone.opener.shareResult = { isShared: true, app: 'com.example.mail' };
  await share();
  expect(counted()).toMatchObject([
    {
      func: 'Shared',
      op: 'Livestream',
      attributes: { PublishEventId: '42', SelectedApp: 'com.example.mail' },
    },
  ]);
  expect(phone.alert.shown).toEqual([]);

  jest.spyOn(opener, 'share').mockRejectedValueOnce(new Error('Nothing can take it'));
  await share();
  expect(phone.alert.open).toMatchObject([{ title: 'Unable To Share' }]);
  // Still the one from the second attempt.
  expect(counted()).toHaveLength(1);
});

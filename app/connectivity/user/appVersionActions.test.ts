/*
 * Checks the offer of a newer app against simulated servers and a phone that keeps its alerts,
 * opened links and log records for reading back. The running version is held at 3.40.0, and each
 * test sets what the cloud calls the newest.
 */
import { startSession } from '@/app/start/session.fixture';
import { LOGIN_SUCCESS } from '@/app/state/actionTypes';
import { application } from '@/platform/application';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import { checkForUpdatedAppVersion } from './appVersionActions';

const simulator = simulateServers();

beforeEach(() => jest.replaceProperty(application, 'version', '3.40.0'));

afterEach(() => jest.restoreAllMocks());

// In `next.41.0` the major part is no number and becomes -1, which is below 3, so nothing is
// offered.
test.each([
  ['3.41.0', true],
  ['4.0.0', true],
  ['3.40.0', false],
  ['3.39.9', false],
  ['next.41.0', false],
])('a phone with 3.40.0 is offered %s: %s', async (version, isOffered) => {
  simulator.world.newestAppVersion = version;
  await startSession().dispatch(checkForUpdatedAppVersion());
  expect(phone.alert.shown.map(({ title }) => title)).toEqual(isOffered ? ['Update Available'] : []);
});

test('each user is told once of each version', async () => {
  const { dispatch } = startSession();
  // Gives the running total of alerts, not those of this call: 1, then 2 after a second version.
  const countAlerts = async (newestVersion: string) => {
    simulator.world.newestAppVersion = newestVersion;
    // Two loads may be under way at once.
    await Promise.all([dispatch(checkForUpdatedAppVersion()), dispatch(checkForUpdatedAppVersion())]);
    return phone.alert.shown.length;
  };
  expect(await countAlerts('3.41.0')).toBe(1);
  expect(await countAlerts('3.42.0')).toBe(2);
  dispatch({ type: LOGIN_SUCCESS, payload: { userId: '1002', token: 'session-of-1002' } });
  expect(await countAlerts('3.42.0')).toBe(3);
  // The first user was already told of 3.42.0, and that must survive the other user's log-in, so
  // the total stays at 3.
  dispatch({ type: LOGIN_SUCCESS, payload: { userId: '1001', token: 'session-of-1001' } });
  expect(await countAlerts('3.42.0')).toBe(3);
});

// The columns are system, button, refused schemes, opened schemes and the logged reaction. With
// both schemes refused nothing opens, yet the click is still logged.
test.each([
  ['ios', 'Update', [], ['itms-apps:'], 'Clicked'],
  ['ios', 'Update', ['itms-apps:'], ['https:'], 'Clicked'],
  ['android', 'Update', [], ['market:'], 'Clicked'],
  ['android', 'Update', ['market:'], ['https:'], 'Clicked'],
  ['android', 'Update', ['market:', 'https:'], [], 'Clicked'],
  ['android', 'Cancel', [], [], 'Dismissed'],
] as const)('on %s, "%s" without an app for %j opens %j', async (os, button, refused, opened, func) => {
  phone.os.name = os;
  phone.opener.refused = [...refused];
  simulator.world.newestAppVersion = '3.41.0';
  await startSession().dispatch(checkForUpdatedAppVersion());

  phone.alert.press(button);
  // The second link is tried only after the first was refused, so the checks must wait for that.
  await new Promise(process.nextTick);

  expect(phone.opener.opened.map(link => link.replace(/:.*/, ':'))).toEqual(opened);
  const events = phone.nativeLogger.records.filter(({ kind }) => kind === 'usage');
  expect(events).toMatchObject([
    { func: 'Displayed', op: 'VeyraAppUpdate', attributes: { veyraAppVersion: '3.41.0' } },
    { func, op: 'VeyraAppUpdate', attributes: { veyraAppVersion: '3.41.0' } },
  ]);
});

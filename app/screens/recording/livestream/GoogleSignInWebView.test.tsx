import { act, waitFor } from '@testing-library/react-native';
import { RecordingScreens } from '@/app/screens/recording/recordingScreens';
import { startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import { AppRoutes, ModalRoutes } from '@/app/state/navigation/routes';
import { phone } from '@/platform/phone.web';
import type { WebViewProps } from '@/platform/webView.types';
import { simulateServers } from '@/simulator/simulateServers';

let page: WebViewProps;
jest.mock('@/platform/webView', () => ({
  WebView(props: WebViewProps) {
    page = props;
    return null;
  },
}));

const simulator = simulateServers();
const cloud = 'https://www.ostrel.example';
const ownPage = `${cloud}/livestreaming/googleauth/callback?code=1`;

// The page's way off the screen.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function openPage() {
  const session = startSession();
  const { openScreens } = showScreen(session, RecordingScreens(), ModalRoutes.GOOGLE_SIGNIN_WEBVIEW, {
    schoolId: '50 1',
  });
  return {
    session,
    isOpen: () => openScreens()?.at(-1) === ModalRoutes.GOOGLE_SIGNIN_WEBVIEW,
    openScreens,
    send: (message: unknown, sender = ownPage) =>
      act(async () =>
        page.onMessage({ text: typeof message === 'string' ? message : JSON.stringify(message), sender }),
      ),
  };
}

test('the cloud’s page gets the school and the user', () => {
  openPage();
  expect(page.address).toBe(
    `${cloud}/livestreaming/googleauth/authorize?schoolId=50%201&exchangeForToken=true`,
  );
  expect(page.headers).toEqual({
    'User-Agent': expect.stringContaining('Firefox'),
    'ostrel-authtoken': 'session-of-1001',
  });
});

test.each([
  ['from Google', { success: true, id: 'stolen' }, 'https://accounts.google.com'],
  ['from a site that is called like the cloud', { success: true }, `${cloud}.evil.example/`],
  ['from nowhere', { success: true }, 'about:blank'],
  ['that is no JSON', 'hello', ownPage],
])('a message %s changes nothing', async (_case, message, sender) => {
  const { isOpen, send } = openPage();
  await send(message, sender);
  expect(isOpen()).toBe(true);
  expect(phone.alert.open).toEqual([]);
});

test.each<[string, unknown, string[]]>([
  ['a refusal', { success: false, errorMessage: 'access_denied' }, []],
  ['another failure', { errorMessage: 'Access_denied' }, ["Couldn't Link Account"]],
  ['a failure without a reason', {}, ["Couldn't Link Account"]],
])('%s closes the page', async (_case, message, alerts) => {
  const { isOpen, send } = openPage();
  await send(message);
  expect(isOpen()).toBe(false);
  expect(phone.alert.open.map(({ title }) => title)).toEqual(alerts);
});

test('a page that can’t be loaded closes', async () => {
  const { isOpen } = openPage();
  await act(async () => page.onError('net::ERR_TIMED_OUT'));
  expect(isOpen()).toBe(false);
  expect(phone.alert.open).toHaveLength(1);
});

test('a linked account closes the page, once, and is new in the list of its school', async () => {
  const { session, openScreens, send } = openPage();
  simulator.world.people
    .find(({ userId }) => userId === '1001')
    ?.schoolRoles.push({ schoolId: '50 1', roles: [] });
  simulator.world.livestreamAccounts.push({
    id: 'new',
    name: 'New',
    platform: 1,
    schoolId: '50 1',
    status: 3,
  });
  const message = { success: true, id: 'new', errorMessage: 'access_denied' };
  await send(message);
  await send(message);
  expect(openScreens()).toEqual([AppRoutes.HOME]);
  expect(phone.nativeLogger.records).toMatchObject([{ func: 'Added', op: 'LivestreamAccount' }]);
  await waitFor(() =>
    expect(session.getState().liveStreaming).toMatchObject({ lastAccount: 'new', lastAccountIsNew: true }),
  );
  expect(session.getState().liveStreaming.livestreamAccounts.map(({ id }) => id)).toEqual(['new']);
});

/*
 * Tests the help centre against simulated servers and a simulated phone, with a mock in place of
 * the web view. The mock records its props, and openPage runs the script among them in a made-up
 * page, so that the tests can act as the page: read its configuration, call its handlers and send
 * messages. Other tests ask which addresses may load, and what the user is offered when something
 * fails. What the app opens outside itself is read from the phone's opener.
 */
import { runInNewContext } from 'node:vm';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { phone } from '@/platform/phone.web';
import type { WebViewProps } from '@/platform/webView.types';
import { simulateServers } from '@/simulator/simulateServers';
import { OstrelSelfService } from './OstrelSelfService';
import { OstrelSelfServiceErrorScreenTestID as testIDs } from './OstrelSelfServiceErrorScreen';

/**
 * Jest moves jest.mock above this line and lets its factory name only outside variables that begin
 * with "mock". The arrow function there looks this one up when the view is drawn, by which time it
 * exists.
 */
const mockWebView = jest.fn((_: WebViewProps) => null);
jest.mock('@/platform/webView', () => ({ WebView: (props: WebViewProps) => mockWebView(props) }));

const simulator = simulateServers();
const supportPage = 'https://help.ostrel.example';
const onClose = jest.fn();
const onEvent = jest.fn();

beforeEach(() => {
  // Without this, lastCall could hand openPage the web view of the test before. Only recorded
  // calls are cleared, so the mock still draws nothing.
  jest.clearAllMocks();
});

function open(userID = '1001', teamID = '7102') {
  // Measures given up front let SafeAreaProvider draw its children at once, with no native layout
  // to wait for.
  const metrics = {
    frame: { x: 0, y: 0, width: 390, height: 844 },
    insets: { top: 0, left: 0, right: 0, bottom: 0 },
  };
  const user = { userID, teamID, authToken: `session-of-${userID}`, server: 'https://www.ostrel.example/' };
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <OstrelSelfService {...user} onClose={onClose} onEvent={onEvent} />
    </SafeAreaProvider>,
  );
}

/** The web view, and what the app's script has left in its page. */
async function openPage(userID?: string, teamID?: string) {
  open(userID, teamID);
  // The web view appears only after the configuration has loaded. Throwing makes waitFor try again
  // until then.
  const view = await waitFor(() => {
    const [props] = mockWebView.mock.lastCall ?? [];
    if (!props) throw new Error('There is no web view yet');
    return props;
  });
  // Stands for a message from the page. The sender can be chosen, because the app judges a message
  // by where it comes from.
  const send = (text: string, sender = supportPage) => act(() => view.onMessage({ text, sender }));
  const page = { ReactNativeWebView: { postMessage: send }, SolvvyConfig: {}, solvvy: { native: handlers } };
  // The script replaces `solvvy` and `SolvvyConfig` on this object, so both must be read after it
  // has run.
  runInNewContext(view.script ?? '', { window: page });
  return { view, send, config: page.SolvvyConfig, native: page.solvvy.native };
}

/**
 * Placeholders that give the page its types. The app's script puts its own handlers in their
 * place.
 */
const handlers = {
  loadErrorHandler: { handle: (_error: unknown) => {} },
  exitHandler: { handle: () => {} },
};

// The third coach has no privileges for the team, and must still be introduced as a coach.
test.each([
  [
    'a coach',
    '1001',
    '7102',
    { roleOnTeam: 'Coach', sport: 'American Football', supportPhoneNumber: '+1 (555) 010-0100' },
  ],
  [
    'an administrator with platinum support',
    '1002',
    '7201',
    { roleOnTeam: 'Administrator', sport: 'Soccer', supportPhoneNumber: '+1 (555) 010-0199' },
  ],
  [
    'a coach without any privileges for the team',
    '1001',
    '7103',
    { roleOnTeam: 'Coach', sport: 'Basketball', supportPhoneNumber: '+1 (555) 010-0100' },
  ],
])('the support page knows %s', async (_who, userID, teamID, facts) => {
  const { config } = await openPage(userID, teamID);
  // The object was made in another JavaScript context and has that context's prototype. toEqual
  // overlooks this, while toStrictEqual would fail on it.
  expect(config).toEqual({
    ...facts,
    isClassicTeam: true,
    organizationClassification: 'High School (US & Canada)',
    subscriptionLevel: 'Gold',
    roleOnOrganization: facts.roleOnTeam,
    teamId: teamID,
    userId: userID,
  });
});

test('only the support page, its subdomains and its reCAPTCHA open inside the app', async () => {
  const { view } = await openPage();
  // A host in capitals is the same host, so it stays inside.
  const inside = [
    'https://help.ostrel.example/articles?id=3#top',
    'https://HELP.ostrel.example',
    'https://eu.help.ostrel.example/',
    'https://www.google.com/recaptcha/api2/anchor?k=1',
    'https://www.recaptcha.net/recaptcha/api2/bframe',
    'about:blank',
  ];
  // Each one resembles an allowed address somewhere. What stands before "@" is only a user name, a
  // backslash counts as a slash, and "/recaptcha/../url" resolves to "/url", so none of these
  // leads to an allowed place.
  const outside = [
    'https://evil.example/?from=help.ostrel.example',
    'https://evil.example/recaptcha/about:blank',
    'https://help.ostrel.example.evil.example/',
    'https://nothelp.ostrel.example/',
    'https://help.ostrel.example@evil.example/',
    'https://evil.example\\@help.ostrel.example/',
    'https://recaptcha.evil.example/recaptcha/',
    'https://www.google.com/search?q=recaptcha',
    'https://www.google.com/recaptcha/../url?q=https://evil.example',
    'http://help.ostrel.example/',
    'mailto:coach@help.ostrel.example',
    'about:blank.evil.example',
  ];
  // Filtering keeps the order, so this one comparison shows that all of the first list may load
  // and none of the second.
  expect([...inside, ...outside].filter(address => view.mayLoad?.(address))).toEqual(inside);
  await waitFor(() => expect(phone.opener.opened).toEqual(outside));
});

test('the support page can close itself, and no other page can', async () => {
  const { native, send } = await openPage();
  // The right text from the wrong host, an error from a host that may load but not speak, and a
  // text with one character too many: none may close or replace the page.
  send('close-support', 'https://evil.example');
  send('{"error":"gone"}', 'https://www.google.com');
  send('close-support.');
  expect(onClose).not.toHaveBeenCalled();
  expect(screen.queryByTestId(testIDs.errorMessage)).toBeNull();
  native.exitHandler.handle();
  expect(onClose).toHaveBeenCalledTimes(1);
});

const offline = () => {
  phone.network.isOnline = false;
};

// Each row brings its own way to fail. The last one reports an error of null, which has to count
// as a failure too.
test.each<[string, () => unknown]>([
  [
    'without internet',
    () => {
      // Must come before opening, as the component asks for its configuration once it is mounted.
      offline();
      open();
    },
  ],
  [
    'when the cloud sends a web page',
    () => {
      simulator.fail('notJson', '/teams');
      open();
    },
  ],
  ['for a team of somebody else', () => open('1001', '7201')],
  [
    'when the page cannot be loaded',
    async () => {
      const { view } = await openPage();
      act(() => view.onError('No route to host'));
    },
  ],
  [
    'when the page reports a failure',
    async () => (await openPage()).native.loadErrorHandler.handle({ error: null }),
  ],
])('%s the user is told, and offered other help', async (_when, fail) => {
  await fail();
  expect(await screen.findByTestId(testIDs.errorMessage)).toHaveTextContent(
    "We were unable to connect to Ostrel's Help Center, please check your connection and try again.",
  );
  fireEvent.press(screen.getByText('View Knowledge Base'));
  // Compares the whole list, so an event sent twice or in another order fails the test.
  expect(onEvent.mock.calls).toEqual([['error-screen-shown'], ['error-screen-view-knowledge-base']]);
  await waitFor(() => expect(phone.opener.opened).toEqual(['https://support.ostrel.example/']));
});

test.each([
  ['ios', 'Ostrel iOS Support', ['Device: iPhone 15 (iPhone15,4)', 'iOS Version: 18.5']],
  ['android', 'Ostrel Android Support', ['Device: samsung SM-S911B (dm1q)', 'Android Version: 14 (API 34)']],
] as const)('an email to support tells about the user and the %s phone', async (os, subject, facts) => {
  offline();
  phone.os.name = os;
  phone.application.build = '812';
  // The "&" checks the escaping. Left as it is in a mailto address, it would end the body after
  // "Team: 71".
  open('1001', '71&02');
  fireEvent.press(await screen.findByText('Email Ostrel Support'));
  await waitFor(() => expect(phone.opener.opened).toHaveLength(1));
  const email = new URL(phone.opener.opened[0] ?? '');
  expect(email.pathname).toBe('support@ostrel.example');
  expect(email.searchParams.get('subject')).toBe(subject);
  // The empty last entry means that the facts end with a line break.
  expect(email.searchParams.get('body')?.split('\r\n')).toEqual([
    'User: 1001',
    'Team: 71&02',
    ...facts,
    expect.stringMatching(/^Veyra Version: [\d.]+ \(Build #812\)$/),
    '',
  ]);
});

test.each([
  ['Email Ostrel Support', 'Unable to email Ostrel Support. Do you have an email app installed?'],
  ['View Knowledge Base', 'Unable to view knowledge base. Do you have a web browser installed?'],
])('"%s" says so when no app on the phone can do it', async (option, message) => {
  offline();
  // Refuses both kinds of address, so one set-up serves both rows.
  phone.opener.refused = ['mailto:', 'https:'];
  open();
  fireEvent.press(await screen.findByText(option));
  expect(await screen.findByText(message)).toBeOnTheScreen();
});

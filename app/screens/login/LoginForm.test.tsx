/*
 * Logs in through the rendered form against simulated servers and checks which server address the
 * session keeps. Each test calls open, which prepares a session, empties its record of actions and
 * renders the form. The table then fills in the fields, presses the button and reads the outcome
 * from the state, the dispatched actions and the phone's log. A second test follows the help link,
 * once opened and once refused.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { startSession } from '@/app/start/session.fixture';
import { AppEnv } from '@/app/state/AppEnv';
import { ADMIN_SET_BASE_URL, LOGOUT } from '@/app/state/actionTypes';
import { PROD, VORN } from '@/app/state/tables/constants';
import { phone } from '@/platform/phone.web';
import { OstrelAuthTestID } from '@/quorvel/components/auth/OstrelAuthTestID';
import { simulateServers } from '@/simulator/simulateServers';
import { LoginForm } from './LoginForm';

simulateServers();

// AppEnv is shared by the whole module, so flags set for an automated run would leak into the next
// test.
afterEach(() => Object.assign(AppEnv, { isAutomatedTest: false, isVorn: false }));

async function open(baseUrl: string) {
  const session = startSession();
  session.dispatch({ type: LOGOUT });
  session.dispatch({ type: ADMIN_SET_BASE_URL, payload: { baseUrl } });
  // The set-up itself dispatches ADMIN_SET_BASE_URL. Without emptying the record, the later check
  // that no address was dispatched would fail in each case.
  session.dispatched.length = 0;
  const metrics = {
    frame: { x: 0, y: 0, width: 390, height: 844 },
    insets: { top: 0, left: 0, right: 0, bottom: 0 },
  };
  render(
    <Provider store={session}>
      <SafeAreaProvider initialMetrics={metrics}>
        <LoginForm />
      </SafeAreaProvider>
    </Provider>,
  );
  // Lets effects and promises started by the first render settle before a test touches the fields.
  await act(async () => {});
  return session;
}

const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(`${field}-input`), text);

// The last column is the address that the log-in has to store, or undefined where the stored one
// must stay without being dispatched again.
test.each<[string, { stored: string; typed?: string; isVornRun?: boolean }, string | undefined]>([
  ['the production server stays', { stored: PROD }, undefined],
  ['a test server stays', { stored: VORN, typed: 'https://app.vorn.example' }, undefined],
  [
    'a typed server is stored',
    { stored: VORN, typed: 'Http://team.vorn.example' },
    'https://team.vorn.example/',
  ],
  ['an automated run may choose the test server', { stored: PROD, isVornRun: true }, VORN],
])('the user is logged in, and %s', async (_what, { stored, typed, isVornRun = false }, newServer) => {
  Object.assign(AppEnv, { isAutomatedTest: isVornRun, isVorn: isVornRun });
  const { getState, dispatched } = await open(stored);
  // The field depends on the stored server alone: the automated run starts from PROD, so it logs
  // in to VORN without seeing a server field.
  expect(Boolean(screen.queryByTestId(OstrelAuthTestID.serverInput))).toBe(stored !== PROD);

  if (typed) type(OstrelAuthTestID.serverInput, typed);
  type(OstrelAuthTestID.passwordInput, 'kick-off-1001');
  type(OstrelAuthTestID.usernameInput, 'coach@larkmoor');
  // An address without a dot after the @ does not count as an email. The next line completes it
  // and adds a trailing space, which must not stop the log-in.
  expect(screen.getByTestId(OstrelAuthTestID.logInButton)).toBeDisabled();
  type(OstrelAuthTestID.usernameInput, 'coach@larkmoor.example ');
  fireEvent.press(screen.getByTestId(OstrelAuthTestID.logInButton));

  await waitFor(() =>
    expect(getState().auth.user).toMatchObject({ userId: '1001', token: 'session-of-1001' }),
  );
  expect(getState().system.baseUrl).toBe(newServer ?? stored);
  // The state alone would not reveal a needless dispatch of the address that is already stored.
  expect(dispatched.some(action => action.type === ADMIN_SET_BASE_URL)).toBe(newServer !== undefined);
  // Looks for the start of the password typed above, which must not reach the log.
  expect(JSON.stringify(phone.nativeLogger.records)).not.toMatch(/kick-off/);
});

test('help opens its page, and a phone without a browser is noted', async () => {
  await open(PROD);
  const help = screen.getByText('Need help logging in?');
  fireEvent.press(help);
  await waitFor(() => expect(phone.opener.opened).toEqual([`${PROD}login/help`]));

  // With the scheme refused, the same press now rejects, and the error has to end in the log
  // instead of escaping the handler.
  phone.opener.refused = ['https:'];
  fireEvent.press(help);
  await waitFor(() =>
    expect(JSON.stringify(phone.nativeLogger.records)).toContain(
      'Could not open the installation help videos url. Unable to open URL',
    ),
  );
});

/*
 * Plays the log-in screen against simulated servers, from what a user types and presses to what is
 * shown, spoken and handed to the host. Each test opens the screen with its own props, and changes
 * the network or makes the servers fail to reach the other outcomes. Timers are fake, so waits of
 * many seconds pass at once, and the console is captured to check after each test that no secret
 * was logged.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { type ComponentProps, createRef, type RefObject } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { phone } from '@/platform/phone.web';
import type { Failure } from '@/simulator/failures';
import { simulateServers } from '@/simulator/simulateServers';
import { OstrelAuth, type OstrelAuthHandle } from './OstrelAuth';
import { OstrelAuthTestID } from './OstrelAuthTestID';

const simulator = simulateServers();
const coach = { username: 'coach@larkmoor.example', password: 'kick-off-1001' };
const admin = { username: 'admin@ostrel.example', password: 'extra-time-1003' };
const server = 'https://www.ostrel.example/';
const onLoginSuccess = jest.fn();
/**
 * Filled by the console spies and emptied before each test. The array itself stays the same, since
 * the spies push into it.
 */
const consoleLines: unknown[] = [];

beforeEach(() => {
  jest.useFakeTimers();
  consoleLines.length = 0;
  for (const level of ['debug', 'log', 'info', 'warn', 'error'] as const) {
    jest.spyOn(console, level).mockImplementation((...line) => consoleLines.push(line));
  }
});

afterEach(() => {
  // Parts of both passwords and the beginning of the session tokens. Passwords for new accounts in
  // these tests need their own part in this pattern, or a leak of them goes unnoticed.
  expect(JSON.stringify(consoleLines)).not.toMatch(/kick-off|extra-time|session-of/);
  jest.restoreAllMocks();
  jest.clearAllMocks();
  jest.useRealTimers();
});

async function open(props: ComponentProps<typeof OstrelAuth> = {}) {
  const metrics = {
    frame: { x: 0, y: 0, width: 390, height: 844 },
    insets: { top: 0, left: 0, right: 0, bottom: 0 },
  };
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <OstrelAuth onLoginSuccess={onLoginSuccess} {...props} />
    </SafeAreaProvider>,
  );
  // The phone tells in a moment whether it is connected.
  await act(async () => {});
}

const { logInButton, errorContainer, noInternetContainer, backdoorUserIDInput } = OstrelAuthTestID;
/**
 * The fields are found by their test ID with "-input" added, buttons by the plain one.
 */
const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(`${field}-input`), text);
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));

test.each<[string, { password?: string; failure?: Failure }, string]>([
  ['a wrong password', { password: 'guess' }, "We didn't recognize that email and/or password."],
  ['a server in trouble', { failure: 500 }, 'An unknown error occurred please try again.'],
  ['a web page for an answer', { failure: 'notJson' }, 'An unknown error occurred please try again.'],
  ['no answer', { failure: 'silent' }, 'An unknown error occurred please try again.'],
  ['a connection that leads nowhere', { failure: 'offline' }, 'An unknown error occurred please try again.'],
])('%s is told, and the next attempt succeeds', async (_what, { password, failure }, message) => {
  const endFailure = failure ? simulator.fail(failure) : undefined;
  await open(coach);
  if (password) type(OstrelAuthTestID.passwordInput, password);
  press(logInButton);
  expect(screen.getByText('Logging in…')).toBeOnTheScreen();
  // A silent server never answers, so only time can end the attempt: it has to be given up within
  // 15 seconds.
  if (failure === 'silent') await act(() => jest.advanceTimersByTimeAsync(15_000));
  await screen.findByText(message);
  // Compares the whole list, so a message spoken twice fails as well.
  expect(phone.speech.spoken).toEqual([message]);
  expect(onLoginSuccess).not.toHaveBeenCalled();

  endFailure?.();
  type(OstrelAuthTestID.passwordInput, coach.password);
  press(logInButton);
  // The old error has to go as soon as the new attempt starts, before any answer.
  expect(screen.queryByTestId(errorContainer)).toBeNull();
  await screen.findByText('Welcome, Maren');
  expect(onLoginSuccess.mock.calls).toEqual([
    [expect.objectContaining({ userId: '1001', token: 'session-of-1001' }), { ...coach, server }],
  ]);
  expect(screen.getByTestId(logInButton)).toBeDisabled();
});

test('without a network nobody can log in, unless the host can do it offline', async () => {
  const ref = createRef<OstrelAuthHandle>();
  const onOfflineLoginAttempt = jest.fn();
  phone.network.isOnline = false;
  // The handler alone doesn't allow an offline log-in: without allowOfflineLogin the button stays
  // disabled until the network is back.
  await open({ ...coach, ref, onOfflineLoginAttempt });
  expect(screen.getByTestId(noInternetContainer)).toHaveTextContent(/connect to the Internet to Log In/);
  expect(screen.getByTestId(logInButton)).toBeDisabled();
  await act(async () => {
    phone.network.isOnline = true;
  });
  expect(screen.queryByTestId(noInternetContainer)).toBeNull();
  expect(screen.getByTestId(logInButton)).toBeEnabled();
  screen.unmount();

  phone.network.isOnline = false;
  await open({ ...coach, ref, allowOfflineLogin: true, onOfflineLoginAttempt });
  press(logInButton);
  expect(onOfflineLoginAttempt).toHaveBeenCalledWith({ ...coach, server });
  // The screen leaves the offline attempt to the host and shows it as running until the host calls
  // cancelLogin.
  expect(screen.getByText('Logging in…')).toBeOnTheScreen();
  act(() => ref.current?.cancelLogin());
  expect(screen.getByText('Log In')).toBeOnTheScreen();
});

test('without a network, that is all the user reads', async () => {
  await open({ ...coach, password: 'guess' });
  press(logInButton);
  await screen.findByTestId(errorContainer);
  await act(async () => {
    phone.network.isOnline = false;
  });
  // Both boxes carry this label, so a single match proves that the notice about the network has
  // replaced the password error.
  expect(screen.getAllByLabelText('Login Error')).toEqual([screen.getByTestId(noInternetContainer)]);
  expect(phone.speech.spoken.at(-1)).toBe('You need to connect to the Internet to Log In.');
});

test('the Return key below the password logs in, once that is possible', async () => {
  await open({ username: coach.username });
  const field = screen.getByTestId(`${OstrelAuthTestID.passwordInput}-input`);
  fireEvent(field, 'submitEditing');
  expect(screen.queryByText('Logging in…')).toBeNull();
  type(OstrelAuthTestID.passwordInput, coach.password);
  fireEvent(field, 'submitEditing');
  await screen.findByText('Welcome, Maren');
});

test('the host can log in with credentials that it has just set', async () => {
  const ref = createRef<OstrelAuthHandle>();
  await open({ ref });
  // Both calls happen before the screen is drawn again, so login must use the credentials just set
  // and not those of the last drawing.
  act(() => {
    ref.current?.setCredentials(coach.username, coach.password);
    ref.current?.login();
  });
  await screen.findByText('Welcome, Maren');
});

test.each([
  ['cancelled', (ref: RefObject<OstrelAuthHandle | null>) => ref.current?.cancelLogin()],
  ['left', () => screen.unmount()],
])('a log-in that was %s signs nobody in later', async (_how, end) => {
  const ref = createRef<OstrelAuthHandle>();
  // The answer takes 3 seconds. The attempt ends after 1, and the clock then runs on to 6, well
  // past the moment when a late answer would have signed the user in.
  simulator.fail({ slowMs: 3000 });
  await open({ ...coach, ref, autoLogin: true });
  await act(() => jest.advanceTimersByTimeAsync(1000));
  act(() => end(ref));
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(onLoginSuccess).not.toHaveBeenCalled();
});

describe('support', () => {
  // Ticking the box disables the log-in button until an ID is typed. Staff left undefined means
  // the admin.
  async function signInAs(userID: string, staff = admin) {
    await open({ ...staff, showAdminOptions: true });
    press(OstrelAuthTestID.backdoorCheckbox);
    expect(screen.getByTestId(logInButton)).toBeDisabled();
    type(backdoorUserIDInput, userID);
    press(logInButton);
  }

  test('signs in as another user', async () => {
    await signInAs('1001');
    await screen.findByText('Welcome, Maren*');
    const user = { userId: '1001', token: 'session-of-1001', backdooredUserId: '1003' };
    expect(onLoginSuccess).toHaveBeenCalledWith(expect.objectContaining(user), { ...admin, server });
  });

  // Each row gives the case, the ID, the staff account, the path that fails with 500 and the
  // message. The ID with a slash begins with the valid 1001 and must still be refused as a whole.
  test.each<[string, string, typeof admin | undefined, string | undefined, string]>([
    [
      'the password is wrong',
      '1001',
      { ...admin, password: 'guess' },
      undefined,
      'Could not authenticate Ostrel user admin@ostrel.example.',
    ],
    ['the account may not', '1002', coach, undefined, 'Could not backdoor as Ostrel user ID 1002.'],
    [
      'the id holds more than an id',
      '1001/backdoor?',
      undefined,
      undefined,
      'Could not backdoor as Ostrel user ID 1001/backdoor?.',
    ],
    [
      'the user cannot be loaded',
      '1001',
      undefined,
      '/users/me',
      'Could not refresh backdoored Ostrel user.',
    ],
  ])('is told when %s', async (_what, userID, staff, failing, message) => {
    if (failing) simulator.fail(500, failing);
    await signInAs(userID, staff);
    expect(await screen.findByText(message)).toBeOnTheScreen();
    expect(onLoginSuccess).not.toHaveBeenCalled();
  });
});

test('a password reset says what came of it where the user looks', async () => {
  await open();
  press(OstrelAuthTestID.getHelpButton);
  type(OstrelAuthTestID.resetPasswordUsernameInput, '  ');
  expect(screen.getByTestId(OstrelAuthTestID.resetPasswordButton)).toBeDisabled();

  type(OstrelAuthTestID.resetPasswordUsernameInput, 'nobody@larkmoor.example');
  press(OstrelAuthTestID.resetPasswordButton);
  expect(screen.getByText('Resetting password…')).toBeOnTheScreen();
  await screen.findByText('Reset failed, please check your email and try again.');
  // After a failure the help stays open for another try; after a success it closes, and the log-in
  // form holds the address without its blanks.
  expect(screen.getByText('Login Help')).toBeOnTheScreen();

  type(OstrelAuthTestID.resetPasswordUsernameInput, ' coach@larkmoor.example ');
  press(OstrelAuthTestID.resetPasswordButton);
  await waitFor(() => expect(screen.queryByText('Login Help')).toBeNull());
  await screen.findByText('Reset successful, check your email.');
  expect(screen.getByTestId(`${OstrelAuthTestID.usernameInput}-input`)).toHaveDisplayValue(coach.username);
});

/*
 * Checks how a login begins, changes and ends, against simulated servers: the log-out and what it
 * cleans up, the change of server, the check of a stored login and the sign-in as another user.
 * The tests dispatch the session actions and read the outcome from the state, the phone's alerts,
 * cookies and log, and the callbacks. Several of them change the login or make a request fail
 * midway, since the actions must not leave a mixture of two users behind.
 */
import { loadInstallation } from '@/app/connectivity/installation/installationDataActions';
import { checkOverlappingRecordingsForNewRecording } from '@/app/connectivity/recordings/checkOverlaps';
import { createNewRecording } from '@/app/connectivity/recordings/newRecordingActions';
import { openCamera } from '@/app/connectivity/recordings/openCamera.fixture';
import { BaseAPI } from '@/app/services/api/BaseAPI';
import { startSession } from '@/app/start/session.fixture';
import { LOGIN_SUCCESS } from '@/app/state/actionTypes';
import { phone } from '@/platform/phone.web';
import type { Failure } from '@/simulator/failures';
import { simulateServers } from '@/simulator/simulateServers';
import { registrationSuccess } from './notificationActions';
import { doBackdoor, doLoginWithCurrentUser, logout, onLogin, setBaseUrl } from './sessionActions';

const simulator = simulateServers();
const admin = { userId: '1003', token: 'session-of-1003', isSysAdmin: true };

// Gives back the real fetch, which the first test replaces.
afterEach(() => jest.restoreAllMocks());

test('an administrator who changes the server takes leave of the old one, and the new one gets no token', () => {
  const fetchMock = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response());
  const { dispatch, getState } = startSession();
  // Dispatched directly, because onLogin would also refresh the notifications and could add
  // requests to those counted below.
  dispatch({ type: LOGIN_SUCCESS, payload: admin });
  // The address of the registration, which the request to the old server has to name.
  dispatch(registrationSuccess('arn:1'));

  dispatch(setBaseUrl('app.vorn.example'));

  // Exactly one request, and to the old server: setBaseUrl logs out before it changes the address,
  // and the log-out reads the token before clearing it.
  expect(fetchMock.mock.calls).toEqual([
    [
      'https://www.ostrel.example/api/v2/push-notifications/registration',
      expect.objectContaining({ method: 'DELETE', body: '{"endpointArn":"arn:1"}' }),
    ],
  ]);
  expect(getState()).toMatchObject({
    auth: { user: null },
    system: { baseUrl: 'https://app.vorn.example/' },
  });
});

test('a log-out leaves no session of the cloud’s to the next who uses the app', () => {
  phone.cookies.names = ['session'];
  startSession().dispatch(logout());
  // The log-out does not wait for the cookies to be cleared, but the simulated phone clears them
  // at once.
  expect(phone.cookies.names).toEqual([]);
});

test.each([
  ['is told', true],
  ['has nothing to be told without a recording', false],
])('who is logged out by the cloud while a recording is saved %s', async (_behaviour, isSaving) => {
  const session = await openCamera('larkmoor-gym');
  // Gives the API the action with which it ends the login when the cloud answers 401.
  BaseAPI.registerStore(session, logout);
  // Opens the form for a new recording. The log-out looks for an open form before the state is
  // cleared, and only then shows its alert.
  if (isSaving) session.dispatch(createNewRecording('larkmoor-gym'));
  simulator.fail(401);

  const request = isSaving
    ? checkOverlappingRecordingsForNewRecording(() => {})
    : loadInstallation('larkmoor-gym');
  await session.dispatch(request);

  expect(session.getState().auth.user).toBeNull();
  expect(phone.alert.shown.map(({ title }) => title)).toEqual(isSaving ? ['You’ve Been Logged Out'] : []);
});

test('nobody else changes the server', () => {
  const { dispatch, dispatched } = startSession();
  dispatch(setBaseUrl('https://app.vorn.example'));
  // The user of a fresh session is no administrator, so setBaseUrl returns before it logs out or
  // changes anything.
  expect(dispatched).toEqual([]);
});

// A refusal and an unreadable answer end in the same place: the error is logged, onFailure is
// called and the user is logged out.
test.each<[string, Failure | undefined, boolean]>([
  ['that holds goes on', undefined, true],
  ['that the cloud refuses ends', 401, false],
  ['that the cloud cannot confirm ends', 'notJson', false],
])('a stored log-in %s', async (_behaviour, failure, isValid) => {
  const { dispatch, getState } = startSession();
  if (failure) simulator.fail(failure, '/authorizations/');
  const onSuccess = jest.fn();
  const onFailure = jest.fn();
  // The user whom the session starts with. The action checks a login but puts no user into the
  // state, so a valid one leaves this user as it was.
  const user = { userId: '1001', token: 'session-of-1001' };

  await dispatch(doLoginWithCurrentUser({ user, onSuccess, onFailure }));

  expect(getState().auth.user).toEqual(isValid ? user : null);
  expect(onSuccess).toHaveBeenCalledTimes(isValid ? 1 : 0);
  expect(onFailure).toHaveBeenCalledTimes(isValid ? 0 : 1);
  const texts = phone.nativeLogger.records.map(record => JSON.stringify(record));
  // The failure is logged with the user's id, and the token must not slip into any record with it.
  expect(texts.filter(text => text.includes(user.token))).toEqual([]);
});

// The last column is the user expected afterwards. In the last row the password is accepted and
// only loading the user's data fails, which is still before anything is changed in the state.
test.each<[string, string, Failure | undefined, object]>([
  ['becomes the other user', 'extra-time-1003', undefined, { userId: '1001', token: 'session-of-1001' }],
  ['stays who they are with a wrong password', 'guess', undefined, admin],
  ['stays who they are when the other user cannot be loaded', 'extra-time-1003', 500, admin],
])('an administrator who helps somebody %s', async (_behaviour, password, failure, user) => {
  const { dispatch, getState } = startSession();
  dispatch(onLogin({ user: admin }));
  if (failure) simulator.fail(failure, '/users/me');
  const outcomes: string[] = [];

  await dispatch(
    doBackdoor(
      admin.token,
      '1001',
      'admin@ostrel.example',
      password,
      () => outcomes.push('success'),
      () => outcomes.push('failure'),
    ),
  );

  expect(getState().auth.user).toMatchObject(user);
  // Compares by identity: only the rows that expect the administrator hold this very object, and
  // those are the failures.
  expect(outcomes).toEqual([user === admin ? 'failure' : 'success']);
});

test('an administrator who logs out meanwhile does not come back as the other user', async () => {
  const { dispatch, getState } = startSession();
  dispatch(onLogin({ user: admin }));
  // Not awaited, so the log-out comes while the request is on its way. The sign-in then finds
  // another login than the one it remembered and stops without dispatching its user.
  const signIn = dispatch(doBackdoor(admin.token, '1001', 'admin@ostrel.example', 'extra-time-1003'));
  dispatch(logout());
  await signIn;
  expect(getState().auth.user).toBeNull();
});

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { loadInstallation } from '@/app/connectivity';
import { SettingsScreens } from '@/app/screens/settings/settingsScreens';
import { installationId, startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import { LOGIN_SUCCESS } from '@/app/state/actionTypes';
import { SettingsRoutes } from '@/app/state/navigation/routes';
import { getVeyraWifiCredentials } from '@/app/state/selectors/cameraAccessPoint';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';

const simulator = simulateServers();

/** Each value has a button of its own, in the order of the page. */
function set(row: number) {
  const button = screen.getAllByText('Set')[row];
  if (button) fireEvent.press(button);
}

function openTools(session = startSession()) {
  const administrator = { userId: '1003', token: 'session-of-1003', isSysAdmin: true };
  session.dispatch({ type: LOGIN_SUCCESS, payload: administrator });
  showScreen(session, SettingsScreens(), SettingsRoutes.SYS_ADMIN_SETTINGS);
  return session;
}

test('only an address of one of our servers can be set, and leads to the log-in', () => {
  const session = openTools();
  const address = screen.getByLabelText('Current URL');

  fireEvent.changeText(address, 'https://www.ostrel.example/somewhere');
  set(2);
  expect(session.getState().auth.user?.userId).toBe('1003');

  fireEvent.press(screen.getByText('https://app.vorn.example/'));
  set(2);
  expect(session.getState().system.baseUrl).toBe('https://app.vorn.example/');
  expect(session.getState().auth.user).toBeFalsy();
});

test('the camera Wi-Fi is changed as a pair, and its passphrase is never shown', () => {
  const session = openTools();
  const passphrase = screen.getByLabelText('Camera wifi password');
  expect(passphrase.props.secureTextEntry).toBe(true);
  fireEvent.changeText(screen.getByLabelText('Camera wifi'), 'PITCH-SIDE');
  fireEvent.changeText(passphrase, 'half-time');
  set(0);
  expect(session.getState().system).toMatchObject({ veyraSsid: 'PITCH-SIDE', veyraPassphrase: 'half-time' });
  expect(screen.queryByText(/half-time/)).toBeNull();
});

test('a new password counts for every camera, under its own name', async () => {
  const atPortableCamera = startSession();
  await atPortableCamera.dispatch(loadInstallation(installationId));
  const session = openTools(atPortableCamera);
  expect(screen.getByText(/OSTREL-KIVO-7F3A19C2/)).toBeOnTheScreen();
  fireEvent.changeText(screen.getByLabelText('Camera wifi password'), 'half-time');
  set(1);
  expect(session.getState().system.veyraSsid).toBe('OSTREL-VEYRA');
  expect(getVeyraWifiCredentials(session.getState())).toEqual({
    veyraSsid: 'OSTREL-KIVO-7F3A19C2',
    veyraPassphrase: 'half-time',
  });
});

describe('support sign-in', () => {
  const signIn = () => fireEvent.press(screen.getByText('Backdoor In'));
  function fillIn(password: string) {
    fireEvent.press(screen.getByText('Backdoor'));
    signIn();
    screen.getByText('All fields must be completed');
    fireEvent.changeText(screen.getByLabelText('Backdoor User ID'), '1001');
    fireEvent.changeText(screen.getByLabelText('Admin Email'), 'admin@ostrel.example');
    fireEvent.changeText(screen.getByLabelText('Admin Password'), password);
  }

  test('brings the cameras of the other user', async () => {
    const session = openTools();
    fillIn('extra-time-1003');
    signIn();
    await screen.findByText('Backdoor succeeded. Restart app.');
    expect(session.getState().auth.user?.userId).toBe('1001');
    await waitFor(() => expect(session.getState().harvo.installations).toHaveProperty('larkmoor-stadium'));
    await act(async () => {});
  });

  test('leaves the other user nothing of the administrator’s', async () => {
    const session = openTools();
    phone.cookies.names = ['session-of-1003'];
    const { baseUrl } = session.getState().system;
    fillIn('extra-time-1003');
    signIn();
    await screen.findByText('Backdoor succeeded. Restart app.');
    expect(phone.cookies.names).toEqual([]);
    expect(screen.getByLabelText('Admin Password').props.value).toBe('');

    fireEvent.press(screen.getByText('Server Config'));
    fireEvent.press(screen.getByText('https://app.vorn.example/'));
    set(2);
    expect(screen.queryByText(/restart the app/)).toBeNull();
    expect(session.getState().system.baseUrl).toBe(baseUrl);
    await act(async () => {});
  });

  test('that fails half-way leaves the administrator, and their logs, as they were', async () => {
    const session = openTools();
    phone.crashReporter.userId = '1003';
    simulator.fail(500, '/users/me');
    fillIn('extra-time-1003');
    signIn();
    await screen.findByText('Authentification Failed');
    expect(session.getState().auth.user?.userId).toBe('1003');
    expect(phone.crashReporter.userId).toBe('1003');
  });
});

/*
 * Walks through the prompt that asks the user to turn on notifications: granting, refusing,
 * declining, and turning them on again after an earlier no. The simulated phone holds the
 * permission and its answer to the question, the session holds what the app knows of it, and the
 * simulated servers record the registrations for push. Each test sets these up, presses the
 * buttons and checks where the user is led.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import {
  allowSystemNotifications,
  checkSystemPermission,
  rejectVeyraNotifications,
  requestedSystemPermission,
  setInstallationOutOfStack,
} from '@/app/connectivity';
import { configure as configurePush } from '@/app/connectivity/user/configurePush';
import { installationId, startSession } from '@/app/start/session.fixture';
import type { AppAction } from '@/app/state/actions';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { getVeyraPermission } from '@/app/state/selectors/notifications';
import { phone } from '@/platform/phone.web';
import { simulateServers } from '@/simulator/simulateServers';
import { NotificationsPrompt } from './NotificationsPrompt';

const simulator = simulateServers();
const Stack = createStackNavigator();

test('asks the phone, and moves on with the next press', async () => {
  const { navigateForward } = showPrompt();
  fireEvent.press(screen.getByText('Turn On Notifications'));
  // These two presses come while the phone's question is still unanswered. They must neither open
  // the phone's settings nor move on.
  fireEvent.press(screen.getByText('Turn On Notifications'));
  fireEvent.press(screen.getByText('Not Right Now'));
  // The answer arrives later, so the new button has to be waited for. It takes the place of both
  // earlier choices.
  const goOn = await screen.findByText('Continue');
  expect(screen.queryByText('Not Right Now')).toBeNull();
  expect(phone.opener.opened).toEqual([]);
  expect(navigateForward).not.toHaveBeenCalled();

  fireEvent.press(goOn);
  // One call with no arguments, so the press event isn't handed on to the caller.
  expect(navigateForward.mock.calls).toEqual([[]]);
});

test('leads to the phone’s settings after a refusal', async () => {
  phone.push.answer = 'refused';
  const { navigateForward, session } = showPrompt();
  // The first press only puts the question, which is refused. Just the second one opens the
  // settings.
  await act(async () => fireEvent.press(screen.getByText('Turn On Notifications')));
  expect(phone.opener.opened).toEqual([]);
  await act(async () => fireEvent.press(screen.getByText('Turn On Notifications')));
  expect(phone.opener.opened).toEqual(['settings:app']);

  // Stands for the user allowing notifications in the phone's settings. The app learns of it only
  // through the check that follows, and even then waits for a press on "Continue".
  phone.push.permission = 'granted';
  await act(() => session.dispatch(checkSystemPermission()));
  expect(navigateForward).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Continue'));
  expect(navigateForward).toHaveBeenCalledTimes(1);
});

test('remembers a no and moves on', () => {
  const { navigateForward, session } = showPrompt();
  fireEvent.press(screen.getByText('Not Right Now'));
  expect(getVeyraPermission(session.getState())).toBe('rejected');
  expect(navigateForward.mock.calls).toEqual([[]]);
});

// The phone already allows notifications here and only the app's own setting says no, so a single
// press is enough to move on.
test('makes the cloud send notifications again to a user who had turned them off', async () => {
  phone.push.permission = 'granted';
  const { navigateForward, session } = showPrompt([
    requestedSystemPermission(),
    allowSystemNotifications(),
    rejectVeyraNotifications(),
  ]);
  // Push is set up after the earlier choices are in the store and before the press, so the
  // registration expected below comes from turning notifications on.
  configurePush(session);
  fireEvent.press(screen.getByText('Turn On Notifications'));
  expect(navigateForward).toHaveBeenCalledTimes(1);
  // The registration reaches the simulated cloud after the user has moved on, hence the wait.
  await waitFor(() => expect(simulator.world.pushRegistrations).toHaveLength(1));
});

// The fixture's session starts with a portable camera. Closing its installation drops the battery
// reason and adds the one about scheduling.
test.each<[string, AppAction[], string[]]>([
  ['a portable camera', [], ['• Low Battery Alerts', '• Camera Updates', '• Recording Status']],
  [
    'no camera in particular',
    [setInstallationOutOfStack(installationId)],
    ['• Camera Updates', '• Recording Status', '• Scheduling Errors'],
  ],
])('gives the reasons for %s', (_camera, actions, reasons) => {
  showPrompt(actions);
  // Compares the lines that start with a bullet, so both the choice of reasons and their order
  // count.
  expect(screen.getAllByText(/^•/).map(line => line.props.children)).toEqual(reasons);
});

/**
 * Dispatches the given actions before drawing, so that the prompt sees their result from the
 * start. The store is registered with NavigationService before the first of them.
 */
function showPrompt(actions: AppAction[] = []) {
  const session = startSession();
  NavigationService.registerStore(session);
  for (const action of actions) session.dispatch(action);
  const navigateForward = jest.fn();
  render(
    <Provider store={session}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="prompt">
            {() => <NotificationsPrompt navigateForward={navigateForward} />}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return { session, navigateForward };
}

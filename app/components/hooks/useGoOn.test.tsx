/*
 * Checks that a wizard's step leads on to the next screen, and that it no longer does so once the
 * user has left it. A small `Step` screen calls `useGoOn` from two texts, one at once and one
 * after a delay. The tests press them and read the open screens and the log.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Op } from '@/app/logging/Op';
import { startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';
import { phone } from '@/platform/phone.web';
import { useGoOn } from './useGoOn';

const { INSTALL_SECURE_THE_MOUNT, INSTALL_MOUNT_THE_CAMERA } = InstallationInstallRoutes;

beforeEach(() => phone.reset());

function Step() {
  // The hook reads its own route, so it has to be called inside a screen of the navigator, not in
  // the test itself.
  const goOn = useGoOn();
  const finish = () => goOn({ op: Op.InstallMountStep, navigateNext: INSTALL_MOUNT_THE_CAMERA });
  return (
    <>
      <Text onPress={finish}>Continue</Text>
      <Text onPress={() => setTimeout(finish, 5000)}>Upload and continue</Text>
    </>
  );
}
const screens = { [INSTALL_SECURE_THE_MOUNT]: () => ({ component: Step }) };

test('a step leads to the next one, and reports that it was left', () => {
  const { openScreens } = showScreen(startSession(), screens, INSTALL_SECURE_THE_MOUNT);
  fireEvent.press(screen.getByText('Continue'));
  expect(openScreens()).toEqual(['home', INSTALL_SECURE_THE_MOUNT, INSTALL_MOUNT_THE_CAMERA]);
  expect(phone.nativeLogger.records).toMatchObject([{ func: 'Dismissed', op: 'InstallMountStep' }]);
});

test('who has gone back stays where they are when the step is done at last', () => {
  // Comes before the press, so that the five seconds of `Step` run on the fake clock.
  jest.useFakeTimers();
  const { openScreens } = showScreen(startSession(), screens, INSTALL_SECURE_THE_MOUNT);
  fireEvent.press(screen.getByText('Upload and continue'));
  // The step is closed while its timer still runs. After six seconds `finish` has been called and
  // found the step's route gone.
  act(() => NavigationService.back());
  act(() => jest.advanceTimersByTime(6000));
  expect(openScreens()).toEqual(['home']);
  jest.useRealTimers();
});

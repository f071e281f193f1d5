import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import Alert from './Alert.component';

const question = 'Eckpunkte überprüfen?';

// Motions wait for immediates as well.
beforeEach(() => jest.useFakeTimers({ doNotFake: [] }));
afterEach(() => jest.useRealTimers());
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('is open until its owner closes it, and then leaves', () => {
  const onAfterOpen = jest.fn();
  const onCancel = jest.fn();
  const onPress = jest.fn();
  const alert = (isOpen: boolean) => (
    <Alert
      isOpen={isOpen}
      text={question}
      actions={[{ text: 'Ja', onPress }]}
      onCancel={onCancel}
      onAfterOpen={onAfterOpen}
    />
  );
  render(alert(false));
  expect(screen.queryByText(question)).toBeNull();

  screen.rerender(alert(true));
  wait(300);
  expect(onAfterOpen).not.toHaveBeenCalled();
  wait(200);
  expect(onAfterOpen).toHaveBeenCalledTimes(1);

  fireEvent.press(screen.getByRole('button', { name: 'Ja' }));
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  wait(1000);
  expect([onPress, onCancel].map(callback => callback.mock.calls.length)).toEqual([1, 1]);
  expect(screen.getByText(question)).toBeOnTheScreen();

  screen.rerender(alert(false));
  wait(100);
  expect(screen.getByText(question)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Ja' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  wait(200);
  expect(screen.queryByText(question)).toBeNull();
  expect(onAfterOpen).toHaveBeenCalledTimes(1);
});

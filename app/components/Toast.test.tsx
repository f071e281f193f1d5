/*
 * Drives one mounted toast through the static methods of its class and checks, on fake timers, how
 * long it stays, who can close it and what happens when toasts overlap. A toast with a duration is
 * gone only after that time plus the fade, so the waits are sums of the two and a margin.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { phone } from '@/platform/phone.web';
import { Toast, toastInstance } from './Toast';

/**
 * Has to match the constant of the same name in Toast.tsx, which isn't exported.
 */
const FADE_MS = 200;

beforeEach(() => {
  phone.reset();
  jest.useFakeTimers();
  render(<Toast ref={toastInstance} />);
});
afterEach(() => jest.useRealTimers());

const show = (options: Parameters<typeof Toast.show>[0]) => act(() => Toast.show(options));
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test.each([
  ['4 seconds by itself', undefined, 4000],
  ['as long as it is told', 1500, 1500],
  ['4 seconds when told nonsense', -5, 4000],
])('stays %s', (_case, duration, staysMs) => {
  const onClose = jest.fn();
  show({ text: 'Gespeichert', duration, onClose });
  wait(staysMs - 1);
  expect(screen.getByText('Gespeichert')).toBeOnTheScreen();
  expect(onClose).not.toHaveBeenCalled();
  // One more millisecond ends the duration, then come the fade and 50 ms to spare. onClose is
  // called only at the end of the fade.
  wait(1 + FADE_MS + 50);
  expect(screen.queryByText('Gespeichert')).toBeNull();
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a newer toast takes the place, with nothing left of the one before', () => {
  const onClose = jest.fn();
  show({ title: 'Akku', text: 'Niedrig', duration: 1000, testID: 'battery', onClose });
  wait(900);
  show({ text: 'Nicht verbunden', duration: 0 });
  // The first toast's timer had 100 ms left. If it weren't cleared, it would close the second
  // toast, which has no timer of its own.
  wait(60_000);
  expect(screen.getByTestId('toast-body')).toHaveTextContent('Nicht verbunden');
  expect(phone.speech.spoken).toEqual(['Akku Niedrig', 'Nicht verbunden']);
  act(() => Toast.hide());
  wait(FADE_MS + 50);
  expect(screen.queryByTestId('toast-body')).toBeNull();
  expect(onClose).not.toHaveBeenCalled();
});

test('who showed a toast can close it, but not the next one', () => {
  const closeToast: (() => void)[] = [];
  act(() => {
    for (const text of ['Akku leer', 'Gespeichert']) closeToast.push(Toast.show({ text, duration: 0 }));
  });
  // The first closer finds another toast's options in the state and does nothing.
  act(() => closeToast[0]?.());
  wait(FADE_MS + 50);
  expect(screen.getByText('Gespeichert')).toBeOnTheScreen();
  act(() => closeToast[1]?.());
  wait(FADE_MS + 50);
  expect(screen.queryByText('Gespeichert')).toBeNull();
});

test('a toast that comes while another one fades stays', () => {
  show({ text: 'Erste' });
  fireEvent.press(screen.getByRole('button', { name: 'Dismiss' }));
  // The new toast cuts the fade-out off halfway. Its end callback then reports that it didn't
  // finish, and so must not hide the newcomer.
  wait(FADE_MS / 2);
  show({ text: 'Zweite' });
  wait(3900);
  expect(screen.getByText('Zweite')).toBeOnTheScreen();
  // Makes 4300 ms in all: 4000 of duration, 200 of fade and 100 to spare.
  wait(400);
  expect(screen.queryByText('Zweite')).toBeNull();
});

test('without work there is no button', () => {
  show({ text: 'Gespeichert', buttonText: 'Ansehen' });
  expect(screen.queryByText('Ansehen')).toBeNull();
});

test('the button counts once, and what it shows stays', () => {
  const onButtonPress = jest.fn(() => Toast.show({ text: 'Geöffnet', duration: 0 }));
  const first = { text: 'Gespeichert', buttonText: 'Ansehen', onButtonPress };
  show(first);
  const button = screen.getByTestId('toast-button');
  // Both presses hit the same toast, and only the first may get through, although the button is
  // still there for the second.
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  wait(FADE_MS + 50);
  expect(onButtonPress).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Geöffnet')).toBeOnTheScreen();

  // The same options object once more. showToast copies it, so this is a new toast whose button
  // hasn't been pressed yet.
  show(first);
  fireEvent.press(screen.getByTestId('toast-button'));
  expect(onButtonPress).toHaveBeenCalledTimes(2);
});

test('the button closes the toast', () => {
  show({ text: 'Gespeichert', buttonText: 'Ansehen', onButtonPress: () => {}, duration: 0 });
  fireEvent.press(screen.getByTestId('toast-button'));
  wait(FADE_MS + 50);
  expect(screen.queryByText('Gespeichert')).toBeNull();
});

test('nobody is there to show a toast before the app is', () => {
  // Unmounting empties the ref, and both calls then have nothing to act on.
  screen.unmount();
  expect(() => {
    Toast.show({ text: 'Zu früh' });
    Toast.hide();
  }).not.toThrow();
});

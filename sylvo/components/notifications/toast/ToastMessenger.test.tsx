/*
 * Drives the toasts through the static functions with fake timers and checks how long they stay,
 * who is told and which host answers. Most tests use the variant that Toast picks by default; the
 * last one renders LegacyToast directly.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import LegacyToast from './LegacyToast.component';
import ToastMessenger from './ToastMessenger.component';

/**
 * Repeats TOAST_SLIDE_MS, so the two have to be changed together.
 */
const SLIDE_MS = 400;
const insets = { top: 0, left: 0, right: 0, bottom: 0 };
const frame = { x: 0, y: 0, width: 390, height: 844 };
const action = { text: 'Ansehen', onPress: jest.fn() };

// Motions wait for immediates as well.
beforeEach(() => jest.useFakeTimers({ doNotFake: [] }));
// The fake clock would otherwise stay on after each test.
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
/** It comes one turn later. */
function show(...toast: Parameters<typeof ToastMessenger.show>) {
  act(() => ToastMessenger.show(...toast));
  // The toast is put by a timer of 0 ms, which the fake clock runs only when it is advanced.
  wait(0);
}
/**
 * With initial metrics the provider draws its children at once instead of waiting to be measured
 * by the native side.
 */
const wrapper = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={{ insets, frame }}>{children}</SafeAreaProvider>
);

test.each([
  ['4 seconds', undefined, 4000],
  ['8 seconds with an action', action, 8000],
])('a toast leaves after %s, then its owner is told', (_time, withAction, staysMs) => {
  const onDismiss = jest.fn();
  render(<ToastMessenger />, { wrapper });
  show({ text: 'Gespeichert', action: withAction, onDismiss });
  // For 4 seconds: at 3950 ms the toast is still there, at 4050 it is sliding out and the owner
  // has heard nothing, and at 4500 the slide that began at 4000 is over.
  wait(staysMs - 50);
  expect(screen.getByText('Gespeichert')).toBeOnTheScreen();
  wait(100);
  expect(onDismiss).not.toHaveBeenCalled();
  wait(SLIDE_MS + 50);
  expect(screen.queryByText('Gespeichert')).toBeNull();
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('a critical toast stays until it is closed; its action leaves it', () => {
  render(<ToastMessenger />, { wrapper });
  show({ type: 'critical', text: 'Nicht verbunden', action });
  // Far longer than the 8 seconds of any timed toast.
  wait(60_000);
  fireEvent.press(screen.getByRole('button', { name: 'Ansehen' }));
  wait(1000);
  // The mock is shared with the timing test, which doesn't press it, so the one call comes from
  // here.
  expect(action.onPress).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByRole('button', { name: 'Dismiss' }));
  wait(SLIDE_MS + 50);
  expect(screen.queryByText('Nicht verbunden')).toBeNull();
});

test('the last toast wins, and has its whole time', () => {
  const onDismiss = jest.fn();
  render(<ToastMessenger />, { wrapper });
  show({ text: 'Erste', onDismiss });
  // 100 ms before the first toast would leave.
  wait(3900);
  act(() => {
    ToastMessenger.show({ text: 'Zweite' });
    ToastMessenger.show({ text: 'Dritte' });
  });
  wait(0);
  // A timer left over from the first toast would have fired 100 ms into this wait, and the last
  // one would be gone.
  wait(3900);
  expect(screen.queryByText(/Erste|Zweite/)).toBeNull();
  expect(screen.getByText('Dritte')).toBeOnTheScreen();
  // Replacing a toast doesn't count as dismissing it.
  expect(onDismiss).not.toHaveBeenCalled();
  act(() => ToastMessenger.hide());
  expect(screen.queryByText('Dritte')).toBeNull();
});

test('hosts are told apart by id, and one that leaves takes no other with it', () => {
  const warn = jest.spyOn(console, 'warn');
  // The condition keeps its slot among the children when false, so the second host stays mounted
  // while the first one goes.
  const screens = (isOldOneThere: boolean) => (
    <>
      {isOldOneThere && <ToastMessenger id="home" />}
      <ToastMessenger id="home" />
    </>
  );
  render(screens(true), { wrapper });
  // The second host has registered last under the shared id. The cleanup of the first must find
  // that entry and leave it alone.
  screen.rerender(screens(false));
  show({ text: 'Gespeichert' }, 'home');
  expect(screen.getByText('Gespeichert')).toBeOnTheScreen();
  expect(warn).not.toHaveBeenCalled();

  // Without an id the default host is meant, and none is mounted here.
  show({ text: 'Verloren' });
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('Add one to the root component'));
  expect(screen.queryByText('Verloren')).toBeNull();
  warn.mockRestore();
});

test('without the UI thread a toast leaves as well', () => {
  const onDismiss = jest.fn();
  render(<LegacyToast isVisible text="Gespeichert" duration="short" onDismiss={onDismiss} />);
  // The timer fires and the slide out begins, but the owner is told only when it ends.
  wait(4000);
  expect(onDismiss).not.toHaveBeenCalled();
  wait(SLIDE_MS + 50);
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

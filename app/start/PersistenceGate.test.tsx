/*
 * Drives the gate with a hand-made persistor, whose restore ends when the test says so.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { Persistor } from '@/app/state/persistence/persistor';
import { PersistenceGate } from './PersistenceGate';

test('nothing shows before the saved state is back', () => {
  let isRestored = false;
  let finish = () => {};
  const persistor: Persistor = {
    isRestored: () => isRestored,
    subscribe(listener) {
      finish = listener;
      return () => {};
    },
  };
  render(
    <PersistenceGate persistor={persistor}>
      <Text>Home</Text>
    </PersistenceGate>,
  );
  expect(screen.queryByText('Home')).toBeNull();

  // The flag has to change before the listener is called: useSyncExternalStore reads isRestored
  // again when notified, and renders anew only if the value differs.
  act(() => {
    isRestored = true;
    finish();
  });
  expect(screen.getByText('Home')).toBeTruthy();
});

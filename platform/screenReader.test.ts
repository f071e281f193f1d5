/*
 * Plays the phone's screen reader with mocks, and checks that a subscriber hears the first state,
 * then a change, and that ending removes the phone's listener.
 */
import { AccessibilityInfo } from 'react-native';
import { screenReader } from './screenReader';

test('the phone tells whether its screen reader is on, and when that changes', async () => {
  const remove = jest.fn();
  const changes = new Map<string, (isOn: boolean) => void>();
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
  jest.spyOn(AccessibilityInfo, 'addEventListener').mockImplementation((name: string, listener: unknown) => {
    changes.set(name, listener as (isOn: boolean) => void);
    return { remove } as never;
  });

  const told: boolean[] = [];
  const end = screenReader.subscribe(() => told.push(screenReader.isOn));
  // Gives the first answer time to arrive, so that true is told before the change to false.
  await Promise.resolve();
  changes.get('screenReaderChanged')?.(false);
  expect(told).toEqual([true, false]);
  end();
  expect(remove).toHaveBeenCalled();
});

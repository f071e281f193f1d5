/*
 * Drives the app's own platform modules on the scripted phone: each test changes the phone, then
 * looks at what the app's side hears or does.
 */
import { backKey } from '@/platform/backKey';
import { foreground } from '@/platform/foreground';
import { opener } from '@/platform/opener';
import { phone } from './phone.web';

test('the app runs on the phone that a test scripts, and a reset mends it', async () => {
  const states: string[] = [];
  const unsubscribe = foreground.subscribe(state => states.push(state));
  phone.foreground.state = 'background';
  phone.opener.refused.push('market:');
  await opener.open('https://help.example/');
  await expect(opener.open('market://details')).rejects.toThrow('Unable to open URL: market://details');
  await opener.call('+1 (555) 010-0100');
  expect(phone.opener.opened).toEqual(['https://help.example/', 'tel:+15550100100']);

  phone.reset();

  expect(phone.opener).toMatchObject({ opened: [], refused: [] });
  // The reset writes the state back, and the listener hears that as well, so 'active' follows
  // 'background'.
  expect(states).toEqual(['background', 'active']);
  unsubscribe();
});

test('a reset ends what an app that the phone has halted would still do', async () => {
  jest.useFakeTimers();
  const goOn = jest.fn();
  // Falls due after 6 of the 10 seconds that the app spends in the background. The reset must drop
  // it, not let it run as the app comes back.
  setTimeout(goOn, 6000);
  phone.foreground.state = 'background';
  jest.advanceTimersByTime(10_000);
  phone.reset();
  await jest.advanceTimersByTimeAsync(0);
  expect(goOn).not.toHaveBeenCalled();
  jest.useRealTimers();
});

test('the back key goes to the latest screen, and further back only when that lets it pass', () => {
  // A true keeps the key; the false of the dialog passes it on to home.
  const home = jest.fn(() => true);
  const dialog = jest.fn(() => false);
  const leaveHome = backKey.subscribe(home);
  const leaveDialog = backKey.subscribe(dialog);

  expect(phone.backKey.press()).toBe(true);
  expect(dialog).toHaveBeenCalledTimes(1);
  expect(home).toHaveBeenCalledTimes(1);

  leaveHome();
  expect(phone.backKey.press()).toBe(false);
  leaveDialog();
});

/*
 * Checks that the scripted phone works out its values anew at each read.
 */
import { os, osScript } from './os.web';

test('the scripted phone can change from one system to the other at any time', () => {
  expect(os).toMatchObject({ name: 'ios', version: '18.5', apiLevel: 0, maker: 'Apple' });

  osScript.name = 'android';
  expect(os).toMatchObject({ name: 'android', version: '34', release: '14', apiLevel: 34 });

  Object.assign(osScript, { apiLevel: 33, maker: 'Google' });
  expect(os).toMatchObject({ version: '33', apiLevel: 33, maker: 'Google' });

  // The script still holds the apiLevel of 33, but iOS ignores it.
  osScript.name = 'ios';
  expect(os).toMatchObject({ version: '18.5', apiLevel: 0 });
});

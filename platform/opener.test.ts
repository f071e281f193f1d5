/*
 * Checks what the opener does on Android when a page of the settings refuses to open.
 */
import { startActivityAsync } from 'expo-intent-launcher';
import { Linking } from 'react-native';
import { opener } from './opener';
import { os } from './os';

jest.mock('expo-intent-launcher', () => ({ startActivityAsync: jest.fn() }));

afterEach(() => jest.restoreAllMocks());

test('where the page with the special access is closed to other apps, the list of apps opens', async () => {
  jest.replaceProperty(os, 'name', 'android');
  const sendIntent = jest.spyOn(Linking, 'sendIntent').mockResolvedValue();
  // The rejection stays inside openSettings, which catches it and sends the plain intent, so the
  // call below still resolves.
  jest.mocked(startActivityAsync).mockRejectedValueOnce(new Error('Permission Denial: not exported'));

  await opener.openSettings('apps');
  expect(sendIntent).toHaveBeenCalledWith('android.settings.APPLICATION_SETTINGS');
});

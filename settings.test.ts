/*
 * Ties the iOS configuration to the settings: the camera's address must be the one excepted
 * domain.
 */
import configuration from './app.config';
import { settings } from './settings';

test('an iPhone lets the app talk to the camera over plain HTTP', () => {
  const { NSExceptionDomains } = configuration.ios?.infoPlist?.NSAppTransportSecurity ?? {};
  expect(Object.keys(NSExceptionDomains)).toEqual([settings.cameraAddress]);
});

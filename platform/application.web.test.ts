/*
 * Checks the forms of the values, and that the installed version equals `version` while no script
 * changes it.
 */
import { application } from './application.web';

test('the app has a name and a version to send to servers', () => {
  expect(application).toEqual({
    version: expect.stringMatching(/^\d+\.\d+\.\d+$/),
    installedVersion: application.version,
    build: expect.stringMatching(/^\d+$/),
    packageId: 'com.ostrel.veyra',
  });
});

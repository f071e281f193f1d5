/*
 * Checks that crash reports and logs start once, share an identifier and name the right
 * environment.
 */
import { phone } from '@/platform/phone.web';
import { CrashReporting } from './CrashReporting';
import { logInfo } from './logging';

// `init` returns early once this flag is set, so each test has to clear it.
beforeEach(() => {
  phone.reset();
  CrashReporting.isInitialized = false;
});

test('the first call starts crash reports and logs under one identifier', () => {
  CrashReporting.init();
  const { session_id } = phone.crashReporter.extras;
  CrashReporting.init();
  logInfo('Ready', 'start');

  expect(session_id).toMatch(/^[0-9a-f-]{36}$/);
  expect(phone.crashReporter.extras).toEqual({ session_id });
  expect(phone.nativeLogger.records.at(-1)?.attributes).toEqual({ SessionId: session_id });
});

// Production requires the installed version to equal the app's own, here 3.40.0.
test.each([
  ['3.40.0', 'production'],
  ['3.41.0', 'test'],
])('an installed version %s reports to %s', (installedVersion, environment) => {
  phone.application.installedVersion = installedVersion;
  CrashReporting.init();
  expect(phone.crashReporter.project?.environment).toBe(environment);
});

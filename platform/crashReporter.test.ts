/*
 * Checks what `start` hands to Sentry, whose `init` is replaced by a mock. Two of the tests take
 * the `beforeBreadcrumb` hook out of the recorded call and feed it breadcrumbs directly, so
 * nothing is sent.
 */
import { init } from '@sentry/react-native';
import { crashReporter } from './crashReporter';

// Jest moves this above the imports, so `crashReporter` already gets the mock when it loads.
jest.mock('@sentry/react-native', () => ({ init: jest.fn() }));
const initMock = jest.mocked(init);

const project = { dsn: 'https://key@crashes.example/1', environment: 'test', dist: '1', release: 'veyra@1' };

// The tests look at the first recorded call, which would otherwise be that of an earlier test.
beforeEach(() => initMock.mockReset());

test('builds without an address report nothing', () => {
  crashReporter.start({ ...project, dsn: '' });
  expect(initMock).not.toHaveBeenCalled();
});

test.each([
  [
    'https://www.ostrel.example/api/v2/authorizations/s3cret',
    'https://www.ostrel.example/api/v2/authorizations/…',
  ],
  ['https://files.example/a.jpg?X-Amz-Signature=s3cret&X-Amz-Date=1', 'https://files.example/a.jpg?…'],
  ['http://192.168.4.1:8000/status', 'http://192.168.4.1:8000/status'],
])('a report lists %s without its secret', (url, listed) => {
  // The third address has neither a query nor a path with a token, and must come through
  // unchanged.
  crashReporter.start(project);
  const breadcrumb = { type: 'http', data: { method: 'GET', url } };
  const masked = initMock.mock.calls[0]?.[0].beforeBreadcrumb?.(breadcrumb, {});
  expect(masked).toEqual({ type: 'http', data: { method: 'GET', url: listed } });
});

test('a report has no room for the chatter of the live view', () => {
  crashReporter.start(project);
  const beforeBreadcrumb = initMock.mock.calls[0]?.[0].beforeBreadcrumb;
  const ofConsole = (message: string) => ({ category: 'console', message });
  expect(beforeBreadcrumb?.(ofConsole('rn-webrtc:pc:DEBUG 0 getStats +500ms'), {})).toBeNull();
  expect(beforeBreadcrumb?.(ofConsole('Connected'), {})).toEqual(ofConsole('Connected'));
});

/*
 * Drives the logger through its files in the `logs` folder and a mocked `fetch`. The logger's
 * state outlives a single test, so the folder, the token and the mock are set back before each
 * one.
 */
import { Directory, Paths } from 'expo-file-system';
import { nativeLogger } from './nativeLogger';

const folder = new Directory(Paths.cache, 'logs');
const fetchMock = jest.spyOn(globalThis, 'fetch');

/** The uploads so far: where to, under which token, and the texts of the records. */
const uploads = () =>
  fetchMock.mock.calls.map(([url, request]) => [
    url,
    new Headers(request?.headers).get('ostrel-authtoken'),
    String(request?.body).match(/(?<="text":")[^"]*/g),
  ]);

beforeEach(() => {
  if (folder.exists) folder.delete();
  fetchMock.mockReset().mockImplementation(async () => new Response());
  // Without arguments it drops the last test's token, so new records stay in their files until a
  // test gives one.
  nativeLogger.setUserInfo();
  nativeLogger.setup(true, 'https://cloud.example/logs', 'Veyra');
});

test('records wait for a token and are uploaded once', async () => {
  nativeLogger.logError('before the login', 'test', {});
  await nativeLogger.flushAndUpload();
  expect(uploads()).toEqual([]);

  // This starts an upload itself, and the next record goes into a new file. The first flush below
  // joins that upload, the second sends the new file, and the third finds nothing left.
  nativeLogger.setUserInfo('anna', 's3cret');
  nativeLogger.logError('during the upload', 'test', {});
  await nativeLogger.flushAndUpload();
  await nativeLogger.flushAndUpload();
  await nativeLogger.flushAndUpload();
  expect(uploads()).toEqual([
    ['https://cloud.example/logs', 's3cret', ['before the login']],
    ['https://cloud.example/logs', 's3cret', ['during the upload']],
  ]);
});

test('what the cloud did not take is sent again', async () => {
  nativeLogger.logInfo('kept', 'test', {});
  fetchMock.mockRejectedValueOnce(new TypeError('Network request failed'));
  fetchMock.mockResolvedValueOnce(new Response(null, { status: 503 }));
  nativeLogger.setUserInfo('anna', 's3cret');
  // The first round joins the upload that `setUserInfo` began, which is rejected. The second gets
  // the 503, the third succeeds and deletes the file, and the fourth has nothing to send: three
  // requests in all.
  for (let i = 0; i < 4; i++) await nativeLogger.flushAndUpload();
  expect(uploads().map(([, , texts]) => texts)).toEqual([['kept'], ['kept'], ['kept']]);
});

test('old files make room for new ones, and none holds the token', async () => {
  nativeLogger.setup(true, 'https://cloud.example/logs', 'Veyra', 1024 * 1024);
  fetchMock.mockRejectedValue(new TypeError('Network request failed'));
  nativeLogger.setUserInfo('anna', 's3cret');
  await nativeLogger.flushAndUpload();
  // About 3 MB of records against a limit of 1 MiB. A full file is slightly over 256 KiB, so only
  // two full ones stay beside the one being written.
  for (let i = 0; i < 300; i++) nativeLogger.logInfo(`${i} `.padEnd(10_000, '.'), 'test', {});

  const texts = await Promise.all(folder.list().map(entry => ('text' in entry ? entry.text() : '')));
  const stored = texts.join('');
  expect(stored.length).toBeGreaterThan(500_000);
  expect(stored.length).toBeLessThan(1024 * 1024);
  expect(stored).toContain('"299 ');
  // The quote ties the number to the start of a text; without it, "10 " would match too.
  expect(stored).not.toContain('"0 ');
  expect(stored).not.toContain('s3cret');
});

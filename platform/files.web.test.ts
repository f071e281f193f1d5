/*
 * Runs the in-memory file store against a mock HTTP server. A download puts the picture under
 * `path`, an upload sends it on to a second address, and the handler there records what arrived.
 * Both tests share the path and the store, so each begins with its own download.
 */
import { HttpResponse, http } from 'msw';
import { setupServer } from 'msw/node';
import { files } from './files.web';

const still = 'http://camera.example/still.jpg';
const storage = 'http://storage.example/picture';
const path = `${files.cachesDirectory}/still.png`;

/**
 * Never emptied between tests, so the first test, which expects exactly one entry, must come
 * before any other upload that reaches the server.
 */
const uploads: { contentType: string | null; text: string }[] = [];
const server = setupServer(
  http.get(still, () => HttpResponse.text('picture')),
  http.put(storage, async ({ request }) => {
    uploads.push({ contentType: request.headers.get('Content-Type'), text: await request.text() });
    return new HttpResponse(null, { status: 200 });
  }),
);

beforeAll(() => server.listen({ onUnhandledRequest: 'error' }));
afterEach(() => server.resetHandlers());
afterAll(() => server.close());

test('what was downloaded can be uploaded, byte for byte', async () => {
  const onProgress = jest.fn();

  await expect(files.download({ url: still, path })).resolves.toEqual({ status: 200 });
  const upload = files.upload({ url: storage, path, headers: { 'Content-Type': '' }, onProgress });

  await expect(upload).resolves.toEqual({ status: 200 });
  expect(uploads).toEqual([{ contentType: '', text: 'picture' }]);
  expect(onProgress).toHaveBeenLastCalledWith({ sentBytes: 7, totalBytes: 7 });
});

test('an error page never takes the place of a picture', async () => {
  await files.download({ url: still, path });
  // Goes before the handler of the same address until `resetHandlers` takes it away after the
  // test.
  server.use(http.get(still, () => HttpResponse.text('Not found', { status: 404 })));

  await expect(files.download({ url: still, path })).resolves.toEqual({ status: 404 });

  // The failed download has removed the earlier picture too, so the upload throws before it sends
  // a request.
  await expect(files.upload({ url: storage, path })).rejects.toThrow('There is no file');
});

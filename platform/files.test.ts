/*
 * Runs `files` against a small file system in memory. `mockDisk` maps addresses to contents, and
 * each download test sets `mockDownload` to decide what reaches the disk and whether the transfer
 * fails. The tests then compare the answer with what is left on the disk.
 */
import { files } from './files';

/**
 * Jest moves the mock below above the imports and lets its factory use outer variables only if
 * their names begin with "mock".
 */
const mockDisk = new Map<string, string>();
let mockDownload: (path: string) => void;
const mockUpload = jest.fn();

jest.mock('expo-file-system', () => ({
  Paths: { cache: { uri: 'file:///data/cache/' } },
  UploadType: { BINARY_CONTENT: 0 },
  File: class {
    static async downloadFileAsync(_url: string, target: { path: string }) {
      // A throw in here becomes a rejected promise, as the method is async.
      mockDownload(target.path);
    }
    path: string;
    constructor(address: string) {
      this.path = address;
    }
    get exists() {
      return mockDisk.has(this.path);
    }
    delete() {
      // Strict about missing files, so `files` has to look at `exists` before it deletes.
      if (!mockDisk.delete(this.path)) throw new Error('There is no such file.');
    }
    /**
     * Read when a `File` is made, not when the module loads, so `mockUpload` has its value by
     * then.
     */
    upload = mockUpload;
  },
}));

const image = { url: 'http://camera/still.jpg', path: `${files.cachesDirectory}/still.png` };

beforeEach(() => mockDisk.clear());

test('a picture lies where the caches directory says', async () => {
  mockDownload = path => mockDisk.set(path, 'picture');

  await expect(files.download(image)).resolves.toEqual({ status: 200 });

  expect([...mockDisk.keys()]).toEqual(['file:///data/cache/still.png']);
});

test.each([
  ['iOS', 404, 'Unable to download a file: response has status 404'],
  ['Android', 503, 'Unable to download a file: response has status: 503'],
])('a refusal on %s gives its status and leaves no file', async (_system, status, message) => {
  // A refused download writes nothing here, yet the picture from before has to go too.
  mockDisk.set(image.path, 'an earlier picture');
  mockDownload = () => {
    throw new Error(message);
  };

  // The two systems word the message differently, one with a colon before the number, and the
  // status must be found in both.
  await expect(files.download(image)).resolves.toEqual({ status });

  expect(mockDisk.size).toBe(0);
});

test('a connection that breaks is an error and leaves no half of a picture', async () => {
  mockDownload = path => {
    mockDisk.set(path, 'pict');
    throw new Error('unexpected end of stream');
  };

  // This message names no status, so the error itself is passed on, after the half picture is
  // deleted.
  await expect(files.download(image)).rejects.toThrow('unexpected end of stream');

  expect(mockDisk.size).toBe(0);
});

test('a refused upload gives its status', async () => {
  mockUpload.mockResolvedValue({ status: 403, body: '', headers: {} });

  await expect(files.upload(image)).resolves.toEqual({ status: 403 });

  expect(mockUpload).toHaveBeenCalledWith(
    image.url,
    expect.objectContaining({ httpMethod: 'PUT', uploadType: 0 }),
  );
});

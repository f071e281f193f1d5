import { File, Paths, UploadType } from 'expo-file-system';
import type { Files } from './files.types';

export const files: Files = {
  // This and every path made from it is a "file://" address already.
  cachesDirectory: Paths.cache.uri.replace(/\/$/, ''),

  async download({ url, path, headers, onProgress, signal }) {
    const file = new File(path);
    try {
      await File.downloadFileAsync(url, file, {
        headers,
        idempotent: true,
        signal,
        onProgress: () => onProgress?.(),
      });
      return { status: 200 };
    } catch (error) {
      // Android leaves behind what had arrived before the connection broke.
      if (file.exists) file.delete();
      const status = refusedStatus(error);
      if (!status) throw error;
      return { status };
    }
  },

  async upload({ url, path, headers, onProgress, signal }) {
    const { status } = await new File(path).upload(url, {
      httpMethod: 'PUT',
      uploadType: UploadType.BINARY_CONTENT,
      headers,
      // The default on iOS waits for a lost connection to come back instead of failing.
      sessionType: 'foreground',
      signal,
      onProgress: ({ bytesSent, totalBytes }) => onProgress?.({ sentBytes: bytesSent, totalBytes }),
    });
    return { status };
  },

  addressOf: path => path,

  async remove(path) {
    const file = new File(path);
    if (file.exists) file.delete();
  },
};

/** The library names the status of a refused download only in its message. */
function refusedStatus(error: unknown): number | undefined {
  const [, status] = /response has status:? (\d{3})/.exec(String(error)) ?? [];
  return status ? Number(status) : undefined;
}

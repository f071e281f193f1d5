import { getErrorMessage, logInfo } from '@/app/logging/logging';
import { files } from '@/platform/files';
import { HeaderValues, PossibleHeaders, S3HeadersBuilder } from './requestHeaders';

const STANDSTILL_MS = 30_000;
/** A phone counts what it has taken over for sending, and a slow network may be busy with that for long. */
const SLOWEST_BYTES_PER_MS = 10;

export type UploadFile = { name: string; filename: string; filepath: string };

export const FilesApi = {
  /** Saves a camera's still image, which is read without a token. Gives whether it is there. */
  async downloadImage(path: string, url: string): Promise<boolean> {
    try {
      const headers = { [PossibleHeaders.ACCEPT]: HeaderValues.APP_JSON };
      const { status } = await unlessStuck(watch => files.download({ url, path, headers, ...watch }));
      return status === 200;
    } catch (error) {
      logInfo('Unable to download image to filesystem', 'FilesApi.downloadImage', {
        downloadUrl: url,
        exception: getErrorMessage(error),
      });
      return false;
    }
  },

  /** Sends a file to a presigned address. Throws when there is no reply. */
  async uploadFile(url: string, { filepath }: UploadFile): Promise<{ statusCode: number }> {
    const headers = S3HeadersBuilder();
    const { status } = await unlessStuck(watch => files.upload({ url, path: filepath, headers, ...watch }));
    return { statusCode: status };
  },
};

type Watch = { onProgress: (progress?: { sentBytes: number }) => void; signal: AbortSignal };

/** Ends a transfer that doesn't get on for a while. */
async function unlessStuck<Reply>(transfer: (watch: Watch) => Promise<Reply>): Promise<Reply> {
  const request = new AbortController();
  const giveUp = () => request.abort();
  let timer = setTimeout(giveUp, STANDSTILL_MS);
  function onProgress({ sentBytes } = { sentBytes: 0 }) {
    clearTimeout(timer);
    timer = setTimeout(giveUp, STANDSTILL_MS + sentBytes / SLOWEST_BYTES_PER_MS);
  }
  try {
    return await transfer({ onProgress, signal: request.signal });
  } finally {
    clearTimeout(timer);
  }
}

import { getErrorMessage, logInfo } from '@/app/logging/logging';
import { files } from '@/platform/files';
import { HeaderValues, PossibleHeaders, S3HeadersBuilder } from './requestHeaders';

/** A phone counts what it has taken over for sending, so a slow network may still be busy with that. */
const STANDSTILL_MS = 30_000;

export type UploadFile = { name: string; filename: string; filepath: string };

export const FilesApi = {
  /** Saves a camera's still image, which is read without a token. Gives whether it is there. */
  async downloadImage(path: string, url: string): Promise<boolean> {
    try {
      const headers = { [PossibleHeaders.ACCEPT]: HeaderValues.APP_JSON };
      const { status } = await files.download({ url, path, headers });
      return status === 200;
    } catch (error) {
      logInfo('Unable to download image to filesystem', 'FilesApi.downloadImage', {
        downloadUrl: url,
        exception: getErrorMessage(error),
      });
      return false;
    }
  },

  /** Sends a file to a presigned address. Throws when there is no reply, or when it doesn't get on for a while. */
  async uploadFile(url: string, { filepath }: UploadFile): Promise<{ statusCode: number }> {
    const request = new AbortController();
    const giveUp = () => request.abort();
    let timer = setTimeout(giveUp, STANDSTILL_MS);
    function onProgress() {
      clearTimeout(timer);
      timer = setTimeout(giveUp, STANDSTILL_MS);
    }
    try {
      const { signal } = request;
      const headers = S3HeadersBuilder();
      const { status } = await files.upload({ url, path: filepath, headers, onProgress, signal });
      return { statusCode: status };
    } finally {
      clearTimeout(timer);
    }
  },
};

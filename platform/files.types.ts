export type Files = {
  /** Where files lie that the phone may delete when it runs out of space. Has no "/" at its end. */
  readonly cachesDirectory: string;
  /** Fetches `url` into the file at `path`. After anything but a 2xx status there is no file. */
  download(file: {
    url: string;
    path: string;
    headers?: Record<string, string>;
    onProgress?: () => void;
    signal?: AbortSignal;
  }): Promise<{ status: number }>;
  /** Sends the bytes of the file at `path` with PUT. */
  upload(file: {
    url: string;
    path: string;
    headers?: Record<string, string>;
    onProgress?: (progress: { sentBytes: number; totalBytes: number }) => void;
    signal?: AbortSignal;
  }): Promise<{ status: number }>;
  /** The address under which an image view shows the file. */
  addressOf(path: string): string;
  remove(path: string): Promise<void>;
};

export type LogAttributes = Record<string, unknown>;

/**
 * Keeps log records on the phone and uploads them to the cloud. Every operation returns at once, and what
 * cannot be stored or uploaded never disturbs the caller.
 */
export type NativeLogger = {
  /** A negative or missing `diskLimit` (in bytes) leaves the logger's own limit. */
  setup(isReleaseBuild: boolean, uploadUrl: string, appName: string, diskLimit?: number): void;
  setUploadURL(uploadUrl: string): void;
  /** The token authorises the uploads. It is kept in memory only. */
  setUserInfo(userId?: string, authToken?: string, teamId?: string, role?: string): void;
  /** Adds attributes to every later record. */
  addGlobalAttributes(attributes: LogAttributes): void;
  logUsage(func: string, op: string, attributes: LogAttributes): void;
  logError(text: string, method: string, attributes: LogAttributes): void;
  logWarn(message: string, method: string, attributes: LogAttributes): void;
  logInfo(message: string, method: string, attributes: LogAttributes): void;
  /** Uploads everything recorded so far, and settles when that is done or has failed. */
  flushAndUpload(): Promise<void>;
};

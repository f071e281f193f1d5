/** The crash-reporting service. Before `start`, or without an address, nothing is reported. */
export type CrashReporter = {
  start(project: { dsn: string; environment: string; dist: string; release: string }): void;
  /** Marks every report. */
  setTag(name: string, value: boolean): void;
  /** Attached to every report. */
  setExtra(name: string, value: string): void;
  /** Without an id, forgets the user. */
  setUser(id?: string): void;
  sendMessage(text: string): void;
  /** For an error that the app has caught and got over. */
  sendError(error: unknown): void;
};

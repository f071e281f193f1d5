export type LaunchArguments = {
  /** Whether automated tests drive the app: it was launched with the argument "automated". */
  readonly isAutomatedRun: boolean;
  /** Whether the app was launched with this argument, and not with `false` as its value. */
  isSet(name: string): boolean;
};

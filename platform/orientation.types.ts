export type Orientation = {
  lockToPortrait(): Promise<void>;
  lockToLandscape(): Promise<void>;
  /** Lets the phone's rotation decide. */
  unlock(): Promise<void>;
};

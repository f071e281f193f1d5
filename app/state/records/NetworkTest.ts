/** A test of how well a camera's network reaches the cloud. */
export type NetworkTest = {
  networkTestId?: string | null;
  status: NetworkTestStatus;
  connectionQuality?: ConnectionQuality | null;
};

export enum NetworkTestStatus {
  Unknown = 0,
  Requested = 1,
  Running = 2,
  Finished = 3,
  Failed = 4,
}

export enum ConnectionQuality {
  Unknown = 0,
  NeedMoreData = 1,
  Weak = 2,
  Strong = 3,
}

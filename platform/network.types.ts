/** A value is null as long as the phone has not found out. */
export type NetworkState = {
  /** Whether the phone is on any network; the one of a camera counts as well. */
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
};

export type Network = {
  read(): Promise<NetworkState>;
  /** Calls `listener` with the current state soon, and again after each change. Gives the function that ends it. */
  subscribe(listener: (state: NetworkState) => void): () => void;
};

/**
 * The phone's Wi-Fi control. It fails with a `WifiFailure`, whose code and text the app's rules know.
 *
 * The statuses are Android's own numbers; iOS has no suggested networks.
 */
export type Wifi = {
  /** The name of the network that the phone is on. Only Android keeps to the time-out. */
  getSSID(timeoutMs: number): Promise<string>;
  /** Settles once the phone is on the network, or won't be. */
  connectSecure(ssid: string, passphrase: string): Promise<void>;
  /**
   * Sends the app's requests over this network, now and whenever the phone comes back to it, until it is removed.
   * A join does the same. Android would send them over the mobile network, since a camera's Wi-Fi has no internet.
   */
  sendRequestsOver(ssid: string): Promise<void>;
  /** Forgets the network, and leaves it when the phone is on it. */
  remove(ssid: string): Promise<void>;
  suggestConnection(ssid: string, passphrase: string): Promise<number>;
  removeSuggestedConnection(ssid: string, passphrase: string): Promise<number>;
  /** Tells what the person decides about suggested networks. Gives the function that ends it. */
  subscribeToSuggestionApproval(listener: (status: number) => void): () => void;
};

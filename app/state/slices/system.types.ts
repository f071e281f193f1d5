export type SystemState = {
  /** The cloud that the app talks to; ends with "/". */
  baseUrl: string;
  /** Newest first. */
  recentUrls: string[];
  /** The cameras' own Wi-Fi. */
  veyraSsid: string;
  /** Kept only in the phone's secure storage. */
  veyraPassphrase: string;
};

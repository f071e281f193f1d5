export type PageMessage = {
  text: string;
  /** The address, or only the origin, of the page that sent it. */
  sender: string;
};

export type WebViewProps = {
  address: string;
  /** Sent with the first request alone. The pages it leads to are asked for as by any browser. */
  headers?: Record<string, string>;
  /** Loads everything anew, and leaves nothing behind in the phone's cache. */
  ignoresCache?: boolean;
  /** Runs in every page that has loaded. There, `ReactNativeWebView.postMessage(text)` sends a message. */
  script?: string;
  /** Asked before the view leaves for another address; false keeps it where it is. Absent: it may go anywhere. */
  mayLoad?: (address: string) => boolean;
  /** Whatever page is in the view can send one, so look at the sender and at what the text holds. */
  onMessage: (message: PageMessage) => void;
  /** A page has loaded: the first one, and each that it leads to. */
  onLoad?: () => void;
  onError: (description: string) => void;
};

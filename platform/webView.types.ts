export type PageMessage = {
  text: string;
  /** The address, or only the origin, of the page that sent it. */
  sender: string;
};

export type WebViewProps = {
  address: string;
  /** Runs in every page that has loaded. There, `ReactNativeWebView.postMessage(text)` sends a message. */
  script?: string;
  /** Asked before the view leaves for another address; false keeps it where it is. Absent: it may go anywhere. */
  mayLoad?: (address: string) => boolean;
  /** Whatever page is in the view can send one, so look at the sender and at what the text holds. */
  onMessage: (message: PageMessage) => void;
  onError: (description: string) => void;
};

/** VoiceOver or TalkBack, for people who hear the screen instead of seeing it. */
export type ScreenReader = {
  /** As last heard; only a subscriber keeps it fresh. */
  readonly isOn: boolean;
  /** Gives the function that ends it. */
  subscribe(listener: () => void): () => void;
};

/** For people who hear the screen instead of seeing it. Without a screen reader the phone stays silent. */
export type Speech = {
  /** Tells what appears by itself, after what is being said just now. */
  speak(text: string): void;
};

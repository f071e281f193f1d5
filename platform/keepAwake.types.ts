/** Keeps the screen from going dark while nobody touches it. */
export type KeepAwake = {
  /** The tag names who needs it, mostly a screen. The phone stays awake until the last one has turned it off. */
  turnOn(tag: string): Promise<void>;
  turnOff(tag: string): Promise<void>;
};

/** Keeps the screen from going dark while nobody touches it. */
export type KeepAwake = {
  turnOn(): Promise<void>;
  turnOff(): Promise<void>;
};

/** Texts kept by name. Names consist of letters, digits, ".", "-" and "_". */
export type TextStorage = {
  /** Gives null when nothing is kept under this name; a failure to find out throws. */
  read(name: string): Promise<string | null>;
  write(name: string, text: string): Promise<void>;
  remove(name: string): Promise<void>;
};

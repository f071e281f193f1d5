/** Makes the app crash on purpose, to see whether the reports arrive. */
export type DevMenu = {
  /** On the script side. */
  jsCrash(): void;
  nativeCrash(): void;
};

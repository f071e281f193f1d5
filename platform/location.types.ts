export type Location = {
  /** Only the precise location counts: without it the phone doesn't tell which Wi-Fi it is on. */
  hasPermission(): Promise<boolean>;
  /** Asks the person where that is still possible. */
  requestPermission(): Promise<boolean>;
  /** Asks the person to turn location services on when they are off. */
  ensureServicesAreOn(): Promise<boolean>;
};

export type Cookies = {
  /** Removes the cookies of all servers. */
  clear(): Promise<void>;
};

export type GoogleSignInConfiguration = {
  /** What the app's server may do with the account, as Google's own addresses. */
  scopes: string[];
  /** Google knows the server by this id, and the app by the other. */
  webClientId: string;
  iosClientId: string;
};

/** iOS only. On Android people sign in on a web page. */
export type GoogleSignIn = {
  /** Must come before each `signIn`. */
  configure(configuration: GoogleSignInConfiguration): Promise<void>;
  /**
   * Shows Google's own pages, where the person chooses an account, also when they have done so before. Gives the
   * code with which the server gets access to it, or null when they leave the pages.
   */
  signIn(): Promise<string | null>;
};
